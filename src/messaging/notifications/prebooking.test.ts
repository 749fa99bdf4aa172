/*
 * Runs the pre-booking notifications against a simulated phone in New York, mostly on the day
 * before its clocks go forward. The tests feed in editors' definitions, bookings and times, let a
 * run compare them with what the phone holds, and read back what is pending and what has been
 * shown. Before the voyage the expected delays follow the phone's zone, and during it the ship's
 * clock. The last test covers the request that supplies the definitions.
 */
import { Settings } from 'luxon';
import { beforeEach, expect, test, vi } from 'vitest';
import {
  refreshPrebookingNotifications,
  refreshPrebookingNotificationsSuccess,
  syncNotifications,
} from '~/core/actions/notifications';
import { logoutComplete } from '~/core/actions/session';
import { updateShipTime } from '~/core/actions/ship';
import { getPrebookingNotifications } from '~/state/app';
import { shipClockAt } from '~/state/testing';
import type { PrebookingNotice } from '~/state/types/inbox';
import { BOOKING, signIn, startOnPhone } from './testing/phoneWithReminders';

const HOUR_MS = 3_600_000;
beforeEach(() => {
  Settings.defaultZone = 'America/New_York';
});

const definition = (data: PrebookingNotice['data'] = {}, id = 'p1') => ({
  id,
  data: { from: 'DATE', date: '2031-03-08', time: '10:00', message: 'Pack', ...data },
});
const define = (...definitions: PrebookingNotice[]) => refreshPrebookingNotificationsSuccess(definitions);

/** It is 08:00 on the phone, on the day before its clocks go forward. */
const startAtHome = () =>
  startOnPhone({ now: '2031-03-08T13:00Z', past: [updateShipTime(shipClockAt('2031-03-01T06:00'))] });

// Pending texts begin with the hours and minutes left. A day later 10:00 is only 25 hours away,
// because the night of the change is an hour short. A time without a colon, such as '9', is
// ignored, so that row is due at midnight, 16 hours ahead.
test.each([
  [{}, ['2:00 Pack']],
  [{ days: 1 }, ['25:00 Pack']],
  [{ time: '09:30:00' }, ['1:30 Pack']],
  [{ days: 1, time: '9' }, ['16:00 Pack']],
  [{ from: 'EMBARKATION', days: -54 }, ['2:00 Pack']],
  [{ from: 'DISEMBARKATION', days: -61 }, ['2:00 Pack']],
  [{ time: '07:59' }, []],
  [{ date: 'soon' }, []],
  [{ from: 'BIRTHDAY' }, []],
])("before the voyage %o goes by the phone's zone, without the ship's clock", async (data, expected) => {
  const { play, pendingNotifications, pending } = startAtHome();
  // One second before 08:00 shows the rounding: 10:00 is two hours and a second away, which floors
  // to 120 minutes, and 07:59 is 59 seconds ago, which floors to -1 and counts as over. Cutting
  // off the fraction would give 0 and show it.
  vi.setSystemTime('2031-03-08T12:59:59Z');
  // The second definition is due 300 days later and sorts last. It proves that the run did its
  // work also in the rows that expect nothing, and the slice below takes it off again.
  await play(define(definition(data), definition({ days: 300 }, 'p2')));
  expect(pending().slice(0, -1)).toEqual(expected);
  expect(pendingNotifications()).toHaveLength(expected.length + 1);
});

test('shows one that is due this minute at once, and only once', async () => {
  const { play, shownNotifications, plugin } = startAtHome();
  await play(define(definition({ time: '08:01' })));
  expect(shownNotifications()).toHaveLength(1);
  // With the tray emptied, the phone's own list can no longer tell the next run that this one has
  // been shown.
  plugin.clearAll();
  await play(syncNotifications());
  expect(shownNotifications()).toEqual([]);
});

