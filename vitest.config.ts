import { readdirSync, readFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { playwright } from '@vitest/browser-playwright';
import { defineConfig, mergeConfig } from 'vitest/config';
import { ARGS_FOR_TESTS, findChromium } from './scripts/chromium.mjs';
import viteConfig from './vite.config.ts';
import './scripts/english.mjs';

const BROWSER_TESTS = 'src/**/*.browser.test.tsx';

const NODE_TESTS = ['src', 'simulator', 'scripts'].flatMap(folder =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter(file => /\.test\.tsx?$/.test(file) && !file.endsWith('.browser.test.tsx'))
    .map(file => `${folder}/${file}`),
);

const MOCKS_MODULES = /\bvi\.(mock|doMock|resetModules)\(/;
/** These modules keep state for as long as the app runs, and have no way to reset it. */
const IMPORTS_STATEFUL_MODULE =
  /from '.*\/(networkApi|createAppStore|storedState|localNotifications|webAnalytics|useFullBrightness)'/;

/**
 * Importing the app takes longer than most test files run, so in Node.js the files of one worker share their
 * modules. A file gets a fresh set if it mocks modules or depends on a module's state.
 */
const ISOLATED = NODE_TESTS.filter(file => {
  const source = readFileSync(file, 'utf8');
  return MOCKS_MODULES.test(source) || IMPORTS_STATEFUL_MODULE.test(source);
});

export default mergeConfig(
  viteConfig,
  defineConfig({
    test: {
      maxWorkers: Math.min(4, availableParallelism()),
      setupFiles: ['src/app/testing/cleanUp.ts'],
      // These limits only end a test that hangs. They are long because a busy machine is no fault of the app.
      testTimeout: 60_000,
      expect: { poll: { timeout: 10_000 } },
      projects: [
        {
          extends: true,
          test: {
            name: 'node',
            include: ['{src,simulator,scripts}/**/*.test.{ts,tsx}'],
            exclude: [BROWSER_TESTS, ...ISOLATED],
            isolate: false,
          },
        },
        { extends: true, test: { name: 'node, isolated', include: ISOLATED } },
        {
          extends: true,
          // Packages that turn up later would reload the page under a running test.
          optimizeDeps: { entries: ['src/main.tsx', BROWSER_TESTS] },
          // Each file gets a fresh page: styles, scroll positions and listeners would outlive any clean-up.
          test: {
            name: 'browser',
            include: [BROWSER_TESTS],
            browser: {
              enabled: true,
              headless: true,
              screenshotFailures: false,
              provider: playwright({
                launchOptions: { executablePath: findChromium(), args: ARGS_FOR_TESTS },
                // The page around the tests is a little higher than their frame. Otherwise it can scroll, and a test
                // that leaves it scrolled hides the edge of the next one's content.
                contextOptions: { locale: 'en-US', viewport: { width: 1280, height: 900 } },
              }),
              instances: [{ browser: 'chromium', viewport: { width: 375, height: 812 } }],
            },
          },
        },
      ],
    },
  }),
);
