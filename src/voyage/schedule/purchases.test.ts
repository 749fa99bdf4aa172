/*
 * Checks which schedule the app shows and when it counts as missing, given that purchases made
 * before the cruise and the ship's own schedule fill the same state. The tests build a store from
 * past actions, answer its requests by hand and read the result after the replies. The outcome
 * turns on the day of the voyage, the network, the order of the replies and whether the guest has
 * a principal. The last group starts with a stored ship's schedule, whose dates decide whether it
 * is read again.
 */
import { describe, expect, test, vi } from 'vitest';
import { annSignedIn, bookingOf } from '~/account/testing/guest';
import { startStore } from '~/app/testing/startStore';
import { applicationStart, updateNetworkState } from '~/core/actions/app';
import { getPartySuccess, getPrecruisePartySuccess } from '~/core/actions/bookings';
import { updateUserEventAdd, updateUserEventRemove } from '~/core/actions/events';
import { fetchPurchasesAction } from '~/core/actions/purchase';
import {
  bookingOutcomeUnknown,
  populatePreCruiseSchedule,
  populateUserSchedule,
  throttledScheduleRefresh,
} from '~/core/actions/schedule';
import { userSpa } from '~/state/voyage/schedule';
import { isScheduleMissing, refreshShipSchedule } from '../itinerary/useVoyageDayLoad';
import { dayRecord, SCHEDULE_PATH } from '../testing/voyageDay';

const PURCHASES_PATH = '/shopping/v1.0.0/companyCode/QEL/purchases/bookingNumber/QX1';
/**
 * The voyage runs from 4 to 11 March, so these are its first day and the day after.
 */
const [EMBARKATION_DAY, SECOND_DAY] = ['2024-03-04T10:00', '2024-03-05T10:00'];

const treatment = (name: string, userID: string) => dayRecord({ SPA: [{ name, bookedUsers: [userID] }] });
const BOUGHT = { userSchedule: [treatment('Massage', '901')] };

/**
 * Ann has two ids: 901 in the party of the booking and 1001 in the ship's. Purchases name the
 * first, and the ship's schedule names the second.
 */
const ann = { firstName: 'Ann', lastName: 'Lee', corvelId: '55', bookingNumber: 'QX1' };
const signedIn = (now: string, principal?: string) =>
  annSignedIn({ bookings: [bookingOf('QX1', '20240304', '20240311')], now, principal });
const dates = { estimatedEmbarkationDate: '2024-03-04', estimatedDisembarkationDate: '2024-03-11' };
const bookingParty = getPrecruisePartySuccess([{ ...ann, userID: '901' }]);
const shipsParty = getPartySuccess([{ ...ann, ...dates, userID: '1001' }]);

const start = (now: string) => {
  const past = [...signedIn(now, '1001'), bookingParty, shipsParty];
  const app = startStore({ past: [...past, populatePreCruiseSchedule(BOUGHT)] });
  return {
    ...app,
    // Successive reads are a millisecond apart, so force asks for a new request despite the
    // throttling. The request is returned unanswered, and the caller decides whether it succeeds.
    readShips: () => {
      vi.advanceTimersByTime(1);
      app.dispatch(throttledScheduleRefresh({ force: true }));
      return app.request(SCHEDULE_PATH);
    },
    treatments: () => app.read(userSpa).map(({ name }) => name),
    isMissing: () => app.read(isScheduleMissing),
  };
};

test('before boarding, an empty schedule of the ship leaves the purchases alone at every visit', () => {
  const { readShips, treatments, isMissing, dispatch } = start(EMBARKATION_DAY);
  for (const reply of [[], 204, [dayRecord({})]]) {
    readShips().reply(reply);
    expect([treatments(), isMissing()]).toEqual([['Massage'], false]);
  }
  readShips().reply([treatment('Facial', '1001')]);
  expect(treatments()).toEqual(['Facial']);

  // The facial has replaced the purchases, so they are put back first. On the ship's network the
  // same empty list then clears them.
  dispatch(populatePreCruiseSchedule(BOUGHT));
  dispatch(updateNetworkState('SHIP'));
  readShips().reply([]);
  expect([treatments(), isMissing()]).toEqual([[], false]);
});

test('purchases that arrive after an empty schedule of the ship show on embarkation day', () => {
  const { dispatch, request, read } = startStore({
    past: [...signedIn(EMBARKATION_DAY, '1001'), bookingParty],
  });
  // Purchases are requested first and answered last, so the ship's empty reply comes in between
  // and must not shut them out.
  dispatch(fetchPurchasesAction());
  dispatch(shipsParty);
  dispatch(throttledScheduleRefresh());
  request(SCHEDULE_PATH).reply([]);
  expect(read(isScheduleMissing)).toBe(false);
  request(PURCHASES_PATH).reply(BOUGHT);
  expect(read(userSpa)).toHaveLength(1);
});

test('from the second day on, purchases count as incomplete until the ship’s schedule has loaded', () => {
  const { readShips, treatments, isMissing } = start(SECOND_DAY);
  expect([treatments(), isMissing()]).toEqual([['Massage'], true]);
  readShips().fail({ message: 'Down', status: 503 });
  expect([treatments(), isMissing()]).toEqual([['Massage'], true]);
  // An empty list, which left the purchases alone on embarkation day, now replaces them and ends
  // the missing state. The 503 changed neither.
  readShips().reply([]);
  expect([treatments(), isMissing()]).toEqual([[], false]);
});

