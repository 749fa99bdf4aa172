import {
  applicationResume,
  applicationStart,
  updateFeatureState,
  updateNetworkState,
} from '~/core/actions/app';
import { getParty } from '~/core/actions/bookings';
import {
  invalidAuthTokenDetectedAction,
  refreshToken,
  tokenVerifyFailure,
  tokenVerifySuccess,
  type UserRecord,
  verifyToken,
  verifyTokenAndRefetchUserData,
} from '~/core/actions/session';
import { path } from '~/core/api/path';
import { NETWORK_STATES, type NetworkState } from '~/core/constants/states';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { networkIsChecked } from '~/core/epics/triggers';
import { userInfoToken } from '~/state/account/account';
import { userIsAuthenticated } from '~/state/account/session';
import { isOnShipNetwork, network } from '~/state/app';
import type { RootState } from '~/state/types/root';
import {
  BOOKING_REFRESH_TRIGGERS,
  refreshUserCruiseBookings,
  SYNC_TRIGGERS,
  syncUserData,
} from '../cruiseAccount/epics';
import { checkedUser } from '../replies';
import { AUTHENTICATION_PATH } from '../servicePaths';
import { NEW_TOKENS } from './newTokens';
import { takeTurns } from './turns';

/** Only these statuses mean that the token is invalid. After any other failure the guest stays signed in. */
const TOKEN_REFUSED: readonly (number | undefined)[] = [401, 403, 404];

const heldToken = (state: RootState) => userInfoToken(state) ?? '';
const tokenPath = (token: string) => AUTHENTICATION_PATH + path`/${token}`;

const ONLINE: readonly (NetworkState | null | undefined)[] = [NETWORK_STATES.SHIP, NETWORK_STATES.CLOUD];

/** Stores the server's user record and reloads the party, which may have changed too. */
const verified = (user: UserRecord) => [tokenVerifySuccess(user), getParty()];

const CHECK_TRIGGERS = [
  applicationStart,
  applicationResume,
  updateNetworkState,
  updateFeatureState,
  verifyToken,
] as const;

const verifyTokenEpic = createRequestEpic({
  name: 'verifyTokenEpic',
  triggeringActions: CHECK_TRIGGERS,
  cancellingActions: NEW_TOKENS,
  apiPath: (_action, state) => tokenPath(heldToken(state)),
  options: {
    filter: (_action, state) => ONLINE.includes(network(state)) && userIsAuthenticated(state),
    throttle: { time: TIME_CONSTANTS.ONE_SECOND_MS },
  },
  successActionCreator: (user: UserRecord) => verified(checkedUser(user)),
  failureActionCreator: error => [
    tokenVerifyFailure(error),
    TOKEN_REFUSED.includes(error.status) && invalidAuthTokenDetectedAction(),
  ],
  waitingIdentifier: verifyToken.type,
});

/** Signs the guest in again with the token that they held before an update of the app. */
const verifyTokenResetStateEpic = createRequestEpic({
  name: 'verifyTokenResetStateEpic',
  triggeringActions: [verifyTokenAndRefetchUserData],
  apiPath: ({ token }) => tokenPath(token),
  options: { filter: ({ token }) => token !== '' },
  successActionCreator: (user: UserRecord, state, action, dependencies) =>
    dependencies.authSuccessProcessor(action, state, dependencies)(checkedUser(user)),
});

/**
 * Refreshes the token, because the guest's principal may have changed since the sign-in. The ship may end the former
 * token at once, so the app waits longer for this reply than for others.
 */
const refreshTokenEpic = createRequestEpic({
  name: 'refreshTokenEpic',
  triggeringActions: [refreshToken],
  cancellingActions: NEW_TOKENS,
  type: 'putJson',
  apiPath: (_action, state) => path`/authentication/v2.0.0/refresh/${heldToken(state)}`,
  apiOptions: { timeout: TIME_CONSTANTS.ONE_MINUTE_MS },
  options: {
    filter: (_action, state) => isOnShipNetwork(state) && userIsAuthenticated(state),
  },
  successActionCreator: (reply: UserRecord, state, { principal }) => {
    const user = checkedUser(reply);
    // Without a new principal, the party would be as empty as before, and the token be refreshed without end.
    const hasNewPrincipal = Boolean(user.principal) && user.principal !== principal;
    // The ship may have ended the former token, so a new one is kept in any case.
    const hasNewToken = Boolean(user.token) && user.token !== heldToken(state);
    return [(hasNewPrincipal || hasNewToken) && tokenVerifySuccess(user), hasNewPrincipal && getParty()];
  },
});

/**
 * A renewal may end the token that a check names. Side by side, the check would sign the guest out, or its late reply
 * would restore the former token and principal.
 */
export const tokenEpic = takeTurns([
  {
    epic: verifyTokenResetStateEpic,
    triggers: [verifyTokenAndRefetchUserData],
    waitsFor: [refreshToken.type],
  },
  { epic: verifyTokenEpic, triggers: CHECK_TRIGGERS, waitsFor: [refreshToken.type] },
  {
    epic: refreshTokenEpic,
    triggers: [refreshToken],
    waitsFor: [verifyToken.type, verifyTokenAndRefetchUserData.type],
    // A second renewal would replace the first one, whose reply may bring the only valid token.
    dropsWhile: [refreshToken.type],
    // The epics of the checks send what has waited for the network as soon as it is known. The renewal follows.
    delayWhen: networkIsChecked,
  },
  { epic: refreshUserCruiseBookings, triggers: BOOKING_REFRESH_TRIGGERS, waitsFor: [refreshToken.type] },
  { epic: syncUserData, triggers: SYNC_TRIGGERS, waitsFor: [refreshToken.type] },
]);
