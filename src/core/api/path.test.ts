/*
 * Checks that encoded values stay in their segment, even after `URL` has parsed the path and
 * resolved its dots.
 */
import { expect, test } from 'vitest';
import { path } from './path';

test.each([
  ['1001', '/party/1001'],
  ['a/b?c#d', '/party/a%2Fb%3Fc%23d'],
  ['..', '/party/%252E%252E'],
  ['..%2f', '/party/..%252f'],
])('keeps %s inside its segment', (value, expected) => {
  const request = path`/party/${value}`;
  expect(request).toBe(expected);
  expect(new URL(request, 'https://ship.example').pathname).toBe(expected);
});
