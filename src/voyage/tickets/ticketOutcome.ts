import { diningReservationFailure, diningReservationSuccessOffShip } from '~/core/actions/dining';
import { epicError } from '~/core/actions/errors';
import { bookingFailed } from '~/core/actions/schedule';
import { shorexReservationFailure, shorexReservationSuccessOffShip } from '~/core/actions/shorex';
import {
  type checkPendingReservation,
  eventReservationFailure,
  eventReservationSuccess,
} from '~/core/actions/tickets';
import { openErrorToast, openSuccessToast } from '~/core/actions/toasts';
import {
  RESERVATION_STATUS_CONFIRMED,
  RESERVATION_TICKET_DINING,
  RESERVATION_TICKET_EXCURSIONS,
  RESERVATION_TICKET_MYEVENTS,
} from '~/core/constants/reservations';
import type { AppAction } from '~/core/epics/types';
import { messages } from '~/messages/messages';

type ConfirmedTable = Parameters<typeof diningReservationSuccessOffShip>[0];

/** What the cloud knows about a ticket. */
export interface TicketState {
  status?: string;
  responseStatus?: { requestStatus?: string };
  /** The booking request as the cloud recorded it. */
  request?: Pick<ConfirmedTable, 'date' | 'mealPeriod' | 'time'> & {
    restaurant?: string;
    transactionId?: string | number;
  };
  /** The ship's reply to the booking. */
  response?: Pick<ConfirmedTable, 'reservationID'>;
  userList?: ConfirmedTable['selectedGuests'];
  /** The path of the booking request. For an excursion it ends with the departure id. */
  path?: string;
  userScheduleForDay?: unknown;
}

/** Turns a decided ticket into the actions that a booking on board would have ended with. */
export const ticketOutcome = (
  action: ReturnType<typeof checkPendingReservation>,
  state: TicketState,
): AppAction[] => {
  const { id: ticketId, type } = action.reservationTicket;
  const { request, response, responseStatus, userScheduleForDay } = state;
  const isConfirmed = responseStatus?.requestStatus === RESERVATION_STATUS_CONFIRMED;
  const outcome = { responseStatus, ticketId, userScheduleForDay };
  const error = { data: { ...response }, status: responseStatus };
  const report = (subject: string, details: object) =>
    epicError(`checkReservationTicket - ${subject}`, { action, response: state, ticketId, ...details });

  switch (type) {
    case RESERVATION_TICKET_DINING: {
      const restaurantCode = request?.restaurant;
      return isConfirmed
        ? [
            diningReservationSuccessOffShip({
              ...outcome,
              date: request?.date,
              mealPeriod: request?.mealPeriod,
              reservationID: response?.reservationID,
              restaurantCode,
              selectedGuests: state.userList,
              time: request?.time,
            }),
          ]
        : [
            report('dining', { error, restaurantCode }),
            diningReservationFailure({ error, restaurantCode, ticketId }),
            bookingFailed(),
          ];
    }
    case RESERVATION_TICKET_EXCURSIONS: {
      const departureID = state.path?.split('/').at(-1);
      return isConfirmed
        ? [
            shorexReservationSuccessOffShip({
              ...outcome,
              departureID,
              reservationID: request?.transactionId,
            }),
          ]
        : [
            report('shorex', { error, departureID }),
            shorexReservationFailure({ departureID, error, response: state, ticketId }),
            bookingFailed(),
          ];
    }
    case RESERVATION_TICKET_MYEVENTS:
      return isConfirmed
        ? [
            eventReservationSuccess(ticketId, userScheduleForDay),
            openSuccessToast(messages.addedToMyItinerary),
          ]
        : [
            report('events', { error }),
            eventReservationFailure(ticketId),
            openErrorToast(messages.errorAddingToMyItinerary),
            bookingFailed(),
          ];
    default:
      return [report('unexpected event type', {})];
  }
};
