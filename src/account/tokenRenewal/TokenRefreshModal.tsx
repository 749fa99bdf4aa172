/*
 * Shows a dialog that asks the guest for the password again and can offer a passkey instead. The
 * component also runs the token checks, whose result sets or clears the flag in the store that
 * opens and closes the dialog. Submitting only dispatches an action: a successful renewal clears
 * the flag in the reducer, while a failure is reported to the form and leaves the dialog open.
 */
import { useDispatch, useSelector } from 'react-redux';
import { navigateBack, navigateReplace } from '~/core/actions/navigation';
import { refreshRegisteredGuestTokenAction, startOwnIdLogin } from '~/core/actions/session';
import { FORM_NAMES } from '~/core/constants/forms';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { userInfoDetails } from '~/state/account/account';
import { passkeysOffered, tokenRefreshRequiredSelector } from '~/state/account/session';
import { Button } from '~/widgets/button/Button';
import { ButtonGrid } from '~/widgets/button/ButtonGrid';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { SubmitButton } from '~/widgets/button/SubmitButton';
import { DialogModal } from '~/widgets/dialogs/DialogModal';
import { PasswordField } from '~/widgets/fields/PasswordField';
import { Form } from '~/widgets/forms/Form';
import { requireFields } from '~/widgets/forms/requireFields';
import { Text } from '~/widgets/Text';
import { H3 } from '~/widgets/typography/Typography';
import { PasskeyLogin } from '../passkey/PasskeyLogin';
import { useTokenChecks } from './useTokenChecks';

/**
 * The key must stay `password`, because the values become the payload from which the renewal epic
 * reads it.
 */
interface Password {
  password: string;
}

const validate = requireFields<Password>({ password: messages.passwordValidation });

/**
 * The form name ties three things together: this form, the passkey login inside it and the
 * formFailed action that the epic sends after a refusal. The hidden e-mail input is no part of the
 * submitted type, since the epic takes the user name from the store.
 */
const PasswordForm = () => {
  const dispatch = useDispatch();
  const userName = useSelector(userInfoDetails)?.userName;
  const hasPasskeys = useSelector(passkeysOffered);
  return (
    <Form<Password>
      form={FORM_NAMES.SECURITY_PASSWORD}
      isSubmittingAction={[refreshRegisteredGuestTokenAction, startOwnIdLogin]}
      validate={validate}
      onSubmit={values => dispatch(refreshRegisteredGuestTokenAction(values))}
    >
      <input type="hidden" name="email" value={userName} />
      {hasPasskeys && <PasskeyLogin form={FORM_NAMES.SECURITY_PASSWORD} showsHint={false} />}
      <PasswordField id="password" autoComplete="current-password" showHidePassword autoFocus />
      <ButtonGrid columns={2} reverse>
        <SubmitButton>
          <Text message={messages.submit} />
        </SubmitButton>
        <Button
          type="button"
          kind={BUTTON_KINDS.SECONDARY_CTA}
          onClick={() => dispatch(navigateReplace('/forgotPassword/email'))}
        >
          <Text message={messages.forgotPassword} />
        </Button>
      </ButtonGrid>
    </Form>
  );
};

/** Asks for the password again when the tokens of the guest's web account have expired. */
export const TokenRefreshModal = () => {
  const dispatch = useDispatch();
  // Has to run while the dialog is closed as well, since these checks are what opens it.
  useTokenChecks();
  // Closing navigates back but leaves the flag as it is, so the selector alone decides whether the
  // dialog is open.
  return (
    <DialogModal
      open={useSelector(tokenRefreshRequiredSelector)}
      contentLabel={formatMessage(messages.tokenRefreshTitle)}
      onClose={() => dispatch(navigateBack())}
      // The passkey provider opens windows of its own, which need the focus.
      disableAutoFocus
      disableEnforceFocus
    >
      <H3 component="h1" align="center">
        <Text message={messages.tokenRefreshTitle} />
      </H3>
      <PasswordForm />
    </DialogModal>
  );
};
