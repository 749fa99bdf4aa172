/*
 * Turns an itinerary day into a wrapping row of labelled times. `portTimes` picks the moments out
 * of the day, and the local helper `time` formats those that exist, in the order arrival, all
 * aboard, departure.
 */
import type { DateTime } from 'luxon';
import { formatTime } from '~/core/helpers/dates';
import { portTimes } from '~/core/helpers/portTimes';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import type { DatedItineraryDay } from '~/state/types/itinerary';
import { styled } from '~/theme/styled';
import { Text } from '../Text';

const Times = styled('div')<{ $align: string }>(({ $align }) => ({
  display: 'flex',
  flexWrap: 'wrap',
  justifyContent: $align,
  gap: '0 1rem',
}));

interface ItineraryDayTimesProps {
  itineraryDay: DatedItineraryDay;
  /**
   * Replaces the label of the departure time alone; the other two labels are fixed.
   */
  departureLabel?: Message;
  align?: 'center' | 'flex-start';
}

/** Shows a port's arrival and all-aboard times. It renders nothing on a day at sea. */
export const ItineraryDayTimes = ({
  itineraryDay,
  departureLabel = messages.depart,
  align = 'center',
}: ItineraryDayTimesProps) => {
  const { arrival, allAboard, departure } = portTimes(itineraryDay);
  // A missing moment is returned as it is, and React renders null and undefined as nothing, so
  // neither a label nor a gap appears for it.
  const time = (label: Message, moment: DateTime | null | undefined) =>
    moment && (
      <span>
        <Text message={label} />: {formatTime(moment)}
      </span>
    );
  return (
    <Times $align={align}>
      {time(messages.arrive, arrival)}
      {time(messages.allAboard, allAboard)}
      {time(departureLabel, departure)}
    </Times>
  );
};
