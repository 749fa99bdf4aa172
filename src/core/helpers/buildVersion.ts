import { plugin } from '../phone/device';

declare global {
  interface Window {
    /** The version of the native app, which start-up reads from the phone. */
    appinfo?: { version: string; build: string };
  }
}

/** The version of the native app, if there is one, followed by that of the web bundle. */
export const getBuildVersion = (): string => {
  const { appinfo, APP_VERSION_NUMBER = '' } = window;
  const native = appinfo && plugin('appVersion') ? `${appinfo.version} (${appinfo.build})` : '';
  return `${native} ${APP_VERSION_NUMBER}`;
};
