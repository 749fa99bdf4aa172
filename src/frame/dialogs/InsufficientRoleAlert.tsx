/*
 * Blocks a screen with a message about the guest's role; every answer navigates back, as there is
 * no `onConfirm`.
 */
import { DIALOG_ALERT } from '~/core/constants/dialogs';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { GateDialog } from './GateDialog';

export const InsufficientRoleAlert = () => (
  <GateDialog type={DIALOG_ALERT} message={formatMessage(messages.insufficientRole)} />
);
