/*
 * Renders the message list in a scroll container 100 pixels high and checks its scroll position
 * after each dispatch. One sent and one received message must each bring the end into view, while
 * a page that repeats both must leave the position alone.
 */
import { expect, test } from 'vitest';
import { showInApp } from '~/app/testing/showInApp';
import * as chat from '~/core/actions/chat';
import { loginSuccess } from '~/core/actions/session';
import { MessageList } from './MessageList';

const message = (sentAt: number, senderId = 'ben') => ({
  id: `m${sentAt}`,
  conversationId: 'c1',
  senderId,
  encryptedMessage: 'Hello',
  sentAt,
});
const pageOf = (...messages: ReturnType<typeof message>[]) =>
  chat.getMessagesInConversationSuccess({ id: 'c1', direction: 'after', offsetTime: 0, messages });

/**
 * Both are newer than the first 20 messages, whose times are 1 to 20, so they belong at the end.
 */
const [OWN, RECEIVED] = [message(30, 'me'), message(31)];

test('the chat shows each new message, but stays where it is when the same messages load again', async () => {
  const { dispatch } = showInApp(
    <div id="scroll-container" style={{ height: 100, overflow: 'auto' }}>
      <MessageList />
    </div>,
    {
      past: [
        loginSuccess({ token: 't', principal: 'me' }),
        chat.getContactsSuccess([{ fidelioId: 'ben', name: 'Ben | Lee' }]),
        chat.getAllConversationsSuccess({
          convoList: [{ id: 'c1', participants: ['me', 'ben'] }],
          unreadCountMap: {},
          userMap: {},
        }),
        chat.setActiveConversation('c1'),
        pageOf(...Array.from({ length: 20 }, (_, index) => message(20 - index))),
      ],
    },
  );
  const container = document.getElementById('scroll-container') as HTMLElement;
  /** Observers are called in the order of their creation, so the app's have then been called. */
  const untilObserved = () =>
    new Promise(resolve => new ResizeObserver(() => requestAnimationFrame(resolve)).observe(container));
  // scrollTop can be a fraction while the two heights are whole numbers, hence the tolerance of
  // one pixel.
  const isAtEnd = () => container.scrollTop + container.clientHeight >= container.scrollHeight - 1;

  await untilObserved();
  expect(isAtEnd()).toBe(true);
  for (const added of [chat.sendMessageSuccess(OWN, 'ben'), pageOf(RECEIVED)]) {
    container.scrollTo(0, 50);
    dispatch(added);
    await untilObserved();
    expect(isAtEnd()).toBe(true);
  }

  container.scrollTo(0, 50);
  // The copies are new objects with known ids, so the number of messages stays 22.
  dispatch(pageOf({ ...RECEIVED }, { ...OWN }));
  await untilObserved();
  expect(container.scrollTop).toBe(50);
});
