import { DateTime } from 'luxon';
import { formatDate } from '~/core/helpers/dates';

/** Formats a moment in its own zone. An absent or invalid one gives an empty string. */
export const formatMoment = (
  moment: DateTime | null | undefined,
  format: Intl.DateTimeFormatOptions = DateTime.DATETIME_MED,
): string => formatDate(moment, format);
