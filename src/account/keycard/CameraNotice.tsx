/*
 * Tells the guest that scanning failed because of the camera and offers a link to the phone's
 * settings. The scan step decides when it appears, and it holds no state of its own.
 */
import { NATIVE_SETTINGS_KEYS } from '~/core/constants/nativeSettings';
import { logApp } from '~/core/log';
import { isInsideBridge } from '~/core/phone/device';
import { openNativeSettings } from '~/core/phone/nativeSettings';
import { messages } from '~/messages/messages';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { Text } from '~/widgets/Text';
import { Body1 } from '~/widgets/typography/Typography';

/**
 * Native settings can only be opened from inside the app's bridge, so in an ordinary browser the
 * click writes a log line and nothing opens.
 */
const openSettings = () => {
  if (isInsideBridge()) openNativeSettings(NATIVE_SETTINGS_KEYS.SETTINGS);
  else logApp('this is not a device');
};

/** Says that the camera is not allowed, and links to the phone's settings. */
export const CameraNotice = () => (
  <Body1 role="alert" aria-live="polite" align="center" margin="0 0 1.5rem">
    <Text message={messages.barcodeScannerUnavailable} />{' '}
    <Button type="button" kind={BUTTON_KINDS.TEXT_LINK} normalCase onClick={openSettings}>
      <Text message={messages.deviceSettings} />
    </Button>
    .
  </Body1>
);
