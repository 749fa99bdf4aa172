import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { removeNotificationDestination } from '~/core/actions/notifications';
import { logNotifications } from '~/core/log';
import type { LocalNotification } from '~/core/phone/bridge';
import { plugin } from '~/core/phone/device';
import { destinationIn, mayNotify, readNotificationData } from '~/core/phone/localNotifications';
import { userNotifications } from '~/state/account/account';
import { useLinkHandler } from '~/widgets/hooks/useLinkHandler';

/** Opens the destination of a tapped local notification, push message or ship message. */
export const useNotificationTaps = () => {
  const dispatch = useDispatch();
  const openLink = useEffectEvent(useLinkHandler());
  const destinations = useSelector(userNotifications);

  const openLocal = useEffectEvent((notification: LocalNotification) => {
    logNotifications('notification clicked', notification);
    if (notification.data) openLink(destinationIn(notification.data), '/');
  });

  /** A tap that launched the app happened before the listeners existed, so it is read from `launchDetails`. */
  const followLaunch = useEffectEvent(() => {
    const launch = plugin('localNotifications')?.launchDetails;
    if (!launch) return;
    const destination = destinations?.[launch.id];
    logNotifications('app launched by notification', launch);
    logNotifications('userNotifications[launchDetails.id]', destination);
    if (!destination) return;
    dispatch(removeNotificationDestination(launch.id));
    openLink(destination);
  });

  useEffect(() => {
    // The guest may grant the permission later, so the handler does not depend on it.
    plugin('localNotifications')?.on('click', notification => openLocal(notification));
    mayNotify().then(isAllowed => isAllowed && followLaunch());
    plugin('shipMessages')?.onMessage(message => {
      logNotifications('message clicked', message);
      if (message.link) openLink(message.link, '/');
    });
  }, []);

  useEffect(() => {
    const openPush = ({ detail }: CustomEvent<string>) => {
      const destination = destinationIn(readNotificationData(detail).data);
      if (destination) openLink(destination, '/');
    };
    document.addEventListener('notificationTapped', openPush);
    return () => document.removeEventListener('notificationTapped', openPush);
  }, []);
};
