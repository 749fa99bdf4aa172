/*
 * Runs the conversation selectors on one small chat state, in which the guest is "me" and each of
 * four partners stands for a different case. Tests replace single parts of that state through
 * stateOf and openConversation, and then compare what the list, the open conversation and the
 * contacts show. Missing data matters as much as present data here: null, an empty list and false
 * have different meanings.
 */
import { expect, test } from 'vitest';
import { stateWith } from '../testing';
import type { ChatMessage, ChatState } from '../types/chat';
import { chatClearInputBox, chatUnreadCountMapSum } from './chat';
import {
  chatConversationPartner,
  chatConversationPartnerIsBlocked,
  chatConversationPartnerName,
  chatCurrentContactInfo,
  chatCurrentConversationFirstMessageSentAt,
  chatCurrentConversationLastMessageSentBySelf,
  chatCurrentConversationMessages,
  contactsWithInitials,
  convoListWithName,
} from './conversations';

/**
 * Months count from 0 in Date.UTC, so this is 1 May at 16:00 UTC. All messages share this time, so
 * their order comes from their place in the array.
 */
const sentAt = Date.UTC(2024, 4, 1, 16);
const message = (id: string, conversationId: string, senderId = 'me'): ChatMessage => ({
  id,
  conversationId,
  senderId,
  encryptedMessage: 'Hello',
  sentAt,
});
const conversation = (id: string, partner: string) => ({
  id,
  participants: ['me', partner],
  lastMessage: message(`last of ${id}`, id),
});
/**
 * Used for bob, whose name can be taken from the contacts, and for "new", who is no contact and
 * stays without a name.
 */
const nameless = { name: null, handle: null };

/**
 * "gone" is left out of userMap on purpose, which drops conversation 4 from the named list.
 * Conversation 3 has no unread count, so its unread flag is null, while a count of 0 gives false.
 */
const chat: Partial<ChatState> = {
  contacts: [{ fidelioId: 'bob', name: 'Bob | Ray', handle: 'bobby', blocked: true }],
  conversations: {
    convoList: [
      conversation('1', 'ann'),
      conversation('2', 'bob'),
      conversation('3', 'new'),
      conversation('4', 'gone'),
    ],
    unreadCountMap: { 1: 0, 2: 3 },
    userMap: { ann: { name: 'Ann | Lee', handle: 'annie' }, bob: nameless, new: nameless },
  },
};

/**
 * The changes replace whole top-level parts of the chat: passing conversations, for example,
 * discards the default list, counts and user map together.
 */
const stateOf = (changes: Partial<ChatState> = {}, shipTimeZoneOffset?: number) =>
  stateWith({
    account: { user: { principal: 'me' } },
    ship: { time: { shipTimeZoneOffset } },
    chat: { ...chat, ...changes },
  });

const openConversation = (id: string | null, participants: string[] = []) => ({
  currentConversation: { id, participants, createdId: null, creating: false, clearInputBox: false },
});

test('names the conversations, and keeps one whose partner has no name yet', () => {
  expect(convoListWithName(stateOf())).toMatchObject([
    { id: '1', fullName: 'Ann Lee', initials: ['A', 'L'], isContact: false, blocked: false, unread: false },
    { id: '2', fullName: 'Bob Ray', initials: ['B', 'R'], isContact: true, blocked: true, unread: true },
    { id: '3', fullName: '', initials: [], otherUserPrincipal: 'new', unread: null },
  ]);
});

test.each([
  { offset: -4 * 3_600_000, time: '12:00' },
  { offset: undefined, time: '16:00' },
])('shows when a message was sent by a ship clock $offset ms from UTC', ({ offset, time }) => {
  // The offset is added to the time and the sum is formatted as UTC: 16:00 minus four hours reads
  // 12:00. An unknown offset counts as 0.
  const [first] = convoListWithName(stateOf({}, offset)) ?? [];
  expect(first?.lastMessage?.formattedTime.toFormat('HH:mm')).toBe(time);
});

// Without contacts or conversations there is no user map, and the result is null. An empty user
// map is enough to get an empty list.
test('distinguishes a list that is still loading from an empty one', () => {
  expect(convoListWithName(stateOf({ contacts: null }))).toBeNull();
  expect(convoListWithName(stateWith({}))).toBeNull();
  const conversations = { convoList: [], unreadCountMap: {}, userMap: {} };
  expect(convoListWithName(stateOf({ conversations }))).toEqual([]);
});

