/*
 * Turns the gateway's reports into the state that a card form shows. `applySessionUpdate` is pure:
 * `useGatewaySession` starts from `NO_SESSION` and passes each update through it.
 */
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import type { CardField, SessionUpdate } from '~/state/types/purchase';

export interface SessionState {
  /** The gateway's last update, while that was a success. */
  currentSessionInfo: SessionUpdate;
  /**
   * Holds the faulty fields of the latest report, not a sum of earlier ones.
   */
  fieldErrors: Partial<Record<CardField, string>>;
  generalError: string;
  /** The gateway is checking what the guest has entered. */
  isUpdating: boolean;
  readyToPurchase: boolean;
  /**
   * No update sets this back to false; a form gets a fresh state by mounting again.
   */
  sessionExpired: boolean;
  /** The gateway has taken the card fields over. */
  showCountdown: boolean;
}

export const NO_SESSION: SessionState = {
  currentSessionInfo: {},
  fieldErrors: {},
  generalError: '',
  isUpdating: false,
  readyToPurchase: false,
  sessionExpired: false,
  showCountdown: false,
};

const FIELD_ERRORS: readonly (readonly [CardField, Message])[] = [
  ['cardNumber', messages.cardNumberError],
  ['securityCode', messages.securityCodeError],
  ['expiryMonth', messages.expiryMonthError],
  ['expiryYear', messages.expiryYearError],
];

/**
 * Dropping the stored update together with the readiness keeps an earlier accepted card from being
 * read after a later failure.
 */
const NOT_READY = { readyToPurchase: false, currentSessionInfo: {} };

/** The state after the gateway has reported on the card fields. */
export function applySessionUpdate(state: SessionState, update: SessionUpdate | undefined): SessionState {
  if (!update?.status) {
    const generalError = formatMessage(messages.sessionUpdateFailed, { update: String(update) });
    return { ...state, ...NOT_READY, generalError };
  }
  switch (update.status) {
    case 'ok':
      return update.session
        ? { ...state, currentSessionInfo: update, fieldErrors: {}, generalError: '', readyToPurchase: true }
        : state;
    case 'fields_in_error': {
      // Any non-empty error counts, so "missing" and "invalid" on `expiryMonth` give the same
      // message.
      const faulty = FIELD_ERRORS.filter(([field]) => update.errors?.[field]);
      return {
        ...state,
        ...NOT_READY,
        generalError: formatMessage(messages.generalGatewayError),
        fieldErrors: Object.fromEntries(faulty.map(([field, message]) => [field, formatMessage(message)])),
      };
    }
    // Error texts from before stay in the state.
    case 'request_timeout':
    case 'system_error':
      return { ...state, ...NOT_READY, sessionExpired: true };
    // An unknown status changes nothing, so a ready form stays ready.
    default:
      return state;
  }
}
