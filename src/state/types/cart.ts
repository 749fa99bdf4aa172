export interface CartGuest {
  id?: string | number;
  firstName?: string;
  lastName?: string;
  titleCode?: string;
  genderCode?: string;
  ageCode?: string;
  age?: number;
  bookingNumber?: string;
  companyCode?: string;
  productCode?: string;
  shipCode?: string;
  voyageId?: string;
  duration?: number;
  partyNumber?: number;
  sailDate?: number;
  tourStartDate?: number;
}

interface PricedItem {
  cartItemId: string;
  name?: string;
  /** An ISO date-time in UTC. */
  serviceDate?: string;
  currencyCode?: string;
  valid?: boolean;
  guestInfo?: CartGuest;
}

export interface CartExcursion extends PricedItem {
  adultPrice?: number;
  childPrice?: number;
  adultPromoPrice?: number;
  childPromoPrice?: number;
  adultPromoPriceAvailable?: boolean;
  childPromoPriceAvailable?: boolean;
  codeRevenueCenter?: string;
  groupExcursion?: boolean;
  idBlockMgmt?: number;
  idTour?: number;
  portCode?: string;
  portName?: string;
  /** "A" for an adult, anything else for a child. */
  priceCode?: string;
  recommendedChoiceId?: string;
  statusCode?: string;
  timeExempt?: boolean;
  unescoDiscoveryTour?: boolean;
  unescoDonationAmount?: number;
  unescoTour?: boolean;
  weightSurchargeFlag?: boolean;
  wheelchairAccessible?: boolean;
}

export interface CartDining extends PricedItem {
  price?: number;
  /** Guests, and how many of them a promotion covers. */
  quantity?: number;
  complimentaryQuantity?: number;
  alaCarte?: boolean;
  diningBlockId?: number;
  diningId?: number;
  mealPeriod?: string;
  restaurantId?: number;
}

export interface CartSpa extends PricedItem {
  price?: number;
  treatmentId?: number;
  /** Minutes. */
  duration?: number;
  category?: string;
  description?: string;
  idSpa?: number;
}

export interface CartPromotion {
  promoCode: string;
  promoName?: string;
  amountOff?: number;
  totalPossibleAmountOff?: number;
}

/** The cart with its prices, as the server returned it last. */
export interface PricedCart {
  id?: string;
  userBookingNumber?: string;
  guestExcursionItems?: readonly CartExcursion[];
  /** Excursions that were added within the 72 hours before sailing. */
  guestExcursionCutoffItems?: readonly CartExcursion[];
  guestDiningItems?: readonly CartDining[];
  guestSpaItems?: readonly CartSpa[];
  shxPromosUsed?: readonly CartPromotion[];
  diningPromosUsed?: readonly CartPromotion[];
  /** The amount due at checkout. */
  nonGlacenTotal?: number;
  nonGlacenTotalCurrency?: string;
  glacenTotal?: number;
  glacenTotalCurrency?: string;
}

export interface CartLine {
  /** The `cartItemId` of the priced item. */
  id: string;
  type: string;
  guestId?: number;
  itemId?: number;
  blockId?: number;
  restaurantCode?: string;
  quantity?: number;
  valid?: boolean;
  promos?: readonly { guestId: number; promoCode: string }[];
}

export interface CartState {
  details: PricedCart;
  itemList: readonly CartLine[];
  /** False from the moment a read is due until it has succeeded: `details` may be out of date meanwhile. */
  isCurrent: boolean;
  /** An item was added, and the guest has not yet closed the modal that says so. */
  hasJustAdded: boolean;
}

type Id = string | number;

/** What a booking form puts into the cart. */
export type NewCartItem = { guestId: string; itemId?: Id; valid: true } & (
  | {
      type: 'EXCURSION' | 'EXCURSION_CUTOFF';
      priceCode: 'A' | 'C';
      weight: string | null;
      blockId?: Id;
      statusCode: 'C';
      /** These four come only with EXCURSION_CUTOFF. */
      fidelioId?: string | null;
      id?: null;
      nbrTour?: string;
      idTourDprt?: Id;
    }
  | { type: 'SPA'; treatmentId: Id; categoryId: Id; serviceDate: string }
  | {
      type: 'DINING';
      blockId?: Id;
      restaurantCode: string;
      restaurantId?: Id;
      quantity: number;
      promos: readonly { guestId: string; promoCode?: string }[];
      wheelchairs: number;
    }
);

export interface CheckoutBody {
  bookingNumber?: string;
  userContactInfo: { firstName?: string; lastName?: string; emailAddr?: string };
  itemIds: readonly string[];
  /** Only when a card pays. */
  creditCardInfo?: object;
}
