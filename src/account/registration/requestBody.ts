import type { RegistrationValues } from '~/core/actions/registration';
import { FLEET_CODE } from '~/settings';
import { registrationFidelioId, secretQuestions } from '~/state/account/accountForms';
import type { RootState } from '~/state/types/root';

/** The user name is the e-mail address, trimmed and in lower case. */
export const userNameOf = ({ username }: RegistrationValues) => username.trim().toLowerCase();

/**
 * Builds the registration request's body. The guest id from a scanned keycard replaces name and date of
 * birth.
 */
export const registrationBody = (values: RegistrationValues, state: RootState) => {
  const fidelioId = registrationFidelioId(state);
  // Values entered before the scan may belong to another guest.
  const guest: Partial<RegistrationValues> = fidelioId ? {} : values;
  const { year, month, day } = guest;
  // A select gives the question's id as a string.
  const questionOf = (code: string | number | undefined) =>
    secretQuestions(state)?.find(({ questionId }) => String(questionId) === String(code))?.question;

  return {
    acceptedTerms: values.termsOfUse,
    birthDate: year && month && day ? year + month + day : null,
    cabinNumber: values.cabinNumber,
    countryCode: guest.countryCode?.toUpperCase(),
    fidelioId,
    firstName: guest.firstName,
    lastName: guest.lastName,
    marketingOptOut: !values.marketingOptIn,
    password: values.password,
    postalCode: guest.postalCode,
    secretQuestion: questionOf(values.secretQuestionCode),
    secretQuestionCode: values.secretQuestionCode,
    secretAnswer: values.secretAnswer,
    secretQuestion2: questionOf(values.secretQuestion2Code),
    secretQuestion2Code: values.secretQuestion2Code,
    secretAnswer2: values.secretAnswer2,
    userName: userNameOf(values),
    type: 'MOBILE',
    brand: FLEET_CODE,
  };
};

/** Builds the body for a server that accepts a passkey in place of the password. */
export const multiAuthBody = (values: RegistrationValues, state: RootState) => {
  const { password, ...body } = registrationBody(values, state);
  return values.ownIdData ? { ...body, ownIdData: values.ownIdData } : { ...body, password };
};
