/*
 * Holds the chat state: the mode, the conversation list, the open conversation, contacts, stored
 * messages and the progress of paging. Each branch first handles an action by itself. Two further
 * steps then see the combined result, because they need several branches at once: one updates the
 * open conversation, the other records where stored messages may have a gap. The paging run in the
 * epics reads these marks and counts to decide how far back to load, and `openConversation` clears
 * the mark when a run is complete.
 */
import { combineReducers, createReducer, isAnyOf, type UnknownAction } from '@reduxjs/toolkit';
import { locationChanged } from '~/core/actions/app';
import * as actions from '~/core/actions/chat';
import { updateUnreadMessageCount } from '~/core/actions/chatSocket';
import { CHAT_MODES, CHAT_PAGE_SIZE } from '~/core/constants/chat';
import { withoutKey } from '~/core/helpers/records';
import { findContact, findOther } from '~/state/messaging/chatNames';
import type { ChatConversations, ChatMessage, ChatState } from '~/state/types/chat';

const endsMode = isAnyOf(
  locationChanged,
  actions.addContactSuccess,
  actions.turnOffSearchMode,
  actions.blockContactSuccess,
  actions.deleteContactSuccess,
  actions.leaveConversationSuccess,
  actions.clearChatSearch,
);

/**
 * Toggling goes back to SELECT from any other mode, so it also leaves a search or a failed block.
 * A search without hits gets a mode of its own.
 */
const chatMode = createReducer<ChatState['chatMode']>(CHAT_MODES.SELECT, builder =>
  builder
    .addCase(actions.toggleChatMode, mode =>
      mode === CHAT_MODES.SELECT ? CHAT_MODES.EDIT : CHAT_MODES.SELECT,
    )
    .addCase(actions.searchUsersSuccess, (_mode, { users }) =>
      users.length > 0 ? CHAT_MODES.SEARCH : CHAT_MODES.SEARCH_FAILURE,
    )
    .addCase(actions.blockContactFailure, () => CHAT_MODES.BLOCK_CONTACT_FAILURE)
    .addMatcher(endsMode, () => CHAT_MODES.SELECT),
);

/** The server lists a conversation from its first message on. Until the next load, the app adds it itself. */
const withNewConversation = (state: ChatConversations, message: ChatMessage, recipient: string) => {
  const { conversationId: id, senderId, recipients = [senderId, recipient] } = message;
  if (state.convoList.some(conversation => conversation.id === id)) return state;
  // The partner is whichever participant did not send the message, with the addressed recipient as
  // fallback. The unread count starts at 0, because the guest wrote this message.
  const partner = findOther(recipients, senderId) ?? recipient;
  return {
    convoList: [
      ...state.convoList,
      {
        id,
        lastMessage: message,
        owner: senderId,
        participants: recipients,
        unapprovedParticipants: partner,
      },
    ],
    unreadCountMap: { ...state.unreadCountMap, [id]: 0 },
    userMap: {
      ...state.userMap,
      [partner]: { handle: null, name: null, contactStatus: 'APPROVED', blocked: false },
    },
  };
};

/**
 * A loaded list replaces everything here. An announcement from the websocket replaces only the
 * counts, and does so as a whole: a conversation missing from the new map has no count any more.
 */
const conversations = createReducer<ChatConversations>(
  { convoList: [], unreadCountMap: {}, userMap: {} },
  builder =>
    builder
      .addCase(actions.getAllConversationsSuccess, (_state, action) => action.conversations)
      .addCase(updateUnreadMessageCount, (state, { payload }) => ({
        ...state,
        unreadCountMap: payload.unreadMap ?? {},
      }))
      .addCase(actions.leaveConversationSuccess, (state, { conversationId }) => ({
        ...state,
        convoList: state.convoList.filter(({ id }) => id !== conversationId),
        unreadCountMap: withoutKey(state.unreadCountMap, conversationId),
      }))
      .addCase(actions.sendMessageSuccess, (state, { message, conversationPartner }) =>
        withNewConversation(state, message, conversationPartner),
      ),
);

/**
 * Serves as the initial state and as the base for each switch, so a newly opened conversation
 * starts without the participants, flags or created id of the last one.
 */
