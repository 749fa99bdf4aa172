/*
 * Checks that token checks, renewals and data syncs wait for each other, so that no late answer
 * restores a former token or signs the guest out. Most tests start with `board`, where an empty
 * party makes a renewal due. They then answer the requests in a chosen order, move the clock where
 * time matters, and compare the session with the one that the renewal brings.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { describe, expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { refreshUserData, syncUserDataAction } from '~/core/actions/account';
import {
  applicationResume,
  applicationStart,
  updateFeatureState,
  updateNetworkState,
} from '~/core/actions/app';
import { getParty } from '~/core/actions/bookings';
import {
  loginSuccess,
  logout,
  refreshToken,
  syncUserDataAndVerifyTokenAction,
  syncUserDataAndVerifyTokenSuccess,
  verifyToken,
  verifyTokenAndRefetchUserData,
} from '~/core/actions/session';
import type { SentRequest } from '~/core/epics/testing/scriptedServer';
import { userInfoPrincipal, userInfoToken } from '~/state/account/account';
import { userCruiseBookingsUnsorted } from '~/state/account/bookings';
import { invalidAuthTokenDetected } from '~/state/account/session';

/**
 * The token is part of the path, so the path shows whether a check was sent with the former token
 * or the renewed one.
 */
const CHECK = '/authentication/v2.0.0/companyCode/QEL/t1';
const NEXT_CHECK = '/authentication/v2.0.0/companyCode/QEL/t2';
const RENEWAL = '/authentication/v2.0.0/refresh/t1';
const SYNC = '/registration/v2.0.0/companyCode/QEL/syncUserData/corvelId/C1';
const PARTY = '/guest/v1.0.0/user/1001/party';

/** Signed in since the last cruise, under the id of that voyage. */
const ann = { token: 't1', principal: '1001', details: { corvelId: 'C1' } };
const renewed = { ...ann, token: 't2', principal: '2002' };
const aboard = [updateNetworkState('SHIP'), loginSuccess(ann)];

/** A guest boards, and the ship has no party for the former id. The actions come while it looks for one. */
const board = (...meanwhile: UnknownAction[]) => {
  const store = startStore({ past: aboard });
  store.dispatch(getParty());
  for (const action of meanwhile) store.dispatch(action);
  // The empty party asks for the renewal. It goes out now, or waits if `meanwhile` has started a
  // check.
  store.request(PARTY).reply([]);
  // A function, so that each call reads the state of that moment.
  const session = () => ({
    token: store.read(userInfoToken),
    principal: store.read(userInfoPrincipal),
    isRefused: store.read(invalidAuthTokenDetected),
  });
  return { ...store, session };
};

const newSession = { token: 't2', principal: '2002', isRefused: false };

test.each([
  ['the usual check', verifyToken()],
  ['the one after an update of the app', verifyTokenAndRefetchUserData('t1')],
])('a renewal waits for %s', (_case, check) => {
  const { request, requests, session } = board(check);
  expect(requests.some(({ path }) => path === RENEWAL)).toBe(false);
  // The check after an update signs the guest in again, which leads to a usual one.
  for (const _check of [1, 2]) request(CHECK).reply(ann);
  request(RENEWAL).reply(renewed);
  expect(session()).toEqual(newSession);
});

// `board()` without further actions leaves the renewal unanswered, so it is running when these
// tests begin.
describe('while the token is renewed', () => {
  test.each([
    ['the app starts again', applicationStart()],
    ['the app resumes', applicationResume()],
    ['the network changes', updateNetworkState('SHIP')],
    ['the feature state changes', updateFeatureState('ON_SHIP_AUTH')],
    ['a screen asks', verifyToken()],
  ])('nothing is sent with the former token when %s', (_case, trigger) => {
    const { dispatch, request, requests, session } = board();
    const start = requests.length;
    dispatch(trigger);
    expect(requests.slice(start).filter(({ path }) => [CHECK, SYNC].includes(path))).toEqual([]);
    request(RENEWAL).reply(renewed);
    // The trigger was only held back: once the renewal is answered, the check goes out with `t2`.
    request(NEXT_CHECK).reply(renewed);
    expect(session()).toEqual(newSession);
  });

  // The last column is the check that follows. Only a renewal that succeeds moves it to `t2`. The
  // case without an answer lasts 60 seconds, which is the timeout of the renewal.
  test.each<[string, (renewal: SentRequest) => void, string]>([
    ['succeeds', renewal => renewal.reply(renewed), NEXT_CHECK],
    ['changes nothing', renewal => renewal.reply(ann), CHECK],
    ['fails', renewal => renewal.fail({ message: 'Oops', status: 500 }), CHECK],
    ['is never answered', () => vi.advanceTimersByTime(60_000), CHECK],
  ])('a sync waits with its check, and ends when the renewal %s', (_case, answer, check) => {
    const { request, actions } = board(syncUserDataAndVerifyTokenAction());
    request(SYNC).reply(ann);
    answer(request(RENEWAL));
    // The last two characters of the path are the token, `t1` or `t2`, so the reply confirms the
    // token that was sent.
    request(check).reply({ ...ann, token: check.slice(-2) });
    expect(actions).toContainEqual(syncUserDataAndVerifyTokenSuccess());
  });

  test('a party that is still empty starts no second renewal, which would cost the new token', () => {
    const { dispatch, request, session } = board();
    const renewal = request(RENEWAL);
    vi.advanceTimersByTime(10_000);
    // A start clears the waiting list, but the renewal still runs.
    dispatch(applicationStart());
    dispatch(getParty());
    request(PARTY).reply([]);
    // With the 10 seconds before, 55 have passed. The first renewal is still within its timeout of
    // a minute and can be answered.
    vi.advanceTimersByTime(45_000);
    renewal.reply(renewed);
    expect(session()).toEqual(newSession);
  });

  test('a sign-out drops the check that waits', () => {
    const { dispatch, requests } = board();
    dispatch(verifyToken());
    dispatch(logout());
    // Only a `getJson` request is a check, so a request of another type to the same path does not
    // count.
    expect(requests.filter(({ path, type }) => path === CHECK && type === 'getJson')).toEqual([]);
  });
});

