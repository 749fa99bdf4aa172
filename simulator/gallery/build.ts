import { build } from 'vite';
import viteConfig from '../../vite.config';

/** Builds the gallery as a separate page, without the Vite plugins that only the app needs. */
export const buildGallery = (outDir: string) =>
  build({
    ...viteConfig,
    configFile: false,
    logLevel: 'error',
    plugins: [],
    publicDir: false,
    build: { emptyOutDir: true, minify: false, outDir, rolldownOptions: { input: 'gallery.html' } },
  });