const noConversation: ChatState['currentConversation'] = {
  id: null,
  creating: false,
  createdId: null,
  clearInputBox: false,
  participants: [],
};

/** Once the guest has left the contact list, also for editing or a search, a late reply must open nothing. */
const endsCreation = isAnyOf(
  actions.createConversationFailure,
  actions.startSearchChatUsers,
  actions.toggleChatMode,
  locationChanged,
);

/** `participants` belong to `id`: another conversation must never inherit them. */
const currentConversation = createReducer(noConversation, builder =>
  builder
    .addCase(actions.startCreateConversation, state => ({ ...state, creating: true, participants: [] }))
    .addCase(actions.setActiveConversation, (state, { conversationId: id }) =>
      id === state.id ? { ...state, createdId: null } : { ...noConversation, id },
    )
    .addCase(actions.createConversationSuccess, (state, { conversation: { id, participants } }) =>
      state.creating ? { ...noConversation, id, createdId: id, participants } : state,
    )
    .addCase(actions.leaveConversationSuccess, (state, { conversationId }) =>
      state.id === conversationId ? noConversation : state,
    )
    .addCase(actions.chatInputBoxCleared, state => ({ ...state, clearInputBox: false }))
    .addMatcher(endsCreation, state => (state.creating ? { ...state, creating: false } : state)),
);

/**
 * Each of these replies carries the full contact list, so it replaces the stored one. Null lasts
 * until the first of them arrives.
 */
const contacts = createReducer<ChatState['contacts']>(null, builder =>
  builder.addMatcher(
    isAnyOf(actions.getContactsSuccess, actions.addContactSuccess, actions.deleteContactSuccess),
    (_state, action) => action.contacts,
  ),
);

const selectedChatItem = createReducer<ChatState['selectedChatItem']>(null, builder =>
  builder
    .addCase(actions.setSelectedChatItem, (_state, { id }) => id)
    .addMatcher(isAnyOf(actions.leaveConversationSuccess, actions.blockContactSuccess), () => null),
);

const notified = createReducer<ChatState['notified']>({ id: null, count: 0 }, builder =>
  builder.addCase(actions.setChatNotified, (_state, { id, count }) => ({ id, count })),
);

const contactSearchResults = createReducer<ChatState['contactSearchResults']>([], builder =>
  builder
    .addCase(actions.searchUsersSuccess, (_state, { users }) => users)
    .addCase(actions.clearChatSearch, () => []),
);

/**
 * Choosing another contact or another action starts from these values, which clears an earlier
 * confirmation and error.
 */
const noContact: ChatState['currentContact'] = {
  actionType: null,
  contact: null,
  confirmed: false,
  error: null,
};

/**
 * A failed action is not among these. It keeps the contact and the action, withdraws the
 * confirmation and stores the error, so the guest can confirm again.
 */
const endsSelection = isAnyOf(
  locationChanged,
  actions.addContactSuccess,
  actions.deleteContactSuccess,
  actions.blockContactSuccess,
  actions.unblockContactSuccess,
);

/** A reload keeps the selection while its contact is listed, so that the guest never acts on the wrong one. */
const currentContact = createReducer(noContact, builder =>
  builder
    .addCase(actions.getContactsSuccess, (state, action) =>
      findContact(action.contacts, state.contact) ? state : noContact,
    )
    .addCase(actions.setSelectedContact, (_state, { contact }) => ({ ...noContact, contact }))
    .addCase(actions.setChatContactAction, (state, { actionType }) =>
      state.contact || !actionType ? { ...noContact, contact: state.contact, actionType } : state,
    )
    .addCase(actions.chatContactActionConfirmed, state => ({ ...state, confirmed: true }))
    .addMatcher(endsSelection, () => noContact)
    .addMatcher(
      isAnyOf(actions.deleteContactFailure, actions.blockContactFailure, actions.unblockContactFailure),
      (state, { error }) => ({ ...state, confirmed: false, error }),
    ),
);

