/*
 * Checks which message the guest gets for a failed reservation, from an error without details to
 * one with a listed code.
 */
import { expect, test } from 'vitest';
import { messages } from '~/messages/messages';
import { getDiningErrorMessage } from './bookingErrors';

// Code 30001 comes with two statuses because it brings out its own message with 409 but not with
// 403. Code 30100 is given as a number to show that strings and numbers are both recognised.
test.each([
  [{}, messages.submissionError],
  [{ status: 403, data: { secondaryStatusCode: 'PORTA-9001' } }, messages.pinLock],
  [{ status: 403, data: { secondaryStatusCode: '30001' } }, messages.diningBookingGenericError],
  [{ status: 409, data: { secondaryStatusCode: '30001' } }, messages.diningMealSlotFullError],
  [{ status: 409, data: { secondaryStatusCode: 30100 } }, messages.diningReservationNotAvailableError],
  [{ status: 500 }, messages.diningBookingGenericError],
])('explains %o', (error, message) => {
  expect(getDiningErrorMessage(error)).toBe(message);
});
