/*
 * Tests the selectors for excursions on a small cruise: three days, tours on the first two, and a
 * party of two guests. Bookings are passed to stateAt, which puts them in the account's schedule
 * beside the tours. The tests then check the chosen day, what may be cancelled or bought, the
 * lookup of a single tour, and its pictures.
 */
import { expect, test, vi } from 'vitest';
import { stateWith } from '../testing';
import type { RootState } from '../types/root';
import type { Shorex } from '../types/shorex';
import { shorexTourImage } from './shorex';
import {
  areCurrentExcursionsFetched,
  augmentedUserShorex,
  cruiseAllShorex,
  cruiseGetExcursion,
  portIsTaxed,
  shorexCurrentDate,
  userShorexBooked,
} from './shorexTours';

vi.mock('~/core/api/networkApi', () => ({ getNetworkApi: () => ({ anchorCMSRoot: 'https://ship' }) }));

const tour = (idTourDprt: number, dateDprt: string, timeDprt?: string): Shorex => ({
  nbrTour: `T${idTourDprt}`,
  sellingPoints: [],
  departure: { idTourDprt, dateDprt, timeDprt },
  excursionDepartures: [],
  context: { purchase: true, details: true, remove: false },
});

const [may1, may2] = ['2024-05-01', '2024-05-02'];
/**
 * Tour 7 runs on both days, so its id alone does not settle the date. On the first day it has no
 * time, and tour 9 leaves before tour 8, so order by id and order by departure differ.
 */
const allCruiseShorex = {
  [may1]: { 7: tour(7, may1), 8: tour(8, may1, '13:30'), 9: tour(9, may1, '09:00') },
  [may2]: { 7: tour(7, may2, '10:00') },
};

const guest = (userID: string) => ({ userID, firstName: userID, lastName: 'Lee' });
/**
 * The id is a text here but a number in the tours, as the selectors have to match the two.
 */
const booking = (idTourDprt: string, bookedUsers: string[], waitingUsers: string[] = []) => ({
  type: 'SHOREX' as const,
  idTourDprt,
  dateDprt: may1,
  bookedUsers,
  waitingUsers,
});

/** The guest b has two staterooms. */
const party = [guest('a'), ...['b', 'b2'].map(userID => ({ ...guest('b'), userID, corvelId: '5' }))];

const stateAt = (selectedIndex: number, ...bookings: ReturnType<typeof booking>[]) =>
  stateWith({
    app: { shorex: { selectedIndex } },
    account: { user: { party }, schedule: { SHOREX: bookings } },
    cruise: {
      allCruiseShorex,
      itinerary: [{ date: may1, portCode: 'SEA' }, { date: may2 }, { date: '2024-05-03' }],
    },
  });

// The stored date and time are separate texts; the time is joined to its date and read as UTC.
test('reads the departures as date-times', () => {
  const { departure } = cruiseAllShorex(stateAt(0))[may1]?.[8] ?? {};
  expect(departure?.dateDprt.toISO()).toBe('2024-05-01T00:00:00.000Z');
  expect(departure?.timeDprt?.toISO()).toBe('2024-05-01T13:30:00.000Z');
});

// Index 3 lies past the last day, so the date falls back to the first. The tax does not follow
// that fallback: it is false there, though the same day is taxed when chosen by index 0. The third
// day has no tours entry and counts as not fetched.
test.each([
  { selectedIndex: 0, date: may1, taxed: true, fetched: true },
  { selectedIndex: 1, date: may2, taxed: false, fetched: true },
  { selectedIndex: 2, date: '2024-05-03', taxed: false, fetched: false },
  { selectedIndex: 3, date: may1, taxed: false, fetched: true },
])('uses the chosen day $selectedIndex, or else the first', ({ selectedIndex, date, taxed, fetched }) => {
  const state = stateAt(selectedIndex);
  expect(shorexCurrentDate(state)).toBe(date);
  expect(portIsTaxed(state)).toBe(taxed);
  expect(areCurrentExcursionsFetched(state)).toBe(fetched);
});

// Only tour 7 has both a and b booked; b2 is the second stateroom of b and needs no booking of its
// own. Tour 8 has b still waiting, so it can be bought but not removed. Tour 7 comes last as it
// has no time.
test('offers to cancel tours that the whole party has booked, in the order of departure', () => {
  const shown = augmentedUserShorex(
    stateAt(0, booking('7', ['a', 'b']), booking('8', ['a'], ['b']), booking('9', [], ['a', 'b'])),
  );
  expect(
    shown.map(({ departure, context }) => [departure.idTourDprt, context.remove, context.purchase]),
  ).toEqual([
    [9, false, true],
    [8, false, true],
    [7, true, false],
  ]);
});

test('never treats a wait-listed tour as booked, even before the party is known', () => {
  // The later account replaces the one from stateAt, so there is no party, only the principal a,
  // who is waiting for tour 9.
  const state = stateWith({
    ...stateAt(0, booking('9', [], ['a'])),
    account: { user: { principal: 'a' }, schedule: { SHOREX: [booking('9', [], ['a'])] } },
  });
  expect(augmentedUserShorex(state)[0]?.context).toMatchObject({ remove: false, purchase: true });
});

// The date comes from the router's location state. Without one, tour 7 is taken from 2 May, the
// later of its two days. Tour 8 does not run on 2 May, so it is found on 1 May instead.
test('finds the tour of the open screen by date, else on the last day that has it', () => {
  const dateOf = (departureID: string, state?: unknown) =>
    cruiseGetExcursion(
      { ...stateAt(0), router: { location: { pathname: `/shorex/${departureID}`, state } } } as RootState,
      { params: { departureID } },
    )?.departure.dateDprt.toISODate();
  expect(dateOf('7', { date: may1 })).toBe(may1);
  expect(dateOf('7')).toBe(may2);
  expect(dateOf('8', { date: may2 })).toBe(may1);
  expect(dateOf('1')).toBeUndefined();
  // Every plain object inherits a property of this name, which must not be mistaken for a tour.
  expect(dateOf('constructor')).toBeUndefined();
});

// Waiting is enough here, unlike for the offer to cancel, which needs a real booking.
test('knows what the guest has booked or waits for', () => {
  const state = stateAt(0, booking('8', [], ['a']));
  const isBooked = (departureID?: string) => userShorexBooked(state, { params: { departureID } });
  expect([isBooked('8'), isBooked('7'), isBooked()]).toEqual([true, false, false]);
});

test('gives a tour its picture and a stable fallback picture', () => {
  const images = { sources: { T7: 'tours/7.jpg' }, fallbacks: ['a.jpg', 'b.jpg', 'c.jpg'] };
  const state = stateWith({ app: { shorex: { images } } });
  const picture = shorexTourImage(state, 'T7');
  expect(picture).toEqual({
    src: 'https://ship/anchor/api/tours/7.jpg',
    fallbackSource: 'https://ship/anchor/api/b.jpg',
  });
  shorexTourImage(state, 'T8');
  // Neither a lookup for another tour nor a copied state may produce a new object, so the result
  // has to be kept for each tour.
  expect(shorexTourImage({ ...state }, 'T7')).toBe(picture);
  expect(shorexTourImage(stateWith({}), 'T7')).toEqual({ src: undefined, fallbackSource: undefined });
});
