/*
 * Drives the payment, cart, party and gateway epics through a store whose requests stay open until
 * a test answers them. A test starts signed in before a sailing, dispatches actions, replies to or
 * fails a request found by its path, and then looks at the state, the toasts, the location and the
 * number of requests. Those numbers are cumulative, so an expected count includes the reads a test
 * made earlier. The payment tests run over one table, so another kind of purchase is covered by
 * adding an entry.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { describe, expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { applicationResume, updateNetworkState } from '~/core/actions/app';
import { getPrecruisePartyAction } from '~/core/actions/bookings';
import { cartActions } from '~/core/actions/cart';
import { destroyForm, formSucceeded, initializeForm } from '~/core/actions/forms';
import { aLaCartePurchaseAction, fetchPurchasesAction, renewGatewayInfo } from '~/core/actions/purchase';
import { loginSuccess } from '~/core/actions/session';
import { shorexBookingCancellationSuccess } from '~/core/actions/shorex';
import { openErrorToast } from '~/core/actions/toasts';
import type { FormName } from '~/core/constants/forms';
import { maskSecrets } from '~/core/mask';
import { messages } from '~/messages/messages';
import { userInfoPartyPrecruise } from '~/state/account/account';
import { cruiseCart } from '~/state/purchase/cart';
import type { PricedCart } from '~/state/types/cart';
import type { BillingValues, DiningPurchase, PurchaseRouteState } from '~/state/types/purchase';
import type { RootState } from '~/state/types/root';
import { payByCard } from './checkout/purchaseActions';
import { isPaymentOutcomeUnknown } from './requests';

/**
 * The paths are written out instead of being built by the application's own code, so a changed URL
 * makes these tests fail.
 */
const SHOP = '/shopping/v1.0.0/companyCode/QEL';
const CART = `${SHOP}/cart/bookingNumber/B1`;
const PURCHASES = `${SHOP}/purchases/bookingNumber/B1`;
const PARTY = '/guest/v1.0.0/companyCode/QEL/bookingNumber/B1';
const GATEWAY = '/commerce/v1.0.0/gateway/companyCode/QEL';

const user = { userID: '11', firstName: 'Dora', lastName: 'Meyer' };
/**
 * The dates lie far in the future so that the sailing is still ahead on whatever day the tests
 * run.
 */
const details = {
  ...user,
  userName: 'dora@example.com',
  bookings: [{ bookingNumber: 'B1', sailDate: '29990504', disembarkationDate: '29990511' }],
};

/**
 * Starts a store that is online through CLOUD and signed in, with formSucceeded already dispatched
 * for each named form. The payment tests thereby also show that an earlier success does not block
 * a payment.
 */
const beforeSailing = (...forms: FormName[]) => {
  const store = startStore({
    past: [updateNetworkState('CLOUD'), loginSuccess({ token: 't', details }), ...forms.map(formSucceeded)],
  });
  return {
    ...store,
    // Counts answered, failed and open requests alike, and compares the whole path including any
    // query.
    count: (wanted: string) => store.requests.filter(({ path }) => path === wanted).length,
    toasts: () => store.actions.filter(openErrorToast.match).map(({ message }) => message),
  };
};

/**
 * The phone number is formatted on purpose: the request is expected to carry only its digits,
 * 2065550142.
 */
const billing: BillingValues = {
  fName: 'Dora',
  lName: 'Meyer',
  addressLine1: '12 Harbour Steps',
  city: 'Seattle',
  country: 'us',
  state: 'WA',
  zip: '98101',
  phoneNumber: '(206) 555-0142',
  email: 'billing@example.com',
};
const card = { number: '300000xxxx0004', brand: 'DINERSCLUB', expiry: { month: '12', year: '39' } };
/**
 * The session id, merchant and version reappear in the expected request as masterCardSessionId,
 * gatewayMID and gatewayApiVersion.
 */
const update = {
  session: { id: 'SESSION1' },
  merchant: 'M',
  version: '72',
  sourceOfFunds: { provided: { card } },
};

/**
 * Three places at 29.5 give the 88.5 expected in the confirmation. The service time is late in the
 * UTC day, and the request must still carry 2999-05-05.
 */
const table: DiningPurchase = {
  user,
  restaurant: { restaurantKey: 'grill', secondaryFlowId: '21', name: 'Grill' },
  prospectiveRestaurant: { serviceDate: '2999-05-05T23:30:00.000Z' },
  slot: { diningBlockId: 7, itemId: 8, price: 29.5 },
  quantity: 3,
};
/**
 * The ids sit in two separate lists, and the checkout has to send them together as a and b.
 */
const cartDetails: PricedCart = {
  guestExcursionCutoffItems: [{ cartItemId: 'a' }],
  guestSpaItems: [{ cartItemId: 'b' }],
  nonGlacenTotal: 80,
};

