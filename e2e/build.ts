import { build } from 'vite';

/** Names that every tested browser takes for its own stand-in servers. */
export const SERVERS = { ship: 'ship.test', cloud: 'cloud.test' };

export const APP_FOLDER = 'dist-test/app';
export const PHONE_FOLDER = 'dist-test/phone';

/** Builds the app as it ships, but for its servers. */
export const buildApp = () => {
  process.env.SHIP_BASE = `http://${SERVERS.ship}`;
  process.env.SHIP_SERVER = SERVERS.ship;
  process.env.CLOUD_SERVER = `http://${SERVERS.cloud}`;
  process.env.WSS_BASE = `ws://${SERVERS.ship}`;
  return build({ logLevel: 'warn', build: { outDir: APP_FOLDER } });
};

const buildPhone = () =>
  build({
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

/** Runs once, before the browser tests. */
export default async function buildForTests(): Promise<void> {
  await Promise.all([buildApp(), buildPhone()]);
}
