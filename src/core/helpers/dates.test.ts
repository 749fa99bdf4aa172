/*
 * Checks that dates are parsed in UTC and that ISO dates split into their parts.
 */
import { expect, test } from 'vitest';
import { isoDateParts, parseDateUtc, parseIsoUtc } from './dates';

// A time without an offset is taken as UTC, while one with an offset is converted: 10:00 at +02:00
// becomes 08:00.
test.each([
  [parseDateUtc('20240131'), '2024-01-31T00:00:00.000Z'],
  [parseDateUtc('2024-01-31 10:20:30', 'yyyy-MM-dd hh:mm:ss'), '2024-01-31T10:20:30.000Z'],
  [parseIsoUtc('2024-01-31T10:00:00'), '2024-01-31T10:00:00.000Z'],
  [parseIsoUtc('2024-01-31T10:00:00+02:00'), '2024-01-31T08:00:00.000Z'],
])('parses a date-time in UTC, whatever its format (%#)', (moment, iso) => {
  expect(moment.toISO()).toBe(iso);
});

test('splits a date into its parts', () => {
  // The parts stay text, with their leading zeros.
  expect(isoDateParts('2024-03-05')).toEqual(['2024', '03', '05']);
  expect(isoDateParts('tomorrow')).toEqual([]);
});
