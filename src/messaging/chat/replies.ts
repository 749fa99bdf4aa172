/** Checks what the chat server sends. A reply in a wrong shape throws; a broken item is left out. */
import { isRecord, NO_CONTENT, recordOf, recordsOf } from '~/core/helpers/records';
import type { ChatContact, ChatConversations, ChatMessage, ChatUser, Conversation } from '~/state/types/chat';

const isText = (value: unknown): value is string => typeof value === 'string';
const isTextList = (value: unknown) => Array.isArray(value) && value.every(isText);
const textOrNull = (value: unknown) => (isText(value) ? value : null);
const entriesOf = (value: unknown) => Object.entries(isRecord(value) ? value : {});

const isMessage = (value: unknown): value is ChatMessage =>
  isRecord(value) &&
  [value.id, value.conversationId, value.senderId, value.encryptedMessage].every(isText) &&
  Number.isFinite(value.sentAt) &&
  isTextList(value.recipients ?? []);

const isConversation = (value: unknown): value is Conversation =>
  isRecord(value) && isText(value.id) && isTextList(value.participants);

export const readMessage = (reply: unknown): ChatMessage => {
  if (!isMessage(reply)) throw new TypeError('The server has sent no chat message');
  return reply;
};

/** A page without messages may come as null, or without a body. */
export const readMessages = (reply: { messages: readonly ChatMessage[] | null } | typeof NO_CONTENT) =>
  recordsOf(reply === NO_CONTENT || reply.messages === null ? [] : reply.messages).filter(isMessage);

export const readConversation = (reply: unknown): Conversation => {
  if (!isConversation(reply)) throw new TypeError('The server has sent no conversation');
  return { ...reply, lastMessage: isMessage(reply.lastMessage) ? reply.lastMessage : undefined };
};

export const readContacts = (reply: readonly ChatContact[]): readonly ChatContact[] =>
  recordsOf(reply)
    .filter(({ fidelioId }) => isText(fidelioId))
    .map(contact => ({ ...contact, name: textOrNull(contact.name) }));

export const readUnreadCounts = (counts: unknown): Readonly<Record<string, number>> =>
  Object.fromEntries(
    entriesOf(counts).filter((entry): entry is [string, number] => Number.isFinite(entry[1])),
  );

const readUsers = (users: unknown): Readonly<Record<string, ChatUser>> =>
  Object.fromEntries(
    entriesOf(users).flatMap(([principal, user]) =>
      isRecord(user)
        ? [[principal, { ...user, name: textOrNull(user.name), handle: textOrNull(user.handle) }]]
        : [],
    ),
  );

/** A guest without conversations may get no list, or a reply without a body. */
export const readConversations = (
  reply: Partial<ChatConversations> | typeof NO_CONTENT,
): ChatConversations => {
  const { convoList, unreadCountMap, userMap } = reply === NO_CONTENT ? {} : recordOf(reply);
  return {
    convoList: recordsOf(convoList ?? [])
      .filter(isConversation)
      .map(readConversation),
    unreadCountMap: readUnreadCounts(unreadCountMap),
    userMap: readUsers(userMap),
  };
};

/** The server may list the conversation that the guest has left. An empty list means that it has removed none. */
export const checkConversationIsLeft = (reply: Partial<ChatConversations> | null) => {
  if (reply?.convoList?.length === 0) throw new TypeError('The server has removed no conversation');
};
