/*
 * Keeps the latest gateway record and the forms whose payment got no answer. A form stays listed
 * until redux-form destroys it.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { actionTypes } from 'redux-form';
import { paymentOutcomeUnknown, saveGatewayInformation } from '~/core/actions/purchase';
import type { AppState } from '~/state/types/app';

/**
 * Mirrors redux-form's own action, whose `meta.form` is a list of names.
 */
const formsClosed = createAction(actionTypes.DESTROY, (...form: string[]) => ({
  payload: null,
  meta: { form },
}));

export const purchasing = createReducer<AppState['purchasing']>(
  { info: {}, unknownOutcomeForms: [] },
  builder =>
    builder
      .addCase(saveGatewayInformation, (state, { info }) => ({ ...state, info }))
      .addCase(paymentOutcomeUnknown, (state, { payload: form }) => {
        // The payload is null when the guest has already left the form.
        if (form) state.unknownOutcomeForms.push(form);
      })
      .addCase(formsClosed, (state, { meta }) => {
        // Filtering would create a new array, and so a new state, for every closed form.
        if (state.unknownOutcomeForms.length === 0) return;
        state.unknownOutcomeForms = state.unknownOutcomeForms.filter(form => !meta.form.includes(form));
      }),
);
