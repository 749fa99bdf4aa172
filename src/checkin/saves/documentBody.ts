/** The bodies of the four saves that send the whole check-in document, each with one part of one guest changed. */
import type {
  setEmergencyContact,
  setFlightDetailsAction,
  setGuestInfo,
  setTravelDocument,
} from '~/core/actions/checkin';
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

export const guestInfoBody = ({ meta, payload }: ReturnType<typeof setGuestInfo>, state: RootState) =>
  checkinDocumentBody(state, meta.guestIndex, () => payload.checkinGuests);

export const emergencyContactBody = (
  { meta, payload: { emergencyContacts: contact } }: ReturnType<typeof setEmergencyContact>,
  state: RootState,
) => {
  const contacts = olciEmergencyContacts(state);
  const stored = contacts.find(hasSequenceNumber(contact.sequenceNumber));
  return {
    ...checkinDocumentBody(state, meta.guestIndex),
    emergencyContacts: stored
      ? contacts.map(entry => (entry === stored ? { ...entry, ...contact } : entry))
      : [...contacts, contact],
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

const isSameKind = (one: TravelDocument, other: TravelDocument) =>
  one.documentType?.toLowerCase() === other.documentType?.toLowerCase();

/** The new document takes the place of the first stored one, and of every other of that kind. */
const withDocument = (stored: readonly TravelDocument[], document: TravelDocument) => {
  const [first] = stored;
  if (!first) return [document];
  const dropped = isSameKind(first, document) ? {} : NO_DOCUMENT;
  return stored.map(entry => (isSameKind(entry, first) ? { ...entry, ...dropped, ...document } : entry));
};

export const travelDocumentBody = (
  { meta, payload: { immigrationDocInfos: document, placeOfBirth } }: ReturnType<typeof setTravelDocument>,
  state: RootState,
) => ({
  ...checkinDocumentBody(state, meta.guestIndex, guest => ({
    immigrationDocInfos: withDocument(guest.immigrationDocInfos ?? [], document),
  })),
  checkinPassengers: olciCheckinPassengers(state).map((passenger, index) =>
    index === meta.guestIndex && placeOfBirth ? { ...passenger, placeOfBirth } : passenger,
  ),
});

const withFlight = (
  guest: CheckInGuest,
  direction: FlightDirection,
  segment?: FlightSegment,
): CheckInGuest => {
  if (!segment) return guest;
  const flights = guest.guestFlightDetails ?? [];
  const stored = findFlight(flights, direction);
  const flight: CheckInFlight = {
    flightSegmentDetail: {
      ...stored?.flightSegmentDetail,
      ...segment,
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
  const before = payload.departByPlane === 'Y' ? payload.guestFlightDetails.before : undefined;
  const after = payload.departAfter12Hours === 'Y' ? payload.guestFlightDetails.after : undefined;
  return checkinDocumentBody(state, meta.guestIndex, guest =>
    withFlight(withFlight(guest, 'before', before), 'after', after),
  );
};
