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
import { toDateTime } from '~/core/helpers/dates';
import { messages } from '~/messages/messages';
import { cruise } from '~/state/cruise';
import { NO_ENTRIES } from '~/state/empty';
import { shipDate } from '~/state/ship';
import type { RootState } from '~/state/types/root';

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

const departureOf = ({ path }: TicketState) => path?.split('/').at(-1);

/** A tour is stored under the day of its first departure, so only the departure itself tells its day. */
const tourDay = (id: string, state: RootState) =>
  Object.values(cruise(state)?.allCruiseShorex ?? NO_ENTRIES).findLast(tours => tours[id])?.[id]?.departure
    .dateDprt;

const bookedDay = (type: string, ticket: TicketState, state: RootState) => {
  if (type === RESERVATION_TICKET_DINING) return ticket.request?.date;
  return type === RESERVATION_TICKET_EXCURSIONS ? tourDay(departureOf(ticket) ?? '', state) : undefined;
};

/** Whether a table or a tour was for an earlier day. An unknown day is taken for one to come. */
export const isBookedDayOver = (type: string, ticket: TicketState, state: RootState) => {
  const today = shipDate(state);
  return today !== null && toDateTime(bookedDay(type, ticket, state) ?? '').startOf('day') < today;
};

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
      const departureID = departureOf(state);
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
