import type { DatedItineraryDay } from '~/state/types/itinerary';
import type { DropdownOption } from './DropdownField';

/** The days of a voyage for a select, whose value is then the index of the day. */
export const itineraryOptions = (itinerary: readonly DatedItineraryDay[]): DropdownOption[] =>
  itinerary.map(({ date, dayDescription }, index) => ({
    value: index,
    title: `${date.toFormat('MMM dd')}: ${dayDescription ?? ''}`,
  }));
