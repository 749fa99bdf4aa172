/*
 * Reads the cart from the server and sends the three writes that change it: adding items, removing
 * one and paying. Both reads share one configuration and end in getCartSuccess, whose payload the
 * reducer stores as the cart's details. The success actions of the writes belong to
 * CART_READ_TRIGGERS, so getCartEpic reads the cart again after each accepted change. A failed
 * write brings no such action, which is why the failure handlers dispatch getCart themselves.
 */
import { cartActions } from '~/core/actions/cart';
import { navigatePush } from '~/core/actions/navigation';
import { bookingFailed } from '~/core/actions/schedule';
import { openErrorToast } from '~/core/actions/toasts';
import { isOutcomeUnknown } from '~/core/api/failures';
import { path } from '~/core/api/path';
import { asClient, JSON_CONTENT, jsonBody } from '~/core/api/requests';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { createWriteEpic } from '~/core/epics/createWriteEpic';
import { reportFailure } from '~/core/epics/reportFailure';
import { recordsOf } from '~/core/helpers/records';
import { messages } from '~/messages/messages';
import { FLEET_CODE } from '~/settings';
import { userInfoToken } from '~/state/account/account';
import { nextUpcomingBooking } from '~/state/account/bookings';
import { userIsSailing } from '~/state/featureState';
import { shorex72HoursWindow } from '~/state/purchase/purchaseWindows';
import type { CartLine, PricedCart } from '~/state/types/cart';
import type { RootState } from '~/state/types/root';
import { isPaymentOutcomeUnknown, NO_THROTTLE, nextBookingNumber, reportPaymentFailure } from '../requests';
import { checkCart } from './checkCart';
import { CART_READ_TRIGGERS } from './reducer';

/**
 * Kept in one place so that both reads ask for the same path under the same conditions and pass
 * their reply through checkCart before it reaches the store.
 */
const cartRead = {
  apiPath: (_action: unknown, state: RootState) =>
    path`/shopping/v1.0.0/companyCode/${FLEET_CODE}/cart/bookingNumber/${nextBookingNumber(state)}`,
  options: {
    // Inside the 72-hour window this holds for everybody; outside it the guest needs an upcoming
    // booking and must not be sailing yet.
    filter: (_action: unknown, state: RootState) =>
      shorex72HoursWindow(state) || (nextUpcomingBooking(state) !== null && !userIsSailing(state)),
    delayWhen: (_action: unknown, state: RootState) => Boolean(userInfoToken(state)),
    throttle: NO_THROTTLE,
  },
  emptyReply: {},
  successActionCreator: (reply: PricedCart) => cartActions.getCartSuccess(checkCart(reply)),
};

const getCartEpic = createRequestEpic({
  ...cartRead,
  name: 'getCartEpic',
  triggeringActions: CART_READ_TRIGGERS,
  waitingIdentifier: cartActions.getCart.type,
});

const rereadCartEpic = createRequestEpic({
  ...cartRead,
  name: 'rereadCart',
  triggeringActions: [cartActions.rereadCart],
  // After a change of the cart, a reply from before would bring the old one back.
  cancellingActions: CART_READ_TRIGGERS,
});

const addItemToCartEpic = createWriteEpic({
  name: 'addItemToCartEpic',
  triggeringActions: [cartActions.addItemToCart],
  // Additions with the same data share a key, whatever their form or redirectUrl. The comparison
  // is textual, so {a: 1, b: 2} and {b: 2, a: 1} would give two keys.
  key: ({ payload }) => JSON.stringify(payload.data),
  type: 'postJson',
  apiPath: (_action, state) =>
    path`/shopping/v1.0.0/companyCode/${FLEET_CODE}/cart/addItems/bookingNumber/${nextBookingNumber(state)}`,
  apiOptions: ({ payload }) => jsonBody('mobile', payload.data),
  // A null reply, or one without an array, still counts as a success: the stored itemList becomes
  // empty and the guest is taken to redirectUrl.
  successActionCreator: (reply: { itemList?: readonly CartLine[] } | null, _state, { payload }) => [
    cartActions.addItemToCartSuccess({
      itemList: Array.isArray(reply?.itemList) ? recordsOf(reply.itemList) : [],
    }),
    navigatePush(payload.redirectUrl),
  ],
  failureActionCreator: (error, state, { payload }) => [
    reportFailure(messages.cartAddFailed, state, payload.form, error),
    cartActions.getCart(),
    bookingFailed(),
  ],
});

const removeItemFromCartEpic = createWriteEpic({
  name: 'removeItemFromCartEpic',
  triggeringActions: [cartActions.removeItemFromCart],
  key: ({ payload }) => payload,
  type: 'postJson',
  apiPath: ({ payload }, state) =>
    path`/shopping/v1.0.0/companyCode/${FLEET_CODE}/cart/removeItems/bookingNumber/${nextBookingNumber(state)}/?itemIds=${payload}`,
  apiOptions: asClient('mobile', JSON_CONTENT),
  // Both actions are needed. The first starts a new read, but getCartSuccess replaces only
  // details; without the second, the removed line would stay in itemList.
  successActionCreator: (reply, _state, { payload }) => [
    cartActions.removeItemFromCartSuccess(reply),
    cartActions.removeItemFromItemList(payload),
  ],
  failureActionCreator: () => [openErrorToast(messages.cartRemoveFailed), cartActions.getCart()],
});

/**
 * While an earlier payment from the same form has an unknown outcome, the filter holds back
 * another one, which could charge the guest twice.
 */
const purchaseCartItemsEpic = createWriteEpic({
  name: 'purchaseCartItemsEpic',
  triggeringActions: [cartActions.purchaseCartItems],
  options: { filter: ({ payload }, state) => !isPaymentOutcomeUnknown(payload.form)(state) },
  type: 'postJson',
  apiPath: path`/shopping/v1.0.0/companyCode/${FLEET_CODE}/checkout`,
  apiOptions: ({ payload }) => jsonBody('mobile', payload.data),
  successActionCreator: (reply, _state, { payload }) => [
    cartActions.purchaseCartItemsSuccess(reply),
    navigatePush(payload.confirmReturn),
  ],
  // An unknown outcome is itself followed by a read.
  failureActionCreator: (error, state, { payload }) => [
    reportPaymentFailure(error, state, payload.form),
    !isOutcomeUnknown(error) && cartActions.getCart(),
  ],
});

export const cartEpics = [
  getCartEpic,
  rereadCartEpic,
  addItemToCartEpic,
  removeItemFromCartEpic,
  purchaseCartItemsEpic,
];
