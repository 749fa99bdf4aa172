import type { UserEventIds } from '~/core/actions/events';
import { RESERVATION_TICKET_MYEVENTS } from '~/core/constants/reservations';
import { isRecord } from '~/core/helpers/records';
import { userInfoPrincipal, userTickets } from '../account/account';
import { isOnShipNetwork } from '../app';
import { createSelector } from '../createSelector';
import { userFeatureState } from '../featureState';
import type { RootState } from '../types/root';
import { userEvents } from './schedule';

const plannedEvents = createSelector(
  [userEvents],
  (items): ReadonlyMap<string, UserEventIds> =>
    new Map(
      items.flatMap(({ id: userEventId, event }) =>
        userEventId && event?.id ? [[event.id, { eventId: event.id, userEventId }]] : [],
      ),
    ),
);

/** The ids of the guest's entry for a ship event, on whatever day it was planned. */
export const plannedEventOf = (state: RootState, eventId: string | undefined) =>
  plannedEvents(state).get(eventId ?? '');

/** The ids of the ship events whose add waits on a reservation ticket. */
const pendingEventIds = createSelector(
  [userTickets],
  (tickets = []): ReadonlySet<unknown> =>
    new Set(
      tickets.flatMap(({ type, request }) =>
        type === RESERVATION_TICKET_MYEVENTS && isRecord(request) ? [request.eventId] : [],
      ),
    ),
);

/**
 * Whether the add of this event waits for the ship's decision. Tickets are not polled on board, so there the guest can
 * add the event again, and the ship answers at once.
 */
export const isAddPending = (state: RootState, eventId: string | undefined) =>
  !isOnShipNetwork(state) && pendingEventIds(state).has(eventId);

/** On board, a guest whom the ship does not know is asked to sign in or to add a booking before adding an event. */
export const isUnknownAboard = (state: RootState) =>
  ['ON_SHIP_UNAUTH', 'ON_SHIP_NO_MATCH'].includes(userFeatureState(state));

/** Ashore, a guest without a principal can neither add an event nor do anything about it. */
export const offersAddButton = (state: RootState) =>
  Boolean(userInfoPrincipal(state)) || isUnknownAboard(state);
