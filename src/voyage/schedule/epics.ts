import { isAnyOf } from '@reduxjs/toolkit';
import {
  distinctUntilChanged,
  EMPTY,
  filter,
  map,
  merge,
  mergeMap,
  startWith,
  switchMap,
  take,
  timer,
} from 'rxjs';
import {
  applicationPause,
  applicationResume,
  applicationStart,
  precruiseToOnShipNoMatch,
  updateNetworkState,
} from '~/core/actions/app';
import { nextBookingChanged } from '~/core/actions/bookings';
import { cartActions } from '~/core/actions/cart';
import {
  crewGetAdditionalPartySuccess,
  crewGetPartySuccess,
  crewLoadGuestSchedule,
  crewPopulateUserSchedule,
  getGuestParty,
} from '~/core/actions/crew';
import { diningReservationSuccessOffShip, diningReservationSuccessOnShip } from '~/core/actions/dining';
import { updateUserEventAdd, updateUserEventRemove } from '~/core/actions/events';
import {
  fetchPurchasesAction,
  purchasePreCruiseCartItemSuccess,
  purchasePreCruiseExcursionSuccess,
} from '~/core/actions/purchase';
import {
  bookingFailed,
  populatePreCruiseSchedule,
  populateUserSchedule,
  rereadSchedule,
  restartScheduleRead,
  scheduleReadSuccess,
  scheduleRefreshFailure,
  startScheduleRefresh,
  tapEventMyItinerary,
  throttledScheduleRefresh,
} from '~/core/actions/schedule';
import { loginSuccess } from '~/core/actions/session';
import {
  shorexBookingCancellationSuccess,
  shorexReservationSuccessOffShip,
  shorexReservationSuccessOnShip,
} from '~/core/actions/shorex';
import { path } from '~/core/api/path';
import { NETWORK_STATES } from '~/core/constants/states';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { flattenActions } from '~/core/epics/actionList';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { shipReachedAfter } from '~/core/epics/triggers';
import type { AppAction, AppEpic } from '~/core/epics/types';
import { recordOf, recordsOf } from '~/core/helpers/records';
import { FLEET_CODE } from '~/settings';
import { account, userInfoPrincipal } from '~/state/account/account';
import { isAfterEmbarkationDay, nextUpcomingBooking } from '~/state/account/bookings';
import { isOnCloud, isOnShipNetwork } from '~/state/app';
import {
  settledIsPreCruise,
  settledNetwork,
  userIsPreCruise,
  withSettledNetwork,
} from '~/state/featureState';
import { shownLocation } from '~/state/router';
import type { RootState } from '~/state/types/root';
import { hasScheduleAboard, isScheduleOutdated } from '~/state/voyage/schedule';
import { isOneInFlight } from '~/state/waiting';
import { holdsEarlierSchedule } from './holdsEarlierSchedule';
import { hasBookings, normalizeUserSchedule } from './normalizeUserSchedule';
import { SCHEDULE_OUTDATED_BY } from './reducer';

const { FIVE_MINUTES_MS, THIRTY_SECONDS_MS } = TIME_CONSTANTS;

const READS_OUTDATED_BY = [...SCHEDULE_OUTDATED_BY, bookingFailed];
const PLAN_CHANGES = [updateUserEventAdd, updateUserEventRemove] as const;

const asksForSchedule = isAnyOf(
  tapEventMyItinerary,
  loginSuccess,
  diningReservationSuccessOffShip,
  diningReservationSuccessOnShip,
  shorexReservationSuccessOnShip,
  shorexReservationSuccessOffShip,
  startScheduleRefresh,
);

/** On board, a change of the schedule reloads it at once. A tap on its tab reloads it only when it is stale. */
const getUserScheduleThrottler: AppEpic = (action$, state$) =>
  action$.pipe(
    filter(action => asksForSchedule(action) && isOnShipNetwork(state$.value)),
    map(action => throttledScheduleRefresh({ force: !tapEventMyItinerary.match(action) })),
  );

/** A late reply is dropped when `isWanted` does not hold. */
const storeWith =
  <Reply>(
    store: (reply: Reply, state: RootState) => AppAction,
    isWanted: (reply: Reply, state: RootState) => boolean = () => true,
  ) =>
  (reply: Reply, state: RootState, _action: AppAction, _dependencies: unknown, startedAt: number) =>
    isWanted(reply, state) ? [store(reply, state), scheduleReadSuccess(startedAt)] : [];

/** The guest whom a crew member has picked. */
const pickedPrincipal = (action: AppAction) =>
  crewGetPartySuccess.match(action) || crewLoadGuestSchedule.match(action) ? action.principal : null;

