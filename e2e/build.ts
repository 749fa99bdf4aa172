import { rmSync } from 'node:fs';
import { build } from 'vite';
import { buildGallery } from '../simulator/gallery/build';
import { APP_FOLDER, GALLERY_FOLDER, PHONE_FOLDER, SERVERS } from './run';

/** Builds the app as it ships, but for its servers. */
export const buildApp = () => {
  process.env.SHIP_BASE = `http://${SERVERS.ship}`;
  process.env.SHIP_SERVER = SERVERS.ship;
  process.env.CLOUD_SERVER = `http://${SERVERS.cloud}`;
  process.env.WSS_BASE = `ws://${SERVERS.ship}`;
  return build({ logLevel: 'warn', build: { outDir: APP_FOLDER, emptyOutDir: true } });
};

const buildPhone = () =>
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

/** Runs once, before the browser tests; what it returns runs after them. */
export default async function buildForTests() {
  await Promise.all([buildApp(), buildPhone(), buildGallery(GALLERY_FOLDER)]);
  return () => {
    for (const folder of [APP_FOLDER, PHONE_FOLDER, GALLERY_FOLDER]) rmSync(folder, { recursive: true });
  };
}
