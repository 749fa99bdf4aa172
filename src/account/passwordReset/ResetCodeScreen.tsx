import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { ResetCodeForm } from './ResetCodeForm';
import { ResetStep } from './ResetStep';

export const ResetCodeScreen = () => {
  usePageTitle(formatMessage(messages.resetCode), formatMessage(messages.forgotPassword));
  return (
    <ResetStep title={messages.resetCode} subtitle={messages.getCodeFromGuestServices}>
      <ResetCodeForm />
    </ResetStep>
  );
};
