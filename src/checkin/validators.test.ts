import { expect, test } from 'vitest';
import { isAfterToday, isAlphanumeric, isBeforeToday, isDigitsOnly, isValidNameText } from './validators';

const today = new Date();
const isoDate = (daysFromToday: number) => {
  const date = new Date(today.getFullYear(), today.getMonth(), today.getDate() + daysFromToday, 12);
  return date.toISOString().slice(0, 10);
};

test.each([
  [
    isValidNameText,
    ['Ann', "O'Neill", 'O’Neill', 'José María', 'Müller-Lüdenscheidt', 'Jr.', 'Зоя', '山田 花子', '-Ann'],
    ['', ' ', 'Ann-', 'Ann ', 'Ann!', 'Ann@home'],
  ],
  [isAfterToday, [isoDate(1)], [isoDate(0), isoDate(-1), 'soon']],
  [isAlphanumeric, ['AB12'], ['', 'AB 12', 'É']],
  [isBeforeToday, [isoDate(-1)], [isoDate(0), isoDate(1), 'soon']],
  [isDigitsOnly, ['0123'], ['', ' 1', '1a', '1.5']],
] as const)('%o', (isValid, valid, invalid) => {
  expect(valid.filter(value => !isValid(value))).toEqual([]);
  expect([...invalid, undefined, null].filter(value => isValid(value))).toEqual([]);
});

test('a long unfinished name is refused at once', () => {
  const start = performance.now();
  expect(isValidNameText(`${'Anna-'.repeat(5000)}!`)).toBe(false);
  expect(performance.now() - start).toBeLessThan(100);
});
