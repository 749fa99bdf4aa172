/*
 * Connects the passkey widget to the registration form in the store. A successful registration
 * with the widget puts its data into the form and empties the password, so the form carries one
 * secret instead of two. A failure is logged and shown in the summary above the widget, and the
 * form stays as it was.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { changeFormField } from '~/core/actions/forms';
import { logEvent } from '~/core/analytics/report';
import { ANALYTICS_EVENTS } from '~/core/constants/analytics';
import { FORM_NAMES } from '~/core/constants/forms';
import { logApp } from '~/core/log';
import { messages } from '~/messages/messages';
import { FormErrorSummary } from '~/widgets/forms/FormErrorSummary';
import { PasskeyWidget } from '../passkey/PasskeyWidget';
import { passkeyError } from '../passkey/passkeyError';

const FORM = FORM_NAMES.REGISTRATION;

/** Lets the guest register with a passkey in place of a password. */
export const PasskeyRegistration = () => {
  // Holds one error at most: a failure replaces the array and a success empties it.
  const [errors, setErrors] = useState<ReturnType<typeof passkeyError>[]>([]);
  const dispatch = useDispatch();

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
          dispatch(changeFormField(FORM, 'ownIdData', data));
          // A password typed before the passkey was made would otherwise stay in the form beside
          // ownIdData.
          dispatch(changeFormField(FORM, 'password', ''));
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
