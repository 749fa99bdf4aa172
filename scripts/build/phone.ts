import type { Plugin } from 'vite';

const BRIDGE = '<script src="/scripts/bridge.js"></script>';
const SIMULATED_PHONE = '<script type="module" src="/simulator/phone/phone.ts"></script>';

/** In development, "/?phone" injects the simulated phone, as the native shell injects the real one. */
export const simulatedPhone = (): Plugin => ({
  name: 'simulated-phone',
  apply: 'serve',
  transformIndexHtml: {
    order: 'pre',
    handler: (html, { originalUrl = '' }) =>
      new URL(originalUrl, 'http://page').searchParams.has('phone')
        ? html.replace(BRIDGE, SIMULATED_PHONE)
        : html,
  },
});
