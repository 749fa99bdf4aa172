import type { Middleware } from '@reduxjs/toolkit';
import { expect, test, vi } from 'vitest';
import { createRecordedStore } from '~/app/testing/recordedStore';
import { doneWaitingFor, startWaitingFor } from '~/core/actions/app';
import { syncNotifications } from '~/core/actions/notifications';
import { startScheduleRefresh } from '~/core/actions/schedule';
import { refreshShipTime } from '~/core/actions/ship';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { syncScheduleNotifications } from './backgroundSync';

/** Marks the requests as running in the way epics do: after the reducers have seen the triggering action. */
const startRequests: Middleware = store => next => action => {
  next(action);
  if (refreshShipTime.match(action)) store.dispatch(startWaitingFor(WAITING_KEYS.SHIPTIME_REFRESH));
  if (startScheduleRefresh.match(action)) store.dispatch(startWaitingFor(WAITING_KEYS.GET_USER_SCHEDULE));
};

const flushPromises = () => new Promise(resolve => setImmediate(resolve));

test('asks for the schedule after the clock has answered, and finishes after the schedule has', async () => {
  const { store, actions } = createRecordedStore({ middleware: [startRequests] });
  const onFinished = vi.fn();
  void syncScheduleNotifications(store).then(onFinished);
  await flushPromises();
  expect(actions.some(startScheduleRefresh.match)).toBe(false);

  store.dispatch(doneWaitingFor(WAITING_KEYS.SHIPTIME_REFRESH));
  await flushPromises();
  expect(actions.some(startScheduleRefresh.match)).toBe(true);
  expect(onFinished).not.toHaveBeenCalled();

  store.dispatch(doneWaitingFor(WAITING_KEYS.GET_USER_SCHEDULE));
  await flushPromises();
  expect(onFinished).toHaveBeenCalled();
});

test('finishes at once when no request goes out', async () => {
  const { store, actions } = createRecordedStore({});
  await syncScheduleNotifications(store);
  expect(actions.map(({ type }) => type)).toEqual([
    refreshShipTime.type,
    startScheduleRefresh.type,
    syncNotifications.type,
  ]);
});
