/*
 * Asks the guest to scan the keycard and starts the scan when the form is submitted.
 * `useKeycardScan` does the work and opens the next step, while this component shows the button
 * and, after a camera refusal, the notice.
 */
import { validateKeyCardAction } from '~/core/actions/session';
import { FORM_NAMES } from '~/core/constants/forms';
import { messages } from '~/messages/messages';
import { SubmitButton } from '~/widgets/button/SubmitButton';
import { Form } from '~/widgets/forms/Form';
import { CenteredColumn } from '~/widgets/page/CenteredColumn';
import { Text } from '~/widgets/Text';
import { Body1 } from '~/widgets/typography/Typography';
import { CameraNotice } from './CameraNotice';
import { useKeycardScan } from './useKeycardScan';

export const KeycardScanStep = () => {
  // The hook marks the wait under the type of `validateKeyCardAction`, the same action the form
  // below watches, so both must change together.
  const { scan, isCameraRefused } = useKeycardScan();
  return (
    <Form
      form={FORM_NAMES.SIMPLE_LOGIN_SCAN_KEYCARD}
      isSubmittingAction={validateKeyCardAction}
      onSubmit={() => void scan()}
    >
      <CenteredColumn>
        <Body1 align="center" margin="0 0 1.5rem">
          <Text message={messages.simpleLoginStep1SubTitle} />
        </Body1>
        {isCameraRefused && <CameraNotice />}
        <SubmitButton>
          <Text message={messages.scanKeycard} />
        </SubmitButton>
      </CenteredColumn>
    </Form>
  );
};
