/*
 * Drives the toasts as the app does: `start` mounts the container and runs the epics, a test
 * dispatches an action, and the checks look at roles, positions and animations on the page.
 * Because `start` pauses the progress bars, a toast stays until the test presses something, signs
 * out or finishes the countdown itself.
 */
import { type ReactNode, useState } from 'react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { cdp, page, userEvent } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { logoutComplete } from '~/core/actions/session';
import { openErrorToast, openSuccessToast, openWarnToast, type ToastOptions } from '~/core/actions/toasts';
import { startEpics } from '~/core/epics/testing/startEpics';
import { AppFooter } from '~/frame/footer/AppFooter';
import { AppDialog } from '../dialogs/AppDialog';
import { DRAWER_POSITIONS } from '../dialogs/drawerPositions';
import { ModalDrawer } from '../dialogs/ModalDrawer';
import { ToastContainerMount } from './AppToastContainer';
import { toastEpics } from './epics';

interface Stage {
  DAILY_PLANNER?: boolean;
  pathname?: string;
  screen?: ReactNode;
}

/**
 * The daily planner is on by default, which puts toasts at the lower edge with their options.
 */
const start = ({ DAILY_PLANNER = true, pathname = '/', screen }: Stage = {}) => {
  // The test holds every toast's countdown, so that a slow machine cannot miss a toast.
  showInApp(
    <>
      <style>{'.Toastify__progress-bar--animated { animation-play-state: paused !important }'}</style>
      {screen}
      <ToastContainerMount />
    </>,
  );
  // The flag decides between the two edges, and the pathname decides whether the toast leaves room
  // for the footer.
  return startEpics(toastEpics, {
    state: { app: { featureFlags: { DAILY_PLANNER } }, router: { location: { pathname } } },
  });
};

const toast = page.getByRole('alert');
const progressBar = () => document.querySelector<HTMLElement>('.Toastify__progress-bar--animated');
/** A toast closes when the animation of its progress bar ends. */
const countdown = () => progressBar()?.getAnimations()[0];
/**
 * The pixels between the toast and the lower edge of the window: a toast that ends at 720 in a
 * window of 800 gives 80.
 */
const gapBelow = () => window.innerHeight - toast.element().getBoundingClientRect().bottom;

test('dispatches the undo, by keyboard too, and then closes', async () => {
  const onUndo = vi.fn();
  const { dispatch } = start();
  const overlap: ToastOptions = { showUndo: true, onUndo, undoData: { id: 7 } };
  // A second toast is open on purpose. Undo closes all of them, so the last check fails if this
  // one stays.
  dispatch(openSuccessToast('Tour booked'));
  dispatch(openWarnToast('It overlaps with your dinner', overlap));
  await expect.element(page.getByText('Tour booked')).toBeVisible();
  page.getByRole('button', { name: 'Undo' }).element().focus();
  await userEvent.keyboard('{Enter}');
  // One call with the data as its single argument shows that the key press ran the undo exactly
  // once.
  expect(onUndo.mock.calls).toEqual([[{ id: 7 }]]);
  await expect.element(toast).not.toBeInTheDocument();
});

test.each([
  ['/spa', true],
  ['/login', false],
])('stays clear of the footer on %s: %s', async (pathname, hasFooter) => {
  start({ pathname }).dispatch(openErrorToast('Not sent'));
  await expect.element(toast).toBeVisible();
  // With a footer the toast is raised by the footer's height. Without one just the container's own
  // offset of 8px plus the safe area remains, which is below the limit of 60.
  await expect.poll(() => gapBelow() > 60).toBe(hasFooter);
});

test('covers no entry of the footer’s open menu', async () => {
  const footer = <AppFooter isMenuOpen={false} setIsMenuOpen={() => {}} />;
  start({ screen: footer }).dispatch(openErrorToast('Not sent'));
  await expect.element(toast).toBeVisible();
  await page.getByRole('button', { name: 'Account' }).click();
  const menu = page.getByRole('navigation', { name: 'Account' });
  // The toast is looked up inside the menu, because it has to move there when the menu opens.
  await expect.element(menu.getByRole('alert')).toBeVisible();
  // A trial click checks that the entry could be pressed, and fails if something covers it, but
  // does not follow the link.
  for (const entry of menu.getByRole('link').all()) await entry.click({ trial: true });
});

