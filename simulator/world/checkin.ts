/*
 * Builds and keeps the check-in state of each booking, and decides who has done enough to get a
 * pass. The state is created from the booking's guest records on the first request, with presets
 * that leave a booking complete, partly filled or bare, and stays in the map from then on. Guests,
 * passengers, payers and contacts are separate lists tied together by position, sequence number or
 * id, so a change to one key has to reach the lists that refer to it.
 */
import { countries, type TCountryCode } from 'countries-list';
import { getShipName } from '~/data/ships';
import type {
  CheckInFlight,
  CheckInGuest,
  CheckInPassenger,
  CheckInPayer,
  CoveredPassenger,
  EmergencyContact,
  SecurityPhoto,
} from '~/state/types/checkIn';
import { type Booking, partyMembers } from './bookings';
import { isoDate } from './clock';
import { lastDay } from './voyages';

/** What the check-in service keeps for one booking. */
export interface Checkin {
  synchronizationID: number;
  /**
   * In the booking's order. A guest and the passenger at the same index are the same person, which
   * isCheckedIn relies on.
   */
  checkinGuests: CheckInGuest[];
  /**
   * Tied to a guest by sequence number, not by position.
   */
  emergencyContacts: EmergencyContact[];
  checkinPassengers: CheckInPassenger[];
  /**
   * Tied to a passenger by idCheckin.
   */
  checkinPayers: CheckInPayer[];
  /**
   * Tied to a passenger by guestId, which has to match passengerGuestId with its padding.
   */
  coveredPassengers: CoveredPassenger[];
  photos: SecurityPhoto[];
  /** The last id that was given to a payer or a covered guest. */
  lastId: number;
}

/** By booking number. `checkinOf` adds a booking when it is first asked for. */
export const createCheckins = () => new Map<string, Checkin>();

/** Everybody on these bookings has checked in: Dora's next cruise, and the one that Ann is on. */
const CHECKED_IN = ['QX5318', 'QX4711'];
/** Faye has entered her details and her flight to the ship, Ines her passport. */
const PARTLY_CHECKED_IN = 'QX5440';

/**
 * Looked up by first name as the booking spells it, before the names are put in capitals. Other
 * guests get their country of residence.
 */
const NATIONALITIES: Readonly<Record<string, string>> = { Gil: 'CA', Ines: 'PT' };

/**
 * Appends the time without converting zones, so the calendar day stays as given even though the
 * ship's clock is behind UTC.
 */
const midnight = (day: string) => `${day}T00:00:00.000Z`;

/**
 * A missing or unknown code gives undefined instead of an error.
 */
const getCountryName = (code = '') => countries[code.toUpperCase() as TCountryCode]?.name;

/**
 * Returns an object even without a code, with both fields undefined; "pt" gives PT and Portugal.
 */
const country = (code?: string) => ({ code: code?.toUpperCase(), name: getCountryName(code) });

/** The only thing that the server derives from what a guest has saved. */
export const withTransportations = (guest: CheckInGuest): CheckInGuest => ({
  ...guest,
  transportations: guest.guestFlightDetails?.map(({ directionCode }) => ({ type: 'AIR', directionCode })),
});

/** A guest's entries as the reservation system first hands them over. */
const createGuest = (guest: CheckInGuest): CheckInGuest => ({
  ...withTransportations(guest),
  seqNumber: String(guest.seqNumber),
  nationality: country(guest.nationality?.code),
  countryOfResidence: country(guest.countryOfResidence?.code),
  addresses: guest.addresses?.map(address => ({
    ...address,
    addressType: 'H',
    countryCode: address.countryCode?.toUpperCase(),
  })),
  immigrationDocInfos: guest.immigrationDocInfos?.map(document => ({
    ...document,
    issueCountryCode: document.issueCountryCode?.toUpperCase(),
    issueCountryName: getCountryName(document.issueCountryCode),
    birthCountryCode: document.birthCountryCode?.toUpperCase(),
  })),
});

/**
 * createGuest copies the address but not the phones array inside it, so guests with these details
 * share that array: replace it, don't change it in place.
 */
