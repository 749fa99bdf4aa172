/*
 * Defines the actions of the guest chat: conversations, message pages, sending, contacts, user
 * search and notifications. Most requests pair a start action with a success and a failure action,
 * and the outcome carries what a handler needs to file the result. Nothing here runs a request or
 * keeps state; each creator only shapes its arguments into an action. Creators from `defineAction`
 * put their fields directly on the action, while the two made with `createAction` carry their
 * value in `payload`, so a handler must read each kind differently.
 */
import { createAction } from '@reduxjs/toolkit';
import type {
  ChatContact,
  ChatConversations,
  ChatMessage,
  ContactActionType,
  Conversation,
  MessagePage,
  MessagePageRequest,
} from '~/state/types/chat';
import type { RequestFailure } from '../api/types';
import { defineAction, withError } from './define';
import { ACTION_TYPES } from './types';

/**
 * These three builders fix the field name that handlers read. `withId('c1')` gives `{ id: 'c1' }`,
 * whereas `withContactId('c1')` gives `{ contactId: 'c1' }`, so swapping one for the other leaves
 * the handler's field undefined.
 */
const withId = (id: string) => ({ id });
const withContactId = (contactId: string) => ({ contactId });
const withContacts = (contacts: readonly ChatContact[]) => ({ contacts });

export const toggleChatMode = defineAction(ACTION_TYPES.TOGGLE_CHAT_MODE);
export const setSelectedChatItem = defineAction(ACTION_TYPES.SET_SELECTED_CHAT_ITEM, withId);

export const startGetAllConversations = defineAction(ACTION_TYPES.START_GET_ALL_CONVERSATIONS);
export const getAllConversationsSuccess = defineAction(
  ACTION_TYPES.GET_ALL_CONVERSATIONS_SUCCESS,
  (conversations: ChatConversations) => ({ conversations }),
);
export const getAllConversationsFailure = defineAction(ACTION_TYPES.GET_ALL_CONVERSATIONS_FAILURE, withError);

export const startCreateConversation = defineAction(
  ACTION_TYPES.START_CREATE_CONVERSATION,
  (recipientId: string) => ({ recipientId }),
);
export const createConversationSuccess = defineAction(
  ACTION_TYPES.CREATE_CONVERSATION_SUCCESS,
  (conversation: Conversation) => ({ conversation }),
);
export const createConversationFailure = defineAction(ACTION_TYPES.CREATE_CONVERSATION_FAILURE, withError);

/**
 * Null is accepted, so a handler must cope with having no active conversation. The field is
 * `conversationId` here but `id` in `openConversation`.
 */
export const setActiveConversation = defineAction(
  ACTION_TYPES.SET_ACTIVE_CONVERSATION,
  (conversationId: string | null) => ({ conversationId }),
);
export const openConversation = defineAction(ACTION_TYPES.OPEN_CONVERSATION, withId);
export const startLeaveConversation = defineAction(ACTION_TYPES.START_LEAVE_CONVERSATION, withId);
/**
 * The request names the conversation `id`, but its success names it `conversationId`. A handler
 * that serves both has to read two different fields.
 */
export const leaveConversationSuccess = defineAction(
  ACTION_TYPES.LEAVE_CONVERSATION_SUCCESS,
  (conversationId: string) => ({ conversationId }),
);
export const leaveConversationFailure = defineAction(ACTION_TYPES.LEAVE_CONVERSATION_FAILURE, withError);

/** Loads page after page of the open conversation, newest first. */
export const startGetAllMessagesInCurrentConversation = defineAction(
  ACTION_TYPES.START_GET_ALL_MESSAGES_IN_CURRENT_CONVERSATION,
);
/** One page: the messages before or after the time of a message that is known already. */
export const startGetMessagesInConversation = defineAction(
  ACTION_TYPES.START_GET_MESSAGES_IN_CONVERSATION,
  (request: MessagePageRequest) => ({ ...request }),
);
export const getMessagesInConversationSuccess = defineAction(
  ACTION_TYPES.GET_MESSAGES_IN_CONVERSATION_SUCCESS,
  (conversation: MessagePage) => ({ conversation }),
);
/**
 * Takes the request that failed as its second argument and keeps only two of its fields, renaming
 * one: a request with `conversationId: 'c1'` yields `id: 'c1'`, and `direction` passes through
 * unchanged. Together they tell a handler which end of which conversation did not load.
 */
export const getMessagesInConversationFailure = defineAction(
  ACTION_TYPES.GET_MESSAGES_IN_CONVERSATION_FAILURE,
  (error: unknown, { conversationId, direction }: MessagePageRequest) => ({
    error,
    id: conversationId,
    direction,
  }),
);
/** The paging run of this conversation has ended because a request failed. */
export const pagingFailed = createAction<string>('chat/pagingFailed');
/**
 * The flag goes both ways: `('c1', true)` marks conversation c1 as read to its end, and `('c1',
 * false)` takes that mark back. The id is required because the end is known per conversation.
 */
export const setAtEndOfMessages = defineAction(
  ACTION_TYPES.AT_END_OF_MESSAGES,
  (id: string, isAtEnd: boolean) => ({ id, isAtEnd }),
);

/** `conversationPartner` is the principal of the guest who gets the message. */
export const startSendMessage = defineAction(
  ACTION_TYPES.START_SEND_MESSAGE,
  (conversationPartner: string, messageBody: string) => ({ conversationPartner, messageBody }),
);
/**
 * The partner is passed beside the message, as in the failure below, so both outcomes can be
 * matched to the same recipient even when sends to several guests overlap.
 */
