/*
 * Lays out the inputs of the login form: the user name, the password, the link for a forgotten
 * password and one way to sign in without typing a password. The fields belong to the surrounding
 * form, which validates and submits them.
 */
import { useDispatch, useSelector } from 'react-redux';
import { formFailed } from '~/core/actions/forms';
import { navigatePush } from '~/core/actions/navigation';
import type { LoginValues } from '~/core/actions/session';
import { FORM_NAMES } from '~/core/constants/forms';
import { cleanCode } from '~/core/helpers/typedText';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { passkeysOffered } from '~/state/account/session';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { PasswordField } from '~/widgets/fields/PasswordField';
import { TextField } from '~/widgets/fields/TextField';
import { AccessibleLink } from '~/widgets/links/AccessibleLink';
import { Text } from '~/widgets/Text';
import { Link } from '~/widgets/typography/Typography';
import { PasskeyLogin } from '../passkey/PasskeyLogin';
import { passkeyError } from '../passkey/passkeyError';
import { BiometricControls } from './BiometricControls';

/**
 * The link sits at the right edge, and moves to the left where the tablet media query matches.
 */
const ForgottenPassword = styled('div')({
  textAlign: 'right',
  [`@media ${theme.devices.tablet}`]: { textAlign: 'left' },
});

/**
 * Shows either passkeys or biometrics, not both at once. The choice follows the store, so it can
 * change while the form is open, for example when the network is lost.
 */
const LoginWithoutPassword = () => {
  const dispatch = useDispatch();
  // Passkey errors go to the login form's own error, so they appear in the same place as a
  // rejected password.
  const showError = (reported: unknown) => dispatch(formFailed(FORM_NAMES.LOGIN, passkeyError(reported)));
  // The biometric branch may still render nothing, because `BiometricControls` returns null on a
  // device without biometrics.
  return useSelector(passkeysOffered) ? (
    <PasskeyLogin form={FORM_NAMES.LOGIN} onError={showError} />
  ) : (
    <BiometricControls />
  );
};

/**
 * The user name is cleaned while `autoCapitalize` is off, so that the phone's keyboard does not
 * change the case of an e-mail address.
 */
export const LoginFields = () => {
  const dispatch = useDispatch();
  return (
    <>
      <TextField<LoginValues>
        name="email"
        id="email"
        label={formatMessage(messages.loginUsername)}
        autoComplete="email"
        autoCapitalize="none"
        clean={cleanCode}
      />
      <PasswordField id="password" autoComplete="current-password" showHidePassword />
      <ForgottenPassword>
        <Link component={AccessibleLink} callback={() => dispatch(navigatePush('/forgotPassword/email'))}>
          <Text message={messages.forgotPassword} />
        </Link>
      </ForgottenPassword>
      <LoginWithoutPassword />
    </>
  );
};
