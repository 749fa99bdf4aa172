import type { ReservationTicket } from '~/state/types/account';
import { defineAction } from './define';
import { ACTION_TYPES } from './types';

/** The result of a decided ticket: the updated day of the guest's schedule. */
export interface TicketOutcome {
  ticketId?: string;
  responseStatus?: unknown;
  userScheduleForDay?: unknown;
}

/** A booking made through the cloud waits for the ship. Its ticket is polled until the ship has decided. */
export const makeReservationPending = defineAction(
  ACTION_TYPES.MAKE_RESERVATION_PENDING,
  ({ reservationTicket }: { reservationTicket: ReservationTicket }) => ({ reservationTicket }),
);
export const checkPendingReservation = defineAction(
  ACTION_TYPES.CHECK_PENDING_RESERVATION,
  (reservationTicket: ReservationTicket) => ({ reservationTicket }),
);
/** The booked day has passed before the app has heard of the decision. */
export const reservationExpired = defineAction('tickets/reservationExpired', (ticketId: string) => ({
  ticketId,
}));

export const eventReservationSuccess = defineAction(
  ACTION_TYPES.EVENT_RESERVATION_SUCCESS,
  (ticketId: string, userScheduleForDay: unknown) => ({ ticketId, userScheduleForDay }),
);
export const eventReservationFailure = defineAction(
  ACTION_TYPES.EVENT_RESERVATION_FAILURE,
  (ticketId: string) => ({ ticketId }),
);
