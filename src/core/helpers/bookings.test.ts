/*
 * Checks how the last day of a booking is chosen, and how bookings are split into past, current
 * and future around a given moment. The moments are fixed, so the results do not depend on the
 * clock.
 */
import { expect, test } from 'vitest';
import { getCruiseBookingInterval, splitBookingsByTime } from './bookings';
import { parseIsoUtc } from './dates';

test.each([
  ['its itinerary', { itineraryEndDate: '20240312', disembarkationDate: '20240308' }, true, '2024-03-12'],
  [
    'the guest on board',
    { itineraryEndDate: '20240312', disembarkationDate: '20240308' },
    false,
    '2024-03-08',
  ],
  ['the length in its name', { voyageName: 'Northern Isles 12-DAY' }, true, '2024-03-13'],
  ['one day, knowing nothing', {}, true, '2024-03-01'],
])('a booking lasts as long as %s', (_, ends, preferItineraryEnd, lastDay) => {
  // With 0 default days, a booking without an end date or a length in its name covers just its
  // sail date. "12-DAY" adds 12 days to March 1, which gives March 13.
  const interval = getCruiseBookingInterval({ sailDate: '20240301', ...ends }, 0, preferItineraryEnd);
  expect(interval.toISO()).toBe(`2024-03-01T00:00:00.000Z/${lastDay}T23:59:59.999Z`);
});

test('refuses a booking that ends before it starts', () => {
  expect(() => getCruiseBookingInterval({ sailDate: '20240301', itineraryEndDate: '20240201' })).toThrow();
});

test('sorts bookings by time, the earliest first, and leaves out only those it cannot read', () => {
  // "soon" is the one date that cannot be read, and the dashed date is valid ISO too. Bookings
  // without an end count as 10 days long, so the one of February 1 ends on February 11.
  const bookings = ['20240601', 'soon', '20240501', '20240301', '20240201', '2024-01-01'].map(sailDate => ({
    sailDate,
    itineraryEndDate: sailDate === '20240301' ? '20240307' : undefined,
  }));
  const at = (moment: string) => {
    const { past, current, future } = splitBookingsByTime(bookings, parseIsoUtc(moment));
    return [past, current, future].map(list => list.map(booking => booking.sailDate));
  };
  const before = ['2024-01-01', '20240201'];
  const after = ['20240501', '20240601'];
  expect(at('2024-02-29T23:59:59')).toEqual([before, [], ['20240301', ...after]]);
  expect(at('2024-03-01T00:00:00')).toEqual([before, ['20240301'], after]);
  // An interval does not contain its own end, 23:59:59.999, so this is the last millisecond at
  // which the voyage is current.
  expect(at('2024-03-07T23:59:59.998')).toEqual([before, ['20240301'], after]);
  expect(at('2024-03-08T00:00:00')).toEqual([[...before, '20240301'], [], after]);
});
