/*
 * Runs the panels of the developer tools in a real browser and checks what they send out: actions
 * to the store, calls to the phone, prompts and stored flags. showInApp mounts a panel and returns
 * the recorded actions. Tests that need a phone install a bridge first, either with hand-written
 * plugins or with the notification simulator, whose controls also show what the phone holds. Where
 * a result arrives later, the test polls for it.
 */
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { fetchPreloadAnchorPagesSuccess } from '~/core/actions/content';
import { navigatePush } from '~/core/actions/navigation';
import { fcmTopicSubscribe, fcmTopicUnsubscribe } from '~/core/actions/notifications';
import { stopUpdatingShipTime } from '~/core/actions/ship';
import { openErrorToast, openSuccessToast } from '~/core/actions/toasts';
import type { Done, PhoneBridge } from '~/core/phone/bridge';
import { shipDateTime } from '~/state/ship';
import { createNotifications } from '../../../simulator/phone/notifications';
import { ContentTestHooks } from './content/ContentTestHooks';
import { DebugNamespaceToggles } from './DebugNamespaceToggles';
import { HardwareTestHooks } from './device/HardwareTestHooks';
import { ShipTimeTestHooks } from './device/ShipTimeTestHooks';
import { FcmTestHooks } from './FcmTestHooks';
import { FeatureFlagTestHooks } from './flags/FeatureFlagTestHooks';
import { MedalliaTestHooks } from './notifications/MedalliaTestHooks';
import { NotificationsTestHooks } from './notifications/NotificationsTestHooks';

/**
 * Replaces the whole bridge with a ready one that holds just the given plugins. The tests that use
 * it call it before they mount the panel.
 */
const withPhone = (plugins: Partial<PhoneBridge>) => {
  window.phone = { isReady: true, ...plugins };
};
/**
 * The exact match keeps "Schedule" apart from "Schedule Notification"; the builder tests use both.
 */
const button = (name: string) => page.getByRole('button', { name, exact: true });

test('a static ship time is entered as UTC, and cannot be set while the input is empty', async () => {
  const { actions, read } = showInApp(<ShipTimeTestHooks />);
  await expect.element(button('Set static ship time')).toBeDisabled();
  await page.getByLabelText('Ship time').fill('2031-05-04T09:30');
  await button('Set static ship time').click();
  // The input's text names no zone. Read as UTC, 09:30 stays 09:30Z in whatever zone the browser
  // runs.
  expect(read(shipDateTime)?.toISO()).toBe('2031-05-04T09:30:00.000Z');
  expect(actions.at(-1)).toEqual(stopUpdatingShipTime());
});

// The last level in each row is what the phone is left with: the 0.57 that was read on iOS, -1 on
// Android, and -1 where no reading arrived before the panel was left.
test.each([
  { platform: 'iOS', isRead: true, levels: [-1, 0.57, 0.57] },
  { platform: 'Android', isRead: true, levels: [-1, 0.57, -1] },
  { platform: 'iOS', isRead: false, levels: [-1, -1] },
] as const)('the brightness is restored: %o', async ({ platform, isRead, levels }) => {
  const sent: number[] = [];
  // getBrightness only stores its callback here, so the test decides when the reading arrives:
  // before leaving, afterwards or both.
  let answer: Done<number> = () => {};
  withPhone({
    device: { platform },
    brightness: {
      getBrightness: done => {
        answer = done;
      },
      // Rounded to two decimals, so that floating-point noise cannot break the comparison.
      setBrightness: level => sent.push(Number(level.toFixed(2))),
      setKeepScreenOn: () => {},
    },
  });
  const { leave } = showInApp(<HardwareTestHooks />);
  if (isRead) {
    answer(0.57);
    await expect.element(page.getByRole('slider')).toHaveAttribute('aria-valuetext', '57%');
  }
  leave();
  // A reading that comes after the panel is gone must not add another 0.57; in the row without an
  // earlier reading the list stays at two entries.
  answer(0.57);
  // Waits one frame, so that a late call would be in the list before it is compared.
  await new Promise(requestAnimationFrame);
  expect(sent).toEqual(levels);
});

test('a page whose id holds a hyphen opens', async () => {
  const record = {
    id: 'wifi-join',
    name: 'wifi-join',
    type: 'pages',
    root: 'main',
    path: '',
    data: {},
    files: {},
  };
  const { actions } = showInApp(<ContentTestHooks />, { past: [fetchPreloadAnchorPagesSuccess([record])] });
  // The option joins root and id with a hyphen. Cutting this value at every hyphen would shorten
  // the id to "wifi".
  await page.getByLabelText('Check Anchor Page').selectOptions('main-wifi-join');
  expect(actions).toContainEqual(navigatePush('/content/main/pages/wifi-join'));
});

