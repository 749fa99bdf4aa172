import { playwright } from '@vitest/browser-playwright';
import { defineConfig, mergeConfig } from 'vitest/config';
import { findChromium } from './scripts/chromium.mjs';
import viteConfig from './vite.config.ts';

const BROWSER_TESTS = 'src/**/*.browser.test.tsx';

export default mergeConfig(
  viteConfig,
  defineConfig({
    test: {
      maxWorkers: 4,
      projects: [
        {
          extends: true,
          test: {
            name: 'node',
            include: ['{src,simulator,scripts}/**/*.test.{ts,tsx}'],
            exclude: [BROWSER_TESTS],
          },
        },
        {
          extends: true,
          // Packages that turn up later would reload the page under a running test.
          optimizeDeps: { entries: ['src/main.tsx', BROWSER_TESTS] },
          test: {
            name: 'browser',
            include: [BROWSER_TESTS],
            browser: {
              enabled: true,
              headless: true,
              screenshotFailures: false,
              provider: playwright({ launchOptions: { executablePath: findChromium() } }),
              instances: [{ browser: 'chromium', viewport: { width: 375, height: 812 } }],
            },
          },
        },
      ],
    },
  }),
);
