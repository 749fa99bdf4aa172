import { expect, test, vi } from 'vitest';
import { shipClockAt, stateWith } from '../testing';
import type { InboxMessage } from '../types/inbox';
import { appInboxMessages, inboxMessages, unreadInboxCount } from './inbox';

const inboxWith = (...messages: InboxMessage[]) =>
  stateWith({
    app: { inbox: { messages: Object.fromEntries(messages.map(message => [message.id, message])) } },
  });

const order = (...messages: InboxMessage[]) => appInboxMessages(inboxWith(...messages)).map(({ id }) => id);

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
  expect(order({ id: 'b', created: '2024-05-02T08:00:00Z' }, { id: 'a' })).toEqual(['a', 'b']);
  expect(warn).toHaveBeenCalledOnce();
  warn.mockRestore();
});

test('shows a message once the clock of the ship reaches its display time', () => {
  const messages: InboxMessage[] = [
    { id: 'created two hours before ship time', created: '2024-05-03T09:59:00Z' },
    { id: 'created now', created: '2024-05-03T10:00:00Z' },
    { id: 'sent', created: '2024-05-03T10:00:00Z', sentShipDateTime: '2024-05-03T11:58:00' },
    { id: 'delivered', created: '2024-05-02T10:00:00Z', deliverTime: '2024-05-03T11:59:30' },
    { id: 'to be delivered', created: '2024-05-02T10:00:00Z', deliverTime: '2024-05-03T12:01:00' },
  ];
  const shownAt = (ship: Parameters<typeof stateWith>[0]['ship']) =>
    inboxMessages({ ...inboxWith(...messages), ...stateWith({ ship }) }).map(({ id }) => id);
  expect(shownAt({ time: shipClockAt('2024-05-03T12:00') })).toEqual([
    'delivered',
    'created two hours before ship time',
    'sent',
  ]);
  expect(shownAt({})).toHaveLength(messages.length);
});

test('counts what the guest has not read, except for notices that other screens announce', () => {
  const created = '2024-05-02T08:00:00Z';
  const messages: InboxMessage[] = [
    { id: 'new', created, type: 'offer' },
    { id: 'read', created, type: 'offer', read: true },
    { id: 'of an excursion', created, type: 'reminder', shorex: true },
    { id: 'of an unknown kind', created, type: 'survey' },
  ];
  expect(unreadInboxCount(inboxWith(...messages))).toBe(1);
});
