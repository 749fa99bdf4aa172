import { SHOREX_ERROR_MESSAGES } from '~/core/constants/shorexErrors';
import { createErrorReader } from '~/core/helpers/reservationErrors';
import { lookupTable } from '~/data/lookupTable';
import { messages } from '~/messages/messages';

/** What the guest reads when the ship refuses an excursion. */
export const getShorexErrorMessage = createErrorReader(
  lookupTable(SHOREX_ERROR_MESSAGES),
  messages.excursionBookingGenericError,
);
