import type { PricedCart } from '~/state/types/cart';

/** The excursions of a cart, with those of the last 72 hours. */
export const pricedExcursions = (cart: PricedCart = {}) => [
  ...(cart.guestExcursionItems ?? []),
  ...(cart.guestExcursionCutoffItems ?? []),
];

/** Everything that a checkout of this cart buys. */
export const pricedItems = (cart: PricedCart = {}) => [
  ...pricedExcursions(cart),
  ...(cart.guestDiningItems ?? []),
  ...(cart.guestSpaItems ?? []),
];
