/*
 * Runs the lifecycle handlers against a stubbed window and document, with a store whose dispatch
 * only records the actions. Its state is the initial one of the reducers and stays the same, so
 * the tests show which actions are sent and in which order, not what they change.
 */
import type { Persistor } from 'redux-persist';
import { expect, test, vi } from 'vitest';
import { applicationPause, applicationResume } from '~/core/actions/app';
import { setChatNotified } from '~/core/actions/chat';
import { refreshShip } from '~/core/actions/ship';
import { rootReducer } from '../reducers/root';
import type { AppStore } from '../store/createAppStore';
import { configureBackgroundFetch, followLifecycle } from './lifecycle';

const createStore = () => {
  const dispatch = vi.fn();
  const state = rootReducer(undefined, { type: 'start' });
  const store = { dispatch, getState: () => state, subscribe: () => () => {} } as unknown as AppStore;
  return { store, types: () => dispatch.mock.calls.map(([action]) => action.type) };
};

test('the phone takes the app away and brings it back', () => {
  const phone = new EventTarget();
  vi.stubGlobal('document', phone);
  vi.stubGlobal('window', { phone: {} });
  const { store, types } = createStore();
  const flush = vi.fn();
  followLifecycle(store, { flush } as unknown as Persistor);

  phone.dispatchEvent(new Event('pause'));
  expect(types()).toEqual([setChatNotified.type, applicationPause.type]);
  expect(flush).toHaveBeenCalled();
  phone.dispatchEvent(new Event('resume'));
  // Only the two actions after those of the pause are compared, because the resume also starts a
  // background sync, which may dispatch more.
  expect(types().slice(2, 4)).toEqual([applicationResume.type, refreshShip.type]);
});

test('the phone is told when a task in the background is over, also when it failed', async () => {
  const finish = vi.fn();
  const configure = vi.fn();
  vi.stubGlobal('window', { phone: { backgroundFetch: { configure, finish } } });
  configureBackgroundFetch(createStore().store);
  // The skipped second argument handles a task that runs. The third one must call finish with the
  // id it was given.
  const [options, , taskFailed] = configure.mock.calls[0] ?? [];
  expect(options).toEqual({ minimumFetchInterval: 15 });
  taskFailed('task-1');
  expect(finish.mock.calls).toEqual([['task-1']]);
});
