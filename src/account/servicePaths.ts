import { FLEET_CODE } from '~/settings';

/** Signs in and out, and looks after tokens. */
export const AUTHENTICATION_PATH = `/authentication/v2.0.0/companyCode/${FLEET_CODE}`;
/** Keeps the guest's account with the cruise line. */
export const REGISTRATION_PATH = `/registration/v2.0.0/companyCode/${FLEET_CODE}`;
