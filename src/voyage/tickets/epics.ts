import { isAnyOf } from '@reduxjs/toolkit';
import { catchError, EMPTY, filter, groupBy, map, mergeMap, switchMap, timer } from 'rxjs';
import { applicationStart, updateNetworkState } from '~/core/actions/app';
import { checkPendingReservation, makeReservationPending, reservationExpired } from '~/core/actions/tickets';
import { path } from '~/core/api/path';
import { asClient } from '~/core/api/requests';
import { RESERVATION_STATUS_PENDING } from '~/core/constants/reservations';
import { TIME_CONSTANTS } from '~/core/constants/time';
import type { AppEpic } from '~/core/epics/types';
import { userTickets } from '~/state/account/account';
import { isOnCloud } from '~/state/app';
import { isBookedDayOver, type TicketState, ticketOutcome } from './ticketOutcome';

const startCheckingReservationTickets: AppEpic = (action$, state$) =>
  action$.pipe(
    filter(isAnyOf(applicationStart, updateNetworkState, makeReservationPending)),
    filter(() => isOnCloud(state$.value)),
    mergeMap(() => (userTickets(state$.value) ?? []).map(checkPendingReservation)),
  );

/** A reply without any status, such as the page of a Wi-Fi captive portal, is not a decision. */
const isDecided = (reply: TicketState | null): reply is TicketState =>
  Boolean(reply?.status || reply?.responseStatus) && reply?.status !== RESERVATION_STATUS_PENDING;

const TICKET_REQUEST = asClient('ship', { headers: { 'Content-Type': 'application/json' } });

/**
 * Polls a ticket until the ship has decided it. A new check replaces the running one, so each ticket has one cycle.
 * The cycle ends when the phone leaves the cloud or the ticket leaves the store, as it does at sign-out.
 */
const checkReservationTicket: AppEpic = (action$, state$, { getJson }) => {
  const isHeld = (ticketId: string) => Boolean(userTickets(state$.value)?.some(({ id }) => id === ticketId));

  const check = (action: ReturnType<typeof checkPendingReservation>) => {
    const { id, type } = action.reservationTicket;
    const again$ = timer(TIME_CONSTANTS.THIRTY_SECONDS_MS).pipe(map(() => action));
    return getJson<TicketState | null>(path`/ticket/v1.0.0/ticket/${id}`, TICKET_REQUEST).pipe(
      mergeMap(reply => {
        if (!isHeld(id)) return EMPTY;
        if (reply && isBookedDayOver(type, reply, state$.value)) return [reservationExpired(id)];
        return isDecided(reply) ? ticketOutcome(action, reply) : again$;
      }),
      catchError(() => again$),
    );
  };

  return action$.pipe(
    filter(checkPendingReservation.match),
    filter(({ reservationTicket }) => isOnCloud(state$.value) && isHeld(reservationTicket.id)),
    groupBy(({ reservationTicket }) => reservationTicket.id),
    mergeMap(sameTicket$ => sameTicket$.pipe(switchMap(check))),
  );
};

export const ticketEpics: readonly AppEpic[] = [startCheckingReservationTickets, checkReservationTicket];
