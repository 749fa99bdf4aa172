/*
 * Checks the dining selectors together on small hand-made states: which restaurants are listed and
 * in what order, how availability records are matched to them, which days and slots can be booked,
 * and what a reserved meal costs. The fixtures at the top describe the restaurants. `aboardAt`
 * builds a state on board at a given ship's time, so a test can move the clock and fill in the
 * reservation form without touching the rest.
 */
import { expect, test } from 'vitest';
import { shipClockAt, stateWith } from '../testing';
import type { DiningSlot, Restaurant, RestaurantAvailability } from '../types/dining';
import { diningRestaurantPricing } from './dining';
import {
  availableRestaurants,
  matchesRestaurantAvailability,
  restaurantsHaveFutureAvailabilities,
  restaurantsWithAvailabilities,
} from './diningAvailability';
import { cruiseDaysRestaurantIsOpen, specificRestaurantAvailabilityForUserParty } from './diningForm';
import { cruiseSelectedRestaurant, diningRestaurants } from './restaurants';

const grill: Restaurant = {
  restaurantKey: 'GRILL',
  display: true,
  sortOrder: 2,
  additionalLocationCodes: ['GR1', 'GR2'],
  meals: [{ meal: 'dinner', pricing: 39 }],
};
const bistro: Restaurant = { restaurantKey: 'BISTRO', display: true, sortOrder: 1, hidePrecruise: true };
/**
 * Without a `sortOrder` the café is expected after the restaurants that have one.
 */
const cafe: Restaurant = { restaurantKey: 'CAFE', display: true };
/**
 * CLOSED lacks `display`, so it must appear neither in the list nor as the selected restaurant.
 * The entries are deliberately not in sort order.
 */
const restaurants = { CAFE: cafe, GRILL: grill, BISTRO: bistro, CLOSED: { restaurantKey: 'CLOSED' } };

test('lists the displayed restaurants in their order, some of them on the voyage only', () => {
  const keys = (network: 'SHIP' | 'CLOUD') =>
    diningRestaurants(stateWith({ app: { network }, cruise: { restaurants } })).map(
      ({ restaurantKey }) => restaurantKey,
    );
  // The bistro has `hidePrecruise` and shows up only on the ship's network, where its sort order 1
  // puts it ahead of the grill.
  expect(keys('CLOUD')).toEqual(['GRILL', 'CAFE']);
  expect(keys('SHIP')).toEqual(['BISTRO', 'GRILL', 'CAFE']);
});

test('finds the restaurant of the open screen by its key or a code of its venue', () => {
  const state = stateWith({ cruise: { restaurants } });
  const selected = (restaurantKey?: string) => cruiseSelectedRestaurant(state, { params: { restaurantKey } });
  // 'GR2' is one of the grill's location codes, not its key. A hidden restaurant and a missing
  // route parameter both give an empty record instead of undefined.
  expect([selected('GRILL'), selected('GR2'), selected('CLOSED'), selected()]).toEqual([
    grill,
    grill,
    {},
    {},
  ]);
});

// `before` is the expected match before sailing and `aboard` the one during the voyage. Only the
// event code counts in both. The text '7' fails because ids are compared strictly with the number
// 7, and the ticketed record matches through the event code of one of its days.
test.each<{ case: string; record: RestaurantAvailability; before: boolean; aboard: boolean }>([
  { case: 'event code', record: { eventCode: 'GR1' }, before: true, aboard: true },
  { case: 'restaurant key', record: { restaurantCode: 'GRILL' }, before: true, aboard: false },
  { case: 'reservation id', record: { restaurantId: 7 }, before: true, aboard: false },
  { case: 'reservation id as text', record: { restaurantId: '7' }, before: false, aboard: false },
  { case: 'no code at all', record: {}, before: false, aboard: false },
  {
    case: 'ticketed day',
    record: { usingXDining: true, diningDays: { d: { diningDate: '2024-03-05', eventCode: 'GR2' } } },
    before: true,
    aboard: false,
  },
])('matches availability to a restaurant by $case', ({ record, before, aboard }) => {
  const restaurant = { ...grill, secondaryFlowId: 7 };
  expect(matchesRestaurantAvailability(restaurant, true)(record)).toBe(before);
  expect(matchesRestaurantAvailability(restaurant, false)(record)).toBe(aboard);
});

