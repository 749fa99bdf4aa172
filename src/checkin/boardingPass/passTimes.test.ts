/*
 * Checks that dates and times are shown in UTC, also across a day boundary, and that unreadable or
 * missing ones give empty text.
 */
import { expect, test } from 'vitest';
import { passDate, passTime } from './passTimes';

test.each([
  ['2025-05-01T11:30:00', 'May 1, 2025 11:30 AM'],
  ['2025-05-01T01:30:00+02:00', 'Apr 30, 2025 11:30 PM'],
  [0, 'Jan 1, 1970 12:00 AM'],
  ['0', 'Jan 1, 1970 12:00 AM'],
  ['soon', ' '],
  [undefined, ' '],
])('a pass shows %s in UTC', (moment, shown) => {
  // The time may contain a special space before AM or PM, so each kind of whitespace is made a
  // plain one.
  expect(`${passDate(moment)} ${passTime(moment)}`.replace(/\s/g, ' ')).toBe(shown);
});
