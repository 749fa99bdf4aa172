/**
 * Builds durations up from milliseconds, so that 15 * MINUTE gives 900,000. SEVENTY_TWO_HOURS_SEC
 * is divided by SECOND to get back to seconds, 259,200; used as milliseconds it would last barely
 * four minutes. The unit strings at the end also make up the TimeUnit type.
 */
const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;

/** Named durations, in milliseconds unless the name says seconds. */
export const TIME_CONSTANTS = {
  ZERO: 0,
  ONE_SECOND_MS: SECOND,
  TWO_SECONDS_MS: 2 * SECOND,
  FIVE_SECONDS_MS: 5 * SECOND,
  THIRTY_SECONDS_MS: 30 * SECOND,
  ONE_MINUTE_MS: MINUTE,
  TWO_MINUTES_MS: 2 * MINUTE,
  FIVE_MINUTES_MS: 5 * MINUTE,
  FIFTEEN_MINUTES_MS: 15 * MINUTE,
  THIRTY_MINUTES_MS: 30 * MINUTE,
  ONE_HOUR_MS: HOUR,
  SEVENTY_TWO_HOURS_SEC: (72 * HOUR) / SECOND,
} as const;

/** The names of Luxon's duration units. */
export const TIME_UNIT_DAYS = 'days';
export const TIME_UNIT_HOURS = 'hours';
export const TIME_UNIT_MINUTES = 'minutes';
export const TIME_UNIT_SECONDS = 'seconds';
export type TimeUnit =
  typeof TIME_UNIT_DAYS | typeof TIME_UNIT_HOURS | typeof TIME_UNIT_MINUTES | typeof TIME_UNIT_SECONDS;
