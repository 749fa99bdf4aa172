import { DateTime } from 'luxon';
import { CHAT_MODES } from '~/core/constants/chat';
import { userInfoPrincipal } from '../account/account';
import { createSelector } from '../createSelector';
import { NO_ENTRIES, NO_ITEMS } from '../empty';
import { shipTimeZoneOffset } from '../ship';
import type {
  ChatContact,
  ChatMessage,
  ChatUser,
  Conversation,
  ListedContact,
  NamedConversation,
  TimedChatMessage,
} from '../types/chat';
import type { RootState } from '../types/root';
import {
  chat,
  chatAtEndOfMessages,
  chatConversations,
  chatConvoList,
  chatCurrentContact,
  chatCurrentConversationId,
  chatMessages,
  chatMode,
  chatTempParticipants,
  chatUnreadCountMap,
  contacts,
} from './chat';
import { findContact, findOther, getInitials, prettify } from './chatNames';

const currentId = (state: RootState) => chatCurrentConversationId(state) ?? '';

export const chatCurrentConversationIsPaging = (state: RootState) =>
  chatAtEndOfMessages(state)[currentId(state)] === false;
export const chatCurrentConversationAtEndOfMessages = (state: RootState) =>
  chatAtEndOfMessages(state)[currentId(state)] === true;
export const chatCurrentConversationOpened = (state: RootState) =>
  currentId(state) in (chat(state)?.opened ?? NO_ENTRIES);
/** When the last message before a possible gap was sent. */
export const chatCurrentConversationCompleteUntil = (state: RootState) =>
  chat(state)?.completeUntil?.[currentId(state)] ?? 0;
export const chatCurrentConvoUnreadCount = (state: RootState) =>
  chatUnreadCountMap(state)[currentId(state)] ?? 0;

export const chatCurrentConvo = (state: RootState): Partial<Conversation> =>
  chatConvoList(state)?.find(({ id }) => id === chatCurrentConversationId(state)) ?? NO_ENTRIES;

/** Both principals. A new conversation is not listed yet, so its participants come from the create reply. */
export const chatCurrentConvoParticipants = (state: RootState) => {
  const { participants } = chatCurrentConvo(state);
  return participants?.length ? participants : chatTempParticipants(state);
};

/** The principal of the person whom the guest writes to. */
export const chatConversationPartner = (state: RootState) => {
  const principal = userInfoPrincipal(state);
  return principal ? (findOther(chatCurrentConvoParticipants(state), principal) ?? null) : null;
};

export const chatConversationPartnerInfo = (state: RootState): Partial<ChatContact> =>
  findContact(contacts(state), chatConversationPartner(state)) ?? NO_ENTRIES;
export const chatConversationPartnerName = (state: RootState) =>
  prettify(chatConversationPartnerInfo(state).name) || null;
/** Null while the partner is not a contact. */
export const chatConversationPartnerIsBlocked = (state: RootState) =>
  chatConversationPartnerInfo(state).blocked ?? null;

/** The guest's conversation partners. An entry without a name takes name and handle from the contact list. */
export const conversationsUserMap = createSelector(
  [chatConversations, contacts],
  (conversations, contactList): Readonly<Record<string, ChatUser>> | null => {
    if (!conversations || !contactList) return null;
    const named = ([principal, person]: [string, ChatUser]) => {
      const { name = null, handle = null } = (!person.name && findContact(contactList, principal)) || person;
      return [principal, { ...person, name, handle }];
    };
    return Object.fromEntries(Object.entries(conversations.userMap ?? NO_ENTRIES).map(named));
  },
);

const withShipTime = (message: ChatMessage, offset: number): TimedChatMessage => ({
  ...message,
  formattedTime: DateTime.fromMillis(message.sentAt + offset, { zone: 'utc' }),
});

/** The conversations as their list shows them; null until the contacts have been loaded. */
export const convoListWithName = createSelector(
  [
    chatConvoList,
    userInfoPrincipal,
    conversationsUserMap,
    contacts,
    chatUnreadCountMap,
    state => shipTimeZoneOffset(state) ?? 0,
  ],
  (conversations, principal, people, contactList, unreadCounts, offset) => {
    if (!people) return null;
    if (!conversations || !principal) return NO_ITEMS;
    return conversations.flatMap((conversation): NamedConversation[] => {
      const partner = findOther(conversation.participants, principal) ?? '';
      const person = people[partner];
      if (!person) return [];
      const contact = findContact(contactList, partner);
      const unreadCount = unreadCounts[conversation.id];
      const { lastMessage } = conversation;
      return [
        {
          ...conversation,
          fullName: prettify(person.name),
          initials: getInitials(person.name),
          isContact: Boolean(contact),
          blocked: contact?.blocked ?? false,
          otherUserPrincipal: partner,
          unread: unreadCount === undefined ? null : unreadCount !== 0,
          lastMessage: lastMessage && withShipTime(lastMessage, offset),
        },
      ];
    });
  },
);

/** The loaded messages of the open conversation, or its last one until they arrive. */
export const chatCurrentConversationMessages = createSelector(
  [convoListWithName, chatMessages, chatCurrentConversationId],
  (conversations, messages, id): readonly ChatMessage[] => {
    if (!conversations || !id) return NO_ITEMS;
    const loaded = messages[id];
    if (loaded?.length) return loaded;
    const lastMessage = conversations.find(conversation => conversation.id === id)?.lastMessage;
    return lastMessage ? [lastMessage] : NO_ITEMS;
  },
);

export const chatCurrentConversationFirstMessageSentAt = (state: RootState) =>
  chatCurrentConversationMessages(state)[0]?.sentAt ?? 0;
/** When the newest message was sent that the guest has received. The guest's own messages may be newer. */
export const chatCurrentConversationLastReceivedSentAt = (state: RootState) =>
  chatCurrentConversationMessages(state).findLast(({ senderId }) => senderId !== userInfoPrincipal(state))
    ?.sentAt ?? 0;
export const chatCurrentConversationLastMessageSentBySelf = (state: RootState) => {
  const last = chatCurrentConversationMessages(state).at(-1);
  return last !== undefined && last.senderId === userInfoPrincipal(state);
};

const listedContacts = (state: RootState) =>
  chatMode(state) === CHAT_MODES.SEARCH ? chat(state)?.contactSearchResults : contacts(state);

/** The contacts, or in search mode the guests who were found. */
export const contactsWithInitials = createSelector([listedContacts], (people): readonly ListedContact[] =>
  (people ?? NO_ITEMS).map((contact: ChatContact) => ({
    ...contact,
    initials: getInitials(contact.name),
    fullName: prettify(contact.name),
  })),
);

/** The selected contact, or the first one while none is selected. */
export const chatCurrentContactInfo = (state: RootState): ListedContact | undefined => {
  const listed = contactsWithInitials(state);
  return listed.find(({ fidelioId }) => fidelioId === chatCurrentContact(state).contact) ?? listed[0];
};

export const chatIsSendingToPartner = (state: RootState) =>
  chat(state)?.sendingTo?.includes(chatConversationPartner(state) ?? '') ?? false;
