/*
 * Builds the flat actions of a feedback submission, where only the submit carries data: a shallow
 * copy of the form's values beside `type`.
 */
import { defineAction } from './define';
import { ACTION_TYPES } from './types';

export const feedbackSubmit = defineAction(
  ACTION_TYPES.FEEDBACK_SUBMIT,
  (values: { feedback: string; name: string; suite: string; contactUser: boolean }) => ({ ...values }),
);
export const feedbackSubmitSuccess = defineAction(ACTION_TYPES.FEEDBACK_SUBMIT_SUCCESS);
export const feedbackSubmitFailure = defineAction(ACTION_TYPES.FEEDBACK_SUBMIT_FAILURE);
export const resetFeedbackStatus = defineAction(ACTION_TYPES.FEEDBACK_RESET);
