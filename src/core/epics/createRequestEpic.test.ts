/*
 * Runs request epics against a scripted server and fake timers. A test dispatches actions, answers
 * or fails the recorded requests by their index, moves the time, and then compares the paths sent
 * and the actions emitted. The groups follow a request from its start to its outcome, then
 * cancelling, throttling, and several actions that compete. Time passes only when a test moves it,
 * so actions dispatched in a row fall into the same instant.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { RootState } from '~/state/types/root';
import {
  doneWaitingFor,
  resetState,
  resetStateBookingsUpdate,
  resetStateKeepAuth,
  startWaitingFor,
  waitForNetworkCheck,
} from '../actions/app';
import { defineAction } from '../actions/define';
import { epicError } from '../actions/errors';
import { logout, logoutComplete } from '../actions/session';
import type { RequestFailure } from '../api/types';
import { createContentRequestEpic } from './createContentRequestEpic';
import { createRequestEpic } from './createRequestEpic';
import type { SentRequest } from './testing/scriptedServer';
import { startEpics } from './testing/startEpics';
import { shipCodeIsKnown } from './triggers';

interface Hints {
  force?: boolean;
  delay?: number;
  payload?: { force?: boolean };
}

/**
 * The hints lie beside the port at the top level of the action, where the content throttle looks
 * for `force` and `delay`; `force` also counts inside `payload`.
 */
const loadTides = defineAction('LOAD_TIDES', (port: string, hints: Hints = {}) => ({ port, ...hints }));
const reloadTides = defineAction('RELOAD_TIDES', (port: string) => ({ port }));
const tidesLoaded = defineAction('TIDES_LOADED', (port: string, tides: unknown) => ({ port, tides }));
const tidesFailed = defineAction('TIDES_FAILED', (message: string) => ({ message }));
const leaveTides = defineAction('LEAVE_TIDES');
const tidesEnded = defineAction('TIDES_ENDED');

/**
 * The base that most tests spread and then override. It has two triggers because the waiting name
 * is by default the type of the action that arrived, while `name` is what error reports carry.
 */
const tides = {
  name: 'getTides',
  triggeringActions: [loadTides, reloadTides],
  apiPath: ({ port }: { port: string }) => `/tides/${port}`,
  successActionCreator: (reply: unknown, _state: unknown, { port }: { port: string }) =>
    tidesLoaded(port, reply),
  failureActionCreator: (error: RequestFailure) => tidesFailed(error.message),
};

/**
 * Moves the timers and the clock together. Tests that call `vi.setSystemTime` instead move the
 * clock alone, so that timers which are due have not fired yet.
 */
const seconds = (count: number) => vi.advanceTimersByTime(count * 1000);
const pathsOf = (requests: readonly { path: string }[]) => requests.map(({ path }) => path);

beforeEach(() => void vi.useFakeTimers());

