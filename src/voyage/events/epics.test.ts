/*
 * Runs the event requests and the planner thunks against a started store with a fake clock. A test
 * first replays past actions to set up the guest, then dispatches, answers the recorded requests
 * by path and checks the resulting state, toasts or further requests. Since replies are given by
 * hand, their order can be chosen, which is how late, lost and overlapping answers are tested.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { applicationStart, updateNetworkState } from '~/core/actions/app';
import { getUserItinerarySuccess } from '~/core/actions/bookings';
import {
  addUserEvent,
  cancelXDiningEvent,
  removeUserEvent,
  startRefreshEvents,
  updateUserEvent,
} from '~/core/actions/events';
import { fetchPorts } from '~/core/actions/ports';
import { populateUserSchedule, rereadSchedule, throttledScheduleRefresh } from '~/core/actions/schedule';
import { loginSuccess, logoutComplete } from '~/core/actions/session';
import { openErrorToast, openSuccessToast } from '~/core/actions/toasts';
import { messages } from '~/messages/messages';
import { addEventToItinerary, removeEventFromItinerary } from '../planner/thunks';
import { ABOARD, ASHORE, dayRecord, SCHEDULE_PATH, TODAY } from '../testing/voyageDay';

const EVENTS = '/events/v1.0.0/event';
const MY_EVENT = '/myEvents/v1.0.0/user/1001/myEvent';

/**
 * The same number links both ids: U1 is the guest's own entry for the ship's event E1. Removals go
 * by the U id, adds by the E id.
 */
const userEvent = (number: number) => ({ id: `U${number}`, event: { id: `E${number}` } });
const twoPlanned = populateUserSchedule([dayRecord({ EVENT: [userEvent(1), userEvent(2)] })]);
/**
 * A reply to an add that has no `event`, so it cannot be taken for a new entry of the schedule.
 */
const ticket = { id: 'T1', type: 'MYEVENTS', status: 'PENDING', request: { eventId: 'E1' } };

/**
 * The clock is faked before the store starts, so that whatever the store schedules or dates
 * already runs on it.
 */
const start = (past: readonly UnknownAction[]) => {
  vi.useFakeTimers({ now: TODAY });
  const store = startStore({ past });
  return {
    ...store,
    // The store's dispatch is typed for plain actions, and a thunk is a function, hence the cast.
    run: (thunk: ReturnType<typeof addEventToItinerary>) => store.dispatch(thunk as unknown as UnknownAction),
    planned: () => store.read(state => state.account.schedule.EVENT.map(({ id }) => id)),
    errors: () => store.actions.filter(openErrorToast.match).map(({ message }) => message),
  };
};

const bookings = [{ bookingNumber: 'B1', sailDate: '20250530', disembarkationDate: '20250606' }];
/**
 * Gives a token and a booking but no principal, which the test of a guest without one relies on.
 */
const withBooking = loginSuccess({ token: 't1', details: { bookings } });
/**
 * The dates have dashes here and none in the booking. The expected query is without dashes in both
 * cases.
 */
const ownDays = getUserItinerarySuccess([{ date: '2025-06-01' }, { date: '2025-06-08' }]);

// The rows follow the order in which the dates are looked up. Own itinerary days win, here 1 to 8
// June. A booking counts only away from the ship's network, so on board the path has no dates. In
// the cloud without a ship nothing is sent at all.
test.each([
  ['with an own itinerary', [...ABOARD, ownDays], [`${EVENTS}?fromDate=20250601&toDate=20250608`]],
  ['ashore with a booking', [...ASHORE, withBooking], [`${EVENTS}?fromDate=20250530&toDate=20250606`]],
  ['on board with a booking', [...ABOARD, withBooking], [EVENTS]],
  ['ashore without a ship', [updateNetworkState('CLOUD'), withBooking], []],
])('the programme of a guest %s', (_who, past, paths) => {
  const { dispatch, requests } = start(past);
  dispatch(startRefreshEvents());
  expect(requests.map(({ path }) => path)).toEqual(paths);
});

// Of the three records, E2 fails for its title, which is an object, and `null` is no record. Just
// E1 is left, in both places of the state.
test('a broken event is left out of the programme, and a failed load keeps it', () => {
  const { dispatch, request, read } = start(ABOARD);
  dispatch(startRefreshEvents());
  request(EVENTS).reply([{ id: 'E1' }, { id: 'E2', title: {} }, null]);
  vi.advanceTimersByTime(1);
  // `force` gets past the throttle, which would otherwise hold back a second load of the same path
  // for five minutes.
  dispatch(startRefreshEvents({ force: true }));
  request(EVENTS).fail({ message: 'Down', status: 500 });
  expect(read(state => [state.cruise.allCruiseEvents, state.cruise.eventActivities])).toEqual([
    [{ id: 'E1' }],
    [{ id: 'E1' }],
  ]);
});

