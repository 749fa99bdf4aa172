/*
 * Tests the root reducer as a whole, from outside: each test folds a list of actions into a state
 * and looks at the branches that matter. The resets come first, with a guest who has filled most
 * slices, to show what each one keeps and drops. After them come the rules that cross slices or
 * clean up input, such as the ship's name, the waiting list, the debug log and the feature flags.
 */
import { LOCATION_CHANGE } from 'redux-first-history';
import { describe, expect, test, vi } from 'vitest';
import {
  applicationStart,
  doneWaitingFor,
  locationChanged,
  resetState,
  resetStateBookingsUpdate,
  resetStateKeepAuth,
  setScrollToIndex,
  startWaitingFor,
  updateNetworkState,
  updateVersion,
} from '~/core/actions/app';
import { setBiometricsEnabled } from '~/core/actions/biometrics';
import { linkBookingSuccess } from '~/core/actions/bookings';
import { incrementDebugEnableCount, toggleDebugWidget } from '~/core/actions/debug';
import {
  loadFeatureFlagsPathSuccess,
  loadFeatureFlagsSuccess,
  updateFeatureFlag,
} from '~/core/actions/flags';
import { messagesActions } from '~/core/actions/inbox';
import { updateSecretQuestions } from '~/core/actions/registration';
import { loginSuccess, logoutComplete } from '~/core/actions/session';
import { updateActiveShip, updateCruiseItinerary, updateShipTime } from '~/core/actions/ship';
import { getShorexTicketSuccess } from '~/core/actions/shorex';
import type { RootState } from '~/state/types/root';
import { rootReducer } from './root';

type Action = Parameters<typeof rootReducer>[1];

/**
 * Starts from undefined, so the reducers supply their initial values and no test inherits state
 * from another.
 */
const reduce = (...actions: Action[]) =>
  actions.reduce<RootState | undefined>(rootReducer, undefined) as RootState;

/**
 * No reducer gives this type a meaning, so the account and cruise branches hold their initial
 * values and can serve as the yardstick for a reset.
 */
const initial = reduce({ type: 'nothing' });

const ann = {
  token: 't1',
  principal: '1001',
  shipCode: 'AV',
  details: { firstName: 'Ann', bookings: [{ bookingNumber: 'B1', shipCode: 'AV' }] },
};

/**
 * Puts traces of the guest, the device and the ship into the state. The tests below look for these
 * values again, so a new entry here can change what they must expect.
 */
const aboard = [
  updateVersion('1.0.0'),
  updateNetworkState('SHIP'),
  loginSuccess(ann),
  updateShipTime({ shipTimeMillis: 5, shipTimeZoneOffset: 0 }),
  updateCruiseItinerary([{ date: '2026-06-02' }]),
  updateSecretQuestions([{ question: 'First ship?', questionId: 1 }]),
  updateFeatureFlag('INBOX', true),
  setBiometricsEnabled(true),
  messagesActions.fetchMessagesSuccess([{ id: 'm1', title: 'A gift for Ann' }]),
  getShorexTicketSuccess([{ idTourDprt: 8, tourName: 'Reef Dive' }]),
];

