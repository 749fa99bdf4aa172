import { messages } from '~/messages/messages';

/** The messages for the excursion system's error codes, whichever server returns them. */
export const SHOREX_ERROR_MESSAGES = {
  11100: messages.excursionBookingNoSpaceLeft,
  11102: messages.excursionBookingNoSpaceLeft,
  11104: messages.excursionBookingNoSpaceLeft,
  11200: messages.excursionBookingTooClose,
  11201: messages.excursionAlreadyBooked,
  11300: messages.excursionBookingNotCompleted,
  11301: messages.excursionBookingNotCompleted,
};