const userSchedule = {
  name: 'getUserSchedule',
  apiPath: (action: AppAction, state: RootState) =>
    path`/guest/v1.0.0/user/${pickedPrincipal(action) || (userInfoPrincipal(state) ?? '')}/schedule?includeCabin=true`,
  failureActionCreator: scheduleRefreshFailure,
  waitingIdentifier: WAITING_KEYS.GET_USER_SCHEDULE,
};

/**
 * Until the guest has boarded, the ship's schedule may be empty. That does not tell whether anything is booked, so the
 * purchases stay.
 */
const doesNotTell = (days: unknown, state: RootState) =>
  !account(state)?.isShipSchedule &&
  settledNetwork(state) !== NETWORK_STATES.SHIP &&
  !isAfterEmbarkationDay(state) &&
  !hasBookings(normalizeUserSchedule(days));

/** Purchases without a schedule count as loaded, and leave the stored ones as they are. */
const KEEP_PURCHASES = populatePreCruiseSchedule({});

const ownSchedule = {
  ...userSchedule,
  successActionCreator: storeWith((reply: readonly object[], state) => {
    const days = recordsOf(reply);
    return doesNotTell(days, state) ? KEEP_PURCHASES : populateUserSchedule(days);
  }),
};

const isOnlyWantedAboard = (action: AppAction) => throttledScheduleRefresh.match(action) && action.onlyAboard;

const getUserSchedule = createRequestEpic({
  ...ownSchedule,
  triggeringActions: [
    throttledScheduleRefresh,
    restartScheduleRead,
    crewGetPartySuccess,
    crewGetAdditionalPartySuccess,
    precruiseToOnShipNoMatch,
  ],
  // Several changes can be answered at once. Each restart must pass the throttle of the one before.
  outdatedBy: [...READS_OUTDATED_BY, restartScheduleRead],
  options: {
    filter: (action, state) =>
      !pickedPrincipal(action) &&
      Boolean(userInfoPrincipal(state)) &&
      (isOnShipNetwork(state) || !isOnlyWantedAboard(action)),
    throttle: { throttleUrlTime: true, endsAfterSuccess: isScheduleOutdated },
  },
});

/** A read that began before the guest added or removed an event would undo that, so it starts over. */
const restartRunningRead: AppEpic = (action$, state$) =>
  action$.pipe(
    filter(isAnyOf(...PLAN_CHANGES)),
    mergeMap(() => {
      const isRunning = (name: string) => isOneInFlight(state$.value, [name]);
      return flattenActions([
        isRunning(WAITING_KEYS.GET_USER_SCHEDULE) && restartScheduleRead(),
        isRunning(rereadSchedule.type) && rereadSchedule(),
      ]);
    }),
  );

const rereadUserSchedule = createRequestEpic({
  ...ownSchedule,
  triggeringActions: [rereadSchedule],
  // `restartRunningRead` asks for a new read, which must pass the throttle.
  outdatedBy: [...READS_OUTDATED_BY, ...PLAN_CHANGES],
  options: {
    filter: (_action, state) =>
      hasScheduleAboard(state) || (Boolean(userInfoPrincipal(state)) && !userIsPreCruise(state)),
  },
  waitingIdentifier: rereadSchedule.type,
});

/** Picking a guest empties the crew's list, so every pick loads the schedule again. The last pick wins. */
const getPickedGuestSchedule = createRequestEpic({
  ...userSchedule,
  triggeringActions: [crewGetPartySuccess, crewLoadGuestSchedule],
  cancellingActions: [getGuestParty, crewGetPartySuccess],
  options: {
    filter: action => Boolean(pickedPrincipal(action)),
    throttle: { time: 0, trailing: true },
  },
  successActionCreator: (days: readonly object[]) => crewPopulateUserSchedule(recordsOf(days)),
  waitingIdentifier: crewLoadGuestSchedule.type,
});

/**
 * A guest who signs in ashore on the voyage counts as pre-cruise until the party has loaded. The purchases are then the
 * schedule until the ship's has loaded. They never replace that, and none of them does not mean that nothing is booked
 * aboard.
 */
const arePurchasesWanted = ({ userSchedule }: { userSchedule?: unknown }, state: RootState) =>
  (settledIsPreCruise(state) && !hasScheduleAboard(state)) ||
  (!account(state)?.isShipSchedule && hasBookings(normalizeUserSchedule(userSchedule)));

/** Before sailing, the schedule is what the guest has bought for the next booking. */
const purchases = {
  apiPath: (_action: AppAction, state: RootState) =>
    path`/shopping/v1.0.0/companyCode/${FLEET_CODE}/purchases/bookingNumber/${nextUpcomingBooking(state)?.bookingNumber ?? ''}`,
  emptyReply: { userSchedule: [] },
  successActionCreator: storeWith(
    (reply: object) => populatePreCruiseSchedule(recordOf(reply)),
    arePurchasesWanted,
  ),
  failureActionCreator: scheduleRefreshFailure,
  outdatedBy: [...READS_OUTDATED_BY, nextBookingChanged],
};

