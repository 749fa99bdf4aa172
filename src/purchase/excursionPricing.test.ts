/*
 * Pins the price rows of one departure, each reduced to its label type, final price and original
 * price.
 */
import { expect, test } from 'vitest';
import { getExcursionPricing } from './excursionPricing';

/**
 * For an adult price of 100, the 10 percent discount and the donation give 100 - 10 + 5 = 95
 * against an original 105. A free child still costs the donation of 5.
 */
const discounted = { eligibleForDiscount: true, unescoDonationAmount: 5 };

// Even a denied promotion switches off discount and donation, so that adult stays at 100. An
// absent child price yields NaN, which toEqual treats as equal to itself.
test.each([
  ['a free tour', { adultPrice: 0 }, discounted, [['excursionComplimentary', 0, 0]]],
  ['one price for all', { adultPrice: 80, childPrice: 80 }, {}, [['person', 80, 80]]],
  [
    'a price per vehicle',
    { adultPrice: 300, childPrice: 50 },
    { priceIsPerEquipment: true },
    [['party', 300, 300]],
  ],
  [
    'discount and donation',
    { adultPrice: 100, childPrice: 0 },
    discounted,
    [
      ['adult', 95, 105],
      ['childComplimentary', 5, 5],
    ],
  ],
  [
    'a promotion, given or denied, in place of both',
    {
      adultPrice: 100,
      adultPromoPriceAvailable: false,
      childPrice: 50,
      childPromoPriceAvailable: true,
      childPromoPrice: 20,
    },
    discounted,
    [
      ['adult', 100, 100],
      ['child', 20, 50],
    ],
  ],
  [
    'no price for children',
    { adultPrice: 100 },
    {},
    [
      ['adult', 100, 100],
      ['child', Number.NaN, Number.NaN],
    ],
  ],
])('prices %s', (_case, prices, pricingImpactors, expected) => {
  const { pricingInfoArray } = getExcursionPricing({
    excursion: { departure: { idTourDprt: 1, ...prices }, pricingImpactors },
    user: { shorexDiscountPercentage: 10 },
  });
  expect(pricingInfoArray.map(entry => [entry.uiType, entry.finalPrice, entry.originalPrice])).toEqual(
    expected,
  );
});