const byCard = (purchase: PurchaseRouteState) => ({
  form: 'MASTERCARD_PAYMENT' as FormName,
  pay: (state: RootState) => payByCard(purchase, { data: update, billingInfoValues: billing }, state),
});

/**
 * The card details expected for single purchases. The cart's checkout sends these too, plus
 * cardType and streetName2.
 */
const singleCard = {
  cardNumber: '300000xxxx0004',
  streetName: '12 Harbour Steps',
  phone: '2065550142',
  masterCard: { masterCardSessionId: 'SESSION1', gatewayMID: 'M', gatewayApiVersion: '72' },
};

interface Payment {
  name: string;
  form: FormName;
  /**
   * Takes the current state, so each attempt builds its action afresh.
   */
  pay(state: RootState): UnknownAction;
  path: string;
  /**
   * The expected Client-Id header. Where it is left out, the header must be absent.
   */
  clientId?: string;
  /**
   * Matched partially, as is the confirmation, so an entry lists only the fields that matter to
   * it.
   */
  body: object;
  confirmation: object;
}

/**
 * In the excursion entry only Kim is selected, by the number 12 although the party holds '12', and
 * the age code C leads to the child price of 40.
 */
const PAYMENTS: Payment[] = [
  {
    name: 'an excursion',
    ...byCard({
      type: 'shorex',
      payload: {
        excursion: {
          idTour: 4,
          departure: {
            idTourDprt: 5,
            idBlockMgmt: 6,
            dateDprt: '2999-05-05',
            adultPrice: 100,
            childPrice: 40,
          },
        },
        party: [user, { userID: '12', firstName: 'Kim', lastName: 'Meyer', ageCode: 'C' }],
        selectedGuests: [{ userId: 12, weight: '70' }],
        totalPrice: 40,
        surchargeAmount: 0,
      },
    }),
    path: '/excursions/v1.0.0/tour/companyCode/QEL/purchase',
    body: {
      creditCardInfo: singleCard,
      userId: 'dora@example.com',
      excursionCartItems: [{ guestId: '12', price: 40, blockId: 6, itemId: 4, priceCode: 'C', weight: '70' }],
    },
    confirmation: { type: 'shorex', payload: { totalPrice: 40, confirmedGuests: [{ name: 'Kim Meyer' }] } },
  },
  {
    name: 'a treatment',
    ...byCard({
      type: 'spa',
      payload: {
        user,
        categoryId: 'massage',
        treatment: { id: '3', name: 'Massage' },
        prospectiveTreatment: { serviceDate: '2999-05-05', serviceTime: '09:30:00.000Z' },
        slot: { resHoldId: 'H9', price: 149 },
        selectedDate: '2999-05-05T00:00:00Z',
      },
    }),
    path: `${SHOP}/purchase`,
    body: {
      creditCardInfo: singleCard,
      excursionCartItems: [],
      cartItems: [{ type: 'SPA', itemId: 'H9', treatmentId: '3', serviceDate: '2999-05-05T00:00:00Z' }],
    },
    confirmation: { type: 'spa', payload: { totalPrice: 149 } },
  },
  {
    name: 'a table',
    ...byCard({ type: 'dining', payload: table }),
    path: `${SHOP}/purchase`,
    body: {
      cartItems: [{ type: 'DINING', id: 7, blockId: 7, restaurantId: '21', serviceDate: '2999-05-05' }],
    },
    confirmation: { type: 'dining', payload: { totalPrice: 88.5, quantity: 3 } },
  },
  {
    name: 'an à-la-carte table',
    form: 'RESERVE_DINING',
    // Needs nothing from the state. The quantity of 2 comes from the cart line and not from the
    // table's 3, and the confirmation shows a total of 0.
    pay: () =>
      aLaCartePurchaseAction(
        [user],
        [{ type: 'DINING', restaurantCode: 'grill', guestId: '11', serviceDate: '2999-05-05', quantity: 2 }],
        table.restaurant,
        table.prospectiveRestaurant,
      ),
    path: `${SHOP}/purchase`,
    body: { cartItems: [{ quantity: 2 }], userContactInfo: { emailAddr: 'dora@example.com' } },
    confirmation: { type: 'dining', payload: { totalPrice: 0, quantity: 2 } },
  },
  {
    name: 'the cart',
    ...byCard({ type: 'cart', payload: { cartDetails } }),
    path: `${SHOP}/checkout`,
    clientId: 'mobile',
    body: { itemIds: ['a', 'b'], creditCardInfo: { ...singleCard, cardType: 'DC', streetName2: null } },
    confirmation: { type: 'cart', payload: { cartDetails } },
  },
];

