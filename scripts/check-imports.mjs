/**
 * Enforces the direction of imports: a folder of `src/` may import from its own row and from the rows below. Type
 * imports and tests are exempt.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative, resolve } from 'node:path';

const ROWS = [
  ['main.tsx'],
  ['app'],
  ['account', 'voyage', 'dining', 'ordering', 'purchase', 'checkin', 'messaging', 'devtools'],
  ['frame'],
  ['widgets'],
  ['theme'],
  ['state'],
  ['core'],
  ['messages', 'data'],
  ['settings.ts', 'settings'],
];

const SOURCE = resolve(import.meta.dirname, '../src');
/** Static imports and re-exports of values, and lazy imports. */
const IMPORT =
  /(?:^|\n)(?:import|export)\s(?!type\b)(?:[\w$\s{},*]+\sfrom\s)?'([^']+)'|\bimport\('([^']+)'\)/g;

const rowOf = path => {
  const [room] = path.split('/');
  return ROWS.findIndex(row => row.includes(room));
};

const targetOf = (file, specifier) => {
  if (specifier.startsWith('~/')) return specifier.slice(2);
  return specifier.startsWith('.') ? relative(SOURCE, resolve(SOURCE, dirname(file), specifier)) : undefined;
};

const complaints = readdirSync(SOURCE, { recursive: true })
  .filter(file => /\.tsx?$/.test(file) && !/\.(test|gallery)\.|(^|\/)testing\//.test(file))
  .flatMap(file => {
    const row = rowOf(file);
    if (row < 0) return [`src/${file}: its folder has no place in docs/architecture.md`];
    return [...readFileSync(join(SOURCE, file), 'utf8').matchAll(IMPORT)].flatMap(([, fixed, lazy]) => {
      const specifier = fixed ?? lazy;
      const target = targetOf(file, specifier);
      if (target === undefined) return [];
      if (target.startsWith('..')) return [`src/${file}: imports "${specifier}" from outside src/`];
      return rowOf(target) < row ? [`src/${file}: imports "${specifier}" from a row above`] : [];
    });
  });

for (const complaint of complaints) console.error(complaint);
if (complaints.length > 0) process.exit(1);
