/*
 * Checks that typed numbers lose their grouping characters and that only ten digits are grouped
 * again. The escapes in the third row are invisible direction marks, no-break spaces and a
 * non-breaking hyphen.
 */
import { expect, test } from 'vitest';
import { formatPhoneNumber, plainPhoneNumber } from './phoneNumbers';

test.each([
  ['(206) 555-0100', '2065550100'],
  ['+1 250.555.0188 ', '+12505550188'],
  ['\u202d+1\u00a0(250)\u00a0555\u20110188\u202c', '+12505550188'],
  ['+44 (0)20 7946 0958', '+442079460958'],
  ['(0)20 7946 0958', '02079460958'],
  ['555 0100 ext. 5', '5550100ext5'],
  [undefined, ''],
])('%j is the number %s', (typed, number) => {
  expect(plainPhoneNumber(typed)).toBe(number);
});

test('groups a telephone number of ten digits only', () => {
  expect(formatPhoneNumber('2065550100')).toBe('(206) 555-0100');
  expect(formatPhoneNumber('065550100')).toBe('065550100');
});
