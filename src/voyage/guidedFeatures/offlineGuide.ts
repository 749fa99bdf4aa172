/*
 * Builds the Wi-Fi guide and its pages as constants in the form that the state uses, so no request
 * is needed to show them. The pages become a record under prefixed keys, and the guide lists those
 * same keys. The guide's reducer merges it into the features at start, at logout and with each
 * fetched reply.
 */
import { GUIDE_IMAGES } from '~/data/images';
import type { ContentPage, GuidedFeature } from '~/state/types/content';

/** How to join the ship's Wi-Fi. The app carries these pages itself, since whoever needs them is offline. */
const pages: readonly ContentPage[] = [
  {
    id: 'connectWiFiIntro',
    headline: 'Connect to Ship Wi-Fi',
    body:
      '<p>Connect to the ship Wi-Fi to purchase or access shipboard internet at sea.</p>' +
      '<p>When connected to the ship Wi-Fi, you may:</p>' +
      '<ul><li>Order ahead at select restaurants</li>' +
      '<li>Request additional services or amenities</li></ul>',
  },
  {
    id: 'turnOnAirplaneMode',
    headline: 'Turn on Airplane Mode',
    body:
      '<p>To avoid roaming charges while at sea, turn on Airplane mode:</p>' +
      '<p>To use your cellular network when in port, you can turn off Airplane mode.</p>',
    image: { src: GUIDE_IMAGES['airplane-mode'] ?? '', alt: 'Airplane Mode toggle' },
    link: { action: 'AIRPLANE_MODE', text: 'Go To Settings', type: 'action' },
  },
  {
    id: 'turnOnWiFi',
    headline: 'Turn on Wi-Fi',
    body:
      '<ul><li>Turn on Wi-Fi in your device settings</li>' +
      '<li>When Wi-Fi is on, select the ship network (i.e. <em>Ship_Name-Guest</em>)</li>' +
      "<li>After turning on ship Wi-Fi, return to this screen. Click 'Next'.</li></ul>",
    link: { action: 'WIFI', text: 'Go To Wi-Fi Settings', type: 'action' },
  },
  {
    id: 'connectToInternet',
    headline: 'Connect to Shipboard Internet',
    body: '<p>Once connected to the ship Wi-Fi you are able to purchase or access the Shipboard internet.</p>',
    link: { url: '/internetplans', text: 'Connect to Shipboard Internet', type: 'internal' },
  },
];

/** The root of the pages that the app carries itself. No server knows it. */
export const OFFLINE_ROOT = 'offline';
/**
 * Shared by the pages and by the guide's references to them, so that both name the same template.
 */
const TEMPLATE = 'Guide';

/**
 * The page 'turnOnWiFi' gets the key 'offline-turnOnWiFi'. Ids must differ, since a repeated one
 * would replace the earlier page.
 */
export const OFFLINE_GUIDED_PAGES: Readonly<Record<string, ContentPage>> = Object.fromEntries(
  pages.map(page => [`${OFFLINE_ROOT}-${page.id}`, { ...page, root: OFFLINE_ROOT, template: TEMPLATE }]),
);

/**
 * Object.keys returns these string keys in the order of insertion, so the order of `pages` above
 * is the order of the steps. A page added there joins the guide without a change here.
 */
export const OFFLINE_GUIDED_FEATURES: Readonly<Record<string, GuidedFeature>> = {
  [`${OFFLINE_ROOT}-connectWiFi`]: {
    id: 'connectWiFi',
    name: 'Connect to WiFi Guided Page',
    path: 'content/offline/guidedPages/connectWifi',
    root: OFFLINE_ROOT,
    pages: Object.keys(OFFLINE_GUIDED_PAGES).map(pageKey => ({ pageKey, template: TEMPLATE })),
  },
};
