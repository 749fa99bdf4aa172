/*
 * Loads the days of the voyage into the state and marks the start of a new one. There are three
 * sources: the ship's itinerary, the guest's own on board, and that of the next booking ashore.
 * The first two have an epic for logins and similar events and a throttled twin for
 * `refreshCruiseItinerary`. Filters on network, ship, bookings and principal decide who may ask,
 * so one login can set off several requests. Replies pass through `datedRecords` on their way to
 * the store, and `startNewDay` then follows the state instead of actions.
 */
import { distinctUntilChanged, filter, map } from 'rxjs';
import { precruiseToOnShipNoMatch, resetStateBookingsUpdate } from '~/core/actions/app';
import {
  getParty,
  getPreCruiseItineraryAction,
  getUserItineraryFailure,
  getUserItinerarySuccess,
  nextBookingChanged,
} from '~/core/actions/bookings';
import { startVoyageDay } from '~/core/actions/schedule';
import { loginSuccess } from '~/core/actions/session';
import {
  cruiseItineraryFailure,
  refreshCruiseItinerary,
  updateActiveShip,
  updateCruiseItinerary,
} from '~/core/actions/ship';
import { getPreCruiseExcursionsAction } from '~/core/actions/shorex';
import { path } from '~/core/api/path';
import { FEATURE_STATES } from '~/core/constants/states';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import type { AppAction, AppEpic } from '~/core/epics/types';
import { parseIsoUtc } from '~/core/helpers/dates';
import { recordsOf } from '~/core/helpers/records';
import { texts, withShape } from '~/core/helpers/shape';
import { FLEET_CODE } from '~/settings';
import { userInfoPrincipal } from '~/state/account/account';
import { nextUpcomingBooking, userCruiseBookingsUnsorted } from '~/state/account/bookings';
import { appItinerary, isOnCloud, isOnShipNetwork } from '~/state/app';
import { userFeatureState } from '~/state/featureState';
import { shipCode } from '~/state/ship';
import type { ItineraryDay } from '~/state/types/itinerary';
import type { RootState } from '~/state/types/root';
import { todayOfVoyage } from '~/state/voyage/itinerary';

const SHIP_ITINERARY = '/shipinfo/v1.0.0/shipItinerary';

/**
 * The `path` tag encodes the number, so `B/1` becomes `B%2F1`.
 */
const bookingItineraryPath = (state: RootState) =>
  path`/shipinfo/shipItinerary/companyCode/${FLEET_CODE}/bookingNumber/${nextUpcomingBooking(state)?.bookingNumber ?? ''}`;

/** The ship's own itinerary; ashore during the voyage that of the guest's booking. */
export const shipItineraryPath = (action: AppAction, state: RootState): string => {
  // The case ashore has to come first: a guest known to the ship has a principal, which would
  // select the whole itinerary further down.
  const booking = nextUpcomingBooking(state);
  if (booking && userFeatureState(state) === FEATURE_STATES.OFF_SHIP_AUTH) {
    return bookingItineraryPath(state);
  }
  // One of these is enough. The action is checked by itself because the network state can still
  // say `CLOUD` when `precruiseToOnShipNoMatch` arrives.
  const isWholeItinerary =
    !booking ||
    Boolean(userInfoPrincipal(state)) ||
    precruiseToOnShipNoMatch.match(action) ||
    isOnShipNetwork(state);
  if (isWholeItinerary) return SHIP_ITINERARY;
  // What is left is a guest with a booking, off the ship's network and without a principal. The
  // dates go out as they are stored, for example `?from=20250530&to=20250606`; a missing one
  // becomes an empty parameter.
  const { sailDate = '', disembarkationDate = '' } = booking;
  return `${SHIP_ITINERARY}?${new URLSearchParams({ from: sailDate, to: disembarkationDate })}`;
};

const DAY = texts('date', 'dayDescription', 'portCode', 'portDescription');

/** A day without a readable date has no place in the itinerary. */
const datedRecords = (days: readonly ItineraryDay[]) =>
  recordsOf(days)
    .map(day => withShape(day, DAY))
    .filter(({ date }) => parseIsoUtc(date).isValid);

/**
 * The ship's network or a single booking is enough, but the state `AUTHENTICATED` rules the
 * request out in both cases.
 */
const mayAskForShipItinerary = (state: RootState) =>
  (isOnShipNetwork(state) || Boolean(userCruiseBookingsUnsorted(state)?.length)) &&
  userFeatureState(state) !== FEATURE_STATES.AUTHENTICATED;

/**
 * Shared by the two epics below, so that both store the same result and report under one waiting
 * key.
 */
const shipItinerary = {
  apiPath: shipItineraryPath,
  successActionCreator: (days: readonly ItineraryDay[]) => updateCruiseItinerary(datedRecords(days)),
  failureActionCreator: () => cruiseItineraryFailure(),
  waitingIdentifier: WAITING_KEYS.UPDATE_SHIP_CRUISE_ITINERARY,
};

