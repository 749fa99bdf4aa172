/*
 * Loads the check-in document of the next upcoming booking. Refreshes are thinned out before they
 * reach the request epic, while the other actions go straight through. Refreshes and reloads are
 * tracked under the same waiting identifier, so a refresh is also skipped while a reload runs.
 */
import { filter, merge, throttleTime } from 'rxjs';
import {
  getOlciDataFailure,
  getOlciDataSuccess,
  refreshOlciData,
  reloadOlciData,
} from '~/core/actions/checkin';
import { path } from '~/core/api/path';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import type { AppEpic } from '~/core/epics/types';
import { userInfoDetails } from '~/state/account/account';
import { nextUpcomingBooking } from '~/state/account/bookings';
import { FLEET_CHECKIN_SERVICE } from '../servicePath';
import { readCheckInData } from './replies';
import { canLoadDocument, isLoadingDocument } from './selectors';

const loadDocument = createRequestEpic({
  name: 'getOlciData',
  triggeringActions: [refreshOlciData, reloadOlciData],
  // The filter below lets a request through only when both values exist; the empty strings merely
  // satisfy the types.
  apiPath: (_action, state) =>
    FLEET_CHECKIN_SERVICE +
    path`/booking/${nextUpcomingBooking(state)?.bookingNumber ?? ''}/country/${userInfoDetails(state)?.countryCode ?? ''}`,
  options: { filter: (_action, state) => canLoadDocument(state), throttle: { time: 0 } },
  successActionCreator: reply => getOlciDataSuccess(readCheckInData(reply)),
  failureActionCreator: error => getOlciDataFailure(error),
  waitingIdentifier: refreshOlciData.type,
});

/** `refreshOlciData` is throttled and skipped while a load runs. `reloadOlciData` always goes out. */
export const getOlciData: AppEpic = (action$, state$, dependencies) => {
  // The checks stand before the throttle, so a refresh that is skipped does not start the five
  // seconds and block the next one.
  const refresh$ = action$.pipe(
    filter(refreshOlciData.match),
    filter(() => canLoadDocument(state$.value) && !isLoadingDocument(state$.value)),
    throttleTime(TIME_CONSTANTS.FIVE_SECONDS_MS),
  );
  // Refreshes are excluded here, or they would get past the throttle by this second route.
  const other$ = action$.pipe(filter(action => !refreshOlciData.match(action)));
  return loadDocument(merge(refresh$, other$), state$, dependencies);
};
