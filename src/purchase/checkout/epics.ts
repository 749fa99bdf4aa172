/*
 * Sends the purchases that do not go through the cart: a tour, a spa treatment, a table or an à la
 * carte reservation. Each epic waits for its action, skips it while a payment of its form has an
 * unknown outcome, posts a body built by one shared helper, and answers a reply with a success
 * action and the navigation to the confirmation. The form name given to the filter must be the one
 * given to the failure report, or the filter would watch the wrong form.
 */
import { navigatePush } from '~/core/actions/navigation';
import {
  aLaCartePurchaseAction,
  purchasePreCruiseCartItem,
  purchasePreCruiseCartItemError,
  purchasePreCruiseCartItemSuccess,
  purchasePreCruiseDiningCart,
  purchasePreCruiseExcursionAction,
  purchasePreCruiseExcursionSuccess,
} from '~/core/actions/purchase';
import { path } from '~/core/api/path';
import { JSON_CONTENT } from '~/core/api/requests';
import type { RequestFailure, RequestOptions } from '~/core/api/types';
import { FORM_NAMES, type FormName } from '~/core/constants/forms';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { createWriteEpic } from '~/core/epics/createWriteEpic';
import { FLEET_CODE } from '~/settings';
import type { ConfirmationRouteState, PurchaseReply } from '~/state/types/purchase';
import type { RootState } from '~/state/types/root';
import { singlePurchaseCard } from '../payment/creditCardInfo';
import {
  isPaymentOutcomeUnknown,
  nextBookingNumber,
  reportPaymentFailure,
  signedInContact,
} from '../requests';

const { MASTERCARD_PAYMENT, RESERVE_DINING } = FORM_NAMES;

const SHOP_PURCHASE_PATH = path`/shopping/v1.0.0/companyCode/${FLEET_CODE}/purchase`;

/** Single purchases send no `Client-Id`. */
const purchaseRequest = (state: RootState, purchase: object): RequestOptions => {
  // The contact is read once because its email address also serves as the user id. Both fields
  // follow the spread and win over fields of the same name in the purchase, whereas the booking
  // number before it could be replaced.
  const userContactInfo = signedInContact(state);
  return {
    ...JSON_CONTENT,
    body: JSON.stringify({
      bookingNumber: nextBookingNumber(state),
      ...purchase,
      userContactInfo,
      userId: userContactInfo.emailAddr,
    }),
  };
};

/**
 * While the outcome of an earlier payment is unknown, a second one could charge the guest twice.
 * The check is bound to one form, and it reads the state when the action arrives.
 */
const unlessOutcomeUnknown = (form: FormName) => ({
  filter: (_action: unknown, state: RootState) => !isPaymentOutcomeUnknown(form)(state),
});

/**
 * Marks the shop purchase as failed and reports the error for the form that paid.
 */
const shopPurchaseFailed = (form: FormName) => (error: RequestFailure, state: RootState) => [
  purchasePreCruiseCartItemError(),
  reportPaymentFailure(error, state, form),
];

/**
 * What was bought travels in the route state, so anything the confirmation is to show must be put
 * into this payload.
 */
const confirm = (state: ConfirmationRouteState) => navigatePush({ pathname: '/purchase/confirm', state });

const purchasePreCruiseExcursion = createWriteEpic({
  name: 'purchasePreCruiseExcursion',
  triggeringActions: [purchasePreCruiseExcursionAction],
  options: unlessOutcomeUnknown(MASTERCARD_PAYMENT),
  type: 'postJson',
  apiPath: path`/excursions/v1.0.0/tour/companyCode/${FLEET_CODE}/purchase`,
  apiOptions: ({ data, billingInfoValues, confirmedGuests }, state) =>
    purchaseRequest(state, {
      creditCardInfo: singlePurchaseCard(data, billingInfoValues),
      excursionCartItems: confirmedGuests,
    }),
  successActionCreator: (response: PurchaseReply, _state, { excursion, confirmedGuests, totalPrice }) => [
    purchasePreCruiseExcursionSuccess(response),
    confirm({ type: 'shorex', payload: { response, excursion, confirmedGuests, totalPrice } }),
  ],
  // Only the report goes out here, without the error action that the shop purchases add.
  failureActionCreator: (error, state) => reportPaymentFailure(error, state, MASTERCARD_PAYMENT),
  waitingIdentifier: WAITING_KEYS.MASTERCARD_GATEWAY_PURCHASE,
});

const cartItemConfirmation = (
  response: PurchaseReply,
  action: ReturnType<typeof purchasePreCruiseCartItem | typeof purchasePreCruiseDiningCart>,
): ConfirmationRouteState => {
  // These fields are the same for both kinds of purchase; the branches below add what differs.
  const paid = { response, confirmedGuests: action.confirmedGuests, totalPrice: action.totalPrice };
  if (purchasePreCruiseCartItem.match(action)) {
    const { treatment, prospectiveTreatment } = action;
    return { type: 'spa', payload: { ...paid, treatment, prospectiveTreatment } };
  }
  // Once the spa branch has returned, only the dining action is left, so a third triggering action
  // would need its own branch above. The quantity is that of the first item, or 1 when there is
  // none.
  const { restaurant, prospectiveRestaurant, items } = action;
  return {
    type: 'dining',
    payload: { ...paid, restaurant, prospectiveRestaurant, quantity: items[0]?.quantity ?? 1 },
  };
};

/** Buys a spa treatment or a table. */
const purchaseCartItem = createWriteEpic({
  name: 'purchaseCartItem',
  triggeringActions: [purchasePreCruiseCartItem, purchasePreCruiseDiningCart],
  options: unlessOutcomeUnknown(MASTERCARD_PAYMENT),
  type: 'postJson',
  apiPath: SHOP_PURCHASE_PATH,
  apiOptions: ({ data, billingInfoValues, items }, state) =>
    purchaseRequest(state, {
      creditCardInfo: singlePurchaseCard(data, billingInfoValues),
      cartItems: items,
      excursionCartItems: [],
    }),
  successActionCreator: (response: PurchaseReply, _state, action) => [
    purchasePreCruiseCartItemSuccess(response),
    confirm(cartItemConfirmation(response, action)),
  ],
  failureActionCreator: shopPurchaseFailed(MASTERCARD_PAYMENT),
  waitingIdentifier: WAITING_KEYS.MASTERCARD_GATEWAY_PURCHASE,
});

const aLaCartePurchase = createWriteEpic({
  name: 'aLaCartePurchase',
  triggeringActions: [aLaCartePurchaseAction],
  options: unlessOutcomeUnknown(RESERVE_DINING),
  type: 'postJson',
  apiPath: SHOP_PURCHASE_PATH,
  // Unlike the two epics above, this one sends no card.
  apiOptions: ({ payload }, state) => purchaseRequest(state, { cartItems: payload.items }),
  // The items are split off so that the route state carries only the rest of the booking. The
  // total is set to 0 because no card pays here, and a first item with quantity 4 is confirmed as
  // 4.
  successActionCreator: (response: PurchaseReply, _state, { payload: { items, ...booking } }) => [
    purchasePreCruiseCartItemSuccess(response),
    confirm({
      type: 'dining',
      payload: { ...booking, response, totalPrice: 0, quantity: items[0]?.quantity ?? 1 },
    }),
  ],
  failureActionCreator: shopPurchaseFailed(RESERVE_DINING),
});

export const checkoutEpics = [purchasePreCruiseExcursion, purchaseCartItem, aLaCartePurchase];
