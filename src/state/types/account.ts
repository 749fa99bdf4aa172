import type { DateTime } from 'luxon';
import type { BoardingPass, CruiseBooking } from './booking';
import type { CheckInData, SecurityPhoto } from './checkIn';
import type { ItineraryDay } from './itinerary';
import type { PartyMember } from './party';
import type { Schedule } from './schedule';

/** The guest's profile fields. Their bookings are stored in `account.cruiseBookings` only. */
export interface UserDetails {
  userName?: string;
  firstName?: string;
  lastName?: string;
  title?: string;
  birthDate?: string;
  countryCode?: string;
  postalCode?: string;
  corvelId?: string;
  loyaltyLevel?: string;
  lastDay?: string;
}

/** The fields of the contact form. A field that the guest has emptied is absent. */
export type ContactFormValues = Omit<ContactInfo, 'emailAddress' | 'zip'> & {
  email?: string;
  postalCode?: string;
};

export interface ContactInfo {
  title?: string;
  firstName?: string;
  lastName?: string;
  gender?: string;
  emailAddress?: string;
  addressLine1?: string;
  addressLine2?: string;
  city?: string;
  country?: string;
  phoneNumber?: string;
  state?: string;
  zip?: string;
}

/** The signed-in guest. All times are ISO strings. */
export interface UserSession {
  details: UserDetails;
  party: readonly PartyMember[];
  partyPrecruise: readonly PartyMember[];
  roles: readonly string[];
  contactInfo: ContactInfo;
  /** The last check of the token was refused. */
  invalidAuthTokenDetected: boolean;
  /** The last data sync was refused. The server may accept the token in a check all the same. */
  isDataSyncRefused?: boolean;
  myCruiseConnection: boolean;
  /** The ship's own id of the guest, absent until the guest is matched to a booking on board. */
  principal?: string;
  /** The guest is signed in while this is set. */
  token?: string;
  expires?: string;
  registeredGuestToken?: string;
  registeredGuestTokenExpiration?: string;
  registeredGuestTokenRefreshRequired?: true;
  ssoRefreshToken?: string;
  ssoRefreshTokenExpiration?: string;
  myCruiseTokenExpiration?: string;
  /** The loyalty number. */
  corvelId?: string;
  /** The guest's id in the reservation system. */
  glacenId?: string;
  shipCode?: string;
}

/** A token with its expiry time. */
export interface GuestToken {
  token?: string;
  expiration?: DateTime;
}

export interface StatementLine {
  /** An ISO date-time. */
  date?: string;
  location?: string;
  buyerFirstName?: string;
  buyerLastName?: string;
  debit?: number;
  credit?: number;
}

export interface Statement {
  balanceDue?: number | string;
  nonRefundableBalance?: number | string;
  transactions?: readonly StatementLine[];
}

/** The outcome of the last statement request. `bookingId` names a past cruise; the current statement has none. */
export type Invoice = { bookingId?: string } & (
  | { invoice: Statement; error?: undefined }
  | { error: true; invoice?: undefined }
);

/** A future cruise credit or an onboard credit. Its dates are ISO strings in the store. */
export interface CruiseCredit<Moment = string> {
  number: string;
  appliedInfo?: readonly { booking?: string; appliedAmount?: number }[];
  bookingAgency?: string;
  description?: string;
  fccDescription?: string;
  typeDescription?: string;
  toFlatRate?: string;
  currency?: string;
  dateCreated?: Moment;
  dateBookByExpiration?: Moment;
  dateSailByExpiration?: Moment;
  flatRate?: number;
  percent?: number;
  unusedAmount?: number;
  /** What a deposit adds to the onboard account at most. */
  onboardCreditMax?: number;
  status?: string;
  statusDescription?: string;
  type?: string;
}

export interface CruiseCredits<Moment = string> {
  futureCruiseCredits: readonly CruiseCredit<Moment>[];
  futureCruiseDeposits: readonly CruiseCredit<Moment>[];
  onboardCredits: readonly CruiseCredit<Moment>[];
}

