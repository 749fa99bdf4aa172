import { logNotifications } from '../log';
import type { LocalNotification } from './bridge';
import { plugin } from './device';

/** Holds for every notification, whatever its sender says. */
export const LOCAL_NOTIFICATION_DEFAULTS: LocalNotification = { foreground: true };

const notificationsPlugin = () => plugin('localNotifications');

/** The phone keeps notifications over a restart, so their ids are learned from its list. */
let highestId = 0;
const noteIds = (notifications: readonly LocalNotification[]) => {
  highestId = Math.max(highestId, ...notifications.map(({ id }) => Number(id) || 0));
};

/** Above the id of every notification that the phone holds: scheduling a taken id replaces its notification. */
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

/** All that the phone holds for the app, with their data as JSON text. Empty without permission. */
export const getScheduledNotifications = async (): Promise<readonly LocalNotification[]> => {
  if (!(await mayNotify())) return [];
  const all = await new Promise<readonly LocalNotification[]>(resolve =>
    notificationsPlugin()?.getAll(resolve),
  );
  noteIds(all);
  return all;
};

export const scheduleLocalNotification = (notification: LocalNotification): void => {
  logNotifications('scheduling notification', notification);
  noteIds([notification]);
  notificationsPlugin()?.schedule({ ...notification, ...LOCAL_NOTIFICATION_DEFAULTS });
};

export const cancelLocalNotification = (id: number): void => {
  logNotifications('cancelling notification', id);
  notificationsPlugin()?.cancel(id);
};

export const cancelAllLocalNotifications = (): void => {
  logNotifications('cancelling all notifications');
  notificationsPlugin()?.cancelAll();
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
