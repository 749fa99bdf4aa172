import { ANALYTICS_PARAMETERS, USER_PROPERTIES } from '../constants/analytics';
import { isRecord } from '../helpers/records';
import { logApp } from '../log';
import { maskSecrets } from '../mask';
import type { PushPlugin } from '../phone/bridge';
import { plugin } from '../phone/device';
import { harmlessParameter } from './harmless';
import { reportable, stringifyAndTruncate, textValues } from './text';
import { reportFromBrowser } from './webAnalytics';

/**
 * Reports to the analytics service: through its plugin on a phone, through its web SDK in a browser. Both are
 * optional, and secrets are masked in every report.
 */
const MAX_NAME_LENGTH = 40;
const MAX_VALUE_LENGTH = 100;
/** The push token is split into user properties of at most this length. */
const TOKEN_PIECE = /.{1,36}/g;

const phonePlugin = (): PushPlugin | undefined => (plugin('device') ? plugin('push') : undefined);

/** The service adds these up, so they stay numbers. */
const isAmount = (name: string) =>
  name === ANALYTICS_PARAMETERS.QUANTITY || name === ANALYTICS_PARAMETERS.VALUE;

const toParameters = (parameters: Readonly<Record<string, unknown>>): Record<string, unknown> => {
  const entries = Object.entries(maskSecrets(parameters));
  const amounts = entries.filter(([name, value]) => isAmount(name) && value !== undefined);
  const texts = entries
    .filter(([name]) => !isAmount(name))
    .map(([name, value]) => [name.slice(0, MAX_NAME_LENGTH), harmlessParameter(name, value)]);
  return { ...Object.fromEntries(amounts), ...textValues(Object.fromEntries(texts), MAX_VALUE_LENGTH) };
};

/**
 * Makes a report that never fails its caller, even if the plugin throws, rejects or lacks the operation. An epic's
 * error would be reported in turn, without end.
 */
const safely =
  <Values extends readonly unknown[]>(report: (...values: Values) => unknown) =>
  (...values: Values): void => {
    new Promise(resolve => resolve(report(...values))).catch(error => logApp('Analytics failed', error));
  };

const sendEvent = (name: string, parameters: Record<string, unknown>): unknown => {
  const phone = phonePlugin();
  return phone
    ? phone.logEvent(name, parameters)
    : reportFromBrowser(library => library.logEvent(name, parameters));
};

export const logEvent = safely((name: string, parameters: Readonly<Record<string, unknown>> = {}) =>
  sendEvent(name.slice(0, MAX_NAME_LENGTH), toParameters(parameters)),
);

export const logError = safely((error: unknown) => {
  const content = reportable(maskSecrets(error));
  const phone = phonePlugin();
  if (phone) return phone.logError(stringifyAndTruncate(content) ?? '');
  return sendEvent(
    'CAUGHT_ERROR',
    isRecord(content) ? textValues(content) : toParameters({ error: content }),
  );
});

export const setScreenName = safely((screenName: string) => {
  const phone = phonePlugin();
  return phone ? phone.setScreenName(screenName) : sendEvent('page_view', { screenName });
});

export const setUserId = safely((userId: string | number) => {
  const phone = phonePlugin();
  return phone
    ? phone.setUserId(String(userId))
    : reportFromBrowser(library => library.setUserId(String(userId)));
});

export const setCrashReportingUserId = safely((userId: string | number) =>
  phonePlugin()?.setCrashReportingUserId(String(userId)),
);

export const setUserProperties = safely((properties: Readonly<Record<string, unknown>>) => {
  const texts = textValues(properties);
  const phone = phonePlugin();
  return phone
    ? Promise.all(Object.entries(texts).map(([name, value]) => phone.setUserProperty(name, value)))
    : reportFromBrowser(library => library.setUserProperties(texts));
});

/** The phone's push token, or null if it receives no push messages. */
export const getMessagingToken = (): Promise<string | null> => {
  const push = plugin('push');
  return push ? new Promise((resolve, reject) => push.getToken(resolve, reject)) : Promise.resolve(null);
};

/** One user property is too short for the push token, so it takes several: FIREBASE_TOKEN_0, _1 and so on. */
export const setTokenUserProperties = safely((token: string | null | undefined) => {
  const pieces = (plugin('push') && token?.match(TOKEN_PIECE)) || [];
  if (pieces.length === 0) return;
  setUserProperties(
    Object.fromEntries(pieces.map((piece, index) => [`${USER_PROPERTIES.FIREBASE_TOKEN}_${index}`, piece])),
  );
});
