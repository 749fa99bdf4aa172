/*
 * Works out which venues open on the selected itinerary day, and when. Each opening-hours entry
 * gets a name and that day's hours, entries lacking either are dropped, and the rest are merged by
 * name. The category list is derived from the same entries, whatever the day.
 */
import type { DateTime } from 'luxon';
import { isSameDay, parseDateUtc } from '~/core/helpers/dates';
import { app } from '../app';
import { createSelector } from '../createSelector';
import { NO_ITEMS } from '../empty';
import type { OpeningHours, VenueHours, VenueHoursData } from '../types/content';
import type { RootState } from '../types/root';
import { appSelectedItineraryDay } from '../voyage/dayPicker';

export const appOpeningHours = (state: RootState) => app(state)?.openingHours;

/** The venue categories, each once, in lower case. */
export const allCategories = createSelector([appOpeningHours], entries => [
  ...new Set((entries ?? NO_ITEMS).flatMap(({ data }) => data.category?.toLowerCase() ?? [])),
]);

export interface VenueOfTheDay extends VenueHoursData {
  venueName: string;
  selectedDateHours: readonly OpeningHours[];
}

/**
 * `otherVenue` counts only when `venue` or `references` is missing. A reference that cannot be
 * found gives no name, and the entry is then skipped.
 */
const venueNameOf = ({ data: { venue, otherVenue }, references }: VenueHours) =>
  venue && references ? references[venue.pathRef ?? '']?.name : otherVenue;

/** The override hours of that day, or else the default hours. */
const hoursOn = (day: DateTime | null, { overrideHours, defaultHours }: VenueHoursData) => {
  const isThatDay = (date: string) => isSameDay(parseDateUtc(date, 'yyyy-M-d'), day);
  // Matching overrides replace the default hours entirely. If none of them has a time or
  // `open24Hours`, the entry yields no hours, rather than falling back to the defaults.
  const special = overrideHours?.filter(({ dates }) => dates?.some(isThatDay)) ?? NO_ITEMS;
  const hours: readonly OpeningHours[] = special.length > 0 ? special : (defaultHours ?? NO_ITEMS);
  return hours.filter(({ startTime, endTime, open24Hours }) => startTime || endTime || open24Hours);
};

/** The venues that open on the selected day. Entries with the same name are one venue. */
export const appSelectedDateAllHours = createSelector(
  [appOpeningHours, appSelectedItineraryDay],
  (entries, day): readonly VenueOfTheDay[] => {
    const venues = new Map<string, VenueOfTheDay>();
    for (const entry of entries ?? NO_ITEMS) {
      const venueName = venueNameOf(entry);
      const hours = hoursOn(day, entry.data);
      if (!venueName || hours.length === 0) continue;
      // The first entry with hours supplies the venue's other fields; later ones of that name add
      // only their hours.
      const known = venues.get(venueName) ?? { ...entry.data, venueName, selectedDateHours: [] };
      venues.set(venueName, { ...known, selectedDateHours: [...known.selectedDateHours, ...hours] });
    }
    return [...venues.values()];
  },
);
