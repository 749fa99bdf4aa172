/** How the files of `src/` import each other, and which texts they name. */
import { existsSync, readFileSync } from 'node:fs';
import { dirname, join, relative, resolve } from 'node:path';

export const SOURCE = resolve(import.meta.dirname, '../src');

const readSource = file => readFileSync(join(SOURCE, file), 'utf8');

/** Static imports and re-exports of values, and lazy imports. */
const IMPORT =
  /(?:^|\n)(?:import|export)\s(?!type\b)(?:[\w$\s{},*]+\sfrom\s)?'([^']+)'|\bimport\('([^']+)'\)/g;

const targetOf = (file, specifier) => {
  if (specifier.startsWith('~/')) return specifier.slice(2);
  return specifier.startsWith('.') ? relative(SOURCE, resolve(SOURCE, dirname(file), specifier)) : undefined;
};

/** What a file imports from `src/`. A target has no extension. */
export const importsOf = file =>
  [...readSource(file).matchAll(IMPORT)].flatMap(([, fixed, lazy]) => {
    const specifier = fixed ?? lazy;
    const target = targetOf(file, specifier);
    return target === undefined ? [] : [{ specifier, target, isLazy: lazy !== undefined }];
  });

/** The files that load with the first screen, each with the file that imports it. */
const firstScreenFiles = () => {
  const files = new Map([['main.tsx', '../index.html']]);
  for (const [file] of files) {
    for (const { target, isLazy } of importsOf(file)) {
      const found = [`${target}.ts`, `${target}.tsx`].find(path => existsSync(join(SOURCE, path)));
      if (found && !isLazy && !files.has(found)) files.set(found, file);
    }
  }
  return files;
};

const PLAIN_IMPORT = /^import \{ messages \} from '[^']+\/messages';$/m;
const COMMENT_IMPORT_OR_STRING = /\/\*.*?\*\/|\/\/.*?$|^import [^;]*;|'[^'\n]*'/gms;

/**
 * The keys of the texts that the code names: `messages.ok`. They are undefined if it may need any text, because it takes
 * the catalogue as a whole, under another name or with a computed key.
 */
export const namedTexts = source => {
  const code = source.replace(COMMENT_IMPORT_OR_STRING, '');
  const needsAll = !PLAIN_IMPORT.test(source) || /\bmessages\b(?!\.\w)/.test(code);
  return needsAll ? undefined : (source.match(/(?<=\bmessages\.)\w+/g) ?? []);
};

/** The files of the first screen that show texts, each with the keys that it names. */
export const textsOfFirstScreen = () =>
  [...firstScreenFiles()].flatMap(([file, importer]) =>
    importsOf(file).some(({ target }) => target === 'messages/messages')
      ? [{ file, importer, keys: namedTexts(readSource(file)) }]
      : [],
  );
