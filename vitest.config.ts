import { defineConfig, mergeConfig } from 'vitest/config';
import viteConfig from './vite.config.ts';

export default mergeConfig(
  viteConfig,
  defineConfig({
    test: {
      include: ['{src,simulator,scripts}/**/*.test.{ts,tsx}'],
      environment: 'node',
    },
  }),
);