describe('resets', () => {
  test.each([resetState(), logoutComplete(), resetStateKeepAuth()])(
    '$type leaves the address bar alone',
    reset => {
      // The location is matched loosely, because a sign-out keeps it but empties the list of
      // earlier paths beside it.
      const location = { pathname: '/spa', search: '', hash: '', state: null, key: '' };
      const arrival = { type: LOCATION_CHANGE, payload: { location, action: 'PUSH' } };
      expect(reduce(arrival, reset).router).toMatchObject({ location });
    },
  );

  test('a sign-out leaves only what belongs to the device', () => {
    const state = reduce(...aboard, logoutComplete());
    expect(state.account).toEqual(initial.account);
    expect(state.ship).toEqual({
      code: null,
      name: null,
      time: expect.objectContaining({ shipTimeMillis: 5, shipTimeZoneOffset: 0 }),
    });
    expect(state.cruise).toEqual(initial.cruise);
    // The base is a sign-out without any past, and the fields named on top are the survivors.
    // Whatever else remained, such as the gift in the inbox or the tour ticket, would fail the
    // comparison.
    expect(state.app).toEqual({
      ...reduce(logoutComplete()).app,
      lastVersion: '1.0.0',
      network: 'SHIP',
      settledNetwork: 'SHIP',
      featureFlags: { INBOX: true },
      registration: { secretQuestions: [{ question: 'First ship?', questionId: 1 }] },
    });
    expect(state.device.biometrics.enabled).toBe(true);
    // The old log is gone, yet the sign-out itself is in the new one: the state is trimmed before
    // the reducers handle the same action.
    expect(state.debug.actionLog).toEqual(['logout/complete']);
  });

  test('an update of the app keeps sign-in, bookings, tour tickets and ship, and drops the rest', () => {
    const state = reduce(...aboard, resetStateKeepAuth());
    expect(state.account.user.token).toBe('t1');
    expect(state.account.cruiseBookings).toHaveLength(1);
    expect(state.ship.code).toBe('AV');
    // The current network returns to null and the effective flags to an empty set, while the tour
    // tickets stay for a guest who updates at sea.
    expect(state.app).toMatchObject({
      lastVersion: '1.0.0',
      network: null,
      featureFlags: {},
      shorex: { shorexTicket: [{ idTourDprt: 8, tourName: 'Reef Dive' }] },
    });
    expect(state.cruise).toEqual(initial.cruise);
  });

  test('a change of ship drops the voyage and the ship, not the guest', () => {
    const state = reduce(...aboard, resetStateBookingsUpdate());
    // The ship's time outlives its code and name, as it does after a sign-out.
    expect(state.ship).toMatchObject({ code: null, name: null, time: { shipTimeMillis: 5 } });
    expect(state.cruise).toEqual(initial.cruise);
    expect(state.account.user.token).toBe('t1');
    expect(state.app.network).toBe('SHIP');
  });

  test('a full reset drops everything; an action that is only named like it does nothing', () => {
    expect(reduce(...aboard, resetState()).account).toEqual(initial.account);
    // A reset is matched by the exact type of its action creator, so this lookalike must leave the
    // token in place.
    expect(reduce(...aboard, { type: 'RESET_STATE' }).account.user.token).toBe('t1');
  });
});

test('bookings live in one place, and a later answer keeps what it leaves out', () => {
  // The second answer has a token and nothing else. The principal and the first name are kept from
  // the first one, but the list of bookings becomes empty.
  const { user, cruiseBookings } = reduce(loginSuccess(ann), loginSuccess({ token: 't2' })).account;
  expect(user).toMatchObject({ token: 't2', principal: '1001', details: { firstName: 'Ann' } });
  expect(user.details).not.toHaveProperty('bookings');
  expect(cruiseBookings).toEqual([]);
});

// Every case starts on the AV, named ms Averyn, after the sign-in. PUBLIC changes neither code nor
// name, only the first slash of a name is removed, and a new code without a name leaves the old
// name standing.
test.each([
  ['no ship', { code: 'PUBLIC', name: 'Nobody' }, { code: 'AV', name: 'ms Averyn' }],
  ['a name with slashes', { code: 'BM', name: 'ms/ Bel/mara' }, { code: 'BM', name: 'ms Bel/mara' }],
  ['no name', { code: 'BM' }, { code: 'BM', name: 'ms Averyn' }],
])('the ship after an answer with %s', (_case, shipData, expected) => {
  expect(reduce(loginSuccess(ann), updateActiveShip(shipData)).ship).toMatchObject(expected);
});

