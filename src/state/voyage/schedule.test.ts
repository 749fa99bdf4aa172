/*
 * Checks how a guest's raw schedule becomes the lists, routes and tickets that the selectors
 * return. `planOf` builds a state around one fixed day with the ship's clock at 14:00, unless a
 * test says otherwise, and supplies the restaurants and the programme that bookings refer to. The
 * tests then follow the schedule through its stages: which bookings concern the guest, how they
 * are grouped and sorted by day, and which count as past. The last group builds its own states, in
 * which the same people appear under two sets of ids.
 */
import { describe, expect, test } from 'vitest';
import { shipClockAt, stateWith } from '../testing';
import type { ShipEvent } from '../types/events';
import type { PartyMember } from '../types/party';
import type { Schedule } from '../types/schedule';
import { userEventTickets } from './eventTickets';
import {
  eventByIdSelector,
  userAllMyItineraryEvents,
  userMyItineraryEventsByDate,
  userMyItineraryEventsMap,
} from './myItinerary';
import {
  userDining,
  userDiningEvent,
  userEvents,
  userShorex,
  userSpa,
  userXDining,
  userXDiningEvent,
} from './schedule';

const person = (userID: string): PartyMember => ({ userID, firstName: userID, lastName: 'Lee' });
const day = '2024-03-05';

/**
 * What a test may vary. `aboard` chooses between the ship's network and the cloud, and `plannerOn`
 * sets the flag that lets land tours into the plan.
 */
interface Plan {
  schedule: Partial<Schedule>;
  principal?: string;
  clock?: string;
  plannerOn?: boolean;
  aboard?: boolean;
}

/** Ann travels with Bob; Cy joined their booking before the cruise. */
const planOf = ({
  schedule,
  principal = 'ann',
  clock = `${day}T14:00`,
  plannerOn = false,
  aboard = true,
}: Plan) =>
  stateWith({
    account: {
      schedule,
      user: { principal, party: [person('ann'), person('bob')], partyPrecruise: [person('cy')] },
    },
    app: {
      featureFlags: { DAILY_PLANNER: plannerOn },
      itinerary: { selectedDate: day },
      network: aboard ? 'SHIP' : 'CLOUD',
    },
    cruise: {
      allCruiseEvents: [{ id: 'show', title: 'Show', description: 'With songs', startTime: `${day}T21:00` }],
      restaurants: {
        GRILL: { restaurantKey: 'GRILL', name: 'The Grill', display: true, silverwhereId: 7 },
        ATRIUM: {
          restaurantKey: 'ATRIUM',
          name: 'Atrium',
          display: true,
          additionalLocationCodes: ['VELMO'],
        },
      },
    },
    ship: { time: shipClockAt(clock) },
  });

// The table at 00:00 is not listed in any row, so a listed guest has one table and not two. A
// table for bob alone does not concern ann, but without a principal it is enough that the
// passenger belongs to the party. Dining events are wider: one for bob is listed for ann too, and
// only dan, whom no party list names, gets none.
test.each([
  { principal: 'ann', passengers: ['ann'], isListed: true },
  { principal: 'ann', passengers: ['bob'], isListed: false },
  { principal: 'ann', passengers: ['cy'], isListed: true },
  { principal: '', passengers: ['bob'], isListed: true },
  { principal: '', passengers: ['dan'], isListed: false },
])('a table for $passengers concerns the guest with the principal "$principal": $isListed', each => {
  const { principal, passengers, isListed } = each;
  const schedule: Partial<Schedule> = {
    DINING: [
      { type: 'DINING', date: day, time: '19:00', passengers },
      { type: 'DINING', date: day, time: '00:00', passengers },
    ],
    DINING_EVENT: [{ type: 'DINING_EVENT', date: day, time: '19:00', guests: passengers }],
  };
  const state = planOf({ principal, schedule });
  expect(userDining(state)).toHaveLength(isListed ? 1 : 0);
  expect(userDiningEvent(state)).toHaveLength(passengers.includes('dan') ? 0 : 1);
});

// Being over is a matter of the date here: at 14:00 the tour that left at 08:00 today still leads
// to its ticket, while yesterday's leads to the tour page. An empty departure time changes
// nothing.
test.each(['08:00', ''])(
  'an excursion at "%s" leads to its ticket while the guest sails and it is not over',
  timeDprt => {
    const tour = { type: 'SHOREX', idTourDprt: 9, waitingUsers: ['ann'], timeDprt } as const;
    const schedule = {
      SHOREX: [
        { ...tour, dateDprt: '2024-03-04' },
        { ...tour, dateDprt: day, idBlockMgmt: 0 },
      ],
    };
    const routes = (aboard: boolean) => {
      const days = userAllMyItineraryEvents(planOf({ schedule, aboard }));
      return ['2024-03-04', day].map(date => days[date]?.[0]?.url);
    };
    expect(routes(true)).toEqual(['/shorex/9', '/account/wallet/shorexticket/9']);
    // Off the ship's network even today's excursion leads to the tour page.
    expect(routes(false)).toEqual(['/shorex/9', '/shorex/9']);
  },
);

