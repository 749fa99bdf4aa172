import { createErrorReader } from '~/core/helpers/reservationErrors';
import { lookupTable } from '~/data/lookupTable';
import { messages } from '~/messages/messages';

/** What the guest reads when a restaurant refuses a reservation. */
export const getDiningErrorMessage = createErrorReader(
  lookupTable({
    10400: messages.diningTooYoungError,
    30000: messages.diningTimegapInPastError,
    30001: messages.diningMealSlotFullError,
    30100: messages.diningReservationNotAvailableError,
  }),
  messages.diningBookingGenericError,
);
