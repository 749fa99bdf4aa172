/*
 * Turns each successful hours reply into the sorted list of venue hours in the store, replacing
 * the previous list as a whole. Texts, numbers and lists from the content pass through asText,
 * asNumber and entriesOf on the way, so that one malformed field does not cost the other entries.
 */
import { createReducer } from '@reduxjs/toolkit';
import { openingHoursActions } from '~/core/actions/dining';
import { compareBy } from '~/core/helpers/compareBy';
import { asText, entriesOf } from '~/core/helpers/contentRecords';
import type { OpeningHours, VenueHours } from '~/state/types/content';
import { asNumber } from '../content';

/**
 * Dates that are not an array become undefined, so "dates: 3" leaves a range without dates. Inside
 * an array, a date without usable text is dropped, because flatMap flattens the empty array away.
 */
const toRanges = (ranges: readonly OpeningHours[] | undefined): readonly OpeningHours[] =>
  entriesOf(ranges).map(({ startTime, endTime, open24Hours, subtext, dates }) => ({
    startTime: asText(startTime),
    endTime: asText(endTime),
    open24Hours,
    subtext: asText(subtext),
    dates: Array.isArray(dates) ? dates.flatMap(date => asText(date) ?? []) : undefined,
  }));

/** Of a referenced venue only the name is kept: the whole records would swell the stored state. */
const toEntry = ({ id, name, data, references }: VenueHours): VenueHours => {
  // The path is also the key into the record's references.
  const path = asText(data.venue?.pathRef) ?? '';
  const venueName = asText(references?.[path]?.name);
  return {
    id,
    name,
    references: venueName ? { [path]: { id: path, name: venueName, data: {} } } : undefined,
    data: {
      category: asText(data.category),
      venue: data.venue,
      otherVenue: asText(data.otherVenue),
      defaultHours: toRanges(data.defaultHours),
      overrideHours: toRanges(data.overrideHours),
      deckNumber: asText(data.deckNumber) ?? asNumber(data.deckNumber),
      link: asText(data.link),
      venueSubtext: asText(data.venueSubtext),
      sortOrder: asNumber(data.sortOrder),
    },
  };
};

/** The ship's opening hours in the editors' order. Entries without a position come last. */
export const openingHours = createReducer<readonly VenueHours[]>([], builder =>
  builder.addCase(openingHoursActions.getOpeningHoursSuccess, (_state, { payload }) =>
    (payload as readonly VenueHours[])
      .map(toEntry)
      .sort(compareBy(({ data }) => data.sortOrder || Number.NaN)),
  ),
);
