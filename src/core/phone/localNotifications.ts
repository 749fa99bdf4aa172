import { isRecord } from '../helpers/records';
import { logNotifications } from '../log';
import type { Done, LocalNotification } from './bridge';
import { plugin } from './device';

/** These options apply to every notification and override the caller's. */
export const LOCAL_NOTIFICATION_DEFAULTS: LocalNotification = { foreground: true };

const notificationsPlugin = () => plugin('localNotifications');

/** Plugins pass data as an object or as a JSON string. Anything unreadable gives an empty record. */
export const readNotificationData = (data: unknown): Readonly<Record<string, unknown>> => {
  try {
    const record: unknown = typeof data === 'string' ? JSON.parse(data) : data;
    return isRecord(record) ? record : {};
  } catch (error) {
    logNotifications('unreadable message', error);
    return {};
  }
};

/** The route or address that the data of a notification or of a push message names. */
export const destinationIn = (data: unknown): string | undefined => {
  const { destination } = readNotificationData(data);
  return typeof destination === 'string' ? destination : undefined;
};

let highestId = 0;

/** Marks ids as taken. The phone keeps notifications over a restart, so ids of earlier sessions count too. */
export const reserveNotificationIds = (ids: readonly unknown[]): void => {
  highestId = Math.max(highestId, ...ids.map(Number).filter(Number.isSafeInteger));
};

/**
 * Returns an id above that of every scheduled notification, because scheduling a taken id replaces its
 * notification.
 */
export const nextNotificationId = (): number => {
  highestId += 1;
  return highestId;
};

export const mayNotify = (): Promise<boolean> =>
  new Promise(resolve => {
    const notifications = notificationsPlugin();
    if (notifications) notifications.hasPermission(resolve);
    else resolve(false);
  });

/** The app's scheduled notifications, with their data as JSON strings. The list is empty without permission. */
export const getScheduledNotifications = async (): Promise<readonly LocalNotification[]> => {
  if (!(await mayNotify())) return [];
  const listed = await new Promise<readonly LocalNotification[]>(resolve =>
    notificationsPlugin()?.getAll(resolve),
  );
  const all = listed.filter((entry): boolean => isRecord(entry));
  reserveNotificationIds(all.map(({ id }) => id));
  return all;
};

export const scheduleLocalNotification = (notification: LocalNotification): void => {
  logNotifications('scheduling notification', notification);
  reserveNotificationIds([notification.id]);
  notificationsPlugin()?.schedule({ ...notification, ...LOCAL_NOTIFICATION_DEFAULTS });
};

export const cancelLocalNotification = (id: number): void => {
  logNotifications('cancelling notification', id);
  notificationsPlugin()?.cancel(id);
};

let cancelAllCount = 0;

export const cancelAllLocalNotifications = (): void => {
  cancelAllCount += 1;
  logNotifications('cancelling all notifications');
  notificationsPlugin()?.cancelAll();
};

/**
 * Applies three lists of changes, and returns the notifications that the phone holds afterwards. A sign-out cancels
 * all notifications, including changes that are still under way here.
 */
export const applyNotificationChanges = async (
  updates: readonly LocalNotification[],
  additions: readonly LocalNotification[],
  cancellations: readonly number[],
): Promise<readonly LocalNotification[]> => {
  logNotifications('applying changes', { updates, additions, cancellations });
  const notifications = notificationsPlugin();
  const countAtStart = cancelAllCount;
  if (!notifications || !(await mayNotify()) || cancelAllCount !== countAtStart) return [];

  const issue = (changes: readonly unknown[], send: (done: Done) => void) =>
    changes.length > 0 ? new Promise<void>(send) : undefined;
  await Promise.all([
    issue(updates, done => notifications.update(updates, done)),
    issue(additions, done => notifications.schedule(additions, done)),
    issue(cancellations, done => notifications.cancel(cancellations, done)),
  ]);
  if (cancelAllCount === countAtStart) return getScheduledNotifications();
  notifications.cancelAll();
  return [];
};

export const clearLocalNotification = (id: number): void => {
  logNotifications('clearing notification', id);
  notificationsPlugin()?.clear(id);
};

export const clearAllLocalNotifications = (): void => {
  logNotifications('clearing all notifications');
  notificationsPlugin()?.clearAll();
};

export const updateBadge = (count = 0): void => {
  logNotifications('updating badge to ', count);
  const badge = plugin('badge');
  if (count) badge?.set(count);
  else badge?.clear();
};
