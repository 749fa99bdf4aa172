/*
 * Runs each field check against values it must accept and values it must refuse, with the date
 * held still, and sets a time limit for the name check.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { isAfterToday, isAlphanumeric, isBeforeToday, isDigitsOnly, isValidNameText } from './validators';

// Half past eleven in the evening of 4 March, local time, as months count from 0. In a zone west
// of UTC it is then already 5 March in UTC, so a check by the UTC date would fail. Only `Date` is
// faked, which leaves `performance.now()` running for the last test.
beforeEach(() => void vi.useFakeTimers({ now: new Date(2024, 2, 4, 23, 30), toFake: ['Date'] }));

test.each([
  [
    isValidNameText,
    [
      'Ann',
      "O'Neill",
      'O’Neill',
      'José María',
      'Müller-Lüdenscheidt',
      'Jr.',
      'Зоя',
      '山田 花子',
      '-Ann',
      'Ann ',
    ],
    ['', ' ', 'Ann-', 'Ann -', 'Ann!', 'Ann@home'],
  ],
  [isAfterToday, ['2024-03-05'], ['2024-03-04', '2024-03-03', 'soon']],
  [isAlphanumeric, ['AB12'], ['', 'AB 12', 'É']],
  [isBeforeToday, ['2024-03-03'], ['2024-03-04', '2024-03-05', 'soon']],
  [isDigitsOnly, ['0123'], ['', ' 1', '1a', '1.5']],
] as const)('%o', (isValid, valid, invalid) => {
  expect(valid.filter(value => !isValid(value))).toEqual([]);
  // Every check must also refuse a missing value.
  expect([...invalid, undefined, null].filter(value => isValid(value))).toEqual([]);
});

test('a long unfinished name is refused at once', () => {
  const start = performance.now();
  expect(isValidNameText(`${'Anna-'.repeat(5000)}!`)).toBe(false);
  expect(performance.now() - start).toBeLessThan(100);
});