// The second fetch must not cancel the first. A search without results still stores an entry with
// empty data for MCR.
test('two ports of one date are both searched, and one without a page is held as empty', () => {
  const { dispatch, requests, read } = start(ABOARD);
  dispatch(fetchPorts('POP'));
  dispatch(fetchPorts('MCR'));
  requests[0]?.reply({ results: [{ id: 'POP', data: { name: 'Puerto Plata' } }] });
  requests[1]?.reply({ results: [] });
  expect(read(state => state.cruise.ports)).toEqual([
    { id: 'POP', data: { name: 'Puerto Plata' } },
    { id: 'MCR', data: {} },
  ]);
});

// Three taps make two requests, because the second E1 comes while the first is still open. The
// answers arrive in reverse, and the plan keeps the order of arrival: U2, then U1.
test('in the list, adds of two events run side by side and a second tap on one is ignored', () => {
  const { dispatch, requests, planned } = start(ABOARD);
  for (const id of ['E1', 'E1', 'E2']) dispatch(addUserEvent(id));
  expect(requests.map(({ options }) => options.body)).toEqual(['{"eventId":"E1"}', '{"eventId":"E2"}']);
  requests[1]?.reply(userEvent(2));
  requests[0]?.reply(userEvent(1));
  expect(planned()).toEqual(['U2', 'U1']);
});

// Unlike the list, the planner lets one add run at a time: the second sends nothing and shows an
// error. The start of the application then clears the loading state that the unanswered first add
// has left.
test('the planner refuses a second add, and no card is loading after a start', () => {
  const { dispatch, run, requests, errors, read } = start(ABOARD);
  const loading = () =>
    read(state => Object.values(state.app.eventActivities.status).filter(({ isLoading }) => isLoading));
  run(addEventToItinerary('E1'));
  run(addEventToItinerary('E2'));
  expect([requests.length, loading().length, errors()]).toEqual([1, 1, [messages.errorAddingToMyItinerary]]);
  dispatch(applicationStart());
  expect(loading()).toEqual([]);
});

test('a guest without a principal sends nothing', () => {
  const { dispatch, run, requests, read } = start([updateNetworkState('CLOUD'), withBooking]);
  run(addEventToItinerary('E1'));
  dispatch(addUserEvent('E1'));
  dispatch(cancelXDiningEvent({ bookingId: 1 }));
  expect([requests, read(state => state.app.eventActivities.status)]).toEqual([[], {}]);
});

// A timeout does not say whether the server made the entry. The schedule is therefore read, and U1
// in it shows that the add went through.
test('when the answer to an add is lost, the schedule tells whether it was made', () => {
  const { dispatch, request, planned } = start(ASHORE);
  dispatch(addUserEvent('E1'));
  request(MY_EVENT).fail({ message: 'Gateway Timeout', status: 504 });
  request(SCHEDULE_PATH).reply([dayRecord({ EVENT: [userEvent(1)] })]);
  expect(planned()).toEqual(['U1']);
});

test.each([throttledScheduleRefresh(), rereadSchedule()])(
  'after $type, an add and a removal that are answered at once start the read of the schedule over',
  load => {
    const { dispatch, request, planned, read } = start([...ABOARD, twoPlanned]);
    dispatch(load);
    // Taken now, because after the changes the same path is requested again and this older request
    // has to be answered separately.
    const early = request(SCHEDULE_PATH);
    const waiting = read(state => state.app.waiting);
    dispatch(addUserEvent('E3'));
    dispatch(removeUserEvent({ eventId: 'E1', userEventId: 'U1' }));
    vi.advanceTimersByTime(1);
    request(MY_EVENT).reply(userEvent(3));
    request(`${MY_EVENT}/U1`).reply({});
    // This answer was requested before the changes. Taken over, it would bring U1 back and drop
    // U3, so the plan has to stay at U2 and U3.
    early.reply([dayRecord({ EVENT: [userEvent(1), userEvent(2)] })]);
    expect(planned()).toEqual(['U2', 'U3']);
    // The read that was started over still waits under the same keys as the first one.
    expect(read(state => state.app.waiting)).toEqual(waiting);
    // The answer to the new read does replace the plan: U2 is gone because the server no longer
    // lists it.
    request(SCHEDULE_PATH).reply([dayRecord({ EVENT: [userEvent(3)] })]);
    expect(planned()).toEqual(['U3']);
  },
);

// The second refresh falls under the throttle, so the number of requests stays the same. The add
// must not lift that throttle.
test('the stored schedule has an added event, and is not read again for it', () => {
  const { dispatch, request, requests } = start(ABOARD);
  dispatch(throttledScheduleRefresh());
  request(SCHEDULE_PATH).reply([]);
  dispatch(addUserEvent('E1'));
  request(MY_EVENT).reply(userEvent(1));
  const sent = requests.length;
  dispatch(throttledScheduleRefresh());
  expect(requests).toHaveLength(sent);
});

