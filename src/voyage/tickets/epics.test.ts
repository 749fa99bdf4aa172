import { expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { updateNetworkState } from '~/core/actions/app';
import { addNotificationDestination } from '~/core/actions/notifications';
import { loginSuccess, logoutComplete } from '~/core/actions/session';
import { refreshShorexSuccess, startShorexReservation } from '~/core/actions/shorex';
import { makeReservationPending } from '~/core/actions/tickets';
import type { AppAction } from '~/core/epics/types';
import { shorexPendingReservations } from '~/state/purchase/shorex';
import type { ServerTour } from '~/state/types/shorex';
import { ABOARD, ASHORE, dayRecord } from '../testing/voyageDay';

const PATH = '/ticket/v1.0.0/ticket/T1';
const CONFIRMED = { status: 'COMPLETE', responseStatus: { requestStatus: 'CONFIRMED' } };
const DECLINED = {
  status: 'COMPLETE',
  responseStatus: { requestStatus: 'DECLINED' },
  response: { message: 'Full' },
};

const withTicket = (type: string, past: readonly AppAction[] = ASHORE) => {
  const store = startStore({ past });
  store.dispatch(makeReservationPending({ reservationTicket: { id: 'T1', type } }));
  return {
    ...store,
    polls: () => store.requests.filter(({ path }) => path === PATH).length,
    tickets: () => store.read(state => state.account.tickets),
  };
};

test('a ticket is polled every 30 seconds until it is decided, and a failed poll decides nothing', () => {
  const { request, polls, tickets, read } = withTicket('MYEVENTS');
  const undecided = [
    () => request(PATH).reply({ status: 'PENDING' }),
    () => request(PATH).fail({ message: 'Down', status: 500 }),
    () => request(PATH).reply('<html>'),
  ];
  for (const [index, answer] of undecided.entries()) {
    answer();
    vi.advanceTimersByTime(29_999);
    expect([polls(), tickets().length]).toEqual([index + 1, 1]);
    vi.advanceTimersByTime(1);
  }
  request(PATH).reply({ ...CONFIRMED, userScheduleForDay: dayRecord({ EVENT: [{ id: 'U1' }] }) });
  vi.advanceTimersByTime(60_000);
  expect([polls(), tickets()]).toEqual([4, []]);
  expect(read(state => state.account.schedule.EVENT)).toMatchObject([{ id: 'U1' }]);
});

const table = { request: { restaurant: 'CGR', mealPeriod: 'DINNER' }, userList: ['1001'] };
const tour = { request: { transactionId: 9 }, path: '/excursions/v1.0.0/tour/8101' };
const error = { data: { message: 'Full' }, status: DECLINED.responseStatus };

test.each([
  [
    'DINING',
    { ...CONFIRMED, ...table, response: { reservationID: 5 } },
    {
      type: 'DINING_RESERVATION_SUCCESS_OFFSHIP',
      reservationID: 5,
      restaurantCode: 'CGR',
      selectedGuests: ['1001'],
    },
  ],
  [
    'DINING',
    { ...DECLINED, ...table, status: undefined },
    { type: 'DINING_RESERVATION_FAILURE', restaurantCode: 'CGR', error },
  ],
  [
    'EXCURSIONS',
    { ...CONFIRMED, ...tour },
    { type: 'SHOREX_RESERVATION_SUCCESS_OFFSHIP', departureID: '8101', reservationID: 9 },
  ],
  ['EXCURSIONS', { ...DECLINED, ...tour }, { type: 'SHOREX_BOOKING_FAILURE', departureID: '8101', error }],
  ['MYEVENTS', DECLINED, { type: 'EVENT_RESERVATION_FAILURE' }],
])('a decided %s ticket ends as its booking would (%#)', (type, reply, outcome) => {
  const { request, actions, tickets } = withTicket(type);
  request(PATH).reply(reply);
  expect(actions.filter(action => action.type === outcome.type)).toMatchObject([
    { ...outcome, ticketId: 'T1' },
  ]);
  expect(tickets()).toEqual([]);
});

const tours = refreshShorexSuccess([
  {
    nbrTour: 'REEF',
    excursionDepartures: [
      { idTourDprt: 8100, dateDprt: '2025-05-31' },
      { idTourDprt: 8101, dateDprt: '2025-06-01' },
    ],
  } as ServerTour,
]);

test.each([
  ['a table of yesterday', 0, 'DINING', { request: { date: '20250531' } }],
  ['a table of today', 1, 'DINING', { request: { date: '20250601' } }],
  ['a tour of yesterday', 0, 'EXCURSIONS', { path: '/excursions/v1.0.0/tour/8100' }],
  ['a tour of today that also went yesterday', 1, 'EXCURSIONS', { path: '/excursions/v1.0.0/tour/8101' }],
  ['a tour that is not loaded', 1, 'EXCURSIONS', { path: '/excursions/v1.0.0/tour/9' }],
])('the decision on %s gives %i notices', (_what, count, type, ticket) => {
  for (const decision of [CONFIRMED, DECLINED]) {
    const { request, actions, tickets, polls } = withTicket(type, [...ASHORE, tours]);
    request(PATH).reply({ ...decision, ...ticket });
    vi.advanceTimersByTime(60_000);
    expect(actions.filter(addNotificationDestination.match)).toHaveLength(count);
    expect([tickets(), polls()]).toEqual([[], 1]);
  }
});

test('the confirmation page of a tour does not call it pending after its day', () => {
  const booked = startShorexReservation({ departureID: 8100 });
  const { request, read } = withTicket('EXCURSIONS', [...ASHORE, tours, booked]);
  expect(read(shorexPendingReservations)).toMatchObject({ pending: true });
  request(PATH).reply({ ...CONFIRMED, path: '/excursions/v1.0.0/tour/8100' });
  expect(read(shorexPendingReservations)).toBeNull();
});

test('a ticket has one cycle however often polling is started', () => {
  const { dispatch, request, polls } = withTicket('DINING');
  request(PATH).reply({ status: 'PENDING' });
  vi.advanceTimersByTime(10_000);
  dispatch(updateNetworkState('CLOUD'));
  request(PATH).reply({ status: 'PENDING' });
  vi.advanceTimersByTime(30_000);
  expect(polls()).toBe(3);
});

test('polling ends with the sign-out, also when the next guest signs in at once', () => {
  const { dispatch, request, polls } = withTicket('DINING');
  request(PATH).reply({ status: 'PENDING' });
  dispatch(logoutComplete());
  dispatch(loginSuccess({ token: 't2', principal: '1002' }));
  vi.advanceTimersByTime(60_000);
  expect(polls()).toBe(1);
});

test('on board no ticket is polled, until the phone is back on the cloud', () => {
  const { dispatch, polls } = withTicket('DINING', ABOARD);
  expect(polls()).toBe(0);
  dispatch(updateNetworkState('CLOUD'));
  expect(polls()).toBe(1);
});
