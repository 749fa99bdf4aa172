/*
 * Holds the outcome of the last feedback submit: success is true or false after an answer, and
 * absent initially and after a reset.
 */
import { createReducer } from '@reduxjs/toolkit';
import { feedbackSubmitFailure, feedbackSubmitSuccess, resetFeedbackStatus } from '~/core/actions/feedback';
import type { AppState } from '~/state/types/app';

export const feedback = createReducer<AppState['feedback']>({}, builder =>
  builder
    .addCase(resetFeedbackStatus, () => ({}))
    .addCase(feedbackSubmitSuccess, state => ({ ...state, success: true }))
    .addCase(feedbackSubmitFailure, state => ({ ...state, success: false })),
);
