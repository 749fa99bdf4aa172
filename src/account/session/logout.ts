import { filter, ignoreElements, merge, mergeMap, tap } from 'rxjs';
import { navigateReplace } from '~/core/actions/navigation';
import { clearToken, logout, logoutComplete, logoutSuccess } from '~/core/actions/session';
import { path } from '~/core/api/path';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import type { AppAction, AppEpic } from '~/core/epics/types';
import { logTelemetry } from '~/core/log';
import { purgeStoredState } from '~/core/storedState';
import { userInfoToken } from '~/state/account/account';
import { userIsAuthenticated } from '~/state/account/session';
import { AUTHENTICATION_PATH } from '../servicePaths';

/** The guest is signed out on the phone whether or not the request succeeds. */
const signedOut = (outcome: AppAction, { payload }: ReturnType<typeof logout>): AppAction[] => {
  const { target = '/landing', ...state } = payload ?? {};
  return [outcome, logoutComplete(), navigateReplace({ pathname: target, state: payload && state })];
};

const deleteSession = createRequestEpic({
  name: 'logoutEpic',
  triggeringActions: [logout],
  type: 'deleteJson',
  apiPath: (_action, state) => AUTHENTICATION_PATH + path`/${userInfoToken(state) ?? ''}`,
  // With the default timeout, signing out on a bad network would take half a minute.
  apiOptions: { timeout: TIME_CONSTANTS.FIVE_SECONDS_MS },
  successActionCreator: (_reply, _state, action) => signedOut(logoutSuccess(), action),
  failureActionCreator: (_error, _state, action) => signedOut(clearToken(), action),
});

/** Signing out must not wait for a check of the network, as an action that the request's own `filter` judges would. */
const endSession: AppEpic = (action$, state$, dependencies) =>
  deleteSession(
    action$.pipe(filter(action => !logout.match(action) || userIsAuthenticated(state$.value))),
    state$,
    dependencies,
  );

/** A guest without a token has no session on the server, so the sign-out needs no request. */
const endWithoutSession: AppEpic = (action$, state$) =>
  action$.pipe(
    filter(logout.match),
    filter(() => !userIsAuthenticated(state$.value)),
    mergeMap(action => signedOut(clearToken(), action)),
  );

/** Clears the guest's data that the phone keeps outside the store. */
const tidyPhone: AppEpic = (action$, _state$, { cancelAllLocalNotifications }) =>
  action$.pipe(
    filter(logoutComplete.match),
    tap(() => {
      logTelemetry('Logout onComplete effect');
      logTelemetry('Purging stored app state');
      purgeStoredState();
      logTelemetry('Clearing all local scheduled notifications');
      cancelAllLocalNotifications();
      logTelemetry('Completing logout');
    }),
    ignoreElements(),
  );

export const logoutEpic: AppEpic = (...given) =>
  merge(endSession(...given), endWithoutSession(...given), tidyPhone(...given));
