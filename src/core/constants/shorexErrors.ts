import { messages } from '~/messages/messages';

/** What the codes of the excursion system mean, whoever passes them on. */
export const SHOREX_ERROR_MESSAGES = {
  11100: messages.excursionBookingNoSpaceLeft,
  11102: messages.excursionBookingNoSpaceLeft,
  11104: messages.excursionBookingNoSpaceLeft,
  11200: messages.excursionBookingTooClose,
  11201: messages.excursionAlreadyBooked,
  11300: messages.excursionBookingNotCompleted,
  11301: messages.excursionBookingNotCompleted,
};
