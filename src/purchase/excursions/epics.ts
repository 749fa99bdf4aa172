/*
 * Turns excursion actions into requests for tours, and the replies into actions that fill the
 * store. The guest's state decides whether tours come from the ship's list or from the booking's
 * own. A day's reply replaces that day, while ranges and rereads are merged into what is stored.
 * Looking up a departure or the party's schedule ends in another action that an epic here picks
 * up, so one trigger can lead to several requests in turn.
 */
import { isAnyOf } from '@reduxjs/toolkit';
import { filter, map } from 'rxjs';
import { resetStateBookingsUpdate } from '~/core/actions/app';
import { nextBookingChanged } from '~/core/actions/bookings';
import { populateUserSchedule } from '~/core/actions/schedule';
import {
  fetchShorexByDateRange,
  fetchShorexByDateRangeSuccess,
  getPreCruiseExcursionsAction,
  getShorexByDepartureId,
  populateShorexFromScheduleAction,
  refreshShorexByDate,
  refreshShorexByDateSuccess,
  refreshShorexFailureAction,
  refreshShorexSuccess,
  rereadShorexPrices,
  shorexImagesActions,
} from '~/core/actions/shorex';
import { path } from '~/core/api/path';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import type { AppEpic } from '~/core/epics/types';
import { entriesOf } from '~/core/helpers/contentRecords';
import { recordOf, recordsOf } from '~/core/helpers/records';
import { FLEET_CODE } from '~/settings';
import { userInfoPrincipal } from '~/state/account/account';
import { isOnShipNetwork } from '~/state/app';
import { isOnBookedVoyage, userFeatureState, userIsPreCruise } from '~/state/featureState';
import { shorex72HoursWindow } from '~/state/purchase/purchaseWindows';
import type { RootState } from '~/state/types/root';
import type { ServerTour } from '~/state/types/shorex';
import { partyShorex } from '~/state/voyage/schedule';
import { NO_THROTTLE, nextBookingNumber } from '../requests';
import { bookShorexEpic } from './booking/epics';
import { requestExcursionRefund } from './cancellation/epics';
import { imageEpics } from './images/epics';
import { dayOf } from './normaliseShorexTours';

type Tours = readonly ServerTour[];
type DayRequest = ReturnType<typeof refreshShorexByDate>;
/**
 * The value false is allowed so that a condition can be written as a flag, as withinCutoff does.
 */
type Query = Readonly<Record<string, string | false | undefined>>;

/** Parameters without a value are left out. */
const withQuery = (address: string, query: Query) => {
  // The test is for truthiness, so an empty string is dropped as well as false and undefined.
  const pairs = Object.entries(query).flatMap(([name, value]) => (value ? [[name, value]] : []));
  return pairs.length > 0 ? `${address}?${new URLSearchParams(pairs)}` : address;
};

/**
 * Without a principal the accountId is left out of the address altogether.
 */
const shipToursPath = (state: RootState, query: Query) =>
  withQuery('/excursions/v1.0.0/tour', { ...query, accountId: userInfoPrincipal(state) ?? undefined });

const bookingToursPath = (state: RootState, query: Query = {}) =>
  withQuery(path`/excursions/v1.0.0/tour/companyCode/${FLEET_CODE}/booking/${nextBookingNumber(state)}`, {
    ...query,
    withinCutoff: shorex72HoursWindow(state) && 'true',
  });

/**
 * The server takes the date without hyphens: '2031-05-01' becomes '20310501'.
 */
const serviceDateOf = ({ payload }: { payload: { date: string } }) => ({
  serviceDate: payload.date.replaceAll('-', ''),
});

const isAwayFromVoyage = (state: RootState) => userFeatureState(state) === 'AUTHENTICATED';

/**
 * Tour numbers are made text before duplicates are removed, so 4100 and '4100' ask for one set of
 * pictures.
 */
const fetchPictures = (tours: Tours) =>
  shorexImagesActions.fetchShorexImageUrls({
    tourIds: [...new Set(tours.map(tour => String(tour.nbrTour)))],
  });

/**
 * Shared by the two epics below, which answer the same action. Their filters choose the source by
 * the guest's state, so a change to one filter has to be checked against the other.
 */
const toursOfDay = {
  triggeringActions: [refreshShorexByDate],
  key: ({ payload }: DayRequest) => payload.date,
  // The date comes from the action and not from the reply, so a reply without tours still empties
  // the day and marks it as loaded.
  successActionCreator: (reply: Tours, _state: RootState, { payload: { date } }: DayRequest) => {
    const shorex = recordsOf(reply);
    return [refreshShorexByDateSuccess({ date, shorex }), fetchPictures(shorex)];
  },
  waitingIdentifier: WAITING_KEYS.SHOREX_REFRESH,
};

const getShorexByDateEpic = createRequestEpic({
  ...toursOfDay,
  name: 'getShorexByDateEpic',
  apiPath: (action, state) => shipToursPath(state, serviceDateOf(action)),
  options: {
    // An AUTHENTICATED guest is left to the epic for the booking's tours.
    filter: ({ payload }, state) => Boolean(payload.date) && !isAwayFromVoyage(state),
    throttle: { throttleUrlTime: true },
  },
  // Only the error flag is set; the days already stored stay on show.
  failureActionCreator: () => refreshShorexFailureAction(),
});