// After the name come the expected number of requests, the clock and further past actions. The
// ship's schedule is already loaded, though empty. A lost booking answer marks it as outdated,
// which is why the third row expects a read and the second does not.
test.each([
  ['on the first day', 1, EMBARKATION_DAY, []],
  ['later', 0, SECOND_DAY, []],
  ['later, if a booking may be missing,', 1, SECOND_DAY, [bookingOutcomeUnknown()]],
])('%s a screen that opens ashore sends %i requests for the schedule', (_when, count, now, lost) => {
  const past = [updateNetworkState('SHIP'), ...signedIn(now, '1001'), shipsParty];
  const { dispatch, read, requests } = startStore({ past: [...past, populateUserSchedule([]), ...lost] });
  dispatch(read(refreshShipSchedule));
  expect(requests.filter(({ path }) => path === SCHEDULE_PATH)).toHaveLength(count);
});

test('purchases are all that a guest without a principal can have', () => {
  const past = [...signedIn(SECOND_DAY), bookingParty, populatePreCruiseSchedule(BOUGHT)];
  expect(startStore({ past }).read(isScheduleMissing)).toBe(false);
});

test('each start on the voyage loads the missing schedule, and no purchases replace it while the party is late', () => {
  const past = [...signedIn(SECOND_DAY, '1001'), bookingParty, populatePreCruiseSchedule(BOUGHT)];
  const { dispatch, request, requests, read } = startStore({ past });
  // Before the start the app cannot send anything.
  dispatch(bookingParty);
  expect(requests.filter(({ path }) => path === SCHEDULE_PATH)).toEqual([]);
  dispatch(applicationStart());
  request(SCHEDULE_PATH).reply([treatment('Facial', '1001')]);
  dispatch(fetchPurchasesAction());
  // The reducer would replace all buckets if these purchases were populated, so the facial
  // survives only when the reply is held back before that.
  request(PURCHASES_PATH).reply(BOUGHT);
  expect(read(userSpa)).toMatchObject([{ name: 'Facial' }]);
});

describe('a start in mid-voyage with the ship’s schedule', () => {
  const lastTour = { SHOREX: [{ name: 'Reef Dive', dateDprt: '2024-03-01', bookedUsers: ['1001'] }] };
  const lastEvent = { EVENT: [{ startTime: '2024-02-28T20:00:00Z' }] };
  const startWith = (schedule: Parameters<typeof dayRecord>[0]) => {
    // The voyage starts at 16:00, but holdsEarlierSchedule compares whole days, so a table on 4
    // March is neither before the first day nor after it.
    const voyage = { ...bookingOf('QX1', '2024-03-04T16:00', '20240311'), itineraryEndDate: '20240311' };
    const stored = [dayRecord(schedule)];
    const past = [
      ...annSignedIn({ bookings: [voyage], now: SECOND_DAY, principal: '1001' }),
      shipsParty,
      populateUserSchedule(stored),
    ];
    const app = startStore({ past });
    app.dispatch(applicationStart());
    const reads = () => app.requests.filter(({ path }) => path === SCHEDULE_PATH);
    return { ...app, stored, reads, isMissing: () => app.read(isScheduleMissing) };
  };

  test('of the last cruise calls no day empty until this voyage’s has loaded', () => {
    const { dispatch, request, read, isMissing } = startWith(lastTour);
    request(SCHEDULE_PATH).fail({ message: 'Down', status: 503 });
    expect(isMissing()).toBe(true);
    dispatch(throttledScheduleRefresh());
    request(SCHEDULE_PATH).reply([treatment('Facial', '1001')]);
    expect(isMissing()).toBe(false);
    expect(read(userSpa)).toMatchObject([{ name: 'Facial' }]);
  });

  // The number is the expected count of reads. A tour on 1 March lies before the first day, 4
  // March, so it calls for one read. With a table on 5 March as well, the schedule counts as this
  // voyage's and none is needed. Gifts and land tours are not compared at all.
  test.each([
    [
      'a tour of the last cruise, and a gift without a date',
      { GIFT: [{ serviceDate: null }], ...lastTour },
      1,
    ],
    ['an event of the last cruise', lastEvent, 1],
    ['also a table on the day that both cruises share', { ...lastTour, DINING: [{ date: '2024-03-04' }] }, 1],
    ['also a table on the second day', { ...lastTour, DINING: [{ date: '2024-03-05' }] }, 0],
    ['only a table on the first day', { DINING: [{ date: '2024-03-04' }] }, 0],
    ['only events of this voyage', { EVENT: [{ startTime: '2024-03-06T20:00:00Z' }] }, 0],
    ['only a land tour before this voyage', { TOUR_EVENT: [{ date: '2024-03-02', tourEvents: [] }] }, 0],
    ['dates that cannot be read', { DINING: [{ date: null }, {}], SPA: [{ serviceDate: 7 }] }, 0],
    ['nothing', {}, 0],
  ])('that holds %s reads it at most once', (_what, schedule, count) => {
    const { dispatch, reads, stored, isMissing } = startWith(schedule);
    // The ship has nothing newer.
    reads()[0]?.reply(stored);
    // None of these steps may cause another read, even where the reply has just repeated the
    // earlier voyage's items. The added event does not count as a booking for this voyage.
    dispatch(updateUserEventAdd({ startTime: '2024-03-06T20:00:00Z', event: { id: 'E1' } }));
    dispatch(updateUserEventRemove('E1'));
    dispatch(updateNetworkState('OFFLINE'));
    dispatch(updateNetworkState('CLOUD'));
    vi.advanceTimersByTime(600_000);
    expect([reads().length, isMissing()]).toEqual([count, false]);
  });
});