test('aboard, the itinerary also lists the tours and treatments of the others in the party', () => {
  const schedule: Partial<Schedule> = {
    SHOREX: ['ann', 'bob', 'dan'].map(id => ({
      type: 'SHOREX',
      idTourDprt: `tour-${id}`,
      dateDprt: day,
      timeDprt: '15:00',
      bookedUsers: [id],
    })),
    SPA: ['ann', 'bob', 'dan'].map(id => ({
      type: 'SPA',
      name: `spa ${id}`,
      serviceDate: day,
      serviceTime: '16:00',
      bookedUsers: [id],
    })),
    DINING: [{ type: 'DINING', date: day, time: '19:00', passengers: ['bob'] }],
    XDINING: [{ type: 'XDINING', date: day, time: '19:00', users: ['bob'] }],
    EVENT: [{ type: 'EVENT', startTime: `${day}T21:00`, users: ['bob'] }],
  };
  const state = planOf({ schedule });
  // Spa items have no route, so they show up by name. Bob's tour opens the tour page, since the
  // ticket route is for ann's own. Dan's bookings are missing, and so are bob's tables and his
  // event, which are not shared within the party.
  expect(userAllMyItineraryEvents(state)[day]?.map(({ url, name }) => url ?? name)).toEqual([
    '/account/wallet/shorexticket/tour-ann',
    '/shorex/tour-bob',
    'spa ann',
    'spa bob',
  ]);
  // The single selectors stay with the guest's own bookings, so the companions' items are added
  // for the itinerary alone.
  expect(userShorex(state).map(({ idTourDprt }) => idTourDprt)).toEqual(['tour-ann']);
  expect(userSpa(state).map(({ name }) => name)).toEqual(['spa ann']);
});

/**
 * Three items start at 21:00 to test the order within one moment, and the walk, the gifts and the
 * hike have no time at all. The restaurant id is the string 7 here but a number in the state, and
 * the dinner's date carries a time part.
 */
const fullDay: Partial<Schedule> = {
  DINING: [
    {
      type: 'DINING',
      id: 'dinner',
      date: `${day}T00:00:00`,
      time: '21:00',
      passengers: ['ann'],
      silverwhereId: '7',
    },
  ],
  EVENT: [
    {
      type: 'EVENT',
      id: 'mine',
      startTime: `${day}T21:00`,
      event: { id: 'show', startTime: `${day}T21:00` },
    },
    { type: 'EVENT', id: 'talk', startTime: `${day}T10:30:00Z` },
  ],
  GIFT: [
    { type: 'GIFT', id: 'wine', serviceDate: day },
    { type: 'GIFT', id: 'cake', serviceDate: day, giftIsSurprise: true },
  ],
  SHOREX: [
    { type: 'SHOREX', id: 'walk', dateDprt: day, bookedUsers: ['ann'] },
    { type: 'SHOREX', id: 'cruise', dateDprt: day, timeDprt: '21:00', bookedUsers: ['ann'] },
  ],
  SPA: [{ type: 'SPA', id: 'massage', serviceDate: day, serviceTime: '09:00', bookedUsers: ['ann'] }],
  TOUR_EVENT: [{ type: 'TOUR_EVENT', id: 'hike', date: day }],
};

test('lists a day in order of time, with gifts and land tours last and without surprise gifts', () => {
  const ids = (plannerOn: boolean) =>
    userAllMyItineraryEvents(planOf({ schedule: fullDay, plannerOn }))[day]?.map(item => item.id);
  // An excursion without a time comes first, and a gift without one after the timed items. At
  // 21:00 the order of types decides: excursion, event, dinner. The cake is a surprise and is left
  // out.
  const booked = ['walk', 'massage', 'talk', 'cruise', 'mine', 'dinner', 'wine'];
  expect(ids(false)).toEqual(booked);
  expect(ids(true)).toEqual([...booked, 'hike']);
});

test('a reservation gets its restaurant and the route to it', () => {
  const dinner = userAllMyItineraryEvents(planOf({ schedule: fullDay }))[day]?.find(
    ({ id }) => id === 'dinner',
  );
  // The date is cut to its day, which is also the key of the group, and the id matches although
  // one side is a string and the other a number.
  expect(dinner).toMatchObject({ date: day, url: '/dining/GRILL', info: { name: 'The Grill' } });
});