describe('one request', () => {
  test('joins the waiting list, emits the success actions, and leaves the list', () => {
    const { dispatch, requests, emitted } = startEpics([
      createRequestEpic({
        ...tides,
        // Creators may return nested lists with gaps: null and false are dropped, and only
        // `leaveTides()` comes out, right after the waiting name is taken.
        onStartActionCreator: () => [null, [leaveTides(), false]],
        onCompleteActionCreator: () => tidesEnded(),
      }),
    ]);
    dispatch(loadTides('AMS'));
    expect(emitted).toEqual([startWaitingFor('LOAD_TIDES'), leaveTides()]);
    requests[0]?.reply([1, 2]);
    expect(emitted.slice(2)).toEqual([
      tidesLoaded('AMS', [1, 2]),
      tidesEnded(),
      doneWaitingFor('LOAD_TIDES'),
    ]);
  });

  test('reports a failure, emits the failure actions, and handles the next action', () => {
    const { dispatch, requests, emitted } = startEpics([
      createRequestEpic({ ...tides, type: 'postJson', waitingIdentifier: 'TIDES' }),
    ]);
    const error = { message: 'No Network' };
    dispatch(loadTides('AMS'));
    requests[0]?.fail(error);
    expect(emitted.slice(1)).toEqual([
      epicError('getTides', {
        action: loadTides('AMS'),
        apiPath: '/tides/AMS',
        apiType: 'postJson',
        error,
        waitingOn: 'TIDES',
      }),
      tidesFailed('No Network'),
      doneWaitingFor('TIDES'),
    ]);
    // Five seconds is the default throttle, so the second action would be let through by time
    // alone. What counts here is that the failure has not ended the epic.
    seconds(5);
    dispatch(loadTides('BCN'));
    expect(requests).toHaveLength(2);
  });

  test('fails when its reply cannot be used', () => {
    const { dispatch, requests, emitted } = startEpics([
      createRequestEpic({
        ...tides,
        // The reply `{}` has no `list`, so reading its length throws inside the success creator.
        // The epic has to turn that into an ordinary failure and still free the waiting name.
        successActionCreator: (reply: { list: string[] }) => tidesLoaded('', reply.list.length),
      }),
    ]);
    dispatch(loadTides('AMS'));
    requests[0]?.reply({});
    expect(emitted.map(({ type }) => type)).toEqual([
      'START_WAITING_FOR',
      'error/epicError',
      'TIDES_FAILED',
      'DONE_WAITING_FOR',
    ]);
  });

  test.each([
    { apiOptions: undefined, limit: 30 },
    { apiOptions: { timeout: 60_000, headers: { 'Client-Id': 'ship' } }, limit: 60 },
  ])('fails after $limit seconds without a reply', ({ apiOptions, limit }) => {
    const { dispatch, requests, emitted } = startEpics([createRequestEpic({ ...tides, apiOptions })]);
    dispatch(loadTides('AMS'));
    expect(requests[0]?.options).toMatchObject({ ...apiOptions, timeout: limit * 1000 });
    // One second before the limit only the start of waiting has been emitted; the next second
    // brings the failure. Without options of its own a request gets 30 seconds.
    seconds(limit - 1);
    expect(emitted).toHaveLength(1);
    seconds(1);
    expect(emitted.map(({ type }) => type).slice(1)).toEqual([
      'error/epicError',
      'TIDES_FAILED',
      'DONE_WAITING_FOR',
    ]);
  });

  test('runs its effects for dropped actions and for what its outcome emits', () => {
    const onStartEffect = vi.fn();
    const onCompleteEffect = vi.fn();
    const { dispatch, requests } = startEpics([
      createRequestEpic({ ...tides, onStartEffect, onCompleteEffect }),
    ]);
    dispatch(loadTides('AMS'));
    dispatch(loadTides('BCN'));
    requests[0]?.reply([]);
    // BCN falls into the throttle of AMS and is never sent, yet the start effect runs for it too.
    // The complete effect gets the success action alone, not the ones that manage the waiting
    // list.
    expect(onStartEffect).toHaveBeenCalledTimes(2);
    expect(onCompleteEffect.mock.calls.map(([emitted]) => emitted)).toEqual([tidesLoaded('AMS', [])]);
  });
});