const DETAILS: CheckInGuest = {
  middleName: 'NMN',
  addresses: [
    {
      street1: '48 Larkspur Lane',
      city: 'Portland',
      stateCode: 'OR',
      zipCode: '97205',
      countryCode: 'US',
      phones: [{ typeCode: 'H', typeDescription: 'HOME', number: '15035550117' }],
    },
  ],
};

/**
 * Needs the guest's sequence number and nationality, so it runs on the basic entries. The sequence
 * number keeps document numbers distinct within a booking. Dates follow the voyage, so the
 * passport is valid whenever it sails: a first day of 2031-05-04 gives 2027-05-01 to 2037-05-01.
 */
const passport = ({ voyage }: Booking, guest: CheckInGuest): CheckInGuest => ({
  passportConfirmed: true,
  immigrationDocInfos: [
    {
      documentType: 'P',
      documentNumber: `X5512340${guest.seqNumber}`,
      issueCountryCode: guest.nationality?.code,
      birthCountryCode: guest.nationality?.code,
      issueDate: midnight(isoDate(voyage.firstDay.minus({ years: 4 }).startOf('month'))),
      expirationDate: midnight(isoDate(voyage.firstDay.plus({ years: 6 }).startOf('month'))),
    },
  ],
});

const flightToShip = ({ voyage }: Booking): CheckInFlight => ({
  directionCode: 'O',
  flightSegmentDetail: {
    carrierCode: 'AS',
    flightNumber: '412',
    departCityCode: 'PDX',
    departureDate: midnight(isoDate(voyage.firstDay)),
    departureTime: '0745',
    arriveCityCode: 'SEA',
    arrivalDate: midnight(isoDate(voyage.firstDay)),
    arrivalTime: '0840',
  },
});

/** The stored id is padded with blanks, as a database column of a fixed width would be. */
export const passengerGuestId = ({ bookingNumber, paxSequence, product }: CheckInPassenger) =>
  `${bookingNumber}0${paxSequence}${product}`.padEnd(20);

/**
 * Fills in the guests first, because passengers, payer, covered guests and contacts all take their
 * keys from them.
 */
const createCheckin = (booking: Booking): Checkin => {
  const { bookingNumber, voyage } = booking;
  const isReady = CHECKED_IN.includes(bookingNumber);
  // Returns only the preset's additions, which are laid over the basic entries. The names are
  // compared in capitals because the basic entries already hold them so.
  const entries = (guest: CheckInGuest): CheckInGuest => {
    if (isReady) return { ...DETAILS, ...passport(booking, guest) };
    if (bookingNumber !== PARTLY_CHECKED_IN) return {};
    if (guest.firstName === 'FAYE') return { ...DETAILS, guestFlightDetails: [flightToShip(booking)] };
    return guest.firstName === 'INES' ? passport(booking, guest) : {};
  };
  // Two passes, since the presets read the basic entries of the first. createGuest comes last so
  // that it also normalises the preset's addresses and documents and derives transportations from
  // its flights.
  const checkinGuests = partyMembers(booking)
    .map(member => ({
      seqNumber: member.sequenceNumber,
      firstName: member.firstName.toUpperCase(),
      lastName: member.lastName.toUpperCase(),
      pastGuestNumber: member.corvelId,
      gender: { description: member.gender === 'F' ? 'Female' : 'Male' },
      birthDate: { birthdateOnFile: true },
      age: member.age,
      eref: member.email,
      nationality: { code: NATIONALITIES[member.firstName] ?? member.countryCode },
      countryOfResidence: { code: member.countryCode },
    }))
    .map(guest => createGuest({ ...guest, ...entries(guest) }));
  // These ids start at 7001 in each booking, so they identify a passenger only together with the
  // booking.
  const checkinPassengers = checkinGuests.map(({ seqNumber }, index) => ({
    bookingNumber,
    paxSequence: String(seqNumber),
    product: `${voyage.id}A`,
    idCheckin: 7001 + index,
  }));
  const checkin: Checkin = {
    synchronizationID: 1,
    checkinGuests,
    emergencyContacts: [],
    checkinPassengers,
    checkinPayers: [],
    coveredPassengers: [],
    photos: [],
    lastId: 100,
  };
  // Bookings that are not complete stop here, without payer, covered guests or contacts.
  if (!isReady) return checkin;

  // The first guest pays for the whole party. For QX5318, Dora's passenger 7001 gets payer id 101,
  // and Emil is covered under id 102.
  const idCheckinPayer = ++checkin.lastId;
  checkin.checkinPayers.push({
    idCheckinPayer,
    idCheckin: checkinPassengers[0]?.idCheckin,
    firstName: checkinGuests[0]?.firstName,
    lastName: checkinGuests[0]?.lastName,
    creditCardType: 'VISA',
    creditCardLastFour: '4242',
    creditCardExpireMonth: '08',
    creditCardExpireYear: String(voyage.firstDay.year + 3),
  });
  checkin.coveredPassengers = checkinPassengers.slice(1).map(passenger => ({
    guestId: passengerGuestId(passenger),
    idCheckinCovered: ++checkin.lastId,
    idCheckinPayer,
  }));
  // createGuest made the sequence number a string; contacts hold it as a number.
  checkin.emergencyContacts = checkinGuests.map(({ seqNumber }) => ({
    sequenceNumber: Number(seqNumber),
    lastName: 'Ruth Calloway',
    contactPhones: [{ typeCode: 'D', typeDescription: 'Daytime', number: '15035550163' }],
    address: { countryCode: 'US' },
  }));
  return checkin;
};

