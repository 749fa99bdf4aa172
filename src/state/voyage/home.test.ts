/*
 * Checks what the home screen offers: tiles within their dates, sections filled from tiles, the
 * suggested crew contribution and the menu actions around a cruise. The network in the state
 * decides between the layouts and contributions for on board and ashore, and the ship's clock
 * decides what is current.
 */
import { expect, test } from 'vitest';
import { shipClockAt, stateWith } from '../testing';
import type { HomeTile } from '../types/content';
import type { GuestAction } from '../types/home';
import { homepageMenuActions } from './guestActions';
import { appHomepageContent, appHomeTiles, appHomeTilesContent, crewAppreciationContribution } from './home';

const tile = (label: string, data: HomeTile['data']): HomeTile => ({ item: { label }, data });

// The clock stands at 23:00 on May 3, so an end date of May 3 must hold for that whole day, and a
// start date of May 4 must not apply an hour early.
test.each([
  { dates: {}, isShown: true },
  { dates: { startdate: '2024-05-03' }, isShown: true },
  { dates: { startdate: '2024-05-03T00:00:00.000Z' }, isShown: true },
  { dates: { startdate: '2024-05-04' }, isShown: false },
  { dates: { enddate: '2024-05-03' }, isShown: true },
  { dates: { startdate: '2024-05-01', enddate: '2024-05-02' }, isShown: false },
])('shows a tile with the dates $dates on May 3: $isShown', ({ dates, isShown }) => {
  const homeTiles = [tile('Spa', dates)];
  const ship = { time: shipClockAt('2024-05-03T23:00') };
  expect(appHomeTiles(stateWith({ ship, app: { homeTiles } }))).toHaveLength(isShown ? 1 : 0);
  // Without a ship's clock the dates are not applied, so even a tile outside its period is shown.
  expect(appHomeTiles(stateWith({ app: { homeTiles } }))).toHaveLength(1);
});

// Aboard, Grill matches by its single category and Gala by one of its two. Both go before the
// section's own item. Shop fits no section, and the section that ends up without items is dropped.
test('fills the sections with the tiles of their categories on the voyage', () => {
  const sections = [
    { name: 'Today', category: ['dining', 'shows'], items: [{ label: 'Own' }] },
    { name: 'Empty', category: ['spa'], items: [] },
  ];
  const layouts = { ON_CRUISE: { name: 'Aboard', content: sections }, NO_CRUISE: { content: sections } };
  const stateOn = (network: 'SHIP' | 'CLOUD') =>
    stateWith({
      app: {
        network,
        homepageConfig: layouts,
        homepage: { config: layouts },
        homeTiles: [
          tile('Grill', { category: 'dining' }),
          tile('Shop', { category: 'shopping' }),
          tile('Gala', { category: ['gala', 'shows'] }),
        ],
      },
    });
  const filled = [{ ...sections[0], items: [{ label: 'Grill' }, { label: 'Gala' }, { label: 'Own' }] }];
  expect(appHomepageContent(stateOn('SHIP'))).toEqual({ name: 'Aboard', content: filled });
  expect(appHomeTilesContent(stateOn('SHIP'))).toEqual(filled);
  // Ashore the configured layout comes back as the same object, with no tiles filled in and the
  // empty section still there.
  expect(appHomepageContent(stateOn('CLOUD'))).toBe(layouts.NO_CRUISE);
  expect(appHomeTilesContent(stateOn('CLOUD'))).toBe(sections);
  expect([appHomepageContent(stateWith({})), appHomeTilesContent(stateWith({}))]).toEqual([{}, []]);
});

test('falls back on the usual contribution where a phase has none of its own', () => {
  const crewAppreciation = {
    DEFAULT: { standardContribution: 15, suiteContribution: 17 },
    ON_CRUISE: { standardContribution: 16, suiteContribution: 18 },
  };
  const suggested = (network: 'SHIP' | 'CLOUD') =>
    crewAppreciationContribution(stateWith({ app: { network, homepage: { crewAppreciation } } }));
  expect([suggested('SHIP'), suggested('CLOUD')]).toEqual([
    crewAppreciation.ON_CRUISE,
    crewAppreciation.DEFAULT,
  ]);
});

const booking = { sailDate: '20240510', disembarkationDate: '20240517' };
/**
 * For this booking the action runs from the start of May 8, two days before sailing, to the end of
 * May 17. The capital letter in `Embarkation` checks that case is ignored.
 */
const whole = { on: { active: 'Embarkation', days: -2 }, off: { active: 'disembarkation' } };
/**
 * Both moments count from sailing: from 09:30 on May 10 until 08:00 on May 11, when the action is
 * already off.
 */
const timed = {
  on: { active: 'embarkation', time: '09:30' },
  off: { active: 'embarkation', days: 1, time: '08:00' },
};

test.each<{ action: GuestAction; clock: string; isOffered: boolean }>([
  { action: whole, clock: '2024-05-07T23:59', isOffered: false },
  { action: whole, clock: '2024-05-08T00:00', isOffered: true },
  { action: whole, clock: '2024-05-17T23:59', isOffered: true },
  { action: whole, clock: '2024-05-18T00:00', isOffered: false },
  { action: timed, clock: '2024-05-10T09:29', isOffered: false },
  { action: timed, clock: '2024-05-10T09:30', isOffered: true },
  { action: timed, clock: '2024-05-11T08:00', isOffered: false },
])('offers a menu action at $clock: $isOffered', ({ action, clock, isOffered }) => {
  const guestAction = { HAS_BOOKING: { a: [action] }, NO_BOOKING: { b: [{ label: 'Book' }] } };
  const account = { cruiseBookings: [booking] };
  const app = { guestActionConfig: { guestAction } };
  const state = stateWith({ app, account, ship: { time: shipClockAt(clock) } });
  expect(homepageMenuActions(state)).toHaveLength(isOffered ? 1 : 0);
  // Months count from zero in `Date.UTC`, so this is May 1, before the booking's sail date. The
  // state has no ship's clock, and the actions tied to the cruise stay hidden.
  const device = { dayStart: Date.UTC(2024, 4, 1) };
  expect(homepageMenuActions(stateWith({ app, account, device }))).toEqual([]);
  // With no booking the other list applies, and it needs no clock because its actions have `on:
  // true` instead of a moment.
  expect(homepageMenuActions(stateWith({ app }))).toMatchObject([{ label: 'Book', on: true }]);
});
