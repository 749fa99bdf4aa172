import type { LookupTable } from '~/data/lookupTable';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';

/** Why a reservation was not made: the failed request, or what the ship said about it later. */
export interface ReservationError {
  /** Absent when no answer came. */
  status?: unknown;
  data?: { secondaryStatusCode?: string | number } | null;
}

/** Creates a function that maps one reservation system's error codes to messages. `otherwise` is the fallback. */
export const createErrorReader =
  (messagesByCode: LookupTable<Message>, otherwise: Message) =>
  ({ status, data }: ReservationError): Message => {
    if (!status) return messages.submissionError;
    const code = String(data?.secondaryStatusCode);
    if (status === 403) return code === 'PORTA-9001' ? messages.pinLock : otherwise;
    return messagesByCode[code] ?? otherwise;
  };
