/*
 * Builds the object through which epics reach the network, the phone and the message formatter.
 * Promise-based calls are wrapped in `defer`, so each subscription starts its own call and a
 * failure arrives as an error of the stream. The network API is looked up at that moment too, so
 * these dependencies can be created before it exists. File lookups pass through small helpers that
 * turn a missing or unreachable file into null.
 */
import { defer, map, type Observable } from 'rxjs';
import { createIntl } from '~/messages/format';
import { logError, logEvent } from '../analytics/report';
import { getNetworkApi } from '../api/networkApi';
import type { RequestOptions } from '../api/types';
import { logEpic } from '../log';
import { plugin } from '../phone/device';
import * as keychain from '../phone/keychain';
import {
  applyNotificationChanges,
  cancelAllLocalNotifications,
  cancelLocalNotification,
  clearAllLocalNotifications,
  clearLocalNotification,
  getScheduledNotifications,
  nextNotificationId,
  scheduleLocalNotification,
  updateBadge,
} from '../phone/localNotifications';
import { anchorSearch } from './anchorSearch';
import { authSuccessProcessor } from './authSuccessProcessor';
import type { EpicDependencies, SendRequest } from './types';

/** Turns an async function into one that returns a cold Observable: nothing is sent before a subscription. */
const streamed =
  <Arguments extends unknown[], Answer>(ask: (...given: Arguments) => Promise<Answer>) =>
  (...given: Arguments): Observable<Answer> =>
    defer(() => ask(...given));

/**
 * These are method names of the network API that take a path and options. `request` uses them as
 * keys, so a renamed method has to be renamed here as well.
 */
type JsonOperation =
  'getJson' | 'postJson' | 'putJson' | 'deleteJson' | 'fetchJsonAem' | 'fetchJsonAemGet' | 'getContentJson';

const request =
  (operation: JsonOperation): SendRequest =>
  <Reply>(...[path, options]: Parameters<SendRequest>) =>
    defer(() => getNetworkApi()[operation]<Reply>(path, options) as Promise<Reply>);

const contentUrl = (path: string) => getNetworkApi().getContentURL(path);

/**
 * Checks that a content file exists. This request goes out without the token and the API client's other
 * additions.
 */
const findFile = async (path: string): Promise<string | null> => {
  const fileUrl = await contentUrl(path);
  const headers = { 'x-mobile-app': 'ship' };
  // HEAD asks for the status without the body, and `no-store` keeps a cached answer from vouching
  // for a file that is gone. `ok` covers 200 to 299, so a 404 gives null.
  const { ok } = await fetch(fileUrl, { method: 'HEAD', cache: 'no-store', headers });
  return ok ? fileUrl : null;
};

const verifiedContentUrl = async (path: string): Promise<string | null> => {
  // The catch covers both a failure to build the address and a failed `fetch`. Callers see null in
  // either case, just as for a 404, and all three are logged below.
  const fileUrl = await findFile(path).catch(() => null);
  if (!fileUrl) logEpic('Get menu failed at', path);
  return fileUrl;
};

/**
 * Wraps the plugin's two callbacks in a promise. Without the plugin, as in a browser, the answer
 * is false and not an error.
 */
const is24Hour = (): Promise<boolean> => {
  const clockSetting = plugin('clockSetting');
  return clockSetting
    ? new Promise((resolve, reject) => clockSetting.is24Hour(resolve, reject))
    : Promise.resolve(false);
};

/** Creates the dependencies that every epic receives. Call it only after the phone's plugins are ready. */
export const createEpicDependencies = (): EpicDependencies => {
  // Reading the scheduled notifications records which notification ids are taken.
  getScheduledNotifications().catch(error => logEpic('The notifications could not be read', error));

  // The two Aem names do not match their operations word for word: `getJsonAem` uses
  // `fetchJsonAemGet`, while `postJsonAem` uses plain `fetchJsonAem`.
  return {
    getJson: request('getJson'),
    postJson: request('postJson'),
    putJson: request('putJson'),
    deleteJson: request('deleteJson'),
    getJsonAem: request('fetchJsonAemGet'),
    postJsonAem: request('fetchJsonAem'),
    getContentJson: request('getContentJson'),
    getContentText: streamed((path: string, options?: RequestOptions) =>
      getNetworkApi().getContentText(path, options),
    ),
    // The key plays no part in the lookup. It is handed back with the address so that a caller
    // with several lookups can match each answer to its request.
    getContentURL: (key, path) => defer(() => contentUrl(path)).pipe(map(fileUrl => ({ key, fileUrl }))),
    getVerifiedContentURL: (key, path) =>
      defer(() => verifiedContentUrl(path)).pipe(map(fileUrl => ({ key, fileUrl }))),
    anchorSearch,
    // Unlike the wrapped requests, this connects as soon as it is called, so an epic that wants to
    // wait must defer the call itself.
    openSocket: address => new WebSocket(address),

    scheduleLocalNotification,
    cancelLocalNotification,
    cancelAllLocalNotifications,
    clearLocalNotification,
    clearAllLocalNotifications,
    getScheduledNotifications: streamed(getScheduledNotifications),
    applyNotificationChanges: streamed(applyNotificationChanges),
    updateBadge,
    biometrics: {
      isAvailable: streamed(keychain.isAvailable),
      hasKey: streamed(keychain.hasKey),
      saveKey: streamed(keychain.saveKey),
      verifyKey: streamed(keychain.verifyKey),
      deleteKey: streamed(keychain.deleteKey),
      didFingerprintDatabaseChange: streamed(keychain.didFingerprintDatabaseChange),
    },
    getTwentyFourHourSetting: streamed(is24Hour),

    generateNumericalId: nextNotificationId,
    generateUUID: () => crypto.randomUUID(),
    getIntl: ({ intl }) => createIntl(intl),
    logEvent,
    logError,
    authSuccessProcessor,
  };
};
