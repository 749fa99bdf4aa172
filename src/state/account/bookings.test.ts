/*
 * Checks the booking selectors at the edges of a voyage, down to the minute. Each state is built
 * from raw bookings and a ship clock, and the selectors derive the rest. Most tests share one
 * cruise-tour and one later cruise, whose dates leave gaps that tell the selectors apart.
 */
import { expect, test } from 'vitest';
import { shipClockAt, stateWith } from '../testing';
import {
  hideDresscodeSelector,
  nextUpcomingBooking,
  nextUpcomingBookingWallet,
  userCruiseBookingsSortedASC,
  userCruiseBookingsSortedDSC,
  userIsOnNextBooking,
} from './bookings';

// The unreadable date parses to an invalid time, whose milliseconds are NaN. Reversing the order
// must not bring it to the front.
test('orders bookings by sail date, unreadable ones last in both directions', () => {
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

/**
 * From 9 to 11 March the tour is past its disembarkation but not its itinerary end. On those days
 * the general selector and the wallet one must disagree.
 */
const tour = {
  bookingNumber: 'tour',
  sailDate: '20240301',
  disembarkationDate: '20240308',
  itineraryEndDate: '20240311',
};
const cruise = { bookingNumber: 'cruise', sailDate: '20240401', disembarkationDate: '20240405' };
/**
 * The later cruise stands first in the list, so a result that names the tour cannot come from the
 * stored order.
 */
const on = (clock: string) =>
  stateWith({ account: { cruiseBookings: [cruise, tour] }, ship: { time: shipClockAt(clock) } });

// A row without a wallet value expects the same booking from both selectors. A current booking is
// a copy marked with currentCruise, while a future one is returned as stored.
test.each([
  { clock: '2024-02-29T23:59', next: tour, wallet: tour, onBoard: false },
  { clock: '2024-03-01T00:00', next: { ...tour, currentCruise: true }, onBoard: true },
  { clock: '2024-03-08T23:59', next: { ...tour, currentCruise: true }, onBoard: true },
  { clock: '2024-03-09T00:00', next: { ...tour, currentCruise: true }, wallet: cruise, onBoard: false },
  { clock: '2024-03-12T00:00', next: cruise, onBoard: false },
  { clock: '2024-05-01T00:00', next: null, onBoard: false },
])('finds the current or next booking at $clock', ({ clock, next, wallet = next, onBoard }) => {
  const state = on(clock);
  expect(nextUpcomingBooking(state)).toEqual(next);
  expect(nextUpcomingBookingWallet(state)).toEqual(wallet);
  expect(userIsOnNextBooking(state)).toBe(onBoard);
});

// On 20 March the tour has ended, so the phone's date alone must lead to the cruise of 1 April.
test('uses the date of the phone until the ship has sent its time', () => {
  const account = { cruiseBookings: [cruise, tour] };
  const state = stateWith({ account, device: { dayStart: Date.parse('2024-03-20') } });
  expect(nextUpcomingBooking(state)).toBe(cruise);
  expect(userIsOnNextBooking(state)).toBe(false);
});

// The tour sails on 1 March 2024. Thirty days after 31 January 00:00 is exactly that midnight, and
// an equal time no longer hides the codes; one minute earlier still does.
test('hides dress codes more than 30 days ahead of the cruise', () => {
  expect(hideDresscodeSelector(on('2024-01-30T23:59'))).toBe(true);
  expect(hideDresscodeSelector(on('2024-01-31T00:00'))).toBe(false);
});
