/*
 * Checks which requests the availability epics send in each situation of the guest, and what their
 * replies leave in the state. startStore replays past actions and records the requests; the tests
 * then dispatch triggers, answer by path and move the fake clock across the throttle. The last
 * table tests hasScheduleConflict alone, without a store.
 */
import { expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { updateNetworkState } from '~/core/actions/app';
import { getPrecruisePartySuccess, linkBookingSuccess } from '~/core/actions/bookings';
import { refreshRestaurantAvailability, rereadTablePrices } from '~/core/actions/dining';
import { updateActiveShip } from '~/core/actions/ship';
import { parseIsoUtc } from '~/core/helpers/dates';
import { cruiseRestaurantAvailabilityInput } from '~/state/dining/diningAvailability';
import { isAvailabilityLoading, isDiningAndDrinksLoading } from '~/state/dining/diningScreens';
import { aboard, ann, atHome, booking, flags, party } from '../testing/fixtures';
import { hasScheduleConflict } from './hasScheduleConflict';

const CATALOG = '/dining/v1.0.0/catalog';
const SUMMARY = '/dining/v2.0.0/summary/startDate/20310601/endDate/20310603';
const SHOP = '/dining/v1.0.0/availability/companyCode/QEL/bookingNumber/B1/guestId/1001';

/**
 * On the voyage but off the ship's network, which the summary's filter demands. With X_DINING on,
 * the catalog is filtered out as well, so nothing is requested.
 */
const ashore = [...aboard, party, updateNetworkState('CLOUD')];
const bookingParty = getPrecruisePartySuccess([ann]);
const beforeSailing = [...atHome, updateActiveShip({ code: 'AV' }), bookingParty];
/**
 * The principal comes first in guestIdOf, so the shop's path then ends in "ship" instead of Ann's
 * 1001.
 */
const matched = linkBookingSuccess({ principal: 'ship', details: { bookings: [booking] } });
/** Purchases are loaded at a sign-in on the voyage too, and with them the booking's party. */
const justSignedIn = [...aboard, updateNetworkState('CLOUD'), bookingParty];

test.each([
  { where: 'aboard', past: aboard, X_DINING: true, paths: [SUMMARY] },
  { where: 'aboard', past: aboard, X_DINING: false, paths: [CATALOG] },
  { where: 'ashore', past: ashore, X_DINING: true, paths: [] },
  { where: 'ashore', past: ashore, X_DINING: false, paths: [CATALOG] },
  { where: 'ashore without a party', past: justSignedIn, X_DINING: true, paths: [] },
  { where: 'at home', past: beforeSailing, X_DINING: true, paths: [SHOP] },
  {
    where: 'at home, while the ship knows no party,',
    past: [...beforeSailing, matched],
    X_DINING: true,
    paths: [SHOP.replace('1001', 'ship')],
  },
  { where: 'at home', past: beforeSailing, X_DINING: false, paths: [CATALOG, SHOP] },
])('$where with X_DINING $X_DINING, two triggers ask once for $paths', ({ past, X_DINING, paths }) => {
  const { dispatch, requests } = startStore({ past: [...past, ...flags({ X_DINING })] });
  dispatch(refreshRestaurantAvailability());
  // One second short of the 30-second throttle, so the second trigger is dropped even though it
  // asks for force.
  vi.advanceTimersByTime(29_000);
  dispatch(refreshRestaurantAvailability({ force: true }));
  expect(requests.map(({ path }) => path)).toEqual(paths);
});

test('an opening form reads the shop again at once, together with its section', () => {
  const { dispatch, requests, read } = startStore({
    past: [...beforeSailing, ...flags({ X_DINING: true })],
  });
  // On each visit the form's read passes the throttle and the section's own load is then dropped,
  // which makes two requests and not four.
  for (const _visit of [1, 2]) {
    dispatch(rereadTablePrices());
    dispatch(refreshRestaurantAvailability());
  }
  expect(requests.map(({ path }) => path)).toEqual([SHOP, SHOP]);
  // A guest who leaves the form must not find the section's pages covered.
  expect([read(isDiningAndDrinksLoading), read(isAvailabilityLoading)]).toEqual([false, true]);
});

test('the summary is stored by date and time with numeric capacities, and an empty one changes nothing', () => {
  const { dispatch, request, read } = startStore({ past: [...aboard, ...flags({ X_DINING: true })] });
  // Out of order, with a null entry and with sizes as strings: the reducer has to sort, drop and
  // convert. The day without a date and the text 'broken' below must vanish as well.
  const diningAvailabilities = [
    { diningTime: '18:30', diningCapacity: ['2', '4'] },
    null,
    { diningTime: '08:00' },
  ];
  // The second reply is empty, so fromShip returns the stored list and the same expectation holds
  // in both rounds.
  for (const diningRestaurants of [
    [{ eventCode: 'GR', diningDays: [{ diningDate: '2031-06-02', diningAvailabilities }, {}] }, 'broken'],
    [],
  ]) {
    dispatch(refreshRestaurantAvailability());
    request(SUMMARY).reply({ diningRestaurants });
    const diningAvailabilityList = [
      { diningTime: '08:00' },
      { diningTime: '18:30', xDiningCapacity: [2, 4] },
    ];
    expect(read(cruiseRestaurantAvailabilityInput)).toEqual([
      {
        eventCode: 'GR',
        isXDining: true,
        diningDays: { '2031-06-02': { diningDate: '2031-06-02', diningAvailabilityList } },
      },
    ]);
    // Without this wait the next round's trigger would fall within the throttle and send no
    // request to answer.
    vi.advanceTimersByTime(30_000);
  }
});

test("before sailing the load waits for the guest, and the ship's late catalog does not replace its sittings", () => {
  const past = [...atHome, updateActiveShip({ code: 'AV' }), ...flags({ X_DINING: false })];
  const { dispatch, request, requests, read } = startStore({ past });
  dispatch(refreshRestaurantAvailability());
  // Without a party guestIdOf finds no id, so delayWhen holds the shop's request back while the
  // catalog's goes out.
  expect(requests.map(({ path }) => path)).toEqual([CATALOG]);

  dispatch(getPrecruisePartySuccess([ann]));
  const diningDayList = [{ diningDay: '2031-06-02', diningAvailabilities: [{ availableTime: '8:30' }] }];
  request(SHOP).reply([{ restaurantCode: 'grill', diningDayList }]);
  // The catalog answers last on purpose. Before sailing its success creator returns no action, so
  // 'grill' stays and 'GR' is not stored. The shop's "8:30" has been padded to "08:30".
  request(CATALOG).reply({ diningRestaurants: [{ restaurantCode: 'GR' }] });
  expect(read(cruiseRestaurantAvailabilityInput)).toMatchObject([
    {
      restaurantCode: 'grill',
      diningDays: { '2031-06-02': { diningAvailabilityList: [{ diningTime: '08:30' }] } },
    },
  ]);

  vi.advanceTimersByTime(30_000);
  dispatch(refreshRestaurantAvailability());
  request(SHOP).reply([]);
  // An empty list from the shop does replace the stored one, unlike an empty reply from the ship.
  expect(read(cruiseRestaurantAvailabilityInput)).toEqual([]);
});

const at = (time: string) => parseIsoUtc(`2031-06-02T${time}`);
/**
 * The duration counts hours here, so the tour lasts from 10:00 to 12:00. The tested window is 90
 * minutes long: one from 11:30 overlaps, while one from 12:00 and one from 08:30, which ends at
 * 10:00, only touch the tour and do not conflict.
 */
const tour = { SHOREX: [{ type: 'SHOREX', timeDprt: at('10:00'), duration: 2 }] } as const;
/**
 * Here the duration counts minutes, so the span ends at 10:50: a window from 10:45 overlaps it and
 * one from 10:50 does not.
 */
const massage = { SPA: [{ type: 'SPA', serviceDateTime: at('10:00'), duration: 50 }] } as const;
/**
 * A table has no duration and is given the window's 90 minutes, 19:00 to 20:30, which is why 20:15
 * conflicts.
 */
const table = { DINING: [{ type: 'DINING', time: at('19:00') }] } as const;

test.each([
  ['a tour of two hours', '11:30', true, tour],
  ['a tour of two hours', '12:00', false, tour],
  ['a tour of two hours', '08:30', false, tour],
  ['a massage of 50 minutes', '10:45', true, massage],
  ['a massage of 50 minutes', '10:50', false, massage],
  ['a table', '20:15', true, table],
])('%s conflicts with %s: %s', (_item, time, conflicts, schedule) => {
  expect(hasScheduleConflict(schedule, `2031-06-02T${time}`)).toBe(conflicts);
});
