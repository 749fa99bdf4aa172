/** The field checks that only check-in needs. A field without a value passes none of them. */
import { DateTime } from 'luxon';

type Value = string | null | undefined;

/**
 * Names in any script, with accents, apostrophes and full stops. Blanks and dashes may stand before and between
 * words; a dash at the end is left over from an unfinished name.
 */
const NAME = /^[\s-]*[\p{L}\p{M}\d[\\\]^_`'’.]+(?:[\s-]+[\p{L}\p{M}\d[\\\]^_`'’.]+)*\s*$/u;
export const isValidNameText = (text: Value) => NAME.test(text ?? '');

export const isDigitsOnly = (text: Value) => /^\d+$/.test(text ?? '');

export const isAlphanumeric = (text: Value) => /^[a-z\d]+$/i.test(text ?? '');

const startOfToday = () => DateTime.local().startOf('day');

export const isAfterToday = (isoDate: Value) => DateTime.fromISO(isoDate ?? '') > startOfToday();
export const isBeforeToday = (isoDate: Value) => DateTime.fromISO(isoDate ?? '') < startOfToday();
