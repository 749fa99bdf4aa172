import { userOlci } from '../account/account';
import { appOlciSelectedGuest } from '../app';
import { createSelector } from '../createSelector';
import { NO_ENTRIES, NO_ITEMS } from '../empty';
import type { CheckInGuest, CheckInRecord, OnboardAccounts } from '../types/checkIn';
import type { RootState } from '../types/root';

export const olciCheckin = (state: RootState): CheckInRecord => userOlci(state)?.checkin ?? NO_ENTRIES;
export const olciOnboardAccounts = (state: RootState): OnboardAccounts =>
  userOlci(state)?.onboardAccounts ?? NO_ENTRIES;

export const olciCheckinPassengers = (state: RootState) =>
  olciOnboardAccounts(state).checkinPassengers ?? NO_ITEMS;
export const olciCheckinPayers = (state: RootState) => olciOnboardAccounts(state).checkinPayers ?? NO_ITEMS;
export const olciCoveredPassengers = (state: RootState) =>
  olciOnboardAccounts(state).coveredPassengers ?? NO_ITEMS;
export const olciCruiseDocuments = (state: RootState) => olciCheckin(state).cruiseDocuments ?? NO_ITEMS;
export const olciEmergencyContacts = (state: RootState) => olciCheckin(state).emergencyContacts ?? NO_ITEMS;

/** The place of birth is required on voyages whose itinerary id begins with a capital O. */
export const olciIsPlaceOfBirthRequired = (state: RootState) =>
  olciCheckin(state).webItineraryId?.startsWith('O') ?? false;

export interface NumberedCheckInGuest extends CheckInGuest {
  seqNumber: number;
}

export const olciCheckinGuests = createSelector(
  [(state: RootState) => olciCheckin(state).checkinGuests],
  (guests): readonly NumberedCheckInGuest[] =>
    guests?.map(guest => ({ ...guest, seqNumber: Number(guest.seqNumber) })) ?? NO_ITEMS,
);

/** The home address of the guest whose check-in is open. An address that the guest has saved there has no type. */
export const olciCheckinGuestsHomeAddress = (state: RootState) => {
  const addresses = olciCheckinGuests(state)[appOlciSelectedGuest(state) ?? 0]?.addresses;
  return addresses?.find(({ addressType }) => addressType === 'H') ?? addresses?.[0];
};
