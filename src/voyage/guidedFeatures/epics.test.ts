/*
 * Runs a started store on fake timers and checks when a scheduled guide opens, stays or goes. Most
 * cases dispatch a schedule with one entry, move the clock and read the active guide. Two clocks
 * matter: the ship's, which counts on board, and the phone's, which counts elsewhere and carries
 * the ship's time forward between updates. The last cases cover sign-out, runs for single entries
 * and the replacement of stored guides.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { applicationResume, applicationStart, updateNetworkState } from '~/core/actions/app';
import { guidedFeatureActions } from '~/core/actions/guidedFeatures';
import { loginSuccess, logoutComplete } from '~/core/actions/session';
import { updateShipTime } from '~/core/actions/ship';
import type { AppAction } from '~/core/epics/types';
import { phoneMinute } from '~/core/helpers/dates';
import { activeGuidedFeature, appGuidedFeatures, guidedFeatures } from '~/state/app';
import { shipClockAt } from '~/state/testing';

const { guidedFeatureClearActive, guidedFeatureSetActive } = guidedFeatureActions.activeActions;
const { fetchGuidedPagesSuccess } = guidedFeatureActions.featureActions;
const { fetchGuidedFeatureScheduleSuccess, scheduleAllGuidedFeatures, setScheduledFeatureStatus } =
  guidedFeatureActions.scheduleActions;

const MINUTE = 60_000;
/**
 * The voyage runs from 30 May to 6 June, so 1 June, the day of the tests, is day 2 from the
 * embarkation and day -5 from the disembarkation.
 */
const booking = { bookingNumber: 'B1', sailDate: '20250530', disembarkationDate: '20250606' };
const signedIn = loginSuccess({ token: 't1', principal: '1001', details: { bookings: [booking] } });
const shipClock = updateShipTime(shipClockAt('2025-06-01T08:30'));
/**
 * On the ship's network, with the ship's time known and a booking to count days from.
 */
const aboard = [updateNetworkState('SHIP'), shipClock, signedIn];

/**
 * `timing` is spread last, so a case can also override `guidedFeature`, as the one with the
 * missing guide does.
 */
const entry = (timing: object, id = 'morning') => ({
  id,
  name: id,
  data: { guidedFeature: { pathRef: 'guide' }, ...timing },
  references: { guide: { id: 'tour', name: 'Tour', root: 'main', data: {} } },
});

/**
 * 09:00 on 1 June, half an hour after the ship's clock in `aboard`.
 */
const AT_NINE = { from: 'EMBARKATION', days: 2, time: '09:00' };

/**
 * `past` sets up the state first. The schedule is then dispatched to the running store, which
 * makes it set its timers.
 */
const schedule = (past: AppAction[], timing: object) => {
  const store = startStore({ past });
  store.dispatch(fetchGuidedFeatureScheduleSuccess([entry(timing)]));
  return store;
};

// Months count from 0, so this is 1 June, 07:00 on the phone. The ship's clock is 90 minutes
// ahead, which shows which of the two a case went by.
beforeEach(() => void vi.useFakeTimers({ now: new Date(2025, 5, 1, 7, 0) }));

// The number is the wait in minutes. On board it counts from 08:30, so 10:00 is 90 minutes away.
// In the last case it counts from the phone's 07:00, although a ship's time is stored too.
test.each([
  ['counted from the embarkation', aboard, AT_NINE, 30],
  ['counted from the disembarkation', aboard, { from: 'DISEMBARKATION', days: -5, time: '10:00' }, 90],
  ['on a fixed date', aboard, { date: '2025-06-01', time: '08:45' }, 15],
  [
    'off the voyage, by the phone’s clock',
    [updateNetworkState('CLOUD'), shipClock],
    { date: '2025-06-01', time: '07:10' },
    10,
  ],
])('a guide %s opens at its time', (_, past, timing, minutes) => {
  const { read } = schedule(past, timing);
  // Stops one millisecond short, so that a guide that opens too early fails the test.
  vi.advanceTimersByTime(minutes * MINUTE - 1);
  expect(read(activeGuidedFeature)).toBeNull();
  vi.advanceTimersByTime(1);
  // The feature id joins the root and id of the referenced guide, while the schedule id is that of
  // the entry.
  expect(read(activeGuidedFeature)).toEqual({ featureId: 'main-tour', scheduleId: 'morning' });
  expect(read(appGuidedFeatures)?.schedule.morning?.status).toBe('OPENED');
});

