/**
 * Enforces the direction of imports: a folder of `src/` may import from its own row and from the rows below. Type
 * imports and tests are exempt. Also keeps the first screen from loading the texts of all others.
 */
import { readdirSync } from 'node:fs';
import { importsOf, SOURCE, textsOfFirstScreen } from './sourceFiles.mjs';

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

const rowOf = path => {
  const [room] = path.split('/');
  return ROWS.findIndex(row => row.includes(room));
};

const againstDirection = readdirSync(SOURCE, { recursive: true })
  .filter(file => /\.tsx?$/.test(file) && !/\.(test|gallery)\.|(^|\/)testing\//.test(file))
  .flatMap(file => {
    const row = rowOf(file);
    if (row < 0) return [`src/${file}: its folder has no place in docs/architecture.md`];
    return importsOf(file).flatMap(({ specifier, target }) => {
      if (target.startsWith('..')) return [`src/${file}: imports "${specifier}" from outside src/`];
      return rowOf(target) < row ? [`src/${file}: imports "${specifier}" from a row above`] : [];
    });
  });

const withAllTexts = textsOfFirstScreen()
  .filter(({ keys }) => !keys)
  .map(
    ({ file, importer }) =>
      `src/${file}: loads all texts with the first screen, which imports it in src/${importer}. Name each text: messages.ok`,
  );

const complaints = [...againstDirection, ...withAllTexts];
for (const complaint of complaints) console.error(complaint);
if (complaints.length > 0) process.exit(1);
