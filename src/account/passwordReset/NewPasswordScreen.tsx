/*
 * Lets the guest choose a new password at the end of a reset. The permission to do so comes from
 * the earlier step through the route state, and the e-mail address from the store. Both go out
 * with the password in one resetNewPassword action. Without a reset code in the permission the
 * guest is sent back to the first step.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { resetNewPassword } from '~/core/actions/passwordReset';
import { FORM_NAMES } from '~/core/constants/forms';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { Redirect } from '~/frame/routes/Redirect';
import { useRouteState } from '~/frame/routes/useRouteState';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { userEmail } from '~/state/account/accountForms';
import { ignoreEmptyBlur } from '~/widgets/fields/ignoreEmptyBlur';
import { PasswordField } from '~/widgets/fields/PasswordField';
import { Form } from '~/widgets/forms/Form';
import type { FormErrors } from '~/widgets/forms/fieldErrors';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { newPasswordError, uncreativePasswordError } from '../credentialErrors';
import { FormPage } from '../FormPage';
import { ResetButtons } from './ResetButtons';
import { resetCodeOf } from './resetCode';

interface NewPasswordValues {
  newPassword: string;
}

/**
 * Two checks run on the same password: one result belongs to the field, the other to the form as a
 * whole.
 */
const validateNewPassword = ({ newPassword }: Partial<NewPasswordValues>): FormErrors<NewPasswordValues> => ({
  newPassword: newPasswordError(newPassword),
  _error: uncreativePasswordError(newPassword),
});

/** Sets the new password and signs the guest in with it. */
export const NewPasswordScreen = () => {
  const dispatch = useDispatch();
  const email = useSelector(userEmail) ?? '';
  // The route state is read on every render, but only the first value is kept, so the permission
  // and the form's name stay the same while the screen is open.
  const [permission] = useState(useRouteState('/forgotPassword/reset') ?? {});
  // The form is named after the way the guest got here. A permission with fromResetCode set gives
  // RESET_PASSWORD_FROM_CODE, and any other gives RESET_PASSWORD_FROM_SECURITY. The action carries
  // the same name, so the two must not drift apart.
  const form =
    FORM_NAMES[permission.fromResetCode ? 'RESET_PASSWORD_FROM_CODE' : 'RESET_PASSWORD_FROM_SECURITY'];
  usePageTitle(messages.resetPassword);

  const reset = ({ newPassword }: NewPasswordValues) =>
    dispatch(resetNewPassword({ email, form, newPassword, resetCode: resetCodeOf(permission) }));

  // The reset code is lost when the app restarts, so the guest has to start over.
  if (!resetCodeOf(permission)) return <Redirect to="/forgotPassword/email" />;
  // The form stays busy during the reset and also during the login that follows it, so the guest
  // cannot submit again in between.
  return (
    <FormPage title={messages.resetYourPassword}>
      <Form<NewPasswordValues>
        form={form}
        isSubmittingAction={[WAITING_KEYS.RESET_PASSWORD, WAITING_KEYS.LOGIN]}
        validate={validateNewPassword}
        onSubmit={reset}
      >
        <PasswordField
          name="newPassword"
          id="new-password"
          label={formatMessage(messages.newPassword)}
          autoComplete="new-password"
          showHidePassword
          showRequirements
          autoFocus
          onBlur={ignoreEmptyBlur}
        />
        <ResetButtons submitLabel={messages.resetYourPassword} />
      </Form>
    </FormPage>
  );
};
