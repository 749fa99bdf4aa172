/*
 * Checks three things about the inbox: the order of the messages, which of them are shown at a
 * given ship time, and how many count as unread. The states are built from a few messages whose
 * ids describe their case, plus a ship clock and bookings where the result depends on them. List
 * and count are checked separately, because a message can stay in the list without being counted.
 */
import { expect, test, vi } from 'vitest';
import { shipClockAt, stateWith } from '../testing';
import type { InboxMessage } from '../types/inbox';
import { appInboxMessages, inboxMessages, unreadInboxCount } from './inbox';

/**
 * Messages are stored by id, so two with the same id would collapse into the later one.
 */
const inboxWith = (...messages: InboxMessage[]) =>
  stateWith({
    app: { inbox: { messages: Object.fromEntries(messages.map(message => [message.id, message])) } },
  });

const order = (...messages: InboxMessage[]) => appInboxMessages(inboxWith(...messages)).map(({ id }) => id);

// The creation times run opposite to the expected order, so a delivery time has to win over them.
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

// The expected order fits a creation time read two hours later, 09:59 UTC as 11:59, which lies
// between 11:59:30 and 11:58. The message created at 10:00 UTC is therefore not shown yet at
// 12:00, while the one with a ship time of 11:58 is, although it was created at the same moment.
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
  // Without a ship clock nothing is held back, not even the message due at 12:01.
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
  // Only "new" counts: the others are read, belong to an excursion or have a type that is not
  // counted.
  expect(unreadInboxCount(inboxWith(...messages))).toBe(1);
});

// The first voyage ends on 8 May. Both messages count until that day is over, and neither does
// after midnight if the next voyage starts in June. If it began on 8 May, the message delivered at
// 18:00 that day still counts, but the one from 7 May does not.
test.each([
  ['on the last day of the voyage', '2024-05-08T20:00', '20240601', 2],
  ['after it', '2024-05-09T00:00', '20240601', 0],
  ['on the next voyage, which began on that day', '2024-05-09T00:00', '20240508', 1],
])('%s, the count leaves out the messages of a voyage that is over', (_when, clock, sailDate, count) => {
  const sentAt = (id: string, deliverTime: string): InboxMessage => ({ id, deliverTime, type: 'offer' });
  const state = stateWith({
    ...inboxWith(sentAt('old', '2024-05-07T09:00:00'), sentAt('last day', '2024-05-08T18:00:00')),
    account: {
      cruiseBookings: [
        {
          bookingNumber: 'B1',
          sailDate: '20240501',
          disembarkationDate: '20240508',
          itineraryEndDate: '20240508',
        },
        { bookingNumber: 'B2', sailDate, disembarkationDate: '20240615', itineraryEndDate: '20240615' },
      ],
    },
    ship: { time: shipClockAt(clock) },
  });
  // The list keeps both messages in all three cases; only the count changes.
  expect(inboxMessages(state)).toHaveLength(2);
  expect(unreadInboxCount(state)).toBe(count);
});
