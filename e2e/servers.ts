import type { AddressInfo } from 'node:net';
import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { findChromium } from '../scripts/chromium.mjs';
import type { Simulator } from '../simulator/server/simulator';
import { SERVERS } from './run';

/** Where the folder lies on its server: the app must do without the root. */
const PLACE = '/some/where/';

/** Serves a built folder as any static file server would. */
export const serveFolder = async (root: string) => {
  const rewriteRequestPath = (path: string) => path.replace(PLACE, '/');
  const { fetch } = new Hono().use(`${PLACE}*`, serveStatic({ root, rewriteRequestPath }));
  const server = serve({ fetch, port: 0, hostname: '127.0.0.1' });
  await new Promise(resolve => server.once('listening', resolve));
  const { port } = server.address() as AddressInfo;
  return { address: `http://127.0.0.1:${port}${PLACE}`, close: () => server.close() };
};

/** A browser that finds the ship and the cloud in the given stand-in servers. */
export const launchOptions = (simulator: Simulator, args: readonly string[] = []) => ({
  executablePath: findChromium(),
  args: [
    ...args,
    // The requests to those servers would otherwise go to the proxy that the environment names.
    '--proxy-server=direct://',
    `--host-resolver-rules=${Object.values(SERVERS)
      .map(name => `MAP ${name} 127.0.0.1:${simulator.port}`)
      .join(',')}`,
  ],
});