// The first prompt reflects all edits: "alpha" is added, "old" removed, "app:epic" unchecked and
// "app:store" checked. Reset brings back the checks of the two app channels, but "alpha" stays and
// "old" stays away. The empty entry between the two commas never shows up.
test('the logger asks about the checked channels in name order, and a refusal stores nothing', async () => {
  localStorage.setItem('debug', 'zeta,,app:epic,old');
  // Refuses each prompt, so the stored text must survive unchanged, double comma included.
  const confirm = vi.spyOn(window, 'confirm').mockReturnValue(false);
  showInApp(<DebugNamespaceToggles />);
  await page.getByPlaceholder('New debug flag').fill('alpha');
  await button('+').click();
  await button('Remove old').click();
  await page.getByLabelText('app:epic').click();
  await page.getByLabelText('app:store').click();
  await button('Apply & Reload').click();
  await button('Reset').click();
  await button('Apply & Reload').click();
  expect(confirm.mock.calls.flat()).toEqual([
    'Update Debug Logger Flags?\nalpha,app:store,zeta',
    'Update Debug Logger Flags?\nalpha,app:epic,zeta',
  ]);
  expect(localStorage.getItem('debug')).toBe('zeta,,app:epic,old');
});

test('a flag that no list holds is missing until it is switched; the table has twenty ships', async () => {
  showInApp(<FeatureFlagTestHooks />);
  const row = page.getByRole('listitem').filter({ hasText: 'DEV_TOOLS (Default: MISSING)' });
  // The row's label holds the word MISSING as well, so the pattern is tied to the end of the text,
  // where the current value stands.
  await expect.element(row).toHaveTextContent(/MISSING$/);
  await row.getByRole('switch').click();
  await expect.element(row).toHaveTextContent(/ENABLED$/);
  expect(page.getByRole('rowheader').elements()).toHaveLength(20);
});

test('a topic is subscribed in upper case, and unsubscribed after a confirmation', async () => {
  vi.spyOn(window, 'confirm').mockReturnValue(true);
  const { actions } = showInApp(<FcmTestHooks />);
  // The input is still empty, so this click must do nothing; the exact list of two actions below
  // proves it.
  await button('Add Topic').click();
  await page.getByPlaceholder('New topic').fill('news');
  await button('Add Topic').click();
  await button('NEWS').click();
  expect(actions).toEqual([fcmTopicSubscribe('NEWS'), fcmTopicUnsubscribe('NEWS')]);
});

/**
 * Fills in and submits the builder without waiting for an outcome, so callers poll for theirs. The
 * number input is found by its role, spinbutton.
 */
const buildNotification = async (minutes: string) => {
  await button('Schedule Notification').click();
  await page.getByLabelText('Title').fill('Hello');
  await page.getByRole('spinbutton').fill(minutes);
  await button('Schedule').click();
};

test('the builder refuses 61 minutes and takes 0; "Test" keeps the id', async () => {
  const { localNotifications, controls } = createNotifications();
  withPhone({ localNotifications });
  const { actions } = showInApp(<NotificationsTestHooks />);
  await buildNotification('61');
  await expect.element(page.getByText('Enter a whole number from 0 to 60.')).toBeVisible();
  // The refused form is still open with its title, so correcting the minutes is enough to send it.
  await page.getByRole('spinbutton').fill('0');
  await button('Schedule').click();
  await expect.element(page.getByRole('cell', { name: '0 minute' })).toBeVisible();
  // With a delay of 0 the simulator has shown the notification already, so its id is found among
  // the shown ones and not the pending ones.
  const id = controls.shownNotifications()[0]?.id;
  await expect.poll(() => actions).toContainEqual(openSuccessToast(`Test Notification ${id} scheduled`));

  await button('Test').click();
  // The one pending entry has the id of the first notification and is due a minute from now, so
  // "Test" changed the trigger and made no new id.
  await expect.poll(controls.pendingNotifications).toMatchObject([{ id, title: 'Hello', dueInMinutes: 1 }]);
});

// Three different causes must end alike, in the error toast and without a success toast.
test.each(['no plugin', 'no permission', 'a failing plugin'])('with %s, scheduling fails', async cause => {
  const { localNotifications, controls } = createNotifications();
  if (cause !== 'no plugin') withPhone({ localNotifications });
  if (cause === 'no permission') controls.setPermission('refused');
  if (cause === 'a failing plugin') {
    // Throws at once instead of calling back, as a broken plugin might.
    localNotifications.schedule = () => {
      throw new Error('Failed');
    };
  }
  const { actions } = showInApp(<NotificationsTestHooks />);
  await buildNotification('1');
  await expect
    .poll(() => actions)
    .toContainEqual(openErrorToast('Scheduling test notification, see Notificaitons Log for details.'));
  // Checked after the error toast has arrived; checked earlier, the list could be empty just
  // because nothing had finished.
  expect(actions.filter(openSuccessToast.match)).toEqual([]);
});

test('a guest who is signed out gets no survey notice', async () => {
  const { actions } = showInApp(<MedalliaTestHooks />);
  await page.getByLabelText('DepartureId:').fill('77');
  await button('Set Medallia Shorex Notification').click();
  // No polling is needed: without a notice, the handler throws and sends the toast before its
  // first await. The message repeats the typed id, although no excursion matches it.
  expect(actions).toContainEqual(
    openErrorToast('Survey notification scheduling for excursion 77 failed, see AppLog for details.'),
  );
});
