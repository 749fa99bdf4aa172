import type { Browser } from '@playwright/test';
import { inMilliseconds, median } from './statistics';

const RUNS = 15;

interface MeasuredPage {
  address: string;
  /** Selects the element that is empty until the screen is there. */
  screen: string;
}

/** Milliseconds from the start of the page until its screen shows a text. */
const timeToFirstScreen = async (browser: Browser, { address, screen }: MeasuredPage): Promise<number> => {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 } });
  const page = await context.newPage();
  await page.addInitScript(selector => {
    new MutationObserver((_changes, observer) => {
      if (!document.querySelector(selector)?.textContent) return;
      observer.disconnect();
      requestAnimationFrame(() =>
        setTimeout(() => {
          performance.mark('first-screen');
        }),
      );
    }).observe(document, { childList: true, subtree: true, characterData: true });
  }, screen);
  await page.goto(address);
  const time = await page.waitForFunction(() => performance.getEntriesByName('first-screen')[0]?.startTime);
  const milliseconds = (await time.jsonValue()) ?? Number.NaN;
  await context.close();
  return milliseconds;
};

/** Both pages in turn, so that a busy machine slows them alike. */
export const benchStart = async (browser: Browser, app: MeasuredPage, bare: MeasuredPage): Promise<void> => {
  await timeToFirstScreen(browser, app);
  await timeToFirstScreen(browser, bare);
  const times: { app: number[]; bare: number[] } = { app: [], bare: [] };
  for (let run = 0; run < RUNS; run++) {
    times.app.push(await timeToFirstScreen(browser, app));
    times.bare.push(await timeToFirstScreen(browser, bare));
  }
  const [appTime, bareTime] = [median(times.app), median(times.bare)];
  console.log(
    `Start to first screen: ${inMilliseconds(appTime)}, ${(appTime / bareTime).toFixed(2)} times a bare page (${inMilliseconds(bareTime)}); aim: below 2.5`,
  );
};
