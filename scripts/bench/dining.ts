/*
 * Puts 300 wines for the current ship in place of the simulator's own, then times five rounds of
 * setting and clearing the category filter. The last row is the signal between the steps: it has
 * to be in the page before a round starts and gone before the filter is removed. The two kinds of
 * change are reported apart.
 */
import { wineContent } from '../../simulator/world/content/wines';
import { voyageUnderWay } from '../../simulator/world/voyages';
import { type Bench, openAs, report, slowDown, times, timeToDraw } from './measure';

const WINES = 300;

/** Measures how long a change of the wine filter takes to render the visible rows, with the CPU throttled. */
export const benchDining = async (bench: Bench): Promise<void> => {
  const { world } = bench.simulator;
  const wines = wineContent(voyageUnderWay(world).shipCode.toLowerCase(), WINES);
  world.place = 'aboard';
  world.content = [...world.content.filter(({ type }) => type !== 'wine'), ...wines];

  const page = await openAs(bench, 'ann@example.com', '/dining/winelist');
  const rows = page.locator('main li a');
  await rows.nth(WINES - 1).waitFor({ state: 'attached' });
  await slowDown(page);

  const rounds = await times(5, async () => {
    await page.getByRole('combobox', { name: 'Category' }).click();
    const narrow = await timeToDraw(page, () => page.getByRole('option', { name: 'White' }).click());
    // The 300th link goes once at least one wine is filtered out, so the removal below starts from
    // a narrowed list.
    await rows.nth(WINES - 1).waitFor({ state: 'detached' });
    const widen = await timeToDraw(page, () => page.getByLabel('Remove White').click());
    await rows.nth(WINES - 1).waitFor({ state: 'attached' });
    return { narrow, widen };
  });
  await page.close();

  report(
    `Choosing a filter among ${WINES} wines`,
    rounds.map(({ narrow }) => narrow),
    100,
  );
  report(
    'Removing that filter',
    rounds.map(({ widen }) => widen),
    100,
  );
};
