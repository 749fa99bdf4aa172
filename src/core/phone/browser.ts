import { devicePlatform, plugin } from './device';

const FEATURES = 'location=no,enableViewportScale=yes';

/** Opens an address outside the app: "_system" in the phone's browser, "_blank" in a window over the app. */
export const openExternalUrl = (address: string, target = '_system', features = FEATURES): void => {
  const browser = plugin('browser');
  // Without a scheme, the address would get that of the page, which in a web view may be the shell's own.
  const url = address.replace(/^\/\//, 'https://');
  if (browser) browser.open(url, target, features);
  else window.open(url, '_blank', 'noopener');
};

/** Android's in-app browser cannot show a PDF, so documents open in the system browser there. */
export const openDocument = (address: string): void =>
  openExternalUrl(address, devicePlatform() === 'Android' ? '_system' : '_blank');