const fetchPurchases = createRequestEpic({
  ...purchases,
  name: 'fetchPurchases',
  triggeringActions: [
    loginSuccess,
    purchasePreCruiseCartItemSuccess,
    purchasePreCruiseExcursionSuccess,
    shorexBookingCancellationSuccess,
    cartActions.purchaseCartItemsSuccess,
    nextBookingChanged,
  ],
  // Every payment must show at once.
  options: { filter: (_action, state) => userIsPreCruise(state), throttle: { time: 0 } },
  waitingIdentifier: fetchPurchasesAction.type,
});

const throttledFetchPurchases = createRequestEpic({
  ...purchases,
  name: 'throttledFetchPurchases',
  triggeringActions: [fetchPurchasesAction, rereadSchedule],
  options: {
    filter: (action, state) =>
      userIsPreCruise(state) && !(rereadSchedule.match(action) && hasScheduleAboard(state)),
    throttle: { time: FIVE_MINUTES_MS, endsAfterSuccess: isScheduleOutdated },
  },
});

const isServerInReach = (state: RootState) => isOnShipNetwork(state) || isOnCloud(state);

const lacksShipSchedule = (state: RootState) => {
  const { hasLoadedSchedule, isShipSchedule } = state.account;
  return hasLoadedSchedule && !isShipSchedule && hasScheduleAboard(state);
};

/**
 * The schedule of an earlier voyage counts as incomplete purchases, until this voyage's has loaded. That happens once
 * for each start, because the ship may have nothing newer.
 */
const noticeEarlierSchedule: AppEpic = (action$, state$) =>
  action$.pipe(
    filter(applicationStart.match),
    switchMap(() => state$.pipe(filter(holdsEarlierSchedule), take(1))),
    map(() => KEEP_PURCHASES),
  );

/** The itinerary and the wallet ask for the ship's schedule too, but reminders and the home need it without them. */
const completePurchases: AppEpic = (action$, state$) =>
  action$.pipe(
    filter(applicationStart.match),
    switchMap(() => state$),
    map(withSettledNetwork),
    map(state => lacksShipSchedule(state) && isServerInReach(state)),
    distinctUntilChanged(),
    filter(Boolean),
    map(() => rereadSchedule()),
  );

const readAfterFailedBooking: AppEpic = (action$, state$) =>
  action$.pipe(
    filter(bookingFailed.match),
    filter(() => isServerInReach(withSettledNetwork(state$.value))),
    map(() => rereadSchedule()),
  );

/** Off the ship's network the refresh that follows a resume is dropped. */
const readWhenShipIsReached: AppEpic = (action$, state$) =>
  shipReachedAfter(
    action$,
    action =>
      scheduleRefreshFailure.match(action) ||
      (startScheduleRefresh.match(action) && !isOnShipNetwork(state$.value)),
  ).pipe(map(() => throttledScheduleRefresh()));

const isItineraryOpen = (state: RootState) => /^\/itinerary/i.test(shownLocation(state)?.pathname ?? '');

/**
 * Reads an outdated schedule at once if a server is in reach, again when the network or the guest returns, and at
 * intervals while the itinerary is open.
 */
const readOutdatedSchedule: AppEpic = (action$, state$) => {
  /** An open itinerary waits 30 seconds after a read, and twice as long after each failure. */
  let pause = THIRTY_SECONDS_MS;
  const isDueInItinerary$ = action$.pipe(
    filter(isAnyOf(scheduleReadSuccess, scheduleRefreshFailure)),
    switchMap(outcome => {
      pause = scheduleRefreshFailure.match(outcome)
        ? Math.min(2 * pause, FIVE_MINUTES_MS)
        : THIRTY_SECONDS_MS;
      return timer(pause);
    }),
    filter(() => isItineraryOpen(state$.value)),
  );
  return merge(
    action$.pipe(filter(isAnyOf(...SCHEDULE_OUTDATED_BY, updateNetworkState, applicationResume))),
    action$.pipe(
      filter(isAnyOf(applicationPause, applicationResume)),
      startWith(applicationResume()),
      switchMap(action => (applicationPause.match(action) ? EMPTY : isDueInItinerary$)),
    ),
  ).pipe(
    map(() => state$.value),
    filter(state => isScheduleOutdated(state) && isServerInReach(state)),
    map(() => rereadSchedule()),
  );
};

export const scheduleEpics: readonly AppEpic[] = [
  getUserScheduleThrottler,
  getUserSchedule,
  restartRunningRead,
  rereadUserSchedule,
  getPickedGuestSchedule,
  fetchPurchases,
  throttledFetchPurchases,
  noticeEarlierSchedule,
  completePurchases,
  readAfterFailedBooking,
  readWhenShipIsReached,
  readOutdatedSchedule,
];
