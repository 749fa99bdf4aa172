import { DateTime } from 'luxon';
import { TIME_CONSTANTS, type TimeUnit } from '../constants/time';

/** Parses a compact server date, such as "20240131", in UTC. */
export const parseDateUtc = (text: string, format = 'yyyyMMdd'): DateTime =>
  DateTime.fromFormat(text, format, { zone: 'utc' });

/** Parses an ISO string. One without an offset counts as UTC. */
export const parseIsoUtc = (text: string): DateTime => DateTime.fromISO(text, { zone: 'utc' });

export const toDateTime = (value: DateTime | string): DateTime =>
  DateTime.isDateTime(value) ? value : parseIsoUtc(value);

/** Formats a time as "9:30 AM" in its own zone. A missing or invalid time gives an empty string. */
export const formatTime = (moment: DateTime | null | undefined): string =>
  formatDate(moment, DateTime.TIME_SIMPLE);

/** Whether two date-times fall on the same calendar day. It is false when one is missing. */
export const isSameDay = (first: DateTime | null | undefined, second: DateTime | null | undefined): boolean =>
  Boolean(first && second && first.hasSame(second, 'day'));

/** The excursion desk enters 00:07 for a tour that guests begin when they like. */
export const isAtLeisure = ({ hour, minute }: DateTime) => hour === 0 && minute === 7;

/** The phone's clock in whole minutes. The ship's clock ticks with it. */
export const phoneMinute = () => Math.floor(Date.now() / TIME_CONSTANTS.ONE_MINUTE_MS);

/** The time since a minute of the phone's clock, in milliseconds. It is 0 if that clock has been set back since. */
export const timeSinceMinute = (minute = phoneMinute()) =>
  Math.max(0, phoneMinute() - minute) * TIME_CONSTANTS.ONE_MINUTE_MS;

/** The year, month and day of an ISO string in the phone's zone. An invalid date gives an empty array. */
export const isoDateParts = (text: string): string[] => DateTime.fromISO(text).toISODate()?.split('-') ?? [];

/**
 * The time left until a date, by the phone's clock and in whole units: `{ hours: 1, minutes: 30 }`. Past dates give
 * negative numbers, and an invalid date gives an empty record.
 */
export const getCountdown = (isoDate: string, units: readonly TimeUnit[]) => {
  const left = DateTime.fromISO(isoDate)
    .diffNow([...units])
    .toObject();
  const whole = Object.entries(left).map(([unit, amount]) => [unit, Math.floor(amount)]);
  return Object.fromEntries(whole) as Partial<Record<TimeUnit, number>>;
};

let phoneLocale: string | undefined;

/** The phone's language, with its digits and calendar. Looking it up is slow, so this waits until a text needs it. */
const getPhoneLocale = () => {
  phoneLocale ??= new Intl.DateTimeFormat().resolvedOptions().locale;
  return phoneLocale;
};

/**
 * Formats a date-time, or an ISO or compact date of the servers, without shifting it; an unreadable one gives the empty
 * string. A pattern gives English on every phone, and Luxon's formats follow the phone's language.
 */
export const formatDate = (
  value: DateTime | string | null | undefined,
  format: string | Intl.DateTimeFormatOptions = 'MMM d, yyyy',
): string => {
  const date = toDateTime(value ?? '');
  if (!date.isValid) return '';
  return typeof format === 'string'
    ? date.toFormat(format)
    : date.toLocaleString(format, { locale: getPhoneLocale() });
};

export const fullDate = (date?: DateTime | string) => formatDate(date, DateTime.DATE_FULL);
export const mediumDate = (date?: DateTime | string) => formatDate(date, DateTime.DATE_MED);
export const monthAndDay = (iso?: string) => formatDate(iso, { month: 'long', day: 'numeric' });
export const simpleTime = (iso?: string) => formatDate(iso, DateTime.TIME_SIMPLE);
