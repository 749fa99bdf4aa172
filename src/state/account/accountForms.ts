/*
 * Selectors for the forms that a guest fills in around an account: password recovery, read through
 * `forgotPassword`, and registration. Each passes on undefined while its part of the state is
 * missing, except the two that give a boolean or a list.
 */
import { FORM_NAMES } from '~/core/constants/forms';
import { app } from '../app';
import { createSelector } from '../createSelector';
import { NO_ITEMS } from '../empty';
import type { RootState } from '../types/root';

export const forgotPassword = (state: RootState) => app(state)?.forgotPassword;
export const userSecurityQuestions = (state: RootState) => forgotPassword(state)?.userSecurityQuestions;
export const userEmail = (state: RootState) => forgotPassword(state)?.email;
/** The index of the question that is being asked. */
export const currentQuestion = (state: RootState) => forgotPassword(state)?.currentQuestion;

export const secretQuestions = (state: RootState) => app(state)?.registration?.secretQuestions;
export const registrationFidelioId = (state: RootState) => app(state)?.registration?.fidelioId;
/** Whether a guest has begun to fill in the registration. */
export const hasBegunRegistration = (state: RootState) =>
  Boolean(state.form?.[FORM_NAMES.REGISTRATION]?.values?.username);

/**
 * Options for a select field, empty until the questions are stored. Mapping builds a new array,
 * hence `createSelector` here and plain functions above.
 */
export const secretQuestionOptions = createSelector([secretQuestions], questions =>
  (questions ?? NO_ITEMS).map(({ question, questionId }) => ({ label: question, value: questionId })),
);
