/*
 * Checks that the brand is added once, regardless of case, and that a longer word beginning with
 * it does not count.
 */
import { expect, test } from 'vitest';
import { withBrand } from './withBrand';

test.each([
  ['Serenade', 'Voquenne Serenade'],
  ['Voquenne Serenade', 'Voquenne Serenade'],
  ['VOQUENNE SERENADE', 'VOQUENNE SERENADE'],
  ['Voquennette', 'Voquenne Voquennette'],
  [undefined, ''],
])('the ship %s is shown as "%s"', (shipName, shown) => {
  expect(withBrand('Voquenne', shipName)).toBe(shown);
});