test('a renewal follows the former one after five seconds at the earliest, because each may lose the token', () => {
  const { dispatch, request, requests } = board();
  // The principal stays the same and the token becomes `t2`, so a repeated renewal would have `t2`
  // in its path.
  request(RENEWAL).reply({ ...ann, token: 't2' });
  const isRepeated = () => requests.some(({ path }) => path === '/authentication/v2.0.0/refresh/t2');
  dispatch(refreshToken(ann.principal));
  expect(isRepeated()).toBe(false);
  vi.advanceTimersByTime(5000);
  dispatch(refreshToken(ann.principal));
  expect(isRepeated()).toBe(true);
});

// Both wait for the network and could leave at the same moment. The check has to go first, and the
// renewal follows its answer.
test('check and renewal do not start together when the network is known again', () => {
  const { dispatch, request, requests, session } = board(updateNetworkState('PENDING'));
  dispatch(updateNetworkState('SHIP'));
  expect(requests.some(({ path }) => path === RENEWAL)).toBe(false);
  request(CHECK).reply(ann);
  request(RENEWAL).reply(renewed);
  expect(session()).toEqual(newSession);
});

describe('a data sync that a renewal has overtaken', () => {
  const bookings = [{ bookingNumber: 'B1' }];

  // The sync was sent with `t1` and its reply still names `t1` and 1001. Both are replaced by the
  // held `t2` and 2002, while the rest of the reply is stored as it came.
  test('stores the bookings, but not the former token and principal', () => {
    const { request, read, session } = board(refreshUserData());
    request(RENEWAL).reply(renewed);
    request(SYNC).reply({ ...ann, shipCode: 'AV', details: { corvelId: 'C1', bookings } });
    expect(session()).toEqual(newSession);
    expect(read(userCruiseBookingsUnsorted)).toEqual(bookings);
  });

  // A refusal that comes first is held until the renewal is answered. As the token has changed
  // from `t1` to `t2` by then, the error is passed on without its status 401 and no longer counts
  // as a refusal.
  test.each([
    ['before', [SYNC, RENEWAL]],
    ['after', [RENEWAL, SYNC]],
  ])('does not sign the guest out when it is refused %s the renewal is answered', (_case, order) => {
    const { request, session } = board(syncUserDataAction());
    for (const path of order) {
      if (path === SYNC) request(SYNC).fail({ message: 'Unauthorized', status: 401 });
      else request(RENEWAL).reply(renewed);
    }
    expect(session()).toEqual(newSession);
  });
});

// The filter of the renewal lets it through on the ship's network only. Ashore it never starts
// running, so the check after the sync has nothing to wait for.
test('ashore, where no renewal is sent, an empty party holds nothing up', () => {
  const { dispatch, request, actions, requests } = startStore({
    past: [updateNetworkState('CLOUD'), loginSuccess(ann)],
  });
  dispatch(syncUserDataAndVerifyTokenAction());
  dispatch(getParty());
  request(PARTY).reply([]);
  request(SYNC).reply(ann);
  request(CHECK).reply(ann);
  expect(actions).toContainEqual(syncUserDataAndVerifyTokenSuccess());
  expect(requests.some(({ path }) => path === RENEWAL)).toBe(false);
});

test.each([
  ['the same id', { token: 't2', principal: '1001' }],
  ['no id', { token: 't2' }],
])('a guest without a party is not asked for without end when the renewal brings %s', (_case, reply) => {
  const { requests } = board(updateNetworkState('SHIP'));
  // Kept outside `answerFor`, so that the second call goes on where the first one stopped and
  // answers no request twice.
  let answered = 0;
  const answerFor = (ms: number) => {
    for (let passed = 0; passed < ms; passed += 500) {
      // The length is read again on each pass, so requests that an answer sets off are answered in
      // the same step.
      for (; answered < requests.length; answered++) {
        const { path, reply: answer } = requests[answered] as SentRequest;
        if (path.endsWith('/party')) answer([]);
        else answer(path.includes('/refresh/') ? reply : ann);
      }
      vi.advanceTimersByTime(500);
    }
  };
  // The first minute lets the start, the renewal and what follows settle. In the second one, no
  // check, renewal or party request may be sent.
  answerFor(60_000);
  const sent = requests.length;
  answerFor(60_000);
  expect(requests.slice(sent).filter(({ path }) => /authentication|party/.test(path))).toEqual([]);
});
