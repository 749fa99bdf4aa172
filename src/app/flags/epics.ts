/*
 * Loads the feature flags in two steps and evaluates them again whenever their conditions may have
 * changed. A search finds the path of the flag file, the reducer stores it, and the success or
 * failure of the search then triggers the request for the file. Independently of any request, the
 * stored definitions are evaluated anew after a change of user or ship. Both ways end in the same
 * loadFeatureFlagsSuccess action.
 */
import { ofType } from 'redux-observable';
import { interval, map, switchMap } from 'rxjs';
import { applicationResume, applicationStart } from '~/core/actions/app';
import { crewLoginSuccess } from '~/core/actions/crew';
import {
  loadFeatureFlagsPathFailure,
  loadFeatureFlagsPathSuccess,
  loadFeatureFlagsSuccess,
  refreshFeatureFlags,
} from '~/core/actions/flags';
import { clearToken, loginSuccess, logoutSuccess } from '~/core/actions/session';
import { updateActiveShip } from '~/core/actions/ship';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { createContentRequestEpic } from '~/core/epics/createContentRequestEpic';
import type { AppEpic } from '~/core/epics/types';
import { NO_CONTENT, recordsOf } from '~/core/helpers/records';
import { FLEET_CODE } from '~/settings';
import { userInfoRoles } from '~/state/account/account';
import { flagFilePath, rawFeatureFlags } from '~/state/app';
import { NO_ITEMS } from '~/state/empty';
import { shipCode } from '~/state/ship';
import type { FeatureFlagDefinition } from '~/state/types/flags';
import type { RootState } from '~/state/types/root';

/** Evaluates the flags for the build's fleet, the current ship and the signed-in user. */
const evaluated = (flags: readonly FeatureFlagDefinition[], state: RootState) =>
  loadFeatureFlagsSuccess(flags, FLEET_CODE, shipCode(state) ?? null, userInfoRoles(state));

/**
 * Needs no request, so a crew member's flags go off as soon as the sign-out is stored. The state
 * is read after the reducers have run and thus already has the new roles and ship.
 */
const refreshFeatureFlagACLs: AppEpic = (action$, state$) =>
  action$.pipe(
    ofType(
      applicationStart.type,
      crewLoginSuccess.type,
      loginSuccess.type,
      logoutSuccess.type,
      clearToken.type,
      updateActiveShip.type,
    ),
    map(() => evaluated(rawFeatureFlags(state$.value) ?? NO_ITEMS, state$.value)),
  );

const getFeatureFlagsPathCMS = createContentRequestEpic({
  name: 'getFeatureFlagsPathCMS',
  triggeringActions: [
    applicationStart,
    applicationResume,
    loginSuccess,
    logoutSuccess,
    refreshFeatureFlags,
    updateActiveShip,
  ],
  contentPath: (_action, _state, { anchorSearch }) =>
    anchorSearch({ type: 'featureFlags', query: 'data.active:true' }),
  options: { throttle: { throttleUrlTime: TIME_CONSTANTS.FIVE_SECONDS_MS } },
  successActionCreator: loadFeatureFlagsPathSuccess,
  // The error is left out of the action, which serves only to let the request for the file go
  // ahead.
  failureActionCreator: () => loadFeatureFlagsPathFailure(),
  waitingIdentifier: WAITING_KEYS.GET_CMS_FEATURE_FLAGS_PATH,
});

/** The flag file is also requested after a failed search, because its last known path may still work. */
const getFeatureFlagsEpic = createContentRequestEpic({
  name: 'getFeatureFlagsEpic',
  triggeringActions: [loadFeatureFlagsPathSuccess, loadFeatureFlagsPathFailure],
  // The path is read from the state and not from the action, so a failed search can use the path
  // of an earlier one.
  contentPath: (_action, state) => flagFilePath(state) ?? '',
  options: {
    delayWhen: (_action, state) => Boolean(flagFilePath(state)),
    throttle: { throttleUrlTime: 0 },
  },
  // Throwing here keeps loadFeatureFlagsSuccess from being emitted, and the flags in the state
  // stay as they are.
  successActionCreator: (flags: readonly FeatureFlagDefinition[] | typeof NO_CONTENT, state) => {
    // An empty list would switch every feature off.
    if (flags === NO_CONTENT) throw new TypeError('The server has sent no flags');
    // The ship and the user are those at the time of the reply, which may differ from those at the
    // time of the request.
    return evaluated(recordsOf(flags), state);
  },
  waitingIdentifier: WAITING_KEYS.LOAD_FEATURE_FLAGS,
});

/**
 * The first refresh comes an hour after the start, since both epics above already act on the start
 * itself. Each resume begins the hour again, and switchMap ends the previous timer.
 */
const refreshFeatureFlagsInterval: AppEpic = action$ =>
  action$.pipe(
    ofType(applicationStart.type, applicationResume.type),
    switchMap(() => interval(TIME_CONSTANTS.ONE_HOUR_MS).pipe(map(refreshFeatureFlags))),
  );

export const featureFlagEpics: readonly AppEpic[] = [
  refreshFeatureFlagACLs,
  getFeatureFlagsPathCMS,
  refreshFeatureFlagsInterval,
  getFeatureFlagsEpic,
];
