/*
 * Gives `ResetCodeForm` a page of its own, with the same title and subtitle that
 * `ResetByEmailInstructions` puts above it.
 */
import { messages } from '~/messages/messages';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { FormPage } from '../FormPage';
import { ResetCodeForm } from './ResetCodeForm';

export const ResetCodeScreen = () => {
  usePageTitle(messages.resetCode, messages.forgotPassword);
  return (
    <FormPage title={messages.resetCode} subtitle={messages.getCodeFromGuestServices}>
      <ResetCodeForm />
    </FormPage>
  );
};
