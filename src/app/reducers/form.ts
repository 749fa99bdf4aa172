import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import { actionTypes, type FormState, type FormStateMap, reducer } from 'redux-form';
import { changeFormField } from '~/core/actions/forms';
import type { FormName } from '~/core/constants/forms';

interface CheckResult {
  payload: { error?: unknown };
  meta: { form: string };
}

const fieldsChecked = createAction(actionTypes.UPDATE_SYNC_ERRORS, (result: CheckResult) => result);

interface Clearing {
  payload: undefined;
  meta: { form: FormName; fields: readonly string[] };
}

const fieldsCleared = createAction(actionTypes.CLEAR_FIELDS, (clearing: Clearing) => clearing);

const isServerError = (form: (FormState & { syncError?: boolean }) | undefined) =>
  Boolean(form?.error && !form.syncError);

/**
 * redux-form's reducer, with two exceptions: a server error survives the next validation and stays until the next
 * submit, and a cleared field is empty, where redux-form would bring its initial value back.
 */
export const form = (state: FormStateMap | undefined, action: UnknownAction): FormStateMap => {
  const next = reducer(state, action);
  if (fieldsCleared.match(action)) {
    const { form: name, fields } = action.meta;
    return fields.reduce((forms, field) => reducer(forms, changeFormField(name, field, '')), next);
  }
  if (!fieldsChecked.match(action) || action.payload.error) return next;
  const name = action.meta.form;
  const before = state?.[name];
  const after = next[name];
  return after && isServerError(before) ? { ...next, [name]: { ...after, error: before?.error } } : next;
};
