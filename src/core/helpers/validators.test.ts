/*
 * Runs each validator over values it must accept and values it must reject, all from one table.
 */
import { expect, test } from 'vitest';
import { hasNoDigits, isNotBlank, isValidEmail, isValidPhoneNumber } from './validators';

test.each([
  [isNotBlank, ['a', ' a '], ['', ' \t']],
  [isValidEmail, ['ann.lee+ship@example.co.uk'], ['ann', 'ann@example', 'ann lee@example.com']],
  [hasNoDigits, ['Saint John'], ['', ' ', 'Block 5']],
  [
    isValidPhoneNumber,
    [' 2065550 ', '0123456', '+4912345678', '(206) 555-0100', '+1 250.555.0188'],
    ['0012345', '123 45', '12345678901234', '206+5550100', '1e7'],
  ],
] as const)('%o', (isValid, valid, invalid) => {
  // Collecting the misjudged values, rather than asserting one by one, makes a failure list
  // exactly those values.
  expect(valid.filter(value => !isValid(value))).toEqual([]);
  expect([...invalid, undefined, null].filter(value => isValid(value))).toEqual([]);
});
