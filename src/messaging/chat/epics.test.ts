/*
 * Runs the chat against a whole store and checks what the guest would see after replies, failures,
 * websocket frames and waits. A test takes its store from `start`, dispatches what the guest does,
 * answers the recorded requests by their path, and then reads selectors or counts requests.
 * Requests wait until the test answers them, so the order of the replies is part of each scenario.
 * Time is moved by hand too, which makes waits and retries exact.
 */
import { describe, expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { applicationResume, locationChanged, updateNetworkState } from '~/core/actions/app';
import * as chat from '~/core/actions/chat';
import { type UnreadFrame, updateUnreadMessageCount } from '~/core/actions/chatSocket';
import { loginSuccess, logout } from '~/core/actions/session';
import { refreshShip, updateActiveShip } from '~/core/actions/ship';
import { flushStoredState, readStoredState, storeState } from '~/core/storedState';
import {
  chatClearInputBox,
  chatCurrentConversationId,
  chatMode,
  chatUnreadCountMap,
  chatUnreadCountMapSum,
} from '~/state/messaging/chat';
import {
  chatConversationPartner,
  chatCurrentContactInfo,
  chatCurrentConversationIsPaging,
  chatCurrentConversationMessages,
  chatCurrentConversationOpened,
  convoListWithName,
} from '~/state/messaging/conversations';

const CHAT = '/chat/v1.0.0';
const CONTACTS = `${CHAT}/fidelioId/me/contacts`;
const LIST = `${CHAT}/fidelioId/me/conversations`;
const SEND = `${CHAT}/send`;
/**
 * Without a query this is the newest page; `?before=` asks for older messages and `?after=` for
 * new ones. Tests tell the three kinds of request apart by this path.
 */
const pageOf = (id: string, query = '') => `${CHAT}/messagesIn/conversationId/${id}/recipientId/me${query}`;

const contacts = ['ben', 'eve', 'ida'].map(fidelioId => ({ fidelioId, name: `${fidelioId} | Ray` }));
/** The conversations are named after the partner. */
const list = (unreadCountMap = {}) => ({
  convoList: ['ben', 'eve'].map(id => ({ id, participants: ['me', id] })),
  unreadCountMap,
  userMap: { ben: { name: null, handle: null }, eve: { name: null, handle: null } },
});
/**
 * The default id comes from the time, so two calls with the same time give the same message.
 * Another id at the same time makes a different message.
 */
const message = (sentAt: number, conversationId = 'ben', id = `m${sentAt}`) => ({
  id,
  conversationId,
  senderId: 'me',
  encryptedMessage: 'Hello',
  sentAt,
});
/**
 * The newest message comes first: page(1000, 3) has the times 1000, 999 and 998.
 */
const page = (newest: number, count: number) => ({
  messages: Array.from({ length: count }, (_, index) => message(newest - index)),
});
const notFound = { message: 'Not Found', status: 404 };

/**
 * Begins with a signed-in guest and both lists loaded. `open` is the id of the conversation on the
 * screen, or null for none.
 */
const start = (open: string | null = null) => {
  const store = startStore({
    past: [
      updateNetworkState('SHIP'),
      loginSuccess({ token: 't', principal: 'me' }),
      chat.getContactsSuccess(contacts),
      chat.getAllConversationsSuccess(list()),
      chat.setActiveConversation(open),
    ],
  });
  return {
    ...store,
    // Compares the whole path with its query, so `?after=0` does not count as a request for the
    // newest page.
    count: (wanted: string) => store.requests.filter(({ path }) => path === wanted).length,
    // The location stays the same; the store just gets the action that a navigation would bring.
    leaveScreen: () => store.dispatch(locationChanged(store.history.location)),
    // Keeps the order of the screen, so a comparison with this also checks the sorting.
    shownIds: () => store.read(chatCurrentConversationMessages).map(({ id }) => id),
  };
};

describe('sending', () => {
  test('ignores a second tap, but neither another partner nor the next message', () => {
    const { dispatch, request, count } = start('ben');
    dispatch(chat.startSendMessage('ben', ' Hi\n'));
    const first = request(SEND);
    expect(first.options.headers).toEqual({ 'Content-Type': 'application/json' });
    // Spaces and line breaks go to the server as they were typed.
    expect(JSON.parse(first.options.body ?? '')).toEqual({
      conversationId: 'ben',
      encryptedMessage: ' Hi\n',
      recipients: ['me', 'ben'],
      senderId: 'me',
    });
    // Ten seconds without a reply do not lift the block on a second send.
    vi.advanceTimersByTime(10_000);
    dispatch(chat.startSendMessage('ben', ' Hi\n'));
    expect(count(SEND)).toBe(1);

    // The reply lifts the block, so the next message to ben is the second request, and the one to
    // eve the third while ben's is still open.
    first.reply(message(1));
    dispatch(chat.startSendMessage('ben', 'More'));
    dispatch(chat.setActiveConversation(null));
    dispatch(chat.startSendMessage('eve', 'Hi'));
    expect(count(SEND)).toBe(3);
    // No conversation is open now, so the body carries no conversationId, although the list has a
    // conversation with eve.
    expect(request(SEND).options.body).not.toContain('conversationId');
  });

  test('a late reply leaves the conversation that is open by then alone', () => {
    const { dispatch, request, read } = start('ben');
    dispatch(chat.startSendMessage('ben', 'Hi'));
    dispatch(chat.setActiveConversation('eve'));
    request(SEND).reply(message(1));
    // Clearing the box here would wipe what the guest is typing to eve.
    expect([read(chatConversationPartner), read(chatClearInputBox)]).toEqual(['eve', false]);
  });

  test('follows the server when it files the first message under another id', () => {
    const { dispatch, request, read, history } = start();
    dispatch(chat.startCreateConversation('ida'));
    request(`${CHAT}/conversation/from/me/to/ida`).reply({ id: 'draft', participants: ['me', 'ida'] });
    dispatch(chat.startSendMessage('ida', 'Hi'));
    // The guest was in `draft`, but the reply says `real`. Both the route and the list have to
    // change to the new id, or the guest would stay in a conversation that the server does not
    // use.
    request(SEND).reply(message(1, 'real'));
    expect(history.location.pathname).toBe('/chat/conversation/real');
    expect(read(convoListWithName)?.at(-1)).toMatchObject({ id: 'real', fullName: 'ida Ray' });
  });

  test('a reply that is no message keeps the text in the box', () => {
    const { dispatch, request, read, actions } = start('ben');
    dispatch(chat.startSendMessage('ben', 'Hi'));
    // A 204 has no body and so no message. The send counts as failed, and the guest can try again
    // without typing the text anew.
    request(SEND).reply(204);
    expect(read(chatClearInputBox)).toBe(false);
    expect(actions.some(chat.sendMessageFailure.match)).toBe(true);
  });
});

test('replies that come after the guest has left the screen open and switch nothing', () => {
  const { dispatch, request, read, leaveScreen } = start();
  dispatch(chat.startCreateConversation('ida'));
  dispatch(chat.startSearchChatUsers('a&b'));
  // Both requests are still open at this point, and their replies come when ben's conversation is
  // already on the screen.
  leaveScreen();
  dispatch(chat.setActiveConversation('ben'));
  request(`${CHAT}/conversation/from/me/to/ida`).reply({ id: 'new', participants: ['me', 'ida'] });
  // The ampersand must be escaped, or it would end the match parameter after the `a`.
  request(`${CHAT}/users?match=a%26b`).reply(contacts);
  expect([read(chatCurrentConversationId), read(chatMode)]).toEqual(['ben', 'select']);
});

test('a conversation that is created after the guest has turned to editing does not open later', () => {
  const { dispatch, request, read } = start();
  dispatch(chat.startCreateConversation('ida'));
  // The guest stays on the screen here, so the change of mode alone has to cancel the opening.
  dispatch(chat.toggleChatMode());
  request(`${CHAT}/conversation/from/me/to/ida`).reply({ id: 'new', participants: ['me', 'ida'] });
  expect(read(chatCurrentConversationId)).toBeNull();
});

describe('paging', () => {
  /** A run begins with the list, and a later one asks for it before each page. The answer takes a moment. */
  const answerList = (store: ReturnType<typeof start>, unreadCounts = {}) => {
    vi.advanceTimersByTime(10);
    store.request(LIST).reply(list(unreadCounts));
  };
  // The conversation has to be active first, because the action that starts the run does not name
  // one.
  const open = (store: ReturnType<typeof start>, id: string) => {
    store.dispatch(chat.setActiveConversation(id));
    store.dispatch(chat.startGetAllMessagesInCurrentConversation());
    answerList(store);
  };

  // A full page has 25 messages. The 24 of the second page end the first run at 49, while the
  // other run stops after eight pages, at 200, although the last one was full.
  test.each([
    { pages: [25, 24], total: 49 },
    { pages: Array(8).fill(25), total: 200 },
  ])('reads back to a short page or to the cap: $total messages', ({ pages, total }) => {
    const store = start();
    open(store, 'ben');
    for (const [index, count] of pages.entries()) {
      expect(store.read(chatCurrentConversationIsPaging)).toBe(true);
      // The first page covers 1000 to 976, so the second is asked for with `before=976` and begins
      // at 975.
      const newest = 1000 - 25 * index;
      // On an iPhone, a quick reply can come before any timer has fired.
      store.request(pageOf('ben', index ? `?before=${newest + 1}` : '')).reply(page(newest, count));
    }
    // The list is read once at the beginning and once at the end.
    expect(store.count(LIST)).toBe(2);
    expect(store.shownIds()).toHaveLength(total);
    expect(store.read(chatCurrentConversationIsPaging)).toBe(false);
    expect(store.read(chatCurrentConversationOpened)).toBe(true);
  });

  test.each([LIST, pageOf('ben')])('a failure of %s ends the run, and the next one starts over', failing => {
    const store = start('ben');
    store.dispatch(chat.startGetAllMessagesInCurrentConversation());
    // The page is requested only after the list has answered, so a run whose list fails does not
    // get that far.
    if (failing !== LIST) answerList(store);
    store.request(failing).fail({ message: 'Bad Gateway', status: 502 });
    expect(store.read(chatCurrentConversationIsPaging)).toBe(false);
    // The conversation must not count as opened after a failure, or the next run would take it for
    // loaded and ask for no page.
    expect(store.read(chatCurrentConversationOpened)).toBe(false);

    open(store, 'ben');
    store.request(pageOf('ben')).reply(page(2, 2));
    // Pages come with the newest message first, but the screen shows the oldest first.
    expect(store.shownIds()).toEqual(['m1', 'm2']);
  });

  test("neither another conversation's late page nor new messages end a run", () => {
    const store = start();
    open(store, 'eve');
    open(store, 'ben');
    // One message is a short page, which would end ben's run if the reply were not matched to its
    // conversation.
    store.request(pageOf('eve')).reply({ messages: [message(1, 'eve')] });
    store.dispatch(updateUnreadMessageCount({ messageCount: 1, conversationId: 'ben' }));
    // This short page holds new messages, and says nothing about how far back the run has read.
    store.request(pageOf('ben', '?after=0')).reply(page(9, 1));
    expect(store.read(chatCurrentConversationIsPaging)).toBe(true);
    store
      .request(pageOf('ben'))
      .reply({ messages: [message(9, 'ben', 'twin'), message(9), { id: 'broken' }] });
    // m9 came in two pages but is shown once. `twin` has the same time and another id, so it
    // stays, and the entry with nothing but an id is dropped.
    expect(store.shownIds()).toEqual(['m9', 'twin']);
    expect(store.read(chatCurrentConversationIsPaging)).toBe(false);
  });

  test('a message that arrives while a conversation opens is counted', () => {
    const store = start('ben');
    store.dispatch(chat.startGetAllMessagesInCurrentConversation());
    store.dispatch(
      updateUnreadMessageCount({ messageCount: 1, conversationId: 'eve', unreadMap: { eve: 1 } }),
    );
    // The list brings no counts, but it was requested before the frame arrived, so it must not
    // take eve's count back to 0.
    answerList(store);
    expect(store.read(chatUnreadCountMapSum)).toBe(1);
  });

  test('a conversation that was opened before is read again only while it has unread messages', () => {
    const store = start();
    open(store, 'ben');
    store.request(pageOf('ben')).reply(page(1, 1));
    open(store, 'ben');
    // The second opening reads the list, finds nothing unread, and asks for no page.
    expect(store.count(pageOf('ben'))).toBe(1);

    // The stored list is older than the new message.
    store.dispatch(chat.startGetAllMessagesInCurrentConversation());
    answerList(store, { ben: 1 });
    expect(store.count(pageOf('ben'))).toBe(2);
  });

  describe('on a phone that has 100 messages, while the guest has chatted on another device', () => {
    const ids = (newest: number) => Array.from({ length: newest }, (_, index) => `m${index + 1}`);
    /** Answers the list, whose newest message has this time. */
    const nameNewest = (store: ReturnType<typeof start>, sentAt: number) => {
      // Both conversations get a last message. Its time tells the run whether the phone lacks
      // anything newer than what it has stored.
      const { convoList, ...others } = list();
      const withLast = convoList.map(one => ({ ...one, lastMessage: message(sentAt, one.id) }));
      store.request(LIST).reply({ convoList: withLast, ...others });
    };
    /** Answers the latest request for a page. The conversation has the messages 1 to `newest`. */
    const answerPage = ({ requests }: ReturnType<typeof start>, newest: number) => {
      vi.advanceTimersByTime(10);
      const request = requests.findLast(({ path }) => path.includes('/messagesIn/'));
      // A path without `before` stands for the newest page, so newest + 1 takes its place. With
      // 100 messages, `before=76` gives 75 to 51.
      const before = Number(/before=(\d+)/.exec(request?.path ?? '')?.[1] ?? newest + 1);
      // The minimum keeps times from falling below 1. After 25 to 1, `before=1` gives an empty
      // page, which ends the run.
      request?.reply(page(before - 1, Math.min(before - 1, 25)));
    };
    /** Answers page after page, and returns how many the run has asked for. */
    const finishRun = (store: ReturnType<typeof start>, newest: number) => {
      let pages = 0;
      // The limit is one more than the eight pages of the longest run, so a run that fails to end
      // fails the test instead of hanging it.
      for (; store.read(chatCurrentConversationIsPaging) && pages < 9; pages++) answerPage(store, newest);
      return pages;
    };
    // The new run waits for the list, which is left for the caller to answer.
    const reopen = (store: ReturnType<typeof start>) => {
      store.dispatch(chat.setActiveConversation(null));
      store.dispatch(chat.setActiveConversation('ben'));
      vi.advanceTimersByTime(5000);
      store.dispatch(chat.startGetAllMessagesInCurrentConversation());
    };
    const startWith100 = () => {
      const store = start();
      open(store, 'ben');
      finishRun(store, 100);
      reopen(store);
      return store;
    };

    // A run may stop once a page reaches a message that the phone has. With 24 missed, the first
    // page goes from 124 to 100 and touches m100. With 25 it ends at 101, so a second page is
    // needed. With 60 the pages begin at 160, 135 and 110, and the third reaches m100.
    test.each([
      { missed: 0, pages: 0 },
      { missed: 24, pages: 1 },
      { missed: 25, pages: 2 },
      { missed: 60, pages: 3 },
    ])('$missed missed messages take $pages pages', ({ missed, pages }) => {
      const store = startWith100();
      nameNewest(store, 100 + missed);
      expect(finishRun(store, 100 + missed)).toBe(pages);
      expect(store.shownIds()).toEqual(ids(100 + missed));
    });

    test('the run ends when the newest message of the list is on no page', () => {
      const store = startWith100();
      nameNewest(store, 999);
      // The first page brings 100 to 76, all of them known. The run must settle for that instead
      // of searching further back for 999.
      expect(finishRun(store, 100)).toBe(1);
    });

    // After each of these the phone has m160 but not everything between it and m100. Its newest
    // message therefore does not prove that the conversation is complete, and the last run has to
    // read back to m100 all the same.
    test.each<[string, (store: ReturnType<typeof start>) => void]>([
      [
        'leaves after the first page',
        store => {
          nameNewest(store, 160);
          // This page holds 160 to 136, so 101 to 135 are still to be read when the guest comes
          // back.
          answerPage(store, 160);
          reopen(store);
        },
      ],
      [
        'sends a message before the list has loaded',
        store => {
          store.dispatch(chat.startSendMessage('ben', 'Hi'));
          // The reply adds m160 while the run is still waiting for its list.
          store.request(SEND).reply(message(160));
        },
      ],
      [
        'sends a message after the list has failed',
        store => {
          store.request(LIST).fail({ message: 'Timeout' });
          store.dispatch(chat.startSendMessage('ben', 'Hi'));
          store.request(SEND).reply(message(160));
          reopen(store);
        },
      ],
      [
        'sends a message in the open conversation, which does not have the others yet',
        store => {
          // The list names m100, which the phone has, so this run ends without a page and only the
          // sent message adds m160.
          nameNewest(store, 100);
          store.dispatch(chat.startSendMessage('ben', 'Hi'));
          store.request(SEND).reply(message(160));
          reopen(store);
        },
      ],
      [
        'gets a full page of new messages first',
        store => {
          nameNewest(store, 100);
          store.dispatch(updateUnreadMessageCount({ messageCount: 1, conversationId: 'ben' }));
          // 25 messages fill the page, so it ends at 136 and does not reach back to m100.
          store.request(pageOf('ben', '?after=0')).reply(page(160, 25));
        },
      ],
    ])('none is missing when the guest %s', (_what, interrupt) => {
      const store = startWith100();
      interrupt(store);
      nameNewest(store, 160);
      finishRun(store, 160);
      // Each of the 160 messages is there exactly once, in order.
      expect(store.shownIds()).toEqual(ids(160));
    });
  });
});

test('a frame for another conversation does not take the place of one for the open conversation', () => {
  const { dispatch, request, count } = start('ben');
  const announce = (conversationId: string) =>
    dispatch(updateUnreadMessageCount({ messageCount: 1, conversationId }));
  announce('ben');
  request(pageOf('ben', '?after=0')).reply({ messages: [] });
  expect(count(LIST)).toBe(1);
  announce('ben');
  // This frame comes before ben's second one has been acted on. If the later frame simply replaced
  // the earlier, ben's page would have been requested once, not twice.
  announce('eve');
  vi.advanceTimersByTime(1000);
  expect(count(pageOf('ben', '?after=0'))).toBe(2);
});

test("a message that was sent before the guest's own newest one is fetched", () => {
  const { dispatch, request, shownIds } = start('ben');
  const fromBen = (sentAt: number) => ({ ...message(sentAt), senderId: 'ben' });
  const announce = () => dispatch(updateUnreadMessageCount({ messageCount: 1, conversationId: 'ben' }));
  announce();
  request(pageOf('ben', '?after=0')).reply({ messages: [fromBen(5)] });
  dispatch(chat.startSendMessage('ben', 'Hi'));
  request(SEND).reply(message(9));
  vi.advanceTimersByTime(1000);
  announce();
  // The request starts after 5, the newest message from ben, and not after the guest's own at 9.
  // With `after=9`, ben's message at 8 would never be asked for.
  request(pageOf('ben', '?after=5')).reply({ messages: [message(9), fromBen(8)] });
  expect(shownIds()).toEqual(['m5', 'm8', 'm9']);
});

// A row holds the frames that arrive while the list is on its way, the counts in the list, and the
// counts expected. For a conversation that a frame announces, the latest frame wins over the list.
// For others, a count in the list wins: in the fourth row ben's 3 comes with a frame about eve and
// gives way to the list's 0. A count that the list lacks is taken from the frame.
test.each<[string, readonly Partial<UnreadFrame>[], UnreadFrame['unreadMap'], UnreadFrame['unreadMap']]>([
  ['a message', [{ conversationId: 'ben', unreadMap: { ben: 1 } }], {}, { ben: 1 }],
  ['one that the list contains', [{ conversationId: 'ben', unreadMap: { ben: 1 } }], { ben: 1 }, { ben: 1 }],
  [
    'one of a new conversation',
    [{ conversationId: 'new', unreadMap: { new: 1 } }],
    { eve: 2 },
    { new: 1, eve: 2 },
  ],
  [
    'one that is announced late, when the guest has read the others',
    [{ conversationId: 'eve', unreadMap: { ben: 3, eve: 1 } }],
    { ben: 0 },
    { ben: 0, eve: 1 },
  ],
  [
    'two, of which the guest has read the first',
    [
      { conversationId: 'ben', unreadMap: { ben: 1 } },
      { conversationId: 'eve', unreadMap: { ben: 0, eve: 1 } },
    ],
    { ben: 1 },
    { ben: 0, eve: 1 },
  ],
  ['one without a conversation', [{ unreadMap: { ben: 1 } }], {}, { ben: 1 }],
  ['one without counts', [{ conversationId: 'ben' }], { ben: 1 }, { ben: 1 }],
])('while the list loads, %s arrives: the counts are right', (_what, frames, listed, counts) => {
  const { dispatch, request, read } = start();
  dispatch(chat.startGetAllConversations());
  for (const frame of frames) dispatch(updateUnreadMessageCount({ messageCount: 1, ...frame }));
  request(LIST).reply(list(listed));
  expect(read(chatUnreadCountMap)).toEqual(counts);

  vi.advanceTimersByTime(2000);
  dispatch(chat.startGetAllConversations());
  // No frame has come during this second load, so the list replaces the counts as a whole, and
  // entries for other conversations go.
  request(LIST).reply(list({ ben: 0 }));
  expect(read(chatUnreadCountMap)).toEqual({ ben: 0 });
});

test('a first visit registers the guest and loads both lists again, once', () => {
  const { dispatch, request, count } = start();
  dispatch(chat.startGetContacts());
  request(CONTACTS).fail(notFound);
  // The 404 for the contacts means that the guest is not registered yet. Once this succeeds, the
  // contacts and the conversations are requested.
  request(`${CHAT}/register`).reply({});
  // A second 404 must not lead to another registration, or the two requests would follow each
  // other without end.
  request(CONTACTS).fail(notFound);
  expect([CONTACTS, LIST, `${CHAT}/register`].map(count)).toEqual([2, 1, 1]);
});

test('a reload keeps the selected contact for as long as they are listed', () => {
  const { dispatch, read } = start();
  dispatch(chat.setSelectedContact('eve'));
  // The new array holds the same people, so the selection must not depend on the array itself.
  dispatch(chat.getContactsSuccess([...contacts]));
  expect(read(chatCurrentContactInfo)?.fidelioId).toBe('eve');
  dispatch(chat.setChatContactAction('BLOCK'));
  // Only ben is left. The selection of eve ends, and so does the action that was chosen for her.
  dispatch(chat.getContactsSuccess(contacts.slice(0, 1)));
  expect(read(state => state.chat.currentContact.actionType)).toBeNull();
});

test.each([
  ['block', chat.startBlockContact],
  ['unblock', chat.startUnblockContact],
] as const)('an empty reply to %s is a success, and the contacts load again', (name, act) => {
  const { dispatch, request, read, actions, count } = start();
  dispatch(chat.setSelectedContact('eve'));
  dispatch(act('eve'));
  // There is no body to read in a 204, and that must not turn the success into a failure.
  request(`${CHAT}/blockerId/me/blockeeId/eve/${name}`).reply(204);
  expect(read(state => state.chat.currentContact.contact)).toBeNull();
  expect(actions.some(({ type }) => /FAILURE/.test(type))).toBe(false);
  expect(count(CONTACTS)).toBe(1);
});

test('deletes a conversation that has no unread entry', () => {
  const { dispatch, request, read } = start();
  dispatch(chat.startLeaveConversation('ben'));
  // The list was loaded with an empty count map, so the removal has to cope with a conversation
  // that has no count.
  request(`${CHAT}/conversationId/ben/recipientId/me/remove`).reply({ convoList: [{ id: 'ben' }] });
  expect(read(convoListWithName)?.map(({ id }) => id)).toEqual(['eve']);
});

test('a restart finds the lists and the messages, but no dialog and no run', () => {
  const { read } = start('ben');
  storeState({ chat: read(state => state.chat) });
  flushStoredState();
  // The comparison is exact and includes the order of the keys. A chat field that should survive a
  // restart has to be listed here, while the active conversation, the mode and the paging state
  // are left out.
  expect(Object.keys(readStoredState()?.chat ?? {})).toEqual([
    'completeUntil',
    'contacts',
    'conversations',
    'messages',
    'notified',
    'opened',
  ]);
});

describe('the websocket', () => {
  // The count for eve is not a number, so only ben's 2 may enter the sum.
  const COUNTS = '{"messageCount":2,"unreadMap":{"ben":2,"eve":"many"}}';

  /** The server accepts the newest websocket, and sends these frames. */
  const accept = ({ sockets }: ReturnType<typeof start>, ...frames: string[]) => {
    sockets.at(-1)?.emit('open');
    for (const data of frames) sockets.at(-1)?.emit('message', { data });
  };
  /** Ends the newest websocket, and returns how many seconds pass until the next one opens. */
  const secondsToNext = ({ sockets }: ReturnType<typeof start>, end: 'close' | 'error' = 'close') => {
    const count = sockets.length;
    sockets.at(-1)?.emit(end);
    // Moving the clock by 0 runs the timers that are already due, so a websocket that opens
    // without a wait gives a result of 0.
    vi.advanceTimersByTime(0);
    let seconds = 0;
    for (; sockets.length === count; seconds++) {
      // Without this limit, an app that never connects again would keep the loop going forever.
      if (seconds === 3600) throw new Error('The app has opened no new websocket for an hour');
      vi.advanceTimersByTime(1000);
    }
    return seconds;
  };

  test('names the guest, and reads the unread counts', () => {
    const store = start();
    store.dispatch(refreshShip());
    // The first websocket is already there, so a second refresh must not open another.
    store.dispatch(refreshShip());
    accept(store, COUNTS);
    expect(store.sockets.map(({ sent }) => sent)).toEqual([['{"cookie":"IVGNPFHY","fidelioid":"me"}']]);
    expect(store.read(chatUnreadCountMapSum)).toBe(2);
  });

  test.each([
    { server: 'refuses it' },
    { server: 'closes it at once', frames: [] },
    { server: 'closes it after a first frame', frames: ['{"error":"expired"}'] },
    { server: 'closes it after the counts', frames: [COUNTS] },
    { server: 'sends no JSON', frames: ['no JSON'] },
  ])('waits longer each time while the server $server', ({ frames }) => {
    const store = start();
    store.dispatch(refreshShip());
    const waits = [1, 2, 3, 4].map(() => {
      // Without frames the websocket ends in an error before it has opened. An empty array lets it
      // open and then close without a word.
      if (frames) accept(store, ...frames);
      return secondsToNext(store, frames ? 'close' : 'error');
    });
    // The nth wait is 2 ** n - 1 seconds. Opening, or even bringing counts, does not shorten it
    // when the end comes at once.
    expect(waits).toEqual([1, 3, 7, 15]);
  });

  test.each(['close', 'error'] as const)('is replaced at once when it has held for a minute: %s', end => {
    const store = start();
    store.dispatch(refreshShip());
    const waits = [0, 0, 60_000, 60_000].map(heldMs => {
      accept(store);
      vi.advanceTimersByTime(heldMs);
      return secondsToNext(store, end);
    });
    // Two short lives give the waits of 1 and 3 seconds. The third websocket holds for a minute,
    // which ends the series, so its successor comes at once.
    expect(waits).toEqual([1, 3, 0, 0]);
  });

  test.each([
    { livesMs: 8000, longestWait: 0 },
    { livesMs: 3000, longestWait: 63 },
  ])('waits up to $longestWait s on weak Wi-Fi, where it brings counts for $livesMs ms', testCase => {
    const store = start();
    store.dispatch(refreshShip());
    const waits = Array.from({ length: 12 }, () => {
      accept(store, COUNTS);
      vi.advanceTimersByTime(testCase.livesMs);
      return secondsToNext(store);
    });
    // Twelve ends in a row would lead to 2 ** 12 - 1 = 4095 seconds if the wait kept growing. For
    // a websocket that has brought counts it stops at 2 ** 6 - 1 = 63, and after eight seconds of
    // life there is no wait at all.
    expect(Math.max(...waits)).toBe(testCase.longestWait);
  });

  describe('holds again after a wait', () => {
    /** The next websocket opens after a wait, and holds for this time. */
    const recover = (store: ReturnType<typeof start>, heldMs = 5000) => {
      store.dispatch(refreshShip());
      // The first websocket ends before it has opened, which causes the wait that the tests of
      // this group need.
      secondsToNext(store);
      accept(store);
      vi.advanceTimersByTime(heldMs);
    };

    test.each([
      { what: 'the open conversation', open: 'ben', wanted: pageOf('ben', '?after=0') },
      { what: 'the list', open: null, wanted: LIST },
    ])('$what is read again, once', ({ open, wanted }) => {
      const store = start(open);
      recover(store, 4999);
      const before = store.count(wanted);
      // This is the last millisecond of the five seconds after which the websocket counts as
      // holding, and the read has to come right then.
      vi.advanceTimersByTime(1);
      expect(store.count(wanted)).toBe(before + 1);

      // This one has held, so the next one opens without a wait.
      expect(secondsToNext(store)).toBe(0);
      accept(store);
      vi.advanceTimersByTime(60_000);
      // The successor followed without a wait, so no messages can have been missed in between and
      // nothing is read again.
      expect(store.count(wanted)).toBe(before + 1);
    });

    test('a paging run goes on, and the new messages are read after it', () => {
      const store = start('ben');
      store.dispatch(chat.startGetAllMessagesInCurrentConversation());
      vi.advanceTimersByTime(10);
      store.request(LIST).reply(list());
      vi.advanceTimersByTime(10);
      store.request(pageOf('ben')).reply(page(1000, 25));
      const newMessages = pageOf('ben', '?after=0');
      recover(store);
      // The websocket holds by now, but the run is still waiting for its second page, so the read
      // is put off.
      expect(store.count(newMessages)).toBe(0);
      store.request(pageOf('ben', '?before=976')).reply(page(975, 1));
      // The short page has ended the run, and the new messages are requested then. The newest page
      // was requested only once, so the run was not started over.
      expect([newMessages, pageOf('ben')].map(store.count)).toEqual([1, 1]);
    });
  });

  test.each([
    ['a sign-in', loginSuccess({ token: 't', principal: 'me' })],
    ["the ship's return", refreshShip()],
    ["the ship's name", updateActiveShip({ code: 'AV' })],
  ])('%s starts the wait anew', (_what, arrival) => {
    const { dispatch, sockets } = start();
    dispatch(refreshShip());
    // A day ashore: the next attempt is more than an hour away.
    for (let failures = 0; failures < 12; failures++) {
      sockets.at(-1)?.emit('error');
      // The steps go 1, 3, 7 and so on up to 4095 seconds, which gives each next websocket time to
      // open before it fails as well.
      vi.advanceTimersByTime((2 ** (failures + 1) - 1) * 1000);
    }
    sockets.at(-1)?.emit('error');
    const count = sockets.length;
    dispatch(arrival);
    expect(sockets).toHaveLength(count + 1);
    sockets.at(-1)?.emit('error');
    vi.advanceTimersByTime(1000);
    // One second is the first wait of a new series, so the arrival has reset the count of failures
    // and not merely opened a websocket early.
    expect(sockets).toHaveLength(count + 2);
  });

  test.each(['open', 'closed'])(
    'an unlocked phone replaces a websocket that was %s, and reads what it has missed',
    before => {
      const store = start('ben');
      const { dispatch, sockets } = store;
      const newMessages = pageOf('ben', '?after=0');
      dispatch(refreshShip());
      accept(store);
      vi.advanceTimersByTime(60_000);
      if (before === 'closed') sockets.at(-1)?.emit('close');
      dispatch(applicationResume());
      dispatch(refreshShip());
      // The unlock and the refresh come together, and must open one websocket between them.
      expect(sockets.map(({ isClosed }) => isClosed)).toEqual([true, false]);

      accept(store);
      // Opening is not enough: the new messages are requested once the websocket has held, and
      // only once within the minute.
      expect(store.count(newMessages)).toBe(0);
      vi.advanceTimersByTime(60_000);
      expect(store.count(newMessages)).toBe(1);
      expect(sockets).toHaveLength(2);
    },
  );

  test('an unlock opens a new websocket by itself, but counts for nothing while nobody is signed in', () => {
    const store = start();
    const { dispatch, sockets } = store;
    dispatch(refreshShip());
    accept(store);
    dispatch(applicationResume());
    // No refresh follows here, so the unlock itself has to bring the new websocket.
    vi.advanceTimersByTime(0);
    expect(sockets.map(({ isClosed }) => isClosed)).toEqual([true, false]);
    accept(store);
    vi.advanceTimersByTime(60_000);

    dispatch(logout());
    vi.advanceTimersByTime(10_000);
    dispatch(applicationResume());
    dispatch(loginSuccess({ token: 't2', principal: 'me' }));
    accept(store);
    const before = store.count(LIST);
    vi.advanceTimersByTime(60_000);
    // The first, the one after the unlock and the one after the sign-in make three. The unlock
    // without a guest has opened none.
    expect(sockets).toHaveLength(3);
    // If that unlock counted as a gap, the list would be read again once this websocket had held.
    expect(store.count(LIST)).toBe(before);
  });

  test('closes at a sign-out that the server does not answer', () => {
    const { dispatch, sockets } = start();
    dispatch(refreshShip());
    dispatch(logout());
    // The request to sign out gets no reply. After ten seconds the websocket has to be closed all
    // the same.
    vi.advanceTimersByTime(10_000);
    expect(sockets.map(({ isClosed }) => isClosed)).toEqual([true]);

    dispatch(loginSuccess({ token: 't2', principal: 'next' }));
    sockets[1]?.emit('open');
    // A new session must announce its own guest, not the one who has signed out.
    expect(sockets[1]?.sent).toEqual([expect.stringContaining('"next"')]);
  });
});
