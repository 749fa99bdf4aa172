/*
 * Runs the itinerary's selectors in Node, without a browser, on the state of a full voyage, and
 * compares two kinds of change. One renews the list of scheduled events, the other moves the
 * ship's clock on by a minute. Each round derives a new state from the last one and times one
 * reading of the selectors. The gap between the two medians shows how much work the selectors save
 * when only the time moves.
 */
import { userFeatureState } from '~/state/featureState';
import { fullVoyage } from '~/state/fullVoyage';
import { augmentedUserShorex } from '~/state/purchase/shorexTours';
import type { RootState } from '~/state/types/root';
import { filteredEventActivities, filteredEventActivitiesByDate } from '~/state/voyage/activities';
import { eventDatePickerOptions } from '~/state/voyage/dayPicker';
import { eventsSelectedDate } from '~/state/voyage/events';
import { userEventTickets } from '~/state/voyage/eventTickets';
import { cruiseItineraryFromToday } from '~/state/voyage/itinerary';
import { userMyItineraryEventsByDate, userMyItineraryEventsMap } from '~/state/voyage/myItinerary';
import { inMilliseconds, median } from './statistics';

const ROUNDS = 200;

const readItinerary = (state: RootState) => {
  userFeatureState(state);
  eventDatePickerOptions(state);
  cruiseItineraryFromToday(state);
  userMyItineraryEventsMap(state);
  userMyItineraryEventsByDate(state, '2024-03-04');
  eventsSelectedDate(state);
  filteredEventActivities(state);
  filteredEventActivitiesByDate(state, '2024-03-04');
  augmentedUserShorex(state);
  userEventTickets(state);
};

/**
 * The events stay the same, but their list and the objects around it are new, which is what a
 * selector that compares by reference notices.
 */
const withChangedSchedule = (state: RootState): RootState => {
  const { schedule } = state.account;
  return { ...state, account: { ...state.account, schedule: { ...schedule, EVENT: [...schedule.EVENT] } } };
};

/**
 * A missing ship time counts as 0, so the rounds would then read 60,000, 120,000 and so on.
 */
const aMinuteLater = (state: RootState): RootState => {
  const { time } = state.ship;
  return {
    ...state,
    ship: { ...state.ship, time: { ...time, shipTimeMillis: (time.shipTimeMillis ?? 0) + 60_000 } },
  };
};

const measure = (change: (state: RootState) => RootState) => {
  let state = fullVoyage;
  // This untimed reading keeps the very first computation out of the rounds.
  readItinerary(state);
  const times = Array.from({ length: ROUNDS }, () => {
    // The new state is made before the clock starts, so copying it does not count.
    state = change(state);
    const start = performance.now();
    readItinerary(state);
    return performance.now() - start;
  });
  return median(times);
};

/** Measures how long the itinerary's selectors take to recompute. */
export const benchItinerary = () => {
  const [schedule, clock] = [measure(withChangedSchedule), measure(aMinuteLater)];
  console.log(
    `The itinerary of a full voyage: ${inMilliseconds(schedule)} after a change of the schedule, ${inMilliseconds(clock)} after a minute on the ship's clock; aim: the second below a tenth of the first`,
  );
};
