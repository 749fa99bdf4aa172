import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { formFailed } from '~/core/actions/forms';
import { navigatePush } from '~/core/actions/navigation';
import { type LoginValues, startOwnIdLogin } from '~/core/actions/session';
import { FORM_NAMES } from '~/core/constants/forms';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { shownLocation } from '~/state/router';
import { passkeysOffered } from '~/state/session';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { PasswordField } from '~/widgets/fields/PasswordField';
import { TextField } from '~/widgets/fields/TextField';
import { Form } from '~/widgets/forms/Form';
import { FormError } from '~/widgets/forms/FormError';
import { FormErrorSummary } from '~/widgets/forms/FormErrorSummary';
import { useFormError } from '~/widgets/forms/formState';
import { requireFields } from '~/widgets/forms/requireFields';
import { AccessibleLink } from '~/widgets/layout/AccessibleLink';
import { FormGrid } from '~/widgets/layout/FormGrid';
import { CenteredMaxWidthBox } from '~/widgets/page/CenteredMaxWidthBox';
import { Text } from '~/widgets/Text';
import { PageHeading } from '~/widgets/typography/PageHeading';
import { Link } from '~/widgets/typography/Typography';
import { PasskeyLogin } from '../passkey/PasskeyLogin';
import { BiometricControls, useBiometricPrompt } from './BiometricControls';

/** What another screen hands over: whom to sign in, and why that is still to do. */
interface Invitation {
  emailAddress?: string;
  error?: Message;
}

const validate = requireFields<LoginValues>({
  email: messages.emailOrIDValidation,
  password: messages.passwordValidation,
});

const FORM = FORM_NAMES.LOGIN;

const ForgottenPassword = styled('div')({
  textAlign: 'right',
  [`@media ${theme.devices.tablet}`]: { textAlign: 'left' },
});

const Buttons = styled(FormGrid)({ alignItems: 'center', marginTop: '1.5rem' });

export const LoginForm = ({ onSubmit }: { onSubmit(values: LoginValues): void }) => {
  const dispatch = useDispatch();
  const { emailAddress, error: invitation }: Invitation = useSelector(shownLocation)?.state ?? {};
  const error = useFormError(FORM) ?? invitation;
  const hasPasskeys = useSelector(passkeysOffered);
  const [fieldErrors, setFieldErrors] = useState({});
  useBiometricPrompt(!emailAddress);

  return (
    <Form<LoginValues>
      form={FORM}
      initialValues={emailAddress ? { email: emailAddress } : undefined}
      enableReinitialize
      isSubmittingAction={[WAITING_KEYS.LOGIN, startOwnIdLogin.type]}
      showErrorElement={false}
      validate={validate}
      onSubmit={onSubmit}
      onSubmitFail={(errors = {}) => setFieldErrors(errors)}
      onChange={() => setFieldErrors({})}
    >
      <PageHeading
        title={<Text message={messages.setSail} />}
        subtitle={<Text message={messages.loginInstructions} />}
      />
      <CenteredMaxWidthBox maxWidth="400px">
        <FormError error={error} formName={FORM} />
      </CenteredMaxWidthBox>
      <FormErrorSummary errors={fieldErrors} label={messages.errorFormLabel} screenReaderOnly />
      <CenteredMaxWidthBox maxWidth="600px">
        <TextField<LoginValues>
          name="email"
          id="email"
          label={formatMessage(messages.loginUsername)}
          autoComplete="email"
          autoCapitalize="none"
          spellCheck={false}
        />
        <PasswordField id="password" autoComplete="current-password" showHidePassword />
        <ForgottenPassword>
          <Link component={AccessibleLink} callback={() => dispatch(navigatePush('/forgotPassword/email'))}>
            <Text message={messages.forgotPassword} />
          </Link>
        </ForgottenPassword>
        {hasPasskeys ? (
          <PasskeyLogin
            form={FORM}
            onError={reported =>
              dispatch(formFailed(FORM, { skipProcessError: true, error: String(reported) }))
            }
          />
        ) : (
          <BiometricControls />
        )}
        <Buttons>
          <Button kind={BUTTON_KINDS.TERTIARY_CTA} buttonWidth="100%">
            <Text message={messages.logIn} />
          </Button>
          <Button
            type="button"
            kind={BUTTON_KINDS.TEXT}
            normalCase
            onClick={() => dispatch(navigatePush('/registration/step/0'))}
          >
            <Text message={messages.createAnAccount} />
          </Button>
        </Buttons>
      </CenteredMaxWidthBox>
    </Form>
  );
};
