import { join } from 'node:path';
import { type InlineConfig, type Plugin, runnerImport } from 'vite';
import type { Messages } from '../../src/messages/messages.ts';
import { SOURCE, textsOfFirstScreen } from '../sourceFiles.mjs';
import { sourceConfig } from './sourceConfig.ts';

const CATALOGUE = join(SOURCE, 'messages/messages.ts');
/** The part of the catalogue that loads with the first screen. */
const FIRST_PART = `${CATALOGUE}?first`;

type Entries = readonly (readonly [key: string, message: { id: string; defaultMessage: string }])[];

/** The code that creates these messages. It leaves out what their ids have in common. */
const codeOf = (entries: Entries) => {
  const catalogues: Record<string, Record<string, string>> = {};
  for (const [key, { id, defaultMessage }] of entries) {
    const name = id.slice(0, -key.length - 1);
    catalogues[name] ??= {};
    catalogues[name][key] = defaultMessage;
  }
  return `createMessages(${JSON.stringify(Object.entries(catalogues))})`;
};

/**
 * Splits the catalogue of texts, so that the first screen loads only the texts that its own code names. The code of
 * the other screens still gets the whole catalogue.
 */
export const firstScreenTexts = (): Plugin => {
  let config: InlineConfig;
  let entries: Entries;
  /** The files of the first screen that name their texts, and the keys of these texts. */
  let files: ReadonlySet<string>;
  let keys: ReadonlySet<string>;
  return {
    name: 'first-screen-texts',
    apply: 'build',
    enforce: 'pre',
    configResolved(resolved) {
      config = sourceConfig(resolved);
    },
    async buildStart() {
      const { module } = await runnerImport<{ messages: Messages }>(CATALOGUE, config);
      entries = Object.entries(module.messages);
      const users = textsOfFirstScreen().filter(user => user.keys);
      files = new Set(users.map(({ file }) => join(SOURCE, file)));
      keys = new Set(users.flatMap(user => user.keys ?? []));
    },
    async resolveId(source, importer = '', options) {
      if (!files.has(importer) || !source.endsWith('/messages')) return;
      const resolved = await this.resolve(source, importer, options);
      return resolved?.id === CATALOGUE ? FIRST_PART : resolved;
    },
    load(id) {
      const part = (isFirst: boolean) => codeOf(entries.filter(([key]) => keys.has(key) === isFirst));
      const create = "import { createMessages } from './createMessages';";
      if (id === FIRST_PART) return `${create} export const messages = ${part(true)};`;
      if (id !== CATALOGUE) return;
      return `${create} import { messages as first } from '${FIRST_PART}';
        export const messages = Object.assign(${part(false)}, first);`;
    },
  };
};
