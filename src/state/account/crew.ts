import { plainName } from '~/core/helpers/text';
import { createSelector } from '../createSelector';
import { NO_ITEMS } from '../empty';
import type { CrewState, GuestExcursions } from '../types/crew';
import type { PartyMember } from '../types/party';
import type { RootState } from '../types/root';

export const crew = (state: RootState): Partial<CrewState> | undefined => state.crew;

/** Whether a crew member is signed in. */
export const isCrew = (state: RootState) => Boolean(crew(state)?.status);

/** The guest whom the crew member is helping. */
export const crewPrincipal = (state: RootState) => crew(state)?.selectedUsers?.principal;

/** The guests on board as the options of a select. */
export const crewGuestOptions = createSelector([(state: RootState) => crew(state)?.users], users =>
  (users ?? NO_ITEMS).map(({ label, userID }) => ({ label, value: userID })),
);

export const crewGuestListFailed = (state: RootState) => Boolean(crew(state)?.error);

const primaryParty = (state: RootState): readonly PartyMember[] =>
  crew(state)?.selectedUsers?.primaryUser ?? NO_ITEMS;

export const crewPrimaryUserDetails = (state: RootState) => {
  const principal = crewPrincipal(state);
  return principal ? primaryParty(state).find(({ userID }) => userID === principal) : null;
};

/** Whether the excursions of the chosen guest's party have loaded. */
export const areGuestExcursionsLoaded = (state: RootState) => Boolean(crew(state)?.userSchedule?.loaded);

export interface NamedGuestExcursions extends GuestExcursions {
  name?: string;
}

/** What each guest of the party has booked ashore, with the guest's name. */
export const crewAugmentedGuestExcursions = createSelector(
  [(state: RootState) => crew(state)?.userSchedule?.guestExcursions, primaryParty],
  (guests, party): readonly NamedGuestExcursions[] =>
    guests?.map(guest => {
      const member = party.find(({ userID }) => userID === guest.userID);
      return { ...guest, name: member && plainName(member) };
    }) ?? NO_ITEMS,
);

/** The same with the chosen guest in any case. Without excursions, the list would otherwise be empty and say nothing. */
export const crewListedGuestExcursions = createSelector(
  [crewAugmentedGuestExcursions, crewPrimaryUserDetails],
  (guests, chosen): readonly NamedGuestExcursions[] =>
    !chosen || guests.some(({ userID }) => userID === chosen.userID)
      ? guests
      : [
          { userID: chosen.userID, name: plainName(chosen), booked: 0, waiting: 0, excursions: [] },
          ...guests,
        ],
);
