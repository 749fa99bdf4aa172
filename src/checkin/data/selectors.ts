/*
 * Finds the records of the check-in document that belong to one guest. Guests and passengers share
 * a position, so the same `guestIndex` serves both lists, while contacts, payers and covered
 * entries are matched by their ids. A guest's payment is found either directly as an own payer or
 * through a covered entry that leads to another guest's payer. Lookups without a match give
 * undefined.
 */
import { refreshOlciData } from '~/core/actions/checkin';
import { userInfoDetails } from '~/state/account/account';
import { nextUpcomingBooking } from '~/state/account/bookings';
import {
  olciCheckin,
  olciCheckinGuests,
  olciCheckinPassengers,
  olciCheckinPayers,
  olciCoveredPassengers,
  olciEmergencyContacts,
} from '~/state/checkin/checkin';
import type { EmergencyContact } from '~/state/types/checkIn';
import type { RootState } from '~/state/types/root';
import { isWaitingFor } from '~/state/waiting';

export const isLoadingDocument = isWaitingFor(refreshOlciData.type);

/**
 * Both values become part of the request path. An empty string counts as missing.
 */
export const canLoadDocument = (state: RootState) =>
  Boolean(nextUpcomingBooking(state)?.bookingNumber && userInfoDetails(state)?.countryCode);

export const guestAt = (state: RootState, guestIndex: number) => olciCheckinGuests(state)[guestIndex];

export const passengerAt = (state: RootState, guestIndex: number) => olciCheckinPassengers(state)[guestIndex];

/** The server sends sequence numbers as numbers or as zero-padded text. */
export const hasSequenceNumber =
  (sequenceNumber: string | number | undefined) => (contact: EmergencyContact) =>
    Number(contact.sequenceNumber) === Number(sequenceNumber);

/**
 * The numbers are compared as numbers, so "02" matches 2. An undefined one becomes NaN, which
 * equals nothing, so a guest without a number gets no contact.
 */
export const emergencyContactOf = (state: RootState, guestIndex: number) =>
  olciEmergencyContacts(state).find(hasSequenceNumber(guestAt(state, guestIndex)?.seqNumber));

/** The card or cash payer that the guest has registered. */
export const ownPayerOf = (state: RootState, guestIndex: number) => {
  // Without the check for null, a passenger without an id would match the first payer that has
  // none either.
  const idCheckin = passengerAt(state, guestIndex)?.idCheckin;
  return idCheckin == null
    ? undefined
    : olciCheckinPayers(state).find(payer => payer.idCheckin === idCheckin);
};

/** The entry which says that another guest pays. Its guest id ends in `product`, a payer's in `sailingId`. */
export const coveredEntryOf = (state: RootState, guestIndex: number) => {
  const passenger = passengerAt(state, guestIndex);
  if (!passenger) return undefined;
  // Booking 123, sequence 2 and product "R" give "12302R". Both ids are trimmed, so padding at the
  // ends does not prevent a match.
  const passengerGuestId = `${passenger.bookingNumber}0${passenger.paxSequence}${passenger.product}`.trim();
  return olciCoveredPassengers(state).find(({ guestId }) => guestId?.trim() === passengerGuestId);
};

/**
 * The link is `idCheckinPayer`, not the `idCheckin` by which a guest's own payer is found.
 */
export const coveringPayerOf = (state: RootState, guestIndex: number) => {
  const entry = coveredEntryOf(state, guestIndex);
  return entry && olciCheckinPayers(state).find(payer => payer.idCheckinPayer === entry.idCheckinPayer);
};

/**
 * An empty object means that no document has been stored.
 */
export const hasCheckinRecord = (state: RootState) => Object.keys(olciCheckin(state)).length > 0;