/** A dialog that was opened from a drawer. */
const DialogOverDrawer = () => {
  // Counts the open layers: 2 is the dialog over the drawer, 1 the drawer alone, 0 neither. Each
  // close takes off one, so the dialog goes first.
  const [open, setOpen] = useState(2);
  const close = () => setOpen(open - 1);
  return (
    <>
      <ModalDrawer open={open > 0} position={DRAWER_POSITIONS.BOTTOM} title="My Cart" onButtonPress={close} />
      <AppDialog isOpen={open > 1} title="Remove" onButtonPress={close} />
    </>
  );
};

test.each([true, false])(
  'lies on top of every dialog, in reach of screen readers and the keyboard (daily planner: %s)',
  async DAILY_PLANNER => {
    const { dispatch } = start({ DAILY_PLANNER, screen: <DialogOverDrawer /> });
    // Without a time limit the toast goes to the lower edge whether the planner is on or off, and
    // it has a close button that can take the focus.
    dispatch(openErrorToast('Not removed', { autoClose: false }));
    // The order is from the top layer down. After the dialog closes, the same toast has to be
    // found in the drawer.
    for (const [name, leave] of [
      ['Remove', 'Close Modal'],
      ['My Cart', 'Close Drawer'],
    ] as const) {
      const dialog = page.getByRole('dialog', { name });
      // The role is found only where a screen reader finds it, and a click fails where something else is on top.
      await dialog.getByRole('alert').click({ trial: true });
      // Moving backwards from where the focus starts has to arrive at the toast's close button
      // without leaving the dialog.
      await userEvent.keyboard('{Shift>}{Tab}{/Shift}');
      await expect.element(dialog.getByRole('alert').getByRole('button')).toHaveFocus();
      await dialog.getByRole('button', { name: leave }).click();
      await expect.element(dialog).not.toBeInTheDocument();
    }
    // Both layers are closed by now, so this also shows that the toast came back to the page and
    // still reacts to a tap.
    await toast.click();
    await expect.element(toast).not.toBeInTheDocument();
  },
);

test('a tap does not stop the countdown', async () => {
  start().dispatch(openSuccessToast('Tour booked'));
  await toast.click();
  // This reads the inline style that react-toastify sets, because the rule in `start` keeps the
  // computed value at 'paused'.
  await expect.poll(() => progressBar()?.style.animationPlayState).toBe('running');
});

test.each([
  { by: 'its button', target: () => page.getByRole('button', { name: 'Close' }), DAILY_PLANNER: true },
  { by: 'a tap', target: () => toast, DAILY_PLANNER: false },
])(
  'a toast that has to stay closes by $by (daily planner: $DAILY_PLANNER)',
  async ({ target, DAILY_PLANNER }) => {
    start({ DAILY_PLANNER }).dispatch(openErrorToast('Not sent', { autoClose: false }));
    await expect.element(toast).toBeVisible();
    // A toast without a time limit has no animated bar, so no countdown can close it before the
    // press below.
    expect(progressBar()).toBeNull();
    await target().click();
    await expect.element(toast).not.toBeInTheDocument();
  },
);

test('a toast that has to stay closes at the sign-out', async () => {
  const { dispatch } = start();
  dispatch(openErrorToast('Not sent', { autoClose: false }));
  await expect.element(toast).toBeVisible();
  // The epic answers with a null request, which the mounted container turns into closing all
  // toasts.
  dispatch(logoutComplete());
  await expect.element(toast).not.toBeInTheDocument();
});

test('shows toasts without options at the top while the daily planner is off', async () => {
  const { dispatch } = start({ DAILY_PLANNER: false });
  // The epic drops the options of a toast at the upper edge, so `showUndo` must have no effect
  // here.
  dispatch(openErrorToast('Not sent', { showUndo: true }));
  await expect.poll(() => toast.element().getBoundingClientRect().top).toBeLessThan(60);
  await expect.element(page.getByRole('button', { name: 'Undo' })).not.toBeInTheDocument();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect.element(toast).not.toBeInTheDocument();
});

test('stays for its full time with reduced motion', async () => {
  const prefer = (value: string) =>
    cdp().send('Emulation.setEmulatedMedia', { features: [{ name: 'prefers-reduced-motion', value }] });
  await prefer('reduce');
  // The emulated setting belongs to the browser page and would outlast this test. An empty value
  // removes it, even after a failure.
  onTestFinished(async () => void (await prefer('')));
  start().dispatch(openSuccessToast('Tour booked', { autoClose: 60_000 }));
  await expect.element(toast).toBeVisible();
  // The bar has to take its duration from `--toast-time`, which `popUp` sets to '60000ms' here.
  expect(countdown()?.effect?.getTiming().duration).toBe(60_000);
  // Jumping to the end of the animation closes the toast without a wait of a minute.
  countdown()?.finish();
  await expect.element(toast).not.toBeInTheDocument();
});
