/*
 * Shows the first registration step and decides which fields it needs. A stored keycard id removes
 * the name and birth date fields, being on the ship adds the cabin number, and the same facts are
 * handed to the validation so that it matches what is on screen. Submitting sends nothing to the
 * server from here; it moves on to the second step, and the values wait in the store.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { changeFormField } from '~/core/actions/forms';
import { navigatePush } from '~/core/actions/navigation';
import type { RegistrationValues } from '~/core/actions/registration';
import { FORM_NAMES } from '~/core/constants/forms';
import { cleanCode } from '~/core/helpers/typedText';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { registrationFidelioId } from '~/state/account/accountForms';
import { passkeysAccepted, passkeysOffered } from '~/state/account/session';
import { isOnShip } from '~/state/featureState';
import { BirthDateFields } from '~/widgets/fields/BirthDateFields';
import { ignoreEmptyBlur } from '~/widgets/fields/ignoreEmptyBlur';
import { PasswordField } from '~/widgets/fields/PasswordField';
import { TextField } from '~/widgets/fields/TextField';
import { useFormError, useFormValues } from '~/widgets/forms/formState';
import { EmailMessage } from './EmailMessage';
import { PasskeyRegistration } from './PasskeyRegistration';
import { StepFormWrapper } from './StepFormWrapper';
import { useIsRegistered } from './useIsRegistered';
import { validateRegistrationAccountStep } from './validation';

const FORM = FORM_NAMES.REGISTRATION;

/**
 * Left out for a guest known by keycard, whose registration is sent with the stored id in place of
 * these values.
 */
const IdentityFields = () => (
  <>
    <TextField<RegistrationValues>
      name="firstName"
      label={formatMessage(messages.legalFirst)}
      autoComplete="given-name"
    />
    <TextField<RegistrationValues>
      name="lastName"
      label={formatMessage(messages.legalLast)}
      autoComplete="family-name"
    />
    <BirthDateFields />
  </>
);

/** Clears the password and the passkey data whenever this step opens. */
const useFreshSecret = () => {
  const dispatch = useDispatch();
  // Runs on mount, so a guest who comes back from the second step has to enter a password or make
  // a passkey again. The user name and the other fields are kept.
  useEffect(() => {
    for (const field of ['password', 'ownIdData']) dispatch(changeFormField(FORM, field, ''));
  }, [dispatch]);
};

/**
 * The first step: e-mail address and password, and also name and date of birth unless a keycard was scanned.
 */
export const RegistrationAccountStep = () => {
  const dispatch = useDispatch();
  const onboard = useSelector(isOnShip);
  const acceptsPasskey = useSelector(passkeysAccepted);
  const isKnown = Boolean(useSelector(registrationFidelioId));
  // Follows the user name as it stands in the store, so the check reacts while the guest is typing
  // and not just on submit.
  const isRegistered = useIsRegistered(useFormValues<RegistrationValues>(FORM).username);
  // Turns off the autofocus of the e-mail field while the form has an error.
  const hasError = Boolean(useFormError(FORM));
  useFreshSecret();

  // The isRegistered entry is spread last, so it replaces any other user name error from the
  // step's validation. EmailMessage compares against this very message to show its sign-in link,
  // so the two must stay the same. Whether the passkey widget appears depends on passkeysOffered,
  // while the validation looks at passkeysAccepted.
  return (
    <StepFormWrapper
      validate={values => ({
        ...validateRegistrationAccountStep(values, { onboard, isKnown, acceptsPasskey }),
        ...(isRegistered && { username: messages.alreadyRegSrOnly }),
      })}
      onSubmit={() => dispatch(navigatePush('./1'))}
      submitLabel={messages.next}
    >
      <TextField<RegistrationValues>
        name="username"
        type="email"
        label={formatMessage(messages.email)}
        helperText={EmailMessage}
        autoComplete="email"
        autoFocus={!hasError}
        onBlur={ignoreEmptyBlur}
      />
      {useSelector(passkeysOffered) && <PasskeyRegistration />}
      <PasswordField id="new-password" autoComplete="new-password" showHidePassword showRequirements />
      {!isKnown && <IdentityFields />}
      {onboard && (
        <TextField<RegistrationValues>
          name="cabinNumber"
          label={formatMessage(messages.stateroom)}
          clean={cleanCode}
        />
      )}
    </StepFormWrapper>
  );
};
