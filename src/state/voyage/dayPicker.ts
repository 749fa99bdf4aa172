import { nanoid } from '@reduxjs/toolkit';
import { isSameDay, parseIsoUtc } from '~/core/helpers/dates';
import { nextUpcomingBooking } from '../account/bookings';
import { userEmbarkation } from '../account/guest';
import { appItinerary, appItineraryOptions } from '../app';
import { createSelector } from '../createSelector';
import { NO_ITEMS } from '../empty';
import { userFeatureState } from '../featureState';
import { shipDate } from '../ship';
import type { DatedItineraryDay, DayOption } from '../types/itinerary';
import type { RootState } from '../types/root';
import { cruiseItineraryFullShipOnly } from './itinerary';

/** The tab that the itinerary screen shows, by number and by name. */
export const appItineraryActiveToggle = (state: RootState) => appItinerary(state)?.activeToggle ?? null;
export const appItineraryToggle = (state: RootState) =>
  appItineraryOptions(state)[appItineraryActiveToggle(state) ?? -1] ?? null;

/** The day that the itinerary screen shows. */
export const appSelectedItineraryDay = createSelector(
  [(state: RootState) => appItinerary(state)?.selectedDate],
  date => (date ? parseIsoUtc(date) : null),
);

/** Which port of that day the day picker shows, when it has two. */
export const appSelectedPortIndex = (state: RootState) => appItinerary(state)?.selectedPortIndex ?? 0;

export const userDisembarkationDateIsSelected = (state: RootState) =>
  isSameDay(userEmbarkation(state)?.disembarkDate, appSelectedItineraryDay(state));

const lastDayOfNextBooking = (state: RootState) => nextUpcomingBooking(state)?.disembarkationDate;

/** A guest who is signed in but not on a voyage has days to choose from only before the next one. */
export const hasDaysToChoose = (state: RootState) =>
  userFeatureState(state) !== 'AUTHENTICATED' || nextUpcomingBooking(state) !== null;

/**
 * The days that the day picker offers: none before the ship's date is known, none after the guest has left the
 * ship, and for events none that are over.
 */
export const eventDatePickerOptions = createSelector(
  [cruiseItineraryFullShipOnly, shipDate, appItineraryToggle, lastDayOfNextBooking],
  (days, today, tab, lastDay): readonly DayOption[] => {
    if (!today) return NO_ITEMS;
    const cruiseEnds = parseIsoUtc(lastDay ?? '');
    const isOver = (day: DatedItineraryDay) => tab === 'events' && day.date < today;
    return days
      .filter(day => !isOver(day) && !(day.date > cruiseEnds))
      .map((day, index, offered) => ({
        ...day,
        description: day.dayDescription,
        isToday: isSameDay(day.date, today),
        key: nanoid(),
        portIndex: index - offered.findIndex(({ date }) => isSameDay(date, day.date)),
      }));
  },
);
