import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import { defineConfig } from 'vite';
import { readSettings } from './settings.defaults.ts';

const settings = readSettings(process.env);

export default defineConfig({
  base: './',
  plugins: [react()],
  resolve: { alias: { '~': fileURLToPath(new URL('./src', import.meta.url)) } },
  define: {
    __SETTINGS__: JSON.stringify(settings),
    '__SETTINGS__.FLEET_CODE': JSON.stringify(settings.FLEET_CODE),
  },
});
