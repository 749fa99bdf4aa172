import { settings } from '~/settings';
import { logApp } from '../log';

/** The analytics service's web library, which the page loads where the deployment uses the service. */
export interface WebAnalytics {
  version?: string;
  initialize(config: Readonly<Record<string, string>>): void;
  logEvent(name: string, parameters: Readonly<Record<string, unknown>>): void;
  setUserId(userId: string): void;
  setUserProperties(properties: Readonly<Record<string, string>>): void;
}

declare global {
  interface Window {
    webAnalytics?: WebAnalytics;
  }
}

let started: WebAnalytics | undefined;

const start = (library: WebAnalytics) => {
  const { apiKey, ...config } = JSON.parse(settings.ANALYTICS_WEB_CONFIG);
  logApp('Starting web analytics', config);
  library.initialize({ apiKey, ...config });
  return library;
};

/** Reports from a browser; without the analytics web SDK or its settings, nothing is sent. */
export const reportFromBrowser = (report: (library: WebAnalytics) => void): void => {
  const library = globalThis.window?.webAnalytics;
  if (!library || !settings.ANALYTICS_WEB_CONFIG) return;
  try {
    started ??= start(library);
    report(started);
  } catch (error) {
    logApp('Web analytics failed', error);
  }
};
