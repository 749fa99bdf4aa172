import type { DateTime } from 'luxon';
import type { DatedItineraryDay } from '~/state/types/itinerary';

/** Where a day has no port, the tables of the servers say "ATS". */
const isAtSea = ({ atSea, portCode }: DatedItineraryDay) => atSea || portCode === 'ATS';

/** Midnight stands for a time that nobody entered. */
const hasTime = (moment: DateTime | null | undefined) => moment && !moment.equals(moment.startOf('day'));

/** What a guest who goes ashore has to know; all must be on board before the ship leaves. None on a day at sea. */
export const portTimes = (day: DatedItineraryDay) =>
  isAtSea(day)
    ? {}
    : {
        arrival: hasTime(day.arrivalTime) ? day.arrivalTime : undefined,
        allAboard: day.allAboardTime,
        departure: day.allAboardTime ? undefined : day.departureTime,
      };
