import { build } from 'vite';

/** Names that every tested browser takes for its own stand-in servers. */
export const SERVERS = { ship: 'ship.test', cloud: 'cloud.test' };

export const APP_FOLDER = 'dist-test/app';
export const PHONE_FOLDER = 'dist-test/phone';

/** Builds what the browser tests run: the app, as it ships but for its servers, and the stand-in phone. */
export default async function buildForTests(): Promise<void> {
  process.env.SHIP_BASE = `http://${SERVERS.ship}`;
  process.env.SHIP_SERVER = SERVERS.ship;
  process.env.CLOUD_SERVER = `http://${SERVERS.cloud}`;
  process.env.WSS_BASE = `ws://${SERVERS.ship}`;
  await build({ logLevel: 'warn', build: { outDir: APP_FOLDER } });
  await build({
    configFile: false,
    logLevel: 'warn',
    publicDir: false,
    resolve: { tsconfigPaths: true },
    build: {
      outDir: PHONE_FOLDER,
      lib: {
        entry: 'simulator/phone/phone.ts',
        formats: ['iife'],
        name: 'phone',
        fileName: () => 'phone.js',
      },
    },
  });
}