describe.each(PAYMENTS)('paying for $name', ({ form, pay, path, clientId, body, confirmation }) => {
  test('sends one request however long it takes, and confirms even an empty answer', () => {
    const { dispatch, read, request, count, history } = beforeSailing(form);
    dispatch(read(pay));
    // The request is still open after twenty seconds, so the second attempt must be held back for
    // as long as the first runs, not just for a short interval.
    vi.advanceTimersByTime(20_000);
    dispatch(read(pay));
    expect(count(path)).toBe(1);
    const { options, reply } = request(path);
    expect(options.headers?.['Client-Id']).toBe(clientId);
    expect(JSON.parse(options.body ?? '')).toMatchObject({ bookingNumber: 'B1', ...body });

    // An empty answer still counts as success, so the confirmation has to be filled from the
    // purchase itself.
    reply(null);
    expect(history.location).toMatchObject({ pathname: '/purchase/confirm', state: confirmation });
    expect(count(PURCHASES)).toBe(1);
  });

  // Neither failure leaves the outcome in doubt, so the form stays usable and a second attempt
  // sends a second request.
  test.each([{ message: 'No Network' }, { message: '', status: 402 }])(
    'can be tried again after %o',
    failure => {
      const { dispatch, read, request, count, actions } = beforeSailing(form);
      dispatch(read(pay));
      request(path).fail(failure);
      expect(read(state => state.form[form])).toMatchObject({ error: failure });
      // Searches the recorded actions after masking for the session id, the card number and the
      // street.
      expect(JSON.stringify(maskSecrets(actions))).not.toMatch(/SESSION1|300000|Harbour/);
      dispatch(read(pay));
      expect(count(path)).toBe(2);
    },
  );

  test('after a lost answer, reads everything again and pays no more until the form is opened anew', () => {
    const { dispatch, read, request, count } = beforeSailing(form);
    // Reads each resource once beforehand, so the counts of 2 further down stand for exactly one
    // new read each.
    for (const action of [fetchPurchasesAction(), getPrecruisePartyAction(), cartActions.getCart()])
      dispatch(action);
    // Only the party is answered. The other two reads are still open when the payment fails, and
    // must be repeated all the same.
    request(PARTY).reply([user]);
    dispatch(read(pay));
    vi.advanceTimersByTime(1);
    // A 504 does not tell whether the payment went through, unlike the 402 above.
    request(path).fail({ message: '', status: 504 });

    expect(read(isPaymentOutcomeUnknown(form))).toBe(true);
    expect([PURCHASES, CART, PARTY].map(count)).toEqual([2, 2, 2]);
    dispatch(read(pay));
    expect(count(path)).toBe(1);
    // Destroying the form lifts the block, so the next attempt is sent.
    dispatch(destroyForm(form));
    dispatch(read(pay));
    expect(count(path)).toBe(2);
  });

  test('also a form that was opened again while the payment ran pays no second time', () => {
    const { dispatch, read, request, toasts } = beforeSailing(form);
    dispatch(read(pay));
    // The form is replaced while the request is open, so the failure arrives at a newer form than
    // the one that paid. That form must be blocked too, and since it is there to tell the guest,
    // no toast is expected.
    dispatch(destroyForm(form));
    dispatch(initializeForm(form, {}));
    request(path).fail({ message: '', status: 504 });
    expect(read(isPaymentOutcomeUnknown(form))).toBe(true);
    expect(toasts()).toEqual([]);
  });

  // Each row holds the status, the expected toast and the paths to be read again. After a 402 only
  // the purchases are read, while a 502 leaves the outcome open and brings in the cart and the
  // party as well.
  test.each([
    [402, messages.purchaseFailed, [PURCHASES]],
    [502, messages.paymentOutcomeUnknown, [PURCHASES, CART, PARTY]],
  ])(
    'tells a guest who has left the form of a %i by a toast, and reads what may have changed',
    (status, message, outdated) => {
      const { dispatch, read, request, count, toasts } = beforeSailing(form);
      dispatch(read(pay));
      dispatch(destroyForm(form));
      request(path).fail({ message: '', status });
      expect(toasts()).toEqual([message]);
      for (const wanted of outdated) expect(count(wanted), `reads of ${wanted}`).toBe(1);
      // With no form left there is nothing to block, so the unknown outcome is not carried over to
      // the next one.
      expect(read(isPaymentOutcomeUnknown(form))).toBe(false);
    },
  );
});

