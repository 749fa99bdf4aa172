import { parseIsoUtc } from '~/core/helpers/dates';
import { NO_ITEMS } from '../empty';
import type { DatedItineraryDay, ItineraryDay } from '../types/itinerary';

/** Converts the strings of an itinerary day to date-times on the ship's wall clock. */
const withDateTimes = (day: ItineraryDay): DatedItineraryDay => {
  const at = (time: string | null | undefined) => {
    const moment = time ? parseIsoUtc(`${day.date}T${time}`) : null;
    return moment?.isValid ? moment : null;
  };
  return {
    ...day,
    date: parseIsoUtc(day.date),
    arrivalTime: at(day.arrivalTime),
    departureTime: at(day.departureTime),
    allAboardTime: at(day.allAboardTime),
  };
};

export const datedDays = (days: readonly ItineraryDay[] | undefined): readonly DatedItineraryDay[] | null =>
  days?.map(withDateTimes) ?? null;

/** Leaves out the land part of a cruise-tour. */
export const shipDays = (days: readonly DatedItineraryDay[] | null): readonly DatedItineraryDay[] =>
  days?.filter(day => day.shipDay !== false) ?? NO_ITEMS;
