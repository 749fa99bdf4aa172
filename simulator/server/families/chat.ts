/*
 * Serves the guests' chat: registration, search, contacts with their blocks, conversations and
 * messages. Most routes start with me, which ties the guest named in the path or body to the one
 * signed in and finds the chat user. Routes on a conversation go through myThread, which also
 * demands that this guest takes part. Users, threads and unread marks are kept in the world's chat
 * state, and the handlers change them in place. A guest has to register before the other routes
 * can find them.
 */
import type { Context } from 'hono';
import { activeBooking } from '../../world/bookings';
import {
  type Chat,
  type ChatThread,
  type ChatUser,
  deliverMessage,
  listedThreads,
  messagesOf,
  registerChatUser,
  threadBetween,
  unreadCounts,
} from '../../world/chat';
import { createFamily, Refusal, type SimulatorEnv, signedIn } from '../family';

const PAGE_SIZE = 25;

/**
 * A lookup that finds nobody ends the request, so callers can use the result without a check.
 */
const findUser = ({ users }: Chat, id = ''): ChatUser => {
  const user = users.get(id);
  if (!user) throw new Refusal(404, 'CHAT-404', 'This guest has not registered for the chat.');
  return user;
};

/** The guest whom the request names, who must be the one that is signed in. */
const me = (c: Context<SimulatorEnv>, id = c.req.param('me')): ChatUser => {
  // Identity is checked before registration: naming another guest gives 403 even if that guest
  // never registered, while an unregistered guest asking for themselves gets 404.
  if (signedIn(c).principal !== id) throw new Refusal(403, 'CHAT-403', 'This is another guest.');
  return findUser(c.var.world.chat, id);
};

const otherUser = (c: Context<SimulatorEnv>) => findUser(c.var.world.chat, c.req.param('other'));

const myThread = (c: Context<SimulatorEnv>): ChatThread => {
  const { id: userID } = me(c);
  const thread = c.var.world.chat.threads.find(({ id }) => id === c.req.param('id'));
  // A conversation between other guests gets the same answer as one that does not exist.
  if (!thread?.participants.includes(userID))
    throw new Refusal(404, 'CHAT-404', 'There is no such conversation.');
  return thread;
};

/**
 * The blocked flag belongs to the guest who looks, not to the user shown, so callers pass it in
 * from their own contacts.
 */
const asContact = ({ id, name }: ChatUser, blocked = false) => ({
  fidelioId: id,
  name,
  handle: name.replace(' | ', '.').toLowerCase(),
  blocked,
});

/**
 * The contacts map leads from a guest's id to whether that guest is blocked. An id without a
 * registered user would make the whole list fail with 404.
 */
const contactList = (c: Context<SimulatorEnv>) =>
  c.json([...me(c).contacts].map(([id, blocked]) => asContact(findUser(c.var.world.chat, id), blocked)));

/**
 * Messages are kept for each participant separately, so the last one depends on who asks. It is
 * undefined in an empty conversation, and JSON then leaves the field out.
 */
const asConversation = (thread: ChatThread, userID: string) => ({
  id: thread.id,
  owner: thread.participants[0],
  participants: thread.participants,
  unapprovedParticipants: [],
  lastMessage: messagesOf(thread, userID).at(-1),
});

/**
 * Returns a handler for either direction. Blocking a stranger also makes them a contact, and
 * unblocking keeps the contact with the flag at false.
 */
const setBlocked = (isBlocked: boolean) => (c: Context<SimulatorEnv>) => {
  me(c).contacts.set(otherUser(c).id, isBlocked);
  return contactList(c);
};

