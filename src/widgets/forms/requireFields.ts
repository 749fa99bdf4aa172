import { isNotBlank } from '~/core/helpers/validators';
import type { Message } from '~/messages/types';
import type { FormErrors } from './fieldErrors';

/** Creates a validator for required fields, with an error message for each. */
export const requireFields =
  <Values extends object>(texts: { readonly [Name in keyof Values]?: Message }) =>
  (values: Partial<Values>) => {
    const missing = Object.entries(texts).filter(
      ([name]) => !isNotBlank(values[name as keyof Values] as string),
    );
    return Object.fromEntries(missing) as FormErrors<Values>;
  };
