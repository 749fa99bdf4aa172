import { DateTime } from 'luxon';
import { applyNotificationChanges } from '~/core/phone/localNotifications';
import { type AppNotification, inMinutes } from '~/messaging/notifications/records';

/** Gives a notification an id and a trigger of its own. The id is the time in milliseconds. */
export const asTestNotification = (
  content: Omit<AppNotification, 'id'>,
  minutes: number,
): AppNotification => ({
  ...content,
  id: Date.now(),
  data: { ...content.data, notifyTime: DateTime.local().plus({ minutes }).toISO() },
  trigger: inMinutes(minutes),
});

/** Rejects unless the phone holds the notification afterwards: without plugin or permission it holds none. */
export const scheduleOrFail = async (notification: AppNotification): Promise<void> => {
  const held = await applyNotificationChanges([], [notification], []);
  if (!held.some(({ id }) => id === notification.id))
    throw new Error('The phone has not taken the notification');
};