describe('cancelling', () => {
  // `logout` is not among the cancelling actions given below, but it aborts all the same. The
  // completion action still follows, so whatever `onCompleteActionCreator` cleans up is also
  // cleaned up after an abort.
  test.each([logout(), leaveTides()])('aborts on $type and only ends', action => {
    const { dispatch, requests, emitted } = startEpics([
      createRequestEpic({
        ...tides,
        cancellingActions: [leaveTides],
        onCompleteActionCreator: () => tidesEnded(),
      }),
    ]);
    dispatch(loadTides('AMS'));
    dispatch(action);
    // The reply arrives after the abort and must leave no trace among the emitted actions.
    requests[0]?.reply([]);
    expect(requests[0]?.options.controller?.signal.reason).toMatchObject({ path: '/tides/AMS' });
    expect(emitted.slice(1)).toEqual([tidesEnded(), doneWaitingFor('LOAD_TIDES')]);
  });

  test('also reads its timeout from options that a function returns', () => {
    const apiOptions = () => ({ timeout: 60_000 });
    const { dispatch, emitted } = startEpics([createRequestEpic({ ...tides, apiOptions })]);
    dispatch(loadTides('AMS'));
    // 59 seconds lies beyond the default of 30, so a timeout that was not read from the function
    // would already have emitted a failure.
    seconds(59);
    expect(emitted).toHaveLength(1);
  });

  test('waits for the ship code before it builds a path from it', () => {
    const { dispatch, requests, setState } = startEpics([
      createContentRequestEpic({
        ...tides,
        contentPath: (_action, { ship }) => `/tides/${(ship.code as string).toLowerCase()}`,
        options: { delayWhen: shipCodeIsKnown },
      }),
    ]);
    dispatch(loadTides('AMS'));
    // The path is built when the wait ends, from the state of that moment: AV becomes `/tides/av`.
    // Built at the dispatch, it could call `toLowerCase` on a code that is not there yet.
    setState({ ship: { code: 'AV' } });
    expect(pathsOf(requests)).toEqual(['/tides/av']);
  });

  test('never drops the outcome of the sign-out itself', () => {
    const { dispatch, requests, emitted } = startEpics([
      createRequestEpic({
        name: 'logout',
        triggeringActions: [logout],
        apiPath: '/token',
        successActionCreator: () => logoutComplete(),
      }),
    ]);
    dispatch(logout());
    // A sign-out aborts other requests, but here it is the trigger itself. If the second one
    // cancelled the running request, `logoutComplete` would not be emitted and the sign-out would
    // not finish.
    dispatch(logout());
    requests[0]?.reply(204);
    expect(emitted.slice(1)).toEqual([logoutComplete(), doneWaitingFor('logout')]);
  });
});

