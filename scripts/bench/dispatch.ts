import type { Browser } from '@playwright/test';
import { fetchPreloadAnchorPagesSuccess } from '~/core/actions/content';
import { deckplanDeckSelection } from '~/core/actions/decks';
import { inMilliseconds, percentile } from './statistics';

const PAGES = 500;
const PAGE_LENGTH = 4_000;
const DISPATCHES = 100;

/** Content pages of two megabytes together: what a long voyage leaves in the state. */
const fillState = fetchPreloadAnchorPagesSuccess(
  Array.from({ length: PAGES }, (_, index) => ({
    id: `page-${index}`,
    name: `page-${index}`,
    type: 'pages',
    root: 'main',
    path: `content/main/pages/page-${index}`,
    data: {
      headline: `Page ${index}`,
      body: '<p>Sea and sky.</p>'.repeat(PAGE_LENGTH / 19),
      template: 'Promo',
    },
    files: {},
  })),
);

const ordinaryActions = Array.from({ length: DISPATCHES }, (_, index) => deckplanDeckSelection(index));

interface TestStore {
  dispatch(action: object): void;
  getState(): object;
}

/**
 * How long the page stands still after each of the actions: the dispatch itself, or a later task that it
 * leads to, such as drawing the screen or writing to the storage.
 */
const measureBlocking = async (actions: readonly object[]): Promise<number[]> => {
  const store = (window as unknown as { testHooks: { store: TestStore } }).testHooks.store;
  const { port1, port2 } = new MessageChannel();
  const nextTask = () =>
    new Promise(resolve => {
      port1.onmessage = resolve;
      port2.postMessage(null);
    });

  const blocked: number[] = [];
  for (const action of actions) {
    const start = performance.now();
    store.dispatch(action);
    let last = performance.now();
    let longest = last - start;
    while (last < start + 50) {
      await nextTask();
      const now = performance.now();
      longest = Math.max(longest, now - last);
      last = now;
    }
    blocked.push(longest);
  }
  return blocked;
};

export const benchDispatch = async (browser: Browser, app: string): Promise<void> => {
  const page = await browser.newPage({ viewport: { width: 375, height: 812 } });
  await page.goto(app);
  await page.waitForFunction(() => document.getElementById('root')?.textContent);
  const size = await page.evaluate(action => {
    const { store } = (window as unknown as { testHooks: { store: TestStore } }).testHooks;
    store.dispatch(action);
    return JSON.stringify(store.getState()).length;
  }, fillState);
  await page.waitForTimeout(3_000);
  const blocked = await page.evaluate(measureBlocking, ordinaryActions);
  await page.close();
  console.log(
    `One dispatch with a state of ${(size / 1e6).toFixed(1)} MB: 95 of 100 block the page for at most ${inMilliseconds(percentile(blocked, 0.95))}, the longest for ${inMilliseconds(Math.max(...blocked))}; aim: below 4 ms`,
  );
};
