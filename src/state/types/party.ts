/** A guest who travels on the same booking. */
export interface PartyMember {
  userID: string;
  firstName: string;
  lastName: string;
  title?: string;
  gender?: string;
  age?: number;
  /** "A" or "AD" for adults. */
  ageCode?: string;
  birthDate?: string;
  email?: string;
  bookingNumber?: string;
  sequenceNumber?: string;
  voyageId?: string;
  shipCode?: string;
  cabin?: string;
  cabinIsSuite?: boolean;
  countryCode?: string;
  postalCode?: string;
  crewId?: string;
  corvelId?: string;
  glacenId?: string;
  loyaltyLevel?: string;
  musterStation?: string;
  /** The number of the guest's onboard account, shown as a barcode. */
  onBoardCC?: string;
  routedAccount?: string;
  ssvPromoCodes?: readonly string[];
  /** ISO dates. */
  estimatedEmbarkationDate?: string;
  estimatedDisembarkationDate?: string;
  shorexDiscountPercentage?: number;
  weight?: number;
}
