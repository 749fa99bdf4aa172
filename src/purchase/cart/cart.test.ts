/*
 * Checks two computations on plain data, without rendering: the amounts on the cart's cards, and
 * the suggestions after an addition. The first group varies what the phone knows of the cart, the
 * second the kind of item added and the treatments on offer.
 */
import { expect, test } from 'vitest';
import { shipClockAt, stateWith } from '~/state/testing';
import type { CartLine, PricedCart } from '~/state/types/cart';
import { cartRows } from './cartRows';
import { lastAddition } from './suggestions';

/**
 * Price code C selects the child prices, so the rows must show 60 and not 100.
 */
const tour = (guest: number) => ({
  cartItemId: `tour${guest}`,
  guestInfo: { id: guest },
  priceCode: 'C',
  adultPrice: 100,
  childPrice: 60,
  childPromoPrice: 10,
  childPromoPriceAvailable: true,
});
const cart: PricedCart = {
  guestExcursionItems: [tour(11)],
  guestExcursionCutoffItems: [tour(12)],
  guestDiningItems: [{ cartItemId: 'table', price: 30, quantity: 4, complimentaryQuantity: 1 }],
  diningPromosUsed: [{ promoCode: 'P' }],
};
const credit = { ssvItemType: 'SHOREX', amountLeft: 1, dollarAmountLeft: 50 };
/**
 * The id is a string here and a number in the tours, as the match has to work across both. Guest
 * 12 is not in the party and so has no credit.
 */
const party = [{ userID: '11', firstName: '', lastName: '', ssvPromoCodes: [credit] }];

test.each([
  ['this phone', [{ id: 'table', type: 'DINING', promos: [{ guestId: 11, promoCode: 'P' }] }]],
  ['another phone', []],
])('shows the credits in a cart that %s has filled', (_phone, lines) => {
  // The first tour has a credit and costs 10. The second has the same promo price but no credit,
  // so none is shown. The table costs 30 * (4 - 1) = 90, found through the promo code on this
  // phone and through the complimentary seat on another.
  expect(cartRows(cart, lines, party).map(row => [row.unitPrice, row.count, row.promoPrice])).toEqual([
    [60, 1, 10],
    [60, 1, undefined],
    [30, 4, 90],
  ]);
});

/**
 * Tour 5 is the one that cannot be booked.
 */
const toursOn = (date: string, ids: number[]) =>
  Object.fromEntries(
    ids.map(id => [
      id,
      { nbrTour: `${id}`, departure: { idTourDprt: id, dateDprt: date, okToBook: id !== 5 } },
    ]),
  );

/**
 * The ship's clock stands at 5 May, 23:00, so the tours of 20 April are past, and 4 May is the day
 * of the tour in the cart.
 */
const afterAdding = (line: CartLine, treatmentIds: string[]) =>
  lastAddition(
    stateWith({
      ship: { time: shipClockAt('2031-05-05T23:00') },
      cruise: {
        cart: {
          itemList: [line],
          details: {
            guestExcursionItems: [{ cartItemId: 'tour', serviceDate: '2031-05-04T23:00:00Z' }],
            guestSpaItems: [{ cartItemId: 'spa', treatmentId: 1 }],
          },
        },
        allCruiseShorex: {
          '2031-04-20': toursOn('2031-04-20', [7, 8]),
          '2031-05-04': toursOn('2031-05-04', [1, 2]),
          '2031-05-05': toursOn('2031-05-05', [3, 4, 5, 6]),
        },
        spa: { services: [{ serviceGroup: 'massage', treatments: treatmentIds.map(id => ({ id })) }] },
      },
    }),
  );

// On 5 May tours 3, 4 and 6 are bookable, and the third is 6. Without treatment 1, which is in the
// cart, 2 to 6 remain and 4 and 5 are suggested. With just 2 and 3 left, the tour takes their
// place.
test.each([
  [
    'the third bookable tour of other days from today on',
    { id: 'tour', type: 'EXCURSION' },
    [],
    ['/shorex/6'],
  ],
  [
    'treatments that are not in the cart',
    { id: 'spa', type: 'SPA' },
    ['1', '2', '3', '4', '5', '6'],
    ['/spa/massage/4', '/spa/massage/5'],
  ],
  ['tours when too few treatments are left', { id: 'spa', type: 'SPA' }, ['1', '2', '3'], ['/shorex/6']],
  ['nothing in the last 72 hours', { id: 'tour', type: 'EXCURSION_CUTOFF' }, [], []],
])('suggests %s', (_what, line, treatmentIds, paths) => {
  expect(afterAdding(line, treatmentIds).suggestions.map(({ path }) => path)).toEqual(paths);
});
