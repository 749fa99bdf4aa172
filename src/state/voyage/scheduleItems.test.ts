/*
 * Checks that a dining reservation is named after the restaurant's matching meal, or else keeps
 * its own name, and that schedule items lead to the expected routes.
 */
import { expect, test } from 'vitest';
import { augmentDiningReservation, scheduleItemRoute } from './scheduleItems';

/**
 * The `daily` entry would match a lowercased `DAILY`, so that case passes only while the code
 * skips the lookup for it.
 */
const meals = [
  { meal: 'dinner', title: 'Gala Dinner' },
  { meal: 'daily', title: 'All Day' },
];

test.each([
  ['DINNER', 'Gala Dinner'],
  ['DAILY', 'The Grill'],
  ['LUNCH', 'The Grill'],
  [undefined, 'The Grill'],
])('a reservation for the meal %s is shown as "%s"', (mealPeriod, displayName) => {
  const reservation = {
    type: 'DINING',
    name: 'The Grill',
    date: '2024-03-05T00:00:00',
    time: '19:30',
    mealPeriod,
  } as const;
  const shown = augmentDiningReservation(reservation, { meals });
  expect(shown.displayName).toBe(displayName);
  expect(shown.time.toISO()).toBe('2024-03-05T19:30:00.000Z');
});

// Block 5 wins over departure 9, and a null `restaurantKey` gives way to the one in `info`.
test.each([
  [{ type: 'DINING', restaurantKey: null, info: { restaurantKey: 'GRILL' } }, '/dining/GRILL'],
  [{ type: 'XDINING' }, '/diningAndDrinks'],
  [{ type: 'XDINING_EVENT', id: 'a/b' }, '/account/wallet/eventticket/a%2Fb'],
  [{ type: 'XDINING_EVENT' }, undefined],
  [{ type: 'SHOREX', idBlockMgmt: 5, idTourDprt: 9 }, '/shorex/5'],
  [{ type: 'GIFT', id: 'wine' }, undefined],
] as const)('%o leads to %s', (item, route) => {
  expect(scheduleItemRoute(item)).toBe(route);
});