test.each([
  ['of another day', aboard, { ...AT_NINE, days: 3 }],
  ['of a guest without a booking', [updateNetworkState('SHIP'), shipClock], AT_NINE],
  ['that is inactive', aboard, { ...AT_NINE, active: false }],
  ['whose guide is missing', aboard, { ...AT_NINE, guidedFeature: { pathRef: 'gone' } }],
  ['without a time', aboard, { from: 'EMBARKATION', days: 2 }],
])('an entry %s opens nothing', (_, past, timing) => {
  const { read } = schedule(past, timing);
  // 48 hours reach 08:30 on 3 June, well past 09:00 on 2 June, when the entry for day 3 would be
  // due. A run therefore sets no timers for later days.
  vi.advanceTimersByTime(48 * 60 * MINUTE);
  expect(read(activeGuidedFeature)).toBeNull();
});

test('a guide whose time has passed opens as soon as the ship has told its time', () => {
  // The ship's clock is left out of `past`, so on the ship's network there is no time to schedule
  // by, even though the phone has one.
  const { dispatch, read } = schedule([updateNetworkState('SHIP'), signedIn], { ...AT_NINE, time: '06:00' });
  vi.advanceTimersByTime(MINUTE);
  expect(read(activeGuidedFeature)).toBeNull();
  dispatch(shipClock);
  // An overdue guide still opens through a timer, so the clock has to move a little.
  vi.advanceTimersByTime(1);
  expect(read(activeGuidedFeature)).not.toBeNull();
});

test('a dismissed guide comes back neither by an old timer nor by a new schedule', () => {
  const { dispatch, read } = schedule(aboard, AT_NINE);
  // The ship's clock jumps from 08:30 to 09:05 while the timers stand still. The guide is now due
  // at once, but a timer from the first run could still be waiting for its 30 minutes.
  dispatch(updateShipTime(shipClockAt('2025-06-01T09:05')));
  dispatch(applicationResume());
  vi.advanceTimersByTime(1);
  expect(read(activeGuidedFeature)).not.toBeNull();
  dispatch(setScheduledFeatureStatus('morning', 'DISMISSED'));
  dispatch(guidedFeatureClearActive());

  // The same entry arrives again, and the hour that follows would also let the first timer run
  // out. The stored dismissal has to outlast both.
  dispatch(fetchGuidedFeatureScheduleSuccess([entry(AT_NINE)]));
  vi.advanceTimersByTime(60 * MINUTE);
  expect(read(activeGuidedFeature)).toBeNull();
});

/** The phone's clock goes on while it sleeps, but its timers stand still. */
const sleep = (hours: number) => void vi.setSystemTime(Date.now() + hours * 60 * MINUTE);

// After 0 minutes the timer still has 30 to go; after 31 the guide has been open for one minute.
// 23 hours later it is 07:30 or 08:01 on 2 June, another day for the ship.
test.each([
  ['its timer has yet to fire', 0],
  ['it opened unseen', 31],
])('a guide shows no more when the phone wakes on the next day and %s', (_, minutes) => {
  const { dispatch, read } = schedule(aboard, AT_NINE);
  vi.advanceTimersByTime(minutes * MINUTE);
  sleep(23);
  dispatch(applicationResume());
  expect(read(activeGuidedFeature)).toBeNull();
  // Long enough for the timer left over from the day before to run out. It must not open the guide
  // either.
  vi.advanceTimersByTime(60 * MINUTE);
  expect(read(activeGuidedFeature)).toBeNull();
});

