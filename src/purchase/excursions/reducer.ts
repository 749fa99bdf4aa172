import { type Action, createReducer } from '@reduxjs/toolkit';
import { startVoyageDay } from '~/core/actions/schedule';
import {
  fetchShorexByDateRangeSuccess,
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
import { makeReservationPending, reservationExpired } from '~/core/actions/tickets';
import { RESERVATION_TICKET_EXCURSIONS } from '~/core/constants/reservations';
import type { ReservationError } from '~/core/helpers/reservationErrors';
import type { PendingShorexReservation, ServerTour, ShorexByDate, ShorexState } from '~/state/types/shorex';
import { getShorexErrorMessage } from './bookingErrors';
import { normaliseShorexTours } from './normaliseShorexTours';

/** Every tour that has been loaded, by ISO date and departure id. */
export const allCruiseShorex = (days: ShorexByDate = {}, action: Action): ShorexByDate => {
  if (refreshShorexSuccess.match(action)) return withDays(days, normaliseShorexTours(action.payload));
  // The asked day is emptied first, and counts as loaded even if it stays empty.
  if (refreshShorexByDateSuccess.match(action))
    return withDays(days, withTours({ ...days, [action.date]: {} }, action.shorex));
  return fetchShorexByDateRangeSuccess.match(action) ? withDays(days, withTours(days, action.payload)) : days;
};

/** Adds the tours to their days, whose other departures stay. */
const withTours = (days: ShorexByDate, tours: readonly ServerTour[]): ShorexByDate => {
  const loaded = Object.entries(normaliseShorexTours(tours));
  return { ...days, ...Object.fromEntries(loaded.map(([date, day]) => [date, { ...days[date], ...day }])) };
};

/**
 * Replaces only the days that differ. Most refreshes bring what is stored already, and a new record would render
 * every card again and serialise the whole voyage for the local storage.
 */
const withDays = (days: ShorexByDate, loaded: ShorexByDate): ShorexByDate => {
  const changed = Object.entries(loaded).filter(
    ([date, day]) => day !== days[date] && JSON.stringify(day) !== JSON.stringify(days[date]),
  );
  return changed.length > 0 ? { ...days, ...Object.fromEntries(changed) } : days;
};

type Reservations = ShorexState['reservations'];

const withOutcome = (state: Reservations, outcome: PendingShorexReservation): Reservations => ({
  ...state,
  pendingReservation: state.pendingReservation && { ...state.pendingReservation, ...outcome },
});

/** The ticket of an earlier booking may be decided while the guest makes the next one. */
const isAboutAnother = (
  { pendingReservation: own }: Reservations,
  { departureID, ticketId }: Pick<PendingShorexReservation, 'departureID' | 'ticketId'>,
) =>
  (departureID !== undefined && String(departureID) !== String(own?.departureID)) ||
  (ticketId !== undefined && ticketId !== own?.ticketId);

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
        ? withOutcome(state, { pending: true, ticketId: reservationTicket.id })
        : state,
    )
    .addCase(shorexReservationSuccessOnShip, (state, outcome) =>
      isAboutAnother(state, outcome) ? state : withOutcome(state, { pending: false, success: true }),
    )
    .addCase(shorexReservationSuccessOffShip, (state, outcome) =>
      isAboutAnother(state, outcome) ? state : withOutcome(state, { pending: false }),
    )
    .addCase(shorexReservationFailure, (state, failure) => ({
      ...state,
      errors: [getShorexErrorMessage(failure.error as ReservationError)],
      pendingReservation: isAboutAnother(state, failure) ? state.pendingReservation : null,
    }))
    .addCase(reservationExpired, (state, outcome) =>
      isAboutAnother(state, outcome) ? state : { ...state, pendingReservation: null },
    )
    .addCase(refreshShorexFailureAction, state => ({ ...state, refreshError: true }))
    .addCase(refreshShorexByDateSuccess, state => ({ ...state, refreshError: false }))
    .addCase(refreshShorexSuccess, state => ({ ...state, refreshError: false })),
);

/** The day that the excursions show, counted from today. */
export const selectedIndex = createReducer<ShorexState['selectedIndex']>(0, builder =>
  builder.addCase(setSelectedShorexIndex, (_state, { index }) => index).addCase(startVoyageDay, () => 0),
);
