/*
 * Gives each day of the next voyage copies of the same tours, then times seven changes of the
 * catalog's date. A tour's name holds its day and its number. The text of a day's last tour
 * therefore shows that the new list has been drawn to its end.
 */
import { itinerary } from '../../simulator/world/voyages';
import { type Bench, openAs, report, times, timeToDraw } from './measure';

const TOURS_A_DAY = 80;

/** Measures a change of day in the catalog, with 80 tours stored for each day of the voyage: 640 departures. */
export async function benchExcursions(bench: Bench) {
  const { excursions, voyages } = bench.simulator.world;
  const models = excursions.departures.filter(({ voyage }) => voyage === voyages.next).slice(0, TOURS_A_DAY);
  excursions.departures = itinerary(voyages.next).flatMap(({ date }, day) =>
    models.map((model, index) => {
      // Day 0 gets the ids from 1000 to 1079 and day 1 those from 2000 to 2079, so the days cannot
      // clash.
      const id = 1000 * (day + 1) + index;
      const tour = {
        ...model.tour,
        nbrTour: String(id),
        name: `Day ${day} tour ${index}`,
        times: [model.time],
      };
      return { ...model, id, date, tour };
    }),
  );
  const page = await openAs(bench, 'dora@example.com', '/shorex');
  await page.getByText('Day 0 tour 0').waitFor({ state: 'attached' });
  const measured = await times(7, async index => {
    await page.waitForTimeout(500);
    const choose = () => page.getByLabel('Select date').selectOption({ index: index + 1 });
    return timeToDraw(page, choose, `Day ${index + 1} tour ${TOURS_A_DAY - 1}`);
  });
  report('A change to a day of 80 tours', measured, 100);
  await page.close();
}
