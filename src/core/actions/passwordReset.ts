import { createAction } from '@reduxjs/toolkit';
import type { SecurityQuestion } from '~/state/types/app';
import type { FormName } from '../constants/forms';
import { defineAction } from './define';
import { ACTION_TYPES } from './types';

/** The e-mail step is submitted; the two below hand the same address to the flow that the fleet uses. */
export const verifyAccountEmail = createAction<string>('forgotpassword/verifyAccountEmail');
export const verifyAccountEmailNormal = createAction<string>('forgotpassword/verifyAccountEmail/normal');
export const verifyAccountEmailJex = createAction<string>('forgotpassword/verifyAccountEmail/jex');

export const getEmail = defineAction(ACTION_TYPES.GET_EMAIL);
export const saveEmail = defineAction(ACTION_TYPES.SAVE_EMAIL, (email: string) => ({ email }));
/** 0 resets by e-mail and 1 by security questions. The form may hold the index as a string. */
export const chooseResetOptions = defineAction(
  ACTION_TYPES.CHOOSE_RESET_OPTIONS,
  (valueIndex: number | string) => ({ valueIndex }),
);

export const populateSecurityQuestions = defineAction(
  ACTION_TYPES.POPULATE_SECURITY_QUESTIONS,
  (questions: readonly SecurityQuestion[]) => ({ questions }),
);
export const updateCurrentQuestion = defineAction(ACTION_TYPES.UPDATE_CURRENT_QUESTION);
export const clearCurrentQuestion = defineAction(ACTION_TYPES.CLEAR_CURRENT_QUESTION);
export const sendAnswer = defineAction(
  ACTION_TYPES.SEND_ANSWER,
  (answer: string, code: string, email: string) => ({ answer, code, email }),
);

export interface PasswordResetInfo {
  email: string;
  /** The form that shows a failure. */
  form: FormName;
  newPassword: string;
  resetCode: string;
}

export const resetNewPassword = defineAction(
  ACTION_TYPES.RESET_NEW_PASSWORD,
  (resetPasswordInfo: PasswordResetInfo) => ({ resetPasswordInfo }),
);
