import { parseIsoUtc } from '~/core/helpers/dates';

/** A date input's day as the server takes it. */
export const toUtcMidnight = (day: string | undefined) => day && `${day}T00:00:00.000Z`;

/** A stored day as a date input takes it, the same in every time zone. */
export const toInputDay = (stored: string | undefined) => parseIsoUtc(stored ?? '').toISODate() ?? '';

/** Without a limit, a date input takes years of six digits. */
export const LAST_INPUT_DAY = '9999-12-31';
