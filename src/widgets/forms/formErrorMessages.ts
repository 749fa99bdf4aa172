/*
 * Holds the texts for error codes as plain data, in one table per form plus a common one.
 * `getFormErrorMessages` spreads the form's table over the common one, so 'PORTA-9999' reads
 * `tokenRefreshFailure` in SECURITY_PASSWORD and `unknownError` in a form without its own entry.
 * `describeFailure` then tries the status, the optional code and the secondary code in turn, and
 * turns to `generic` only when no code matches and the server's words can't be used.
 */
import type { FormName } from '~/core/constants/forms';
import { SHOREX_ERROR_MESSAGES } from '~/core/constants/shorexErrors';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';

/** Alternative messages for a code whose advice depends on whether the guest is on the ship's network. */
export interface ShipVariants {
  /**
   * `pickShipVariant` recognises a pair by this key, so a plain message must not have a `ship`
   * property.
   */
  ship: Message;
  offShip: Message;
}

/** Messages by HTTP status or server error code. `generic` is the fallback. */
type ErrorTable = Readonly<Record<string | number, Message | ShipVariants>>;

/**
 * Shared by LOGIN and REGISTRATION, so a change here reaches both. The status is looked up before
 * the server's code, so the entry for 500 hides the others: a 500 with 'PORTA-1001' reads
 * `genericLoginError`, while a 401 with it reads `ageUnauth`. The keys 5001 and 'PORTA-5001' would
 * be two different codes; neither stands in for the other.
 */
const LOGIN_ERROR_MESSAGES: ErrorTable = {
  500: messages.genericLoginError,
  5004: messages.invalidLogin,
  5005: messages.passwordCriteria,
  'PORTA-1001': messages.ageUnauth,
  'PORTA-2013': messages.accountExists,
  'PORTA-5001': messages.invalidLogin,
  'PORTA-5003': messages.networkProblem,
  'PORTA-5150': messages.invalidLogin,
  'PORTA-9001': messages.lockedOut,
};

/**
 * Shared by BOOK_NOW, BOOK_TREATMENT and RESERVE_DINING. CANCEL_BOOKINGS_GUEST_LIST repeats its
 * one code by hand, so a change to 'SHOP-4020' here doesn't reach that form.
 */
const SHOP_ERROR_MESSAGES: ErrorTable = {
  'SHOP-4004': messages.cartItemConflictWithAPreviousPurchase,
  'SHOP-4005': messages.cartItemInsufficientSpace,
  'SHOP-4009': messages.itemAlreadyInCart,
  'SHOP-4010': messages.cartItemConflict,
  'SHOP-4014': messages.cartItemInvalid,
  'SHOP-4019': messages.departureCutoffPeriod,
  'SHOP-4020': messages.currentDateIsWithinCutoffPeriod,
  'SHOP-4024': messages.unableToApplyPromo,
};

/** The defaults for every form, which a form's own table overrides. */
export const COMMON_ERROR_MESSAGES: ErrorTable = {
  502: messages.networkProblem,
  504: messages.networkProblem,
  'PORTA-3000': messages.accountConnectionIssue,
  'PORTA-9995': messages.somethingWentWrongWaitFiveMinutes,
  'PORTA-9997': messages.actionUnavailableOffShip,
  'PORTA-9998': messages.missingOrConflictingData,
  'PORTA-9999': messages.unknownError,
};

/**
 * A form's own entries stand below the spread tables because the later of two equal keys wins: in
 * BOOK_NOW, 'SHOP-4005' reads `cartItemTourInsufficientSpace`, but above the spread it would be
 * overwritten. The same code may read differently by form, as 'CM-3001' does in CART_TERMS and
 * RESERVE_DINING. A form without a table gets the common texts alone, and one without `generic`
 * ends at `unknownError`.
 */
export const FORM_ERROR_MESSAGES: Readonly<Partial<Record<FormName, ErrorTable>>> = {
  BILLING_INFO: { 'CM-3000': messages.reservationSpaceError },
  BOOK_NOW: {
    ...SHOP_ERROR_MESSAGES,
    ...SHOREX_ERROR_MESSAGES,
    10100: messages.excursionWeightLimitExceeded,
    'PORTA-9001': messages.lockedOut,
    'SHOP-4005': messages.cartItemTourInsufficientSpace,
    'SHOREX-1011': messages.excursionBookingTooClose,
    generic: messages.excursionBookingGenericError,
  },
  BOOK_TREATMENT: SHOP_ERROR_MESSAGES,
  CANCEL_BOOKINGS_GUEST_LIST: { 'SHOP-4020': messages.currentDateIsWithinCutoffPeriod },
  CART_TERMS: { 'CM-3001': messages.unableToMakePurchase },
  CONNECT_BOOKING: { 'PORTA-1002': messages.guestMultiFound },
  GET_EMAIL: { 'PORTA-5017': messages.unverifiedEmailEntered },
  LOGIN: {
    ...LOGIN_ERROR_MESSAGES,
    'PORTA-1000': messages.guestNotFoundLogin,
    'PORTA-5004': messages.invalidLogin,
  },
  MASTERCARD_PAYMENT: { 'CM-3001': messages.unableToMakePurchase },
  PASSWORD_RESET_OPTIONS: {
    'PORTA-5006': { ship: messages.noSecurityQuestionsOnShip, offShip: messages.noSecurityQuestions },
  },
  REGISTRATION: {
    ...LOGIN_ERROR_MESSAGES,
    1708: messages.registrationAccountAlreadyCreated,
    1709: messages.registrationAccountExistsMismatch,
    1712: messages.registrationRegisteredAccountResetPassword,
    'PORTA-1000': messages.guestNotFound,
    'PORTA-2000': messages.registrationRequestError,
    'PORTA-2003': messages.somethingWentWrongWaitFiveMinutes,
    'PORTA-5002': messages.registrationMissingData,
    'PORTA-5016': messages.alreadyRegSrOnly,
  },
  RESERVE_DINING: {
    ...SHOP_ERROR_MESSAGES,
    'CM-3000': messages.reservationSpaceError,
    'CM-3001': messages.diningReservationError,
    R10036: messages.diningAlreadyAssigned,
    R10037: messages.diningAlreadyHaveReservationError,
    V3017: messages.diningConflictedReservation,
  },
  RESERVE_EVENT: { R10037: messages.existingReservation, V3000: messages.reservationSpaceError },
  RESET_PASSWORD_FROM_CODE: {
    1710: messages.passwordResetNoRegisteredAccount,
    1711: messages.passwordResetNoAccount,
    'PORTA-5006': messages.resetWithCodeError,
  },
  RESET_PASSWORD_FROM_SECURITY: { 'PORTA-5006': messages.unableToResetPassword },
  SECURITY_PASSWORD: {
    500: messages.genericLoginError,
    'PORTA-9999': messages.tokenRefreshFailure,
    generic: messages.tokenRefreshFailure,
  },
  SECURITY_QUESTIONS: { 'PORTA-5005': messages.incorrectSecurityAnswer },
  SIMPLE_LOGIN_SCAN_KEYCARD: {
    500: messages.genericLoginError,
    'PORTA-3005': messages.guestNotFoundKeycardScan,
  },
  SIMPLE_LOGIN_VERIFY_DETAILS: {
    500: messages.genericLoginError,
    'PORTA-3006': messages.simpleLoginDetailsMismatch,
  },
  VENUE_ORDER_DETAILS: {
    'CM-7008': messages.orderVenueClosedError,
    'CM-7009': messages.orderItemUnavailableError,
  },
};
