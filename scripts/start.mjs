/**
 * `npm start`: needs nothing but Node.js, and installs the rest. One process serves the app for development
 * and plays its servers, which start anew when their code changes.
 */
import { createServer as createSocket } from 'node:net';
import { installPackages } from './install.mjs';

installPackages();
const { createServer } = await import('vite');

const isFree = port =>
  new Promise(resolve => {
    const socket = createSocket()
      .once('error', () => resolve(false))
      .once('listening', () => socket.close(() => resolve(true)))
      .listen(port, '127.0.0.1');
  });

const firstFreePort = async port => ((await isFree(port)) ? port : firstFreePort(port + 1));

const port = await firstFreePort(4600);
const servers = `127.0.0.1:${port}`;
process.env.SHIP_BASE ??= `http://${servers}`;
process.env.SHIP_SERVER ??= servers;
process.env.CLOUD_SERVER ??= `http://${servers}`;
process.env.WSS_BASE ??= `ws://${servers}`;
process.env.ENVIRONMENT_PRIORITY ??= '1';

// Servers that run side by side would take the prepared packages away from each other.
const app = await createServer({ logLevel: 'warn', cacheDir: `node_modules/.vite/${port}` });

let simulator;
const startSimulator = async () => {
  await simulator?.close();
  app.environments.ssr.moduleGraph.invalidateAll();
  const { startSimulator: start } = await app.ssrLoadModule('/simulator/server/simulator.ts');
  simulator = await start(port);
};
await startSimulator();
app.watcher.on('change', file => {
  if (/\/simulator\/(server|world)\//.test(file)) startSimulator().catch(console.error);
});

/* npm tells only its shell that it was stopped, and the shell does not pass it on. */
const shell = process.ppid;
setInterval(() => process.ppid === shell || process.exit(), 500);

await app.listen();
const address = app.resolvedUrls?.local[0];
const { DEMO_PASSWORD } = await app.ssrLoadModule('/simulator/world/accounts.ts');

console.log(`
  Sign in at          ${address}#/login
  inside a phone      ${address}?phone#/login
  as                  ann@example.com
  with the password   ${DEMO_PASSWORD}

  The phone is ashore. Take it aboard:  curl -X POST http://${servers}/_sim/aboard
`);
