/*
 * Checks that a plain amount is formatted, with "From" only before sailing, and that a price with
 * other words in it gives no text in either case.
 */
import { expect, test } from 'vitest';
import type { SpaTreatment } from '~/state/types/spa';
import { priceText } from './parts';

test.each([
  ['120', '$120.00', 'From $120.00'],
  ['$1,200', '$1,200.00', 'From $1,200.00'],
  ['$60 per 25 min', undefined, undefined],
  ['From $120 for two', undefined, undefined],
])('the price "%s" reads %s aboard and %s before sailing', (price, aboard, beforeSailing) => {
  const treatment = { price } as SpaTreatment;
  expect([priceText(treatment, false), priceText(treatment, true)]).toEqual([aboard, beforeSailing]);
});
