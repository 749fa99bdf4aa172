import { userInfoParty, userInfoPartyPrecruise, userInfoPrincipal } from '../account/account';
import { type Identity, idsOf, idsOfSignedInGuest } from '../account/people';
import { createSelector } from '../createSelector';
import type { PartyMember } from '../types/party';

type GuestIds = readonly string[] | undefined;

/**
 * Tests whether a booking is for one of the given guests. A server may send an id as a number, or let the item's id
 * follow it after a colon.
 */
const isForAnyOf = (guests: readonly (string | undefined)[]) => {
  const ids = new Set(guests);
  return (...bookedFor: GuestIds[]) =>
    bookedFor.some(list => list?.some(id => ids.has(String(id).split(':')[0])));
};

/** Returns a test of whether a booking names a person, under whichever of their ids. */
export const isForPerson = createSelector(
  [idsOf],
  ids =>
    (person: Identity, ...bookedFor: GuestIds[]) =>
      isForAnyOf(ids(person))(...bookedFor),
);

/** Tests whether a booking is for the signed-in guest, and not only for others in the party. */
export const isForSignedInGuest = createSelector([idsOfSignedInGuest], isForAnyOf);

const listedIds = (party: readonly PartyMember[]) => party.map(member => member.userID);

/** Tests whether a booking is for anyone who travels with the guest. */
export const isForParty = createSelector([userInfoParty, userInfoPartyPrecruise], (party, partyPrecruise) =>
  isForAnyOf([...listedIds(party), ...listedIds(partyPrecruise)]),
);

/** On board the guest sees their own bookings, not those of the others in the voyage party. */
export const isForGuest = createSelector(
  [userInfoPrincipal, userInfoPartyPrecruise, isForParty],
  (principal, partyPrecruise, isForAnyone) =>
    principal ? isForAnyOf([principal, ...listedIds(partyPrecruise)]) : isForAnyone,
);
