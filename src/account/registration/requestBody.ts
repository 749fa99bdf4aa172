import type { RegistrationValues } from '~/core/actions/registration';
import { FLEET_CODE } from '~/settings';
import { registrationFidelioId, secretQuestions } from '~/state/accountForms';
import type { RootState } from '~/state/types/root';

/** An account goes by its e-mail address in small letters. */
export const userNameOf = ({ username }: RegistrationValues) => username.trim().toLowerCase();

/** What the server is told about the new guest. A keycard scanned before stands in for name and birth date. */
export const registrationBody = (values: RegistrationValues, state: RootState) => {
  const fidelioId = registrationFidelioId(state);
  // What was entered before the scan may be about somebody else.
  const guest: Partial<RegistrationValues> = fidelioId ? {} : values;
  const { year, month, day } = guest;
  // A drop-down may give the number of a question as text.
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

/** A passkey takes the place of the password. */
export const multiAuthBody = (values: RegistrationValues, state: RootState) => {
  const { password, ...body } = registrationBody(values, state);
  return values.ownIdData ? { ...body, ownIdData: values.ownIdData } : { ...body, password };
};
