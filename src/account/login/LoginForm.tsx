/*
 * Assembles the login form: it validates the user name and password, shows errors, and hands the
 * submitted values to its parent through `onSubmit`. Another screen can pass an e-mail address and
 * a reason in the route state, which prefill the field and explain why the guest is here. Errors
 * of the sign-in come from the form's state, while missing fields are kept locally for the screen
 * reader summary.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { type LoginValues, startOwnIdLogin } from '~/core/actions/session';
import { FORM_NAMES } from '~/core/constants/forms';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { useRouteState } from '~/frame/routes/useRouteState';
import { messages } from '~/messages/messages';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { SubmitButton } from '~/widgets/button/SubmitButton';
import { Form } from '~/widgets/forms/Form';
import { FormError } from '~/widgets/forms/FormError';
import { FormErrorSummary } from '~/widgets/forms/FormErrorSummary';
import { useFormError } from '~/widgets/forms/formState';
import { requireFields } from '~/widgets/forms/requireFields';
import { CenteredMaxWidthBox } from '~/widgets/page/CenteredMaxWidthBox';
import { Text } from '~/widgets/Text';
import { FormButtons } from '../FormButtons';
import { useBiometricPrompt } from './BiometricControls';
import { LoginFields } from './LoginFields';

const validate = requireFields<LoginValues>({
  email: messages.emailOrIDValidation,
  password: messages.passwordValidation,
});

/**
 * Only the first button submits. The second has the type `button`, so opening the registration
 * does not trigger the validation.
 */
const LoginButtons = () => {
  const dispatch = useDispatch();
  return (
    <FormButtons>
      <SubmitButton kind={BUTTON_KINDS.TERTIARY_CTA} buttonWidth="100%">
        <Text message={messages.logIn} />
      </SubmitButton>
      <Button
        type="button"
        kind={BUTTON_KINDS.TEXT}
        normalCase
        onClick={() => dispatch(navigatePush('/registration/step/0'))}
      >
        <Text message={messages.createAnAccount} />
      </Button>
    </FormButtons>
  );
};

export const LoginForm = ({ onSubmit }: { onSubmit(values: LoginValues): void }) => {
  const { emailAddress, error: reason } = useRouteState('/login') ?? {};
  // The form's own error wins over the reason from the route. With a passed reason, a rejected
  // sign-in replaces it, and the reason returns if the form's error is cleared.
  const error = useFormError(FORM_NAMES.LOGIN) ?? reason;
  // Filled when a submit fails and emptied on the next change, so the summary does not list fields
  // the guest is already correcting.
  const [fieldErrors, setFieldErrors] = useState({});
  // Prompts only when no e-mail address was passed. An empty string counts as none, here and for
  // the initial values below.
  useBiometricPrompt(!emailAddress);

  // The form's built-in error element is off because `FormError` below shows the combined error,
  // which would otherwise appear twice. Both a password sign-in and an OwnID sign-in count as
  // submitting.
  return (
    <Form<LoginValues>
      form={FORM_NAMES.LOGIN}
      initialValues={emailAddress ? { email: emailAddress } : undefined}
      enableReinitialize
      isSubmittingAction={[WAITING_KEYS.LOGIN, startOwnIdLogin]}
      showErrorElement={false}
      validate={validate}
      onSubmit={onSubmit}
      onSubmitFail={(errors = {}) => setFieldErrors(errors)}
      onChange={() => setFieldErrors({})}
    >
      <CenteredMaxWidthBox maxWidth="400px">
        <FormError error={error} formName={FORM_NAMES.LOGIN} />
      </CenteredMaxWidthBox>
      <FormErrorSummary errors={fieldErrors} label={messages.errorFormLabel} screenReaderOnly />
      <LoginFields />
      <LoginButtons />
    </Form>
  );
};
