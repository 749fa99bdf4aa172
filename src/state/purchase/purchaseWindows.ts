import { DateTime } from 'luxon';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { isSameDay, parseIsoUtc } from '~/core/helpers/dates';
import { nextUpcomingBooking } from '../account/bookings';
import { isFeatureOn } from '../app';
import { createSelector } from '../createSelector';
import { userIsPreCruise } from '../featureState';
import { shipDateTime, shipTime, shipTimeMillis } from '../ship';
import type { RootState } from '../types/root';

/**
 * The time zone of the office that handles pre-cruise purchases. The cut-off, 72 hours before sailing, is counted
 * there.
 */
const OFFICE_ZONE = 'America/Los_Angeles';
const SEVENTY_TWO_HOURS_MS = TIME_CONSTANTS.SEVENTY_TWO_HOURS_SEC * TIME_CONSTANTS.ONE_SECOND_MS;
/** On the sail date itself excursions stay within the cut-off until ten in the morning. */
const SAILING_MORNING_ENDS = 10;

const nextSailDate = (state: RootState) => nextUpcomingBooking(state)?.sailDate;

/** The start of the sail date in the office's zone, using the UTC offset that the zone has at the given time. */
const sailDateAtOffice = (sailDate: string, moment: number) => {
  const { offset } = DateTime.fromMillis(moment, { zone: OFFICE_ZONE });
  return parseIsoUtc(sailDate).toMillis() - offset * TIME_CONSTANTS.ONE_MINUTE_MS;
};

export const isShorex72HourReservationAllowed = isFeatureOn('SHOREX_72_HOURS');

/** Whether the next cruise is so near that excursions are booked by the rules of the last 72 hours. */
export const shorex72HoursWindow = createSelector(
  [isShorex72HourReservationAllowed, nextSailDate, shipTime, shipDateTime],
  (isAllowed, sailDate, now, wallClock) => {
    if (!isAllowed || !sailDate || now === null || !wallClock) return false;
    const end = sailDateAtOffice(sailDate, now);
    const isSailingMorning =
      wallClock.hour < SAILING_MORNING_ENDS && isSameDay(wallClock, parseIsoUtc(sailDate));
    return isSailingMorning || (end - SEVENTY_TWO_HOURS_MS <= now && now < end);
  },
);

/** Whether the guest can still buy for the next cruise before it starts. */
export const userIsInPreBookingWindow = (state: RootState) => {
  const sailDate = nextSailDate(state);
  if (!userIsPreCruise(state) || !sailDate) return false;
  if (shipTime(state) !== null) return true;
  const now = shipTimeMillis(state) || Date.now();
  return now < sailDateAtOffice(sailDate, now) - SEVENTY_TWO_HOURS_MS;
};
