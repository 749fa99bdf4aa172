import { filter, interval, map, mergeMap, takeUntil } from 'rxjs';
import {
  editContactInfoSuccess,
  myCruiseConnected,
  refreshUserData,
  startMyCruiseConnectionPolling,
  stopMyCruiseConnectionPolling,
  syncUserDataAction,
  syncUserDataFailure,
  syncUserDataSuccess,
  verifyMyCruiseConnectionAction,
} from '~/core/actions/account';
import { applicationResume, locationChanged, updateNetworkState } from '~/core/actions/app';
import { invalidAuthTokenDetectedAction, logout, type UserRecord, verifyToken } from '~/core/actions/session';
import { path } from '~/core/api/path';
import { asClient } from '~/core/api/requests';
import { AUTHENTICATED_FULL } from '~/core/constants/roles';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import type { AppEpic } from '~/core/epics/types';
import { userInfoDetails } from '~/state/account/account';
import { corvelId } from '~/state/account/guest';
import { userAuthType } from '~/state/account/session';
import { previousLocation } from '~/state/router';
import type { RootState } from '~/state/types/root';
import { checkedUser } from '../replies';
import { REGISTRATION_PATH } from '../servicePaths';
import { NEW_TOKENS } from '../token/newTokens';
import { bookingRefreshSuccessActions } from './bookingRefresh';

const PROFILE_PATH = '/account/profile';

/** Checks that the web site still knows the guest's e-mail address. Any successful reply means that it does. */
export const verifyMyCruiseConnection = createRequestEpic({
  name: 'verifyMyCruiseConnection',
  triggeringActions: [verifyMyCruiseConnectionAction],
  apiPath: `${REGISTRATION_PATH}/mycruise/verify`,
  apiOptions: (_action, state) =>
    asClient('mobile', { searchParams: { email: userInfoDetails(state)?.userName ?? '' } }),
  successActionCreator: () => myCruiseConnected(true),
  failureActionCreator: () => myCruiseConnected(false),
});

export const checkMyCruiseConnection: AppEpic = action$ =>
  action$.pipe(
    filter(startMyCruiseConnectionPolling.match),
    mergeMap(() =>
      interval(TIME_CONSTANTS.ONE_MINUTE_MS).pipe(
        takeUntil(
          action$.pipe(filter(action => stopMyCruiseConnectionPolling.match(action) || logout.match(action))),
        ),
      ),
    ),
    map(() => verifyMyCruiseConnectionAction()),
  );

export const locationChangeFromProfile: AppEpic = (action$, state$) =>
  action$.pipe(
    filter(locationChanged.match),
    filter(() => previousLocation(state$.value) === PROFILE_PATH),
    map(() => stopMyCruiseConnectionPolling()),
  );

/**
 * Asks the reservation system to update the user record. Only a guest with a full sign-in has such a record.
 */
const dataSync = {
  cancellingActions: NEW_TOKENS,
  type: 'putJson',
  apiPath: (_action: unknown, state: RootState) =>
    REGISTRATION_PATH + path`/syncUserData/corvelId/${corvelId(state) ?? ''}`,
  apiOptions: asClient('mobile'),
  options: {
    filter: (_action: unknown, state: RootState) =>
      userAuthType(state) === AUTHENTICATED_FULL && Boolean(corvelId(state)),
  },
} as const;

export const BOOKING_REFRESH_TRIGGERS = [applicationResume, editContactInfoSuccess, refreshUserData] as const;

export const refreshUserCruiseBookings = createRequestEpic({
  ...dataSync,
  name: 'refreshUserCruiseBookings',
  triggeringActions: BOOKING_REFRESH_TRIGGERS,
  successActionCreator: (user: UserRecord, state) => bookingRefreshSuccessActions(checkedUser(user), state),
  waitingIdentifier: refreshUserData.type,
});

export const SYNC_TRIGGERS = [syncUserDataAction, updateNetworkState] as const;

export const syncUserData = createRequestEpic({
  ...dataSync,
  name: 'syncUserData',
  triggeringActions: SYNC_TRIGGERS,
  successActionCreator: (user: UserRecord) => [syncUserDataSuccess(user), verifyToken()],
  failureActionCreator: error => [
    syncUserDataFailure({ error }),
    error.status === 401 && invalidAuthTokenDetectedAction(true),
  ],
});
