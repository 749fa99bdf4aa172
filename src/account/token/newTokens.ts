import {
  loginSuccess,
  refreshMyCruiseTokenSuccess,
  registeredGuestTokenRefreshSuccess,
} from '~/core/actions/session';

/**
 * The actions that bring new tokens. They cancel running requests for an old token, whose reply would restore
 * that token, or reject it and sign the guest out.
 */
export const NEW_TOKENS = [
  loginSuccess,
  refreshMyCruiseTokenSuccess,
  registeredGuestTokenRefreshSuccess,
] as const;
