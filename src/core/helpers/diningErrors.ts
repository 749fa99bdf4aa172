/*
 * Chooses the message for a failed dining request, first by its HTTP status and then by the
 * reservation system's own code.
 */
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';

/** What the reservation system refuses, by its own codes. */
const MESSAGES_BY_CODE: Readonly<Record<string, Message>> = {
  10400: messages.diningTooYoungError,
  30000: messages.diningTimegapInPastError,
  30001: messages.diningMealSlotFullError,
  30100: messages.diningReservationNotAvailableError,
};

export interface RequestError {
  /** Absent when no answer came. */
  status?: number;
  data?: { secondaryStatusCode?: string | number } | null;
}

export const getDiningErrorMessage = ({ status, data }: RequestError): Message => {
  if (!status) return messages.submissionError;
  // The code may come as a number or as text; a missing one becomes "undefined", which has no
  // entry and so ends in the generic message.
  const code = String(data?.secondaryStatusCode);
  // This comes before the table, so a 403 with code 10400 still gives the generic message.
  if (status === 403) return code === 'PORTA-9001' ? messages.pinLock : messages.diningBookingGenericError;
  return MESSAGES_BY_CODE[code] ?? messages.diningBookingGenericError;
};
