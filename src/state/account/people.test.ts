/*
 * Checks when two records with different ids count as one person. The ship's party and the
 * booking's party are filled separately, and the tests ask which ids are joined, which booked
 * guest is the signed-in one and who remains on the list.
 */
import { expect, test } from 'vitest';
import { userCurrentParty } from '../featureState';
import { shipClockAt, stateWith } from '../testing';
import type { PartyMember } from '../types/party';
import { guestOfBooking, idsOf, idsOfSignedInGuest } from './people';

/**
 * Everyone shares a booking by default but has no place on it, so two people made here match only
 * if a test gives them a number in common.
 */
const person = (userID: string, fields: Partial<PartyMember> = {}): PartyMember => ({
  userID,
  firstName: userID,
  lastName: 'Lee',
  bookingNumber: 'B1',
  ...fields,
});

interface Guests {
  aboard: readonly PartyMember[];
  booked: readonly PartyMember[];
  corvelId?: string;
}

/**
 * The principal is the id 'ship' in every state, and the clock stands at 5 March, which decides
 * whether a voyage is over.
 */
const stateOf = ({ aboard, booked, corvelId }: Guests) =>
  stateWith({
    account: { user: { principal: 'ship', corvelId, party: aboard, partyPrecruise: booked } },
    ship: { time: shipClockAt('2024-03-05T14:00') },
  });

// Numbers match as text, so '55' equals 55. Places are converted first, so 1 equals '01'. Empty
// values and zeros must join nobody, or strangers without a number would become one person.
test.each<[string, Partial<PartyMember>, Partial<PartyMember>, boolean]>([
  ['the same loyalty number', { corvelId: '55' }, { corvelId: 55 as never }, true],
  ['the same place on the booking', { sequenceNumber: 1 }, { sequenceNumber: '01' }, true],
  ['neither', {}, {}, false],
  ['empty numbers', { corvelId: '', sequenceNumber: '' }, { corvelId: '', sequenceNumber: '' }, false],
  ['the loyalty number 0', { corvelId: '0' }, { corvelId: '0' }, false],
  ['the loyalty number 00', { corvelId: '00' }, { corvelId: '00' }, false],
  ['another booking', { sequenceNumber: 1 }, { sequenceNumber: 1, bookingNumber: 'B2' }, false],
  [
    'no booking number',
    { sequenceNumber: 1, bookingNumber: undefined },
    { sequenceNumber: 1, bookingNumber: undefined },
    false,
  ],
])('with %s, two ids are one person: %4$s', (_what, ship, shop, isSame) => {
  // Only the id 'shop' is given. The search first finds its booked record, and that record's
  // numbers then lead to 'ship'.
  const state = stateOf({ aboard: [person('ship', ship)], booked: [person('shop', shop)] });
  expect(idsOf(state)({ userID: 'shop' })).toEqual(isSame ? ['shop', 'ship'] : ['shop']);
  expect(guestOfBooking(state)?.userID).toBe(isSame ? 'shop' : undefined);
});

test('the account’s loyalty number finds the guest before the ship knows a party', () => {
  const booked = [person('other', { corvelId: '56' }), person('shop', { corvelId: '55' })];
  expect(guestOfBooking(stateOf({ aboard: [], booked, corvelId: '55' }))?.userID).toBe('shop');
});

test('the party of a voyage that is over tells nothing, since another ship may give its ids to others', () => {
  // The voyage ended on 4 March, a day before the clock. If this record still counted, the shared
  // number 56 would add the companion's id.
  const aboard = [person('ship', { corvelId: '56', estimatedDisembarkationDate: '2024-03-04' })];
  const booked = [person('companion', { corvelId: '56' })];
  expect(idsOfSignedInGuest(stateOf({ aboard, booked }))).toEqual(['ship']);
});

test('a guest with two staterooms is listed once, as the principal, and nobody else is left out', () => {
  // The first three share a loyalty number. 'ANN' and 'Ann' are the same name once the case is
  // evened out, so the principal's record replaces 'second'. Bea stays because her name differs,
  // and the friend because no number links them.
  const aboard = [
    person('second', { corvelId: '55', firstName: 'ANN' }),
    person('ship', { corvelId: '55', firstName: 'Ann' }),
    person('child', { corvelId: '55', firstName: 'Bea' }),
    person('friend', { firstName: 'Ann' }),
  ];
  const listed = userCurrentParty(stateOf({ aboard, booked: [] }));
  expect(listed.map(({ userID }) => userID)).toEqual(['ship', 'child', 'friend']);
});
