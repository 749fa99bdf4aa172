import { parseIsoUtc } from '~/core/helpers/dates';
import { createSelector } from '../createSelector';
import type { PartyMember } from '../types/party';
import type { RootState } from '../types/root';
import { user, userInfoDetails, userInfoParty, userInfoPartyPrecruise, userInfoPrincipal } from './account';

type Key = string | number | null | undefined;

/**
 * Compares the numbers of two guests or bookings. One server may send a number as text and the other as a number. A
 * missing one matches nobody, nor does 0, which may stand for a guest who has no loyalty number.
 */
export const isSameNumber = (one: Key, other: Key) =>
  Boolean(one) && /[^0]/.test(String(one)) && String(one) === String(other);

/** The signed-in guest's loyalty number. */
export const corvelId = (state: RootState) =>
  user(state)?.corvelId || userInfoDetails(state)?.corvelId || null;

/**
 * The party member who is the signed-in guest: on board the one with their principal, before that the one with
 * their loyalty number. Null when neither is known.
 */
export const currentUser = createSelector(
  [userInfoPrincipal, userInfoParty, userInfoPartyPrecruise, corvelId],
  (principal, party, partyPrecruise, loyaltyNumber): PartyMember | null | undefined => {
    if (principal) return party.find(member => member.userID === principal);
    if (!loyaltyNumber) return null;
    const isGuest = (member: PartyMember) => isSameNumber(member.corvelId, loyaltyNumber);
    return party.find(isGuest) ?? partyPrecruise.find(isGuest);
  },
);

const dateOf = (text: string | undefined) => (text ? parseIsoUtc(text) : undefined);

/** The first and the last day of the guest's voyage, at midnight UTC. */
export const userEmbarkation = createSelector(
  [currentUser],
  guest =>
    guest && {
      embarkDate: dateOf(guest.estimatedEmbarkationDate),
      disembarkDate: dateOf(guest.estimatedDisembarkationDate),
    },
);
