/*
 * Pins how the cart reduces one member's dining count and excursion dollars.
 */
import { expect, test } from 'vitest';
import { diningCreditsLeft, excursionCreditLeft } from './creditsLeft';

/**
 * The id is text here and a number in the cart items, so the matches below depend on numeric
 * comparison.
 */
const dora = {
  userID: '3',
  firstName: 'Dora',
  lastName: 'Meyer',
  diningCount: 2,
  totalShxDollarAmountLeft: 100,
};

test("dining credits are net of the member's own in the cart, without a lower bound", () => {
  // Three of the four promos belong to guest 3, hence 2 - 3 = -1.
  const promos = [3, 3, 3, 4].map(guestId => ({ guestId, promoCode: 'TABLE' }));
  expect(
    diningCreditsLeft(dora, [
      { id: 'a', type: 'DINING', promos },
      { id: 'b', type: 'DINING' },
    ]),
  ).toBe(-1);
});

// Row one uses 80 - 50 = 30 of the 100 dollars. Row three would use 450 and stops at zero.
test.each([
  [{ priceCode: 'A' }, 70],
  [{ priceCode: 'C' }, 100],
  [{ priceCode: 'A', adultPrice: 500 }, 0],
  [{ priceCode: 'A', guestInfo: { id: 4 } }, 100],
])('an excursion %j in the cart leaves $%i', (fields, left) => {
  const prices = { adultPrice: 80, adultPromoPrice: 50, adultPromoPriceAvailable: true, childPrice: 40 };
  expect(excursionCreditLeft(dora, [{ cartItemId: 'a', guestInfo: { id: 3 }, ...prices, ...fields }])).toBe(
    left,
  );
});
