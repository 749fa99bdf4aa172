import { createErrorReader } from '~/core/helpers/reservationErrors';
import { lookupTable } from '~/data/lookupTable';
import { messages } from '~/messages/messages';

/** What the guest reads when the ship refuses an excursion. */
export const getShorexErrorMessage = createErrorReader(
  lookupTable({
    11100: messages.excursionBookingNoSpaceLeft,
    11102: messages.excursionBookingNoSpaceLeft,
    11104: messages.excursionBookingNoSpaceLeft,
    11200: messages.excursionBookingTooClose,
    11201: messages.excursionAlreadyBooked,
    11300: messages.excursionBookingNotCompleted,
    11301: messages.excursionBookingNotCompleted,
  }),
  messages.excursionBookingGenericError,
);
