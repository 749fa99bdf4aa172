/*
 * Times single dispatches to the store of the running app, by the main thread's CPU time. The
 * state is first filled with content pages, then 100 dispatches are timed, and the same is done
 * again with the debug widget on. The cost of an idle frame is taken off each figure, which leaves
 * what the dispatch adds.
 */
import type { Page } from '@playwright/test';
import { fetchPreloadAnchorPagesSuccess } from '~/core/actions/content';
import { toggleDebugWidget } from '~/core/actions/debug';
import { deckplanDeckSelection } from '~/core/actions/decks';
import type { AppAction } from '~/core/epics/types';
import type { RootState } from '~/state/types/root';
import { LIVE_SCREEN } from '../../e2e/run';
import { type Bench, createThreadClock, times } from './measure';
import { inMilliseconds, median, percentile } from './statistics';

declare const testHooks: { store: { dispatch(action: object): void; getState(): RootState } };

/** Adds two megabytes of content pages, which is about what a long voyage leaves in the state. */
const fillState = fetchPreloadAnchorPagesSuccess(
  Array.from({ length: 500 }, (_, index) => ({
    id: `page-${index}`,
    name: `page-${index}`,
    type: 'pages',
    root: 'main',
    path: `content/main/pages/page-${index}`,
    data: { headline: `Page ${index}`, body: '<p>Sea and sky.</p>'.repeat(210), template: 'Promo' },
    files: {},
  })),
);

/** Dispatches the action, if there is one, and waits for the next frame. */
const dispatch = (page: Page, action?: AppAction) =>
  page.evaluate(async one => {
    // Without an action only the wait for a frame is left, which is the idle cost that `report`
    // subtracts.
    if (one) testHooks.store.dispatch(one);
    await new Promise(requestAnimationFrame);
  }, action);

export const benchDispatch = async ({ browser, app }: Bench): Promise<void> => {
  const page = await browser.newPage({ viewport: { width: 375, height: 812 } });
  await page.goto(app);
  await page.locator(LIVE_SCREEN).waitFor();
  await dispatch(page, fillState);
  // This counts characters of JSON: 2,100,000 of them are printed as 2.1 MB.
  const size = await page.evaluate(() => JSON.stringify(testHooks.store.getState()).length);
  // Leaves time for work set off by the large state to end before anything is measured.
  await page.waitForTimeout(3_000);

  const measure = await createThreadClock(page);
  const report = async (situation: string) => {
    const idle = median(await times(20, () => measure(() => dispatch(page))));
    // Each dispatch carries another index, so it does not repeat the selection before it.
    const busy = await times(100, index => measure(() => dispatch(page, deckplanDeckSelection(index))));
    // With an idle median of 2 ms, a 95th percentile of 5 ms is reported as 3 ms.
    const [most, longest] = [percentile(busy, 0.95), Math.max(...busy)].map(time =>
      inMilliseconds(time - idle),
    );
    console.log(
      `One dispatch ${situation}: 95 of 100 block the page for at most ${most}, the longest for ${longest}; aim: below 4 ms`,
    );
  };
  await report(`with a state of ${(size / 1e6).toFixed(1)} MB`);

  await dispatch(page, toggleDebugWidget());
  await page.getByRole('button', { name: 'DEBUG', exact: true }).waitFor();
  await report('with the debug widget on, too');
  await page.close();
};
