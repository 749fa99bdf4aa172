import { isoDate } from '../../simulator/world/clock';
import { dateOf } from '../../simulator/world/programme';
import { type Bench, openAs, report, times, timeToDraw } from './measure';

/** The events of the voyage's eight days: 600 in all, and 80 on the two days that are measured. */
const EVENTS_BY_DAY = [73, 73, 73, 73, 80, 74, 80, 74];
const MEASURED_DAYS = [5, 7];

/** A change of day in the planner, from the tap on the day's tile until its cards are drawn. */
export const benchPlanner = async (bench: Bench) => {
  const { world } = bench.simulator;
  const day = (index: number) => isoDate(world.voyages.current.firstDay.plus({ days: index }));
  const samples = world.programme.events.filter(event => dateOf(event) === day(1));
  world.place = 'aboard';
  world.programme.events = EVENTS_BY_DAY.flatMap((count, index) =>
    [...samples, ...samples].slice(0, count).map((event, number) => ({
      ...event,
      id: `${index}-${number}`,
      title: `${event.title} on day ${index + 1}`,
      startTime: event.startTime.replace(day(1), day(index)),
    })),
  );

  const page = await openAs(bench, 'ann@example.com', '/events');
  await page.getByText('on day 4').first().waitFor();
  const measured = await times(12, async run => {
    const number = MEASURED_DAYS[run % MEASURED_DAYS.length];
    const tile = page.getByRole('button', { name: `Day ${number}`, exact: true });
    await tile.click({ trial: true });
    return timeToDraw(page, () => tile.click(), `on day ${number}`);
  });
  const cards = await page.getByRole('tabpanel').getByRole('listitem').count();
  report(
    `A change of day in the planner, ${cards} of ${world.programme.events.length} events`,
    measured,
    100,
  );
  await page.close();
};
