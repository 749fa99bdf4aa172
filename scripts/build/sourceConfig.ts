import type { InlineConfig, ResolvedConfig } from 'vite';

/** What a plugin needs to run or bundle a part of the app by itself: the build's settings and aliases. */
export const sourceConfig = ({ root, define, resolve: { alias } }: ResolvedConfig): InlineConfig => ({
  configFile: false,
  logLevel: 'warn',
  root,
  define,
  resolve: { alias },
});
