/*
 * Checks how stored form values become the party size and wheelchairs of a reservation, and that
 * deselecting guests stops at one.
 */
import { expect, test } from 'vitest';
import { toggleGuest, toReservation } from './reservationForm';

const party = ['a', 'b', 'c'].map(userID => ({ userID, firstName: userID, lastName: 'Lee' }));

// After its name a row gives the form values, the event's free accessible seats and the expected
// pair. In the second row min(3 stored, 2 guests, 4 free) gives 2.
test.each([
  ['no accessible seats are asked for', { activeGuests: ['a', 'b', 'c'], accessibleSeats: 2 }, 4, [3, false]],
  [
    'three stored seats meet two guests',
    { activeGuests: ['a', 'c'], accessibleSeats: 3, isAccessible: true },
    4,
    [2, 2],
  ],
  ['the event has only one', { activeGuests: ['a', 'b'], accessibleSeats: 2, isAccessible: true }, 1, [2, 1]],
  ['the event has none left', { activeGuests: ['a'], accessibleSeats: 1, isAccessible: true }, 0, [1, false]],
  ['the party is unknown', { activeGuests: [] }, 4, [1, false]],
])('party size and accessible seats when %s', (_case, values, wheelchairs, expected) => {
  const reservation = toReservation(
    values,
    { id: 'X1', xDiningEvent: { originType: 'XDINING', wheelchairs } },
    party,
  );
  expect([reservation.partySize, reservation.wheelchairs]).toEqual(expected);
});

test('the last selected guest stays selected', () => {
  // The inner call leaves ['b'], and the outer one then returns that list unchanged.
  expect(toggleGuest(toggleGuest(['a', 'b'], 'a'), 'b')).toEqual(['b']);
});
