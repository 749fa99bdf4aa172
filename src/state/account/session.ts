import { DateTime } from 'luxon';
import {
  AUTHENTICATED_FULL,
  AUTHENTICATED_SIMPLE,
  NOT_AUTHENTICATED,
  ROLE_KEYCARD_GUEST,
  ROLE_MOBILE_GUEST,
} from '~/core/constants/roles';
import { NETWORK_STATES } from '~/core/constants/states';
import { parseIsoUtc } from '~/core/helpers/dates';
import { isCheckingNetwork, isFeatureOn, network } from '../app';
import { createSelector } from '../createSelector';
import type { GuestToken, UserSession } from '../types/account';
import type { RootState } from '../types/root';
import { user, userInfoRoles, userInfoToken } from './account';

export const userIsAuthenticated = (state: RootState) => Boolean(userInfoToken(state));
export const hasSimpleAuthentication = (state: RootState) =>
  userInfoRoles(state).includes(ROLE_KEYCARD_GUEST);
export const userAuthType = (state: RootState) => {
  if (!userIsAuthenticated(state)) return NOT_AUTHENTICATED;
  return hasSimpleAuthentication(state) ? AUTHENTICATED_SIMPLE : AUTHENTICATED_FULL;
};

/** Whether the guest may open a route. Some routes need more than a keycard sign-in. */
export const hasRouteAccess = (state: RootState, requireFullLogin = false) => {
  const signIn = userAuthType(state);
  return signIn === AUTHENTICATED_FULL || (signIn === AUTHENTICATED_SIMPLE && !requireFullLogin);
};

type Roles = string | readonly Roles[];

/** Whether the user holds one of the roles, which may be given in nested arrays. */
export const hasRoleSelector = (state: RootState, ...roles: readonly Roles[]): boolean =>
  roles.some(role =>
    typeof role === 'string' ? userInfoRoles(state).includes(role) : hasRoleSelector(state, ...role),
  );

/** True from a refusal of the token until the server accepts it again where it has refused it. */
export const invalidAuthTokenDetected = (state: RootState) =>
  Boolean(user(state)?.invalidAuthTokenDetected || user(state)?.isDataSyncRefused);

export const tokenRefreshRequiredSelector = (state: RootState) =>
  userInfoRoles(state).includes(ROLE_MOBILE_GUEST) &&
  Boolean(user(state)?.registeredGuestTokenRefreshRequired);

/** Whether guests may sign in and register with a passkey; its provider is on the internet. */
export const passkeysOffered = (state: RootState) =>
  isFeatureOn('OWNID')(state) && network(state) !== NETWORK_STATES.OFFLINE;
/** Whether the app can reach a server that accepts a passkey in place of a password. */
export const passkeysAccepted = (state: RootState) => passkeysOffered(state) && !isCheckingNetwork(state);

type SessionText = (session: UserSession | undefined) => string | undefined;

/** These three expiry times are the only ones that the server gives in the phone's own time zone. */
const tokenWithExpiry = (token: SessionText, expiration: SessionText) =>
  createSelector(
    [(state: RootState) => token(user(state)), (state: RootState) => expiration(user(state))],
    (value, expires): GuestToken => ({
      token: value,
      expiration: expires ? DateTime.fromISO(expires) : undefined,
    }),
  );

export const authToken = tokenWithExpiry(
  session => session?.token,
  session => session?.expires,
);
export const registeredGuestToken = tokenWithExpiry(
  session => session?.registeredGuestToken,
  session => session?.registeredGuestTokenExpiration,
);
export const ssoRefreshToken = tokenWithExpiry(
  session => session?.ssoRefreshToken,
  session => session?.ssoRefreshTokenExpiration,
);

/** This selector reads the clock on every call, because the token expires without any change of the state. */
export const myCruiseTokenExpired = (state: RootState) => {
  const expires = user(state)?.myCruiseTokenExpiration;
  return !expires || parseIsoUtc(expires).toMillis() < Date.now();
};