// Conversation 2 falls back to its own last message only while nothing is loaded for it. Without
// contacts the named list is null, and conversation 4 is not in that list, so neither has a
// message to fall back on.
test('shows the last message until the others are loaded', () => {
  const shown = (changes: Partial<ChatState>) =>
    chatCurrentConversationMessages(stateOf({ ...openConversation('2'), ...changes })).map(({ id }) => id);
  expect(shown({})).toEqual(['last of 2']);
  expect(shown({ messages: { 2: [message('a', '2'), message('b', '2', 'bob')] } })).toEqual(['a', 'b']);
  expect(shown({ contacts: null })).toEqual([]);
  expect(shown(openConversation('4'))).toEqual([]);
});

// The first two cases swap the senders, so only the last message can decide isOwn. With no open
// conversation, the results are 0 and false.
test.each([
  { loaded: [message('a', '2'), message('b', '2', 'bob')], open: '2', first: sentAt, isOwn: false },
  { loaded: [message('a', '2', 'bob'), message('b', '2')], open: '2', first: sentAt, isOwn: true },
  { loaded: [], open: null, first: 0, isOwn: false },
])('knows when the open conversation began and who wrote last (%#)', ({ loaded, open, first, isOwn }) => {
  const state = stateOf({ ...openConversation(open), messages: { 2: loaded } });
  expect(chatCurrentConversationFirstMessageSentAt(state)).toBe(first);
  expect(chatCurrentConversationLastMessageSentBySelf(state)).toBe(isOwn);
});

// Ann has a name in userMap, yet the partner's name is null because this selector looks only in
// the contacts. The chosen case has no id, so the partner comes from the participants of the
// conversation being started.
test.each([
  { case: 'a contact', open: openConversation('2'), partner: 'bob', name: 'Bob Ray', blocked: true },
  { case: 'no contact', open: openConversation('1'), partner: 'ann', name: null, blocked: null },
  {
    case: 'chosen',
    open: openConversation(null, ['me', 'bob']),
    partner: 'bob',
    name: 'Bob Ray',
    blocked: true,
  },
  { case: 'nobody', open: {}, partner: null, name: null, blocked: null },
])('knows the partner who is $case', ({ open, partner, name, blocked }) => {
  const state = stateOf(open);
  expect(chatConversationPartner(state)).toBe(partner);
  expect(chatConversationPartnerName(state)).toBe(name);
  expect(chatConversationPartnerIsBlocked(state)).toBe(blocked);
});

test('lists the contacts, or in search mode who was found', () => {
  const contactSearchResults = [{ fidelioId: 'eve', name: 'Eve | Moss' }];
  const names = (chatMode: string) =>
    contactsWithInitials(stateOf({ chatMode, contactSearchResults })).map(({ fullName }) => fullName);
  expect(names('select')).toEqual(['Bob Ray']);
  expect(names('search')).toEqual(['Eve Moss']);
  expect(contactsWithInitials(stateOf({ contacts: null }))).toEqual([]);
});

// Eve is put in front of bob, so that finding bob by principal cannot be confused with taking the
// first contact.
test('selects a contact by their principal, and the first one by default', () => {
  const info = (contact: string | null) =>
    chatCurrentContactInfo(
      stateOf({
        contacts: [{ fidelioId: 'eve' }, ...(chat.contacts ?? [])],
        currentContact: { actionType: 'UNBLOCK', contact, confirmed: false, error: null },
      }),
    );
  expect(info('bob')).toMatchObject({ fidelioId: 'bob', fullName: 'Bob Ray', blocked: true });
  expect(info(null)).toMatchObject({ fidelioId: 'eve' });
});

// False must survive as false; only a missing value becomes null.
test('tells an input box to be kept from one that is not known', () => {
  expect(chatClearInputBox(stateOf(openConversation('1')))).toBe(false);
  expect(chatClearInputBox(stateWith({}))).toBeNull();
});

// The counts 0 and 3 add up to 3. No bookings are given, so the rule that shows 0 after a voyage
// does not apply.
test('adds up the unread messages', () => {
  expect(chatUnreadCountMapSum(stateOf())).toBe(3);
  expect(chatUnreadCountMapSum(stateWith({}))).toBe(0);
});
