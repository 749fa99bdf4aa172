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
import { recordOf } from '~/core/helpers/records';
import { userInfoDetails } from '~/state/account';
import { nextUpcomingBooking } from '~/state/bookings';
import type { CheckInData } from '~/state/types/checkIn';
import { FLEET_CHECKIN_SERVICE } from '../servicePath';
import { canLoadDocument, isLoadingDocument } from './selectors';

const loadDocument = createRequestEpic({
  name: 'getOlciData',
  triggeringActions: [refreshOlciData, reloadOlciData],
  apiPath: (_action, state) =>
    FLEET_CHECKIN_SERVICE +
    path`/booking/${nextUpcomingBooking(state)?.bookingNumber ?? ''}/country/${userInfoDetails(state)?.countryCode ?? ''}`,
  options: { filter: (_action, state) => canLoadDocument(state), throttle: { time: 0 } },
  successActionCreator: (reply: CheckInData) => getOlciDataSuccess(recordOf(reply)),
  failureActionCreator: error => getOlciDataFailure(error),
  waitingIdentifier: refreshOlciData.type,
});

/** Only the refresh of a navigation is throttled. It also leaves a running load alone, which is new enough. */
export const getOlciData: AppEpic = (action$, state$, dependencies) => {
  const refresh$ = action$.pipe(
    filter(refreshOlciData.match),
    filter(() => canLoadDocument(state$.value) && !isLoadingDocument(state$.value)),
    throttleTime(TIME_CONSTANTS.FIVE_SECONDS_MS),
  );
  const other$ = action$.pipe(filter(action => !refreshOlciData.match(action)));
  return loadDocument(merge(refresh$, other$), state$, dependencies);
};
