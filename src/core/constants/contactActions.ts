import { messages } from '~/messages/messages';

/** What the chat asks the guest to confirm; `actionName` is the creator that is dispatched then. */
export const CONTACT_ACTIONS = {
  BLOCK: {
    actionName: 'startBlockContact',
    name: 'BLOCK',
    titleText: messages.blockContact,
    buttonText: messages.block,
    bodyText: messages.blockContactBodyText,
  },
  DELETE: {
    actionName: 'startDeleteContact',
    name: 'DELETE',
    titleText: messages.deleteContact,
    buttonText: messages.delete,
    bodyText: messages.deleteContactBodyText,
  },
  UNBLOCK: {
    actionName: 'startUnblockContact',
    name: 'UNBLOCK',
    titleText: messages.unblockContact,
    buttonText: messages.unblock,
    bodyText: messages.unblockContactBodyText,
  },
} as const;
