/*
 * Asks for confirmation of the pending contact action and starts it. The store holds the action
 * type, the confirmation and any error, while `CONTACT_ACTIONS` supplies the matching texts and
 * request. An answer is dispatched back to the store, whose state then decides whether the dialog
 * is open and what it says.
 */
import { useDispatch, useSelector } from 'react-redux';
import {
  chatContactActionConfirmed,
  setChatContactAction,
  startBlockContact,
  startDeleteContact,
  startUnblockContact,
} from '~/core/actions/chat';
import { DIALOG_ANSWERS, DIALOG_CONFIRM } from '~/core/constants/dialogs';
import { phoneDialog } from '~/core/phone/dialogs';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { chatCurrentContact } from '~/state/messaging/chat';
import { chatCurrentContactInfo } from '~/state/messaging/conversations';
import { AppDialog } from '~/widgets/dialogs/AppDialog';

/**
 * Keys must equal the `actionType` values in the store. They also appear in the failure text, in
 * lower case.
 */
export const CONTACT_ACTIONS = {
  BLOCK: {
    start: startBlockContact,
    title: messages.blockContact,
    body: messages.blockContactBodyText,
    button: messages.block,
  },
  DELETE: {
    start: startDeleteContact,
    title: messages.deleteContact,
    body: messages.deleteContactBodyText,
    button: messages.delete,
  },
  UNBLOCK: {
    start: startUnblockContact,
    title: messages.unblockContact,
    body: messages.unblockContactBodyText,
    button: messages.unblock,
  },
};

/** Asks before the selected contact is blocked, unblocked or deleted, and asks again after a failure. */
export const ContactActionDialog = ({ onAnswer }: { onAnswer?(isConfirmed: boolean): void }) => {
  const dispatch = useDispatch();
  const { actionType, confirmed, error } = useSelector(chatCurrentContact);
  const contact = useSelector(chatCurrentContactInfo);
  // Both are needed: the type selects the texts and request, the contact supplies the name and id.
  if (!actionType || !contact) return null;

  const { start, title, body, button } = CONTACT_ACTIONS[actionType];
  const label = formatMessage(button);
  // For `BLOCK` the verb is "block".
  const failed = { verb: actionType.toLowerCase(), subject: formatMessage(messages.contact).toLowerCase() };

  const answer = (pressed: number) => {
    // Any answer other than OK counts as a refusal, which clears the action and sends no request.
    const isConfirmed = pressed === DIALOG_ANSWERS.OK;
    onAnswer?.(isConfirmed);
    // The confirmation is dispatched before the request starts, so that it cannot follow, and
    // overwrite, the request's own outcome.
    dispatch(isConfirmed ? chatContactActionConfirmed() : setChatContactAction(null));
    if (isConfirmed) dispatch(start(contact.fidelioId));
  };

  return (
    <AppDialog
      type={DIALOG_CONFIRM}
      // Any press closes a native dialog. A failure resets `confirmed`, which opens it again.
      isOpen={!(confirmed && phoneDialog(DIALOG_CONFIRM))}
      title={formatMessage(title)}
      message={error ? formatMessage(messages.chatModalError, failed) : formatMessage(body)}
      buttons={{ ok: { label, ariaLabel: `${label} ${contact.fullName}` } }}
      onButtonPress={answer}
    />
  );
};
