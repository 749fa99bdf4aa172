/** `npm run screenshots` takes the README's pictures from the demo. */
import { rmSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { buildApp } from '../e2e/build';
import { APP_FOLDER, RUN_FOLDER } from '../e2e/run';
import { launchOptions, serveFolder } from '../e2e/servers';
import { startSimulator } from '../simulator/server/simulator';
import { openAs } from './bench/measure';

const ROUTES = { home: '/', planner: '/events', dining: '/dining', excursions: '/shorex' };

/** Pictures load only once they are in view, so the network being idle does not tell that a screen is complete. */
const SETTLE_MS = 4_000;

export const run = async (): Promise<void> => {
  await buildApp();
  const simulator = await startSimulator();
  simulator.world.place = 'aboard';
  const app = await serveFolder(APP_FOLDER);
  const browser = await chromium.launch(launchOptions(simulator));

  const page = await openAs({ browser, app: app.address }, 'ann@example.com');
  for (const [name, route] of Object.entries(ROUTES)) {
    await page.goto(`${app.address}#${route}`);
    await page.waitForTimeout(SETTLE_MS);
    await page.screenshot({ path: `docs/screenshots/${name}.jpg`, quality: 80 });
  }

  await browser.close();
  app.close();
  await simulator.close();
  rmSync(RUN_FOLDER, { recursive: true });
};
