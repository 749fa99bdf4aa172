import {
  loginSuccess,
  refreshMyCruiseTokenSuccess,
  registeredGuestTokenRefreshSuccess,
} from '~/core/actions/session';

/**
 * These bring the guest new tokens. A record of the guest that is still on its way holds the old ones: the request
 * for it ends here.
 */
export const NEW_TOKENS = [
  loginSuccess,
  refreshMyCruiseTokenSuccess,
  registeredGuestTokenRefreshSuccess,
] as const;
