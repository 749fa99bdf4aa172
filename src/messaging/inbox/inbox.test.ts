/*
 * Runs the inbox through a test store, from dispatched actions and simulated replies to what the
 * selectors return. The cases cover loading and retrying, reports of read messages, the merging of
 * newer copies, and the grouping by day with the status of offers. Most begin with start, which
 * signs in, switches the flag on, sets the ship's clock and stores messages as past actions, so
 * that those steps leave no requests to count.
 */
import { expect, test } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { applicationStart, updateNetworkState } from '~/core/actions/app';
import { loadFeatureFlagsSuccess, updateFeatureFlag } from '~/core/actions/flags';
import { messagesActions } from '~/core/actions/inbox';
import { loginSuccess } from '~/core/actions/session';
import { updateShipTime } from '~/core/actions/ship';
import { appInbox, unreadInboxCount } from '~/state/messaging/inbox';
import { shipClockAt } from '~/state/testing';
import type { InboxMessage } from '~/state/types/inbox';
import { inboxDays, timeOf } from './inboxDays';

const { fetchMessages, fetchMessagesSuccess, markMessageRead } = messagesActions;
const LOAD = '/messages?audienceList=me';

/**
 * On the ship's clock used here, 22:30 UTC on May 3 is 12:30 AM on May 4, so this message belongs
 * to the following ship's day.
 */
const notice = { id: 'a', type: 'ship', created: '2031-05-03T22:30:00Z' };

const start = (messages: readonly InboxMessage[] = [], now = '2031-05-04T23:59') =>
  startStore({
    past: [
      loginSuccess({ token: 't', principal: 'me' }),
      updateFeatureFlag('INBOX', true),
      updateShipTime(shipClockAt(now)),
      fetchMessagesSuccess(messages),
    ],
  });

test('a failed load is known as such and can be tried again at once', () => {
  const { dispatch, request, read } = start();
  dispatch(fetchMessages());
  request(LOAD).reply({ error: 'no list' });
  expect(read(appInbox).hasFailed).toBe(true);
  dispatch(fetchMessages());
  // Only the two entries with an id survive, and the title that is an object turns into undefined.
  request(LOAD).reply([notice, null, { title: 'no id' }, { ...notice, id: 'b', title: {} }]);
  expect(read(appInbox)).toMatchObject({
    hasFailed: false,
    messages: { a: notice, b: { title: undefined } },
  });
});

test.each([true, false])('a first sign-in loads the inbox once the flags say that it is on: %s', active => {
  const { dispatch, requests } = startStore({ past: [updateNetworkState('SHIP')] });
  const loads = () => requests.filter(({ path }) => path === LOAD).length;
  dispatch(applicationStart());
  dispatch(loginSuccess({ token: 't', principal: 'me' }));
  expect(loads()).toBe(0);
  // The flags arrive twice with the same value. Only the change from off to on may load, so an
  // active flag gives one request in total and an inactive one none.
  for (const _refresh of [1, 2])
    dispatch(loadFeatureFlagsSuccess([{ key: 'INBOX', active }], 'QEL', null, []));
  expect(loads()).toBe(Number(active));
});

test('reports each opened message', () => {
  const { dispatch, requests } = start();
  // The second "a" comes while the first report is still open, and the empty id is filtered out,
  // which leaves two requests.
  for (const id of ['a', 'b/c', 'a', '']) dispatch(markMessageRead(id));
  expect(requests.map(({ path }) => path)).toEqual(['/messages/read/a', '/messages/read/b%2Fc']);
});

test('a message shows as read although the inbox has only just begun to load', () => {
  const { dispatch, request, read } = start([notice, { ...notice, id: 'b' }]);
  dispatch(fetchMessages());
  // The first load has to be held here, because the load after the report uses the same path and
  // request would then find that one.
  const earlierLoad = request(LOAD);
  dispatch(markMessageRead('b'));
  request('/messages/read/b').reply(204);
  // This late reply still has "b" as unread and must not count. The next reply marks it read with
  // a newer modified time, so only "a" remains unread.
  earlierLoad.reply([notice, { ...notice, id: 'b' }]);
  request(LOAD).reply([notice, { ...notice, id: 'b', read: true, modified: '2031-05-04T23:59Z' }]);
  expect(read(unreadInboxCount)).toBe(1);
});

// A copy replaces the stored message only if it is strictly newer, and any time beats none. In the
// fourth row 11:00+02:00 is 09:00 UTC, so the copy is older than 10:00 UTC although its text looks
// later.
test.each([
  [undefined, undefined, false],
  [undefined, '2031-05-04T10:00Z', true],
  ['2031-05-04T10:00Z', '2031-05-04T10:00Z', false],
  ['2031-05-04T10:00Z', '2031-05-04T11:00+02:00', false],
  ['2031-05-04T10:00Z', '2031-05-04T10:01Z', true],
])('a message modified at %s gives way to a copy of %s: %s', (stored, modified, isReplaced) => {
  const { dispatch, read } = start([{ ...notice, modified: stored, read: false }]);
  dispatch(fetchMessagesSuccess([{ ...notice, modified, read: true }]));
  expect(read(appInbox).messages?.a?.read).toBe(isReplaced);
});

// The second message has its own ship time of May 3, 18:05, which outranks created for both day
// and hour. The unknown type is left out.
test("groups the known kinds by the ship's day, with the ship's hour", () => {
  const { read } = start([
    notice,
    { ...notice, id: 'b', sentShipDateTime: '2031-05-03T18:05' },
    { ...notice, id: 'c', type: 'unknown' },
  ]);
  expect(read(inboxDays).map(({ label, messages }) => [label, ...messages.map(timeOf)])).toEqual([
    ['Today', '12:30 AM'],
    ['May 3, 2031', '6:05 PM'],
  ]);
});

test('survey reminders alone make an empty inbox', () => {
  expect(start([{ ...notice, type: 'message', shorex: true }]).read(inboxDays)).toEqual([]);
});

// The offer holds through the whole of its last day: still active at 23:59 on May 4, expired at
// midnight. Without a date it stays active, and with a broken attachment it gets no status.
test.each([
  ['{"expirationDate":"2031-05-04"}', '2031-05-04T23:59', 'ACTIVE'],
  ['{"expirationDate":"2031-05-04"}', '2031-05-05T00:00', 'EXPIRED'],
  ['{}', '2031-05-05T00:00', 'ACTIVE'],
  ['{broken', '2031-05-05T00:00', undefined],
])('an offer with %s at %s is %s', (attachment, now, status) => {
  const { read } = start([{ ...notice, type: 'marketing_offer', attachment }], now);
  expect(read(inboxDays)[0]?.messages[0]?.status).toBe(status);
});
