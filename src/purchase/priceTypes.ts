/** Who a price of an excursion is for. Each value is also the key of the message beside the price. */
export const SHOREX_PRICE_TYPES = {
  ADULT: 'adult',
  CHILD: 'child',
  CHILD_COMPLIMENTARY: 'childComplimentary',
  COMPLIMENTARY: 'excursionComplimentary',
  PARTY: 'party',
  PERSON: 'person',
} as const;
export type ShorexPriceType = (typeof SHOREX_PRICE_TYPES)[keyof typeof SHOREX_PRICE_TYPES];
