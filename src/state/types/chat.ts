import type { DateTime } from 'luxon';

/** People are named by their principal, the id that the ship knows them by. */
export interface ChatMessage {
  id: string;
  conversationId: string;
  senderId: string;
  recipients?: readonly string[];
  /** The text as the sender typed it. */
  encryptedMessage: string;
  /** UTC milliseconds. */
  sentAt: number;
  readBy?: Readonly<Record<string, number>>;
}

/** Without `offsetTime` the server sends the newest page. */
export interface MessagePageRequest {
  conversationId: string;
  offsetTime?: number;
  direction?: 'before' | 'after';
  /** Asks even when the same page arrived less than two minutes ago. */
  force?: boolean;
}

/** One page of a conversation, newest first, with the fields of its request. */
export interface MessagePage extends Pick<MessagePageRequest, 'direction' | 'offsetTime'> {
  id: string;
  messages: readonly ChatMessage[];
}

export interface ChatContact {
  fidelioId: string;
  /** Given and family name joined by " | ". */
  name?: string | null;
  handle?: string | null;
  blocked?: boolean;
}

/** A contact as the lists show it. */
export interface ListedContact extends ChatContact {
  fullName: string;
  initials: readonly string[];
}

export interface Conversation {
  id: string;
  owner?: string;
  participants: readonly string[];
  unapprovedParticipants?: readonly string[] | string;
  lastMessage?: ChatMessage;
}

/** A message with its sending time on the ship's wall clock. */
export interface TimedChatMessage extends ChatMessage {
  formattedTime: DateTime;
}

/** A conversation as the list shows it. */
export interface NamedConversation extends Omit<Conversation, 'lastMessage'> {
  fullName: string;
  initials: readonly string[];
  isContact: boolean;
  blocked: boolean;
  otherUserPrincipal: string;
  /** Null while the count is not known. */
  unread: boolean | null;
  lastMessage?: TimedChatMessage;
}

export interface ChatUser {
  name: string | null;
  handle: string | null;
  contactStatus?: string;
  blocked?: boolean;
}

export interface ChatConversations {
  convoList: readonly Conversation[];
  unreadCountMap: Readonly<Record<string, number>>;
  userMap: Readonly<Record<string, ChatUser>>;
}

export type ContactActionType = 'BLOCK' | 'DELETE' | 'UNBLOCK';

export interface ChatState {
  chatMode: string;
  conversations: ChatConversations;
  currentConversation: {
    id: string | null;
    creating: boolean;
    createdId: string | null;
    clearInputBox: boolean;
    participants: readonly string[];
  };
  /** Null until the list has been loaded. */
  contacts: readonly ChatContact[] | null;
  selectedChatItem: string | null;
  /** The last notice of new messages, and the unread total that it announced. */
  notified: { id: number | null; count: number };
  contactSearchResults: readonly ChatContact[];
  currentContact: {
    actionType: ContactActionType | null;
    /** The principal of the selected contact. */
    contact: string | null;
    confirmed: boolean;
    error: unknown;
  };
  /** Loaded messages by conversation, oldest first. */
  messages: Readonly<Record<string, readonly ChatMessage[]>>;
  messagesRetrieved: number;
  /** By conversation: false while its pages are loading, true once they have all loaded. */
  atEndOfMessages: Readonly<Record<string, boolean>>;
  opened: Readonly<Record<string, boolean>>;
  /** For each conversation that may have a gap: when the last message before the gap was sent. */
  completeUntil: Readonly<Record<string, number>>;
  /** The principals of the guests to whom a message is being sent. */
  sendingTo: readonly string[];
  /** Which requests failed the last time: the conversation list, the paging run, deleting a conversation. */
  failed: { conversations: boolean; paging: boolean; leave: boolean };
}