describe('the cart', () => {
  const removal = (id: string) => `${SHOP}/cart/removeItems/bookingNumber/B1/?itemIds=${id}`;

  test('is not current after an add until the read that follows has succeeded', () => {
    const { dispatch, read, request, history } = beforeSailing('BOOK_TREATMENT');
    dispatch(cartActions.getCart());
    request(CART).reply({});
    const data = [
      { type: 'SPA', guestId: '11', valid: true, treatmentId: 3, categoryId: 1, serviceDate: '' },
    ] as const;
    // The items are sent unchanged as the body, and the guest is at redirectUrl once the reply has
    // come.
    dispatch(cartActions.addItemToCart({ data, form: 'BOOK_TREATMENT', redirectUrl: '/spa' }));
    const add = request(`${SHOP}/cart/addItems/bookingNumber/B1`);
    expect(JSON.parse(add.options.body ?? '')).toEqual(data);
    add.reply({ itemList: [{ id: 'b', type: 'SPA' }] });

    expect(history.location.pathname).toBe('/spa');
    // The reply to the add does not make the cart current; only the read that it sets off does.
    expect(read(cruiseCart)).toMatchObject({ isCurrent: false, hasJustAdded: true });
    request(CART).reply(cartDetails);
    expect(read(cruiseCart)).toMatchObject({ isCurrent: true, details: { nonGlacenTotal: 80 } });
  });

  // Covers an empty reply, plain text, a text where a number belongs and an object where a list
  // belongs. Each is rejected as a whole, leaving the details empty.
  test.each([null, 'Maintenance', { nonGlacenTotal: 'n/a' }, { guestSpaItems: {} }])(
    'is not read from %o',
    reply => {
      const { dispatch, read, request } = beforeSailing();
      dispatch(cartActions.getCart());
      request(CART).reply(reply);
      expect(read(cruiseCart)).toMatchObject({ isCurrent: false, details: {} });
    },
  );

  test('stays on offer while its prices are read, and no reply from before a change brings the old one back', () => {
    const { dispatch, read, request } = beforeSailing();
    dispatch(cartActions.getCart());
    request(CART).reply(cartDetails);
    dispatch(cartActions.rereadCart());
    // Keeps hold of the open read so that it can be answered after the newer one.
    const late = request(CART);
    expect(read(cruiseCart)?.isCurrent).toBe(true);
    // The removal makes the open read outdated and starts another. The newer reply sets the total
    // to 30, and the late one with 80 must not overwrite it.
    dispatch(cartActions.removeItemFromCartSuccess(null));
    request(CART).reply({ nonGlacenTotal: 30 });
    late.reply(cartDetails);
    expect(read(cruiseCart)).toMatchObject({ isCurrent: true, details: { nonGlacenTotal: 30 } });
  });

  test('sends quick removals each once, reads after each, and says when one fails', () => {
    const { dispatch, request, count, toasts } = beforeSailing();
    // The second removal of a comes while the first is still open, so three calls send two
    // requests.
    for (const id of ['a', 'b', 'a']) dispatch(cartActions.removeItemFromCart(id));
    expect([removal('a'), removal('b')].map(count)).toEqual([1, 1]);
    request(removal('a')).reply({});
    request(removal('b')).fail({ message: '', status: 500 });
    // One read follows each finished removal, the failed one included.
    expect(count(CART)).toBe(2);
    expect(toasts()).toEqual([messages.cartRemoveFailed]);
  });
});

test.each([cartActions.purchaseCartItemsSuccess({}), shorexBookingCancellationSuccess({})])(
  '$type reloads the credits past the throttle of the party',
  action => {
    const { dispatch, request, count } = beforeSailing();
    dispatch(getPrecruisePartyAction());
    request(PARTY).reply([user]);
    vi.advanceTimersByTime(1000);
    // One second after the first read this one is still throttled, whereas the action under test
    // gets through and raises the count to 2.
    dispatch(getPrecruisePartyAction());
    expect(count(PARTY)).toBe(1);
    dispatch(action);
    expect(count(PARTY)).toBe(2);
  },
);

test('broken fields of a party member cost only themselves', () => {
  const { dispatch, request, read } = beforeSailing();
  dispatch(getPrecruisePartyAction());
  // The numeric id becomes text, the title and age code of the wrong type are dropped, and the
  // null is removed from the promo codes, while the member itself is kept.
  request(PARTY).reply([{ userID: 7, firstName: 'Dora', title: {}, ageCode: [], ssvPromoCodes: [null] }]);
  expect(read(userInfoPartyPrecruise)).toEqual([{ userID: '7', firstName: 'Dora', ssvPromoCodes: [] }]);
});

test('each card form asks for a gateway record past the throttle, but never on the ship', () => {
  const { dispatch, count } = beforeSailing();
  // The two resumes share one request because of the throttle and the two renewals send one each,
  // which makes 3.
  for (const action of [applicationResume(), applicationResume(), renewGatewayInfo(), renewGatewayInfo()])
    dispatch(action);
  expect(count(GATEWAY)).toBe(3);
  dispatch(updateNetworkState('SHIP'));
  dispatch(renewGatewayInfo());
  expect(count(GATEWAY)).toBe(3);
});
