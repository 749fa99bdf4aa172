/** `npm run bench` */
import { createServer } from 'vite';

process.env.NODE_ENV = 'production';

const vite = await createServer({ server: { middlewareMode: true, ws: false }, logLevel: 'warn' });
/**
 * Vite transforms the TypeScript modules as it loads them, so the benchmarks need no compiling
 * beforehand.
 */
const { run } = await vite.ssrLoadModule('/scripts/bench/run.ts');
await run(process.argv.slice(2));
await vite.close();
