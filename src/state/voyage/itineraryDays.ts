import type { DateTime } from 'luxon';
import { compareBy } from '~/core/helpers/compareBy';
import { parseIsoUtc } from '~/core/helpers/dates';
import { NO_ITEMS } from '../empty';
import type { DatedItineraryDay, ItineraryDay } from '../types/itinerary';

export type Days = readonly DatedItineraryDay[];

/** Converts the strings of an itinerary day to date-times on the ship's wall clock. */
const withDateTimes = (day: ItineraryDay): DatedItineraryDay => {
  const at = (time: string | null | undefined) => {
    const moment = time ? parseIsoUtc(`${day.date}T${time}`) : null;
    return moment?.isValid ? moment : null;
  };
  return {
    ...day,
    date: parseIsoUtc(day.date),
    arrivalTime: at(day.arrivalTime),
    departureTime: at(day.departureTime),
    allAboardTime: at(day.allAboardTime),
  };
};

export const datedDays = (days: readonly ItineraryDay[] | undefined): Days | null =>
  days?.map(withDateTimes) ?? null;

/** On the last day of a voyage, the ship may already list the port as the first of its next voyage. */
const isSameCall = (first: DatedItineraryDay, second: DatedItineraryDay) =>
  first.date.toMillis() === second.date.toMillis() &&
  first.portCode === second.portCode &&
  Boolean(first.disembarkDay) === Boolean(second.disembarkDay);

/** No guest is due aboard earlier on the day on which the ship arrives or the guests embark. */
const EARLIEST_HOUR = 6;

/** The time from which a port call's all-aboard times count as that day's. Earlier ones lie in the night after it. */
const startInPort = ({ arrivalTime, date, portCode }: DatedItineraryDay, days: Days) => {
  // Midnight stands for a time that nobody entered.
  if (arrivalTime && arrivalTime > date) return arrivalTime;
  const dayBefore = date.minus({ days: 1 }).toMillis();
  const stayedOvernight = days.some(
    other => other.date.toMillis() === dayBefore && other.portCode === portCode,
  );
  return stayedOvernight ? date : date.set({ hour: EARLIEST_HOUR });
};

const byTimeInPort = (day: DatedItineraryDay, days: Days) => {
  const start = startInPort(day, days);
  return compareBy((time: DateTime) => (time > start ? time : time.plus({ days: 1 })).toMillis());
};

/**
 * The guest's itinerary and the ship's are read at different times, so either may lack a change. Of the all-aboard
 * times that they give for a port call, the earlier one counts, so that nobody misses the ship.
 */
export const withEarliestAllAboard = (days: Days | null, otherDays: Days | null): Days | null =>
  days?.map(day => {
    const calls = [day, ...(otherDays ?? NO_ITEMS).filter(other => isSameCall(day, other))];
    const [earliest] = calls
      .flatMap(({ allAboardTime }) => allAboardTime ?? [])
      .sort(byTimeInPort(day, days));
    return earliest && earliest !== day.allAboardTime ? { ...day, allAboardTime: earliest } : day;
  }) ?? null;

/**
 * When the ship leaves the last port of an ISO date, or else the end of that date. A departure in the early hours is
 * that of the night after.
 */
export const findLastDeparture = (days: Days, isoDate: string): DateTime => {
  const call = days.findLast(day => day.departureTime && day.date.toISODate() === isoDate);
  const departure = call?.departureTime;
  return departure && departure.hour >= EARLIEST_HOUR ? departure : parseIsoUtc(isoDate).endOf('day');
};

/** Leaves out the land part of a cruise-tour. */
export const shipDays = (days: Days | null): Days => days?.filter(day => day.shipDay !== false) ?? NO_ITEMS;
