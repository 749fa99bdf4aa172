import { randomUUID } from 'node:crypto';
import type { DateTime } from 'luxon';
import type { ChatMessage } from '~/state/types/chat';
import type { Guests } from './guests';

export interface ChatUser {
  id: string;
  /** "Ann | Lee". */
  name: string;
  /** The guest's contacts by id; true for one who is blocked. */
  contacts: Map<string, boolean>;
}

export interface ChatThread {
  id: string;
  participants: [string, string];
  /** By participant, oldest first. Deleting a conversation empties only one's own copy. */
  messages: Record<string, ChatMessage[]>;
  /** The ids of the messages that their recipient has not fetched yet. */
  unread: Set<string>;
}

/** A phone that is connected to the websocket. */
export interface ChatListener {
  userID: string;
  send(frame: object): void;
}

export interface Chat {
  /** Only registered guests. */
  users: Map<string, ChatUser>;
  threads: ChatThread[];
  listeners: Set<ChatListener>;
}

export const registerChatUser = (chat: Chat, id: string, firstName: string, lastName: string): ChatUser => {
  const user = chat.users.get(id) ?? { id, name: `${firstName} | ${lastName}`, contacts: new Map() };
  chat.users.set(id, user);
  return user;
};

export const threadBetween = (chat: Chat, one: string, other: string): ChatThread => {
  const id = `c${[one, other].sort().join('-')}`;
  const known = chat.threads.find(thread => thread.id === id);
  if (known) return known;
  const thread: ChatThread = {
    id,
    participants: [one, other],
    messages: { [one]: [], [other]: [] },
    unread: new Set(),
  };
  chat.threads.push(thread);
  return thread;
};

export const messagesOf = (thread: ChatThread, userID: string) => thread.messages[userID] ?? [];

/** A conversation is listed from its first message on. */
export const listedThreads = (chat: Chat, userID: string) =>
  chat.threads.filter(thread => messagesOf(thread, userID).length > 0);

export const unreadCounts = (chat: Chat, userID: string): Record<string, number> =>
  Object.fromEntries(
    listedThreads(chat, userID).map(thread => [
      thread.id,
      messagesOf(thread, userID).filter(({ id, senderId }) => senderId !== userID && thread.unread.has(id))
        .length,
    ]),
  );

/** Stores a message and announces it to its recipient. One from a blocked sender never arrives. */
export const deliverMessage = (
  chat: Chat,
  from: string,
  to: string,
  text: string,
  time: number,
): ChatMessage => {
  const thread = threadBetween(chat, from, to);
  const earlier = thread.participants.map(userID => messagesOf(thread, userID).at(-1)?.sentAt ?? 0);
  const message: ChatMessage = {
    id: randomUUID(),
    conversationId: thread.id,
    senderId: from,
    recipients: [from, to],
    encryptedMessage: text,
    // The demo's clock can be set back, but a conversation keeps its order.
    sentAt: Math.max(time, Math.max(...earlier) + 1),
    readBy: {},
  };
  messagesOf(thread, from).push(message);
  if (chat.users.get(to)?.contacts.get(from)) return message;

  messagesOf(thread, to).push(message);
  thread.unread.add(message.id);
  for (const { userID, send } of chat.listeners) {
    if (userID !== to) continue;
    const unreadMap = unreadCounts(chat, to);
    send({ conversationId: thread.id, messageCount: unreadMap[thread.id], unreadMap });
  }
  return message;
};

/** The fellow guests have the ids 2001 to 2040, in this order. */
const FELLOW_GUESTS =
  `Mira Holt, Owen Pryce, Tessa Vaughn, Hugo Lindqvist, Ines Carvalho, Jonas Weller, Kira Tanaka,
  Leo Marchetti, Maya Okafor, Nils Aberg, Olive Hartley, Pavel Dvorak, Quinn Rafferty, Rosa Delgado, Samir Haddad,
  Thea Brandt, Umar Sayed, Vera Holt, Wes Calloway, Ximena Ruiz, Yusuf Demir, Zoe Fairbanks, Abel Mensah,
  Bridget Keane, Cyrus Navid, Delia Munro, Elias Stroud, Freya Dalgaard, Gil Amaral, Hana Sorensen, Ivo Petrov,
  June Whitlock, Kofi Addo, Lena Varga, Milo Ashby, Nadia Karim, Oscar Lund, Priya Raman, Ruben Ortega, Sylvie Renard`
    .split(/,\s+/)
    .map(name => name.split(' '));

const SMALL_TALK = [
  'Are you coming up on deck?',
  'In five minutes. Save me a chair!',
  'Did you see the dolphins this morning?',
  'We did, right from breakfast.',
  'Trivia is at four. We need you for geography.',
  'Count me in.',
  'Shall we share a table tonight?',
];

const WITH_BEN = [
  'I found two loungers by the aft pool.',
  'Perfect. Shall I bring anything?',
  'My hat, please.\nAnd the book on the nightstand.',
  'On my way!',
];

/** Ann's chat: a short talk with Ben, 230 messages with Mira, a blocked contact, and a stranger who waits for her answer. */
export const createChat = (today: DateTime, { ann, ben }: Guests): Chat => {
  const chat: Chat = { users: new Map(), threads: [], listeners: new Set() };
  // This fleet has no chat, so no unread message may count on its badge.
  if (process.env.FLEET_CODE === 'JEX') return chat;
  for (const [index, [firstName = '', lastName = '']] of FELLOW_GUESTS.entries()) {
    registerChatUser(chat, String(2001 + index), firstName, lastName);
  }
  const [mira, owen, tessa, hugo] = ['2001', '2002', '2003', '2004'];
  const annsContacts = registerChatUser(chat, ann.userID, ann.firstName, ann.lastName).contacts;
  annsContacts.set(ben.userID, false).set(mira, false).set(tessa, false).set(hugo, true);
  registerChatUser(chat, ben.userID, ben.firstName, ben.lastName).contacts.set(ann.userID, false);

  const talk = (partner: string, texts: readonly string[], start: DateTime, minutes: number) => {
    for (const [index, text] of texts.entries()) {
      const [from, to] = index % 2 ? [ann.userID, partner] : [partner, ann.userID];
      deliverMessage(chat, from, to, text, start.plus({ minutes: index * minutes }).toMillis());
    }
    threadBetween(chat, ann.userID, partner).unread.clear();
  };
  const longTalk = Array.from({ length: 230 }, (_, index) => SMALL_TALK[index % SMALL_TALK.length] ?? '');
  talk(mira, longTalk, today.minus({ hours: 56 }), 11);
  talk(ben.userID, WITH_BEN, today.minus({ hours: 9 }), 3);
  deliverMessage(chat, owen, ann.userID, 'Hello! We met at the quiz.', today.minus({ hours: 3 }).toMillis());
  return chat;
};
