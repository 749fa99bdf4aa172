import { expect, test } from 'vitest';
import { formatMoney, priceOf } from './numbers';

test.each([
  [12.5, '$12.50'],
  [-12.5, '($12.50)'],
  ['7', '$7.00'],
  ['soon', '$0.00'],
  [undefined, '$0.00'],
])('writes %s as %s', (amount, text) => {
  expect(formatMoney(amount, '$')).toBe(text);
});

test.each([
  [12.5, 12.5],
  [' 17.00 ', 17],
  ['$ 59', 59],
  ['-$5', -5],
  ['1,200', 1200],
  ['$1,234,567.50', 1234567.5],
  ['12,50', 12.5],
  ['$59 per person', 59],
  ['0', 0],
])('reads the price %o as %d', (price, amount) => {
  expect(priceOf(price)).toBe(amount);
});

test.each([
  '',
  ' ',
  null,
  undefined,
  Number.NaN,
  'On request',
  '$',
  '1,2,3',
  '1,2000',
  '1.200,50',
  '1.2.3',
  '2 for $15',
  '10%',
])('reads no price from %o', price => {
  expect(priceOf(price)).toBeUndefined();
});
