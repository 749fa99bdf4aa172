import { isRecord } from '~/core/helpers/records';
import { texts } from '~/core/helpers/shape';
import type { CheckInData } from '~/state/types/checkIn';

/** A string, a list of one shape, or a record with the members that the app reads. */
type Shape = 'text' | [Shape] | { [member: string]: Shape };

const PHONES: Shape = [texts('number')];
const ADDRESS: Shape = {
  ...texts('street1', 'street2', 'city', 'stateCode', 'zipCode', 'countryCode'),
  phones: PHONES,
};

const GUEST: Shape = {
  ...texts('firstName', 'middleName', 'lastName', 'pastGuestNumber', 'eref'),
  gender: texts('description'),
  nationality: texts('code'),
  countryOfResidence: texts('code'),
  addresses: [ADDRESS],
  immigrationDocInfos: [
    {
      ...texts('documentType', 'documentNumber', 'issueDate', 'expirationDate'),
      ...texts('issueCountryCode', 'issueCountryName', 'docStateCode', 'birthCountryCode'),
    },
  ],
  guestFlightDetails: [
    {
      directionCode: 'text',
      flightSegmentDetail: {
        ...texts('carrierCode', 'flightNumber', 'departCityCode', 'arriveCityCode'),
        ...texts('departureDate', 'departureTime', 'arrivalDate', 'arrivalTime'),
      },
    },
  ],
};

const CHECKIN_DATA: Shape = {
  checkin: {
    ...texts('bookingNumber', 'webItineraryId', 'travelInitiativeType', 'allowEU'),
    ...texts('itineraryName', 'shipName', 'stateroomNumber', 'stateroomType'),
    ...texts('fromPortName', 'toPortName', 'sailDate', 'disembarkDate'),
    checkinGuests: [GUEST],
    emergencyContacts: [{ ...texts('lastName', 'email'), contactPhones: PHONES, address: ADDRESS }],
  },
  onboardAccounts: {
    checkinPassengers: [texts('placeOfBirth')],
    checkinPayers: [texts('firstName', 'lastName', 'creditCardType', 'creditCardLastFour')],
    coveredPassengers: [texts('guestId')],
  },
};

/** Any member may be missing or null, and a number passes as text. Every other mismatch throws. */
const conform = (value: unknown, shape: Shape): unknown => {
  if (shape === 'text') {
    if (typeof value === 'string' || typeof value === 'number') return String(value);
  } else if (Array.isArray(shape)) {
    if (Array.isArray(value)) return value.map(item => conform(item, shape[0]));
  } else if (isRecord(value)) {
    const present = Object.entries(shape).filter(([name]) => value[name] != null);
    return {
      ...value,
      ...Object.fromEntries(present.map(([name, member]) => [name, conform(value[name], member)])),
    };
  }
  throw new TypeError('The server has sent a broken check-in document');
};

/**
 * A broken entry fails the whole load instead of being left out: the lists are matched by position, and the next
 * save would send the document back without that entry.
 */
export const readCheckInData = (reply: unknown) => conform(reply, CHECKIN_DATA) as CheckInData;