test('keeps what it has shown, and never shows late what editors have moved', async () => {
  const { play, pendingNotifications, shownNotifications } = startAtHome();
  // The place in `times` gives a definition its id and its text, so '0' in a result is p0. A null,
  // or a list that ends sooner, withdraws the definition.
  const runAt = async (now: string, times: readonly (string | null)[]) => {
    vi.setSystemTime(`2031-03-08T${now}-05:00`);
    const definitions = times.map((time, index) =>
      time ? [definition({ time, message: `${index}` }, `p${index}`)] : [],
    );
    await play(define(...definitions.flat()));
    return [shownNotifications(), pendingNotifications()].map(list => list.map(({ text }) => text).join());
  };
  expect(await runAt('08:00', ['10:00', '15:00', '15:00'])).toEqual(['', '0,1,2']);
  // One is moved to a time that is over, and one to a time before the next run.
  expect(await runAt('10:30', ['10:00', '09:00', '10:40'])).toEqual(['0', '2']);
  expect(await runAt('10:50', ['10:00', '09:00', '10:40'])).toEqual(['0,2', '']);
  // Editors announce the same again, and withdraw it when it has been shown.
  expect(await runAt('11:00', ['12:00', '09:00'])).toEqual(['0,2', '0']);
  // The new p0 is already pending, so this run updates it under its id. Adding it again would give
  // '0,0'.
  expect(await runAt('11:10', ['12:00', '09:00'])).toEqual(['0,2', '0']);
  expect(await runAt('12:10', ['12:00', '09:00'])).toEqual(['0,2,0', '']);
  // The definition at 09:00 is over but keeps the list from being empty. With a booking and no
  // definitions a run changes nothing, and the withdrawal would not be tested.
  expect(await runAt('12:20', [null, '09:00'])).toEqual(['0,2,0', '']);
  // The guest's last voyage is over.
  await play(signIn([]));
  expect(await runAt('12:30', ['12:00'])).toEqual(['0,2,0', '']);
});

test("during the voyage it waits for the ship's clock and goes by it", async () => {
  const { play, pending, setClock } = startOnPhone();
  // The voyage ends on 8 May, so this is due on 4 May at 08:00, an hour after the ship's time set
  // below.
  await play(define(definition({ from: 'DISEMBARKATION', days: -4, time: '08:00' })));
  expect(pending()).toEqual([]);
  await setClock('2031-05-04T07:00');
  expect(pending()).toEqual(['1:00 Pack']);
});

test("cancels one that is over by the ship's clock before the phone has shown it", async () => {
  const { play, pending, setClock, shownNotifications } = startAtHome();
  const evening = { from: 'EMBARKATION', time: '20:00' };
  await play(define(definition({ ...evening, time: '13:00' }), definition(evening, 'p2')));
  expect(pending()).toHaveLength(2);

  // The ship is six hours ahead of the phone's zone, by which both were scheduled.
  vi.setSystemTime('2031-05-01T18:30Z');
  // The one for 13:00 was due at 17:00Z and has been shown. The one for 20:00 is due at midnight
  // UTC, five and a half hours from now, although 20:00 has passed on the ship. Its stored due
  // time is more than five minutes ahead, so it counts as late and is cancelled.
  await setClock('2031-05-01T20:30');
  await play(syncNotifications());
  expect(pending()).toEqual([]);
  expect(shownNotifications()).toHaveLength(1);
});

test('follows the definitions and the booking', async () => {
  const { play, pendingNotifications } = startAtHome();
  await play(define(definition(), definition({ days: 1 }, 'p2')));
  const id = pendingNotifications()[0]?.id;
  // An empty list beside a booking leaves the phone as it is.
  await play(define());
  expect(pendingNotifications()).toHaveLength(2);

  await play(define(definition({ title: 'New', time: '12:00' })), syncNotifications());
  // The same id shows an update in place. Slightly less than four hours are left, which floors to
  // 239 minutes.
  expect(pendingNotifications()).toMatchObject([{ id, title: 'New', dueInMinutes: 239 }]);

  // What is held names the old booking, so it does not match. It is cancelled, and the same
  // definition is added for QX2 under a new id.
  await play(signIn([{ ...BOOKING, bookingNumber: 'QX2' }]), syncNotifications());
  expect(pendingNotifications().map(pending => pending.id === id)).toEqual([false]);
  await play(signIn([]), syncNotifications());
  expect(pendingNotifications()).toEqual([]);
});

test('keeps the sound definitions of a reply, and asks again each hour until the sign-out', async () => {
  const { play, requests, read, actions } = startAtHome();
  const searches = () => requests.filter(({ path }) => path.includes('t=notifications&q=data.active:true'));
  await play(refreshPrebookingNotifications());
  // Kept after repair: the id becomes text, the days become a number, and the title that is no
  // text is dropped.
  const mistyped = { id: 7, data: { ...definition().data, title: {}, days: '2' } };
  searches()[0]?.reply({
    results: [null, { id: 'broken' }, { ...definition(), id: {} }, definition(), mistyped],
  });
  await vi.advanceTimersByTimeAsync(HOUR_MS);
  expect(searches()).toHaveLength(2);
  // A reply without a list must not wipe out the definitions of the one before.
  searches()[1]?.reply({ results: 'none' });
  expect(read(getPrebookingNotifications)).toEqual([definition(), definition({ days: 2 }, '7')]);

  await play(logoutComplete());
  await vi.advanceTimersByTimeAsync(2 * HOUR_MS);
  expect(actions.filter(refreshPrebookingNotifications.match)).toHaveLength(2);
});
