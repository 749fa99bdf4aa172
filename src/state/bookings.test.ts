/*
 * Checks that both booking orders accept dates with and without hyphens and leave an unreadable
 * one at the end.
 */
import { expect, test } from 'vitest';
import { userCruiseBookingsSortedASC, userCruiseBookingsSortedDSC } from './bookings';
import { stateWith } from './testing';

test('orders bookings by sail date, unreadable ones last in both directions', () => {
  // 'soon' starts in the middle, so its last place in both results cannot be left over from the
  // input.
  const cruiseBookings = ['20240501', 'soon', '2023-01-01'].map(sailDate => ({ sailDate }));
  const state = stateWith({ account: { cruiseBookings } });
  expect(userCruiseBookingsSortedASC(state)?.map(booking => booking.sailDate)).toEqual([
    '2023-01-01',
    '20240501',
    'soon',
  ]);
  expect(userCruiseBookingsSortedDSC(state)?.map(booking => booking.sailDate)).toEqual([
    '20240501',
    '2023-01-01',
    'soon',
  ]);
});