/**
 * Hands out the stored object itself, so changes made to it are still there on the next call. The
 * presets apply only at the first one.
 */
export const checkinOf = ({ checkins }: { checkins: Map<string, Checkin> }, booking: Booking): Checkin => {
  const checkin = checkins.get(booking.bookingNumber) ?? createCheckin(booking);
  checkins.set(booking.bookingNumber, checkin);
  return checkin;
};

/** The check-in data of a booking, as the server answers it. */
export const checkinData = ({ bookingNumber, voyage, cabin }: Booking, checkin: Checkin) => {
  const { synchronizationID, checkinGuests, emergencyContacts } = checkin;
  const { checkinPassengers, checkinPayers, coveredPassengers } = checkin;
  // Photos and lastId are left out. The number of trip days is one less than the number of calls:
  // 8 calls give 7.
  return {
    checkin: {
      bookingNumber,
      synchronizationID,
      sailingId: voyage.id,
      webItineraryId: `O${voyage.id}`,
      travelInitiativeType: 'L',
      allowEU: 'N',
      tripDays: voyage.calls.length - 1,
      itineraryName: voyage.name.toUpperCase(),
      shipName: getShipName(voyage.shipCode),
      fromPortName: voyage.calls[0]?.name,
      toPortName: voyage.calls.at(-1)?.name,
      sailDate: midnight(isoDate(voyage.firstDay)),
      disembarkDate: midnight(isoDate(lastDay(voyage))),
      stateroomNumber: cabin,
      stateroomType: 'Balcony',
      checkinGuests,
      emergencyContacts,
      cruiseDocuments: [{ type: 'CONTRACT', version: 3 }],
    },
    onboardAccounts: { checkinPassengers, checkinPayers, coveredPassengers },
  };
};

/**
 * Paying oneself and being covered by another guest count alike. Guest 2 of QX4711 is found under
 * an id that starts with QX471102.
 */
export const hasPayment = ({ checkinPayers, coveredPassengers }: Checkin, passenger: CheckInPassenger) =>
  checkinPayers.some(({ idCheckin }) => idCheckin === passenger.idCheckin) ||
  coveredPassengers.some(({ guestId }) => guestId === passengerGuestId(passenger));

/** A guest with details, a document, a contact and a payment method gets a pass. */
export const isCheckedIn = (checkin: Checkin, index: number) => {
  // The index counts from 0 in the booking's order. One beyond the party finds no guest and gives
  // false.
  const guest = checkin.checkinGuests[index];
  const passenger = checkin.checkinPassengers[index];
  // Sequence numbers are compared as numbers because one side is a string. Faye starts with an
  // address but no document, so she fails at the second condition.
  return Boolean(
    guest?.addresses?.[0]?.street1 &&
      guest.immigrationDocInfos?.length &&
      checkin.emergencyContacts.some(
        ({ sequenceNumber }) => Number(sequenceNumber) === Number(guest.seqNumber),
      ) &&
      passenger &&
      hasPayment(checkin, passenger),
  );
};
