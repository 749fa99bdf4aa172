/*
 * Gives one venue a single menu of 150 copies of its first item and opens the last of them. It
 * then times taps on "+" and key presses in the instructions on that item's page. The processor is
 * slowed only once the page is there, so loading stays quick.
 */
import { menusOf } from '../../simulator/world/ordering';
import { type Bench, openAs, report, slowDown, times, timeToDraw } from './measure';

const ITEMS = 150;
const VENUE = 'bowlinebean';

/** Measures how long a tap on "+" and a key press in the instructions take to render, with the CPU throttled. */
export const benchOrdering = async (bench: Bench): Promise<void> => {
  const { world } = bench.simulator;
  const latte = menusOf(world, VENUE)[0]?.items[0];
  // The copies differ only in their ids, latte-0 to latte-149; the shared name is what the link is
  // found by.
  const items = Array.from({ length: ITEMS }, (_, index) => ({ ...latte, id: `latte-${index}` }));
  // These hours cover the whole day, so the menu does not depend on the simulated time.
  const menus = [{ id: 'all', name: 'All day', startTime: '00:00', endTime: '24:00', items }];
  world.place = 'aboard';
  world.content = world.content.map(one =>
    one.type === 'venues' && one.id === VENUE ? { ...one, data: { ...one.data, menus } } : one,
  );

  const page = await openAs(bench, 'ann@example.com', `/content/main/venues/${VENUE}`);
  await page
    .getByRole('link', { name: /^Latte/ })
    .nth(ITEMS - 1)
    .click();
  const notes = page.getByLabel(/dietary restrictions/);
  await notes.waitFor();
  await slowDown(page);

  const taps = await times(8, () =>
    timeToDraw(page, () => page.getByRole('button', { name: 'Increase' }).click()),
  );
  await notes.focus();
  const keys = await times(20, () => timeToDraw(page, () => page.keyboard.press('a')));
  await page.close();

  report(`A tap on "+" at a venue with ${ITEMS} items`, taps, 50);
  report('A key in the instructions', keys, 50);
};
