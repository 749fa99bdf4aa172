/*
 * Checks how `formatMoney` writes negative, textual, malformed and missing amounts after a dollar
 * prefix.
 */
import { expect, test } from 'vitest';
import { formatMoney } from './numbers';

test.each([
  [12.5, '$12.50'],
  [-12.5, '($12.50)'],
  ['7', '$7.00'],
  ['soon', '$0.00'],
  [undefined, '$0.00'],
])('writes %s as %s', (amount, text) => {
  expect(formatMoney(amount, '$')).toBe(text);
});
