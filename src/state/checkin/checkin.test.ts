/*
 * Checks how check-in picks a guest's home address, numbers the guests and decides whether the
 * place of birth is needed.
 */
import { expect, test } from 'vitest';
import { stateWith } from '../testing';
import { olciCheckinGuests, olciCheckinGuestsHomeAddress, olciIsPlaceOfBirthRequired } from './checkin';

test('knows the home address of the guest whose check-in is open', () => {
  // Work comes first, so taking simply the first address would fail for the second guest.
  const [work, home] = [
    { addressType: 'W', city: 'Oslo' },
    { addressType: 'H', city: 'Bergen' },
  ];
  const saved = { city: 'Bodø' };
  const checkinGuests = [
    { seqNumber: '1' },
    { seqNumber: '2', addresses: [work, home] },
    { seqNumber: '3', addresses: [saved] },
  ];
  const stateOf = (selectedGuest: number) =>
    stateWith({ account: { olci: { checkin: { checkinGuests } } }, app: { olci: { selectedGuest } } });
  // The first guest has no addresses at all, which must give undefined rather than throw.
  expect(olciCheckinGuestsHomeAddress(stateOf(0))).toBeUndefined();
  expect(olciCheckinGuestsHomeAddress(stateOf(1))).toEqual(home);
  // No address here has type 'H', so the first one is taken.
  expect(olciCheckinGuestsHomeAddress(stateOf(2))).toEqual(saved);
  expect(olciCheckinGuests(stateOf(0)).map(({ seqNumber }) => seqNumber)).toEqual([1, 2, 3]);
});

// The capital letter matters, and a missing itinerary id means not required.
test.each([
  ['O123', true],
  ['o123', false],
  [undefined, false],
])('asks for the place of birth on the voyage %s: %s', (webItineraryId, isRequired) => {
  const state = stateWith({ account: { olci: { checkin: { webItineraryId } } } });
  expect(olciIsPlaceOfBirthRequired(state)).toBe(isRequired);
});
