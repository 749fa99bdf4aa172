import { DateTime } from 'luxon';

/** Formats a moment in its own zone. An absent or invalid one gives an empty string. */
export const formatMoment = (
  moment: DateTime | null | undefined,
  format: Intl.DateTimeFormatOptions = DateTime.DATETIME_MED,
): string => (moment?.isValid ? moment.toLocaleString(format) : '');