/** Keeps one copy of each message, the newer one, in the order of sending. */
const mergeChatMessages = (stored: ChatState['messages'], id: string, added: readonly ChatMessage[]) => {
  // An empty page returns the same object, so selectors see no change.
  if (added.length === 0) return stored;
  // Later entries replace earlier ones with the same id. Stored a and b merged with a new b and c
  // give a, the new b, and c.
  const byId = new Map([...(stored[id] ?? []), ...added].map(message => [message.id, message]));
  // The order from oldest to newest is an invariant: `at(-1)` and `findLast` below take the newest
  // message from the end.
  return { ...stored, [id]: [...byId.values()].sort((first, second) => first.sentAt - second.sentAt) };
};

/** A plain reducer, because Immer would wrap every stored message in a draft. */
const messages = (state: ChatState['messages'] = {}, action: UnknownAction): ChatState['messages'] => {
  if (actions.getMessagesInConversationSuccess.match(action)) {
    // Pages arrive with the newest message first, as the paging run continues from the last one.
    // Reversing them matters for equal `sentAt` values, since the sort is stable and keeps the
    // order it is given.
    return mergeChatMessages(state, action.conversation.id, [...action.conversation.messages].reverse());
  }
  if (actions.sendMessageSuccess.match(action)) {
    return mergeChatMessages(state, action.message.conversationId, [action.message]);
  }
  return actions.leaveConversationSuccess.match(action) ? withoutKey(state, action.conversationId) : state;
};

/**
 * Only resets happen here. The counting is done in `followOpenConversation`, which knows whether a
 * page belongs to the open conversation.
 */
const messagesRetrieved = createReducer(0, builder =>
  builder
    .addCase(actions.startGetAllMessagesInCurrentConversation, () => 0)
    .addCase(actions.setAtEndOfMessages, (count, { isAtEnd }) => (isAtEnd ? 0 : count)),
);

/** The state of an unfinished paging run is reset when its conversation opens again. */
const atEndOfMessages = createReducer<ChatState['atEndOfMessages']>({}, builder =>
  builder
    .addCase(actions.setAtEndOfMessages, (state, { id, isAtEnd }) => ({ ...state, [id]: isAtEnd }))
    .addCase(actions.setActiveConversation, (state, { conversationId }) =>
      withoutKey(state, conversationId ?? ''),
    ),
);

/**
 * Marks conversations whose paging run has once come to its end. For these, a later run may stop
 * early instead of reading all the way back.
 */
const opened = createReducer<ChatState['opened']>({}, builder =>
  builder
    .addCase(actions.openConversation, (state, { id }) => ({ ...state, [id]: true }))
    .addCase(actions.leaveConversationSuccess, (state, { conversationId }) =>
      withoutKey(state, conversationId),
    ),
);

/**
 * Marks are only removed here, and `notePossibleGap` sets them. A finished run dispatches
 * `openConversation`, which says that the gap is closed.
 */
const completeUntil = createReducer<ChatState['completeUntil']>({}, builder =>
  builder
    .addCase(actions.openConversation, (state, { id }) => withoutKey(state, id))
    .addCase(actions.leaveConversationSuccess, (state, { conversationId }) =>
      withoutKey(state, conversationId),
    ),
);

const sendingTo = createReducer<ChatState['sendingTo']>([], builder =>
  builder
    .addCase(actions.startSendMessage, (state, { conversationPartner }) => [...state, conversationPartner])
    .addMatcher(isAnyOf(actions.sendMessageSuccess, actions.sendMessageFailure), (state, action) =>
      state.filter(partner => partner !== action.conversationPartner),
    ),
);

type Matcher = { match(action: unknown): boolean };

/**
 * Makes a reducer for one flag. The flag turns true with `setBy` and stays so until an action from
 * `clearedBy` arrives; other actions leave it as it is. For example, a failed list load holds
 * until the next load starts.
 */
const failure =
  (setBy: Matcher, clearedBy: readonly Matcher[]) =>
  (hasFailed = false, action: UnknownAction) =>
    setBy.match(action) || (hasFailed && !clearedBy.some(creator => creator.match(action)));

