import { createAction } from '@reduxjs/toolkit';
import type { CartLine, CheckoutBody, NewCartItem, PricedCart } from '~/state/types/cart';
import type { CartPurchase } from '~/state/types/purchase';
import type { FormName } from '../constants/forms';

/** The cart that the server keeps for the next booking. `form` names the form that shows a failure. */
export const cartActions = {
  getCart: createAction('cruise/cart/getCart'),
  /** Reads the prices of the open cart again, which meanwhile stays as it is. */
  rereadCart: createAction('cruise/cart/rereadCart'),
  getCartSuccess: createAction<PricedCart>('cart/getCartSuccess'),

  addItemToCart: createAction<{ data: readonly NewCartItem[]; form: FormName; redirectUrl: string }>(
    'cruise/cart/addItemToCart',
  ),
  addItemToCartSuccess: createAction<{ itemList: readonly CartLine[] }>('cart/addItemToCartSuccess'),
  closeAddedToCart: createAction('cart/closeAddedToCart'),

  /** Takes the `cartItemId` of the line. */
  removeItemFromCart: createAction<string>('cruise/cart/removeItemFromCart'),
  removeItemFromCartSuccess: createAction<unknown>('cruise/cart/removeItemFromCartSuccess'),
  removeItemFromItemList: createAction<string>('cart/removeItemFromItemList'),

  purchaseCartItems: createAction<{
    data: CheckoutBody;
    confirmReturn: { pathname: '/purchase/confirm'; state: { type: 'cart'; payload: CartPurchase } };
    form: FormName;
  }>('cruise/cart/purchaseCartItems'),
  purchaseCartItemsSuccess: createAction<unknown>('cart/purchaseCartItemsSuccess'),
};