// Each removal waits two seconds: nothing is sent at 1999 ms, and both go out at 2000. The thunks
// get E ids, and the paths show the U ids found in the schedule. When the second removal fails, U2
// is still planned and an error is shown.
test('two quick removals both go out after two seconds, with the ids of the user events', () => {
  const { run, request, requests, planned, errors } = start([...ABOARD, twoPlanned]);
  run(removeEventFromItinerary('E1'));
  run(removeEventFromItinerary('E2'));
  vi.advanceTimersByTime(1999);
  expect(requests).toEqual([]);
  vi.advanceTimersByTime(1);
  request(`${MY_EVENT}/U1`).reply({});
  request(`${MY_EVENT}/U2`).fail({ message: 'Down', status: 500 });
  expect([planned(), errors()]).toEqual([['U2'], [messages.errorRemovingToMyItinerary]]);
});

// A change is a removal followed by an add. If the add answers with an entry, U9 takes the place
// of U1 and a success is reported. If it answers with a ticket, U1 is gone, the ticket is stored
// and no success is shown yet.
test.each([
  ['the new entry', { ...userEvent(1), id: 'U9' }, { planned: ['U2', 'U9'], tickets: 0, successes: 1 }],
  ['a ticket', ticket, { planned: ['U2'], tickets: 1, successes: 0 }],
])('a changed event is replaced by %s', (_what, reply, expected) => {
  const { dispatch, request, planned, actions, read } = start([...ASHORE, twoPlanned]);
  dispatch(updateUserEvent({ eventId: 'E1', userEventId: 'U1' }));
  request(`${MY_EVENT}/U1`).reply({});
  request(MY_EVENT).reply(reply);
  expect({
    planned: planned(),
    tickets: read(state => state.account.tickets.length),
    successes: actions.filter(openSuccessToast.match).length,
  }).toEqual(expected);
  expect(read(state => state.app.waiting)).toEqual([]);
});

// The two requests are the removal and a read of the schedule, so no add has gone out. As that
// read fails too, the plan falls back on the two entries it had.
test('a replacement whose removal fails adds nothing', () => {
  const { dispatch, request, requests, planned, errors, read } = start([...ABOARD, twoPlanned]);
  dispatch(updateUserEvent({ eventId: 'E1', userEventId: 'U1' }));
  requests[0]?.fail({ message: 'Down', status: 500 });
  request(SCHEDULE_PATH).fail({ message: 'Down', status: 500 });
  expect([requests.length, planned(), errors()]).toEqual([
    2,
    ['U1', 'U2'],
    [messages.errorUpdatingToMyItinerary],
  ]);
  expect(read(state => state.app.waiting)).toEqual([]);
});

// The removal is sent by the first guest but answered when the second is signed in. An add would
// end in "/myEvent", while the removal ends in "/U1", so the filter finds adds only.
test('a replacement ends with the sign-out, and adds nothing for the next guest', () => {
  const { dispatch, request, requests, read } = start([...ABOARD, twoPlanned]);
  dispatch(updateUserEvent({ eventId: 'E1', userEventId: 'U1' }));
  const removal = request(`${MY_EVENT}/U1`);
  dispatch(logoutComplete());
  dispatch(loginSuccess({ token: 't2', principal: '2002' }));
  removal.reply({});
  expect(requests.filter(({ path }) => path.endsWith('/myEvent'))).toEqual([]);
  expect(read(state => state.app.waiting)).not.toContain('UPDATE_EVENT_FROM_ITINERARY');
});

test('a cancelled dinner reloads programme and schedule, also ashore, and a failed one says so', () => {
  const { dispatch, request, requests, errors, read } = start(ASHORE);
  dispatch(startRefreshEvents());
  request(EVENTS).reply([]);
  // A function, because each cancellation makes a request of its own that can be looked up only
  // after the dispatch.
  const cancellation = () => request('/myEvents/v1.0.0/xdining/event/user/1001/bookingId/7/?fidelioId=1001');
  dispatch(cancelXDiningEvent({ bookingId: 7 }));
  cancellation().fail({ message: 'Down', status: 500 });
  expect(errors()).toEqual([messages.errorRemovingToMyItinerary]);
  dispatch(cancelXDiningEvent({ bookingId: 7 }));
  cancellation().reply({});
  // The programme was loaded just before, yet it is requested again, so the throttle does not stop
  // this reload. Neither request is answered here, which is what makes the check of the waiting
  // keys below meaningful.
  expect(requests.slice(-2).map(({ path }) => path)).toEqual([EVENTS, SCHEDULE_PATH]);
  // A slow programme must not keep the list covered.
  expect(read(state => state.app.waiting)).not.toContain('EVENTS_REFRESH');
});
