import type { PricedCart } from './cart';
import type { Restaurant } from './dining';
import type { PartyMember } from './party';
import type { Shorex, ShorexDeparture } from './shorex';

type Id = string | number;

export type PurchaseGuest = Pick<PartyMember, 'userID' | 'firstName' | 'lastName'>;

/** A picture's address, and the one that shows when it does not load. */
export interface PurchaseImage {
  src?: string;
  fallbackSource?: string;
}

/** What a purchase needs to know of a tour. `dateDprt` is ISO text. */
export type PurchasedExcursion = Pick<Shorex, 'idTour' | 'nameExcursion' | 'pricingImpactors'> & {
  departure: Omit<ShorexDeparture, 'timeDprt'>;
};

export interface ShorexPurchase {
  excursion: PurchasedExcursion;
  party: readonly (PurchaseGuest & Pick<PartyMember, 'title' | 'ageCode'>)[];
  selectedGuests: readonly { userId: number; weight: string | null }[];
  totalPrice: number;
  surchargeAmount: number;
}

export interface SpaPurchase {
  user: PurchaseGuest;
  categoryId: Id;
  /** An ISO date, an ISO time in UTC, and minutes. */
  prospectiveTreatment: { serviceDate: string; serviceTime: string; duration?: number };
  /** Aboard, a treatment has no ship code of its own. */
  treatment: { id: string; name: string; shipCodeSF?: string };
  slot: { resHoldId?: Id; price: number };
  /** The chosen day as the server wrote it. */
  selectedDate: string;
  image?: PurchaseImage;
}

export interface DiningPurchase {
  user: PurchaseGuest;
  restaurant: Pick<Restaurant, 'restaurantKey' | 'secondaryFlowId' | 'name'>;
  /** `serviceDate` is the sitting's ISO date-time in UTC. */
  prospectiveRestaurant: { serviceDate: string };
  /** `price` is per person. */
  slot: { diningBlockId?: Id; itemId?: Id; price?: number };
  quantity: number;
  image?: PurchaseImage;
  wheelchairs?: number;
}

export interface CartPurchase {
  cartDetails: PricedCart;
}

/** The state of "/purchase": what the guest is about to pay for. */
export type PurchaseRouteState =
  | { type: 'shorex'; payload: ShorexPurchase }
  | { type: 'spa'; payload: SpaPurchase }
  | { type: 'dining'; payload: DiningPurchase }
  | { type: 'cart'; payload: CartPurchase };

/** One guest's place on an excursion, as the server takes it. */
export interface ExcursionPurchaseLine {
  name: string;
  price: number;
  guestId: string;
  blockId?: number;
  itemId?: number;
  priceCode: 'A' | 'C';
  statusCode: 'C';
  weight: string | null;
}

/** The server's answer to a purchase. It may have no body at all. */
export type PurchaseReply = { confirmationList?: readonly { confirmationId?: Id }[] } | null;

interface PaidPurchase<Guest> {
  response: PurchaseReply;
  confirmedGuests: readonly Guest[];
  totalPrice: number;
}

/** A reserved event. Its times are ISO date-times in UTC. */
export interface EventConfirmation {
  response: { bookingId?: Id; tableNumbers?: readonly Id[] };
  title?: string;
  location?: string;
  startTime: string;
  endTime?: string;
  guestInfo: readonly Pick<PartyMember, 'firstName' | 'lastName'>[];
}

/** The state of "/purchase/confirm": what the guest has just bought or reserved. */
export type ConfirmationRouteState =
  | { type: 'shorex'; payload: PaidPurchase<ExcursionPurchaseLine> & Pick<ShorexPurchase, 'excursion'> }
  | {
      type: 'spa';
      payload: PaidPurchase<PurchaseGuest> & Pick<SpaPurchase, 'treatment' | 'prospectiveTreatment'>;
    }
  | {
      type: 'dining';
      payload: PaidPurchase<PurchaseGuest> &
        Pick<DiningPurchase, 'restaurant' | 'prospectiveRestaurant' | 'quantity'>;
    }
  | { type: 'event'; payload: EventConfirmation }
  | { type: 'cart'; payload: CartPurchase };

/** What the payment gateway reports after a change of a card field. It never holds the full card number. */
export interface SessionUpdate {
  status?: string;
  session?: { id?: string };
  merchant?: string;
  version?: string;
  sourceOfFunds?: { provided?: { card?: ReportedCard } };
  errors?: Partial<Record<CardField, unknown>>;
}

export type CardField = 'cardNumber' | 'securityCode' | 'expiryMonth' | 'expiryYear';

export interface ReportedCard {
  number?: string;
  brand?: string;
  fundingMethod?: string;
  expiry?: { month?: string; year?: string };
}

/** The billing address of the purchase form. */
export interface BillingValues {
  fName: string;
  lName: string;
  addressLine1: string;
  addressLine2?: string;
  city: string;
  /** A two-letter code in lower case. */
  country: string;
  state: string;
  zip: string;
  phoneNumber: string;
  email: string;
}
