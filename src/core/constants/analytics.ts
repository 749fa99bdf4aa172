/**
 * The analytics service knows these names, and its reports count by them. So do not change a value, even a misspelled
 * one.
 */
import { mirror } from './mirror';

/** Event names. */
export const ANALYTICS_EVENTS = {
  ...mirror(
    'APP_CART_CHECKOUT',
    'CAUGHT_REDUX_EXCEPTION',
    'ERROR_BOUNDARY',
    'HANDLED_EPIC_ERROR',
    'OWNID_LOGIN_FAILURE',
    'OWNID_LOGIN_SUCCESS',
    'OWNID_LOGIN_START',
    'OWNID_USER_REGISTER',
    'OWNID_USER_REGISTER_SUCCESS',
    'OWNID_USER_REGISTER_FAILURE',
    'RESERVE_DINING_FAILURE',
    'RESERVE_DINING_SUCCESS',
    'RESERVE_SHOREX_FAILURE',
    'RESERVE_SHOREX_SUCCESS',
    'SIMPLE_LOGIN_ERROR',
    'SIMPLE_LOGIN_START',
    'SIMPLE_LOGIN_SUCCESS',
    'UI_INTERACTION',
    'UNHANDLED_EPIC_ERROR',
    'USER_ADD_EVENT',
    'USER_ADD_EVENT_FAILURE',
    'USER_LOGIN',
    'USER_LOGIN_FAILURE',
    'USER_LOGOUT',
    'USER_PARTY_FAILURE',
    'USER_PHOTO_FAILURE',
    'USER_REGISTER',
    'USER_REGISTER_FAILURE',
    'USER_REMOVE_EVENT',
    'USER_REMOVE_EVENT_FAILURE',
  ),
  ECOMMERCE_PURCHASE: 'ecommerce_purchase',
  ECOMMERCE_PURCHASE_FAILURE: 'ecommerce_purchase_failure',
} as const;

/** Names of an event's parameters. */
export const ANALYTICS_PARAMETERS = {
  ...mirror(
    'ERROR_MESSAGE',
    'EVENT_ID',
    'FEATURE_STATE',
    'HTTP_STATUS',
    'HTTP_SECOND_STATUS',
    'LOCATION',
    'MDC_KEY',
    'TIME',
    'TITLE',
    'TYPE',
  ),
  CURRENCY: 'currency',
  QUANTITY: 'quantity',
  TRANSACTION_ID: 'transaction_id',
  VALUE: 'value',
} as const;

/** The TYPE of a UI_INTERACTION. */
export const UI_INTERACTIONS = mirror('GUIDED_FEATURE', 'HOME_TILE');

export const USER_PROPERTIES = mirror(
  'AGE',
  'ANALYTICS_CONFIG',
  'FIREBASE_TOKEN',
  'FIDELIO_ID',
  'GENDER',
  'LOYALTY_LEVEL',
  'GLACEN_ID',
  'SHIP_CODE',
  'SHIP_NAME',
);
