/** Fixtures for the tests of the account pages. */
import { updateNetworkState } from '~/core/actions/app';
import { loginSuccess, type UserRecord } from '~/core/actions/session';
import { updateShipTime } from '~/core/actions/ship';
import type { NetworkState } from '~/core/constants/states';
import type { CruiseBooking } from '~/state/types/booking';

/**
 * Derives the voyage from the number: `B1` gives the voyage id `V-B1` and the name `Voyage B1`.
 * The itinerary ends on the day of disembarkation.
 */
export const bookingOf = (
  bookingNumber: string,
  sailDate: string,
  disembarkationDate: string,
): CruiseBooking => ({
  bookingNumber,
  voyageId: `V-${bookingNumber}`,
  voyageName: `Voyage ${bookingNumber}`,
  shipName: 'Averyn',
  sailDate,
  disembarkationDate,
  itineraryEndDate: disembarkationDate,
});

export const ANN_DETAILS = {
  userName: 'ann@example.com',
  firstName: 'Ann',
  lastName: 'Lee',
  birthDate: '1970-03-05',
  countryCode: 'US',
  postalCode: '98101',
  corvelId: '55',
};

/**
 * Whatever else a test passes goes into `loginSuccess` last, so its own `details` replace both
 * `ANN_DETAILS` and `bookings`. The time is read as UTC with an offset of zero, so
 * `2024-03-04T12:00` is noon on the ship as well.
 */
interface Situation extends UserRecord {
  network?: NetworkState;
  bookings?: readonly CruiseBooking[];
  /** The ship's wall clock. */
  now?: string;
}

/** The actions that leave Ann signed in. */
export const annSignedIn = ({
  network = 'CLOUD',
  bookings = [],
  now = '2024-03-04T12:00',
  ...user
}: Situation = {}) => [
  updateNetworkState(network),
  updateShipTime({ shipTimeMillis: Date.parse(`${now}Z`), shipTimeZoneOffset: 0 }),
  loginSuccess({ token: 't1', details: { ...ANN_DETAILS, bookings }, ...user }),
];
