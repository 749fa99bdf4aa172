/*
 * Runs the token epics in a whole store whose server is scripted. A test builds its starting state
 * from past actions, dispatches a trigger, answers the requests by their path and then reads the
 * state. The cases cover when a token is checked, which failures refuse it, what lifts a refusal,
 * and how a renewal aboard affects the party.
 */
import { expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { syncUserDataAction } from '~/core/actions/account';
import { applicationResume, applicationStart, updateNetworkState } from '~/core/actions/app';
import { getParty } from '~/core/actions/bookings';
import { loginSuccess, verifyToken } from '~/core/actions/session';
import { updateActiveShip } from '~/core/actions/ship';
import { userInfoParty, userInfoPrincipal, userInfoToken } from '~/state/account/account';
import { invalidAuthTokenDetected, userIsAuthenticated } from '~/state/account/session';

/**
 * The slash in the token `t/1` must arrive as `%2F`, or it would split the path.
 */
const TOKEN = '/authentication/v2.0.0/companyCode/QEL/t%2F1';
const SYNC = '/registration/v2.0.0/companyCode/QEL/syncUserData/corvelId/C1';
const ann = { token: 't/1', principal: '1001', details: { corvelId: 'C1' } };
/**
 * The network decides what can be sent: both allow a check, but a renewal is sent on the ship's
 * network only.
 */
const ashore = [updateNetworkState('CLOUD'), loginSuccess(ann)];
const aboard = [updateNetworkState('SHIP'), loginSuccess(ann)];

test('start-up verifies the token once, and stores the server’s user record', () => {
  const { dispatch, requests, request, read, actions } = startStore({ past: ashore });
  dispatch(applicationStart());
  dispatch(updateNetworkState('CLOUD'));
  // Both actions trigger the check and follow at once, within the epic's throttle of one second.
  expect(requests.filter(({ path }) => path === TOKEN)).toHaveLength(1);
  request(TOKEN).reply({ ...ann, principal: '1002' });
  expect(read(userInfoPrincipal)).toBe('1002');
  expect(actions).toContainEqual(getParty());
});

// The filter of the check turns these cases away: it wants a guest who is signed in, and the
// network of the ship or the cloud. A pending network counts as neither.
test.each([
  ['nobody is signed in', [updateNetworkState('CLOUD')]],
  ['the phone is offline', [...ashore, updateNetworkState('OFFLINE')]],
  ['the network is not known yet', [...ashore, updateNetworkState('PENDING')]],
])('asks nothing while %s', (_case, past) => {
  const { dispatch, requests } = startStore({ past });
  dispatch(applicationResume());
  expect(requests.filter(({ path }) => path.startsWith('/authentication'))).toEqual([]);
});

// The columns are the status, the effect on a check and the effect on a sync. 403 and 404 refuse
// the token on a check only, and a failure without a status refuses nothing.
test.each([
  [401, true, true],
  [403, true, false],
  [404, true, false],
  [400, false, false],
  [500, false, false],
  [undefined, false, false],
])('a failure with status %s ends the session: %s, on the data sync: %s', (status, onCheck, onSync) => {
  const failure = { message: 'Failed', status };
  for (const [ask, path, ends] of [
    [verifyToken(), TOKEN, onCheck],
    [syncUserDataAction(), SYNC, onSync],
  ] as const) {
    const { dispatch, request, read } = startStore({ past: ashore });
    dispatch(ask);
    request(path).fail(failure);
    expect(read(invalidAuthTokenDetected)).toBe(ends);
    // A refusal only sets a flag, and the guest still counts as signed in.
    expect(read(userIsAuthenticated)).toBe(true);
  }
});

const refusal = { message: 'Refused', status: 401 };

// The last column tells whether the refusal still stands. A sync that succeeds does not lift what
// a check has refused.
test.each<[string, (store: ReturnType<typeof startStore>) => void, boolean]>([
  ['a check that succeeds', ({ request }) => request(TOKEN).reply(ann), false],
  ['a data sync that succeeds', ({ request }) => request(SYNC).reply(ann), true],
  ['the loss of the network', ({ dispatch }) => dispatch(updateNetworkState('OFFLINE')), false],
  ['a restart', ({ dispatch }) => dispatch(applicationStart()), false],
])('the refusal of a check, and then %s', (_case, then, isStillRefused) => {
  const store = startStore({ past: ashore });
  store.dispatch(verifyToken());
  store.request(TOKEN).fail(refusal);
  expect(store.read(invalidAuthTokenDetected)).toBe(true);
  store.dispatch(updateNetworkState('CLOUD'));
  then(store);
  expect(store.read(invalidAuthTokenDetected)).toBe(isStillRefused);
});

// This is the reverse case: a check that succeeds must not lift the refusal of a sync.
test.each([
  ['a sync', syncUserDataAction()],
  ['the one on resume', applicationResume()],
])('the refusal of a data sync holds through checks that succeed, until %s does', (_case, sync) => {
  const { store, dispatch, request, read } = startStore({
    past: [...ashore, updateActiveShip({ code: 'AV' })],
  });
  // Records changes only, starting from "not refused". A refusal that was lifted and set again
  // between rounds would show up as extra entries.
  const changes: boolean[] = [];
  store.subscribe(() => {
    const isRefused = read(invalidAuthTokenDetected);
    if (isRefused !== (changes.at(-1) ?? false)) changes.push(isRefused);
  });
  // Going through `PENDING` makes the network known anew in each round, so the sync and the check
  // are both asked again.
  for (const network of ['CLOUD', 'SHIP', 'CLOUD'] as const) {
    dispatch(updateNetworkState('PENDING'));
    dispatch(updateNetworkState(network));
    request(SYNC).fail(refusal);
    request(TOKEN).reply(ann);
    vi.advanceTimersByTime(10_000);
  }
  expect(changes).toEqual([true]);
  dispatch(sync);
  // Another ship would restart the app, which ends the refusal anyway.
  request(SYNC).reply({ ...ann, shipCode: 'AV' });
  expect(changes).toEqual([true, false]);
});

test.each([
  ['repeats', answer => answer.reply(ann)],
  ['refuses', answer => answer.fail(refusal)],
] satisfies [string, (answer: ReturnType<ReturnType<typeof startStore>['request']>) => void][])(
  'a late answer that %s the old token does not affect a new sign-in',
  (_does, answer) => {
    const { dispatch, requests, read } = startStore({ past: ashore });
    // The biometric prompt pauses and resumes the app.
    dispatch(applicationResume());
    dispatch(updateNetworkState('CLOUD'));
    const late = requests.filter(({ path }) => path === TOKEN || path === SYNC);
    // Makes sure that answers are still due, since the loop below would prove nothing with an
    // empty list.
    expect(late).toHaveLength(3);
    // This action is one of `NEW_TOKENS`, so it cancels a check that still runs for the old token.
    dispatch(loginSuccess({ ...ann, token: 't2' }));
    late.forEach(answer);
    expect(read(userInfoToken)).toBe('t2');
    expect(read(invalidAuthTokenDetected)).toBe(false);
  },
);

// The empty party leads to a renewal. Its reply changes the principal from 1001 to 2002, so the
// party is requested again under the new id.
test('the party is loaded when the guest’s principal has changed', () => {
  const { dispatch, request, read } = startStore({ past: aboard });
  dispatch(getParty());
  request('/guest/v1.0.0/user/1001/party').reply([]);
  request('/authentication/v2.0.0/refresh/t%2F1').reply({ token: 't2', principal: '2002' });
  vi.advanceTimersByTime(5000);
  request('/guest/v1.0.0/user/2002/party').reply([{ userID: '2002' }]);
  expect(read(userInfoParty)).toEqual([{ userID: '2002' }]);
});

// Here the principal stays 1001 while the token changes from `t/1` to `t2`. The user record is
// therefore stored, but no second party request follows, even after a minute.
test('a guest whose principal is unchanged keeps the new token, and is not requested again', () => {
  const { dispatch, read, request, requests } = startStore({ past: aboard });
  dispatch(getParty());
  request('/guest/v1.0.0/user/1001/party').reply([]);
  request('/authentication/v2.0.0/refresh/t%2F1').reply({ token: 't2', principal: '1001' });
  vi.advanceTimersByTime(60_000);
  expect(read(userInfoToken)).toBe('t2');
  expect(requests.filter(({ path }) => path.endsWith('/party'))).toHaveLength(1);
});
