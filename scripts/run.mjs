/** Runs a TypeScript script with the app's aliases and settings: `node scripts/run.mjs bench/run.ts start`. */
import { createServer } from 'vite';

process.env.NODE_ENV = 'production';

const [script, ...args] = process.argv.slice(2);
const vite = await createServer({ server: { middlewareMode: true, ws: false }, logLevel: 'warn' });
const { run } = await vite.ssrLoadModule(`/scripts/${script}`);
await run(args);
await vite.close();
