/*
 * Drives epics built by `createWriteEpic` with dispatched actions and hand-given replies, then
 * compares the requests sent and the actions emitted. The tests share one booking config whose key
 * is the chair, so they can tell a repeat from a separate write. The table at the end calls
 * `isOutcomeUnknown` directly, without an epic.
 */
import { filter, map, TimeoutError } from 'rxjs';
import { beforeEach, expect, test, vi } from 'vitest';
import { doneWaitingFor } from '../actions/app';
import { defineAction } from '../actions/define';
import { logout } from '../actions/session';
import { isOutcomeUnknown, NO_NETWORK } from '../api/failures';
import type { RequestFailure } from '../api/types';
import { createWriteEpic } from './createWriteEpic';
import { startEpics } from './testing/startEpics';
import { shipCodeIsKnown } from './triggers';
import type { AppEpic } from './types';

const bookChair = defineAction('BOOK_CHAIR', (chair: string) => ({ chair }));
const chairBooked = defineAction('CHAIR_BOOKED', (chair: string) => ({ chair }));
const chairFailed = defineAction('CHAIR_FAILED', (chair: string) => ({ chair }));

type Booking = ReturnType<typeof bookChair>;

const booking = {
  name: 'bookChair',
  triggeringActions: [bookChair],
  type: 'postJson' as const,
  // The guard works per key: a second tap on chair 'a' is ignored while 'a' runs, but chair 'b'
  // goes out beside it.
  key: ({ chair }: Booking) => chair,
  apiPath: ({ chair }: Booking) => `/chairs/${chair}`,
  successActionCreator: (_reply: unknown, _state: unknown, { chair }: Booking) => chairBooked(chair),
  failureActionCreator: (_error: unknown, _state: unknown, { chair }: Booking) => chairFailed(chair),
};

beforeEach(() => void vi.useFakeTimers());

test('ignores a repeat for as long as the write runs, and keeps its reply', () => {
  const { dispatch, requests, emitted } = startEpics([createWriteEpic(booking)]);
  dispatch(bookChair('a'));
  // No reply has come after 20 seconds, so the key is still held. Only the end of the write frees
  // it, not the passing of time.
  vi.advanceTimersByTime(20_000);
  dispatch(bookChair('a'));
  expect(requests).toHaveLength(1);
  requests[0]?.reply({});
  // The first emitted action, skipped here, comes from holding the waiting name. The outcome must
  // come before the name is released.
  expect(emitted.slice(1)).toEqual([chairBooked('a'), doneWaitingFor('BOOK_CHAIR')]);
});

test('sends another item and a retry at once, and waits until the last one has ended', () => {
  const { dispatch, requests, emitted } = startEpics([createWriteEpic(booking)]);
  dispatch(bookChair('a'));
  dispatch(bookChair('b'));
  requests[0]?.fail({ message: 'Conflict', status: 409 });
  dispatch(bookChair('a'));
  // The 409 frees key 'a' although 'b' is still running, so the retry becomes the third request.
  expect(requests.map(({ path }) => path)).toEqual(['/chairs/a', '/chairs/b', '/chairs/a']);
  requests[1]?.reply({});
  expect(emitted).toContainEqual(chairFailed('a'));
  // All three writes hold the same name, 'BOOK_CHAIR'. After the failure and the reply for 'b',
  // the retry still holds it, so nothing may announce the end yet.
  expect(emitted).not.toContainEqual(doneWaitingFor('BOOK_CHAIR'));
  requests[2]?.reply({});
  expect(emitted.at(-1)).toEqual(doneWaitingFor('BOOK_CHAIR'));
});

test('sends a write that the outcome of the former one triggers, and guards it too', () => {
  const bookAgain: AppEpic = action$ =>
    action$.pipe(
      filter(chairBooked.match),
      map(({ chair }) => bookChair(chair)),
    );
  const { dispatch, requests } = startEpics([createWriteEpic(booking), bookAgain]);
  dispatch(bookChair('a'));
  // The reply emits `chairBooked`, and `bookAgain` answers with a new write for the same chair.
  // That write would be dropped if the key were freed only after the outcome was emitted.
  requests[0]?.reply({});
  dispatch(bookChair('a'));
  expect(requests).toHaveLength(2);
});

test('a sign-out drops a write that still waits, so it never goes out for the next guest', () => {
  const { dispatch, requests, setState } = startEpics([
    createWriteEpic({ ...booking, options: { delayWhen: shipCodeIsKnown } }),
  ]);
  dispatch(bookChair('a'));
  dispatch(logout());
  // The ship code would let a waiting write go, but the logout has already ended that wait and
  // freed key 'a'. The next tap therefore sends exactly one request.
  setState({ ship: { code: 'AV' } });
  expect(requests).toHaveLength(0);
  dispatch(bookChair('a'));
  expect(requests).toHaveLength(1);
});

// True means that the write may have taken effect although no usable answer came back. A 502 or
// 504 counts as unknown, while a 500 counts as a known failure.
test.each<[string, RequestFailure, boolean]>([
  ['a time-out', new TimeoutError(), true],
  ['a broken connection', new TypeError('Failed to fetch'), true],
  ['an unreadable reply', new SyntaxError('Unexpected token'), true],
  ['a 502', { message: '', status: 502 }, true],
  ['a 504', { message: '', status: 504 }, true],
  ['a refusal', { message: '', status: 400 }, false],
  ['a 500', { message: '', status: 500 }, false],
  ['no network', new Error(NO_NETWORK), false],
])('tells whether the server may have acted after %s', (_case, failure, isUnknown) => {
  expect(isOutcomeUnknown(failure)).toBe(isUnknown);
});
