import { plainName, titleCase } from '~/core/helpers/text';
import { createSelector, STEADY_RESULT } from '../createSelector';
import type { PartyMember } from '../types/party';
import type { RootState } from '../types/root';
import {
  bookingVoyage,
  currentVoyageParty,
  userInfoParty,
  userInfoPartyPrecruise,
  userInfoPrincipal,
} from './account';
import { nextUpcomingBooking } from './bookings';
import { corvelId, isSameNumber } from './guest';

/** What tells who a person is. */
export type Identity = Partial<Pick<PartyMember, 'userID' | 'corvelId' | 'bookingNumber' | 'sequenceNumber'>>;

/**
 * The ship and the reservation system each have ids of their own. They share the loyalty number, which not everybody
 * has, and the guest's place on the booking.
 */
const isSamePerson = (one: Identity, other: Identity) =>
  isSameNumber(one.userID, other.userID) ||
  isSameNumber(one.corvelId, other.corvelId) ||
  (isSameNumber(one.bookingNumber, other.bookingNumber) &&
    isSameNumber(Number(one.sequenceNumber), Number(other.sequenceNumber)));

const signedInGuest = createSelector(
  [userInfoPrincipal, corvelId],
  (userID, loyaltyNumber): Identity => ({ userID, corvelId: loyaltyNumber ?? undefined }),
);

const knownPeople = createSelector(
  [signedInGuest, currentVoyageParty, userInfoPartyPrecruise, bookingVoyage],
  (guest, ...parties): readonly Identity[] => [guest, ...parties.flat()],
);

export type IdsOf = (person: Identity) => readonly string[];

/** Returns a function that gives every id under which the servers know a person. */
export const idsOf = createSelector([knownPeople], (people): IdsOf => {
  const recordsOf = (found: readonly Identity[]) =>
    people.filter(one => found.some(other => isSamePerson(one, other)));
  return person => {
    // Two records of a person may have nothing in common but a third one, so the search is repeated.
    const records = [person, ...recordsOf(recordsOf([person]))];
    return [...new Set(records.flatMap(({ userID }) => userID ?? []))];
  };
});

export const idsOfSignedInGuest = createSelector([idsOf, signedInGuest], (ids, guest) => ids(guest));

const nameOf = (member: PartyMember) => titleCase(plainName(member));

/**
 * A guest with two staterooms has two records in the ship's party. Returns a function that keeps one of them: the one
 * that a booking names, else the principal's, else the first. The names must be the same too, so that a number which
 * two people share by mistake takes nobody off a list.
 */
export const onePerPerson = createSelector(
  [idsOf, userInfoPrincipal],
  (ids, principal) =>
    (party: readonly PartyMember[], bookedFor: readonly string[] = []) => {
      const named = bookedFor.map(String);
      return party.filter(member => {
        const ownIds = ids(member);
        const records = party.filter(
          other => other === member || (ownIds.includes(other.userID) && nameOf(other) === nameOf(member)),
        );
        const kept =
          records.find(({ userID }) => named.includes(userID)) ??
          records.find(({ userID }) => userID === principal) ??
          records[0];
        return member === kept;
      });
    },
);

/** The people of the ship's party, for the lists of guests that screens show. */
export const peopleAboard = createSelector(
  [onePerPerson, userInfoParty],
  (once, party) => once(party),
  STEADY_RESULT,
);

/** Whether the party of the next booking has loaded. Another booking's may be stored. */
export const isBookingPartyKnown = (state: RootState) =>
  userInfoPartyPrecruise(state).some(
    ({ bookingNumber }) => !bookingNumber || bookingNumber === nextUpcomingBooking(state)?.bookingNumber,
  );

/**
 * The signed-in guest as the booking's party lists them. Whatever is bought before sailing is for that id, because the
 * reservation system does not know the ship's.
 */
export const guestOfBooking = createSelector([userInfoPartyPrecruise, idsOfSignedInGuest], (party, ids) =>
  party.find(({ userID }) => ids.includes(userID)),
);
