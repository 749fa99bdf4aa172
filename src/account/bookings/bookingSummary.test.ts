/*
 * Checks the date range and the ship's name that the booking cards show.
 */
import { expect, test } from 'vitest';
import { getBookingSummary } from './bookingSummary';

// The rows cover a change of month, a shared month, a change of year, a missing end and an end
// before the start, which gives no text.
test.each([
  ['20240128', '20240204', 'Jan 28–Feb 4, 2024'],
  ['20240303', '20240310', 'Mar 3–10, 2024'],
  ['20241230', '20250106', 'Dec 30, 2024–Jan 6, 2025'],
  ['20240303', undefined, 'Mar 3, 2024'],
  ['20240303', '20240101', ''],
])('a voyage from %s to %s reads %s', (sailDate, disembarkationDate, date) => {
  expect(getBookingSummary({ sailDate, disembarkationDate }).date).toBe(date);
});

test('names the ship from its code when the booking does not', () => {
  expect(getBookingSummary({ shipCode: 'av' }).shipName).toBe('ms Averyn');
  expect(getBookingSummary({ shipCode: 'av', shipName: 'Old Averyn' }).shipName).toBe('Old Averyn');
});
