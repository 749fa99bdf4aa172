/*
 * Holds what the app knows about offering a passkey: the data fetched for the provider, and two
 * flags for what has already happened in that flow.
 */
import { combineReducers, createReducer } from '@reduxjs/toolkit';
import {
  ownIdLogInSuccess,
  postLoginEnrollmentFailure,
  postLoginEnrollmentSuccess,
  promptedEnrollment,
} from '~/core/actions/passkey';
import type { PasskeyEnrollment } from '~/state/types/account';

/**
 * A success replaces everything, including an earlier error. A failure only adds its error, so
 * data fetched before stays usable.
 */
const postLoginEnrollment = createReducer<PasskeyEnrollment['postLoginEnrollment']>({}, builder =>
  builder
    .addCase(postLoginEnrollmentSuccess, (_state, { payload }) => payload)
    .addCase(postLoginEnrollmentFailure, (state, { payload }) => ({ ...state, error: payload })),
);

/**
 * The flags are independent, and no case here sets one back to false.
 */
const promptEnrollment = createReducer<PasskeyEnrollment['promptEnrollment']>(
  { ownIdLogInSuccess: false, promptedEnrollment: false },
  builder =>
    builder
      .addCase(ownIdLogInSuccess, state => ({ ...state, ownIdLogInSuccess: true }))
      .addCase(promptedEnrollment, state => ({ ...state, promptedEnrollment: true })),
);

export const ownid = combineReducers({ postLoginEnrollment, promptEnrollment });
