/*
 * Sorts price texts into three groups: those with a readable amount, those that cost something
 * unclear, and those that name no price. The last two tables check `priceOf` and `isPriceUnclear`
 * together, because an undefined amount alone does not tell an unclear price from a free item.
 */
import { expect, test } from 'vitest';
import { isPriceUnclear, priceOf } from './priceTexts';

// One number must remain in the end: in "Merlot 2019 $59" the signed amount displaces the year,
// and in "59 plus 18% service" the percentage is removed first.
test.each([
  [12.5, 12.5],
  [' 17.00 ', 17],
  ['$ 59', 59],
  ['-$5', -5],
  ['1,200', 1200],
  ['$1,234,567.50', 1234567.5],
  ['12,50', 12.5],
  ['59 per guest', 59],
  ['45 / bottle', 45],
  ['59+', 59],
  ['From $59.00*', 59],
  ['USD 12.50', 12.5],
  ['59 US$', 59],
  ['USD$59', 59],
  ['−$2', -2],
  ['$1,200.00 per couple', 1200],
  ['$12.50 (incl. 18% service)', 12.5],
  ['59 plus 18% service', 59],
  ['2 courses $45', 45],
  ['Merlot 2019 $59', 59],
  ['Merlot 2019 59 USD', 59],
  ['$120 / 50 min', 120],
  ['$59 (55 EUR)', 59],
  ['0', 0],
  ['Free-flow champagne $95', 95],
  ['Free-range chicken 24', 24],
  ['Call for reservations, $59 per guest', 59],
  ['Complimentary glass ($8 value), bottle $48', 48],
  ['Included: tea. See also our $59 value menu', 59],
  ['No charge for children, 59 per adult', 59],
  ['No charge with a package, 12 without', 12],
  ['Free with a package, normally $15', 15],
  ['On request, usually $45', 45],
])('reads the price %o as %d', (price, amount) => {
  expect(priceOf(price)).toBe(amount);
});

// "Glass $12, bottle $48" fails because two signed amounts remain, "1,2000" because four digits
// follow the comma, and "$1 200" because another number follows the amount.
test.each([
  '$10 - $15',
  '$10-15',
  '10 to 15 USD',
  'Merlot 2019 2 for $15',
  'Glass $12, bottle $48',
  '1,2,3',
  '1,2000',
  '1.200,50',
  '$1 200',
  '1.2.3',
  '2 for $15',
  '2/$5',
  '$12/48',
  '50 cents',
  '10%',
  '59 EUR',
  '59 €',
  'A$59',
  '18:00',
  'Call for reservations, $59 or $79',
  'No charge for children under 5, adults 59',
])('cannot tell how much %o is', price => {
  expect([priceOf(price), isPriceUnclear(price)]).toEqual([undefined, true]);
});

// An amount that only tells the worth of a free item is cut out first, so "Complimentary $50
// credit" has no digits left.
test.each([
  '',
  ' ',
  null,
  undefined,
  Number.NaN,
  '$',
  'Free',
  'Complimentary for 2 guests',
  'On request (dial 4010)',
  'Complimentary ($8 value)',
  'Complimentary (a 12.50 USD retail value)',
  'Included, valued at $1,200',
  'Free: $8 worth of coffee',
  'Complimentary $50 credit',
  'Complimentary ($8-$12 value)',
  'Free (regularly $8)',
  'Free-of-charge (1 per day)',
  'No charge (1 per day)',
])('finds no price in %o', price => {
  expect([priceOf(price), isPriceUnclear(price)]).toEqual([undefined, false]);
});
