/*
 * Gives a guest 60 bookings for tomorrow and times how the app syncs their reminders with a
 * simulated phone. Each of nine rounds cancels the pending reminders, syncs to add them again, and
 * then syncs once more while they are in place. The figure is the longest gap between two turns of
 * the page's event loop, not the length of the run, because that gap is how long a tap could be
 * kept waiting.
 */
import { readFileSync } from 'node:fs';
import { syncNotifications } from '~/core/actions/notifications';
import { WAITING_KEYS } from '~/core/constants/waiting';
import type { RootState } from '~/state/types/root';
import { buildPhone } from '../../e2e/build';
import { PHONE_FOLDER } from '../../e2e/run';
import { isoDate } from '../../simulator/world/clock';
import type { ScheduleItem } from '../../simulator/world/schedule';
import { type Bench, openAs, report, slowDown, times } from './measure';

declare const testHooks: { store: { dispatch(action: object): void; getState(): RootState } };

const BOOKINGS = 60;
const TYPES = ['DINING', 'SHOREX', 'EVENT'] as const;

/** One record with the fields of a table, a tour and an event. */
const booking = (index: number, date: string, guests: string[]): ScheduleItem => {
  // Booking 5 gets the id 9005, the time 14:05 and, as 5 % 3 is 2, the type EVENT. The 60 bookings
  // fill the minutes from 14:00 to 14:59.
  const [id, name, time] = [9000 + index, `Booking ${index}`, `14:${String(index).padStart(2, '0')}`];
  const table = { id, name, date, time, passengers: guests, totalGuests: 1 };
  const tour = { idTourDprt: id, dateDprt: date, timeDprt: time, duration: 2, bookedUsers: guests };
  const event = { title: name, startTime: `${date}T${time}:00Z`, event: { id: `E${id}` } };
  return {
    type: TYPES[index % TYPES.length] ?? 'DINING',
    date,
    guests,
    data: { ...table, ...tour, ...event },
  };
};

/** Measures the longest time for which one reminder sync blocks the throttled CPU, the simulated phone included. */
export const benchReminders = async (bench: Bench): Promise<void> => {
  const { world } = bench.simulator;
  // Tomorrow is taken from the simulated clock, so the bookings still lie ahead in that world.
  const tomorrow = isoDate(world.clock.now().plus({ days: 1 }));
  world.place = 'aboard';
  world.schedule = Array.from({ length: BOOKINGS }, (_, index) =>
    booking(index, tomorrow, [world.guests.ann.userID]),
  );
  // The phone's script has to be built before it is read below and served as the page's bridge.
  await buildPhone();
  const page = await openAs(
    bench,
    'ann@example.com',
    '/about',
    readFileSync(`${PHONE_FOLDER}/phone.js`, 'utf8'),
  );
  const allScheduled = () =>
    page.waitForFunction(
      count => (window.simulatedPhone?.pendingNotifications().length ?? 0) >= count,
      BOOKINGS,
    );
  await allScheduled();
  await slowDown(page);

  const run = () =>
    page.evaluate(
      async ({ action, name }) => {
        let longest = 0;
        // The clock is read before the dispatch, so work that the dispatch does at once falls into
        // the first gap.
        let last = performance.now();
        testHooks.store.dispatch(action);
        do {
          await new Promise(resolve => setTimeout(resolve));
          // The timeout returns only when the thread is free: gaps of 4, 30 and 6 ms give 30.
          longest = Math.max(longest, performance.now() - last);
          last = performance.now();
        } while (testHooks.store.getState().app.waiting.includes(name));
        return longest;
      },
      { action: syncNotifications(), name: WAITING_KEYS.UPDATE_SCHEDULE_NOTIFICATIONS },
    );
  const rounds = await times(9, async () => {
    await page.evaluate(() => window.phone?.localNotifications?.cancelAll());
    const adding = await run();
    // The reminders must be pending again, or the second run would still be adding some.
    await allScheduled();
    return { adding, retiming: await run() };
  });
  await page.close();

  for (const kind of ['adding', 'retiming'] as const) {
    report(
      `A run ${kind} the reminders of ${BOOKINGS} bookings`,
      rounds.map(round => round[kind]),
      50,
    );
  }
};
