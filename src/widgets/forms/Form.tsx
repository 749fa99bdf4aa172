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

/** A name of the waiting list, or the creator of an action whose request waits under the action's type. */
type Waiting = WaitingKey | { type: string };

const waitingName = (waiting: Waiting) => (typeof waiting === 'string' ? waiting : waiting.type);

interface BodyProps {
  form: FormName;
  /** While one of these is on the waiting list, the form is being sent. */
  isSubmittingAction?: Waiting | readonly Waiting[];
  /** False where the screen shows the form's error in a place of its own. */
  showErrorElement?: boolean;
  className?: string;
  children?: ReactNode;
}

type Rules = (values: object) => FormErrors<object>;

interface BoundFormProps extends BodyProps {
  /** The validation. redux-form would call its own `validate` with the rules from before a change. */
  rules?: Rules;
}

const focusFirstError = (form: HTMLFormElement) => {
  const fault =
    form.querySelector('[aria-invalid=true], [data-list-error]') ?? form.querySelector('#formerror');
  if (fault instanceof HTMLElement) focusInView(fault);
};

/**
 * A field that loses the focus may show an error, which pushes what follows away from under the mouse: the press
 * would be lost.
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
  /** May return a promise; the form counts as being sent until it settles. */
  onSubmit(values: Values): unknown;
}

/**
 * Every form of the app. It keeps its values in the store under its name, which is also the id of its element:
 * a button elsewhere on the page sends it with `form={FORM_NAMES.LOGIN}`.
 */
export function Form<Values extends object>({ onSubmit, validate, ...props }: FormProps<Values>) {
  const submit = (values: object, dispatch: Dispatch<Action>) => {
    dispatch(clearSubmitErrors(props.form));
    return onSubmit(values as Values) as Promise<unknown> | undefined;
  };
  return <BoundForm {...(props as BodyProps)} rules={validate as Rules} onSubmit={submit} />;
}
