/*
 * Asks for the account's e-mail address and dispatches verifyAccountEmail with it. The address can
 * be filled in from the route state, and guests to whom passkeys are offered also get a passkey
 * recovery inside the same form.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { verifyAccountEmail } from '~/core/actions/passwordReset';
import { startOwnIdLogin } from '~/core/actions/session';
import { FORM_NAMES } from '~/core/constants/forms';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { useRouteState } from '~/frame/routes/useRouteState';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { passkeysOffered } from '~/state/account/session';
import { ignoreEmptyBlur } from '~/widgets/fields/ignoreEmptyBlur';
import { TextField } from '~/widgets/fields/TextField';
import { Form } from '~/widgets/forms/Form';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { emailError } from '../credentialErrors';
import { FormPage } from '../FormPage';
import { PasskeyRecovery } from './PasskeyRecovery';
import { ResetButtons } from './ResetButtons';

const FORM = FORM_NAMES.GET_EMAIL;

interface EmailValues {
  email: string;
}

/** The first step of a password reset: the guest enters the account's e-mail address. */
export const ForgotPasswordEmailScreen = () => {
  const dispatch = useDispatch();
  // The route state may be absent, as when the page is opened directly, and the field then starts
  // empty.
  const { emailAddress } = useRouteState('/forgotPassword/email') ?? {};
  // Kept in state so that the form gets the same object on every render, and a later change of the
  // route state does not touch what the guest is typing.
  const [initialValues] = useState(emailAddress ? { email: emailAddress } : undefined);
  usePageTitle(messages.forgotPassword);

  // Either the address check or a passkey login marks the form as submitting. The passkeysOffered
  // selector is a hook called within this JSX, so a return placed above it would change the order
  // of hooks between renders.
  return (
    <FormPage title={messages.forgotPasswordTitle}>
      <Form<EmailValues>
        form={FORM}
        initialValues={initialValues}
        isSubmittingAction={[WAITING_KEYS.GET_EMAIL, startOwnIdLogin]}
        validate={({ email }) => ({ email: emailError(email) })}
        onSubmit={({ email }) => dispatch(verifyAccountEmail(email))}
      >
        <TextField<EmailValues>
          name="email"
          type="email"
          label={formatMessage(messages.email)}
          autoComplete="email"
          autoFocus
          onBlur={ignoreEmptyBlur}
        />
        {useSelector(passkeysOffered) && <PasskeyRecovery />}
        <ResetButtons />
      </Form>
    </FormPage>
  );
};
