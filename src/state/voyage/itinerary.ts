import type { DateTime } from 'luxon';
import { isSameDay } from '~/core/helpers/dates';
import { userCruiseItineraryInput } from '../account/account';
import { userEmbarkation } from '../account/guest';
import { createSelector, STEADY_RESULT } from '../createSelector';
import { cruise } from '../cruise';
import { NO_ITEMS } from '../empty';
import { shipDate } from '../ship';
import type { RootState } from '../types/root';
import { type Days, datedDays, shipDays, withEarliestAllAboard } from './itineraryDays';

/** A screen may list every day of a voyage with its port. */
const PORTS_ON_SCREEN = 30;

export const cruiseItineraryInput = (state: RootState) => cruise(state)?.itinerary;

// Each itinerary as its server sent it, with date-times.
const guestsDays = createSelector([userCruiseItineraryInput], datedDays);
const shipsDays = createSelector([cruiseItineraryInput], datedDays);

/** The guest's own itinerary; on a cruise-tour it goes on ashore. */
export const userCruiseItinerary = createSelector(
  [guestsDays, shipsDays],
  withEarliestAllAboard,
  STEADY_RESULT,
);
export const userCruiseItineraryShipOnly = createSelector([userCruiseItinerary], shipDays);

/** The ship's itinerary. */
export const cruiseItinerary = createSelector(
  [shipsDays, guestsDays],
  (days, otherDays): Days => withEarliestAllAboard(days, otherDays) ?? NO_ITEMS,
  STEADY_RESULT,
);
export const cruiseItineraryShipOnly = createSelector([cruiseItinerary], shipDays);

/** The itinerary with one entry for each date. A date with two entries keeps its first. */
export const cruiseItineraryReduced = createSelector([cruiseItineraryShipOnly], (days): Days => {
  const dates = new Set<number>();
  return days.filter(({ date }) => !dates.has(date.toMillis()) && dates.add(date.toMillis()));
});

const fromToday = (days: Days, today: DateTime | null): Days =>
  today ? days.filter(day => day.date >= today) : days;

export const cruiseItineraryStartingFromToday = createSelector(
  [cruiseItineraryShipOnly, shipDate],
  fromToday,
);
export const userCruiseItineraryStartingFromToday = createSelector(
  [userCruiseItineraryShipOnly, shipDate],
  fromToday,
);

const guestsElseShips = (guestsDays: Days | null, shipsDays: Days) =>
  guestsDays?.length ? guestsDays : shipsDays;

export const cruiseItineraryFull = (state: RootState) =>
  guestsElseShips(userCruiseItinerary(state), cruiseItinerary(state));
export const cruiseItineraryFullShipOnly = (state: RootState) =>
  guestsElseShips(userCruiseItineraryShipOnly(state), cruiseItineraryShipOnly(state));
export const cruiseItineraryFromToday = (state: RootState) =>
  guestsElseShips(userCruiseItineraryStartingFromToday(state), cruiseItineraryStartingFromToday(state));

/** Today's entry of the ship's itinerary; null while the ship's date is not known. */
export const cruiseItineraryToday = createSelector(
  [cruiseItinerary, shipDate],
  (days, today) => today && days.find(day => isSameDay(day.date, today)),
);

/** Today's ISO date; null on a day that is not part of the voyage. */
export const todayOfVoyage = createSelector(
  [cruiseItineraryFullShipOnly, shipDate],
  (days, today) => days.find(day => isSameDay(day.date, today))?.date.toISODate() ?? null,
);

export const cruisePorts = (state: RootState) => cruise(state)?.ports;
export const cruisePortInfo = createSelector(
  [cruisePorts, (_state: RootState, portId: string) => portId],
  (ports, portId) => ports?.filter(port => port.id === portId) ?? NO_ITEMS,
  { memoizeOptions: { maxSize: PORTS_ON_SCREEN } },
);

/** Despite its name, this is true on the guest's disembarkation day. */
export const userIsEmbarkationDate = (state: RootState) =>
  isSameDay(userEmbarkation(state)?.disembarkDate, shipDate(state));
