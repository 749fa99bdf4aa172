/*
 * Builds three voyages around a given day and answers questions about them by date. A voyage holds
 * one call per day, so a call's index is its day offset from `firstDay`, and the length of `calls`
 * alone sets the last day. `lastDay` feeds both the check for being under way and the search for
 * the nearest voyage. `itinerary` turns the same calls into dated entries.
 */
import type { DateTime } from 'luxon';
import { compactDate, isoDate, type ShipClock } from './clock';

/**
 * A call without `arrives` or `leaves` yields undefined times in the itinerary; the first port has
 * no arrival and the final one no departure.
 */
interface Call {
  port: string;
  name: string;
  arrives?: string;
  leaves?: string;
}

export interface Voyage {
  id: string;
  name: string;
  shipCode: string;
  firstDay: DateTime;
  calls: readonly Call[];
}

/**
 * `itinerary` recognises a sea day by this port code.
 */
const AT_SEA: Call = { port: 'ATS', name: 'At Sea' };

const caribbean: readonly Call[] = [
  { port: 'FLL', name: 'Fort Lauderdale, Florida', leaves: '17:00' },
  { port: 'NAS', name: 'Nassau, Bahamas', arrives: '08:00', leaves: '16:00' },
  AT_SEA,
  { port: 'SJU', name: 'San Juan, Puerto Rico', arrives: '08:00', leaves: '22:00' },
  { port: 'STT', name: 'Charlotte Amalie, St. Thomas', arrives: '07:00', leaves: '17:00' },
  { port: 'POP', name: 'Puerto Plata, Dominican Republic', arrives: '09:00', leaves: '16:00' },
  AT_SEA,
  { port: 'FLL', name: 'Fort Lauderdale, Florida', arrives: '07:00' },
];

const alaska: readonly Call[] = [
  { port: 'SEA', name: 'Seattle, Washington', leaves: '16:00' },
  AT_SEA,
  { port: 'JNU', name: 'Juneau, Alaska', arrives: '11:00', leaves: '22:00' },
  { port: 'SIT', name: 'Sitka, Alaska', arrives: '08:00', leaves: '16:00' },
  { port: 'KTN', name: 'Ketchikan, Alaska', arrives: '09:00', leaves: '17:00' },
  AT_SEA,
  { port: 'VIC', name: 'Victoria, British Columbia', arrives: '08:00', leaves: '23:00' },
  { port: 'SEA', name: 'Seattle, Washington', arrives: '07:00' },
];

/** Creates one voyage that is long past, one that is half over today, and one that is still ahead. */
export const createVoyages = (today: DateTime) => {
  // Cutting `firstDay` to midnight lets the day arithmetic below work in whole days.
  const voyage = (
    id: string,
    name: string,
    shipCode: string,
    firstDay: DateTime,
    calls: readonly Call[],
  ) => ({
    id,
    name,
    shipCode,
    firstDay: firstDay.startOf('day'),
    calls,
  });
  return {
    past: voyage('E311', '7-Day Cedar and Ice Passage', 'EL', today.minus({ days: 320 }), alaska),
    current: voyage('V542', '7-Day Hibiscus Harbours', 'AV', today.minus({ days: 3 }), caribbean),
    next: voyage('E618', '7-Day Fjords of the Long Light', 'EL', today.plus({ days: 75 }), alaska),
  };
};

export type Voyages = ReturnType<typeof createVoyages>;

/**
 * Eight calls end seven days after the first day.
 */
export const lastDay = (voyage: Voyage): DateTime => voyage.firstDay.plus({ days: voyage.calls.length - 1 });

export const isUnderWay = (voyage: Voyage, day: DateTime): boolean =>
  compactDate(voyage.firstDay) <= compactDate(day) && compactDate(day) <= compactDate(lastDay(voyage));

/**
 * The voyage that the ship's clock is in, or the nearest one while it is between two. The simulator plays the
 * server of this voyage's ship.
 */
export const voyageUnderWay = ({ voyages, clock }: { voyages: Voyages; clock: ShipClock }): Voyage => {
  // `distance` is 0 during a voyage, otherwise the milliseconds to its start or since its last
  // day. Forty days after creation, `current` ended 36 days ago and `next` starts in 35, so `next`
  // wins. A tie with `current` keeps `current`, because the comparison is strict and starts from
  // it.
  const today = clock.now().startOf('day').toMillis();
  const distance = (voyage: Voyage) =>
    Math.max(0, voyage.firstDay.toMillis() - today, today - lastDay(voyage).toMillis());
  return Object.values(voyages).reduce(
    (nearest, voyage) => (distance(voyage) < distance(nearest) ? voyage : nearest),
    voyages.current,
  );
};

/**
 * "17:00" becomes 1020 - 30 = 990 minutes, hence "16:30". The time must be 00:30 or later, as
 * nothing wraps to the previous day.
 */
const halfAnHourBefore = (time: string): string => {
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  const before = hours * 60 + minutes - 30;
  return [Math.floor(before / 60), before % 60].map(part => String(part).padStart(2, '0')).join(':');
};

export const itinerary = (voyage: Voyage) =>
  voyage.calls.map(({ port, name, arrives, leaves }, index) => ({
    date: isoDate(voyage.firstDay.plus({ days: index })),
    dayDescription: name,
    portCode: port,
    portDescription: name,
    atSea: port === AT_SEA.port,
    shipDay: true,
    embarkDay: index === 0,
    disembarkDay: index === voyage.calls.length - 1,
    arrivalTime: arrives,
    departureTime: leaves,
    allAboardTime: leaves && halfAnHourBefore(leaves),
  }));
