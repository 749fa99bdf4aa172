import { FLEET_CODE } from '~/settings';

/** The service for signing in and out and for tokens. */
export const AUTHENTICATION_PATH = `/authentication/v2.0.0/companyCode/${FLEET_CODE}`;
/** The service that holds the guest's account with the cruise line. */
export const REGISTRATION_PATH = `/registration/v2.0.0/companyCode/${FLEET_CODE}`;
