import { createAction } from '@reduxjs/toolkit';
import { defineAction, withError } from './define';
import { ACTION_TYPES } from './types';

/** The guest's own bookings. */
export const startScheduleRefresh = defineAction(ACTION_TYPES.START_SCHEDULE_REFRESH);
interface ScheduleRefresh {
  force?: boolean;
  /** Overrides how long a loaded schedule counts as fresh, in milliseconds. */
  delay?: number;
  /** Drops the read if the phone does not reach the ship. */
  onlyAboard?: boolean;
}

export const throttledScheduleRefresh = defineAction(
  ACTION_TYPES.THROTTLED_SCHEDULE_REFRESH,
  ({ force, delay, onlyAboard = false }: ScheduleRefresh = {}) => ({ delay, force, onlyAboard }),
);
export const populateUserSchedule = defineAction(
  ACTION_TYPES.POPULATE_USER_SCHEDULE,
  (schedule: unknown) => ({ schedule }),
);
/** A booking or a refund got no answer, so the schedule may lack it. A payment has `paymentOutcomeUnknown`. */
export const bookingOutcomeUnknown = createAction('schedule/bookingOutcomeUnknown', () => ({
  payload: null,
  meta: { lostAt: Date.now() },
}));
/**
 * A booking or a cancellation has failed, perhaps because the schedule has changed on another phone. It is read again,
 * once.
 */
export const bookingFailed = createAction('schedule/bookingFailed');
/** Starts the running read of the schedule over, because the guest has added or removed an event meanwhile. */
export const restartScheduleRead = createAction('schedule/restartRead');
/** Reads a schedule that may lack a booking, without a loading state on the open screen. */
export const rereadSchedule = createAction('schedule/reread');
/** A read of the schedule has succeeded. The payload is when it began, in epoch milliseconds. */
export const scheduleReadSuccess = createAction<number>('schedule/readSuccess');
export const scheduleRefreshFailure = defineAction(ACTION_TYPES.SCHEDULE_REFRESH_FAILURE, withError);
/** What the guest has bought for the next voyage. */
export const populatePreCruiseSchedule = createAction<{ userSchedule?: unknown; guests?: unknown }>(
  'events/populatePreCruiseSchedule',
);

/** The actions of the itinerary screen: its tabs, its view mode and its selected day. */
export const tapEventMyItinerary = defineAction(ACTION_TYPES.TAP_EVENT_MY_ITINERARY);
export const setItineraryOptions = createAction<readonly string[]>('UPDATE_APP_ITINERARY');
export const toggleItinerary = defineAction(ACTION_TYPES.TOGGLE_ITINERARY, (toggleIndex: number) => ({
  toggleIndex,
}));
export const toggleItineraryView = createAction('itinerary/toggleView');
/** Of two ports on that date, `portIndex` selects one. */
export const updateSelectedDate = defineAction(
  ACTION_TYPES.SET_SELECTED_DATE,
  (date?: string, portIndex?: number) => ({ date, portIndex }),
);
/** A new day of the voyage has begun, and every day picker shows it. The payload is its ISO date. */
export const startVoyageDay = createAction<string>('itinerary/startVoyageDay');
