import { type Action, createAsyncThunk, type Dispatch, type UnknownAction } from '@reduxjs/toolkit';
import {
  change,
  clearFields,
  clearSubmitErrors,
  destroy,
  type FormAction,
  initialize,
  setSubmitSucceeded,
  stopSubmit,
  touch,
  untouch,
} from 'redux-form';
import type { FormName } from '../constants/forms';

interface FieldChanges {
  form: FormName;
  /** New values by field name; a dot leads into a section of the form. */
  fields?: Readonly<Record<string, unknown>>;
}

/** redux-form's action types are too narrow for `dispatch`, so they are widened here. */
const plain = (action: FormAction): UnknownAction => ({ ...action });

/** Changes several fields at once; callers may wait for it. */
export const changeFormFields = createAsyncThunk.withTypes<{ dispatch: Dispatch<Action> }>()(
  'form/changeFields',
  ({ form, fields = {} }: FieldChanges, { dispatch }) => {
    for (const [name, value] of Object.entries(fields)) dispatch(change(form, name, value));
  },
);

/**
 * Ends the form's submission with an error from a server or a plugin. `FormError` chooses the message for it, also
 * when a plugin fails without saying why.
 */
export const formFailed = (form: FormName, error: unknown) =>
  plain(stopSubmit(form, { _error: error || {} }));
/** Clears the server's error from the form. */
export const clearFormError = (form: FormName) => plain(clearSubmitErrors(form));
export const formSucceeded = (form: FormName) => plain(setSubmitSucceeded(form));

export const changeFormField = (form: FormName, field: string, value: unknown) =>
  plain(change(form, field, value));
/** Empties a field and marks it as untouched. The form's server error stays. */
export const clearFormField = (form: FormName, field: string) => plain(clearFields(form, false, true, field));
/** Re-initializes the form with these values. With `keepsChanges`, a field that the guest has changed keeps its value. */
export const initializeForm = (form: FormName, values: object, keepsChanges = false) =>
  plain(initialize(form, values, keepsChanges));
/** Marks the fields as touched, so that their errors show. */
export const touchFormFields = (form: FormName, ...fields: readonly string[]) =>
  plain(touch(form, ...fields));
export const untouchFormFields = (form: FormName, ...fields: readonly string[]) =>
  plain(untouch(form, ...fields));
export const destroyForm = (form: FormName) => plain(destroy(form));
