import { Settings } from 'luxon';

/**
 * Makes Luxon write and read patterns in English on every phone, as the servers do. Without a locale of its own, it
 * would take over the phone's digits and calendar, and would create a date formatter, which delays the first screen.
 */
export const setDateLocale = () => {
  Settings.defaultLocale = 'en-US';
};
