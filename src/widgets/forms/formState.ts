import { useSelector } from 'react-redux';
import { type FormState, isPristine } from 'redux-form';
import type { FormName } from '~/core/constants/forms';
import type { RootState } from '~/state/types/root';
import type { FormLevelError } from './describeFormError';

/** redux-form's state of a form, with the parts that its types leave out. */
interface KeptForm extends FormState {
  error?: FormLevelError;
  /** Whether `error` comes from the form's own validation, not from a server. */
  syncError?: boolean;
  syncErrors?: object;
  submitSucceeded?: boolean;
}

const NOTHING = {};

const useForm = <Part>(form: FormName | undefined, pick: (state: Partial<KeptForm>) => Part) =>
  useSelector((state: RootState) => pick((form && state.form[form]) ?? NOTHING));

/** What the guest has entered so far. */
export const useFormValues = <Values extends object>(form: FormName): Partial<Values> =>
  useForm(form, ({ values }) => values as Partial<Values> | undefined) ?? NOTHING;

/** Whether the form's validation reports a form-level error. */
export const useBreaksOwnRule = (form: FormName | undefined) => useForm(form, ({ syncError }) => syncError);

/** The form-level error. A validation error is returned only after the guest has tried to submit. */
export const useFormError = (form: FormName) =>
  useForm(form, ({ error, submitFailed, syncError }) => (syncError && !submitFailed ? undefined : error));

/** Whether the form's fields pass its validation. */
export const useIsFormValid = (form: FormName | undefined) =>
  useForm(form, ({ syncErrors }) => Object.keys(syncErrors ?? NOTHING).length === 0);

/**
 * Whether an epic has answered with `formSucceeded`. Give the form `submitAsSideEffect`, or redux-form reports a
 * success as soon as `onSubmit` returns.
 */
export const useFormSucceeded = (form: FormName) =>
  useForm(form, ({ submitSucceeded }) => Boolean(submitSucceeded));

/** Whether every value is still the one that the form began with. */
export const useIsFormPristine = (form: FormName | undefined) =>
  useSelector((state: RootState) => !form || isPristine(form)(state));