export const sendMessageSuccess = defineAction(
  ACTION_TYPES.SEND_MESSAGE_SUCCESS,
  (message: ChatMessage, conversationPartner: string) => ({
    message,
    conversationPartner,
  }),
);
/**
 * Carries the recipient but not the text that was sent. A handler that wants to offer the text
 * again must have kept it from `startSendMessage`.
 */
export const sendMessageFailure = defineAction(
  ACTION_TYPES.SEND_MESSAGE_FAILURE,
  (error: unknown, conversationPartner: string) => ({ error, conversationPartner }),
);
export const chatInputBoxCleared = defineAction(ACTION_TYPES.CHAT_INPUT_BOX_CLEARED);

export const startGetContacts = defineAction(ACTION_TYPES.START_GET_CONTACTS);
export const getContactsSuccess = defineAction(ACTION_TYPES.GET_CONTACTS_SUCCESS, withContacts);
/**
 * Unlike the other failures here, which accept an unknown error, this one requires a
 * `RequestFailure`. Its handlers may rely on that type, so callers must not pass an arbitrary
 * caught value.
 */
export const getContactsFailure = defineAction(
  ACTION_TYPES.GET_CONTACTS_FAILURE,
  (error: RequestFailure) => ({ error }),
);

/**
 * Picks the two fields by name, so any further property of the argument is dropped. When
 * `allowBlocked` is omitted it reaches the action as undefined, which a handler should treat as
 * not allowed.
 */
export const startAddContact = defineAction(
  ACTION_TYPES.START_ADD_CONTACT,
  ({ contactId, allowBlocked }: { contactId: string; allowBlocked?: boolean }) => ({
    allowBlocked,
    contactId,
  }),
);
/**
 * Brings a contact list together with the id of the new entry, since the list alone does not tell
 * which contact was added.
 */
export const addContactSuccess = defineAction(
  ACTION_TYPES.ADD_CONTACT_SUCCESS,
  (contacts: readonly ChatContact[], newContactId: string) => ({ contacts, newContactId }),
);
export const addContactFailure = defineAction(ACTION_TYPES.ADD_CONTACT_FAILURE, withError);

export const startDeleteContact = defineAction(ACTION_TYPES.START_DELETE_CONTACT, withContactId);
/**
 * Carries contacts like `getContactsSuccess` but not the id of the one deleted, so a handler works
 * from the list that it receives.
 */
export const deleteContactSuccess = defineAction(ACTION_TYPES.DELETE_CONTACT_SUCCESS, withContacts);
export const deleteContactFailure = defineAction(ACTION_TYPES.DELETE_CONTACT_FAILURE, withError);

export const startBlockContact = defineAction(ACTION_TYPES.START_BLOCK_CONTACT, withContactId);
/**
 * Has no fields, in contrast to the add and delete outcomes. A handler that needs to know who was
 * blocked must take it from `startBlockContact` or reload the contacts.
 */
export const blockContactSuccess = defineAction(ACTION_TYPES.BLOCK_CONTACT_SUCCESS);
export const blockContactFailure = defineAction(ACTION_TYPES.BLOCK_CONTACT_FAILURE, withError);

export const startUnblockContact = defineAction(ACTION_TYPES.START_UNBLOCK_CONTACT, withContactId);
export const unblockContactSuccess = defineAction(ACTION_TYPES.UNBLOCK_CONTACT_SUCCESS);
export const unblockContactFailure = defineAction(ACTION_TYPES.UNBLOCK_CONTACT_FAILURE, withError);

/** Selects a contact by their principal. */
export const setSelectedContact = defineAction(
  ACTION_TYPES.CHAT_CONTACT_SELECTED,
  (contact: string | null) => ({ contact }),
);
/** Asks the guest to confirm an action on the selected contact; null closes the dialog. */
export const setChatContactAction = defineAction(
  ACTION_TYPES.CHAT_CONTACT_ACTION,
  (actionType: ContactActionType | null = null) => ({ actionType }),
);
/**
 * Carries neither contact nor action type. Both come from `setSelectedContact` and
 * `setChatContactAction`, which therefore have to be dispatched before this one.
 */
export const chatContactActionConfirmed = defineAction(ACTION_TYPES.CHAT_CONTACT_ACTION_CONFIRMED);

/**
 * The search text is the `payload` itself, not a named field as in the neighbouring actions.
 */
export const startSearchChatUsers = createAction<string>('chat/startSearchChatUsers');
export const searchUsersSuccess = defineAction(
  ACTION_TYPES.SEARCH_USERS_SUCCESS,
  (users: readonly ChatContact[]) => ({ users }),
);
export const searchUsersFailure = defineAction(ACTION_TYPES.SEARCH_USERS_FAILURE, withError);
export const clearChatSearch = defineAction(ACTION_TYPES.CLEAR_CHAT_SEARCH);
export const turnOffSearchMode = defineAction(ACTION_TYPES.TURN_OFF_SEARCH_MODE);

export const startGetChatUser = defineAction(ACTION_TYPES.START_GET_CHAT_USER);
export const getChatUserSuccess = defineAction(ACTION_TYPES.GET_CHAT_USER_SUCCESS, (user: unknown) => ({
  user,
}));
export const getChatUserFailure = defineAction(ACTION_TYPES.GET_CHAT_USER_FAILURE, withError);
export const chatRegisterSuccess = defineAction(ACTION_TYPES.CHAT_REGISTER_SUCCESS);

/** Notifies the guest of new messages. `setChatNotified` stores the unread total that was announced. */
export const startChatNotification = defineAction(ACTION_TYPES.START_CHAT_NOTIFICATION);
/**
 * `id` may be null but has no default, so a caller without one must pass null explicitly to keep
 * `count` in second place.
 */
export const setChatNotified = defineAction(
  ACTION_TYPES.SET_CHAT_NOTIFIED,
  (id: number | null, count: number) => ({ id, count }),
);
