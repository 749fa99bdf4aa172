import type { DateTime } from 'luxon';

/**
 * A day of a voyage. The store holds an ISO date and times of day ("HH:mm"); the selectors deliver the same
 * fields as date-times (`DatedItineraryDay`).
 */
export interface ItineraryDay<Moment = string> {
  id?: string | number;
  date: Moment;
  arrivalTime?: Moment | null;
  departureTime?: Moment | null;
  allAboardTime?: Moment | null;
  atSea?: boolean;
  dayDescription?: string;
  portCode?: string;
  portDescription?: string;
  /** False on the land part of a cruise-tour. */
  shipDay?: boolean;
  /** The guest boards, or leaves the ship for good. */
  embarkDay?: boolean;
  disembarkDay?: boolean;
}

export type DatedItineraryDay = ItineraryDay<DateTime>;

/** A day that the day picker offers. */
export interface DayOption extends DatedItineraryDay {
  key: string;
  isToday: boolean;
  /** The port's place among those of the same date. */
  portIndex: number;
  description?: string;
}

/** A port's page of the content server; `data` is empty when it has none. */
export interface PortInfo {
  id: string;
  data: {
    name?: string;
    notes?: string;
    /** A path on the fleet's public web site. */
    imageUrl?: string;
    /** HTML. */
    longDescription?: string;
  };
}