/**
 * Has no throttle: a new ship, a login or a boarding can change which itinerary is right, so an
 * answer from a moment ago does not count.
 */
const getShipItineraryEpic = createRequestEpic({
  ...shipItinerary,
  name: 'getShipItineraryEpic',
  triggeringActions: [updateActiveShip, loginSuccess, precruiseToOnShipNoMatch],
  options: { filter: (_action, state) => mayAskForShipItinerary(state) },
});

/**
 * Each epic that takes this keeps its own count, so on board one refresh can send both requests.
 */
const everyTwoMinutes = { time: TIME_CONSTANTS.TWO_MINUTES_MS };

const getShipItineraryEpicThrottled = createRequestEpic({
  ...shipItinerary,
  name: 'getShipItineraryEpicThrottled',
  triggeringActions: [refreshCruiseItinerary],
  options: {
    // Stricter than the epic above: off the ship's network a ship code is needed as well. A guest
    // at home who has a booking but no ship therefore sends nothing on a refresh.
    filter: (_action, state) =>
      mayAskForShipItinerary(state) && (isOnShipNetwork(state) || Boolean(shipCode(state))),
    throttle: everyTwoMinutes,
  },
});

const userItinerary = {
  // The empty fallback is for the type alone, since both epics that use this path require a
  // principal through `isKnownAboard`.
  apiPath: (_action: AppAction, state: RootState) =>
    path`/guest/v1.0.0/user/${userInfoPrincipal(state) ?? ''}/itinerary`,
  successActionCreator: (days: readonly ItineraryDay[]) => getUserItinerarySuccess(datedRecords(days)),
  failureActionCreator: getUserItineraryFailure,
  waitingIdentifier: WAITING_KEYS.GET_USER_ITINERARY,
};

/**
 * All three must hold: a principal for the path, a known ship and the ship's network.
 */
const isKnownAboard = (_action: AppAction, state: RootState) =>
  Boolean(userInfoPrincipal(state) && shipCode(state)) && isOnShipNetwork(state);

const getUserCruiseItinerary = createRequestEpic({
  ...userItinerary,
  name: 'getUserCruiseItinerary',
  triggeringActions: [loginSuccess, getParty],
  options: { filter: isKnownAboard },
});

const getUserCruiseItineraryEpicThrottled = createRequestEpic({
  ...userItinerary,
  name: 'getUserCruiseItineraryEpicThrottled',
  triggeringActions: [refreshCruiseItinerary],
  options: { filter: isKnownAboard, throttle: everyTwoMinutes },
});

/**
 * `nextBookingChanged` is both a trigger and a reason to discard the old answer. As a trigger
 * alone, it could fall into the thirty seconds of the previous booking's request and be dropped.
 */
const getPreCruiseItinerary = createRequestEpic({
  name: 'getPreCruiseItinerary',
  triggeringActions: [loginSuccess, getPreCruiseItineraryAction, nextBookingChanged],
  // A change of ship empties the itinerary.
  outdatedBy: [resetStateBookingsUpdate, nextBookingChanged],
  apiPath: (_action, state) => bookingItineraryPath(state),
  options: {
    // The path is built from the booking number, so without one there is nothing to ask for.
    filter: (_action, state) => Boolean(nextUpcomingBooking(state)?.bookingNumber) && isOnCloud(state),
    // Every screen asks for the itinerary when it opens. With `throttleUrlTime`, each would abort the request of the
    // one before.
    throttle: { time: TIME_CONSTANTS.THIRTY_SECONDS_MS },
  },
  // The itinerary is stored before the excursions are asked for, so whatever handles the second
  // action finds the days in place.
  successActionCreator: (days: readonly ItineraryDay[]) => [
    updateCruiseItinerary(datedRecords(days)),
    getPreCruiseExcursionsAction(),
  ],
  failureActionCreator: () => cruiseItineraryFailure(),
  waitingIdentifier: getPreCruiseItineraryAction.type,
});

/**
 * Gives the day to start, or null when it has been started. With 1 June started, the clock on 1
 * June gives null and on 2 June gives `2025-06-02`. Once that day is marked as started the value
 * falls back to null, and `startNewDay` lets this null through `distinctUntilChanged` before
 * filtering it out. Filtering first would hide the gap, and the same day could not start again
 * after its mark was dropped.
 */
const dayToStart = (state: RootState) => {
  const today = todayOfVoyage(state);
  return today === appItinerary(state)?.startedDay ? null : today;
};

/**
 * Each day of the voyage starts once, so that a restart keeps the day that the guest has chosen since. It starts again
 * when an update of the app has dropped that choice.
 */
const startNewDay: AppEpic = (_action$, state$) =>
  state$.pipe(
    map(dayToStart),
    distinctUntilChanged(),
    filter(today => today !== null),
    map(startVoyageDay),
  );

export const itineraryEpics: readonly AppEpic[] = [
  getPreCruiseItinerary,
  getUserCruiseItinerary,
  getUserCruiseItineraryEpicThrottled,
  getShipItineraryEpic,
  getShipItineraryEpicThrottled,
  startNewDay,
];
