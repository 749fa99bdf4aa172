/*
 * Checks that an epic which fails is reported with `epicFailure` and started again, while the
 * other epics keep running. The cases are a failure while handling an action, a failure at every
 * start, and a start that works the second time. Fake timers let the tests step through the waits
 * between restarts.
 */
import { defer, filter, ignoreElements, map, tap, throwError } from 'rxjs';
import { beforeEach, expect, test, vi } from 'vitest';
import { defineAction } from '../actions/define';
import { epicFailure } from '../actions/errors';
import { startEpics } from './testing/startEpics';
import type { AppEpic } from './types';

const work = defineAction('WORK', (isHard: boolean) => ({ isHard }));
const workDone = defineAction('WORK_DONE');
const error = new Error('too hard');

beforeEach(() => void vi.useFakeTimers());

test('reports a failing epic and lets it handle the next action at once', () => {
  const worker: AppEpic = action$ =>
    action$.pipe(
      filter(work.match),
      map(({ isHard }) => {
        if (isHard) throw error;
        return workDone();
      }),
    );
  const { dispatch, emitted } = startEpics([worker]);
  // No timer advances between these actions, so the third is handled only if both restarts happen
  // at once.
  for (const isHard of [true, true, false]) dispatch(work(isHard));
  expect(emitted).toEqual([epicFailure({ error }), epicFailure({ error }), workDone()]);
});

test.each<[string, AppEpic]>([
  [
    'when it is called',
    () => {
      throw error;
    },
  ],
  ['when it is subscribed', () => throwError(() => error)],
])('restarts an epic that fails %s with growing delays, without affecting the others', (_case, broken) => {
  const heard = vi.fn();
  const listener: AppEpic = action$ => action$.pipe(tap(heard), ignoreElements());
  const { dispatch, emitted } = startEpics([broken, listener]);
  const failuresAfter = (seconds: number) => {
    vi.advanceTimersByTime(seconds * 1000);
    return emitted.length;
  };
  // The steps add up to 0, 1, 2, 3, 6 and 7 seconds. New failures show at 0, 1, 3 and 7, which
  // fits waits of 1, 2 and 4 seconds.
  expect([0, 1, 1, 1, 3, 1].map(failuresAfter)).toEqual([1, 2, 2, 3, 3, 4]);
  dispatch(work(false));
  expect(heard).toHaveBeenCalledWith(work(false));
});

test('starts an epic again that recovers', () => {
  let isBroken = true;
  const epic: AppEpic = action$ =>
    defer(() => {
      // `defer` runs this at each subscription, so the restart sees the changed flag.
      if (isBroken) throw error;
      return action$.pipe(filter(work.match), map(workDone));
    });
  const { dispatch, emitted } = startEpics([epic]);
  isBroken = false;
  // The first start has already failed inside `startEpics`. The action must come after this
  // second, because until then the epic is not listening.
  vi.advanceTimersByTime(1000);
  dispatch(work(false));
  expect(emitted).toEqual([epicFailure({ error }), workDone()]);
});
