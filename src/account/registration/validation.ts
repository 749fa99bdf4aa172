import { DateTime } from 'luxon';
import type { RegistrationValues } from '~/core/actions/registration';
import { messages } from '~/messages/messages';
import type { FormErrors } from '~/widgets/forms/fieldErrors';
import { requireFields } from '~/widgets/forms/requireFields';
import { emailError, newPasswordError, uncreativePasswordError } from '../credentialErrors';

const LEAST_AGE = 13;

type Values = Partial<RegistrationValues>;
type Errors = FormErrors<RegistrationValues>;

const requireIdentity = requireFields<RegistrationValues>({
  firstName: messages.firstNameValidation,
  lastName: messages.lastNameValidation,
  month: messages.birthMonthValidation,
  day: messages.birthDateValidation,
  year: messages.birthYearValidation,
});

const requireCabin = requireFields<RegistrationValues>({ cabinNumber: messages.stateroomValidation });

/** An incomplete or impossible date gives false, and is left to the server to reject. */
const isTooYoung = ({ year, month, day }: Values) =>
  DateTime.fromISO(`${year}-${month}-${day}`, { zone: 'utc' }) > DateTime.utc().minus({ years: LEAST_AGE });

interface AccountStepRules {
  onboard: boolean;
  /** A scanned keycard tells who the guest is, so the step has no fields for the name and the date of birth. */
  isKnown: boolean;
  /** A passkey may take the place of the password. */
  acceptsPasskey: boolean;
}

/** Validates the first step. redux-form ignores the errors of fields that are not rendered. */
export const validateRegistrationAccountStep = (
  values: Values,
  { onboard, isKnown, acceptsPasskey }: AccountStepRules,
): Errors => {
  const { username, password, ownIdData } = values;
  const doesWithoutPassword = acceptsPasskey && Boolean(ownIdData) && !password;
  return {
    ...requireIdentity(values),
    ...(onboard && requireCabin(values)),
    username: emailError(username),
    password: doesWithoutPassword ? undefined : newPasswordError(password),
    // A date that was entered before the scan may belong to another guest, and can no longer be corrected.
    _error: !isKnown && isTooYoung(values) ? messages.ageUnauth : uncreativePasswordError(password),
  };
};

const requireAnswers = requireFields<RegistrationValues>({
  countryCode: messages.countryValidation,
  postalCode: messages.postalCodeValidation,
  secretQuestionCode: messages.selectSecurityQuestion,
  secretAnswer: messages.answerValidation,
  secretQuestion2Code: messages.selectSecurityQuestion,
  secretAnswer2: messages.answerValidation,
});

const comparable = (answer = '') => answer.trim().toLowerCase();

export const validateRegistrationFinalStep = (values: Values): Errors => {
  const answer = comparable(values.secretAnswer);
  return {
    ...requireAnswers(values),
    termsOfUse: values.termsOfUse ? undefined : messages.termsOfUseValidation,
    _error: answer && answer === comparable(values.secretAnswer2) ? messages.answersCannotMatch : undefined,
  };
};