const table = (diningTime: string, numberAvailable = 2): DiningSlot => ({
  diningTime,
  numberAvailable,
  mealPeriod: 'DINNER',
});
const dayWith = (diningDate: string, ...slots: DiningSlot[]) => ({
  [diningDate]: { diningDate, available: true, diningAvailabilityList: slots },
});

/**
 * Today is 5 March, the middle day of the itinerary. The slots of that day are out of order and
 * one has a single place left, which gives the sorting and the party size something to prove. The
 * second record repeats the event code GR1, so its table on 6 March shows whether a selector stops
 * at the first match.
 */
const aboardAt = (time: string, values?: object) =>
  stateWith({
    app: { network: 'SHIP' },
    ship: { time: shipClockAt(`2024-03-05T${time}`) },
    cruise: {
      restaurants,
      itinerary: [{ date: '2024-03-04' }, { date: '2024-03-05' }, { date: '2024-03-06' }],
      restaurantAvailability: [
        {
          eventCode: 'GR1',
          restaurantCode: 'GR1',
          okToDisplay: true,
          diningDays: {
            ...dayWith('2024-03-04', table('20:00')),
            ...dayWith('2024-03-05', table('20:30'), table('18:00'), table('19:00', 1)),
          },
        },
        { eventCode: 'GR1', diningDays: dayWith('2024-03-06', table('20:00')) },
      ],
    },
    form: { RESERVE_DINING: { registeredFields: [], values } },
  });

test('takes the first record that matches a restaurant, an empty one where none does', () => {
  const state = aboardAt('12:00');
  const { GRILL, CAFE } = restaurantsWithAvailabilities(state);
  expect(Object.keys(GRILL?.availability.diningDays ?? {})).toEqual(['2024-03-04', '2024-03-05']);
  expect(CAFE?.availability).toEqual({});
  // Only the first record has `okToDisplay`, and its restaurant code GR1 is one of the grill's
  // location codes.
  expect(availableRestaurants(state)).toEqual([grill]);
});

test('knows which restaurants still have a table', () => {
  // The last table of the day is at 20:30. At 19:59 it is 31 minutes away and still counts; at
  // 20:00, with exactly 30 minutes left, it no longer does.
  expect(restaurantsHaveFutureAvailabilities(aboardAt('19:59'))).toEqual({
    GRILL: true,
    BISTRO: false,
    CAFE: false,
  });
  expect(restaurantsHaveFutureAvailabilities(aboardAt('20:00'))).toMatchObject({ GRILL: false });
});

test('offers the open days, and the slots of the chosen one for the ticked guests', () => {
  const route = { params: { restaurantKey: 'GRILL' } };
  const guests = [{ checked: true }, { checked: false }, { checked: true }];
  const times = (values?: object) =>
    specificRestaurantAvailabilityForUserParty(aboardAt('12:00', values), route)[0]?.timeSlots.map(
      ({ diningTime }) => diningTime.toFormat('HH:mm'),
    );
  const days = cruiseDaysRestaurantIsOpen(aboardAt('12:00'), route);
  // 4 March is over, and 6 March stands only in the second record, which is not consulted.
  expect(days.map(({ date }) => date.toISODate())).toEqual(['2024-03-05']);
  // Two of the three guests are ticked, so the 19:00 slot with one place drops out. With no guests
  // in the form it comes back, and the slots are in order of time in both cases.
  expect(times({ guests })).toEqual(['18:00', '20:30']);
  expect(times({ guests: [] })).toEqual(['18:00', '19:00', '20:30']);
});

// The restaurant is found by its code or else by its key. DINNER matches the grill's meal 'dinner'
// regardless of case, while LUNCH, which the grill does not price, and an empty submission both
// give null.
test.each([
  { restaurantCode: 'GR1', restaurantKey: 'GRILL', mealPeriod: 'DINNER', pricing: 39 },
  { restaurantCode: 'GR1', mealPeriod: 'DINNER', pricing: 39 },
  { restaurantCode: '', restaurantKey: 'GRILL', mealPeriod: 'DINNER', pricing: 39 },
  { restaurantCode: 'GR1', restaurantKey: 'GRILL', mealPeriod: 'LUNCH', pricing: null },
  { pricing: null },
])('knows what a meal costs that was just reserved: %j', ({ pricing, ...lastReservationSubmission }) => {
  const dining = { lastReservationSubmission };
  expect(diningRestaurantPricing(stateWith({ app: { dining }, cruise: { restaurants } }))).toBe(pricing);
});
