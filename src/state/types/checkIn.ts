export interface CheckInPhone {
  /** "H" home, "M" mobile, "D" daytime. */
  typeCode?: string;
  typeDescription?: string;
  value?: string | null;
  number?: string;
  textMessagePreference?: string;
}

export interface CheckInAddress {
  /** "H" marks the home address. */
  addressType?: string;
  addressDescription?: string;
  street1?: string;
  street2?: string;
  city?: string;
  stateCode?: string;
  stateName?: string;
  zipCode?: string;
  countryCode?: string;
  phones?: readonly CheckInPhone[];
}

export interface TravelDocument {
  /** A one-letter code, in any letter case. */
  documentType?: string;
  documentNumber?: string;
  confirmDocumentNumber?: string;
  issueCountryCode?: string;
  issueCountryName?: string;
  issueCityName?: string;
  /** ISO date-times. */
  issueDate?: string;
  expirationDate?: string;
  birthCountryCode?: string;
  docStateCode?: string;
  visaRequirement?: boolean;
}

export interface FlightSegment {
  carrierCode?: string;
  flightNumber?: string;
  departCityCode?: string;
  departureDate?: string;
  departureTime?: string;
  arriveCityCode?: string;
  arrivalDate?: string;
  arrivalTime?: string;
  flightClass?: string;
  oldSequenceNum?: string;
}

export interface CheckInFlight {
  /** "O" before the cruise, "T" after it. */
  directionCode?: string;
  flightSegmentDetail?: FlightSegment;
}

export interface CheckInGuest {
  firstName?: string;
  middleName?: string;
  lastName?: string;
  /** A string in the store, a number in the selectors. */
  seqNumber?: string | number;
  pastGuestNumber?: string;
  gender?: { description?: string };
  birthDate?: { birthdateOnFile?: boolean };
  age?: number | string;
  nationality?: { code?: string; name?: string; euCountry?: string };
  countryOfResidence?: { code?: string; name?: string };
  /** The guest's e-mail address. */
  eref?: string;
  addresses?: readonly CheckInAddress[];
  immigrationDocInfos?: readonly TravelDocument[];
  passportConfirmed?: boolean;
  transportations?: readonly unknown[];
  guestFlightDetails?: readonly CheckInFlight[];
}

export interface EmergencyContact {
  /** The `seqNumber` of the guest whose contact this is. */
  sequenceNumber?: string | number;
  lastName?: string;
  relationship?: string;
  contactPhones?: readonly CheckInPhone[];
  email?: string;
  address?: CheckInAddress;
}

/** The check-in document of a booking. It is sent back whole, so fields that are not listed here are preserved. */
export interface CheckInRecord {
  bookingNumber?: string;
  synchronizationID?: unknown;
  sailingId?: string;
  webItineraryId?: string;
  travelInitiativeType?: string;
  allowEU?: string;
  tripDays?: number;
  itineraryName?: string;
  shipName?: string;
  fromPortName?: string;
  toPortName?: string;
  /** ISO date-times in UTC. */
  sailDate?: string;
  disembarkDate?: string;
  stateroomNumber?: string;
  stateroomType?: string;
  checkinGuests?: readonly CheckInGuest[];
  emergencyContacts?: readonly EmergencyContact[];
  cruiseDocuments?: readonly unknown[];
}

export interface CheckInPassenger {
  bookingNumber?: string;
  paxSequence?: string;
  product?: string;
  idCheckin?: number;
  placeOfBirth?: string;
}

export interface BillingAddress {
  creditCardName: string;
  address1: string;
  address2?: string;
  nameCity: string;
  /** A two-letter code in lower case. */
  codeCountry: string;
  codeState: string;
  codeZip: string;
}

/** Who pays for a guest's onboard account. A payer without `creditCardLastFour` pays cash. */
export interface CheckInPayer extends Partial<BillingAddress> {
  idCheckinPayer?: number;
  idCheckin?: number;
  guestId?: string;
  firstName?: string;
  lastName?: string;
  creditCardType?: string;
  creditCardLastFour?: string | null;
  creditCardExpireMonth?: string;
  creditCardExpireYear?: string;
  creditCardNumber?: string;
  codeCo?: string;
  mcToken?: string;
  dateLastUpdated?: number;
}

export interface CoveredPassenger {
  guestId?: string;
  idCheckinCovered?: number;
  idCheckinPayer?: number;
}

export interface OnboardAccounts {
  checkinPassengers?: readonly CheckInPassenger[];
  checkinPayers?: readonly CheckInPayer[];
  coveredPassengers?: readonly CoveredPassenger[];
}

export interface CheckInData {
  checkin?: CheckInRecord;
  onboardAccounts?: OnboardAccounts;
}

export interface SecurityPhoto {
  /** The `userID` of the guest in the picture. */
  fidelioId: string;
  /** JPEG data. */
  base64Image: string;
}

export interface SecurityPhotoUpload extends SecurityPhoto {
  /** The signed-in guest's address, whoever is in the picture. */
  emailAddress?: string;
  fullName: string;
  shipCode?: string;
}
