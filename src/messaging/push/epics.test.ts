/*
 * Plays push messages and flag changes as actions on a started store, and checks what the guest
 * and the plugins get: the route, the notifications shown, the toast and the plugin calls. The
 * push and browser plugins note their calls in one shared list, so a test sees their order and
 * also that no other call was made.
 */
import { expect, test, vi } from 'vitest';
import { updateFeatureFlag } from '~/core/actions/flags';
import {
  checkPushSubscriptions,
  fcmTopicSubscribe,
  fcmTopicUnsubscribe,
  pushMessageReceivedFailure,
  pushMessageReceivedSuccess,
} from '~/core/actions/notifications';
import { openInfoToast } from '~/core/actions/toasts';
import type { PushMessage } from '~/core/phone/bridge';
import { userNotifications } from '~/state/account/account';
import { push } from '../../../simulator/phone/push';
import { startOnPhone } from '../notifications/testing/phoneWithReminders';

const setFlag = (isOn: boolean) => updateFeatureFlag('FCM_PUSH_NOTIFICATION', isOn);
/**
 * The message is spread last, so a test can turn the default type into a data message.
 */
const received = (message: PushMessage) =>
  pushMessageReceivedSuccess({ messageType: 'notification', ...message });

/**
 * The flag is part of the past, so its first setting adds no topic call to the list.
 */
const start = (isOn = true) => {
  const calls: string[] = [];
  const note = (operation: string) => (name: string) => void calls.push(`${operation} ${name}`);
  const phone = {
    push: { ...push, subscribe: note('subscribe'), unsubscribe: note('unsubscribe') },
    browser: { open: note('open') },
  };
  return { ...startOnPhone({ phone, past: [setFlag(isOn)] }), calls };
};

// A destination may stand in the message, in its data, or in data given as JSON text, and the
// message's own comes first. Capitals do not stop a web address from being opened. An address that
// is neither web nor route, or data that cannot be parsed, leaves the guest on the start page.
test.each([
  [{ data: '{"destination":"/inbox"}' }, '/inbox', []],
  [{ destination: '/spa', data: { destination: '/inbox' } }, '/spa', []],
  [{ destination: 'HTTPS://example.com' }, '/', ['open HTTPS://example.com']],
  [{ destination: 'javascript:alert(1)' }, '/', []],
  [{ data: '{' }, '/', []],
])('a tap on %o', async (message, path, opened) => {
  const { play, history, calls, shownNotifications } = start();
  await play(received({ ...message, title: 'Hello', tap: 'background' }));
  // The last empty list shows that a tapped message is not shown a second time.
  expect([history.location.pathname, calls, shownNotifications()]).toEqual([path, opened, []]);
});

test('shows each message that arrives while the app is open, unless the plugin does', async () => {
  const { play, shownNotifications, plugin, actions, read } = start();
  // The spy still calls the plugin, so the notifications appear as usual.
  const schedule = vi.spyOn(plugin, 'schedule');
  // Of these seven, the first three are shown. Broken data does not hold back the second, and the
  // third counts because a data message may contain a notification. The next two are marked as
  // dealt with, the sixth has no words, and the last opens the toast.
  await play(
    received({ title: 'One', body: 'Body', image: 'https://example.com/a.png', destination: '/spa' }),
    received({ aps: { alert: { title: 'Two' } }, data: '{' }),
    received({ messageType: 'data', notification: { body: 'Three' } }),
    received({ title: 'Shown by the plugin', notification_foreground: 'true' }),
    received({ title: 'Handled', dataProcessed: true }),
    received({}),
    received({ messageType: 'data' }),
  );
  expect(shownNotifications()).toMatchObject([
    { title: 'One', text: 'Body', destination: '/spa' },
    { title: 'Two' },
    { text: 'Three' },
  ]);
  // A tap that starts the app gives it nothing but the notification's id.
  expect(read(userNotifications)).toEqual({ [shownNotifications()[0]?.id ?? '']: '/spa' });
  // The first call belongs to the message with the picture.
  expect(schedule.mock.calls[0]?.[0]).toMatchObject({ attachments: ['https://example.com/a.png'] });
  expect(actions.filter(openInfoToast.match)).toEqual([openInfoToast('Data Push Message Recieved')]);
});

// The tap is given as true here and as a word above, and both count.
test.each([true, false])('with the flag at %s, messages and failures follow it', async isOn => {
  const { play, history, logEvent } = start(isOn);
  await play(received({ destination: '/spa', tap: true }), pushMessageReceivedFailure('lost'));
  expect(history.location.pathname === '/spa').toBe(isOn);
  expect(logEvent.mock.calls.some(([name]) => name === 'FCM_MESSAGE_RECEIVED_FAILURE')).toBe(isOn);
});

test('the topics follow the flag at a start and when it is set by hand', async () => {
  const { play, calls } = start();
  // The check subscribes to TEST, the CHAT flag does nothing, and switching the push flag off
  // unsubscribes TEST.
  await play(checkPushSubscriptions(), updateFeatureFlag('CHAT', false), setFlag(false));
  // The two changes by hand reach the plugin although the flag is off. They also change the list
  // in the state, so switching the flag on subscribes to NEWS alone.
  await play(fcmTopicSubscribe('NEWS'), fcmTopicUnsubscribe('TEST'), setFlag(true));
  expect(calls).toEqual([
    'subscribe TEST',
    'unsubscribe TEST',
    'subscribe NEWS',
    'unsubscribe TEST',
    'subscribe NEWS',
  ]);
});
