import { plugin } from './device';

/** Push notifications count as enabled unless the phone says otherwise. */
export const arePushNotificationsEnabled = (): Promise<boolean> =>
  new Promise(resolve => {
    const permission = plugin('pushPermission');
    if (permission) permission.isRemoteNotificationsEnabled(resolve, () => resolve(true));
    else resolve(true);
  });