const failed = combineReducers({
  conversations: failure(actions.getAllConversationsFailure, [
    actions.startGetAllConversations,
    actions.getAllConversationsSuccess,
    actions.chatRegisterSuccess,
  ]),
  paging: failure(actions.pagingFailed, [
    actions.startGetAllMessagesInCurrentConversation,
    actions.setActiveConversation,
  ]),
  leave: failure(actions.leaveConversationFailure, [
    actions.startLeaveConversation,
    actions.toggleChatMode,
    locationChanged,
  ]),
});

const branches = combineReducers({
  chatMode,
  conversations,
  currentConversation,
  contacts,
  selectedChatItem,
  notified,
  contactSearchResults,
  currentContact,
  messages,
  messagesRetrieved,
  atEndOfMessages,
  opened,
  completeUntil,
  sendingTo,
  failed,
});

/**
 * The list knows the participants of a listed conversation. One that was just created may not be
 * listed, so the participants from the create reply stand in for them.
 */
const isWritingTo = (
  { currentConversation: open, conversations: { convoList } }: ChatState,
  partner: string,
) => (convoList.find(({ id }) => id === open.id)?.participants ?? open.participants).includes(partner);

/** The changes that hold only for the open conversation. A late reply for another one leaves them alone. */
const followOpenConversation = (state: ChatState, action: UnknownAction): ChatState => {
  if (actions.sendMessageSuccess.match(action) && isWritingTo(state, action.conversationPartner)) {
    const id = action.message.conversationId;
    // The server's id becomes the open one, even if it differs from the id before. A following
    // `setActiveConversation` with this id then keeps `clearInputBox`, which stays true until
    // `chatInputBoxCleared`.
    return { ...state, currentConversation: { ...noConversation, id, clearInputBox: true } };
  }
  if (actions.getMessagesInConversationSuccess.match(action)) {
    const { id, direction, messages: page } = action.conversation;
    // New messages do not count towards the limit of a paging run, which measures only how far
    // back it has read.
    if (id !== state.currentConversation.id || direction === 'after') return state;
    // A page without a direction is the first of a run and restarts the count. A first page of 30
    // messages and an older one of 20 give 30, then 50.
    return { ...state, messagesRetrieved: (direction ? state.messagesRetrieved : 0) + page.length };
  }
  return state;
};

/**
 * Newer messages can be stored before those in between: while a paging run reads back from the newest page, when the
 * guest sends a message after others from another device, and with a full page of new ones. The end of a paging run
 * closes the gap.
 */
const notePossibleGap = (state: ChatState, action: UnknownAction): ChatState => {
  // An existing mark stays, because it is the older end of the gap. If messages are complete until
  // 100 and the guest sends at 130 and 140, the mark remains 100. Without an earlier message it is
  // 0, so any message counts as newer than the mark.
  const note = (id: string, lastSentAt = 0) =>
    id in state.completeUntil
      ? state
      : { ...state, completeUntil: { ...state.completeUntil, [id]: lastSentAt } };

  if (actions.startGetAllMessagesInCurrentConversation.match(action)) {
    const { id } = state.currentConversation;
    // The mark is set before the first page arrives, while the last stored message is still the
    // newest one from before the run.
    return id === null ? state : note(id, state.messages[id]?.at(-1)?.sentAt);
  }
  if (actions.sendMessageSuccess.match(action)) {
    const { id, conversationId } = action.message;
    // The branches have already stored the sent message, so it has to be skipped to find the
    // newest one before it.
    return note(conversationId, state.messages[conversationId]?.findLast(one => one.id !== id)?.sentAt);
  }
  if (actions.getMessagesInConversationSuccess.match(action)) {
    const { id, direction, offsetTime, messages: page } = action.conversation;
    // The page is already stored too, so the mark comes from the time the request started at. A
    // shorter page reached the newest message and leaves no gap.
    return direction === 'after' && page.length >= CHAT_PAGE_SIZE ? note(id, offsetTime) : state;
  }
  return state;
};

/**
 * The order matters: both later steps read what the branches have stored for this same action, and
 * each returns the state unchanged for actions that do not concern it.
 */
export const chat = (state: ChatState | undefined, action: UnknownAction): ChatState =>
  notePossibleGap(followOpenConversation(branches(state, action), action), action);
