import { useState } from 'react';
import { logEvent } from '~/core/analytics/report';
import { ANALYTICS_EVENTS } from '~/core/constants/analytics';
import { FORM_NAMES } from '~/core/constants/forms';
import { logApp } from '~/core/log';
import { messages } from '~/messages/messages';
import { FormErrorSummary } from '~/widgets/forms/FormErrorSummary';
import { useFormChange } from '~/widgets/forms/formState';
import { PasskeyWidget } from '../passkey/PasskeyWidget';
import { passkeyError } from '../passkey/passkeyError';

/** Lets the guest register with a passkey in place of a password. */
export const PasskeyRegistration = () => {
  const [errors, setErrors] = useState<ReturnType<typeof passkeyError>[]>([]);
  const change = useFormChange(FORM_NAMES.REGISTRATION);

  return (
    <>
      <FormErrorSummary errors={errors} label={messages.ownIdLabelError} />
      <PasskeyWidget
        kind="register"
        emailField="username"
        passwordField="password"
        onRegister={({ data }) => {
          logEvent(ANALYTICS_EVENTS.OWNID_USER_REGISTER);
          setErrors([]);
          change('ownIdData', data);
          change('password', '');
        }}
        onError={error => {
          logEvent(ANALYTICS_EVENTS.OWNID_USER_REGISTER_FAILURE);
          logApp('OwnID, Register Error', error);
          setErrors([passkeyError(error)]);
        }}
      />
    </>
  );
};
