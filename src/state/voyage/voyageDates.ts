import { createSelector } from '../createSelector';
import type { DatedItineraryDay } from '../types/itinerary';
import { cruiseItineraryFull } from './itinerary';

/** A date of the voyage with its itinerary entries, of which there are two when the ship calls at two ports. */
export interface VoyageDate {
  /** An ISO date of the ship's calendar. */
  date: string;
  days: readonly DatedItineraryDay[];
}

export const voyageDates = createSelector([cruiseItineraryFull], (itinerary): readonly VoyageDate[] => {
  const byDate = new Map<string, DatedItineraryDay[]>();
  for (const day of itinerary) {
    const date = day.date.toISODate();
    if (date) byDate.set(date, [...(byDate.get(date) ?? []), day]);
  }
  return [...byDate].map(([date, days]) => ({ date, days }));
});
