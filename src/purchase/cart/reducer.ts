/*
 * Holds the cart in two forms: details is the priced cart of the last read, and itemList the lines
 * that the last addition returned, less those removed since. The flag isCurrent tells whether
 * details still match the latest change, and hasJustAdded whether the notice of an addition is
 * open.
 */
import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { applicationStart } from '~/core/actions/app';
import { cartActions } from '~/core/actions/cart';
import { paymentOutcomeUnknown } from '~/core/actions/purchase';
import type { CartState } from '~/state/types/cart';

/** Each of these is followed by a read of the cart. */
export const CART_READ_TRIGGERS = [
  cartActions.getCart,
  cartActions.addItemToCartSuccess,
  cartActions.removeItemFromCartSuccess,
  cartActions.purchaseCartItemsSuccess,
  paymentOutcomeUnknown,
] as const;

const initialState: CartState = { details: {}, itemList: [], isCurrent: false, hasJustAdded: false };

/**
 * Matchers run after the matching case, so addItemToCartSuccess first stores its lines and then
 * clears isCurrent, which stays false until getCartSuccess.
 */
export const cart = createReducer(initialState, builder =>
  builder
    .addCase(cartActions.getCartSuccess, (state, { payload }) => ({
      ...state,
      details: payload,
      isCurrent: true,
    }))
    .addCase(cartActions.addItemToCartSuccess, (state, { payload: { itemList } }) => ({
      ...state,
      itemList,
      hasJustAdded: true,
    }))
    .addCase(cartActions.purchaseCartItemsSuccess, state => ({ ...state, itemList: [] }))
    .addCase(cartActions.removeItemFromItemList, (state, { payload }) => ({
      ...state,
      itemList: state.itemList.filter(({ id }) => id !== payload),
    }))
    .addMatcher(isAnyOf(cartActions.closeAddedToCart, applicationStart), state => ({
      ...state,
      hasJustAdded: false,
    }))
    .addMatcher(isAnyOf(...CART_READ_TRIGGERS), state => ({ ...state, isCurrent: false })),
);
