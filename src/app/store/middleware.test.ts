/*
 * Sends a failing action through a real store with crashReportingMiddleware and checks the state,
 * the report that reaches the phone's bridge, and the delayed error.
 */
import { configureStore } from '@reduxjs/toolkit';
import { expect, test, vi } from 'vitest';
import { crashReportingMiddleware } from './middleware';

test('a reducer that throws changes nothing, is reported without private text, and fails the page only afterwards', () => {
  // The middleware throws the error again in a timeout. Fake timers hold it back until
  // runAllTimers, where the test can catch it.
  vi.useFakeTimers();
  const logEvent = vi.fn();
  vi.stubGlobal('window', { phone: { device: { platform: 'iOS' }, push: { logEvent } } });
  const store = configureStore({
    reducer: (count: number = 0, { type }) => {
      if (type === 'break') throw new Error('Broken');
      return count;
    },
    middleware: defaults => defaults({ serializableCheck: false }).concat(crashReportingMiddleware),
  });
  const action: Record<string, unknown> & { type: string } = { type: 'break', name: 'Ann Lee' };

  store.dispatch(action);
  expect(store.getState()).toBe(0);
  expect(logEvent.mock.calls).toEqual([
    ['CAUGHT_REDUX_EXCEPTION', { action: '{"type":"break"}', error: 'Error: Broken' }],
  ]);
  expect(() => vi.runAllTimers()).toThrow('Broken');

  // JSON.stringify throws on a circular object, so reporting must cope with one for the reducer's
  // own error to arrive here.
  action.self = action;
  store.dispatch(action);
  expect(() => vi.runAllTimers()).toThrow('Broken');
});
