/*
 * Measures how long the itinerary selectors take after a small change to a large state. Each run
 * first replaces part of the shared state and then reads the same set of selectors, so the time
 * covers both the change and whatever has to be computed again.
 */
import { bench, describe } from 'vitest';
import { filteredEventActivities } from './activities';
import { eventDatePickerOptions } from './dayPicker';
import { eventsSelectedDate } from './events';
import { userEventTickets } from './eventTickets';
import { userFeatureState } from './featureState';
import { fullVoyage } from './fullVoyage';
import { cruiseItineraryFromToday } from './itinerary';
import { userMyItineraryEventsByDate, userMyItineraryEventsMap } from './myItinerary';
import { augmentedUserShorex } from './shorexTours';
import type { RootState } from './types/root';

const readItinerary = (state: RootState) => {
  userFeatureState(state);
  eventDatePickerOptions(state);
  cruiseItineraryFromToday(state);
  userMyItineraryEventsMap(state);
  userMyItineraryEventsByDate(state, '2024-03-04');
  eventsSelectedDate(state);
  filteredEventActivities(state);
  augmentedUserShorex(state);
  userEventTickets(state);
};

/**
 * Carried over from run to run and from one benchmark to the next.
 */
let state = fullVoyage;

/**
 * Only the EVENT array and the objects that lead to it are new. The events themselves and the
 * other bookings keep their identity.
 */
const changeSchedule = () => {
  const schedule = { ...state.account.schedule, EVENT: [...state.account.schedule.EVENT] };
  state = { ...state, account: { ...state.account, schedule } };
};

/** A minute to and fro, so that the day never ends however often this runs. */
const tickClock = () => {
  const { time } = state.ship;
  // Comparing with the untouched fixture tells which way to go: 12:10 becomes 12:11, and the next
  // run returns to 12:10.
  const minute = time.shipTimeMillis === fullVoyage.ship.time.shipTimeMillis ? 60_000 : -60_000;
  const shipTimeMillis = (time.shipTimeMillis ?? 0) + minute;
  state = { ...state, ship: { ...state.ship, time: { ...time, shipTimeMillis } } };
};

describe('reading the itinerary of a full voyage', () => {
  bench('after a change of the schedule', () => {
    changeSchedule();
    readItinerary(state);
  });
  bench('after a minute on the ship’s clock', () => {
    tickClock();
    readItinerary(state);
  });
});
