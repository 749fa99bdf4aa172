import { Settings } from 'luxon';
import { logApp } from '~/core/log';

/** Tells Luxon the phone's locale. Its own lookup creates a date formatter, which delays the first screen. */
export const setDateLocale = () => {
  try {
    Settings.defaultLocale = new Intl.Locale(navigator.language).baseName;
  } catch (error) {
    logApp('The language of the phone is no valid locale', error);
  }
};
