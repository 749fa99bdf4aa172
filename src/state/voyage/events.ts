import type { DateTime } from 'luxon';
import { compareBy } from '~/core/helpers/compareBy';
import { messages } from '~/messages/messages';
import { userInfoPrincipal } from '../account/account';
import { userIsOnNextBooking } from '../account/bookings';
import { userEmbarkation } from '../account/guest';
import { isOnShipNetwork } from '../app';
import { createSelector, STEADY_RESULT } from '../createSelector';
import { NO_ITEMS } from '../empty';
import { userIsSailing } from '../featureState';
import { shipDateTime } from '../ship';
import type { ProgrammeEvent } from '../types/events';
import type { RootState } from '../types/root';
import type { EventItem, XDiningEventItem } from '../types/schedule';
import { appSelectedItineraryDay } from './dayPicker';
import { userMyItineraryEventsMap } from './myItinerary';
import { userEvents, userXDiningEvent } from './schedule';
import { cruiseAllEventsWithDateTime, startOf } from './shipEvents';

/** The ship's events of the day that the itinerary shows. */
export const cruiseSelectedDateAllEvents = (state: RootState): readonly ProgrammeEvent[] =>
  cruiseAllEventsWithDateTime(state)[appSelectedItineraryDay(state)?.toISODate() ?? ''] ?? NO_ITEMS;

const selectedEventsByTime = createSelector([cruiseSelectedDateAllEvents], events =>
  [...events].sort(compareBy(startOf)),
);

/** A guest who comes late can still join an event for this long. */
const JOINING_TIME = { minutes: 30 };

/** The selected day's events that a guest can still go to, earliest first. */
export const cruiseSelectedDateFilteredEvents = createSelector(
  [selectedEventsByTime, shipDateTime],
  (events, now): readonly ProgrammeEvent[] => {
    const latestStart = now?.minus(JOINING_TIME).toMillis() ?? Number.POSITIVE_INFINITY;
    return events.filter(event => startOf(event) > latestStart);
  },
  STEADY_RESULT,
);

type PlannedEvent = EventItem<DateTime> | XDiningEventItem<DateTime>;

const byShipEvent = (items: readonly PlannedEvent[]): Readonly<Record<string, PlannedEvent>> =>
  Object.fromEntries(items.flatMap(item => (item.event?.id ? [[item.event.id, item]] : [])));

/** The ids of ticketed dinners come from another system, so a dinner and an event may have the same one. */
const plannedOnAnyDay = createSelector([userEvents, userXDiningEvent], (events, dinners) => ({
  events: byShipEvent(events),
  dinners: byShipEvent(dinners),
}));

/**
 * The selected day's remaining events, each marked with whether the guest's itinerary holds it. The itinerary may hold it
 * on another day, because the ship has moved it since.
 */
export const eventsSelectedDate = createSelector(
  [cruiseSelectedDateFilteredEvents, userMyItineraryEventsMap, plannedOnAnyDay],
  (events, plannedThatDay, { events: plannedEvents, dinners }) =>
    events.map(event => {
      const id = event.id ?? '';
      const item = plannedThatDay[id] ?? (event.xDiningEvent ? dinners : plannedEvents)[id];
      return { ...event, addedToItinerary: item !== undefined, bookingId: item?.id };
    }),
);

export const hasEventsSelectedDate = (state: RootState) => eventsSelectedDate(state).length > 0;

/** The message for an empty event list: "no events" during the cruise, "come back later" before it. */
export const noEventsString = (state: RootState) => {
  const { embarkDate, disembarkDate } = userEmbarkation(state) ?? {};
  const isKnownAboard = Boolean((embarkDate && disembarkDate) || userInfoPrincipal(state));
  const isOnCruise =
    isOnShipNetwork(state) || userIsOnNextBooking(state) || (userIsSailing(state) && isKnownAboard);
  return isOnCruise ? messages.noEventsMessage : messages.noEventsComeBackLater;
};
