/*
 * Builds small states by hand and runs the programme and activity selectors on them, from turning
 * a ticketed dinner into an event to choosing the message for an empty list. The expectations turn
 * on one fixed day, 5 March 2024, with the ship's clock at noon where time matters. Start times
 * sit a minute on either side of a limit, or exactly on it, so a change to a limit or to the
 * strictness of a comparison shows up here.
 */
import { expect, test } from 'vitest';
import { messages } from '~/messages/messages';
import { shipClockAt, stateWith } from '../testing';
import type { TicketedDiningEvent } from '../types/events';
import { filteredEventActivities, filteredEventActivitiesByDate } from './activities';
import { eventsSelectedDate, noEventsString } from './events';
import { cruiseAllEventsWithDateTime } from './shipEvents';

// Without an inventory the dinner counts as sold out, yet its availability stays undefined rather
// than false. A seating on request is neither: it keeps the dinner from being sold out but does
// not make it available.
test.each([
  { seatings: undefined, isSoldOut: true, isAvailable: undefined },
  { seatings: ['Sold Out', 'Sold Out'], isSoldOut: true, isAvailable: false },
  { seatings: ['Sold Out', 'On Request'], isSoldOut: false, isAvailable: false },
  { seatings: ['Sold Out', 'Available'], isSoldOut: false, isAvailable: true },
])('shows a ticketed dinner with the seatings $seatings', ({ seatings, ...expected }) => {
  const dinner: TicketedDiningEvent = {
    originType: 'XDINING',
    eventId: 'x1',
    eventName: 'Chef’s table',
    startDateTime: '20240305193000',
    endDateTime: '20240305220000',
    inventory: seatings?.map(status => ({ status })),
  };
  const days = cruiseAllEventsWithDateTime(stateWith({ cruise: { allCruiseEvents: [dinner] } }));
  expect(days['2024-03-05']).toMatchObject([
    { id: 'x1', title: 'Chef’s table', type: 'EVENT', xDiningEvent: dinner, ...expected },
  ]);
  // The compact timestamp carries no zone and is read as UTC, so 20240305193000 becomes 19:30Z and
  // the dinner is filed under 2024-03-05.
  expect(days['2024-03-05']?.[0]?.startTime?.toISO()).toBe('2024-03-05T19:30:00.000Z');
});

const noonOfChosenDay = {
  app: { itinerary: { selectedDate: '2024-03-05' } },
  ship: { time: shipClockAt('2024-03-05T12:00') },
};

const eventAt = (id: string, startTime: string) => ({ id, startTime: `2024-03-05T${startTime}:00Z` });

// At noon the 30 minutes of joining time put the limit at 11:30. The comparison is strict, so the
// quiz at exactly 11:30 is gone while the talk at 11:31 stays. The concert is listed first in the
// state, so the expected order also proves the sorting by time.
test('lists what is left of the chosen day by time, marked where it is in the plan', () => {
  const state = stateWith({
    ...noonOfChosenDay,
    cruise: {
      allCruiseEvents: [
        eventAt('concert', '21:00'),
        eventAt('quiz', '11:30'),
        eventAt('talk', '11:31'),
        { id: 'yesterday', startTime: '2024-03-04T21:00:00Z' },
        { id: 'unreadable', startTime: 'soon' },
      ],
    },
    account: {
      schedule: {
        EVENT: [{ type: 'EVENT', id: 'b7', startTime: '2024-03-05T21:00:00Z', event: { id: 'concert' } }],
      },
    },
  });
  expect(eventsSelectedDate(state)).toMatchObject([
    { id: 'talk', addedToItinerary: false },
    { id: 'concert', addedToItinerary: true, bookingId: 'b7' },
  ]);
});

