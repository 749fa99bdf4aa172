/*
 * Checks the setup of the phone with fake plugins placed under window.phone, where each test
 * supplies just those it needs. The tests for links, messages and ratings look at the actions that
 * reach dispatch. The one for reminders uses a simulated phone, whose clock and permission can be
 * set, and compares what is pending.
 */
import { expect, test, vi } from 'vitest';
import { userRatedAction } from '~/core/actions/app';
import { navigatePush } from '~/core/actions/navigation';
import { pushMessageReceivedSuccess, updateReminderDueTimes } from '~/core/actions/notifications';
import type { PhoneBridge, PushMessage } from '~/core/phone/bridge';
import { scheduleOf, startOnPhone, tour } from '~/messaging/notifications/testing/phoneWithReminders';
import { reminderDueTimes } from '~/state/account/account';
import {
  checkNotificationPermission,
  configureRating,
  connectPhone,
  scheduleAllowedReminders,
} from './phone';

/**
 * Returns the actions that were dispatched by the time connectPhone is done. A fake plugin
 * therefore has to call its handler at once, or its actions are missing from the list.
 */
const connect = (phone: { [Name in keyof PhoneBridge]?: Partial<PhoneBridge[Name]> }) => {
  vi.stubGlobal('window', { phone });
  const dispatch = vi.fn();
  connectPhone(dispatch);
  return dispatch.mock.calls.map(([action]) => action);
};

// The second link holds the card offer's fragment, so the part after its last slash, A77, becomes
// route state instead of path. The empty link must not navigate at all.
test.each([
  ['/account/profile', [navigatePush('/account/profile')]],
  [
    'https://qelmara.example/barclays-card/A77',
    [navigatePush({ pathname: '/barclays-card', state: { offer: 'A77' } })],
  ],
  ['', []],
])('the link "%s" leads to its page', (fragment, actions) => {
  expect(connect({ deepLinks: { onLink: handler => handler({ fragment }) } })).toEqual(actions);
});

test('only data messages of the second push provider go to that provider, where there is one', () => {
  const fromSecond: PushMessage = { messageType: 'data', rsys_src: 'orcl' };
  // The first of these lacks the origin and the second has another type, so each fails exactly one
  // of the two conditions.
  const others: PushMessage[] = [{ messageType: 'data' }, { messageType: 'notification', rsys_src: 'orcl' }];
  const push: Partial<PhoneBridge['push']> = {
    getToken: () => {},
    onTokenRefresh: () => {},
    onMessageReceived: handler => {
      for (const message of [fromSecond, ...others]) handler(message);
    },
  };
  const handleMessage = vi.fn();
  const marketingPush = { setLogLevel: () => {}, configure: () => {}, handleMessage };

  const received = connect({ push, marketingPush }).filter(pushMessageReceivedSuccess.match);
  expect(received).toEqual(others.map(message => pushMessageReceivedSuccess(message)));
  expect(handleMessage.mock.calls).toEqual([[fromSecond]]);
  // Without the second provider's plugin, its message goes to the app as well, which makes three
  // with the two others.
  expect(connect({ push }).filter(pushMessageReceivedSuccess.match)).toHaveLength(3);
});

test('a push plugin that does not work keeps no guest out of the app', () => {
  // The empty plugin has no getToken, so startPush throws, and connectPhone has to catch that.
  expect(() => connect({ push: {} })).not.toThrow();
});

test('a new phone with the backup of a former one has all reminders as soon as the guest allows them', async () => {
  const past = [scheduleOf(tour())];
  const former = startOnPhone({ past });
  await former.setClock('2031-05-04T09:00');
  expect(former.pending()).toHaveLength(1);

  // The former phone has shown the reminder, and then the ship has set its clock back.
  const { dispatch, pending, play, setClock, setPermission } = startOnPhone({
    past: [...past, updateReminderDueTimes(former.read(reminderDueTimes) ?? {})],
    now: '2031-05-04T05:00Z',
  });
  setPermission('unanswered');
  // These are the same steps as in startApp. The promise stays open until the guest agrees, so
  // nothing is pending at nine o'clock, before the permission is set.
  void checkNotificationPermission().then(() => scheduleAllowedReminders(dispatch));
  await setClock('2031-05-04T09:00');
  expect(pending()).toEqual([]);
  setPermission('granted');
  await play();
  // The restored due times come from a phone that has already shown this reminder. It is pending
  // here because scheduleAllowedReminders empties them before it syncs.
  expect(pending()).toEqual([expect.stringMatching(/^0:30 Ready for your adventure ashore/)]);
});

test('a guest counts as having rated only after the button that leads to the store', () => {
  const configure: NonNullable<PhoneBridge['rating']>['configure'] = ({ onButton }) => {
    // The fake reports the buttons 0 to 3 in one go, and only 3 may count, so exactly one action
    // is expected.
    for (const button of [0, 1, 2, 3]) onButton(button);
  };
  vi.stubGlobal('window', { phone: { device: { platform: 'Android' }, rating: { configure } } });
  const dispatch = vi.fn();
  configureRating(dispatch);
  expect(dispatch.mock.calls).toEqual([[userRatedAction()]]);
});
