/*
 * Guards selectors that depend on the ship's clock against returning a new value at every tick.
 * Components that read them with useSelector would otherwise render again although nothing they
 * show has changed.
 */
import { expect, test } from 'vitest';
import { restaurantsHaveFutureAvailabilities } from './dining/diningAvailability';
import { fullVoyage } from './fullVoyage';
import { inboxMessages } from './messaging/inbox';
import { augmentedUserShorex } from './purchase/shorexTours';
import { shipClockAt } from './testing';
import type { RootState } from './types/root';
import { filteredEventActivities, filteredEventActivitiesByDate } from './voyage/activities';
import { eventDatePickerOptions } from './voyage/dayPicker';
import { eventsSelectedDate } from './voyage/events';
import { homepageMenuActions } from './voyage/guestActions';
import { appHomepageContent } from './voyage/home';
import { userMyItineraryEventsByDate } from './voyage/myItinerary';

/**
 * Only the clock is replaced; the other branches keep their identity, so a changed result can come
 * from nothing but the time.
 */
const voyageAt = (time: string): RootState => ({
  ...fullVoyage,
  ship: { ...fullVoyage.ship, time: shipClockAt(`2024-03-04T${time}`) },
});

test.each<[string, (state: RootState) => unknown]>([
  ['the events of the day', eventsSelectedDate],
  ['the activities', filteredEventActivities],
  ['the activities of a day', state => filteredEventActivitiesByDate(state, '2024-03-04')],
  ['the plan of a day', state => userMyItineraryEventsByDate(state, '2024-03-04')],
  ['the day picker', eventDatePickerOptions],
  ['the excursions', augmentedUserShorex],
  ['the restaurants with a free table', restaurantsHaveFutureAvailabilities],
  ['the home screen', appHomepageContent],
  ['the menu of the home screen', homepageMenuActions],
  ['the inbox', inboxMessages],
])('%s stay the same value through a minute that changes none of them', (_, select) => {
  // The order counts: the second call must find the result of the first still cached, or derive
  // its value from inputs that the minute left alone. An entry of the sample voyage that starts or
  // ends between 12:10 and 12:11 could break this.
  const before = select(voyageAt('12:10'));
  expect(select(voyageAt('12:11'))).toBe(before);
});
