/*
 * Tests that the background sync asks for the clock, the schedule and the reminders one after the
 * other, and that reads which failed are repeated once when the ship is reached. The first two
 * tests record the actions and either end the requests by hand or let none start. The last group
 * runs a started store, fails its requests and moves the time, so it sees what is really sent
 * rather than which actions passed.
 */
import type { Middleware } from '@reduxjs/toolkit';
import { expect, test, vi } from 'vitest';
import { createRecordedStore } from '~/app/testing/recordedStore';
import { startStore } from '~/app/testing/startStore';
import { applicationResume, doneWaitingFor, startWaitingFor, updateNetworkState } from '~/core/actions/app';
import { updateFeatureFlag } from '~/core/actions/flags';
import { syncNotifications } from '~/core/actions/notifications';
import { startScheduleRefresh } from '~/core/actions/schedule';
import { refreshShipTime } from '~/core/actions/ship';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { ABOARD, SCHEDULE_PATH } from '~/voyage/testing/voyageDay';
import { syncScheduleNotifications } from './backgroundSync';

/** Marks the requests as running in the way epics do: after the reducers have seen the triggering action. */
const startRequests: Middleware = store => next => action => {
  next(action);
  // The mark is set before the outer dispatch returns. The sync reads the waiting list right after
  // its dispatch and would otherwise take the request as never sent.
  if (refreshShipTime.match(action)) store.dispatch(startWaitingFor(WAITING_KEYS.SHIPTIME_REFRESH));
  if (startScheduleRefresh.match(action)) store.dispatch(startWaitingFor(WAITING_KEYS.GET_USER_SCHEDULE));
};

/**
 * `setImmediate` fires after the queued promise jobs and those that they queue in turn, so one
 * flush carries the sync through its awaits up to the next open request.
 */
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
  // Without the middleware no name enters the waiting list, so no wait holds the sync up. The
  // refreshes of the user and of the pre-booking definitions are absent, as this store has neither
  // a signed-in guest nor an upcoming booking.
  expect(actions.map(({ type }) => type)).toEqual([
    refreshShipTime.type,
    startScheduleRefresh.type,
    syncNotifications.type,
  ]);
});

test.each([
  { what: 'has failed', minutes: 9 * 60, reads: { schedule: 1, inbox: 1 } },
  {
    what: 'was not sent, because the phone knew that it was offline',
    network: 'OFFLINE',
    minutes: 9 * 60,
    reads: { schedule: 1, inbox: 1 },
  },
  { what: 'has failed, but the schedule is fresh', minutes: 1, reads: { schedule: 0, inbox: 1 } },
] as const)(
  'once for each resume, a read that $what follows when the ship is reached',
  async ({ network, minutes, reads }) => {
    const { store, dispatch, requests, request } = startStore({
      past: [...ABOARD, updateFeatureFlag('INBOX', true)],
    });
    // This load succeeds, so the age of the schedule counts from here: 540 minutes make it due
    // again, 1 minute does not.
    dispatch(startScheduleRefresh());
    request(SCHEDULE_PATH).reply([]);
    vi.setSystemTime(Date.now() + minutes * 60_000);

    dispatch(applicationResume());
    if (network) dispatch(updateNetworkState(network));
    void syncScheduleNotifications(store);
    // The loop also visits requests that are added while it runs, so those sent in answer to a
    // failure fail too.
    for (const sent of requests) {
      sent.fail({ message: 'Failed to fetch' });
      await vi.advanceTimersByTimeAsync(0);
    }
    const count = (wanted: string) => requests.filter(({ path }) => path.startsWith(wanted)).length;
    const counts = () => ({ schedule: count(SCHEDULE_PATH), inbox: count('/messages') });
    // Counts the reads that one change from PENDING to SHIP sends, as the difference of two
    // totals. The failures come before the second total, so a retry sent at once would count as
    // well.
    const reach = () => {
      const before = counts();
      for (const state of ['PENDING', 'SHIP'] as const) dispatch(updateNetworkState(state));
      for (const { fail } of requests) fail({ message: 'Failed to fetch' });
      const after = counts();
      return { schedule: after.schedule - before.schedule, inbox: after.inbox - before.inbox };
    };
    expect(reach()).toEqual(reads);
    vi.advanceTimersByTime(600_000);
    // The reads of the first contact failed too, yet ten minutes later a second contact sends
    // nothing: one resume earns one repetition.
    expect(reach()).toEqual({ schedule: 0, inbox: 0 });
  },
);
