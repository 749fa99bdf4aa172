import { parseIsoUtc } from '~/core/helpers/dates';

/** Converts a date input's value to the server's format. */
export const toUtcMidnight = (day: string | undefined) => day && `${day}T00:00:00.000Z`;

/** Converts a stored date to a date input's value, independent of the time zone. */
export const toInputDay = (stored: string | undefined) => parseIsoUtc(stored ?? '').toISODate() ?? '';

/** Without a limit, a date input takes years of six digits. */
export const LAST_INPUT_DAY = '9999-12-31';
