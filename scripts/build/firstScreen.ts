import { gzipSync } from 'node:zlib';
import type { HtmlTagDescriptor, Plugin, Rolldown } from 'vite';

const isNamed = (chunk: Rolldown.OutputChunk, module: string) =>
  chunk.moduleIds.some(id => id.endsWith(`/${module}`));

/** Every file that the page needs before it shows a screen: its entry, and the screen's own lazy part. */
const filesOf = (bundle: Rolldown.OutputBundle, screens: readonly string[]): readonly string[] => {
  const files = new Set<string>();
  const add = (name: string) => {
    const output = bundle[name];
    if (files.has(name) || output?.type !== 'chunk') return;
    files.add(name);
    for (const style of output.viteMetadata?.importedCss ?? []) files.add(style);
    output.imports.forEach(add);
  };
  const chunks = Object.values(bundle).filter(output => output.type === 'chunk');
  for (const chunk of chunks.filter(({ isEntry }) => isEntry)) add(chunk.fileName);
  for (const screen of screens) {
    const chunk = chunks.find(candidate => isNamed(candidate, screen));
    if (!chunk) throw new Error(`The first screen's ${screen} is not in the bundle`);
    add(chunk.fileName);
  }
  return [...files];
};

const compressedSize = (output: Rolldown.OutputAsset | Rolldown.OutputChunk): number =>
  gzipSync(output.type === 'chunk' ? output.code : output.source).length;

const inKilobytes = (bytes: number) => `${(bytes / 1000).toFixed(1)} kB`;

const preload = (file: string): HtmlTagDescriptor => ({
  tag: 'link',
  attrs: { rel: 'modulepreload', crossorigin: true, href: `./${file}` },
  injectTo: 'head-prepend',
});

/**
 * Preloads the first screen's code, because the browser's preload scanner stops at the page's Content Security
 * Policy. Also prints the compressed size of what that screen loads. Only `npm test` fails above the budget, because
 * a deployment must be able to build whatever its settings are.
 */
export const firstScreen = ({ budget, screens }: { budget: number; screens: readonly string[] }): Plugin => ({
  name: 'first-screen',
  apply: 'build',
  enforce: 'post',
  transformIndexHtml: {
    order: 'post',
    handler: (_html, { bundle = {} }) =>
      filesOf(bundle, screens)
        .filter(file => file.endsWith('.js'))
        .map(preload),
  },
  generateBundle: {
    order: 'post',
    handler(_options, bundle) {
      const outputs = ['index.html', ...filesOf(bundle, screens)].flatMap(name => bundle[name] ?? []);
      const size = outputs.reduce((sum, output) => sum + compressedSize(output), 0);
      const message = `The first screen loads ${inKilobytes(size)} compressed; the budget is ${inKilobytes(budget)}.`;
      if (size > budget && process.env.ENFORCE_BUDGET) this.error(message);
      console.log(message);
    },
  },
});
