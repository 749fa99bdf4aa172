import type { ReactElement } from 'react';
import type { PasswordRule } from '~/core/helpers/password';
import type { Message } from '~/messages/types';

/** A field's error: a message, or the rules that a new password breaks. */
export type FieldError = Message | string | ReactElement | readonly PasswordRule[];

/** What a form's validation returns: errors by field, and under `_error` that of the form or list as a whole. */
export type FormErrors<Values> = {
  [Name in keyof Values]?: FieldError | { _error: FieldError } | FormErrors<Values[Name]>;
} & { _error?: FieldError };
