import { CHAT_MODES } from '~/core/constants/chat';
import { endedBookings, nextUpcomingBooking, userIsOnNextBooking } from '../account/bookings';
import { NO_ENTRIES, NO_ITEMS } from '../empty';
import { settledIsSailing } from '../featureState';
import type { ChatConversations, ChatMessage, ChatState } from '../types/chat';
import type { RootState } from '../types/root';

export const chat = (state: RootState): Partial<ChatState> | undefined => state.chat;
export const chatMode = (state: RootState) => chat(state)?.chatMode;
/** A failed block leaves the list in edit mode, so that its dialog can offer another try. */
export const chatIsEditing = (state: RootState) =>
  chatMode(state) === CHAT_MODES.EDIT || chatMode(state) === CHAT_MODES.BLOCK_CONTACT_FAILURE;
export const chatSelectedChatItem = (state: RootState) => chat(state)?.selectedChatItem;
export const chatFailures = (state: RootState): Partial<ChatState['failed']> =>
  chat(state)?.failed ?? NO_ENTRIES;

/** The last notification about new messages: its id, and the unread total that it announced. */
export const chatNotifiedId = (state: RootState) => chat(state)?.notified?.id ?? null;
export const chatNotifiedCount = (state: RootState) => chat(state)?.notified?.count ?? 0;

/** The guest's contacts; null until they have been loaded. */
export const contacts = (state: RootState) => chat(state)?.contacts;

/** The block, unblock or deletion of a contact that the guest is about to confirm. */
export const chatCurrentContact = (state: RootState): Partial<ChatState['currentContact']> =>
  chat(state)?.currentContact ?? NO_ENTRIES;

export const chatConversations = (state: RootState): Partial<ChatConversations> | undefined =>
  chat(state)?.conversations;
export const chatConvoList = (state: RootState) => chatConversations(state)?.convoList;
export const chatUnreadCountMap = (state: RootState): Readonly<Record<string, number>> =>
  chatConversations(state)?.unreadCountMap ?? NO_ENTRIES;
/** The unread total as it was last loaded. */
export const loadedChatUnreadCount = (state: RootState) =>
  Object.values(chatUnreadCountMap(state)).reduce((sum, count) => sum + count, 0);

const isBetweenVoyages = (state: RootState) =>
  endedBookings(state).length > 0 &&
  !nextUpcomingBooking(state)?.currentCruise &&
  !userIsOnNextBooking(state) &&
  !settledIsSailing(state);

/** The unread total that the guest sees. After a voyage it is 0, because its messages cannot be opened any more. */
export const chatUnreadCountMapSum = (state: RootState) =>
  isBetweenVoyages(state) ? 0 : loadedChatUnreadCount(state);

/** The open conversation, or the one that is being started. */
export const chatCurrentConversation = (state: RootState): Partial<ChatState['currentConversation']> =>
  chat(state)?.currentConversation ?? NO_ENTRIES;
export const chatCurrentConversationId = (state: RootState) => chatCurrentConversation(state).id ?? null;
export const chatCurrentConversationCreatedId = (state: RootState) =>
  chatCurrentConversation(state).createdId ?? null;
export const chatCurrentConversationCreating = (state: RootState) =>
  chatCurrentConversation(state).creating || null;
export const chatClearInputBox = (state: RootState) => chatCurrentConversation(state).clearInputBox ?? null;
export const chatTempParticipants = (state: RootState) =>
  chatCurrentConversation(state).participants ?? NO_ITEMS;

export const chatMessages = (state: RootState): Readonly<Record<string, readonly ChatMessage[]>> =>
  chat(state)?.messages ?? NO_ENTRIES;
export const chatMessagesRetrieved = (state: RootState) => chat(state)?.messagesRetrieved ?? 0;
export const chatAtEndOfMessages = (state: RootState) => chat(state)?.atEndOfMessages ?? NO_ENTRIES;
