import { createAction } from '@reduxjs/toolkit';

/** The survey kit is the phone's plugin that shows the surveys about excursions. */
export const surveyKitActions = {
  initializeMedallia: createAction('medallia/initialize'),
  initializeMedalliaSuccess: createAction('medallia/initializeMedalliaSuccess', (success: unknown) => ({
    payload: { success },
  })),
  initializeMedalliaFailure: createAction('medallia/initializeMedalliaFailure', (error: unknown) => ({
    payload: { error },
  })),
  /** Takes one of the kit's log level names. */
  setLogLevel: createAction<string>('medallia/setLogLevel'),
};
