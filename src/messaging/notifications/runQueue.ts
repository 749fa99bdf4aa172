import { isAnyOf } from '@reduxjs/toolkit';
import {
  catchError,
  concat,
  concatMap,
  defer,
  EMPTY,
  filter,
  map,
  merge,
  mergeMap,
  of,
  Subject,
  share,
  takeUntil,
  timeout,
} from 'rxjs';
import { applicationStart, startWaitingFor } from '~/core/actions/app';
import { getPartyFail, getPartySuccess, getPrecruisePartySuccess } from '~/core/actions/bookings';
import { diningReservationSuccessOffShip, populateRestaurants } from '~/core/actions/dining';
import { epicError } from '~/core/actions/errors';
import { updateUserEventAdd, updateUserEventRemove } from '~/core/actions/events';
import { refreshPrebookingNotificationsSuccess, syncNotifications } from '~/core/actions/notifications';
import { populatePreCruiseSchedule, populateUserSchedule } from '~/core/actions/schedule';
import { logoutComplete } from '~/core/actions/session';
import { updateCruiseItinerary } from '~/core/actions/ship';
import { shorexReservationSuccessOffShip } from '~/core/actions/shorex';
import { eventReservationSuccess } from '~/core/actions/tickets';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { WAITING_KEYS } from '~/core/constants/waiting';
import type { AppAction, AppEpic } from '~/core/epics/types';
import { createWaitingNames } from '~/core/epics/waitingNames';
import { isInsideBridge } from '~/core/phone/device';
import { createClockWatch } from './clockWatch';
import { updateScheduledNotifications } from './updateScheduledNotifications';

const { UPDATE_SCHEDULE_NOTIFICATIONS } = WAITING_KEYS;

/** A plugin that never answers must not block the runs behind it. */
const RUN_TIMEOUT_MS = TIME_CONSTANTS.THIRTY_SECONDS_MS;

const startsRun = isAnyOf(
  populateUserSchedule,
  refreshPrebookingNotificationsSuccess,
  syncNotifications,
  updateUserEventAdd,
  updateUserEventRemove,
  // Ashore no schedule load follows a confirmed ticket.
  diningReservationSuccessOffShip,
  shorexReservationSuccessOffShip,
  eventReservationSuccess,
  // Before sailing the purchases are the schedule.
  populatePreCruiseSchedule,
  // Reminders also depend on the restaurants, the port calls and both parties, which may arrive after the schedule.
  populateRestaurants,
  updateCruiseItinerary,
  getPartySuccess,
  getPartyFail,
  getPrecruisePartySuccess,
);

/**
 * The one queue of runs. Each reads the phone's list and the state when its turn comes. The waiting name stays
 * on the list from a trigger until the queue is empty.
 */
export const updateNotificationsOnScheduleRefresh: AppEpic = (action$, state$, dependencies) => {
  const clock = createClockWatch();
  const waitingNames = createWaitingNames();
  const postponed$ = new Subject<AppAction>();

  const run$ = defer(dependencies.getScheduledNotifications).pipe(
    mergeMap(listed => {
      if (clock.hasAnswered() && clock.isRequested()) {
        postponed$.next(syncNotifications());
        return EMPTY;
      }
      return updateScheduledNotifications(listed, state$.value, clock.now(state$.value), dependencies);
    }),
    timeout(RUN_TIMEOUT_MS),
    takeUntil(action$.pipe(filter(logoutComplete.match))),
    catchError(error => of(epicError('updateNotificationsOnScheduleRefresh', error))),
  );

  const trigger$ = merge(
    action$.pipe(filter(action => (clock.follow(action) || startsRun(action)) && isInsideBridge())),
    postponed$,
  ).pipe(share());

  /**
   * A run waits for the clock outside the queue. Before the first answer only the background sync waits, because
   * the phone may suspend the app when it ends. Other runs do at once what needs no clock.
   */
  const whenReady = (action: AppAction) =>
    clock.hasAnswered() || syncNotifications.match(action) ? clock.settled$ : of(null);

  // A change of ship starts the app anew and so empties the waiting list, possibly during a background sync.
  const holdAgain$ = action$.pipe(
    filter(action => applicationStart.match(action) && waitingNames.isHeld(UPDATE_SCHEDULE_NOTIFICATIONS)),
    map(() => startWaitingFor(UPDATE_SCHEDULE_NOTIFICATIONS)),
  );

  return merge(
    holdAgain$,
    trigger$.pipe(map(() => waitingNames.hold(UPDATE_SCHEDULE_NOTIFICATIONS))),
    trigger$.pipe(
      mergeMap(whenReady),
      concatMap(() =>
        concat(
          run$,
          defer(() => waitingNames.release(UPDATE_SCHEDULE_NOTIFICATIONS)),
        ),
      ),
    ),
  );
};
