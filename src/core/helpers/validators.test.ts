import { expect, test } from 'vitest';
import {
  hasNoDigits,
  isAfterToday,
  isAlphanumeric,
  isBeforeToday,
  isDigitsOnly,
  isNotBlank,
  isValidEmail,
  isValidNameText,
  isValidPhoneNumber,
} from './validators';

const today = new Date();
const isoDate = (daysFromToday: number) => {
  const date = new Date(today.getFullYear(), today.getMonth(), today.getDate() + daysFromToday, 12);
  return date.toISOString().slice(0, 10);
};

test.each([
  [isNotBlank, ['a', ' a '], ['', ' \t']],
  [isValidEmail, ['ann.lee+ship@example.co.uk'], ['ann', 'ann@example', 'ann lee@example.com']],
  [
    isValidNameText,
    ['Ann', "O'Neill", 'O’Neill', 'José María', 'Müller-Lüdenscheidt', 'Jr.', 'Зоя', '山田 花子', '-Ann'],
    ['', ' ', 'Ann-', 'Ann ', 'Ann!', 'Ann@home'],
  ],
  [isDigitsOnly, ['0123'], ['', ' 1', '1a', '1.5']],
  [hasNoDigits, ['Saint John'], ['', ' ', 'Block 5']],
  [isAlphanumeric, ['AB12'], ['', 'AB 12', 'É']],
  [
    isValidPhoneNumber,
    [' 2065550 ', '0123456', '+4912345678'],
    ['0012345', '12345', '12345678901234', '(206) 555-0100', '1e7'],
  ],
  [isAfterToday, [isoDate(1)], [isoDate(0), isoDate(-1), 'soon']],
  [isBeforeToday, [isoDate(-1)], [isoDate(0), isoDate(1), 'soon']],
] as const)('%o', (isValid, valid, invalid) => {
  expect(valid.filter(value => !isValid(value))).toEqual([]);
  expect([...invalid, undefined, null].filter(value => isValid(value))).toEqual([]);
});

test('a long unfinished name is refused at once', () => {
  const start = performance.now();
  expect(isValidNameText(`${'Anna-'.repeat(5000)}!`)).toBe(false);
  expect(performance.now() - start).toBeLessThan(100);
});