const getPreCruiseShorexByDateEpic = createRequestEpic({
  ...toursOfDay,
  name: 'getPreCruiseShorexByDateEpic',
  apiPath: (action, state) => bookingToursPath(state, serviceDateOf(action)),
  options: {
    // An AUTHENTICATED guest who is not pre-cruise passes neither this filter nor the one above,
    // and no request is made.
    filter: ({ payload }, state) => Boolean(payload.date) && userIsPreCruise(state),
  },
  emptyReply: [],
  failureActionCreator: () => refreshShorexFailureAction(),
});

/** The reply is merged into the stored day, because a form whose tour it lacks must stay open. */
const rereadShorexPricesEpic = createRequestEpic({
  name: 'rereadShorexPrices',
  triggeringActions: [rereadShorexPrices],
  // The source is chosen for each action, from the state at that moment, by the same test that
  // separates the two epics for a day.
  apiPath: (action, state) =>
    (isAwayFromVoyage(state) ? bookingToursPath : shipToursPath)(state, serviceDateOf(action)),
  options: {
    filter: (_action, state) => !isAwayFromVoyage(state) || userIsPreCruise(state),
    throttle: NO_THROTTLE,
  },
  emptyReply: [],
  // The success action of a range is used because it merges. The one for a day would empty the day
  // first and remove the tour that an open form shows.
  successActionCreator: (reply: Tours) => fetchShorexByDateRangeSuccess(recordsOf(reply)),
});

const getShorexByDateRangeEpic = createRequestEpic({
  name: 'getShorexByDateRangeEpic',
  triggeringActions: [fetchShorexByDateRange],
  apiPath: ({ payload }, state) => shipToursPath(state, payload),
  options: {
    // The schedule of a party without excursions yields two undefined dates, and this stops the
    // request.
    filter: ({ payload }) => Boolean(payload.fromDate && payload.toDate),
    throttle: { throttleUrlTime: true },
  },
  successActionCreator: (reply: Tours) => fetchShorexByDateRangeSuccess(recordsOf(reply)),
  failureActionCreator: () => refreshShorexFailureAction(),
  waitingIdentifier: WAITING_KEYS.SHOREX_REFRESH,
});

/** Finds the day of a departure, and has that day loaded. */
const getShorexByDepartureEpic = createRequestEpic({
  name: 'getShorexByDepartureEpic',
  triggeringActions: [getShorexByDepartureId],
  // The path tag encodes the id, so '../7' becomes '..%2F7' and stays a single segment.
  apiPath: ({ departureID }) => path`/excursions/v1.0.0/departure/${departureID}`,
  options: { throttle: { throttleUrlTime: true } },
  successActionCreator: (reply: ServerTour, _state, { force }) => {
    // Only the first departure counts, since a tour is stored under that departure's day.
    const [first] = entriesOf(recordOf(reply).excursionDepartures);
    const date = first && dayOf(first);
    // The caller's force is handed on to the load of the day. Without a readable date nothing more
    // is loaded.
    return date ? refreshShorexByDate({ date, force }) : null;
  },
  waitingIdentifier: WAITING_KEYS.SHOREX_BY_DEPARTURE_ID,
});

/**
 * The precruiseCheck flag is what lets this action through populateShorexFromSchedule away from
 * the ship's network.
 */
const loadOwnExcursions = () => populateShorexFromScheduleAction({ precruiseCheck: true });

const getPreCruiseExcursions = createRequestEpic({
  name: 'getPreCruiseExcursions',
  triggeringActions: [getPreCruiseExcursionsAction],
  // A change of ship empties the excursions.
  outdatedBy: [resetStateBookingsUpdate, nextBookingChanged],
  // No service date is given, so the request is not limited to one day.
  apiPath: (_action, state) => bookingToursPath(state),
  options: { filter: (_action, state) => userIsPreCruise(state) && !isOnBookedVoyage(state) },
  successActionCreator: (reply: Tours) => {
    const tours = recordsOf(reply);
    // Each day in the reply replaces the stored one, and days it lacks stay. An empty reply falls
    // back to the days of the party's own excursions.
    return [refreshShorexSuccess(tours), tours.length > 0 ? fetchPictures(tours) : loadOwnExcursions()];
  },
  failureActionCreator: () => loadOwnExcursions(),
});

/** Loads the days of the party's excursions, so that the schedule and the reminders find their tours. */
const populateShorexFromSchedule: AppEpic = (action$, state$) =>
  action$.pipe(
    filter(isAnyOf(populateUserSchedule, populateShorexFromScheduleAction)),
    filter(
      action =>
        isOnShipNetwork(state$.value) ||
        (populateShorexFromScheduleAction.match(action) && Boolean(action.payload?.precruiseCheck)),
    ),
    map(() => {
      // Excursions without a date are skipped. Sorting as text gives the order of time for ISO
      // dates: 4 May and 2 May yield a range from 2 to 4 May.
      const dates = partyShorex(state$.value)
        .flatMap(({ dateDprt }) => dateDprt ?? [])
        .sort();
      return fetchShorexByDateRange({ fromDate: dates[0], toDate: dates.at(-1) });
    }),
  );

/**
 * An epic of this module takes effect only through this list, its sole export.
 */
export const excursionEpics = [
  getShorexByDateEpic,
  getPreCruiseShorexByDateEpic,
  rereadShorexPricesEpic,
  getShorexByDateRangeEpic,
  getShorexByDepartureEpic,
  getPreCruiseExcursions,
  populateShorexFromSchedule,
  ...imageEpics,
  bookShorexEpic,
  requestExcursionRefund,
];
