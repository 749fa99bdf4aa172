/** Helpers that all benchmarks share. */
import type { Browser, Page } from '@playwright/test';
import { LIVE_SCREEN } from '../../e2e/run';
import type { Simulator } from '../../simulator/server/simulator';
import { DEMO_PASSWORD } from '../../simulator/world/accounts';
import { inMilliseconds, median } from './statistics';

export interface Bench {
  browser: Browser;
  /** The address of the built app. */
  app: string;
  /** The address of a page that holds nothing but React. */
  bare: string;
  /** The simulator, whose data is reset for each benchmark. */
  simulator: Simulator;
}

export const times = async <Result>(count: number, run: (index: number) => Promise<Result>) => {
  const results: Result[] = [];
  for (let index = 0; index < count; index++) results.push(await run(index));
  return results;
};

/** Signs a guest in on a page of a phone's size, and opens a route. `bridge` is the stand-in phone's script. */
export const openAs = async (
  { browser, app }: Pick<Bench, 'browser' | 'app'>,
  email: string,
  route = '/',
  bridge?: string,
): Promise<Page> => {
  const page = await browser.newPage({ viewport: { width: 375, height: 812 }, hasTouch: true });
  if (bridge) {
    await page.route('**/scripts/bridge.js', request =>
      request.fulfill({ body: bridge, contentType: 'text/javascript' }),
    );
  }
  await page.goto(`${app}#/login`);
  await page.locator(LIVE_SCREEN).waitFor();
  await page.getByLabel('Email').fill(email);
  await page.getByLabel('Password', { exact: true }).fill(DEMO_PASSWORD);
  await page.keyboard.press('Enter');
  await page.waitForURL(url => !url.hash.startsWith('#/login'));
  await page.waitForLoadState('networkidle');
  await page.goto(`${app}#${route}`);
  return page;
};

/** Throttles the page's CPU by a factor of four, which is about the speed of a cheap phone. */
export const slowDown = async (page: Page) => {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
};

/**
 * Measures the main thread's CPU time for a step, in milliseconds: reducers, rendering and storage. CPU time does
 * not count the time that other processes take.
 */
export const createThreadClock = async (page: Page) => {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  const read = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return 1000 * (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? Number.NaN);
  };
  return async (step: () => Promise<void>) => {
    const start = await read();
    await step();
    return (await read()) - start;
  };
};

/**
 * Milliseconds from the click or key press of `interact` until the next frame has been drawn. With `shows`, it is
 * the first frame in which the page holds that text.
 */
export const timeToDraw = async (
  page: Page,
  interact: () => Promise<unknown>,
  shows = '',
): Promise<number> => {
  const watcher = await page.evaluateHandle(text => {
    const listening = new AbortController();
    const time = new Promise<number>(resolve => {
      const start = ({ timeStamp }: Event) => {
        listening.abort();
        const onFrame = () => {
          if (text && !document.body.textContent.includes(text)) requestAnimationFrame(onFrame);
          else setTimeout(() => resolve(performance.now() - timeStamp));
        };
        requestAnimationFrame(onFrame);
      };
      for (const type of ['click', 'keydown', 'input']) {
        addEventListener(type, start, { capture: true, signal: listening.signal });
      }
    });
    return { time };
  }, shows);
  await interact();
  return watcher.evaluate(({ time }) => time);
};

export const report = (what: string, measured: readonly number[], aimMs: number) => {
  const [usual, longest] = [median(measured), Math.max(...measured)].map(inMilliseconds);
  console.log(`${what}: ${usual} (the longest of ${measured.length}: ${longest}); aim: below ${aimMs} ms`);
};
