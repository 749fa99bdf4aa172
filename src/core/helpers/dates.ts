import { DateTime } from 'luxon';

/** Reads a compact date of the servers, such as "20240131", as a moment in UTC. */
export const parseDateUtc = (text: string, format = 'yyyyMMdd'): DateTime =>
  DateTime.fromFormat(text, format, { zone: 'utc' });

/** Reads an ISO text; one without an offset counts as UTC. */
export const parseIsoUtc = (text: string): DateTime => DateTime.fromISO(text, { zone: 'utc' });

export const toDateTime = (value: DateTime | string): DateTime =>
  DateTime.isDateTime(value) ? value : parseIsoUtc(value);

/** Reads whatever the servers send for a moment: an ISO text with a time, or milliseconds since the epoch. */
export const toDateTimeUtc = (value: DateTime | number | string): DateTime => {
  if (DateTime.isDateTime(value)) return value;
  if (typeof value === 'string' && value.includes('T')) return parseIsoUtc(value);
  const milliseconds = typeof value === 'number' ? value : Number.parseInt(value, 10);
  return Number.isNaN(milliseconds)
    ? DateTime.invalid('not a moment')
    : DateTime.fromMillis(milliseconds, { zone: 'utc' });
};

/** Whether two moments fall on one day of the calendar; false when one is missing. */
export const isSameDay = (first: DateTime | null | undefined, second: DateTime | null | undefined): boolean =>
  Boolean(first && second && first.hasSame(second, 'day'));

/** Year, month and day of an ISO text by the phone's zone, or nothing when it is no date. */
export const isoDateParts = (text: string): string[] => DateTime.fromISO(text).toISODate()?.split('-') ?? [];