export const chat = createFamily()
  .basePath('/v1.0.0')

  /** The guests of one stateroom become each other's contacts. */
  .post('/register', c => {
    const { world } = c.var;
    const { principal, person } = signedIn(c);
    if (!principal) throw new Refusal(403, 'CHAT-403', 'The ship does not know this guest.');
    const user = registerChatUser(world.chat, principal, person.firstName, person.lastName);
    for (const { userID } of activeBooking(world, principal)?.guests ?? []) {
      const roommate = world.chat.users.get(userID);
      // Roommates who have not registered are passed over; the link is made from their side when
      // they do. A contact that exists already is left alone, so registering again does not lift a
      // block.
      if (!roommate || roommate === user || user.contacts.has(userID)) continue;
      user.contacts.set(userID, false);
      roommate.contacts.set(principal, false);
    }
    return c.json(asContact(user));
  })

  .get('/users', c => {
    const user = me(c, signedIn(c).principal);
    // "ann  lee" becomes two words that must both occur in the name, in any order. An empty search
    // gives one empty word, which every name contains, so all other users are found.
    const words = (c.req.query('match') ?? '').trim().toLowerCase().split(/\s+/);
    const found = [...c.var.world.chat.users.values()].filter(
      other => other !== user && words.every(word => other.name.toLowerCase().includes(word)),
    );
    if (found.length === 0) throw new Refusal(404, 'CHAT-404', 'No guest has this name.');
    return c.json(found.map(other => asContact(other, user.contacts.get(other.id))));
  })

  .get('/fidelioId/:me', c => c.json(asContact(me(c))))
  .get('/fidelioId/:me/contacts', contactList)
  .put('/fidelioId/:me/contacts/:other', c => {
    const { contacts } = me(c);
    const { id } = otherUser(c);
    if (contacts.get(id) && c.req.query('allowBlocked') !== 'true') {
      throw new Refusal(409, 'CHAT-409', 'This guest is blocked.');
    }
    // With allowBlocked=true a blocked guest gets this far, and the block stays; a new contact
    // starts unblocked.
    contacts.set(id, contacts.get(id) ?? false);
    return contactList(c);
  })
  .delete('/fidelioId/:me/contacts/:other', c => {
    // The block is stored in the contact entry, so removing the contact removes the block with it.
    me(c).contacts.delete(otherUser(c).id);
    return contactList(c);
  })
  .put('/blockerId/:me/blockeeId/:other/block', setBlocked(true))
  .put('/blockerId/:me/blockeeId/:other/unblock', setBlocked(false))

  .get('/fidelioId/:me/conversations', c => {
    const { chat: state } = c.var.world;
    const { id, contacts } = me(c);
    const threads = listedThreads(state, id);
    // A partner may occur more than once here; Object.fromEntries below keeps one entry for each
    // id.
    const partners = threads.flatMap(({ participants }) => participants.filter(other => other !== id));
    const userEntry = (other: string) => {
      const { handle, name, blocked } = asContact(findUser(state, other), contacts.get(other));
      return [other, { handle, name, blocked, contactStatus: contacts.has(other) ? 'APPROVED' : 'PENDING' }];
    };
    // The latest conversation comes first. One without messages counts as sent at 0 and sinks to
    // the end.
    const convoList = threads
      .map(thread => asConversation(thread, id))
      .sort((one, other) => (other.lastMessage?.sentAt ?? 0) - (one.lastMessage?.sentAt ?? 0));
    return c.json({
      convoList: convoList.length > 0 ? convoList : undefined,
      unreadCountMap: unreadCounts(state, id),
      userMap: Object.fromEntries(partners.map(userEntry)),
    });
  })
  .get('/conversation/from/:me/to/:other', c =>
    c.json(asConversation(threadBetween(c.var.world.chat, me(c).id, otherUser(c).id), me(c).id)),
  )
  .put('/conversationId/:id/recipientId/:me/remove', c => {
    const thread = myThread(c);
    // This is taken before the messages are emptied, so the reply can still show the last one.
    // Only this guest's copy is cleared; the other participant keeps theirs.
    const left = asConversation(thread, me(c).id);
    thread.messages[me(c).id] = [];
    return c.json({ convoList: [left] });
  })

  /** The newest page of what the query asks for, newest first. Fetching a message marks it as read. */
  .get('/messagesIn/conversationId/:id/recipientId/:me', c => {
    const thread = myThread(c);
    const { id: userID } = me(c);
    const { after = '0', before = 'Infinity' } = c.req.query();
    // Both bounds are exclusive, so the oldest sentAt of one page can be the "before" of the next.
    // Of 60 messages in order of time, the first page holds numbers 60 down to 36, and the next 35
    // down to 11.
    const page = messagesOf(thread, userID)
      .filter(({ sentAt }) => sentAt > Number(after) && sentAt < Number(before))
      .slice(-PAGE_SIZE)
      .reverse();
    // The guest's own messages are skipped, since fetching them says nothing about whether the
    // recipient has read them.
    for (const { id, senderId } of page) if (senderId !== userID) thread.unread.delete(id);
    return c.json({ messages: page });
  })

  .post('/send', async c => {
    const { chat: state, clock } = c.var.world;
    const { encryptedMessage, recipients, senderId } = await c.req.json();
    const sender = me(c, senderId ?? '');
    // The recipient is the second entry of the list; if it is missing, findUser refuses with 404.
    const recipient = findUser(state, recipients?.[1]);
    // The lookup gives undefined for a stranger, so a guest can write to somebody who is not yet a
    // contact.
    if (sender.contacts.get(recipient.id)) throw new Refusal(403, 'CHAT-403', 'This guest is blocked.');
    return c.json(deliverMessage(state, sender.id, recipient.id, encryptedMessage, clock.now().toMillis()));
  });
