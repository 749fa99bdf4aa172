/** Money that a guest may spend on one kind of purchase before the voyage. */
export interface PartyCredit {
  /** "DINING" or "SHOREX". */
  ssvItemType?: string;
  promoCode?: string;
  /** How often the credit can still be used, and what it is worth. */
  amountLeft?: number;
  dollarAmountLeft?: number;
  /** The restaurants that take it, by their `secondaryFlowId`. */
  restaurantIds?: readonly (string | number)[];
}

/** A guest who travels on the same booking. */
export interface PartyMember {
  userID: string;
  firstName: string;
  lastName?: string;
  title?: string;
  gender?: string;
  age?: number;
  /** "A" or "AD" for adults. */
  ageCode?: string;
  birthDate?: string;
  email?: string;
  bookingNumber?: string;
  sequenceNumber?: string | number;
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
  /** What the guest buys on board goes on another guest's account. */
  routedAccount?: boolean;
  /** ISO dates. */
  estimatedEmbarkationDate?: string;
  estimatedDisembarkationDate?: string;
  shorexDiscountPercentage?: number;
  weight?: number;
  /** Only before the voyage: the guest's credits, how many there are of each kind, and the dollars left ashore. */
  ssvPromoCodes?: readonly PartyCredit[];
  diningCount?: number;
  shorexCount?: number;
  totalShxDollarAmountLeft?: number;
}
