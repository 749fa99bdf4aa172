import { expect, test } from 'vitest';
import { filteredEventActivities, filteredEventActivitiesByDate } from './activities';
import { eventDatePickerOptions } from './dayPicker';
import { restaurantsHaveFutureAvailabilities } from './diningAvailability';
import { eventsSelectedDate } from './events';
import { fullVoyage } from './fullVoyage';
import { homepageMenuActions } from './guestActions';
import { appHomepageContent } from './home';
import { inboxMessages } from './inbox';
import { userMyItineraryEventsByDate } from './myItinerary';
import { augmentedUserShorex } from './shorexTours';
import { shipClockAt } from './testing';
import type { RootState } from './types/root';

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
  const before = select(voyageAt('12:10'));
  expect(select(voyageAt('12:11'))).toBe(before);
});
