import type { Analytics } from '@firebase/analytics';
import { settings } from '~/settings';
import { logApp } from '../log';

type Library = typeof import('@firebase/analytics');

const start = async (configText: string): Promise<[Library, Analytics]> => {
  const { apiKey, ...config } = JSON.parse(configText);
  logApp('Starting web analytics', config);
  const [{ initializeApp }, library] = await Promise.all([
    import('@firebase/app'),
    import('@firebase/analytics'),
  ]);
  return [library, library.getAnalytics(initializeApp({ apiKey, ...config }))];
};

let started: Promise<[Library, Analytics]> | undefined;

/** Reports through the analytics service's web library, which loads with the first report. */
export const reportFromBrowser = async (
  report: (library: Library, analytics: Analytics) => void,
): Promise<void> => {
  if (!settings.ANALYTICS_WEB_CONFIG) return;
  try {
    started ??= start(settings.ANALYTICS_WEB_CONFIG);
    report(...(await started));
  } catch (error) {
    logApp('Web analytics failed', error);
  }
};
