/*
 * Checks that a malformed total fails the whole read, while a malformed text is merely dropped
 * from its item.
 */
import { expect, test } from 'vitest';
import type { PricedCart } from '~/state/types/cart';
import { checkCart } from './checkCart';

const check = (reply: unknown) => checkCart(reply as PricedCart);

// Number() would turn '', ' ', false and [] into 0, and the cart would look free.
test.each([[''], [' '], [false], [[]], [{}], ['free']])('a total of %j is a failed read', nonGlacenTotal => {
  expect(() => check({ nonGlacenTotal })).toThrow();
});

test.each([
  [undefined, 0],
  [null, 0],
  ['12.5', 12.5],
])('a total of %j is %d', (nonGlacenTotal, amount) => {
  expect(check({ nonGlacenTotal }).nonGlacenTotal).toBe(amount);
});

test('a field that cannot be rendered costs only its own value', () => {
  const cart = check({
    guestSpaItems: [null, { cartItemId: 'a', name: { en: 'Facial' }, guestInfo: null, price: 80 }],
    guestDiningItems: [{ cartItemId: 'b', guestInfo: { id: 11, titleCode: {}, firstName: 'Dora' } }],
  });
  // The null entry is gone. The null guestInfo has become undefined, which toEqual treats like an
  // absent field.
  expect(cart.guestSpaItems).toEqual([{ cartItemId: 'a', price: 80 }]);
  expect(cart.guestDiningItems).toEqual([{ cartItemId: 'b', guestInfo: { id: 11, firstName: 'Dora' } }]);
});
