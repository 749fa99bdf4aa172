/*
 * Tests the hook through a button that it disables, with a mocked read and faked timers, so that
 * three seconds pass at once.
 */
import { act } from 'react';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { doneWaitingFor, startWaitingFor } from '~/core/actions/app';
import { useFreshPrices } from './useFreshPrices';

const read = vi.fn();
const BookButton = () => <button type="submit" disabled={useFreshPrices(read, 'prices')} />;

/** Runs the change and lets React finish with it. */
const settle = (change: () => unknown) => {
  // React expects this flag while `act` runs. It is set only for that time, so the rest of the
  // test runs without it.
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
  act(() => void change());
  vi.unstubAllGlobals();
};
const pass = (seconds: number) => settle(() => vi.advanceTimersByTime(seconds * 1000));
const isHeldBack = () => page.getByRole('button').element().matches(':disabled');

test('the button waits for the prices of each visit, but no longer than three seconds', () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const { dispatch } = showInApp(<BookButton />);
  expect(read.mock.calls).toEqual([[false]]);
  settle(() => dispatch(startWaitingFor('prices')));
  pass(2);
  expect(isHeldBack()).toBe(true);
  pass(1);
  expect(isHeldBack()).toBe(false);

  // The read of visit 1 is still waiting and overdue. Returning starts visit 2, which differs from
  // overdue visit 1, so the button waits again.
  settle(() => document.dispatchEvent(new Event('resume')));
  expect(read.mock.calls).toEqual([[false], [true]]);
  expect(isHeldBack()).toBe(true);
  settle(() => dispatch(doneWaitingFor('prices')));
  expect(isHeldBack()).toBe(false);
});
