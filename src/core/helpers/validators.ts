import { validate } from 'email-validator';
import { DateTime } from 'luxon';

/** Validators of form fields. A field without a value passes none of them. */
type Value = string | null | undefined;

export const isNotBlank = (text: Value) => /\S/.test(text ?? '');

export const isValidEmail = (text: Value) => validate(text ?? '');

/**
 * Names in any script, with accents, apostrophes and full stops. Blanks and dashes may stand before and between
 * words; one at the end is left over from an unfinished name.
 */
const NAME = /^[\s-]*[\p{L}\p{M}\d[\\\]^_`'’.]+(?:[\s-]+[\p{L}\p{M}\d[\\\]^_`'’.]+)*$/u;
export const isValidNameText = (text: Value) => NAME.test(text ?? '');

export const isDigitsOnly = (text: Value) => /^\d+$/.test(text ?? '');

export const hasNoDigits = (text: Value) => isNotBlank(text) && !/\d/.test(text ?? '');

export const isAlphanumeric = (text: Value) => /^[a-z\d]+$/i.test(text ?? '');

/** 6 to 13 digits, zeros in front not counted. */
export const isValidPhoneNumber = (value: Value | number) =>
  /^\s*\+?0*[1-9]\d{5,12}\s*$/.test(String(value ?? ''));

const startOfToday = () => DateTime.local().startOf('day');

export const isAfterToday = (isoDate: Value) => DateTime.fromISO(isoDate ?? '') > startOfToday();
export const isBeforeToday = (isoDate: Value) => DateTime.fromISO(isoDate ?? '') < startOfToday();
