import { plugin } from '../phone/device';

/** The version of the native app, where there is one, and that of the page inside it. */
export const getBuildVersion = (): string => {
  const { appinfo, APP_VERSION_NUMBER = '' } = window;
  const native = appinfo && plugin('appVersion') ? `${appinfo.version} (${appinfo.build})` : '';
  return `${native} ${APP_VERSION_NUMBER}`;
};
