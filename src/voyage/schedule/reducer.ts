import { createReducer, isAnyOf, type Reducer } from '@reduxjs/toolkit';
import { diningReservationSuccessOffShip } from '~/core/actions/dining';
import { updateUserEventAdd, updateUserEventRemove } from '~/core/actions/events';
import { paymentOutcomeUnknown } from '~/core/actions/purchase';
import {
  bookingOutcomeUnknown,
  populatePreCruiseSchedule,
  populateUserSchedule,
  scheduleReadSuccess,
} from '~/core/actions/schedule';
import { logoutSuccess } from '~/core/actions/session';
import { shorexReservationSuccessOffShip } from '~/core/actions/shorex';
import { eventReservationSuccess } from '~/core/actions/tickets';
import { TIME_CONSTANTS } from '~/core/constants/time';
import type { Schedule } from '~/state/types/schedule';
import {
  EMPTY_SCHEDULE,
  mergeDaySchedule,
  normalizeUserSchedule,
  withNewItems,
} from './normalizeUserSchedule';

const isConfirmedTicket = isAnyOf(
  diningReservationSuccessOffShip,
  shorexReservationSuccessOffShip,
  eventReservationSuccess,
);

/** Everything that the guest has booked, by type. A full schedule from the server replaces all buckets. */
export const schedule: Reducer<Schedule> = (state = EMPTY_SCHEDULE, action) => {
  if (populateUserSchedule.match(action)) {
    return Array.isArray(action.schedule) ? normalizeUserSchedule(action.schedule) : state;
  }
  if (populatePreCruiseSchedule.match(action)) {
    const { userSchedule, guests } = action.payload;
    return Array.isArray(userSchedule) ? normalizeUserSchedule(userSchedule, guests) : state;
  }
  if (updateUserEventAdd.match(action)) {
    return { ...state, EVENT: withNewItems(state.EVENT, [{ ...action.payload, type: 'EVENT' }]) };
  }
  if (updateUserEventRemove.match(action)) {
    return { ...state, EVENT: state.EVENT.filter(({ event }) => event?.id !== action.eventId) };
  }
  if (isConfirmedTicket(action)) {
    return action.userScheduleForDay ? mergeDaySchedule(state, action.userScheduleForDay) : state;
  }
  return logoutSuccess.match(action) ? EMPTY_SCHEDULE : state;
};

const isLoaded = isAnyOf(populateUserSchedule, populatePreCruiseSchedule);

/** Distinguishes an empty schedule from one that has never loaded. */
export const hasLoadedSchedule = createReducer(false, builder =>
  builder.addCase(logoutSuccess, () => false).addMatcher(isLoaded, () => true),
);

/** Distinguishes the ship's schedule from purchases, which lack what was booked aboard. */
export const isShipSchedule = createReducer<boolean | null>(null, builder =>
  builder
    .addCase(populateUserSchedule, () => true)
    .addCase(populatePreCruiseSchedule, () => false)
    .addCase(logoutSuccess, () => null),
);

/** After each of these the schedule may lack a booking. */
export const SCHEDULE_OUTDATED_BY = [bookingOutcomeUnknown, paymentOutcomeUnknown] as const;

/**
 * A server may carry a booking out after the app has stopped waiting for its answer. So this lasts until a read has
 * succeeded that began two minutes after the lost answer. It is stored, because the guest may restart the app offline.
 */
export const isScheduleOutdated = createReducer<number | boolean>(false, builder =>
  builder
    .addCase(logoutSuccess, () => false)
    .addCase(scheduleReadSuccess, (lostAt, { payload: startedAt }) =>
      startedAt - Number(lostAt) < TIME_CONSTANTS.TWO_MINUTES_MS
        ? // A guest who sets the phone's clock back seems to read before the answer was lost.
          Math.min(Number(lostAt), startedAt)
        : false,
    )
    .addMatcher(isAnyOf(...SCHEDULE_OUTDATED_BY), (_lostAt, { meta }) => meta.lostAt),
);
