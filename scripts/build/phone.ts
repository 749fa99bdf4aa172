import type { Plugin } from 'vite';

const BRIDGE = '<script src="/scripts/bridge.js"></script>';
const SIMULATED_PHONE = '<script type="module" src="/simulator/phone/phone.ts"></script>';

/** In development the address "/?phone" gets the stand-in phone, as a native shell would put in its own. */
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
