/*
 * Checks the order of the inbox messages through the public selector, with a state that holds
 * nothing but the inbox. Ids stand for whole messages in the expected lists.
 */
import { expect, test, vi } from 'vitest';
import { appInboxMessages } from './inbox';
import { stateWith } from './testing';
import type { InboxMessage } from './types/inbox';

const inboxWith = (...messages: InboxMessage[]) =>
  stateWith({
    app: { inbox: { messages: Object.fromEntries(messages.map(message => [message.id, message])) } },
  });

const order = (...messages: InboxMessage[]) => appInboxMessages(inboxWith(...messages)).map(({ id }) => id);

// Sorting by creation alone would give exactly the reverse, because the message created last was
// delivered first.
test('lists the newest message first, by delivery or else by creation', () => {
  expect(
    order(
      { id: 'yesterday', created: '2024-05-03T09:00:00Z', deliverTime: '2024-05-01T12:00:00Z' },
      { id: 'morning', created: '2024-05-02T08:00:00Z' },
      { id: 'noon', created: '2024-05-01T08:00:00Z', deliverTime: '2024-05-02T12:00:00Z' },
    ),
  ).toEqual(['noon', 'morning', 'yesterday']);
});

test('keeps a message without any time and reports it', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => undefined);
  // Two messages need a single comparison, hence one warning. The id decides, so "a" moves ahead
  // although it was passed second.
  expect(order({ id: 'b', created: '2024-05-02T08:00:00Z' }, { id: 'a' })).toEqual(['a', 'b']);
  expect(warn).toHaveBeenCalledOnce();
  warn.mockRestore();
});