// The ids 7 and 8 each belong to both an event and a dinner. Booking b2 is for an event and must
// mark only event 7, and b4 is for a dinner and must mark only dinner 8. Booking b3 names no
// event, so it must not attach itself to the programme entry that has no id.
test('marks an event or a dinner that the ship has moved here from another day', () => {
  const dinner = { originType: 'XDINING', startDateTime: '20240305190000' };
  // Each booking still has the old start on 4 March, while the itinerary shows 5 March. A mark
  // must therefore come from the lookup across all days.
  const startTime = '2024-03-04T20:00:00Z';
  const state = stateWith({
    ...noonOfChosenDay,
    cruise: {
      allCruiseEvents: [
        eventAt('quiz-today', '13:00'),
        eventAt('7', '14:00'),
        eventAt('8', '15:00'),
        { ...dinner, eventId: '7' },
        { ...dinner, eventId: '8' },
        { startTime: '2024-03-05T23:00:00Z' },
      ],
    },
    account: {
      schedule: {
        EVENT: [
          { type: 'EVENT', id: 'b1', startTime, event: { id: 'quiz-yesterday' } },
          { type: 'EVENT', id: 'b2', startTime, event: { id: '7' } },
          { type: 'EVENT', id: 'b3', startTime },
        ],
        XDINING_EVENT: [{ type: 'XDINING_EVENT', id: 'b4', startTime, event: { id: '8' } }],
      },
    },
  });
  const marks = eventsSelectedDate(state).map(({ id, xDiningEvent, bookingId }) => [
    xDiningEvent ? `dinner ${id}` : id,
    bookingId,
  ]);
  // Both dinners start at 19:00, so their order here relies on the sort leaving equal start times
  // in input order.
  expect(marks).toEqual([
    ['quiz-today', undefined],
    ['7', 'b2'],
    ['8', undefined],
    ['dinner 7', undefined],
    ['dinner 8', 'b4'],
    [undefined, undefined],
  ]);
});

// The ashore case is set on the day of disembarkation itself, which still counts as part of the
// cruise. Off the ship's network the answer has to come from the booking's dates and the clock.
test.each([
  { case: 'aboard', state: stateWith({ app: { network: 'SHIP' } }), message: messages.noEventsMessage },
  {
    case: 'ashore during the cruise',
    state: stateWith({
      app: { network: 'CLOUD' },
      ship: { time: shipClockAt('2024-03-08T10:00') },
      account: { cruiseBookings: [{ sailDate: '20240301', disembarkationDate: '20240308' }] },
    }),
    message: messages.noEventsMessage,
  },
  {
    case: 'before the cruise',
    state: stateWith({
      app: { network: 'CLOUD' },
      ship: { time: shipClockAt('2024-02-20T10:00') },
      account: { cruiseBookings: [{ sailDate: '20240301', disembarkationDate: '20240308' }] },
    }),
    message: messages.noEventsComeBackLater,
  },
])('explains an empty list $case', ({ state, message }) => {
  expect(noEventsString(state)).toBe(message);
});

// With an hour of grace at noon the limit is 11:00, so yoga at 10:59 is past and the tasting at
// 11:01 is still upcoming.
test('counts activities as past an hour after their start, and lists those of a day by category', () => {
  const activities = [
    { ...eventAt('golf', '09:00'), extraCost: true },
    { ...eventAt('yoga', '10:59') },
    { ...eventAt('spinning', '10:00'), extraCost: true },
    { ...eventAt('tasting', '11:01'), extraCost: true },
    { id: 'tomorrow', startTime: '2024-03-06T09:00:00Z', extraCost: true },
  ];
  // The feature flag has to be on, because otherwise the stored filter is ignored and the list
  // falls back to SHOW_ALL.
  const stateWithFilter = (filterType: string) =>
    stateWith({
      app: { featureFlags: { EVENT_ACTIVITY_FILTER: true }, eventActivities: { filterType } },
      ship: { time: shipClockAt('2024-03-05T12:00') },
      cruise: { eventActivities: activities },
    });
  const idsByDate = (filterType: string) => {
    const lists = filteredEventActivitiesByDate(stateWithFilter(filterType), '2024-03-05');
    return [lists.activeEventActivities, lists.pastEventActivities].map(list => list.map(({ id }) => id));
  };
  expect(idsByDate('SHOW_ALL')).toEqual([['tasting'], ['yoga', 'spinning', 'golf']]);
  expect(idsByDate('EXTRA_COST')).toEqual([['tasting'], ['spinning', 'golf']]);
  // Without the ship's time nothing can be called past or upcoming, so both lists stay empty
  // although activities exist.
  const withoutClock = stateWith({ cruise: { eventActivities: activities } });
  expect(filteredEventActivities(withoutClock)).toEqual({
    activeEventActivities: [],
    pastEventActivities: [],
  });
});
