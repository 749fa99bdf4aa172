/*
 * Fills the placeholders of `index.html` from the settings and the fleet's manifest, and gives the
 * app's version as a small JSON text. The development server answers with that text, while a build
 * emits it as a file. Both manifests are read once, when the plugin is created.
 */
import { readFileSync } from 'node:fs';
import type { Plugin } from 'vite';
import type { Settings } from '../../settings.defaults.ts';

const readJson = (path: string) => JSON.parse(readFileSync(new URL(path, import.meta.url), 'utf8'));

/** Adapts `index.html` to the build's fleet and writes the version file beside it. */
export const page = (settings: Settings): Plugin => {
  const fleet = settings.FLEET_CODE;
  const values: Record<string, string> = {
    FLEET_CODE: fleet,
    APP_TITLE: readJson(`../../public/manifests/${fleet}/manifest.json`).name,
    SCRIPT_HOSTS: settings.SCRIPT_HOSTS,
  };
  const { version } = readJson('../../package.json');
  const versionFile = {
    fileName: 'version.txt',
    source: `${JSON.stringify({ versionInfo: { version } })}\n`,
  };
  return {
    name: 'page',
    transformIndexHtml: {
      order: 'pre',
      // An empty value still replaces its placeholder; only a name without an entry stays as
      // written.
      handler: html => html.replace(/%([A-Z_]+)%/g, (whole, name) => values[name] ?? whole),
    },
    configureServer({ middlewares }) {
      middlewares.use(`/${versionFile.fileName}`, (_request, response) => response.end(versionFile.source));
    },
    generateBundle() {
      this.emitFile({ type: 'asset', ...versionFile });
    },
  };
};
