import { getPasswordErrors } from '~/core/helpers/password';
import { isValidEmail } from '~/core/helpers/validators';
import { messages } from '~/messages/messages';
import type { FieldError } from '~/widgets/forms/fieldErrors';

export const emailError = (email: string | undefined): FieldError | undefined => {
  if (!email) return messages.emailValidation;
  return isValidEmail(email) ? undefined : messages.incorrectEmail;
};

/** Says that the password is missing, or lists the rules that it breaks. */
export const newPasswordError = (password: string | undefined): FieldError | undefined => {
  if (!password) return messages.passwordValidation;
  const broken = getPasswordErrors(password);
  return broken.length > 0 ? broken : undefined;
};

/** The requirements list beside the field omits this rule, so it is shown as a form error. */
export const uncreativePasswordError = (password: string | undefined): FieldError | undefined =>
  password && getPasswordErrors(password).join() === 'not' ? messages.moreCreativePassword : undefined;
