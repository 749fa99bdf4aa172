import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import { actionTypes, type FormState, type FormStateMap, reducer } from 'redux-form';

interface CheckResult {
  payload: { error?: unknown };
  meta: { form: string };
}

const fieldsChecked = createAction(actionTypes.UPDATE_SYNC_ERRORS, (result: CheckResult) => result);

const isServerError = (form: (FormState & { syncError?: boolean }) | undefined) =>
  Boolean(form?.error && !form.syncError);

/**
 * redux-form's reducer, except that a server error survives the next validation and stays until the next
 * submit.
 */
export const form = (state: FormStateMap | undefined, action: UnknownAction): FormStateMap => {
  const next = reducer(state, action);
  if (!fieldsChecked.match(action) || action.payload.error) return next;
  const name = action.meta.form;
  const before = state?.[name];
  const after = next[name];
  return after && isServerError(before) ? { ...next, [name]: { ...after, error: before?.error } } : next;
};
