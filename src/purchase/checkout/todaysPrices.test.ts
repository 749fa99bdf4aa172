/*
 * Checks that a purchase opened at old prices is shown at the prices that were read since. Both
 * tests bring newer data into a store, hand an older route state to the selector and compare the
 * payload it returns. For a cart the items must still be the same, and for a tour the total is
 * worked out again from the chosen guests.
 */
import { expect, test } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { updateNetworkState } from '~/core/actions/app';
import { cartActions } from '~/core/actions/cart';
import { loginSuccess } from '~/core/actions/session';
import { fetchShorexByDateRangeSuccess } from '~/core/actions/shorex';
import type { PurchaseRouteState } from '~/state/types/purchase';
import { atTodaysPrices } from './todaysPrices';

const CART = '/shopping/v1.0.0/companyCode/QEL/cart/bookingNumber/B1';
const bookings = [{ bookingNumber: 'B1', sailDate: '29990504', disembarkationDate: '29990511' }];

const cartOf = (nonGlacenTotal: number, ...ids: string[]) => ({
  guestSpaItems: ids.map(cartItemId => ({ cartItemId })),
  nonGlacenTotal,
});

// The first cart holds the same items in another order, so its total of 90 counts. The second has
// lost an item and the third is gone, so the opened cart stays at 80.
test.each([
  { now: cartOf(90, 'b', 'a'), shown: 90 },
  { now: cartOf(40, 'a'), shown: 80 },
  { now: null, shown: 80 },
])('the payment for two items at 80 dollars shows $shown, now that the cart is $now', ({ now, shown }) => {
  const app = startStore({
    past: [updateNetworkState('CLOUD'), loginSuccess({ token: 't', details: { bookings } })],
  });
  const opened: PurchaseRouteState = { type: 'cart', payload: { cartDetails: cartOf(80, 'a', 'b') } };
  // The read has to be dispatched first, as the next line answers the request that it causes.
  app.dispatch(cartActions.rereadCart());
  app.request(CART).reply(now);
  expect(app.read(state => atTodaysPrices(state, opened)).payload).toMatchObject({
    cartDetails: { nonGlacenTotal: shown },
  });
});

test('the payment for a tour that has become dearer counts children and heavy guests as the form did', () => {
  const dateDprt = '2999-05-05';
  const tour = {
    nbrTour: 'T5',
    pricingImpactors: { priceIsWeightDependent: true, surchargeWeightLimit: 250, surchargeAmount: 95 },
    excursionDepartures: [{ idTourDprt: 5, dateDprt, adultPrice: 200, childPrice: 120 }],
  };
  const app = startStore({ past: [fetchShorexByDateRangeSuccess([tour])] });
  // The opened total is 100 for the adult, 60 for the child and a surcharge of 95 for the weight
  // of 260, which is over 250. The third party member is not selected and costs nothing.
  const opened: PurchaseRouteState = {
    type: 'shorex',
    payload: {
      excursion: { departure: { idTourDprt: 5, dateDprt, adultPrice: 100, childPrice: 60 } },
      party: ['A', 'C', 'A'].map((ageCode, index) => ({
        userID: `${index}`,
        firstName: '',
        lastName: '',
        ageCode,
      })),
      selectedGuests: [
        { userId: 0, weight: '260' },
        { userId: 1, weight: '80' },
      ],
      totalPrice: 255,
      surchargeAmount: 95,
    },
  };
  // At the new prices this is 200 + 120 + 95 = 415.
  expect(app.read(state => atTodaysPrices(state, opened)).payload).toMatchObject({
    totalPrice: 415,
    surchargeAmount: 95,
    excursion: { departure: { adultPrice: 200, dateDprt: expect.stringContaining(dateDprt) } },
  });
});
