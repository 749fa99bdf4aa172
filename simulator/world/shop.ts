import type { Guests } from './guests';

/**
 * An item as the app orders it. Ids are numbers or strings, and each kind has further fields. The guests' ids are
 * those of the reservation system.
 */
export interface OrderedItem {
  type: 'DINING' | 'EXCURSION' | 'EXCURSION_CUTOFF' | 'SPA';
  guestId: string | number;
  itemId?: string | number;
  blockId?: string | number;
  quantity?: number;
  promos?: readonly { guestId: string | number; promoCode?: string }[];
  [field: string]: unknown;
}

export interface CartLine extends OrderedItem {
  id: string;
}

/** A dining credit pays for one seat, an excursion credit is worth dollars. */
export interface ShopCredit {
  userID: string;
  ssvItemType: 'DINING' | 'SHOREX';
  promoCode: string;
  amountLeft: number;
  dollarAmountLeft: number;
  /** The `secondaryFlowId` of the restaurants that take it. */
  restaurantIds: string[];
}

/** What one purchase or checkout has cost. */
export interface Payment {
  bookingNumber: string;
  amount: number;
  /** "none" when nothing was due. */
  paidBy: 'card' | 'onboardAccount' | 'none';
}

interface GatewaySession {
  expiresAt: number;
  /** The card that the guest has typed in. */
  cardNumber?: string;
  expiry?: { month: string; year: string };
}

/** What is sold before the voyage: the carts by booking number, the credits, and the payments. */
export const createShop = ({ dora }: Guests) => {
  const credit = { userID: dora.userID, amountLeft: 1 };
  const credits: ShopCredit[] = [
    { ...credit, ssvItemType: 'DINING', promoCode: 'TABLE1', dollarAmountLeft: 0, restaurantIds: ['21'] },
    { ...credit, ssvItemType: 'SHOREX', promoCode: 'ASHORE100', dollarAmountLeft: 100, restaurantIds: [] },
  ];
  return {
    carts: new Map<string, CartLine[]>(),
    credits,
    payments: [] as Payment[],
    gatewaySessions: new Map<string, GatewaySession>(),
  };
};
