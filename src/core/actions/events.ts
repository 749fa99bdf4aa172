import { createAction } from '@reduxjs/toolkit';
import type { ShipEvent, TicketedDiningEvent } from '~/state/types/events';
import type { EventItem } from '~/state/types/schedule';
import { defineAction, withError } from './define';
import { ACTION_TYPES } from './types';

/** Every event of the ship's programme. */
export const startRefreshEvents = defineAction(
  ACTION_TYPES.START_REFRESH_ALL_EVENTS,
  ({ force }: { force?: boolean } = {}) => ({ force }),
);
export const refreshAllEventsSuccess = defineAction(
  ACTION_TYPES.REFRESH_ALL_EVENTS_SUCCESS,
  (events: readonly (ShipEvent | TicketedDiningEvent)[]) => ({ events }),
);
export const refreshEventsSuccess = createAction<readonly ShipEvent[]>(
  'eventActivities/refreshEventsSuccess',
);
export const refreshAllEventsFailure = defineAction(ACTION_TYPES.REFRESH_ALL_EVENTS_FAILURE, withError);

/** An event goes into the guest's own plan. */
export const addUserEvent = defineAction(
  ACTION_TYPES.ADD_USER_EVENT,
  ({ event, force }: { event?: ShipEvent; force?: boolean }) => ({ eventId: event?.id, force }),
);
export const updateUserEventAdd = defineAction(
  ACTION_TYPES.UPDATE_USER_EVENT_ADD,
  (payload: Partial<EventItem>) => ({ payload }),
);
export const addEventFailure = defineAction(ACTION_TYPES.ADD_EVENT_FAILURE, withError);

/** An entry of the guest's plan, which has an id of its own beside that of its event. */
interface PlannedEvent {
  id?: string | number;
  event?: { id?: string };
}
const withBothIds = ({ event, id }: PlannedEvent) => ({ eventId: event?.id, userEventId: id });

export const updateUserEvent = defineAction(ACTION_TYPES.UPDATE_USER_EVENT, withBothIds);
export const removeUserEvent = defineAction(ACTION_TYPES.REMOVE_USER_EVENT, withBothIds);
export const updateUserEventRemove = defineAction(
  ACTION_TYPES.UPDATE_USER_EVENT_REMOVE,
  (eventId: string) => ({ eventId }),
);
export const removeEventFailure = defineAction(ACTION_TYPES.REMOVE_EVENT_FAILURE, withError);

/** Dining events that are sold by ticket. */
export const reserveXDiningEvent = createAction<{
  eventId: string;
  guestInfo: readonly unknown[];
  partySize: number;
  wheelchairs?: number;
}>('events/reserveXDiningEvent');
export const cancelXDiningEvent = createAction<{ bookingId: string | number }>('events/cancelXDiningEvent');
