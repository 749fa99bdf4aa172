import { DateTime } from 'luxon';
import { parseIsoUtc } from './dates';

/** Formats ISO text in UTC, where the ship's wall-clock times are held. Text that is no date gives none. */
const formatUtc =
  (format: Intl.DateTimeFormatOptions) =>
  (iso = '') => {
    const moment = parseIsoUtc(iso);
    return moment.isValid ? moment.toLocaleString(format) : '';
  };

export const fullDate = formatUtc(DateTime.DATE_FULL);
export const mediumDate = formatUtc(DateTime.DATE_MED);
export const monthAndDay = formatUtc({ month: 'long', day: 'numeric' });
export const simpleTime = formatUtc(DateTime.TIME_SIMPLE);
