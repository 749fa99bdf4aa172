/*
 * Builds the app, the simulated phone and the gallery side by side before the browser tests, and
 * clears the folders away when the process ends.
 */
import { existsSync, readdirSync, rmSync } from 'node:fs';
import { build } from 'vite';
import { buildGallery } from '../simulator/gallery/build';
import { simulatorSettings } from '../simulator/settings.mjs';
import { APP_FOLDER, GALLERY_FOLDER, PHONE_FOLDER, RESULTS_FOLDER, RUN_FOLDER, SERVERS } from './run';

/** Builds the app as it ships, but for its servers. */
export const buildApp = () => {
  Object.assign(process.env, simulatorSettings(SERVERS.ship, SERVERS.cloud));
  return build({ logLevel: 'warn', build: { outDir: APP_FOLDER, emptyOutDir: true } });
};

export const buildPhone = () =>
  build({
    configFile: false,
    logLevel: 'warn',
    publicDir: false,
    resolve: { tsconfigPaths: true },
    build: {
      outDir: PHONE_FOLDER,
      emptyOutDir: true,
      lib: {
        entry: 'simulator/phone/phone.ts',
        formats: ['iife'],
        name: 'phone',
        fileName: () => 'phone.js',
      },
    },
  });

/** Only what a failed test has recorded stays. */
const cleanUp = () => {
  // Names that start with a dot do not count as records. With records only the three build folders
  // go; without them the whole run folder does.
  const hasRecords = existsSync(RESULTS_FOLDER) && readdirSync(RESULTS_FOLDER).some(name => name[0] !== '.');
  const leftovers = hasRecords ? [APP_FOLDER, PHONE_FOLDER, GALLERY_FOLDER] : [RUN_FOLDER];
  for (const folder of leftovers) rmSync(folder, { recursive: true, force: true });
};

/** Runs once, before the browser tests. */
export default async function buildForTests() {
  // Registered before the builds, so a failed build is cleaned up too. Exit handlers cannot wait
  // for promises, hence the synchronous calls.
  process.once('exit', cleanUp);
  await Promise.all([buildApp(), buildPhone(), buildGallery(GALLERY_FOLDER)]);
}
