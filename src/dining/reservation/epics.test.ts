/*
 * Runs the reservation epics in a test store and checks the requests they send, the page they lead
 * to and the state they leave. `start` opens the reservation page with the flag and the network of
 * each case, and the reservation cases dispatch the same `table` action. The classic and the
 * extra-dining service are put through successes, unusable replies and refusals, and the last test
 * covers cancelling.
 */
import { expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { updateNetworkState } from '~/core/actions/app';
import { cancelXDiningReservation, startDiningReservation } from '~/core/actions/dining';
import { formSucceeded } from '~/core/actions/forms';
import { addNotificationDestination } from '~/core/actions/notifications';
import { startScheduleRefresh } from '~/core/actions/schedule';
import { messages } from '~/messages/messages';
import { userTickets } from '~/state/account/account';
import { diningLastReservationSubmission } from '~/state/dining/dining';
import { aboard, ann, ben, flags, party } from '../testing/fixtures';

const CLASSIC = '/dining/v1.0.0/user/1001/reservation';
const EXTRA = '/dining/v2.0.0/reservation?fidelioId=1001';
const FORM_PATH = '/dining/grill/reserve';

/**
 * Both guests are selected, the booking guest included, so the bodies can show that the classic
 * service gets only the others while the extra-dining service gets everyone. `date` and `time`
 * hold the same instant.
 */
const table = startDiningReservation({
  date: '2031-06-02T18:30:00.000Z',
  time: '2031-06-02T18:30:00.000Z',
  form: 'RESERVE_DINING',
  mealPeriod: 'DINNER',
  restaurantCode: 'GR',
  restaurantKey: 'grill',
  selectedGuests: [ann.userID, ben.userID],
  selectedParty: [ann, ben],
  wheelchairs: 1,
});

/**
 * The ship's network is the default because the extra-dining epic takes a reservation only there.
 */
const start = (X_DINING: boolean, network: 'SHIP' | 'CLOUD' = 'SHIP') =>
  startStore({
    path: FORM_PATH,
    past: [
      ...aboard,
      party,
      updateNetworkState(network),
      ...flags({ X_DINING }),
      formSucceeded('RESERVE_DINING'),
    ],
  });

// Bodies are compared as text, so the order of their keys counts too. The same instant becomes
// `20310602` and `18:30` for one service and `203106021830` for the other.
test.each([
  {
    X_DINING: false,
    path: CLASSIC,
    body: '{"additionalGuests":["1002"],"date":"20310602","mealPeriod":"DINNER","restaurant":"GR","time":"18:30"}',
    reply: { reservationID: 7 },
    navigation: 'PUSH',
  },
  {
    X_DINING: true,
    path: EXTRA,
    body: '{"account":"1001","guests":["1001","1002"],"partySize":2,"venueCode":"GR","dateTime":"203106021830","bookingType":"RESERVATION","wheelchairs":1}',
    reply: { bookingId: 7 },
    navigation: 'REPLACE',
  },
])(
  'a table is sent once to $path, however slow the answer',
  ({ X_DINING, path, body, reply, navigation }) => {
    const { dispatch, requests, request, history, read } = start(X_DINING);
    dispatch(table);
    vi.advanceTimersByTime(10_000);
    // The first request is still unanswered after ten seconds, so this repeat must not send a
    // second one.
    dispatch(table);
    expect(requests.map(sent => [sent.path, sent.options.body])).toEqual([[path, body]]);

    request(path).reply(reply);
    // Both cases expect `reservationID`, although the extra-dining reply calls it `bookingId`; the
    // epic passes it on under the common name.
    expect(history.location).toMatchObject({
      pathname: '/dining/grill/confirm',
      state: { response: { reservationID: 7 } },
    });
    // The classic epic adds the confirmation to the history, while the extra-dining epic puts it
    // in place of the form.
    expect(read(state => state.router.action)).toBe(navigation);
    expect(read(diningLastReservationSubmission).succeeded).toBe(true);
  },
);

test('the extra-dining service also confirms without a reply', () => {
  const { dispatch, request, history } = start(true);
  dispatch(table);
  // The API client returns this number for an answer without a body.
  request(EXTRA).reply(204);
  // There is no booking ID to pass on here, so `isConfirmed` alone tells the confirmation page
  // that the table is booked.
  expect(history.location).toMatchObject({
    pathname: '/dining/grill/confirm',
    state: { response: { isConfirmed: true } },
  });
});

test('a lost answer from the cloud causes no notification of a failed reservation', () => {
  const { dispatch, request, actions } = start(false, 'CLOUD');
  dispatch(table);
  // Status 504 leaves open whether the table was booked, so the epic must take the branch without
  // `diningReservationFailure`.
  request(CLASSIC).fail({ message: '', status: 504 });
  expect(actions.some(addNotificationDestination.match)).toBe(false);
});

test('a classic reply without a reservation id is a ticket', () => {
  const { dispatch, request, history, read } = start(false, 'CLOUD');
  dispatch(table);
  request(CLASSIC).reply({ id: 'T1', type: 'DINING' });
  expect(read(userTickets)).toEqual([{ id: 'T1', type: 'DINING' }]);
  // The guest already sees the confirmation page, but the submission stays pending because a
  // ticket is not yet a table.
  expect(read(diningLastReservationSubmission)).toMatchObject({ pending: true });
  expect(history.location.pathname).toBe('/dining/grill/confirm');
});

// These replies arrive as successful answers, so only their content gives them away. The empty
// array is listed because JavaScript counts an array as an object too, and it must not pass for a
// ticket.
test.each([
  { X_DINING: false, path: CLASSIC, reply: '<html>Log in to the Wi-Fi</html>' },
  { X_DINING: false, path: CLASSIC, reply: [] },
  { X_DINING: true, path: EXTRA, reply: '<html>Log in to the Wi-Fi</html>' },
])('the reply $reply of $path is a failure, not a table or a ticket', ({ X_DINING, path, reply }) => {
  const { dispatch, request, history, read } = start(X_DINING);
  dispatch(table);
  request(path).reply(reply);
  expect(read(state => state.form.RESERVE_DINING)).toHaveProperty('error');
  expect(read(userTickets)).toEqual([]);
  expect(history.location.pathname).toBe(FORM_PATH);
});

const refusal = { message: 'Conflict', status: 409, data: { secondaryStatusCode: '30001' } };

// The classic epic leaves a readable message in the form, whereas the extra-dining epic leaves the
// error object itself, so the expected values differ.
test.each([
  { X_DINING: false, path: CLASSIC, error: messages.diningMealSlotFullError },
  { X_DINING: true, path: EXTRA, error: refusal },
])('a refusal of $path goes to the form, which may be sent again at once', ({ X_DINING, path, error }) => {
  const { dispatch, request, requests, history, read } = start(X_DINING);
  dispatch(table);
  request(path).fail(refusal);
  expect(read(state => state.form.RESERVE_DINING)).toMatchObject({ error });
  expect(history.location.pathname).toBe(FORM_PATH);
  // A repeat is held back only while a request is unanswered, so after the refusal this one must
  // go out.
  dispatch(table);
  expect(requests.filter(sent => sent.path === path)).toHaveLength(2);
});

test('two tables are cancelled side by side, each once', () => {
  const { dispatch, requests, actions } = start(true);
  // The second `A` comes while the first is unanswered and must be dropped, without holding back
  // `B`.
  for (const bookingId of ['A', 'B', 'A']) dispatch(cancelXDiningReservation({ bookingId }));
  expect(requests.map(({ type, path }) => `${type} ${path}`)).toEqual([
    'deleteJson /dining/v1.0.0/user/1001/bookingId/A/?fidelioId=1001',
    'deleteJson /dining/v1.0.0/user/1001/bookingId/B/?fidelioId=1001',
  ]);
  // Only the first cancellation is answered, which is enough to start a refresh of the schedule.
  requests[0]?.reply({});
  expect(actions).toContainEqual(startScheduleRefresh());
});
