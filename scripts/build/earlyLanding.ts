import { build, createServer, type InlineConfig, type Plugin, type Rolldown } from 'vite';
import { sourceConfig } from './sourceConfig.ts';

const FOLDER = './src/app/start/earlyLanding';

const draw = async (config: InlineConfig): Promise<string> => {
  const loader = await createServer({
    ...config,
    server: { middlewareMode: true, ws: false, watch: null },
    optimizeDeps: { noDiscovery: true },
  });
  try {
    return (await loader.ssrLoadModule(`${FOLDER}/draw.tsx`)).drawLanding();
  } finally {
    await loader.close();
  }
};

const bundleScript = async (config: InlineConfig) => {
  const { output } = (await build({
    ...config,
    build: { write: false, rolldownOptions: { input: `${FOLDER}/show.ts`, output: { format: 'iife' } } },
  })) as Rolldown.RolldownOutput;
  return output[0].code;
};

/** Pre-renders the landing page into `index.html`, with the script that shows it while the app is loading. */
export const earlyLanding = (): Plugin => {
  let config: InlineConfig;
  return {
    name: 'early-landing',
    apply: 'build',
    configResolved(resolved) {
      config = sourceConfig(resolved);
    },
    transformIndexHtml: {
      // Running first lets Vite give the pictures the same URLs as in the app.
      order: 'pre',
      handler: async () => [
        { tag: 'template', children: await draw(config), injectTo: 'body' },
        { tag: 'script', children: await bundleScript(config), injectTo: 'body' },
      ],
    },
  };
};
