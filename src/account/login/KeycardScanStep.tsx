/*
 * Shows a keycard scan form together with its own notice for a refused camera. Submitting the form
 * calls `scan` from the hook, and the hook's `isCameraRefused` decides whether the notice appears
 * above the button. The notice leads to the phone's settings, where the guest can allow the camera
 * before scanning again.
 */
import { validateKeyCardAction } from '~/core/actions/session';
import { FORM_NAMES } from '~/core/constants/forms';
import { NATIVE_SETTINGS_KEYS } from '~/core/constants/nativeSettings';
import { logApp } from '~/core/log';
import { isInsideBridge } from '~/core/phone/device';
import { openNativeSettings } from '~/core/phone/nativeSettings';
import { messages } from '~/messages/messages';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { Form } from '~/widgets/forms/Form';
import { CenteredColumn } from '~/widgets/page/CenteredColumn';
import { Text } from '~/widgets/Text';
import { Body1 } from '~/widgets/typography/Typography';
import { useKeycardScan } from './useKeycardScan';

/**
 * Does nothing visible outside the app's bridge, since there are no native settings to open there.
 */
const openSettings = () => {
  if (isInsideBridge()) openNativeSettings(NATIVE_SETTINGS_KEYS.SETTINGS);
  else logApp('this is not a device');
};

/**
 * The alert role lets a screen reader announce the notice when it appears. It is rendered inside
 * the form, so its button has the type `button` to keep a click from submitting and starting
 * another scan.
 */
const CameraNotice = () => (
  <Body1 role="alert" aria-live="polite" align="center">
    <Text message={messages.barcodeScannerUnavailable} />{' '}
    <Button type="button" kind={BUTTON_KINDS.TEXT_LINK} normalCase onClick={openSettings}>
      <Text message={messages.deviceSettings} />
    </Button>
    .
  </Body1>
);

export const KeycardScanStep = () => {
  const { scan, isCameraRefused } = useKeycardScan();
  // `void` drops the promise of `scan`, so the form learns of the progress only through the wait
  // named in `isSubmittingAction`.
  return (
    <Form
      form={FORM_NAMES.SIMPLE_LOGIN_SCAN_KEYCARD}
      isSubmittingAction={validateKeyCardAction.type}
      onSubmit={() => void scan()}
    >
      <CenteredColumn>
        <Body1 align="center" margin="0 0 1.5rem">
          <Text message={messages.simpleLoginStep1SubTitle} />
        </Body1>
        {isCameraRefused && <CameraNotice />}
        <Button kind={BUTTON_KINDS.PRIMARY_CTA}>
          <Text message={messages.scanKeycard} />
        </Button>
      </CenteredColumn>
    </Form>
  );
};
