import type { DatedItineraryDay } from '~/state/types/itinerary';

/** The servers use the port code "ATS" for a day at sea. */
const isAtSea = ({ atSea, portCode }: DatedItineraryDay) => atSea || portCode === 'ATS';

/** When the ship arrives. Midnight stands for a time that nobody entered. */
export const arrivalOf = ({ arrivalTime }: Partial<DatedItineraryDay> = {}) =>
  arrivalTime?.equals(arrivalTime.startOf('day')) ? undefined : arrivalTime;

/** A port day's arrival time and its all-aboard time, or else its departure time. A day at sea has none. */
export const portTimes = (day: DatedItineraryDay) =>
  isAtSea(day)
    ? {}
    : {
        arrival: arrivalOf(day),
        allAboard: day.allAboardTime,
        departure: day.allAboardTime ? undefined : day.departureTime,
      };