test('a guide that is read past midnight stays open, and so does one that the guest comes back to that day', () => {
  const { dispatch, read } = schedule(aboard, AT_NINE);
  vi.advanceTimersByTime(31 * MINUTE);
  // From 09:01 to 22:01, still 1 June, so waking up does not close the guide.
  sleep(13);
  dispatch(applicationResume());
  expect(read(activeGuidedFeature)).not.toBeNull();
  // Three hours awake lead to 01:01 on 2 June, the time that the ship then reports. The change of
  // day alone does not close a guide that is being read.
  vi.advanceTimersByTime(3 * 60 * MINUTE);
  dispatch(updateShipTime(shipClockAt('2025-06-02T01:01')));
  vi.advanceTimersByTime(MINUTE);
  expect(read(activeGuidedFeature)).not.toBeNull();
});

// From 09:00, 13 hours end at 22:00 on the same day and 23 hours at 08:00 on the next.
test.each([
  [13, { featureId: 'main-tour', scheduleId: 'morning' }],
  [23, null],
])('after %i hours, a restart with a scheduled guide shows %o', (hours, expected) => {
  const clock = shipClockAt('2025-06-01T09:00');
  // Pairs the ship's time with the phone's minute of the same moment, which gives the restarted
  // app a base for working out the ship's time after the sleep.
  const reply = { shipTimeMillis: Number(clock.shipTimeMillis), phoneMinute: phoneMinute() };
  const { dispatch, read } = startStore({
    past: [
      ...aboard,
      updateShipTime({ ...clock, reply }),
      fetchGuidedFeatureScheduleSuccess([entry(AT_NINE)]),
      guidedFeatureSetActive('main-tour', 'morning'),
    ],
  });
  sleep(hours);
  dispatch(applicationStart());
  vi.advanceTimersByTime(MINUTE);
  expect(read(activeGuidedFeature)).toEqual(expected);
});

test('after a sign-out no timer opens a guide, and the Wi-Fi guide is still there', () => {
  const { dispatch, read } = schedule(aboard, AT_NINE);
  dispatch(logoutComplete());
  // The guide was due after 30 minutes, so the hour covers a timer that the sign-out failed to
  // stop.
  vi.advanceTimersByTime(60 * MINUTE);
  expect(read(activeGuidedFeature)).toBeNull();
  expect(read(guidedFeatures)).toHaveProperty('offline-connectWiFi');
});

test('a run for one entry leaves the others alone', () => {
  // Stored through `past`, which starts no run of its own. Otherwise `morning` would be scheduled
  // as well.
  const stored = fetchGuidedFeatureScheduleSuccess([entry(AT_NINE), entry(AT_NINE, 'other')]);
  const { dispatch, read } = startStore({ past: [...aboard, stored] });
  dispatch(scheduleAllGuidedFeatures(['other']));
  expect(read(appGuidedFeatures)?.schedule).toMatchObject({
    morning: { status: 'UNSCHEDULED' },
    other: { status: 'SCHEDULED' },
  });
});

test('new guides replace the stored ones, without the pages that are missing', () => {
  // Lists two pages but has a reference for just one of them, so `gone` cannot be resolved.
  const guide = (id: string) => ({
    id,
    name: id,
    root: 'main',
    data: { features: ['gone', 'first'].map(pathRef => ({ guidedPage: { pathRef }, template: 'Guide' })) },
    references: { first: { id: 'intro', name: 'Intro', root: 'main', data: {} } },
  });
  // Two separate replies, so the second has to replace the first and not add to it.
  const { read } = startStore({
    past: [guide('old'), guide('new')].map(one => fetchGuidedPagesSuccess([one])),
  });
  // `main-old` is gone, while the Wi-Fi guide, which came with neither reply, remains. The page
  // key is made from the root and id of the reference, not from the path `first`.
  expect(Object.keys(read(guidedFeatures) ?? {})).toEqual(['offline-connectWiFi', 'main-new']);
  expect(read(guidedFeatures)?.['main-new']?.pages).toEqual([{ pageKey: 'main-intro', template: 'Guide' }]);
});
