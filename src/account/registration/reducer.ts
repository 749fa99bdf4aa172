/*
 * Stores the secret questions and the guest id from a keycard. The id lasts until a sign-in
 * succeeds or a form is destroyed, while the questions stay for the next registration.
 */
import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import { actionTypes } from 'redux-form';
import { saveFidelioId, updateSecretQuestions } from '~/core/actions/registration';
import { loginSuccess } from '~/core/actions/session';
import type { AppState } from '~/state/types/app';

type Registration = AppState['registration'];

export const initialRegistration: Registration = { secretQuestions: [] };

/**
 * Wraps redux-form's action type so that isAnyOf can match it. It matches by type alone, whichever
 * form is destroyed.
 */
const destroysForm = createAction(actionTypes.DESTROY);

/** The guest id from a scanned keycard is used for one registration only. */
export const registration = createReducer<Registration>(initialRegistration, builder =>
  builder
    .addCase(updateSecretQuestions, (state, { questions }) => ({ ...state, secretQuestions: questions }))
    .addCase(saveFidelioId, (state, { fidelioId }) => ({ ...state, fidelioId }))
    .addMatcher(isAnyOf(loginSuccess, destroysForm), state => ({ ...state, fidelioId: null })),
);
