import type { DateTime } from 'luxon';
import type { DatedItineraryDay } from '~/state/types/itinerary';

/** The servers use the port code "ATS" for a day at sea. */
const isAtSea = ({ atSea, portCode }: DatedItineraryDay) => atSea || portCode === 'ATS';

/** Midnight stands for a time that nobody entered. */
const hasTime = (moment: DateTime | null | undefined) => moment && !moment.equals(moment.startOf('day'));

/** A port day's arrival time and its all-aboard time, or else its departure time. A day at sea has none. */
export const portTimes = (day: DatedItineraryDay) =>
  isAtSea(day)
    ? {}
    : {
        arrival: hasTime(day.arrivalTime) ? day.arrivalTime : undefined,
        allAboard: day.allAboardTime,
        departure: day.allAboardTime ? undefined : day.departureTime,
      };
