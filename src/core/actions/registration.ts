import type { SecretQuestion } from '~/state/types/app';
import type { FormName } from '../constants/forms';
import { defineAction, withError } from './define';
import { ACTION_TYPES } from './types';

/**
 * What the guest has entered. Name, date of birth, country and postal code are asked only of guests who have
 * not scanned a keycard.
 */
export interface RegistrationValues {
  username: string;
  password?: string;
  /** What the passkey provider gave in place of a password. */
  ownIdData?: unknown;
  firstName?: string;
  lastName?: string;
  month?: string;
  day?: string;
  year?: string;
  cabinNumber?: string;
  countryCode?: string;
  postalCode?: string;
  secretQuestionCode?: string | number;
  secretAnswer?: string;
  secretQuestion2Code?: string | number;
  secretAnswer2?: string;
  marketingOptIn?: boolean;
  termsOfUse?: boolean;
}

const withForm = (form: FormName, values: RegistrationValues) => ({ form, values });

export const registerUserAction = defineAction(ACTION_TYPES.REGISTER_USER, withForm);
/** Registers and signs in, also with a passkey. */
export const registerUserMultiAuthAction = defineAction(ACTION_TYPES.REGISTER_USER_MULTI_AUTH, withForm);
export const registerUserSuccess = defineAction(ACTION_TYPES.REGISTER_USER_SUCCESS, (isOwnId = false) => ({
  isOwnId,
}));
export const registerUserError = defineAction(ACTION_TYPES.REGISTER_USER_ERROR, withError);

export const getSecretQuestions = defineAction(ACTION_TYPES.GET_SECRET_QUESTIONS);
export const updateSecretQuestions = defineAction(
  ACTION_TYPES.UPDATE_SECRET_QUESTIONS,
  (questions: readonly SecretQuestion[]) => ({ questions }),
);

/** Asks for the guest to whom a scanned keycard belongs. */
export const keycardScan = defineAction(ACTION_TYPES.KEYCARD_SCAN, (code: string) => ({ code }));
export const saveFidelioId = defineAction(ACTION_TYPES.SAVE_FIDELIO_ID, (fidelioId: string | null) => ({
  fidelioId,
}));
