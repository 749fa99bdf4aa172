/*
 * Reads the cart of the cruise state, step by step from the cruise to the cart and on to its
 * details. Each step is optional, so callers get undefined, not an empty list, while a part is
 * missing.
 */
import { cruise } from '../cruise';
import type { CartState } from '../types/cart';
import type { RootState } from '../types/root';

export const cruiseCart = (state: RootState): Partial<CartState> | undefined => cruise(state)?.cart;
/**
 * Comes from the cart itself, so it can be there while the details are not.
 */
export const cruiseCartItems = (state: RootState) => cruiseCart(state)?.itemList;

/** The cart with its prices. */
export const cruiseCartDetails = (state: RootState) => cruiseCart(state)?.details;
export const cruiseCartGuestDiningItems = (state: RootState) => cruiseCartDetails(state)?.guestDiningItems;
export const cruiseCartGuestExcursionItems = (state: RootState) =>
  cruiseCartDetails(state)?.guestExcursionItems;
export const cruiseCartGuestSpaItems = (state: RootState) => cruiseCartDetails(state)?.guestSpaItems;
export const cruiseCartDiningPromosUsed = (state: RootState) => cruiseCartDetails(state)?.diningPromosUsed;
export const cruiseCartShorexPromosUsed = (state: RootState) => cruiseCartDetails(state)?.shxPromosUsed;
