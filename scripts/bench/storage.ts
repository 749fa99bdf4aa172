import type { Page } from '@playwright/test';
import { isoDate } from '../../simulator/world/clock';
import { dateOf } from '../../simulator/world/programme';
import { itinerary } from '../../simulator/world/voyages';
import { type Bench, createThreadClock, openAs, report, slowDown, times } from './measure';

const EVENTS_A_DAY = 40;

const VISITED = ['/events', '/dining', '/shorex', '/spa', '/atYourService', '/chat', '/'];
/** Two screens whose data has then loaded, and which are quickly drawn. */
const TAPPED = ['/hours', '/deckplans'];

/** The app gathers its changes for a second, and then writes them. */
const BEFORE_WRITING_MS = 900;
const UNTIL_WRITTEN_MS = 1_500;

/** Starts over with the items until there are so many. */
const repeated = <Item>(items: readonly Item[], count: number): Item[] =>
  Array.from({ length: Math.ceil(count / items.length) }, () => items)
    .flat()
    .slice(0, count);

/** Gives the voyage under way so many days, each with a full programme. Most of them are over. */
const setLength = ({ clock, programme, voyages: { current } }: Bench['simulator']['world'], days: number) => {
  const secondDay = isoDate(current.firstDay.plus({ days: 1 }));
  const samples = programme.events.filter(event => dateOf(event) === secondDay);
  current.calls = repeated(current.calls.slice(1, -1), days);
  current.firstDay = clock
    .now()
    .startOf('day')
    .minus({ days: Math.floor(0.9 * days) });
  programme.events = itinerary(current).flatMap(({ date }, day) =>
    repeated(samples, EVENTS_A_DAY).map((event, index) => ({
      ...event,
      id: `${day}-${index}`,
      startTime: event.startTime.replace(secondDay, date),
      endTime: event.endTime.replace(secondDay, date),
    })),
  );
};

declare const written: number[];

/** Notes the size of everything that the page writes to its storage. */
const watchStorage = (page: Page) =>
  page.evaluate(() => {
    Object.assign(window, { written: [] });
    const { setItem } = Storage.prototype;
    Storage.prototype.setItem = function (name, text) {
      written.push(text.length);
      setItem.call(this, name, text);
    };
  });

/** Measures what a tap writes, and for how long that blocks the page. */
const measureTaps = async (bench: Bench, days: number) => {
  bench.simulator.reset();
  bench.simulator.world.place = 'aboard';
  setLength(bench.simulator.world, days);
  const page = await openAs(bench, 'ann@example.com');
  const open = (route = '/') => page.goto(`${bench.app}#${route}`);
  for (const route of [...VISITED, ...TAPPED]) {
    await open(route);
    await page.waitForTimeout(UNTIL_WRITTEN_MS);
  }

  await watchStorage(page);
  await slowDown(page);
  const measure = await createThreadClock(page);
  const blocked = await times(12, async index => {
    await open(TAPPED[index % TAPPED.length]);
    await page.waitForTimeout(BEFORE_WRITING_MS);
    return measure(() => page.waitForTimeout(UNTIL_WRITTEN_MS));
  });
  const sizes = await page.evaluate(() => written);
  const stored = await page.evaluate(() => localStorage.getItem('persist:root')?.length);
  report(`Storing the state after a tap, on a voyage of ${days} days`, blocked, 20);
  console.log(
    `  ${sizes.length} of ${blocked.length} taps wrote; the stored state has ${stored?.toLocaleString('en-US')} characters`,
  );
  await page.close();
};

export const benchStorage = async (bench: Bench): Promise<void> => {
  await measureTaps(bench, 8);
  await measureTaps(bench, 120);
};
