import { type Action, createAsyncThunk, type Dispatch, type UnknownAction } from '@reduxjs/toolkit';
import {
  change,
  clearFields,
  clearSubmitErrors,
  destroy,
  type FormAction,
  initialize,
  reset,
  setSubmitSucceeded,
  stopSubmit,
  touch,
} from 'redux-form';
import type { FormName } from '../constants/forms';

interface FieldChanges {
  form: FormName;
  /** New values by field name; a dot leads into a section of the form. */
  fields?: Readonly<Record<string, unknown>>;
}

/** The form package types its actions more closely than a dispatch accepts. */
const plain = (action: FormAction): UnknownAction => ({ ...action });

/** Changes several fields at once; callers may wait for it. */
export const changeFormFields = createAsyncThunk.withTypes<{ dispatch: Dispatch<Action> }>()(
  'form/changeFields',
  ({ form, fields = {} }: FieldChanges, { dispatch }) => {
    for (const [name, value] of Object.entries(fields)) dispatch(change(form, name, value));
  },
);

/** Ends the form's submission with an error of the server; the form finds the words for it. */
export const formFailed = (form: FormName, error: unknown) => plain(stopSubmit(form, { _error: error }));
/** Forgets what the server said about the form. */
export const clearFormError = (form: FormName) => plain(clearSubmitErrors(form));
export const formSucceeded = (form: FormName) => plain(setSubmitSucceeded(form));

export const changeFormField = (form: FormName, field: string, value: unknown) =>
  plain(change(form, field, value));
/** Empties a field as if the guest had never been there. What the server said about the form stays. */
export const clearFormField = (form: FormName, field: string) => plain(clearFields(form, false, true, field));
/** Lets the form begin anew with these values. */
export const initializeForm = (form: FormName, values: object) => plain(initialize(form, values));
/** Shows what is wrong with the fields as if the guest had been there. */
export const touchFormFields = (form: FormName, ...fields: readonly string[]) =>
  plain(touch(form, ...fields));
/** Returns every field to its initial value. */
export const resetForm = (form: string) => plain(reset(form));
export const destroyForm = (form: FormName) => plain(destroy(form));
