/*
 * Tells the guest which address the instructions went to. The request is already over:
 * `choosePasswordResetOption` navigates here after a reply with an `emailOption`, so this screen
 * sends nothing and just leads back to `/login`.
 */
import { useDispatch, useSelector } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { messages } from '~/messages/messages';
import { userEmail } from '~/state/account/accountForms';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { CenteredColumn } from '~/widgets/page/CenteredColumn';
import { Text } from '~/widgets/Text';
import { Body1 } from '~/widgets/typography/Typography';
import { FormPage } from '../FormPage';

export const ResetRequestReceivedScreen = () => {
  const dispatch = useDispatch();
  // The address saved in the store at the first step, which is not taken from the `emailOption` in
  // the server's reply.
  const email = useSelector(userEmail);
  usePageTitle(messages.requestReceived, messages.forgotPassword);
  return (
    <FormPage title={messages.requestReceived} subtitle={messages.emailSentTo}>
      <CenteredColumn>
        <Body1 bold>{email}</Body1>
        <Body1 align="center" margin="1.5rem 0">
          <Text message={messages.checkInbox} />
        </Body1>
        <Button
          type="button"
          kind={BUTTON_KINDS.PRIMARY_CTA}
          onClick={() => dispatch(navigatePush('/login'))}
        >
          <Text message={messages.gotIt} />
        </Button>
      </CenteredColumn>
    </FormPage>
  );
};
