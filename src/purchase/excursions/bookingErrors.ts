import type { RequestError } from '~/core/helpers/diningErrors';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';

const MESSAGES: ReadonlyMap<string | undefined, Message> = new Map([
  ['11100', messages.excursionBookingNoSpaceLeft],
  ['11102', messages.excursionBookingNoSpaceLeft],
  ['11104', messages.excursionBookingNoSpaceLeft],
  ['11200', messages.excursionBookingTooClose],
  ['11201', messages.excursionAlreadyBooked],
  ['11300', messages.excursionBookingNotCompleted],
  ['11301', messages.excursionBookingNotCompleted],
]);

/** What the guest reads when the ship refuses an excursion. */
export const getShorexErrorMessage = ({ status, data }: RequestError): Message => {
  const code = data?.secondaryStatusCode?.toString();
  if (!status) return messages.submissionError;
  if (status === 403) {
    return code === 'PORTA-9001' ? messages.pinLock : messages.excursionBookingGenericError;
  }
  return MESSAGES.get(code) ?? messages.excursionBookingGenericError;
};
