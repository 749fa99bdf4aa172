import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';
import { RESULTS_FOLDER } from './e2e/run';
import './scripts/english.mjs';

export default defineConfig({
  testDir: 'e2e',
  outputDir: RESULTS_FOLDER,
  globalSetup: './e2e/build.ts',
  fullyParallel: true,
  forbidOnly: true,
  workers: Math.min(4, availableParallelism()),
  // These limits only end a test that hangs. They are long because a busy machine is no fault of the app.
  timeout: 180_000,
  expect: { timeout: 15_000 },
  use: {
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    screenshot: 'only-on-failure',
    // Recording the trace's moving picture would take a quarter of the processor's time.
    trace: { mode: 'retain-on-failure', screenshots: false },
  },
});
