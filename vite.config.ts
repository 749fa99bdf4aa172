import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import { defaultClientConditions, defineConfig } from 'vite';
import { earlyLanding } from './scripts/build/earlyLanding.ts';
import { firstScreen } from './scripts/build/firstScreen.ts';
import { firstScreenTexts } from './scripts/build/firstScreenTexts.ts';
import { licenses } from './scripts/build/licenses.ts';
import { noTestPanels } from './scripts/build/noTestPanels.ts';
import { page } from './scripts/build/page.ts';
import { simulatedPhone } from './scripts/build/phone.ts';
import { requireSettings } from './scripts/build/readSettings.ts';

const settings = requireSettings();

export default defineConfig({
  base: './',
  plugins: [
    react(),
    page(settings),
    simulatedPhone(),
    earlyLanding(),
    firstScreenTexts(),
    noTestPanels(settings),
    licenses('third-party-licenses.md'),
    firstScreen({ budget: 330_000, screens: ['account/landing/LandingScreen.tsx'] }),
  ],
  resolve: {
    // Without "es2015", RxJS comes as ES5 code, which is larger and slower.
    conditions: ['es2015', ...defaultClientConditions],
    alias: {
      '~': fileURLToPath(new URL('./src', import.meta.url)),
      // The pictures of this build's fleet; those of the others stay out of the bundle.
      '~fleet': fileURLToPath(new URL(`./src/data/images/${settings.FLEET_CODE}`, import.meta.url)),
    },
  },
  build: {
    // The oldest web views that the app supports; see docs/architecture.md.
    target: ['ios17', 'safari17', 'chrome117'],
    // The budget for the first screen says more than the size of a single file.
    chunkSizeWarningLimit: Number.POSITIVE_INFINITY,
    // Drawing the early landing takes most of a build's few seconds, which is worth no warning.
    rolldownOptions: { checks: { bundlerTimings: false } },
    modulePreload: {
      resolveDependencies: (_file, dependencies, { hostType }) => (hostType === 'html' ? [] : dependencies),
    },
  },
  define: {
    __SETTINGS__: JSON.stringify(settings),
    // Constants of their own let the bundler leave out what belongs to the other fleets and to test builds.
    '__SETTINGS__.ENABLE_TEST_HOOKS': JSON.stringify(settings.ENABLE_TEST_HOOKS),
    '__SETTINGS__.FLEET_CODE': JSON.stringify(settings.FLEET_CODE),
  },
});
