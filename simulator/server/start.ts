/** Runs the simulator by itself: `tsx simulator/server/start.ts [port]`. */
import { startSimulator } from './simulator';

const { port } = await startSimulator(Number(process.argv[2] ?? 4600));
console.log(`The simulator answers on http://127.0.0.1:${port}`);
