import { validate } from 'email-validator';
import { plainPhoneNumber } from './phoneNumbers';

/** Validators of form fields. A field without a value passes none of them. */
type Value = string | null | undefined;

export const isNotBlank = (text: Value) => /\S/.test(text ?? '');

export const isValidEmail = (text: Value) => validate(text?.trim() ?? '');

export const hasNoDigits = (text: Value) => isNotBlank(text) && !/\d/.test(text ?? '');

/** 6 to 13 digits, zeros in front not counted. */
export const isValidPhoneNumber = (text: Value) => /^\+?0*[1-9]\d{5,12}$/.test(plainPhoneNumber(text));
