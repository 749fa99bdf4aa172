/*
 * Pins the results of the name, truncation and hash helpers with small literal inputs.
 */
import { expect, test } from 'vitest';
import { formatFullName, hashString, truncateWords } from './text';

test.each([
  [{ title: 'MRS', firstName: 'ann', lastName: 'LEE' }, 'Mrs. Ann Lee'],
  [{ title: 'Dr.', lastName: 'Lee' }, 'Dr. Lee'],
  [{ firstName: 'Ann' }, 'Ann'],
])('writes %o as a name', (person, name) => {
  expect(formatFullName(person)).toBe(name);
});

test('truncates a text by words, and adds an ellipsis only when words were cut', () => {
  expect(truncateWords('one two three', 2)).toBe('one two...');
  expect(truncateWords('one two three', 3)).toBe('one two three');
  // A count of 0 means no limit, so the text comes back whole.
  expect(truncateWords('one two three', 0)).toBe('one two three');
});

test('hashes within 28 bits', () => {
  // "a" gives 97, then "b" gives 97 * 31 + 98 = 3105, which the 28-bit mask leaves unchanged.
  expect(hashString('ab')).toBe(97 * 31 + 98);
  const long = hashString('a tour number that is far too long');
  expect(long).toBeGreaterThanOrEqual(0);
  expect(long).toBeLessThan(2 ** 28);
});
