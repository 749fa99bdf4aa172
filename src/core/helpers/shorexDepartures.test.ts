/*
 * Checks when a booked excursion stands in the way of a new one, and whether a guest is already on
 * a departure. The fixtures describe one excursion with two departures on the same day, and
 * `booking` builds a one-hour booking for "ann" that each case overrides. Except for the last
 * test, times are strings, which the code under test converts itself.
 */
import { expect, test } from 'vitest';
import type { ShorexItem } from '~/state/types/schedule';
import { parseIsoUtc } from './dates';
import { hasShorexConflict, isGuestBookedOnDeparture } from './shorexDepartures';

/**
 * With the default margins of 45 minutes, this two-hour tour blocks the time from 09:00 to 12:30.
 */
const departure = { idTourDprt: 5, dateDprt: '2024-03-01', timeDprt: '09:45', nbrDuration: 2 };
const excursion = {
  departure,
  excursionDepartures: [{ idTourDprt: 6, dateDprt: '2024-03-01', timeDprt: '15:00' }],
};
const tour = { nbrTour: 'A1', sellingPoints: [], excursionDepartures: [], context: {} };
/**
 * The tour under block 77 lasts three hours, which serves as the length of a booking that has none
 * of its own: from 07:00 it ends at 10:00, inside the window.
 */
const toursByDate = { '2024-03-01': { 77: { ...tour, departure: { ...departure, nbrDuration: 3 } } } };

const booking = (fields: Partial<ShorexItem>): ShorexItem => ({
  type: 'SHOREX',
  bookedUsers: ['ann'],
  dateDprt: '2024-03-01',
  duration: 1,
  ...fields,
});

// The limits are exclusive: a booking that ends at 09:00 or starts at 12:30 only touches the
// window. One of unknown length counts as zero hours and never conflicts.
test.each([
  ['a tour that ends within the window before it', booking({ timeDprt: '09:00', duration: 1 }), true],
  ['a tour that ends when the window starts', booking({ timeDprt: '07:00', duration: 2 }), false],
  ['a tour around it', booking({ timeDprt: '08:00', duration: 9 }), true],
  ['a tour that starts when the window ends', booking({ timeDprt: '12:30' }), false],
  ['a tour on another day', booking({ timeDprt: '09:45', dateDprt: '2024-03-02' }), false],
  ['a tour of another guest', booking({ timeDprt: '09:45', bookedUsers: ['ben'] }), false],
  ['a tour at leisure', booking({ timeDprt: '00:07', duration: 23 }), false],
  ['a tour of unknown length', booking({ timeDprt: '09:45', duration: undefined }), false],
  [
    'a tour whose length its block tells',
    booking({ timeDprt: '07:00', duration: undefined, idBlockMgmt: 77 }),
    true,
  ],
])('%s', (_, booked, conflict) => {
  const choice = { excursion, userIds: ['ann'], bookings: [booked], toursByDate };
  expect(hasShorexConflict(choice)).toBe(conflict);
});

test('checks the departure that the guest has chosen', () => {
  const bookings = [booking({ timeDprt: '09:45' })];
  const choice = { excursion, userIds: ['ann'], bookings, toursByDate };
  expect(hasShorexConflict({ ...choice, departureId: '5' })).toBe(true);
  // Departure 6 starts at 15:00 and takes its two hours from the excursion's own departure, so its
  // window opens at 14:15, long after the booking ends at 10:45.
  expect(hasShorexConflict({ ...choice, departureId: '6' })).toBe(false);
  // No departure has the id 7, so there is nothing to compare.
  expect(hasShorexConflict({ ...choice, departureId: '7' })).toBe(false);
});

test('a tour at leisure can be chosen beside any other', () => {
  // Taken as a real time, this start would block nearly the whole day, until 23:52, and the
  // booking at 09:45 would conflict.
  const atLeisure = { ...departure, timeDprt: '00:07:00', nbrDuration: 23 };
  const choice = { userIds: ['ann'], bookings: [booking({ timeDprt: '09:45' })], toursByDate };
  expect(hasShorexConflict({ ...choice, excursion: { departure: atLeisure } })).toBe(false);
});

test('finds the conflict of a departure whose id the server sent as a string', () => {
  // The default `departureId` is then "5" as well; ids are compared as strings throughout.
  const withTextId = { ...excursion, departure: { ...departure, idTourDprt: '5' as never } };
  const bookings = [booking({ timeDprt: '09:45' })];
  expect(hasShorexConflict({ excursion: withTextId, userIds: ['ann'], bookings, toursByDate })).toBe(true);
});

test('knows who is on a departure already', () => {
  const bookings = [{ ...booking({ idTourDprt: 5 }), timeDprt: parseIsoUtc('2024-03-01T09:45') }];
  // The guest is known under two ids, and one match is enough.
  expect(isGuestBookedOnDeparture('5', ['a7', 'ann'], bookings)).toBe(true);
  expect(isGuestBookedOnDeparture('5', ['ben'], bookings)).toBe(false);
  expect(isGuestBookedOnDeparture('6', ['ann'], bookings)).toBe(false);
});
