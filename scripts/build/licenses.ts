import { readFileSync } from 'node:fs';
import { basename, resolve } from 'node:path';
import type { Plugin, Rolldown } from 'vite';

const TYPEFACE_PACKAGE = /^.*\/@fontsource\/[^/]+/;

const typefacePackagesOf = (bundle: Rolldown.OutputBundle) => {
  const sources = Object.values(bundle).flatMap(file =>
    file.type === 'asset' ? file.originalFileNames : [],
  );
  return new Set(sources.flatMap(source => TYPEFACE_PACKAGE.exec(source) ?? []));
};

/**
 * Writes the licences of the bundled packages and typefaces. Vite collects those of the packages that the scripts
 * import, but Embla's packages come without the text of theirs.
 */
export const licenses = (fileName: string): Plugin => ({
  name: 'licenses',
  apply: 'build',
  config: () => ({ build: { license: { fileName } } }),
  generateBundle: {
    order: 'post',
    handler(_options, bundle) {
      const file = bundle[fileName];
      if (file?.type !== 'asset') return this.error(`Vite has not written ${fileName}`);
      const { root } = this.environment.config;
      const add = (name: string, path: string) => {
        file.source += `\n## ${name}\n\n${readFileSync(resolve(root, path), 'utf8').trim()}\n`;
      };
      add('Embla Carousel', 'scripts/build/emblaLicense.txt');
      for (const folder of typefacePackagesOf(bundle)) {
        add(`Typeface ${basename(folder)}`, `${folder}/LICENSE`);
      }
    },
  },
});
