/*
 * Takes a simulated phone through a voyage that needs more pending notifications than an iPhone is
 * given. The first test plays the same course on Android, where nothing is cut, and uses that
 * result as the yardstick for the iPhone. The second hands the notifications of one start of the
 * app to another, which has their due times but no ship's clock to work the times out again.
 */
import { expect, test, vi } from 'vitest';
import { populateRestaurants } from '~/core/actions/dining';
import { refreshPrebookingNotificationsSuccess, updateReminderDueTimes } from '~/core/actions/notifications';
import { reminderDueTimes } from '~/state/account/account';
import { scheduleOf, startOnPhone, table } from './testing/phoneWithReminders';

const restaurants = populateRestaurants([{ id: 'GRILL', data: { name: 'Copper Grill' } }], true);
const iPhone = { device: { platform: 'iOS' } } as const;
const android = { device: { platform: 'Android' } } as const;

/** Five days with twelve events and a table each: 70 reminders. The first event starts at this minute after 10:00. */
const fullVoyage = (minute = 0) =>
  scheduleOf(
    ...['04', '05', '06', '07', '08'].flatMap(day => [
      table({ id: `T${day}`, date: `2031-05-${day}` }),
      ...Array.from({ length: 12 }, (_, index) => ({
        type: 'EVENT',
        location: `Lido ${index}`,
        startTime: new Date(Date.parse(`2031-05-${day}T10:00Z`) + (index * 30 + minute) * 60_000).toJSON(),
        event: { id: `${day}/${index}` },
      })),
    ]),
  );

test('an iPhone never holds more than the 60 reminders due soonest, and later runs add the next', async () => {
  const follow = async (phone: typeof iPhone | typeof android) => {
    const { pending, play, plugin, setClock } = startOnPhone({ past: [restaurants], phone });
    let most = 0;
    const { schedule } = plugin;
    // Counts after each call and not just at the end of a run, so that a run which added before it
    // cancelled would show as more than 60, even if its final list were right.
    plugin.schedule = (notifications, done) => {
      schedule(notifications, done);
      most = Math.max(most, pending().length);
    };
    const runAt = async (time: string, minute = 0, shipTime = time) => {
      vi.setSystemTime(`2031-05-${time}Z`);
      await setClock(`2031-05-${shipTime}`);
      await play(fullVoyage(minute));
      return pending();
    };
    const seen = [
      await runAt('04T06:00'),
      // Every event has been moved.
      await runAt('04T06:00', 5),
      // The ship has put its clock forward, past the time of a reminder that the phone still holds.
      await runAt('04T09:01', 5, '04T09:55'),
      // Of the two reminders of the last table, one has got a place.
      await runAt('04T09:55', 5),
      // That one has been shown.
      await runAt('08T09:10', 5),
    ];
    return { seen, most };
  };
  const all = await follow(android);
  // A day has 14 reminders, twelve for events and two for the table, which makes 70. By the third
  // run the morning message of 4 May has gone, and by the fourth also the reminders of the first
  // two events. On 8 May at 09:10 twelve events and a dinner are left.
  expect(all.seen.map(({ length }) => length)).toEqual([70, 70, 69, 67, 13]);
  const { seen, most } = await follow(iPhone);
  // The 60 places take the 56 reminders of the first four days and four of the fifth. The last run
  // has only 13, which the slice leaves whole.
  expect(seen).toEqual(all.seen.map(reminders => reminders.slice(0, 60)));
  expect(most).toBe(60);
});

test("at a start without the ship's clock, an iPhone takes only what is due sooner than the last it holds", async () => {
  const now = '2031-04-20T04:00Z';
  const before = startOnPhone({ past: [restaurants], phone: iPhone, now });
  await before.setClock('2031-04-20T06:00');
  await before.play(fullVoyage());
  // The second start needs these times. A held notification without one counts as due at 0 and
  // takes no place in the ranking, so both notices below would be added, which makes 62.
  const dueTimes = before.read(reminderDueTimes) ?? {};

  const { play } = startOnPhone({
    past: [restaurants, fullVoyage(), updateReminderDueTimes(dueTimes)],
    phone: { ...iPhone, localNotifications: before.plugin },
    now,
  });
  // Pack is due before the reminders of the voyage, so it takes the first place and the last one
  // held has to go. Thanks comes after them and gets no place.
  const notice = (title: string, date: string) => ({ id: title, data: { from: 'DATE', date, title } });
  await play(
    refreshPrebookingNotificationsSuccess([notice('Pack', '2031-04-28'), notice('Thanks', '2031-05-20')]),
  );
  const titles = before.pendingNotifications().map(({ title }) => title);
  expect(titles).toHaveLength(60);
  expect(titles[0]).toBe('Pack');
});
