/*
 * Turns a settings key into the page name for the current platform and has the settings plugin
 * open it; the outcome is only logged.
 */
import { NATIVE_SETTINGS_PAGES, type NativeSettingsKey } from '../constants/nativeSettings';
import { logApp } from '../log';
import { devicePlatform, plugin } from './device';

/** Opens a page of the phone's settings. A plain browser has none. */
export const openNativeSettings = (key?: NativeSettingsKey): void => {
  const platform = devicePlatform() === 'iOS' ? 'ios' : 'android';
  const page = key && NATIVE_SETTINGS_PAGES[platform][key];
  logApp('openNativeSettings', key, page);
  const settings = plugin('settings');
  // Without a key `page` is undefined too, so a call with no argument opens nothing.
  if (!settings || !page) {
    logApp('openNativeSettings is not available!');
    return;
  }
  logApp('openNativeSettings is active');
  settings.open(
    page,
    () => logApp('opened settings'),
    error => logApp('failed to open settings', error),
  );
};
