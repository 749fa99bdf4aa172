/**
 * `npm start` needs only Node.js and installs the rest. One process runs the development server and the simulator,
 * which restarts when its code changes.
 */
import { createServer as createSocket } from 'node:net';
import { simulatorSettings } from '../simulator/settings.mjs';
import { installPackages } from './install.mjs';
import { oneAtATime } from './oneAtATime.mjs';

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
Object.assign(process.env, {
  ...simulatorSettings(servers),
  ENVIRONMENT_PRIORITY: '1',
  ENABLE_TEST_HOOKS: 'true',
  ...process.env,
});

/** Lets the open app notice what the control page changes. No build contains this script. */
const followSimulator = {
  name: 'follow-simulator',
  transformIndexHtml: (_html, { path }) =>
    path === '/index.html'
      ? [
          {
            tag: 'script',
            attrs: { type: 'module', src: '/simulator/phone/followSimulator.ts' },
            injectTo: 'body',
          },
        ]
      : [],
};

// Development servers that run side by side would overwrite each other's Vite cache.
const app = await createServer({
  logLevel: 'warn',
  cacheDir: `node_modules/.vite/${port}`,
  plugins: [followSimulator],
});
await app.listen();
const address = app.resolvedUrls?.local[0];

let simulator;
const startSimulator = async () => {
  await simulator?.close();
  app.environments.ssr.moduleGraph.invalidateAll();
  const { startSimulator: start } = await app.ssrLoadModule('/simulator/server/simulator.ts');
  simulator = await start(port, {
    appAddress: address,
    onChange: change => app.ws.send('simulator:change', change),
  });
};
await startSimulator();
// Two restarts at once would race for the port.
const restartSimulator = oneAtATime(startSimulator);
app.watcher.on('change', file => {
  if (/\/simulator\/(server|world)\//.test(file)) restartSimulator();
});

/* npm sends the stop signal only to its shell, which does not forward it, so this process watches its parent. */
const shell = process.ppid;
setInterval(() => process.ppid === shell || process.exit(), 500);

const { DEMO_PASSWORD } = await app.ssrLoadModule('/simulator/world/accounts.ts');

console.log(`
  The app          ${address}
                   looks best in a window as narrow as a phone
  Phone functions  ${address}?phone
                   the same, with simulated notifications, camera and so on
  Log in as        ann@example.com with the password ${DEMO_PASSWORD}

  Control page     http://${servers}/_sim
                   takes the phone aboard (it starts ashore), sets the ship's clock, lists the demo guests
  Test hooks       ${address}#/testhooks
  Widget gallery   ${address}gallery.html

  Another fleet    FLEET_CODE=VOQ npm start   (QEL, VOQ or JEX)
`);
