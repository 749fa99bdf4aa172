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

/** Has the phone check a finger or a face, and signs in with the password that it keeps behind it. */
const useBiometricLogin = () => {
  const dispatch = useDispatch();
  return () => void dispatch(biometricsRetrievePassword(formatMessage(messages.authenticateToProceed)));
};

/**
 * Asks for the finger or face as soon as the form opens. The phone's own prompt sends the app to the background
 * and back, which reads the settings again: only another answer may ask again.
 */
export const useBiometricPrompt = (isWanted: boolean) => {
  const { available = false, enabled = false } = useSelector(biometrics);
  const signIn = useEffectEvent(useBiometricLogin());
  const isDue = isWanted && available && enabled;
  useEffect(() => {
    if (isDue) signIn();
  }, [isDue]);
};

/** Offers to sign in by finger or face, or to do so from the next time on. */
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
