/*
 * Checks the home selectors against states built for a chosen ship time. The tables share one
 * itinerary with several calls on the same date, and small builders for bookings. Each row changes
 * the time or a few fields, and the test compares what the selector returns. Many rows sit on
 * either side of a limit, so a changed comparison sign makes one of them fail.
 */
import { expect, test } from 'vitest';
import { shipClockAt, stateWith } from '~/state/testing';
import type { Deal } from '~/state/types/home';
import type { Schedule } from '~/state/types/schedule';
import { greeting, homeDayInfo, homeDayNumber, todaysDeals, upcomingActivity } from './selectors';

/**
 * The second of the three dates in the itinerary below, hence day 2.
 */
const TODAY = '2025-05-13';
const shipAt = (time: string, date = TODAY) => ({ time: shipClockAt(`${date}T${time}`) });

// Only the hour counts: 04:59 has hour 4 and is still evening, 05:00 has hour 5. Without a ship
// time there is no hour to judge by, which gives the neutral greeting.
test.each([
  ['00:30', 'Good Evening'],
  ['04:59', 'Good Evening'],
  ['05:00', 'Good Morning'],
  ['12:00', 'Good Afternoon'],
  ['16:59', 'Good Afternoon'],
  ['17:00', 'Good Evening'],
  [undefined, 'Hello'],
])('at %s the greeting is %s', (time, text) => {
  expect(greeting(stateWith({ ship: time ? shipAt(time) : {} })).defaultMessage).toBe(text);
});

/**
 * Fjord has no departure time, so it counts as left once the next call's arrival, 08:00, has
 * passed.
 */
const itinerary = [
  { date: '2025-05-12', dayDescription: 'Seattle' },
  { date: TODAY, dayDescription: 'Fjord' },
  { date: TODAY, dayDescription: 'Sitka', arrivalTime: '08:00', departureTime: '12:00' },
  { date: TODAY, dayDescription: 'Juneau', arrivalTime: '15:00', departureTime: '20:00' },
  { date: '2025-05-14', dayDescription: 'Ketchikan' },
];

// At 12:00 Sitka's departure is no longer ahead, so Juneau takes over, and it stays after its own
// departure because it is the last call of the date. The three calls of one date share day 2,
// which makes Ketchikan day 3.
test.each([
  [TODAY, '07:00', 'Fjord', 2],
  [TODAY, '11:59', 'Sitka', 2],
  [TODAY, '12:00', 'Juneau', 2],
  [TODAY, '23:00', 'Juneau', 2],
  ['2025-05-14', '00:00', 'Ketchikan', 3],
  ['2025-06-01', '12:00', undefined, 1],
])('on %s at %s the card shows %s as day %i', (date, time, location, number) => {
  const state = stateWith({ cruise: { itinerary }, ship: shipAt(time, date) });
  expect([homeDayInfo(state)?.location, homeDayNumber(state)]).toEqual([location, number]);
});

/**
 * Bob is in the party so that a booking of his can be told from one of Ann's.
 */
const user = { principal: 'ann', party: [{ userID: 'ann' }, { userID: 'bob' }] };
const show = { type: 'EVENT', id: 'show', title: 'Show', startTime: `${TODAY}T19:00` } as const;
const spaAt = (serviceTime: string) =>
  ({ type: 'SPA', name: 'Massage', serviceDate: TODAY, serviceTime, bookedUsers: ['ann'] }) as const;
/**
 * A tour with these times gets no start time, so anything with a time goes before it.
 */
const atLeisure = { timeDprt: '00:07', meetingTime: '00:00' };
/**
 * Ann is on the waiting list whoever is passed, so tourFor() is a tour with a waiting list and no
 * booking. It leaves at 13:00, ahead of the 19:00 show, and would win if it counted.
 */
