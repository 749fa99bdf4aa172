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

const COMMENT_IMPORT_OR_STRING = /\/\*.*?\*\/|\/\/.*?$|^import [^;]*;|'[^'\n]*'/gms;

/**
 * The files of the first screen that show texts, each with the keys that it names: `messages.ok`. A file has no keys if
 * it may need any text, because it takes the catalogue as a whole or with a computed key.
 */
export const textsOfFirstScreen = () =>
  [...firstScreenFiles()].flatMap(([file, importer]) => {
    if (!importsOf(file).some(({ target }) => target === 'messages/messages')) return [];
    const source = readSource(file);
    const needsAll = /\bmessages\b(?!\.\w)/.test(source.replace(COMMENT_IMPORT_OR_STRING, ''));
    const keys = needsAll ? undefined : (source.match(/(?<=\bmessages\.)\w+/g) ?? []);
    return [{ file, importer, keys }];
  });
