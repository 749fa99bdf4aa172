/*
 * Renders the tools with which a tester reads, schedules and repeats the phone's local
 * notifications. The phone's own schedule is the source: it is read into local state through
 * useOnOpen, on request and after a notification has been scheduled, and the first table shows
 * that copy. Both tables and the builder pass a finished notification to the same handler, which
 * schedules it, reads the schedule again and reports the outcome in a toast.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { addNotificationDestination } from '~/core/actions/notifications';
import { openErrorToast, openSuccessToast } from '~/core/actions/toasts';
import { NATIVE_SETTINGS_KEYS } from '~/core/constants/nativeSettings';
import { logNotifications } from '~/core/log';
import { getScheduledNotifications } from '~/core/phone/localNotifications';
import { openNativeSettings } from '~/core/phone/nativeSettings';
import { type AppNotification, parseNotificationData } from '~/messaging/notifications/records';
import { useOnOpen } from '~/widgets/hooks/useOnOpen';
import { Divider } from '~/widgets/layout/Divider';
import { ToolButton } from '../../ToolButton';
import { Heading } from '../layout';
import { SchedulableNotificationsTable } from './SchedulableNotificationsTable';
import { ScheduledNotificationsTable } from './ScheduledNotificationsTable';
import { TestNotificationBuilderButton } from './TestNotificationBuilderButton';
import { scheduleOrFail } from './testNotifications';

export const NotificationsTestHooks = () => {
  const dispatch = useDispatch();
  const [notifications, setNotifications] = useState<readonly AppNotification[]>([]);

  const readNotifications = async () => {
    logNotifications('start getting Notifications');
    const raw = await getScheduledNotifications();
    logNotifications('rawScheduledNotifications', raw);
    const parsed = parseNotificationData(raw);
    logNotifications('existing schedule', parsed);
    setNotifications(parsed);
  };

  // A failed read is caught and logged here, so the table keeps its earlier rows.
  // scheduleNotification awaits readNotifications itself, so there a failed read reaches its own
  // catch and the error toast.
  const syncNotifications = () =>
    readNotifications().catch(error => logNotifications('Reading notifications failed', error));
  useOnOpen(syncNotifications);

  const scheduleNotification = async (notification: AppNotification) => {
    logNotifications('Testing notification', notification);
    try {
      await scheduleOrFail(notification);
      // Reached only when scheduleOrFail has confirmed that the phone holds the notification. A
      // rejection in either step skips both dispatches below.
      await readNotifications();
      // The destination is stored under the same id that the phone holds for the notification.
      dispatch(addNotificationDestination(notification.id, notification.data.destination));
      dispatch(openSuccessToast(`Test Notification ${notification.id} scheduled`));
    } catch (error) {
      dispatch(openErrorToast('Scheduling test notification, see Notificaitons Log for details.'));
      logNotifications('Setting notification error:', error);
    }
  };

  return (
    <>
      <Heading>Settings</Heading>
      <ToolButton onClick={() => openNativeSettings(NATIVE_SETTINGS_KEYS.NOTIFICATION_ID)}>
        Open Notifications Settings
      </ToolButton>
      <ScheduledNotificationsTable
        notifications={notifications}
        onSync={syncNotifications}
        onSchedule={scheduleNotification}
      />
      <Divider />
      <SchedulableNotificationsTable onSchedule={scheduleNotification} />
      <Divider />
      <Heading>Notification Builder</Heading>
      <TestNotificationBuilderButton onSchedule={scheduleNotification}>
        Schedule Notification
      </TestNotificationBuilderButton>
    </>
  );
};
