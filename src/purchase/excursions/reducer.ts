import { createReducer } from '@reduxjs/toolkit';
import {
  refreshShorexByDateSuccess,
  refreshShorexFailureAction,
  refreshShorexSuccess,
  setSelectedShorexIndex,
  shorexBookingClear,
  shorexClearErrors,
  shorexPendingClear,
  shorexReservationFailure,
  shorexReservationSuccessOffShip,
  shorexReservationSuccessOnShip,
  startShorexReservation,
} from '~/core/actions/shorex';
import { makeReservationPending } from '~/core/actions/tickets';
import { RESERVATION_TICKET_EXCURSIONS } from '~/core/constants/reservations';
import type { ReservationError } from '~/core/helpers/reservationErrors';
import type { PendingShorexReservation, ShorexState } from '~/state/types/shorex';
import { getShorexErrorMessage } from './bookingErrors';

type Reservations = ShorexState['reservations'];

const withOutcome = (state: Reservations, outcome: PendingShorexReservation): Reservations => ({
  ...state,
  pendingReservation: { ...state.pendingReservation, ...outcome },
});
const withoutErrors = (state: Reservations): Reservations => ({ ...state, errors: [] });

/** Follows the booking of an excursion until the ship has confirmed or refused it. */
export const reservations = createReducer<Reservations>({ errors: [], pendingReservation: null }, builder =>
  builder
    .addCase(shorexClearErrors, withoutErrors)
    .addCase(shorexBookingClear, withoutErrors)
    .addCase(shorexPendingClear, state => ({ ...state, pendingReservation: null }))
    .addCase(startShorexReservation, (state, { type: _type, ...pendingReservation }) => ({
      ...state,
      errors: [],
      pendingReservation,
    }))
    .addCase(makeReservationPending, (state, { reservationTicket }) =>
      reservationTicket.type === RESERVATION_TICKET_EXCURSIONS
        ? withOutcome(state, { pending: true })
        : state,
    )
    .addCase(shorexReservationSuccessOnShip, state => withOutcome(state, { pending: false, success: true }))
    .addCase(shorexReservationSuccessOffShip, state => withOutcome(state, { pending: false }))
    .addCase(shorexReservationFailure, (state, { error }) => ({
      ...state,
      errors: [getShorexErrorMessage(error as ReservationError)],
      pendingReservation: null,
    }))
    .addCase(refreshShorexFailureAction, state => ({ ...state, refreshError: true }))
    .addCase(refreshShorexByDateSuccess, state => ({ ...state, refreshError: false }))
    .addCase(refreshShorexSuccess, state => ({ ...state, refreshError: false })),
);

export const selectedIndex = createReducer<ShorexState['selectedIndex']>(0, builder =>
  builder.addCase(setSelectedShorexIndex, (_state, { index }) => index),
);
