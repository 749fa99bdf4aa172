import type { Browser, BrowserContextOptions } from '@playwright/test';
import { LIVE_SCREEN } from '../../e2e/run';
import { type Bench, openAs } from './measure';
import { inMilliseconds, median } from './statistics';

const RUNS = 15;

interface MeasuredPage {
  address: string;
  /** The CSS selector of an element that stays empty until the screen has rendered. */
  screen: string;
  /** The local storage from earlier starts. */
  storageState?: BrowserContextOptions['storageState'];
}

/** Milliseconds from the start of the page. */
interface StartTimes {
  /** Until the screen shows a text. */
  drawn: number;
  /** Until no loading overlay covers it either, so that a tap reaches it. */
  uncovered: number;
}

const timeToFirstScreen = async (
  browser: Browser,
  { address, screen, storageState }: MeasuredPage,
): Promise<StartTimes> => {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 }, storageState });
  const page = await context.newPage();
  await page.addInitScript(selector => {
    const nextFrame = () => new Promise(resolve => requestAnimationFrame(() => setTimeout(resolve)));
    const isOnTop = (element: Element | null) => {
      if (!element) return false;
      const { x, y, width, height } = element.getBoundingClientRect();
      return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
    };
    new MutationObserver(async (_changes, observer) => {
      if (!document.querySelector(selector)?.textContent) return;
      observer.disconnect();
      await nextFrame();
      performance.mark('drawn');
      while (!isOnTop(document.querySelector(selector))) await nextFrame();
      performance.mark('uncovered');
    }).observe(document, { childList: true, subtree: true, characterData: true });
  }, screen);
  await page.goto(address);
  const timeOf = async (mark: keyof StartTimes) => {
    const time = await page.waitForFunction(name => performance.getEntriesByName(name)[0]?.startTime, mark);
    return (await time.jsonValue()) ?? Number.NaN;
  };
  const times = { uncovered: await timeOf('uncovered'), drawn: await timeOf('drawn') };
  await context.close();
  return times;
};

/** The screens whose data a guest collects during a voyage. */
const VISITED = [
  '/events',
  '/itinerary',
  '/dining',
  '/dining/winelist',
  '/shorex',
  '/spa',
  '/atYourService',
  '/chat',
  '/inbox',
  '/account/statement',
  '/account/wallet',
  '/deckplans',
  '/',
];

/** A tile or link of the home screen, which a spinner or a title alone does not have. */
const HOME_LINK = 'main :is(a, [role=link])';

const storageOfFullVoyage = async (bench: Bench) => {
  const page = await openAs(bench, 'ann@example.com');
  const context = page.context();
  for (const route of VISITED) {
    await page.goto(`${bench.app}#${route}`);
    await page.waitForTimeout(1_000);
  }
  // The app writes its pending state to storage when the page is hidden.
  await page.reload();
  const storage = await context.storageState();
  await page.close();
  return storage;
};

/** Measures the pages in turn, so that a busy machine slows them equally. The first round warms the browser up. */
const timeInTurn = async (browser: Browser, pages: readonly MeasuredPage[]): Promise<StartTimes[]> => {
  const times = pages.map((): StartTimes[] => []);
  for (let run = 0; run <= RUNS; run++) {
    for (const [index, page] of pages.entries()) times[index]?.push(await timeToFirstScreen(browser, page));
  }
  return times.map(([, ...runs]) => ({
    drawn: median(runs.map(({ drawn }) => drawn)),
    uncovered: median(runs.map(({ uncovered }) => uncovered)),
  }));
};

export const benchStart = async (bench: Bench): Promise<void> => {
  const { browser, app, bare, simulator } = bench;
  simulator.world.place = 'aboard';
  const [barePage, earlyLanding, landing, home] = await timeInTurn(browser, [
    { address: bare, screen: '#root' },
    { address: app, screen: 'main' },
    { address: app, screen: LIVE_SCREEN },
    { address: app, screen: HOME_LINK, storageState: await storageOfFullVoyage(bench) },
  ]);
  const bareTime = barePage?.drawn ?? Number.NaN;
  const compared = (time = Number.NaN) =>
    `${inMilliseconds(time)}, ${(time / bareTime).toFixed(2)} times a bare page`;
  console.log(
    `Start to a signed-in guest's home that answers taps, with a full voyage stored: ${compared(home?.uncovered)} (${inMilliseconds(bareTime)})`,
  );
  console.log(`  until that home is drawn, still under its loading overlay: ${compared(home?.drawn)}`);
  console.log(`  signed out, until the landing acts on taps: ${compared(landing?.uncovered)}`);
  console.log(
    `  signed out, until a drawing of the landing shows, which answers no tap: ${compared(earlyLanding?.drawn)}`,
  );
};