test.each([
  ['at home', '2026-06-20', 'ms Belmara'],
  ['in a port of this one', '2026-06-05', 'ms Averyn'],
  ['with a phone that is years ahead', '2030-01-01', 'ms Averyn'],
])('a guest who links the next cruise %s is told the right name of the ship', (_where, today, name) => {
  // Noon UTC falls on the same calendar date in nearly all time zones, so the result does not hang
  // on where the test runs.
  vi.useFakeTimers({ now: Date.parse(`${today}T12:00Z`) });
  // The later voyage is listed first, so the order of the list cannot give the right answer by
  // chance. On 5 June the guest is within B1, on 20 June between the two, and in 2030 both are
  // over by the phone's date.
  const bookings = [
    { bookingNumber: 'B2', shipCode: 'BM', sailDate: '20260801', disembarkationDate: '20260808' },
    { bookingNumber: 'B1', shipCode: 'AV', sailDate: '20260602', disembarkationDate: '20260609' },
  ];
  const linked = linkBookingSuccess({ ...ann, shipCode: 'BM', details: { bookings } });
  expect(reduce(loginSuccess(ann), linked).ship.name).toBe(name);
});

test('a name on the waiting list goes with the first request that is done', () => {
  // A is on the list twice, and one `doneWaitingFor` takes both entries away. An application start
  // clears the whole list.
  const waiting = [startWaitingFor('A'), startWaitingFor('B'), startWaitingFor('A')];
  expect(reduce(...waiting, doneWaitingFor('A')).app.waiting).toEqual(['B']);
  expect(reduce(...waiting, applicationStart()).app.waiting).toEqual([]);
});

// A negative row and NaN both become the first row, 0, while a valid row passes unchanged.
test.each([
  [-3, 0],
  [Number.NaN, 0],
  [7, 7],
])('a list scrolls to row %s as %s', (index, row) => {
  expect(reduce(setScrollToIndex('list', index)).app.scrollToIndex).toEqual({ list: row });
});

test('the debug widget unlocks with five taps in a row, and the log keeps a hundred actions', () => {
  const taps = (count: number) => Array.from({ length: count }, () => incrementDebugEnableCount());
  const away = locationChanged({ pathname: '/', search: '', hash: '', state: null, key: '' });
  expect(reduce(...taps(5)).debug.canToggleWidget).toBe(true);
  // Leaving the screen sets the count back to 0, so the last tap is the first of a new row, not
  // the fifth.
  expect(reduce(...taps(4), away, ...taps(1)).debug.canToggleWidget).toBe(false);

  // The types run from '0' to '100'. The toggle is not logged, so 101 entries compete for 100
  // places and '0' drops out.
  const busy = reduce(
    toggleDebugWidget(),
    ...Array.from({ length: 101 }, (_, type) => ({ type: `${type}` })),
  );
  expect(busy.debug.actionLog).toHaveLength(100);
  expect(busy.debug.actionLog[0]).toBe('1');
  // The start empties the log without entering itself, and the widget that was switched on stays
  // on.
  expect(rootReducer(busy, applicationStart()).debug).toMatchObject({ actionLog: [], isWidgetEnabled: true });
});

describe('feature flags', () => {
  test('a downloaded list replaces the built-in one, and something else changes nothing', () => {
    const flags = [{ key: 'INBOX', active: true }];
    const state = reduce(loadFeatureFlagsSuccess(flags, 'QEL', null, []));
    expect(state.app).toMatchObject({ rawFeatureFlags: flags, featureFlags: { INBOX: true } });
    // The cast lets an answer of the wrong shape past the compiler. `toBe` then asks for the same
    // objects as before, so even an equal copy would fail.
    const unchanged = rootReducer(state, loadFeatureFlagsSuccess({ error: 1 } as never, 'QEL', null, []));
    expect(unchanged.app.featureFlags).toBe(state.app.featureFlags);
    expect(unchanged.app.rawFeatureFlags).toBe(state.app.rawFeatureFlags);
  });

  // A relative path is put below `/anchor/api/`, one with a leading slash is taken as it is, and
  // an answer without results, or none at all, gives an empty path.
  test.each([
    [{ results: [{ files: { a: { path: 'flags.json' } } }] }, '/anchor/api/flags.json'],
    [{ results: [{ files: { a: { path: '/flags.json' } } }] }, '/flags.json'],
    [{ results: [] }, ''],
    [undefined, ''],
  ])('the flag file of %j lies at "%s"', (search, path) => {
    expect(reduce(loadFeatureFlagsPathSuccess(search)).app.flagFilePath).toBe(path);
  });
});
