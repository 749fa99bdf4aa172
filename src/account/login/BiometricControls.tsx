import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { biometricsRetrievePassword } from '~/core/actions/biometrics';
import type { LoginValues } from '~/core/actions/session';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { biometrics } from '~/state/device';
import { styled } from '~/theme/styled';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { CheckboxField } from '~/widgets/fields/CheckboxField';
import { Text } from '~/widgets/Text';

const ByTouch = styled(Button)({ margin: '0.75rem 0 0' });

/** Returns a function that shows the biometric prompt and signs in with the password from the keychain. */
const useBiometricLogin = () => {
  const dispatch = useDispatch();
  return () => void dispatch(biometricsRetrievePassword(formatMessage(messages.authenticateToProceed)));
};

/**
 * Shows the biometric prompt when the form opens. The prompt pauses and resumes the app, which reloads the
 * biometrics settings, so the prompt shows again only if their values have changed.
 */
export const useBiometricPrompt = (isWanted: boolean) => {
  const { available = false, enabled = false } = useSelector(biometrics);
  const signIn = useEffectEvent(useBiometricLogin());
  const isDue = isWanted && available && enabled;
  useEffect(() => {
    if (isDue) signIn();
  }, [isDue]);
};

/** Offers the biometric sign-in, or offers to enable it for the next time. */
export const BiometricControls = () => {
  const { available, enabled } = useSelector(biometrics);
  const signIn = useBiometricLogin();
  if (!available) return null;
  if (!enabled) {
    return (
      <CheckboxField<LoginValues> name="enableBiometrics" label={<Text message={messages.enableTouchId} />} />
    );
  }
  return (
    <ByTouch type="button" kind={BUTTON_KINDS.TEXT} onClick={signIn}>
      <Text message={messages.loginWithTouchId} />
    </ByTouch>
  );
};
