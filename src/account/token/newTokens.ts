import {
  loginSuccess,
  refreshMyCruiseTokenSuccess,
  registeredGuestTokenRefreshSuccess,
} from '~/core/actions/session';

/**
 * These bring the guest new tokens. What is still on its way for an old one ends here: its answer would bring the old
 * token back, or refuse it and sign the guest out.
 */
export const NEW_TOKENS = [
  loginSuccess,
  refreshMyCruiseTokenSuccess,
  registeredGuestTokenRefreshSuccess,
] as const;
