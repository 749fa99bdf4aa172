import { plugin } from '../phone/device';

declare global {
  interface Window {
    /** The native app around this bundle, as start-up has learned it from the phone. */
    appinfo?: { version: string; build: string };
  }
}

/** The version of the native app, where there is one, and that of the page inside it. */
export const getBuildVersion = (): string => {
  const { appinfo, APP_VERSION_NUMBER = '' } = window;
  const native = appinfo && plugin('appVersion') ? `${appinfo.version} (${appinfo.build})` : '';
  return `${native} ${APP_VERSION_NUMBER}`;
};