describe('throttling', () => {
  test('drops actions that follow within five seconds', () => {
    const { dispatch, requests } = startEpics([createRequestEpic(tides)]);
    dispatch(loadTides('AMS'));
    seconds(1);
    dispatch(loadTides('BCN'));
    // AMS goes out at 0 s, BCN is dropped at 1 s, and CPH passes at 5 s. The window counts from
    // the action that was sent; if BCN had renewed it, it would last until 6 s.
    seconds(4);
    dispatch(loadTides('CPH'));
    expect(pathsOf(requests)).toEqual(['/tides/AMS', '/tides/CPH']);
  });

  test.each([
    ['lets a guest try again as soon as the first try has failed', undefined, 2],
    ['keeps the throttle after a failure if the read asks for it', { keepsAfterFailure: true }, 1],
  ])('%s', (_rule, throttle, sent) => {
    const { dispatch, requests } = startEpics([createRequestEpic({ ...tides, options: { throttle } })]);
    dispatch(loadTides('AMS'));
    dispatch(loadTides('AMS'));
    expect(requests).toHaveLength(1);
    requests[0]?.fail({ message: 'No Network' });
    dispatch(loadTides('AMS'));
    expect(requests).toHaveLength(sent);
  });

  test.each([{}, { time: 60_000, keepsAfterFailure: true }])(
    'a phone that sleeps right after a read reads again when it wakes, although its timers stood still: %o',
    throttle => {
      const { dispatch, requests } = startEpics([createRequestEpic({ ...tides, options: { throttle } })]);
      dispatch(loadTides('AMS'));
      // Nine hours pass on the clock while the throttle's timer is still pending. The epic must
      // notice this from the clock. The first action after waking is sent and the second is
      // throttled again, which makes two requests in all.
      vi.setSystemTime(Date.now() + 9 * 3_600_000);
      for (const _trigger of [1, 2]) dispatch(loadTides('AMS'));
      expect(requests).toHaveLength(2);
    },
  );

  test('content is asked for once when several actions of one slow task want it', () => {
    // `recentReplies` is declared further down; that works because test bodies run after the whole
    // `describe` callback. The clock moves 300 ms without any timer firing, which must not be
    // mistaken for a phone that slept.
    const { dispatch, requests } = startEpics([recentReplies]);
    dispatch(loadTides('AMS'));
    vi.setSystemTime(Date.now() + 300);
    dispatch(loadTides('AMS'));
    expect(requests).toHaveLength(1);
  });

  test.each([{}, { trailing: true }])(
    'a reply that comes before the timers lets the next path through, and is not lost: %o',
    throttle => {
      const options = { throttle: { throttleUrlTime: true, ...throttle } };
      const { dispatch, requests, emitted } = startEpics([createRequestEpic({ ...tides, options })]);
      for (const port of ['AMS', 'BCN']) dispatch(loadTides(port));
      requests[0]?.reply([]);
      dispatch(loadTides('CPH'));
      // Advancing by zero runs the timers that are already due, so that anything postponed to the
      // next turn is included. BCN is not sent even with trailing on, since CPH came after it.
      seconds(0);
      expect(pathsOf(requests)).toEqual(['/tides/AMS', '/tides/CPH']);
      expect(emitted).toContainEqual(tidesLoaded('AMS', []));
    },
  );

  test('sends the last dropped action when trailing is on', () => {
    const options = { throttle: { time: 2000, trailing: true } };
    const { dispatch, requests } = startEpics([createRequestEpic({ ...tides, options })]);
    for (const port of ['AMS', 'BCN', 'CPH']) dispatch(loadTides(port));
    // AMS is sent at once, and BCN and CPH are held back. After two seconds only the newest of
    // them, CPH, goes out.
    seconds(2);
    expect(pathsOf(requests)).toEqual(['/tides/AMS', '/tides/CPH']);
  });

  test('resets the throttle at a sign-out, and drops the trailing action', () => {
    const options = { throttle: { time: 60_000, trailing: true } };
    const { dispatch, requests } = startEpics([createRequestEpic({ ...tides, options })]);
    dispatch(loadTides('AMS'));
    dispatch(loadTides('BCN'));
    // CPH is sent at once although the window of 60 seconds has just begun. BCN was waiting for
    // the end of that window and belongs to the former session, so it must not turn up after the
    // 60 seconds.
    dispatch(logoutComplete());
    dispatch(loadTides('CPH'));
    seconds(60);
    expect(pathsOf(requests)).toEqual(['/tides/AMS', '/tides/CPH']);
  });

  test.each([{ time: 60_000 }, { throttleUrlTime: true }])(
    'an action that outdates the replies ends the throttle %o, and aborts a running request',
    throttle => {
      const { dispatch, requests, emitted } = startEpics([
        createRequestEpic({ ...tides, outdatedBy: [leaveTides], options: { throttle } }),
      ]);
      dispatch(loadTides('AMS'));
      requests[0]?.reply([]);
      seconds(1);
      dispatch(loadTides('AMS'));
      expect(requests).toHaveLength(1);
      // The first round shows that `leaveTides` lifts the throttle, as request 1 is sent. The
      // second round aborts request 1 while it runs, so its reply `[1]` is ignored and only `[2]`
      // is reported.
      for (const _time of [1, 2]) {
        dispatch(leaveTides());
        dispatch(loadTides('AMS'));
      }
      requests[1]?.reply([1]);
      requests[2]?.reply([2]);
      expect(emitted.filter(tidesLoaded.match)).toEqual([tidesLoaded('AMS', []), tidesLoaded('AMS', [2])]);
    },
  );

  // Uses the default age of two minutes per path. The success creator reads `heights.length`, so a
  // null reply throws and counts as one that cannot be used.
  const recentReplies = createContentRequestEpic({
    name: 'getTides',
    triggeringActions: [loadTides],
    contentPath: ({ port }) => `/tides/${port}`,
    successActionCreator: (heights: readonly number[]) => tidesLoaded('', heights.length),
  });

  // The number is the age of the first reply in seconds. At 119 it is still fresh, at 120 it is
  // not. A `delay` on the second action replaces the two minutes: with 10,000 ms the limit lies
  // between 9 and 10.
  test.each([
    ['the same path', loadTides('AMS'), 119, false],
    ['the same path later', loadTides('AMS'), 120, true],
    ['another path', loadTides('BCN'), 1, true],
    ['force', loadTides('AMS', { force: true }), 1, true],
    ['force in the payload', loadTides('AMS', { payload: { force: true } }), 1, true],
    ['an age of its own, too young', loadTides('AMS', { delay: 10_000 }), 9, false],
    ['an age of its own', loadTides('AMS', { delay: 10_000 }), 10, true],
  ])('asks for content again: %s', (_case, action, age, isSent) => {
    const { dispatch, requests } = startEpics([recentReplies]);
    dispatch(loadTides('AMS'));
    requests[0]?.reply([]);
    seconds(age);
    dispatch(action);
    expect(requests).toHaveLength(isSent ? 2 : 1);
    expect(requests[0]?.type).toBe('getContentJson');
  });

  test('asks for content again when the guest has set the phone’s clock back', () => {
    const { dispatch, requests } = startEpics([recentReplies]);
    dispatch(loadTides('AMS'));
    requests[0]?.reply([]);
    seconds(1);
    // By the clock the reply is now 1 - 3600 = -3599 seconds old. A plain check for less than two
    // minutes would call it fresh for another hour.
    vi.setSystemTime(Date.now() - 3_600_000);
    dispatch(loadTides('AMS'));
    expect(requests).toHaveLength(2);
  });

  test.each<[string, (request: SentRequest | undefined) => void]>([
    ['a failure', request => request?.fail({ message: 'Bad Gateway' })],
    ['a reply that cannot be used', request => request?.reply(null)],
  ])('asks again after %s', (_case, answer) => {
    const { dispatch, requests } = startEpics([recentReplies]);
    dispatch(loadTides('AMS'));
    answer(requests[0]);
    // One second is far inside the two minutes, so a path may count as read only once its reply
    // has been used.
    seconds(1);
    dispatch(loadTides('AMS'));
    expect(requests).toHaveLength(2);
  });

  test.each([resetState(), resetStateKeepAuth(), resetStateBookingsUpdate(), logoutComplete()])(
    'asks again after $type, which took the data away',
    reset => {
      const { dispatch, requests } = startEpics([recentReplies]);
      dispatch(loadTides('AMS'));
      requests[0]?.reply([]);
      seconds(1);
      // These actions empty the state that held the reply. If the epic still remembered the path
      // as read, the data would stay missing until the two minutes were over.
      dispatch(reset);
      dispatch(loadTides('AMS'));
      expect(requests).toHaveLength(2);
    },
  );
});