const tourFor = (...bookedUsers: string[]) =>
  ({
    type: 'SHOREX',
    name: 'Hike',
    idTourDprt: 1,
    dateDprt: TODAY,
    timeDprt: '13:00',
    waitingUsers: ['ann'],
    bookedUsers,
  }) as const;

// An item stays until 15 minutes after its start, so the 19:00 show is there at 19:15 and gone at
// 19:16. The time in the nested event replaces the item's own: 20:30 puts the show behind the talk
// at 19:00. Juneau's departure at 20:00 is the last of the day and ends the tour at leisure.
test.each<[string, string, Partial<Schedule>, string | undefined]>([
  [
    'a booking goes before an event at the same time',
    '10:00',
    { EVENT: [show], SPA: [spaAt('19:00')] },
    'Massage',
  ],
  ['a later booking does not', '10:00', { EVENT: [show], SPA: [spaAt('19:30')] }, 'Show'],
  ['an activity stays for a quarter of an hour', '19:15', { EVENT: [show] }, 'Show'],
  ['and no longer', '19:16', { EVENT: [show] }, undefined],
  [
    'an event shows at its new time',
    '10:00',
    {
      EVENT: [
        { ...show, event: { startTime: `${TODAY}T20:30` } },
        { ...show, title: 'Talk' },
      ],
    },
    'Talk',
  ],
  ['an excursion shows with booked guests', '10:00', { EVENT: [show], SHOREX: [tourFor('ann')] }, 'Hike'],
  [
    'what others in the party have booked does not show',
    '10:00',
    { EVENT: [show], SHOREX: [{ ...tourFor('bob'), waitingUsers: [] }] },
    'Show',
  ],
  [
    'a tour at leisure hides no event',
    '10:00',
    { EVENT: [show], SHOREX: [{ ...tourFor('ann'), ...atLeisure }] },
    'Show',
  ],
  [
    'a tour at leisure shows when nothing else is left',
    '19:59',
    { EVENT: [{ ...show, startTime: `${TODAY}T10:00` }], SHOREX: [{ ...tourFor('ann'), ...atLeisure }] },
    'Hike',
  ],
  [
    'a tour at leisure ends when the ship leaves',
    '20:00',
    { SHOREX: [{ ...tourFor('ann'), ...atLeisure }] },
    undefined,
  ],
  ['but not without', '10:00', { EVENT: [show], SHOREX: [tourFor()] }, 'Show'],
])('upcoming activity: %s', (_, time, schedule, title) => {
  const state = stateWith({ account: { schedule, user }, cruise: { itinerary }, ship: shipAt(time) });
  expect(upcomingActivity(state)?.title).toBe(title);
});

// Both end dates are included, and only the date as written counts: a start of 18:00+10:00 already
// shows at 00:00 or 14:00 ship time. A date that cannot be read hides the deal, as does a missing
// image.
test.each<[Deal, string, boolean]>([
  [{}, '00:00', true],
  [{}, '23:59', true],
  [{ startDate: `${TODAY}T18:00:00+10:00`, endDate: `${TODAY}T00:00:00+10:00` }, '14:00', true],
  [{ startDate: '2025-05-14', endDate: '2025-05-14' }, '23:59', false],
  [{ startDate: '2025-05-12', endDate: '2025-05-12' }, '00:00', false],
  [{ endDate: 'soon' }, '12:00', false],
  [{ image: undefined }, '12:00', false],
])('today’s deal with %j at %s ship time shows: %s', (changes, time, shows) => {
  // The changes come last, so an undefined image replaces the valid one.
  const deal = { image: { src: 'a.jpg' }, startDate: TODAY, endDate: TODAY, ...changes };
  const state = stateWith({ app: { homepage: { offersCarousel: [{ data: [deal] }] } }, ship: shipAt(time) });
  // The carousel stays in the result when its list is empty. Its undefined name does not matter,
  // because toEqual ignores undefined properties.
  expect(todaysDeals(state)).toEqual([{ deals: shows ? [deal] : [] }]);
});
