/*
 * Shows the sign-in form and the form error widgets as gallery examples, each inside its own
 * `FormStore`, whose `forms` prop sets the state to start from. Submitting the sign-in form asks
 * no server: `onSubmit` dispatches `formFailed` with the fixed `lockedOut` reply. `SignInRefused`
 * begins with that same failure in its state.
 */
import type { Action, Dispatch } from '@reduxjs/toolkit';
import { useDispatch } from 'react-redux';
import { formFailed } from '~/core/actions/forms';
import type { RequestFailure } from '~/core/api/types';
import { FORM_NAMES } from '~/core/constants/forms';
import { messages } from '~/messages/messages';
import { Button } from '../button/Button';
import { BUTTON_KINDS } from '../button/kinds';
import { PasswordField } from '../fields/PasswordField';
import { TextField } from '../fields/TextField';
import { AlreadyRegisteredNotice } from './AlreadyRegisteredNotice';
import { Form } from './Form';
import { FormError } from './FormError';
import { FormErrorSummary } from './FormErrorSummary';
import type { FormErrors } from './fieldErrors';
import { FormStore } from './testing/FormStore';

interface SignInValues {
  email: string;
  password: string;
}

/**
 * Adds a key only for a field that is missing or empty. A password without an email gives just the
 * `email` error, and two filled fields give `{}`, which redux-form takes as valid.
 */
const validate = ({ email, password }: Partial<SignInValues>): FormErrors<SignInValues> => ({
  ...(!email && { email: messages.emailOrIDValidation }),
  ...(!password && { password: messages.passwordValidation }),
});

/**
 * `describeFormError` finds no LOGIN text for 403 and goes on to 'PORTA-9001', so it picks
 * `messages.lockedOut` and not the word 'Forbidden'.
 */
const lockedOut: RequestFailure = {
  message: 'Forbidden',
  status: 403,
  data: { secondaryStatusCode: 'PORTA-9001', mdcKey: 'K4711' },
};

function SignInForm() {
  const dispatch = useDispatch<Dispatch<Action>>();
  return (
    <Form<SignInValues>
      form={FORM_NAMES.LOGIN}
      validate={validate}
      onSubmit={() => dispatch(formFailed(FORM_NAMES.LOGIN, lockedOut))}
    >
      <TextField<SignInValues> name="email" type="email" label="Email address" autoComplete="email" />
      <PasswordField showHidePassword autoComplete="current-password" />
      <Button kind={BUTTON_KINDS.PRIMARY_CTA}>Log in</Button>
    </Form>
  );
}

export const SignIn = () => (
  <FormStore>
    <SignInForm />
  </FormStore>
);

export const SignInRefused = () => (
  <FormStore forms={{ LOGIN: { error: lockedOut, fields: { email: { touched: true } } } }}>
    <SignInForm />
  </FormStore>
);

/**
 * The HTML body holds neither a code nor words, so for BOOK_NOW `describeFormError` falls back to
 * that form's `generic` message.
 */
export const Errors = () => (
  <FormStore forms={{ REGISTRATION: { values: { username: 'rosa@example.com' } } }}>
    <FormError
      formName={FORM_NAMES.BOOK_NOW}
      error={{ message: '', status: 500, data: '<html>Oops</html>' }}
    />
    <FormErrorSummary
      label={messages.errorFormLabel}
      errors={[messages.emailOrIDValidation, messages.passwordValidation]}
    />
    <AlreadyRegisteredNotice form={FORM_NAMES.REGISTRATION} />
  </FormStore>
);
