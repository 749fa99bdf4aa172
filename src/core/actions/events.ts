import { createAction } from '@reduxjs/toolkit';
import type { ShipEvent, TicketedDiningEvent } from '~/state/types/events';
import type { PartyMember } from '~/state/types/party';
import type { EventConfirmation } from '~/state/types/purchase';
import type { EventItem } from '~/state/types/schedule';
import { defineAction, withError } from './define';
import { ACTION_TYPES } from './types';

/** Every event of the ship's programme. */
export const startRefreshEvents = defineAction(
  ACTION_TYPES.START_REFRESH_ALL_EVENTS,
  ({ force }: { force?: boolean } = {}) => ({ force }),
);
/** Reads the programme again, without a loading state on the open screen. */
export const rereadEvents = createAction('events/reread', () => ({ payload: { force: true } }));
export const refreshAllEventsSuccess = defineAction(
  ACTION_TYPES.REFRESH_ALL_EVENTS_SUCCESS,
  (events: readonly (ShipEvent | TicketedDiningEvent)[]) => ({ events }),
);
export const refreshEventsSuccess = createAction<readonly ShipEvent[]>(
  'eventActivities/refreshEventsSuccess',
);
export const refreshAllEventsFailure = defineAction(ACTION_TYPES.REFRESH_ALL_EVENTS_FAILURE, withError);

/** Adds an event to the guest's itinerary. */
export const addUserEvent = defineAction(ACTION_TYPES.ADD_USER_EVENT, (eventId: string) => ({ eventId }));
export const updateUserEventAdd = defineAction(
  ACTION_TYPES.UPDATE_USER_EVENT_ADD,
  (payload: Partial<EventItem>) => ({ payload }),
);
export const addEventFailure = defineAction(ACTION_TYPES.ADD_EVENT_FAILURE, withError);

/** An entry of the guest's itinerary has its own id, which differs from that of its ship event. */
export interface UserEventIds {
  eventId: string;
  userEventId: string | number;
}
const withBothIds = ({ eventId, userEventId }: UserEventIds) => ({ eventId, userEventId });

export const updateUserEvent = defineAction(ACTION_TYPES.UPDATE_USER_EVENT, withBothIds);
export const removeUserEvent = defineAction(ACTION_TYPES.REMOVE_USER_EVENT, withBothIds);
export const updateUserEventRemove = defineAction(
  ACTION_TYPES.UPDATE_USER_EVENT_REMOVE,
  (eventId: string) => ({ eventId }),
);
export const removeEventFailure = defineAction(ACTION_TYPES.REMOVE_EVENT_FAILURE, withError);

/** Seats at a ticketed dinner. The confirmation screen receives all of it. */
export interface EventReservation extends Omit<EventConfirmation, 'response' | 'guestInfo'> {
  eventId: string;
  guestInfo: readonly Pick<PartyMember, 'userID' | 'firstName' | 'lastName'>[];
  partySize: number;
  /** The number of accessible seats, or false when none were asked for. */
  wheelchairs: number | false;
}
export const reserveXDiningEvent = createAction<EventReservation>('events/reserveXDiningEvent');
export const cancelXDiningEvent = createAction<{ bookingId: string | number }>('events/cancelXDiningEvent');
