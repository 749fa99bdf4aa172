import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: 'e2e',
  outputDir: '.cache/browser-tests',
  globalSetup: './e2e/build.ts',
  fullyParallel: true,
  forbidOnly: true,
  workers: 4,
  timeout: 30_000,
  use: {
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
  },
});
