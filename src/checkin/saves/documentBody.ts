/**
 * The bodies of the four saves that send the whole check-in document. Each changes one part of one guest, and there keeps
 * what another phone has changed since the form opened.
 */
import type {
  setEmergencyContact,
  setFlightDetailsAction,
  setGuestInfo,
  setTravelDocument,
} from '~/core/actions/checkin';
import { applyChanges } from '~/core/helpers/applyChanges';
import {
  olciCheckin,
  olciCheckinGuests,
  olciCheckinPassengers,
  olciCruiseDocuments,
  olciEmergencyContacts,
} from '~/state/checkin/checkin';
import type { CheckInFlight, CheckInGuest, FlightSegment, TravelDocument } from '~/state/types/checkIn';
import type { RootState } from '~/state/types/root';
import { hasSequenceNumber } from '../data/selectors';
import { FLIGHT_DIRECTIONS, type FlightDirection, findFlight } from '../flights/directions';

/** Only the guest at the index goes out with travel documents; the server keeps those of the others. */
const checkinDocumentBody = (
  state: RootState,
  guestIndex: number,
  changesOf: (guest: CheckInGuest) => CheckInGuest = () => ({}),
) => ({
  bookingNumber: olciCheckin(state).bookingNumber,
  synchronizationID: olciCheckin(state).synchronizationID,
  checkinGuests: olciCheckinGuests(state).map((guest, index) =>
    index === guestIndex ? { ...guest, ...changesOf(guest) } : { ...guest, immigrationDocInfos: undefined },
  ),
  emergencyContacts: olciEmergencyContacts(state),
  cruiseDocuments: olciCruiseDocuments(state),
  checkinPassengers: olciCheckinPassengers(state),
});

export const guestInfoBody = ({ meta, payload }: ReturnType<typeof setGuestInfo>, state: RootState) => {
  const earlier = meta.earlier.map(({ checkinGuests }) => checkinGuests);
  return checkinDocumentBody(state, meta.guestIndex, guest =>
    applyChanges(guest, payload.checkinGuests, earlier, meta.opened),
  );
};

export const emergencyContactBody = (
  { meta, payload: { emergencyContacts: contact } }: ReturnType<typeof setEmergencyContact>,
  state: RootState,
) => {
  const contacts = olciEmergencyContacts(state);
  const stored = contacts.find(hasSequenceNumber(contact.sequenceNumber));
  const earlier = meta.earlier.map(({ emergencyContacts }) => emergencyContacts);
  const changed = { ...stored, ...applyChanges(stored, contact, earlier, meta.opened) };
  return {
    ...checkinDocumentBody(state, meta.guestIndex),
    emergencyContacts: stored
      ? contacts.map(entry => (entry === stored ? changed : entry))
      : [...contacts, changed],
  };
};

/** The fields that belong to one document, and so must not carry over from a passport to a card. */
const NO_DOCUMENT: Record<keyof TravelDocument, undefined> = {
  documentType: undefined,
  issueCountryCode: undefined,
  issueCountryName: undefined,
  documentNumber: undefined,
  confirmDocumentNumber: undefined,
  docStateCode: undefined,
  issueCityName: undefined,
  issueDate: undefined,
  expirationDate: undefined,
  birthCountryCode: undefined,
  visaRequirement: undefined,
};

const isOfType = (documentType: string | undefined) => (document: TravelDocument) =>
  document.documentType?.toLowerCase() === documentType?.toLowerCase();

/**
 * The new document takes the place of the one that was on file when the form opened, and of every other of that type.
 * Another phone may have replaced that one meanwhile. Then only a document of the new one's type makes room for it.
 * Without one, the new document comes first, because the screens show the first as the one on file.
 */
const withDocument = (
  stored: readonly TravelDocument[],
  document: TravelDocument,
  replacedType: string | undefined,
) => {
  const isReplaced = [replacedType, document.documentType].map(isOfType).find(isType => stored.some(isType));
  if (!isReplaced) return [document, ...stored];
  return stored.map(entry => {
    const dropped = isOfType(document.documentType)(entry) ? {} : NO_DOCUMENT;
    return isReplaced(entry) ? { ...entry, ...dropped, ...document } : entry;
  });
};

export const travelDocumentBody = (
  { meta, payload }: ReturnType<typeof setTravelDocument>,
  state: RootState,
) => {
  const opened = meta.opened?.immigrationDocInfos ?? [];
  const changedDocument = (stored: readonly TravelDocument[]): TravelDocument => {
    const isSameType = isOfType(payload.immigrationDocInfos.documentType);
    const document = applyChanges(
      stored.find(isSameType),
      payload.immigrationDocInfos,
      meta.earlier.map(({ immigrationDocInfos }) => immigrationDocInfos),
      opened.find(isSameType),
    );
    // These two repeat another field, which another phone may have changed.
    return {
      ...document,
      ...(document.documentNumber && { confirmDocumentNumber: document.documentNumber }),
      ...(document.docStateCode && { issueCityName: document.docStateCode }),
    };
  };
  return {
    ...checkinDocumentBody(state, meta.guestIndex, ({ immigrationDocInfos }) => {
      const stored = immigrationDocInfos ?? [];
      return { immigrationDocInfos: withDocument(stored, changedDocument(stored), opened[0]?.documentType) };
    }),
    checkinPassengers: olciCheckinPassengers(state).map((passenger, index) => {
      if (index !== meta.guestIndex || !payload.placeOfBirth) return passenger;
      const { placeOfBirth } = payload;
      return { ...passenger, ...applyChanges(passenger, { placeOfBirth }, meta.earlier) };
    }),
  };
};

const withFlight = (
  guest: CheckInGuest,
  direction: FlightDirection,
  segment: FlightSegment | undefined,
  earlier: readonly (FlightSegment | undefined)[],
  opened: CheckInGuest | undefined,
): CheckInGuest => {
  if (!segment) return guest;
  const flights = guest.guestFlightDetails ?? [];
  const stored = findFlight(flights, direction);
  const openedWith = findFlight(opened?.guestFlightDetails, direction);
  const flight: CheckInFlight = {
    flightSegmentDetail: {
      ...stored?.flightSegmentDetail,
      ...applyChanges(stored?.flightSegmentDetail, segment, earlier, openedWith?.flightSegmentDetail),
      flightClass: ' ',
      oldSequenceNum: String(guest.seqNumber).padStart(2, '0'),
    },
    directionCode: FLIGHT_DIRECTIONS[direction].directionCode,
  };
  const added = direction === 'before' ? [flight, ...flights] : [...flights, flight];
  return {
    ...guest,
    guestFlightDetails: stored ? flights.map(entry => (entry === stored ? flight : entry)) : added,
  };
};

/** A flag "N" leaves the stored flight of its direction alone. */
export const flightDetailsBody = (
  { meta, payload }: ReturnType<typeof setFlightDetailsAction>,
  state: RootState,
) => {
  const segments = {
    before: payload.departByPlane === 'Y' ? payload.guestFlightDetails.before : undefined,
    after: payload.departAfter12Hours === 'Y' ? payload.guestFlightDetails.after : undefined,
  };
  const withEntered = (guest: CheckInGuest, direction: FlightDirection) => {
    const earlier = meta.earlier.map(({ guestFlightDetails }) => guestFlightDetails[direction]);
    return withFlight(guest, direction, segments[direction], earlier, meta.opened);
  };
  return checkinDocumentBody(state, meta.guestIndex, guest =>
    withEntered(withEntered(guest, 'before'), 'after'),
  );
};
