import { createReducer } from '@reduxjs/toolkit';
import {
  clearCurrentQuestion,
  populateSecurityQuestions,
  saveEmail,
  updateCurrentQuestion,
} from '~/core/actions/passwordReset';
import type { AppState } from '~/state/types/app';

type ForgotPassword = AppState['forgotPassword'];

/**
 * Moves to the question at the index, but never past the last one. The index is -1 when there are no
 * questions.
 */
const atQuestion = (state: ForgotPassword, index: number): ForgotPassword => ({
  ...state,
  currentQuestion: Math.min(state.userSecurityQuestions.length - 1, index),
});

export const forgotPassword = createReducer<ForgotPassword>(
  { currentQuestion: -1, email: '', userSecurityQuestions: [] },
  builder =>
    builder
      .addCase(populateSecurityQuestions, (state, { questions }) =>
        atQuestion({ ...state, userSecurityQuestions: questions }, 0),
      )
      .addCase(saveEmail, (state, { email }) => ({ ...state, email }))
      .addCase(updateCurrentQuestion, state => atQuestion(state, state.currentQuestion + 1))
      .addCase(clearCurrentQuestion, state => atQuestion(state, 0)),
);
