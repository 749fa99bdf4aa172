import { mirror } from './mirror';

/** What is typed into these forms is stored, except for secrets, so it is still there after a restart. */
export const STORED_FORM_NAMES = mirror(
  'BIOMETRICS_PASSWORD_SAVE',
  'BOOK_NOW',
  'CANCEL_BOOKINGS_GUEST_LIST',
  'CONNECT_BOOKING',
  'CREW_APPRECIATION',
  'CREW_BOOK_NOW',
  'CREW_GUEST_PASSWORD_RESET',
  'DELIVERY_AMENITIES',
  'EDIT_CONTACT_INFO',
  'EMERGENCY_CONTACT',
  'FEEDBACK',
  'GET_EMAIL',
  'LOGIN',
  'MISSING_BOOKING',
  'ORDERING',
  'PASSWORD_RESET_OPTIONS',
  'PICKUP_AMENITIES',
  'REGISTRATION',
  'RESERVE_EVENT',
  'RESET_PASSWORD_FROM_CODE',
  'RESET_PASSWORD_FROM_SECURITY',
  'RESET_PASSWORD_GET_CODE',
  'SEARCH_CHAT_USERS',
  'SECURITY_PASSWORD',
  'SECURITY_QUESTIONS',
  'SERVICE_REQUEST_AMENITIES',
  'SIMPLE_LOGIN_SCAN_KEYCARD',
  'VENUE_ORDER_DETAILS',
  'TestNotificationBuilder',
);

/** What is typed into these forms is never stored. */
const UNSTORED_FORM_NAMES = mirror(
  // The check-in forms serve every guest of a booking in turn, so stored values could open for the wrong one.
  'BILLING_INFO_OLCI',
  'OLCI_CASH_PREPAID',
  'OLCI_CREDIT_CARD',
  'OLCI_CRUISE_CONTRACT',
  'OLCI_EMERGENCY_CONTACT',
  'OLCI_FLIGHT_DETAILS',
  'OLCI_GUEST_INFO',
  'OLCI_PAYMENT_METHOD',
  'OLCI_TRAVEL_DOCUMENT',
  'VERIFY_BIRTH_CERTIFICATE',
  'VERIFY_FAST',
  'VERIFY_LICENSE',
  'VERIFY_NEXUS',
  'VERIFY_NONLICENSE',
  'VERIFY_PASSPORT',
  'VERIFY_SENTRI',
  // Together these values are the credentials of a keycard sign-in.
  'SIMPLE_LOGIN_VERIFY_DETAILS',
  // A billing address and an acceptance of the terms hold for one purchase.
  'MASTERCARD_PAYMENT',
  'CART_TERMS',
  // Three forms share this name, and their values hold for one restaurant.
  'RESERVE_DINING',
  // The chosen slot belongs to one treatment.
  'BOOK_TREATMENT',
  // No screen uses these names at present.
  'BILLING_INFO',
  'EMAIL_PASSWORD_REGISTRATION',
  'FIND_FLIGHT',
  'NOT_TAKING_FLIGHT_POSTCRUISE',
  'NOT_TAKING_FLIGHT_PRECRUISE',
  'PAYMENT_METHOD',
  'POST_CRUISE_FLIGHT_FORM',
  'PRE_CRUISE_FLIGHT_FORM',
  'RESET_PASSWORD',
);

/** The names under which forms keep their state in the `form` slice. */
export const FORM_NAMES = { ...STORED_FORM_NAMES, ...UNSTORED_FORM_NAMES };

export type FormName = keyof typeof FORM_NAMES;
