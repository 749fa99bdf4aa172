/*
 * Checks the dress code texts, including days without a code or with one that is unknown.
 */
import { expect, test } from 'vitest';
import { getDressCodeText } from './dressCodes';

// A missing day and an empty code both count as casual, but an unknown code gives no text.
test.each([
  [undefined, 'Smart Casual'],
  [{ dresscode: '' }, 'Smart Casual'],
  [{ dresscode: 'FORMAL' }, 'Gala Attire'],
  [{ dresscode: 'MANUAL', manual: 'Something orange' }, 'Something orange'],
  [{ dresscode: 'MANUAL' }, ''],
  [{ dresscode: 'PYJAMAS' }, ''],
])('%o reads "%s"', (day, text) => {
  expect(getDressCodeText(day)).toBe(text);
});
