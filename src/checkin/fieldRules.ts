import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import type { FormErrors } from '~/widgets/forms/fieldErrors';

/** A field, whether it breaks the rule, and the error message for it. */
export type FieldRule<Values> = readonly [field: keyof Values, isBroken: boolean, message: Message];

/** The errors of a form. When a field breaks several rules, the last one gives the message. */
export const errorsOf = <Values>(rules: readonly FieldRule<Values>[]) =>
  Object.fromEntries(
    rules.filter(([, isBroken]) => isBroken).map(([field, , message]) => [field, message]),
  ) as FormErrors<Values>;

export const maxLength = <Values>(
  field: keyof Values,
  value: string | undefined,
  limit: number,
): FieldRule<Values> => [field, (value ?? '').trim().length > limit, messages.inputTooLong];
