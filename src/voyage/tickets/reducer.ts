import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { diningReservationFailure, diningReservationSuccessOffShip } from '~/core/actions/dining';
import { shorexReservationFailure, shorexReservationSuccessOffShip } from '~/core/actions/shorex';
import {
  eventReservationFailure,
  eventReservationSuccess,
  makeReservationPending,
  reservationExpired,
} from '~/core/actions/tickets';
import type { ReservationTicket } from '~/state/types/account';

const endsTicket = isAnyOf(
  diningReservationSuccessOffShip,
  diningReservationFailure,
  shorexReservationSuccessOffShip,
  shorexReservationFailure,
  eventReservationSuccess,
  eventReservationFailure,
  reservationExpired,
);

/** Bookings made through the cloud that the ship has yet to decide. */
export const tickets = createReducer<readonly ReservationTicket[]>([], builder =>
  builder
    .addCase(makeReservationPending, (state, { reservationTicket }) =>
      state.some(({ id }) => id === reservationTicket.id) ? state : [...state, reservationTicket],
    )
    .addMatcher(endsTicket, (state, { ticketId }) => state.filter(({ id }) => id !== ticketId)),
);
