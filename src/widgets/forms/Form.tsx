import type { Action, Dispatch } from '@reduxjs/toolkit';
import type { FormEvent, MouseEvent, ReactNode } from 'react';
import { flushSync } from 'react-dom';
import { useSelector } from 'react-redux';
import { type ConfigProps, clearSubmitErrors, type InjectedFormProps, reduxForm } from 'redux-form';
import type { FormName } from '~/core/constants/forms';
import type { WaitingKey } from '~/core/constants/waiting';
import type { RootState } from '~/state/types/root';
import { appWaitingV2 } from '~/state/waiting';
import { LoadingOverlay } from '../overlays/LoadingOverlay';
import { FormError } from './FormError';
import type { FieldError, FormErrors } from './fieldErrors';
import { focusInView } from './focusInView';
import { useFormError } from './formState';

/** A name on the waiting list, or an action creator whose type is that name. */
type Waiting = WaitingKey | { type: string };

const waitingName = (waiting: Waiting) => (typeof waiting === 'string' ? waiting : waiting.type);

interface BodyProps {
  form: FormName;
  /** The form counts as submitting while one of these is on the waiting list. */
  isSubmittingAction?: Waiting | readonly Waiting[];
  /** Pass false when the screen shows the form's error elsewhere. */
  showErrorElement?: boolean;
  className?: string;
  children?: ReactNode;
}

type Rules = (values: object) => FormErrors<object>;

interface BoundFormProps extends BodyProps {
  /** The validation function. redux-form's own `validate` prop would be called with outdated rules after a change. */
  rules?: Rules;
}

const focusFirstError = (form: HTMLFormElement) => {
  const fault =
    form.querySelector('[aria-invalid=true], [data-list-error]') ?? form.querySelector('#formerror');
  if (fault instanceof HTMLElement) focusInView(fault);
};

/**
 * A field that loses the focus may show an error, which moves the button away between mouse down and mouse up. The
 * click would be lost.
 */
const keepFocusInField = (event: MouseEvent) => {
  if (event.target instanceof Element && event.target.closest('button, a')) event.preventDefault();
};

function FormBody({
  form,
  handleSubmit,
  isSubmittingAction = [],
  showErrorElement = true,
  className,
  children,
}: BoundFormProps & InjectedFormProps<object, BoundFormProps, FieldError>) {
  const isWaiting = useSelector((state: RootState) =>
    appWaitingV2(state, [isSubmittingAction].flat().map(waitingName)),
  );
  const error = useFormError(form);

  const submit = (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    // React events bubble through portals, so a form in a dialog would also submit the form around the dialog.
    event.stopPropagation();
    if (isWaiting) return;
    // The errors have to be on screen before one of them can take the focus.
    flushSync(() => handleSubmit(event));
    focusFirstError(event.currentTarget);
  };

  return (
    <form id={form} className={className} onSubmit={submit} onMouseDown={keepFocusInField} noValidate>
      <LoadingOverlay display={isWaiting} />
      {showErrorElement && <FormError error={error} formName={form} />}
      {children}
    </form>
  );
}

const errorsOf = ({ rules }: BoundFormProps, values: object) => rules?.(values) ?? {};

const isInitialized = (props: object) => 'initialized' in props && props.initialized;

const BoundForm = reduxForm<object, BoundFormProps, FieldError>({
  validate: (values, props) => errorsOf(props, values),
  // The rules may have changed while the values have not.
  shouldError: ({ initialRender, values, props, nextProps, structure: { deepEqual } }) =>
    initialRender ||
    // redux-form skips the first validation of a form that has initial values.
    isInitialized(props) !== isInitialized(nextProps) ||
    !deepEqual(values, nextProps.values) ||
    !deepEqual(errorsOf(props, values), errorsOf(nextProps, values)),
})(FormBody);

type ReduxFormOptions = Omit<
  ConfigProps<object, BodyProps, FieldError>,
  'form' | 'initialValues' | 'onSubmit' | 'validate' | 'shouldError'
>;

interface FormProps<Values> extends BodyProps, ReduxFormOptions {
  initialValues?: Partial<Values>;
  /** Empty fields are absent from the values. */
  validate?(values: Partial<Values>): FormErrors<Values>;
  /** May return a promise. The form counts as submitting until it settles. */
  onSubmit(values: Values): unknown;
}

/**
 * The wrapper around redux-form that every form uses. It stores its values under its name, which is also its
 * element's id, so a button elsewhere on the page submits it with `form={FORM_NAMES.LOGIN}`.
 */
export function Form<Values extends object>({ onSubmit, validate, ...props }: FormProps<Values>) {
  const submit = (values: object, dispatch: Dispatch<Action>) => {
    dispatch(clearSubmitErrors(props.form));
    return onSubmit(values as Values) as Promise<unknown> | undefined;
  };
  return <BoundForm {...(props as BodyProps)} rules={validate as Rules} onSubmit={submit} />;
}
