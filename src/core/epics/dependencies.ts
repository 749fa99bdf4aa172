import { defer, map, type Observable } from 'rxjs';
import { createIntl } from '~/messages/format';
import type { RootState } from '~/state/types/root';
import { logError, logEvent } from '../analytics/report';
import { getNetworkApi } from '../api/networkApi';
import type { RequestOptions } from '../api/types';
import { logEpic } from '../log';
import type { LocalNotification } from '../phone/bridge';
import { plugin } from '../phone/device';
import * as keychain from '../phone/keychain';
import {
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
import type { EpicDependencies, Formatter, SendRequest } from './types';

/** What lies above `core/` and is handed in. */
export interface FeatureDependencies {
  /** Brings the reminders on the phone in line with the guest's schedule, and gives what the phone then holds. */
  updateScheduledNotifications(state: RootState, formatter: Formatter): Promise<readonly LocalNotification[]>;
}

/** Sends nothing before somebody subscribes. */
const streamed =
  <Arguments extends unknown[], Answer>(ask: (...given: Arguments) => Promise<Answer>) =>
  (...given: Arguments): Observable<Answer> =>
    defer(() => ask(...given));

type JsonOperation =
  'getJson' | 'postJson' | 'putJson' | 'deleteJson' | 'fetchJsonAem' | 'fetchJsonAemGet' | 'getContentJson';

const request =
  (operation: JsonOperation): SendRequest =>
  <Reply>(...[path, options]: Parameters<SendRequest>) =>
    defer(() => getNetworkApi()[operation]<Reply>(path, options) as Promise<Reply>);

const contentUrl = (path: string) => getNetworkApi().getContentURL(path);

/** Asked without the token and whatever else the client adds. */
const findFile = async (path: string): Promise<string | null> => {
  const fileUrl = await contentUrl(path);
  const headers = { 'x-mobile-app': 'ship' };
  const { ok } = await fetch(fileUrl, { method: 'HEAD', cache: 'no-store', headers });
  return ok ? fileUrl : null;
};

const verifiedContentUrl = async (path: string): Promise<string | null> => {
  const fileUrl = await findFile(path).catch(() => null);
  if (!fileUrl) logEpic('Get menu failed at', path);
  return fileUrl;
};

const is24Hour = (): Promise<boolean> => {
  const clockSetting = plugin('clockSetting');
  return clockSetting
    ? new Promise((resolve, reject) => clockSetting.is24Hour(resolve, reject))
    : Promise.resolve(false);
};

/** Everything that epics are given. Call it when the phone's plugins can be called. */
export const createEpicDependencies = (features: FeatureDependencies): EpicDependencies => {
  // From the list the phone learns which notification ids are taken.
  getScheduledNotifications();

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
    getContentURL: (key, path) => defer(() => contentUrl(path)).pipe(map(fileUrl => ({ key, fileUrl }))),
    getVerifiedContentURL: (key, path) =>
      defer(() => verifiedContentUrl(path)).pipe(map(fileUrl => ({ key, fileUrl }))),
    anchorSearch,
    openSocket: address => new WebSocket(address),

    scheduleLocalNotification,
    cancelLocalNotification,
    cancelAllLocalNotifications,
    clearLocalNotification,
    clearAllLocalNotifications,
    getScheduledNotifications: streamed(getScheduledNotifications),
    updateScheduledNotifications: streamed(features.updateScheduledNotifications),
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
