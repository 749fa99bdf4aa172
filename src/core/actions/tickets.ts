import type { ReservationTicket } from '~/state/types/account';
import { defineAction } from './define';
import { ACTION_TYPES } from './types';

/** What a ticket brings once the ship has decided: the day of the guest's schedule as it is now. */
export interface TicketOutcome {
  ticketId?: string;
  responseStatus?: unknown;
  userScheduleForDay?: unknown;
}

/** A booking made through the cloud waits for the ship; its ticket is asked until it is decided. */
export const makeReservationPending = defineAction(
  ACTION_TYPES.MAKE_RESERVATION_PENDING,
  ({ reservationTicket }: { reservationTicket: ReservationTicket }) => ({ reservationTicket }),
);
export const checkPendingReservation = defineAction(
  ACTION_TYPES.CHECK_PENDING_RESERVATION,
  (reservationTicket: ReservationTicket) => ({ reservationTicket }),
);

export const eventReservationSuccess = defineAction(
  ACTION_TYPES.EVENT_RESERVATION_SUCCESS,
  (ticketId: string, userScheduleForDay: unknown) => ({ ticketId, userScheduleForDay }),
);
export const eventReservationFailure = defineAction(
  ACTION_TYPES.EVENT_RESERVATION_FAILURE,
  (ticketId: string) => ({ ticketId }),
);
