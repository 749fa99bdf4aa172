import { mirror } from './mirror';

/** Pages of the phone's settings that the app can open. */
export const NATIVE_SETTINGS_KEYS = mirror('AIRPLANE_MODE', 'NOTIFICATION_ID', 'SETTINGS', 'WIFI');
export type NativeSettingsKey = keyof typeof NATIVE_SETTINGS_KEYS;

/** The names that the platforms give them. */
export const NATIVE_SETTINGS_PAGES = {
  android: {
    AIRPLANE_MODE: 'airplane_mode',
    NOTIFICATION_ID: 'notification_id',
    SETTINGS: 'settings',
    WIFI: 'wifi',
  },
  ios: {
    AIRPLANE_MODE: 'airplane_mode',
    NOTIFICATION_ID: 'notification_id',
    SETTINGS: 'application_details',
    WIFI: 'wifi',
  },
} as const;
