/*
 * Checks which rules a password breaks, in the order of `RULES`. A missing password counts as
 * empty, which breaks neither `max`, `not` nor `spaces`.
 */
import { expect, test } from 'vitest';
import { getPasswordErrors } from './password';

test.each([
  ['Sailing7!', []],
  ['Password7!', ['not']],
  ['abc', ['min', 'uppercase', 'digits', 'has']],
  ['Sailing7!Sailing', ['max']],
  ['Sail ing7!', ['spaces']],
  ['SAILING7!', ['lowercase']],
  [undefined, ['min', 'uppercase', 'lowercase', 'digits', 'has']],
])('%s breaks the rules %o', (password, errors) => {
  expect(getPasswordErrors(password)).toEqual(errors);
});
