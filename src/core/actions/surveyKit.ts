import { createAction } from '@reduxjs/toolkit';

/** The survey kit of the phone, which shows the surveys about excursions. */
export const surveyKitActions = {
  initializeMedallia: createAction('medallia/initialize'),
  initializeMedalliaSuccess: createAction('medallia/initializeMedalliaSuccess', (success: unknown) => ({
    payload: { success },
  })),
  initializeMedalliaFailure: createAction('medallia/initializeMedalliaFailure', (error: unknown) => ({
    payload: { error },
  })),
  /** One of the kit's own names. */
  setLogLevel: createAction<string>('medallia/setLogLevel'),
};
