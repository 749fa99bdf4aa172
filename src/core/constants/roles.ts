/** Roles that the server gives to guests, by the way in which they signed in. */
export const ROLE_KEYCARD_GUEST = 'KEYCARD_GUEST_LOGGED_IN';
export const ROLE_MOBILE_GUEST = 'MOBILE_GUEST_LOGGED_IN';

/** The level of a sign-in. A keycard sign-in grants less than one with a password. */
export const AUTHENTICATED_FULL = 'AUTHENTICATED_FULL';
export const AUTHENTICATED_SIMPLE = 'AUTHENTICATED_SIMPLE';
export const NOT_AUTHENTICATED = false;

/** Signs in to crew mode. */
export const CREW = 'CREW';
/** Any of these four may reset a guest's password. */
export const CREW_ADMIN = 'CREW_ADMIN';
export const CREW_GUEST_SERVICES = 'CREW_GUEST_SERVICES';
export const CREW_INTERNET = 'CREW_INTERNET';
export const CREW_IT = 'CREW_IT';
