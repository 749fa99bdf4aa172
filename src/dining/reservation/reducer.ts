/*
 * Keeps the choices made in the form, the errors to show, and the last submission with its
 * outcome. Starting a reservation stores the action's fields without its type and resets the
 * choices, but leaves the errors. Later actions merge the outcome into that submission, and a
 * failure also appends a message made from its error. Clearing with an error removes the entries
 * with its id, while clearing without one empties both errors and choices.
 */
import { createReducer } from '@reduxjs/toolkit';
import { applicationStart } from '~/core/actions/app';
import {
  clearLastReservationSubmission,
  diningClearErrors,
  diningReservationClear,
  diningReservationError,
  diningReservationFailure,
  diningReservationSelections,
  diningReservationSuccessOffShip,
  diningReservationSuccessOnShip,
  startDiningReservation,
} from '~/core/actions/dining';
import { makeReservationPending } from '~/core/actions/tickets';
import { RESERVATION_TICKET_DINING } from '~/core/constants/reservations';
import type { ReservationError } from '~/core/helpers/reservationErrors';
import type { DiningSelections, DiningState, DiningSubmission } from '~/state/types/dining';
import { getDiningErrorMessage } from './bookingErrors';

/**
 * Shared by the initial state and the resets, so it must not be changed in place; the handlers
 * return new objects.
 */
const noSelections: DiningSelections = { guests: {}, itineraryIndex: 0, timeIndex: 0 };
/**
 * The last submission is undefined until the first one starts, and null once it has been cleared.
 */
const initialState: DiningState = { selections: noSelections, errors: [] };

/**
 * Fields the outcome does not name survive: `{ pending: true }` and then `{ succeeded: true,
 * pending: false }` leave the guests and time as submitted. Spreading null or undefined adds
 * nothing, so an outcome that arrives after a clear is stored on its own.
 */
const withOutcome = (state: DiningState, outcome: DiningSubmission): DiningState => ({
  ...state,
  lastReservationSubmission: { ...state.lastReservationSubmission, ...outcome },
});

/** Follows a reservation from the form until the ship has confirmed or refused it. */
export const dining = createReducer<DiningState>(initialState, builder =>
  builder
    .addCase(applicationStart, () => initialState)
    .addCase(startDiningReservation, (state, { type: _type, ...submission }) => ({
      ...state,
      selections: noSelections,
      lastReservationSubmission: submission,
    }))
    .addCase(diningReservationSelections, (state, { data }) => ({
      ...state,
      selections: { ...state.selections, ...data },
    }))
    .addCase(diningReservationError, (state, { error }) =>
      state.errors.includes(error) ? state : { ...state, errors: [...state.errors, error] },
    )
    .addCase(diningReservationClear, (state, { error }) =>
      error
        ? { ...state, errors: state.errors.filter(({ id }) => id !== error.id) }
        : { ...state, errors: [], selections: noSelections },
    )
    .addCase(diningClearErrors, state => ({ ...state, errors: [] }))
    .addCase(clearLastReservationSubmission, state => ({ ...state, lastReservationSubmission: null }))
    .addCase(makeReservationPending, (state, { reservationTicket }) =>
      reservationTicket.type === RESERVATION_TICKET_DINING ? withOutcome(state, { pending: true }) : state,
    )
    .addCase(diningReservationSuccessOnShip, (state, { mealPeriod }) =>
      withOutcome(state, { succeeded: true, pending: false, mealPeriod }),
    )
    .addCase(diningReservationSuccessOffShip, (state, { mealPeriod, restaurantCode }) =>
      withOutcome(state, { pending: false, mealPeriod, restaurantCode }),
    )
    .addCase(diningReservationFailure, (state, { error }) => ({
      ...withOutcome(state, { succeeded: false, pending: false }),
      errors: [...state.errors, getDiningErrorMessage(error as ReservationError)],
    })),
);
