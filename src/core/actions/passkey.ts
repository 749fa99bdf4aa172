import { createAction } from '@reduxjs/toolkit';

export const getPostLoginEnrollment = createAction('login/enrollment', (token: string) => ({
  payload: { token },
}));
export const postLoginEnrollmentSuccess = createAction<{ email?: string; token?: string }>(
  'postLoginEnrollment/postLoginEnrollmentSuccess',
);
export const postLoginEnrollmentFailure = createAction<unknown>(
  'postLoginEnrollment/postLoginEnrollmentFailure',
);

/** The current sign-in needed no password. */
export const ownIdLogInSuccess = createAction('promptEnrollment/ownIdLogInSuccess');
/** The guest was offered a passkey in this sign-in. */
export const promptedEnrollment = createAction('promptEnrollment/promptedEnrollment');
