/*
 * Lets a guest turn biometric sign-in on or off. The switch shows the `enabled` value of the store
 * and does not flip by itself: pressing it opens either the password form or a confirmation
 * dialog. Submitting the form dispatches `storeBiometricPassword`, whose epic saves the entry,
 * sets `enabled` and reports success to the form, which then closes. Confirming the dialog
 * dispatches the two switch-off actions directly.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { biometricsKeyDelete, setBiometricsEnabled, storeBiometricPassword } from '~/core/actions/biometrics';
import { DIALOG_ANSWERS, DIALOG_CONFIRM } from '~/core/constants/dialogs';
import { FORM_NAMES } from '~/core/constants/forms';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { biometrics } from '~/state/device';
import { styled } from '~/theme/styled';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { SubmitButton } from '~/widgets/button/SubmitButton';
import { AppDialog } from '~/widgets/dialogs/AppDialog';
import { ControlLabel } from '~/widgets/fields/ControlLabel';
import { PasswordField } from '~/widgets/fields/PasswordField';
import { Switch } from '~/widgets/fields/Switch';
import { Form } from '~/widgets/forms/Form';
import { useFormSucceeded, useIsFormValid } from '~/widgets/forms/formState';
import { requireFields } from '~/widgets/forms/requireFields';
import { Text } from '~/widgets/Text';
import { Body2 } from '~/widgets/typography/Typography';
import { FormButtons } from '../FormButtons';
import { BIOMETRICS_PASSWORD_KEY } from './epics';

/**
 * Ties the form, its validity, its success state and the epic's outcome together; all of them must
 * use the same name.
 */
const FORM = FORM_NAMES.BIOMETRICS_PASSWORD_SAVE;

interface PasswordValues {
  password: string;
}

const validate = requireFields<PasswordValues>({ password: messages.passwordValidation });

const SwitchRow = styled(ControlLabel)({
  display: 'flex',
  justifyContent: 'space-between',
  margin: '0.5rem 0 0',
});

/**
 * The dispatched action carries the form's name, so the epic can report success or failure back to
 * this form. Cancel is a plain `button`, which keeps it from submitting.
 */
const PasswordForm = ({ onCancel }: { onCancel(): void }) => {
  const dispatch = useDispatch();
  const isValid = useIsFormValid(FORM);
  return (
    <Form<PasswordValues>
      form={FORM}
      isSubmittingAction={storeBiometricPassword}
      submitAsSideEffect
      validate={validate}
      onSubmit={({ password }) => void dispatch(storeBiometricPassword(FORM)(password))}
    >
      <PasswordField
        label={formatMessage(messages.enterYourPassword)}
        autoComplete="off"
        clean={password => password.trim()}
        showHidePassword
      />
      <FormButtons>
        <SubmitButton buttonWidth="100%" disabled={!isValid}>
          <Text message={messages.confirm} />
        </SubmitButton>
        <Button kind={BUTTON_KINDS.SECONDARY_CTA} buttonWidth="100%" type="button" onClick={onCancel}>
          <Text message={messages.cancel} />
        </Button>
      </FormButtons>
    </Form>
  );
};

/** Switching on stores the guest's password in the phone's keychain; switching off deletes it there. */
export const BiometricsSwitch = () => {
  const dispatch = useDispatch();
  const { enabled = false } = useSelector(biometrics);
  const isSaved = useFormSucceeded(FORM);
  // Undefined means that neither the form nor the dialog is open. A single value keeps them from
  // being open together.
  const [step, setStep] = useState<'password' | 'confirmOff'>();

  // Depends on `isSaved` alone, so opening the form does not run it. A failed save leaves the form
  // open.
  useEffect(() => {
    if (isSaved) setStep(undefined);
  }, [isSaved]);

  // Any answer closes the dialog, but only OK changes something. `enabled` turns false at once,
  // without waiting for the keychain to delete the entry.
  const answerSwitchOff = (answer: number) => {
    setStep(undefined);
    if (answer !== DIALOG_ANSWERS.OK) return;
    dispatch(setBiometricsEnabled(false));
    dispatch(biometricsKeyDelete(BIOMETRICS_PASSWORD_KEY));
  };

  return (
    <>
      <SwitchRow
        labelPlacement="start"
        label={
          <Body2 component="span">
            <Text message={messages.enableTouchId} />
          </Body2>
        }
        control={<Switch checked={enabled} onChange={() => setStep(enabled ? 'confirmOff' : 'password')} />}
      />
      {step === 'password' && <PasswordForm onCancel={() => setStep(undefined)} />}
      <AppDialog
        type={DIALOG_CONFIRM}
        isOpen={step === 'confirmOff'}
        title={formatMessage(messages.confirm)}
        message={formatMessage(messages.disableConfirmTouchId)}
        onButtonPress={answerSwitchOff}
      />
    </>
  );
};