// The two lookups use different ids. The map prefers the id of the ship event, so `show` leads to
// the entry `mine`, while `eventByIdSelector` compares the entry's own id and finds nothing for
// `show`. It searches the whole schedule and not the filtered plan, so it still finds the surprise
// gift.
test('finds an item of the day by the programme’s id, and any item by its own', () => {
  const state = planOf({ schedule: fullDay });
  expect(userMyItineraryEventsMap(state).show?.id).toBe('mine');
  expect(eventByIdSelector(state, 'cake')).toMatchObject({ id: 'cake', type: 'GIFT' });
  expect(eventByIdSelector(state, 'show')).toBeUndefined();
});

test('an item counts as past once the grace period after its start is over', () => {
  const schedule: Partial<Schedule> = {
    EVENT: ['12:59', '13:00', '13:46'].map(time => ({
      type: 'EVENT',
      id: time,
      startTime: `${day}T${time}`,
    })),
    DINING_EVENT: [{ type: 'DINING_EVENT', date: day, time: '20:00', guests: ['ann'], eventCode: 'VELMO' }],
  };
  const state = planOf({ schedule });
  const past = (grace?: number) =>
    userMyItineraryEventsByDate(state, day, grace).myPastEvents.map(({ id }) => id);
  // The default grace of 60 minutes puts the cut-off at 13:00. The comparison is strict, so an
  // item that began at 13:00 sharp is still active.
  expect(past()).toEqual(['12:59']);
  // With 15 minutes the cut-off is 13:45, which makes 13:00 past and leaves 13:46 active.
  expect(past(15)).toEqual(['12:59', '13:00']);
  // The venue code is listed among the additional codes of the Atrium, so the item takes that
  // restaurant's name.
  expect(userMyItineraryEventsByDate(state, day).myActiveEvents.at(-1)?.displayName).toBe('Atrium');
});

// All four tours share the departure time 00:07, which alone would make them past by 14:00. A
// different meeting time replaces it: 18:30 is still to come and 09:30 is over. A tour without
// one, or with the same 00:07, stays active and is sorted behind the evening's items.
test('a tour at leisure lasts all day, unless its guests meet at a fixed time', () => {
  const tour = { type: 'SHOREX', dateDprt: day, timeDprt: '00:07:00', bookedUsers: ['ann'] } as const;
  const schedule: Partial<Schedule> = {
    SHOREX: [
      { ...tour, id: 'beach' },
      { ...tour, id: 'ferry', meetingTime: '00:07' },
      { ...tour, id: 'evening walk', meetingTime: '18:30' },
      { ...tour, id: 'morning walk', meetingTime: '09:30:00' },
    ],
    SPA: [{ type: 'SPA', id: 'massage', serviceDate: day, serviceTime: '18:00', bookedUsers: ['ann'] }],
  };
  const { myActiveEvents, myPastEvents } = userMyItineraryEventsByDate(planOf({ schedule }), day);
  expect(myActiveEvents.map(({ id }) => id)).toEqual(['massage', 'evening walk', 'beach', 'ferry']);
  expect(myPastEvents.map(({ id }) => id)).toEqual(['morning walk']);
});

// The day view moves an event to the ship's time, even to another date, and takes the ship's
// duration where there is one: `later` gets 60 minutes, `earlier` keeps 45. An entry without a
// ship event, or whose event has no start, keeps its own time. `over` moves from 22:00 to 12:30,
// before the cut-off at 13:00, and so is not active.
test('a day holds its events at the times that the ship has set since, and the guest’s list keeps the old ones', () => {
  const plan = (id: string, startTime: string, event?: ShipEvent) =>
    ({ type: 'EVENT', id, startTime: `${day}T${startTime}`, duration: 45, event }) as const;
  const schedule: Partial<Schedule> = {
    EVENT: [
      plan('later', '12:30', { startTime: `${day}T18:30`, duration: 60 }),
      plan('earlier', '22:00', { startTime: `${day}T16:30` }),
      plan('over', '22:00', { startTime: `${day}T12:30` }),
      plan('tomorrow', '17:00', { startTime: '2024-03-06T17:00' }),
      plan('unknown', '17:30'),
      plan('without a time', '17:45', { id: 'quiz' }),
    ],
  };
  const state = planOf({ schedule });
  const active = (date: string) =>
    userMyItineraryEventsByDate(state, date).myActiveEvents.map(
      item => item.type === 'EVENT' && [item.id, item.startTime?.toFormat('HH:mm'), item.duration],
    );
  expect(active(day)).toEqual([
    ['earlier', '16:30', 45],
    ['unknown', '17:30', 45],
    ['without a time', '17:45', 45],
    ['later', '18:30', 60],
  ]);
  expect(active('2024-03-06')).toEqual([['tomorrow', '17:00', 45]]);
  // This list sorts by the old times, so `later` leads with 12:30 and `tomorrow` remains on its
  // first day. The two entries at 22:00 keep the order of the schedule.
  expect(userAllMyItineraryEvents(state)[day]?.map(({ id }) => id)).toEqual([
    'later',
    'tomorrow',
    'unknown',
    'without a time',
    'earlier',
    'over',
  ]);
});