/** A request for the stateroom, as the ship's service desk lists it. */
export interface ServiceOrder {
  serviceOrderId: string;
  serviceRequest: string;
  statusCode?: string;
  statusDescription?: string;
  dateCreated?: string;
  dateModified?: string;
}

/** The answer to a booking that the ship has yet to confirm. */
export interface ReservationTicket {
  id: string;
  type: string;
  status?: string;
  request?: unknown;
}

export interface DigitalKeycard {
  firstName?: string;
  lastName?: string;
  shipName?: string;
  shipPhone?: string;
  voyageId?: string;
  /** The keycard's number, shown as a barcode. */
  resBoardCC?: string;
  cabin?: string;
  dining?: string;
  embarkPortName?: string;
  embarkDate?: string;
  disembarkPortName?: string;
  disembarkDate?: string;
  musterId?: string;
  musterStation?: string;
  lifeboat?: string;
  loyaltyLevel?: string;
  loyaltyCode?: string;
  vip?: boolean;
  minor?: boolean;
  suite?: boolean;
  clubVantor?: boolean;
  packages?: readonly unknown[];
  serviceStaffName?: string;
}

/** An offer to the guest, or why it could not be loaded. */
export interface OfferDetails {
  offerId: string;
  error?: string;
  offerTitle?: string;
  offerMessage?: string;
  offer?: string;
  amount?: number | string;
  firstName?: string;
  lastName?: string;
  /** An ISO date. */
  expirationDate?: string;
  location?: string;
  terms?: string;
}

/** Sign-in without a password: the provider's enrolment data, and what was offered in this sign-in. */
export interface PasskeyEnrollment {
  postLoginEnrollment: { email?: string; token?: string; error?: unknown };
  promptEnrollment: { ownIdLogInSuccess: boolean; promptedEnrollment: boolean };
}

/** Everything that belongs to the signed-in guest. */
export interface AccountState {
  /** Only passes whose check-in is complete. */
  boardingPass: readonly BoardingPass[];
  /** The party of the next booking. */
  bookingVoyage: readonly PartyMember[];
  crewAppreciation: { error: boolean | null };
  cruiseBookings: readonly CruiseBooking[];
  digitalKeycard: DigitalKeycard | null;
  /** `loaded` distinguishes a guest without credits from one whose credits have not loaded. */
  futureCruiseCreditDeposit: CruiseCredits & { loaded?: true };
  hasConnectedToShip: boolean;
  hasLoadedBoardingPass: boolean;
  hasLoadedBookingVoyage: boolean;
  hasLoadedSchedule: boolean;
  invoice: Invoice | null;
  /**
   * The schedule may lack a booking whose answer was lost at this time, in epoch milliseconds. Earlier versions of the
   * app stored `true`.
   */
  isScheduleOutdated: number | boolean;
  /**
   * Whether `schedule` is the ship's. It is false while `schedule` holds only what was bought before sailing. Null means
   * that none has loaded, or that an earlier version of the app has stored it.
   */
  isShipSchedule: boolean | null;
  itinerary: readonly ItineraryDay[];
  /** Where a tap on a notification leads, by the notification's id. */
  notifications: Readonly<Record<string, string | undefined>>;
  /** When the phone shows each reminder, in milliseconds of its own clock. */
  reminderDueTimes: Readonly<Record<string, number>>;
  olci: CheckInData;
  offers: readonly OfferDetails[];
  /** Newest first. */
  ordering: readonly ServiceOrder[];
  ownid: PasskeyEnrollment;
  schedule: Schedule;
  securityPhotos: { photos: readonly SecurityPhoto[]; error: unknown };
  /** Addresses of the post-cruise surveys, by booking number. */
  surveys: Readonly<Record<string, string>>;
  tickets: readonly ReservationTicket[];
  user: UserSession;
}
