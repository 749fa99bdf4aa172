import { plugin } from './device';

const FEATURES = 'location=no,enableViewportScale=yes';

/** Opens an address outside the app: "_system" in the phone's browser, "_blank" in a window over the app. */
export const openExternalUrl = (address: string, target = '_system', features = FEATURES): void => {
  const browser = plugin('browser');
  if (browser) browser.open(address, target, features);
  else window.open(address, '_blank', 'noopener');
};
