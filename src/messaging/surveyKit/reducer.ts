/*
 * Records how the start of the survey kit ended, and the chosen log level. Success and failure
 * each clear the other's field, so a result and an error do not stand side by side, and a later
 * failure resets initialized.
 */
import { createReducer } from '@reduxjs/toolkit';
import { surveyKitActions } from '~/core/actions/surveyKit';
import type { SurveyKitState } from '~/state/types/cruise';

export const medallia = createReducer<SurveyKitState>({ initialized: false }, builder =>
  builder
    .addCase(surveyKitActions.initializeMedalliaSuccess, (state, { payload }) => ({
      ...state,
      initialized: true,
      success: payload.success,
      error: null,
    }))
    .addCase(surveyKitActions.initializeMedalliaFailure, (state, { payload }) => ({
      ...state,
      initialized: false,
      success: null,
      error: payload.error,
    }))
    .addCase(surveyKitActions.setLogLevel, (state, { payload }) => ({ ...state, logLevel: payload })),
);
