/*
 * Base paths of the check-in service, without and with the company.
 */
import { FLEET_CODE } from '~/settings';

export const CHECKIN_SERVICE = '/checkin/v1.0.0';
export const FLEET_CHECKIN_SERVICE = `${CHECKIN_SERVICE}/companyCode/${FLEET_CODE}`;