test('a ticket takes its details from the programme, and is dropped with its event', () => {
  const ticket = { type: 'XDINING_EVENT', startTime: `${day}T21:00`, users: ['cy'] } as const;
  const schedule = {
    XDINING_EVENT: [
      { ...ticket, event: { id: 'show' } },
      { ...ticket, event: { id: 'gone' } },
    ],
  };
  // For an array `toMatchObject` also compares the length, so this proves that the ticket for
  // `gone`, an event the programme lacks, is dropped.
  expect(userEventTickets(planOf({ schedule }))).toMatchObject([
    { description: 'With songs', guests: [{ userID: 'cy' }] },
  ]);
});

describe('purchases, which name the ids of the reservation system', () => {
  const ann = { ...person('ann'), corvelId: '55' };
  const bob = { ...person('bob'), bookingNumber: 'B1', sequenceNumber: 2 };
  // The same two people under the ids that purchases use. The records of ann share `corvelId` with
  // the party, those of bob the booking and sequence numbers, so a match does not need equal user
  // ids.
  const booked = [
    { ...ann, userID: '901' },
    { ...bob, userID: '902' },
  ];
  const stateOf = (party: readonly PartyMember[], schedule: Partial<Schedule>) =>
    stateWith({
      account: { schedule, user: { principal: 'ann', corvelId: '55', party, partyPrecruise: booked } },
      ship: { time: shipClockAt(`${day}T14:00`) },
    });

  // Ann's principal is not among the users of either purchase. 901 has to be recognised as hers
  // through her other record, and 902 as someone else's.
  test('show the guest’s own table and event, and not those of a companion', () => {
    const state = stateOf([ann, bob], {
      XDINING: ['901', '902'].map(id => ({ type: 'XDINING', id, date: day, time: '19:00', users: [id] })),
      EVENT: ['901', '902'].map(id => ({ type: 'EVENT', id, startTime: `${day}T21:00`, users: [id] })),
    });
    expect(userXDining(state).map(({ id }) => id)).toEqual(['901']);
    expect(userEvents(state).map(({ id }) => id)).toEqual(['901']);
  });

  // The staterooms are set on the party's records alone, so a ticket for 901 and 902 has to find
  // its way back to these. A stay that ends today still counts, while one that ended yesterday
  // leaves the guests on the ticket without a cabin.
  test.each([
    { lastDay: day, users: ['901', '902'], cabins: ['7042', '7042'] },
    { lastDay: day, users: ['ann', 'bob'], cabins: ['7042', '7042'] },
    { lastDay: '2024-03-04', users: ['901', '902'], cabins: [undefined, undefined] },
  ])('with a party until $lastDay, a ticket for $users names the staterooms $cabins', each => {
    const stateroom = { cabin: '7042', estimatedDisembarkationDate: each.lastDay };
    const party = [ann, bob].map(member => ({ ...member, ...stateroom }));
    const state = stateOf(party, { XDINING_EVENT: [{ type: 'XDINING_EVENT', users: each.users }] });
    expect(userXDiningEvent(state)[0]?.guests?.map(({ cabin }) => cabin)).toEqual(each.cabins);
  });

  // Ann appears twice in the party, with one `corvelId` and two cabins, yet must not become two
  // guests on a ticket. An id that the party itself contains picks exactly that record, so `ann2`
  // gives 7044. The id 901 fits both of her records and gives 7042, although the one with 7044
  // comes first in the list.
  test.each([
    { users: ['ann2', 'bob'], cabins: ['7044', '7042'] },
    { users: ['ann', 'bob'], cabins: ['7042', '7042'] },
    { users: ['901', '902'], cabins: ['7042', '7042'] },
  ])('with two staterooms, a guest has one ticket: for $users, those of $cabins', ({ users, cabins }) => {
    const party = [
      { ...ann, userID: 'ann2', cabin: '7044' },
      { ...ann, cabin: '7042' },
      { ...bob, cabin: '7042' },
    ];
    const state = stateOf(party, { XDINING_EVENT: [{ type: 'XDINING_EVENT', users }] });
    expect(userXDiningEvent(state)[0]?.guests?.map(({ cabin }) => cabin)).toEqual(cabins);
  });
});