describe('several actions', () => {
  // A time of 0 switches the throttle off, so that both actions get through and the rules for
  // replacing a request can be seen.
  const options = { throttle: { time: 0 } };

  test('lets a request run that changes something, although a newer one replaces it', () => {
    const { dispatch, requests } = startEpics([createRequestEpic({ ...tides, type: 'postJson', options })]);
    for (const port of ['AMS', 'BCN']) dispatch(loadTides(port));
    // Aborting would not tell whether the server has already carried out the change, so a post is
    // left to finish.
    expect(requests.map(request => request.options.controller?.signal.aborted)).toEqual([false, false]);
  });

  test('reports only the newest request, and aborts the one it replaces and frees its waiting name', () => {
    const { dispatch, requests, emitted } = startEpics([createRequestEpic({ ...tides, options })]);
    dispatch(loadTides('AMS'));
    seconds(1);
    // The two triggers have different types and so different waiting names. The new name is taken
    // before the old one is freed, which leaves no moment in which nothing is waiting.
    dispatch(reloadTides('BCN'));
    expect(requests.map(request => request.options.controller?.signal.aborted)).toEqual([true, false]);
    requests[0]?.reply([]);
    requests[1]?.reply([]);
    expect(emitted).toEqual([
      startWaitingFor('LOAD_TIDES'),
      startWaitingFor('RELOAD_TIDES'),
      doneWaitingFor('LOAD_TIDES'),
      tidesLoaded('BCN', []),
      doneWaitingFor('RELOAD_TIDES'),
    ]);
  });

  test('keeps requests with different keys apart, and frees their shared name with the last', () => {
    const { dispatch, requests, emitted } = startEpics([
      createRequestEpic({ ...tides, key: ({ port }) => port }),
    ]);
    // Throttling goes by key: BCN passes beside AMS, and the second AMS is dropped. Both requests
    // wait under LOAD_TIDES, so the name is freed after the second reply and not after the first.
    for (const port of ['AMS', 'BCN', 'AMS']) dispatch(loadTides(port));
    expect(pathsOf(requests)).toEqual(['/tides/AMS', '/tides/BCN']);
    requests[0]?.reply([]);
    requests[1]?.reply([]);
    expect(emitted.slice(2)).toEqual([
      tidesLoaded('AMS', []),
      tidesLoaded('BCN', []),
      doneWaitingFor('LOAD_TIDES'),
    ]);
  });

  test('keeps throttling one key when the request of another key has failed', () => {
    const { dispatch, requests } = startEpics([
      createRequestEpic({
        ...tides,
        key: ({ port }) => port,
      }),
    ]);
    for (const port of ['AMS', 'BCN']) dispatch(loadTides(port));
    requests[0]?.fail({ message: 'Bad Gateway' });
    // The failure lifts the throttle of AMS only. AMS is sent again, while BCN, whose request is
    // still running, stays throttled.
    for (const port of ['AMS', 'BCN']) dispatch(loadTides(port));
    expect(pathsOf(requests)).toEqual(['/tides/AMS', '/tides/BCN', '/tides/AMS']);
  });

  test('lets an action wait until the state is ready for it', () => {
    const { dispatch, requests, setState } = startEpics([
      createRequestEpic({
        ...tides,
        cancellingActions: [leaveTides],
        options: { delayWhen: (_action, state) => state.account.user.principal !== undefined },
      }),
    ]);
    dispatch(loadTides('AMS'));
    // The action is still waiting and has no request to abort, so the cancelling action does not
    // remove it. It is sent as soon as the principal is known.
    dispatch(leaveTides());
    expect(requests).toHaveLength(0);
    setState({ account: { user: { principal: '1001' } } });
    expect(pathsOf(requests)).toEqual(['/tides/AMS']);
  });

  test('drops what the filter refuses', () => {
    const filter = ({ port }: { port: string }) => port !== '';
    const { dispatch, requests } = startEpics([createRequestEpic({ ...tides, options: { filter } })]);
    // The refused action must not start the throttle; AMS follows in the same instant and would be
    // dropped.
    dispatch(loadTides(''));
    dispatch(loadTides('AMS'));
    expect(pathsOf(requests)).toEqual(['/tides/AMS']);
  });

  describe('with a filter, while the network is checked', () => {
    const filter = ({ port }: { port: string }, state: RootState) =>
      port !== '' && state.app.network === 'SHIP';
    const start = () =>
      startEpics([createRequestEpic({ ...tides, options: { filter } })], {
        state: { app: { network: 'PENDING' } },
      });

    test('wait for the end of the check, after which the newest wanted one is sent', () => {
      const { dispatch, requests, emitted, setState } = start();
      // The empty port comes last, but the filter refuses it whatever the network is, so it must
      // not push out BCN. AMS gives way to BCN as the older one.
      for (const port of ['AMS', 'BCN', '']) dispatch(loadTides(port));
      expect(requests).toEqual([]);
      expect(emitted).toContainEqual(waitForNetworkCheck('LOAD_TIDES'));
      setState({ app: { network: 'SHIP' } });
      expect(pathsOf(requests)).toEqual(['/tides/BCN']);
    });

    test('are dropped at a sign-out', () => {
      const { dispatch, requests, setState } = start();
      dispatch(loadTides('AMS'));
      // The action is parked and not yet sent. It has to be forgotten here, or it would go out for
      // the next guest once the ship is reached.
      dispatch(logoutComplete());
      setState({ app: { network: 'SHIP' } });
      expect(requests).toEqual([]);
    });
  });
});

test('frees its waiting names when it throws, and keeps running', () => {
  const { dispatch, requests, emitted } = startEpics([
    createRequestEpic({
      ...tides,
      // An error in the failure creator has no further creator to handle it. The waiting name is
      // freed before the error is reported as `epicFailure`, so nothing keeps waiting for it.
      failureActionCreator: () => {
        throw new Error('broken');
      },
    }),
  ]);
  dispatch(loadTides('AMS'));
  requests[0]?.fail({ message: 'Bad Gateway' });
  expect(emitted.map(({ type }) => type)).toEqual([
    'START_WAITING_FOR',
    'DONE_WAITING_FOR',
    'error/epicFailure',
  ]);
  // No time has passed since the first action, so the throttle must have been lifted as well.
  dispatch(loadTides('BCN'));
  expect(requests).toHaveLength(2);
});
