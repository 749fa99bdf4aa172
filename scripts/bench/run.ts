/*
 * Builds the app and a bare React page, serves both beside the simulator, and runs the chosen
 * benchmarks one after another in one browser. They follow the order of the table, whatever the
 * order of the names given. The simulator has to start before the browser, whose launch options
 * are made from it. At the end the browser and the servers are closed and the folder of the run is
 * removed.
 */
import { rmSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { build } from 'vite';
import { buildApp } from '../../e2e/build';
import { APP_FOLDER, BARE_PAGE_FOLDER, RUN_FOLDER } from '../../e2e/run';
import { launchOptions, serveFolder } from '../../e2e/servers';
import { startSimulator } from '../../simulator/server/simulator';
import { benchChat } from './chat';
import { benchCheckin } from './checkin';
import { benchCrewPicker } from './crewPicker';
import { benchDining } from './dining';
import { benchDispatch } from './dispatch';
import { benchExcursions } from './excursions';
import { benchItinerary } from './itinerary';
import { benchMap } from './map';
import type { Bench } from './measure';
import { benchOrdering } from './ordering';
import { benchPlanner } from './planner';
import { benchReminders } from './reminders';
import { benchSpa } from './spa';
import { benchStart } from './start';
import { benchStorage } from './storage';

/** `npm run bench -- start dispatch` runs only the named ones. */
const BENCHMARKS: Record<string, (bench: Bench) => Promise<void> | void> = {
  start: benchStart,
  dispatch: benchDispatch,
  storage: benchStorage,
  checkin: benchCheckin,
  crewPicker: benchCrewPicker,
  itinerary: benchItinerary,
  excursions: benchExcursions,
  planner: benchPlanner,
  map: benchMap,
  chat: benchChat,
  reminders: benchReminders,
  dining: benchDining,
  ordering: benchOrdering,
  spa: benchSpa,
};

/**
 * Without the config file, the app's own Vite settings have no part in the baseline.
 */
const buildBarePage = () =>
  build({
    configFile: false,
    logLevel: 'warn',
    root: 'scripts/bench/bare',
    base: './',
    build: { outDir: BARE_PAGE_FOLDER, emptyOutDir: true },
  });

/** Measures the built app in headless Chromium against its aims. */
export const run = async (names: readonly string[]): Promise<void> => {
  await buildApp();
  await buildBarePage();
  const simulator = await startSimulator();
  const [app, bare] = [await serveFolder(APP_FOLDER), await serveFolder(BARE_PAGE_FOLDER)];
  const browser = await chromium.launch(launchOptions(simulator));

  for (const [name, benchmark] of Object.entries(BENCHMARKS)) {
    // An empty list of names selects the whole table, and a name that is not in the table has no
    // effect.
    if (names.length > 0 && !names.includes(name)) continue;
    // Benchmarks rewrite the simulated world, so without this reset the 300 wines of one would
    // still be there for the next.
    simulator.reset();
    await benchmark({ browser, app: app.address, bare: bare.address, simulator });
  }

  await browser.close();
  app.close();
  bare.close();
  await simulator.close();
  rmSync(RUN_FOLDER, { recursive: true });
};
