/*
 * Tests the dialogs in a browser with real key presses and clicks, because focus, accessible names
 * and what covers what depend on it. Tests that follow a dialog from opening to closing render
 * `Stage`, which records each answer in a mock and holds the open state as a real caller would.
 * They compare the whole list of recorded calls, so an extra or a missing answer fails them. The
 * phone's native dialog is tested through a stubbed `phone` global instead.
 */
import { type ReactNode, useState } from 'react';
import { flushSync } from 'react-dom';
import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { DIALOG_CONFIRM, DIALOG_PASSWORD, DIALOG_PROMPT, type DialogType } from '~/core/constants/dialogs';
import type { PhoneBridge } from '~/core/phone/bridge';
import { LoadingOverlay } from '../overlays/LoadingOverlay';
import { AppDialog } from './AppDialog';
import { DRAWER_POSITIONS } from './drawerPositions';
import { ModalDrawer } from './ModalDrawer';
import { type NativeModalHandle, withNativeModal } from './withNativeModal';

type Answer = ReturnType<typeof vi.fn<(...answer: unknown[]) => void>>;

interface StageProps {
  onAnswer: Answer;
  children(isOpen: boolean, answer: (...answer: unknown[]) => void): ReactNode;
}

/** Opens a dialog with a button, and closes it only when the guest has answered with one of its own. */
const Stage = ({ onAnswer, children }: StageProps) => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <button type="button" onClick={() => setIsOpen(true)}>
        Open
      </button>
      {children(isOpen, (...answer) => {
        // Recorded before the state changes, so dismissals are in the list too, although they
        // leave the dialog open. A dismissal is 0 and therefore falsy; the dialog's own buttons
        // count from 1.
        onAnswer(...answer);
        if (answer[0]) setIsOpen(false);
      })}
    </>
  );
};

/**
 * Locators look the element up anew at each use, so these can be shared before anything is
 * rendered.
 */
const opener = page.getByRole('button', { name: 'Open' });
const dialog = page.getByRole('dialog');
const button = (name: string) => page.getByRole('button', { name });

const showAppDialog = (type: DialogType) => {
  const onAnswer: Answer = vi.fn();
  showInApp(
    <Stage onAnswer={onAnswer}>
      {(isOpen, answer) => (
        <AppDialog type={type} isOpen={isOpen} title="Cancel the tour?" onButtonPress={answer} />
      )}
    </Stage>,
  );
  // The mock fills up while the test runs, so the caller reads its calls at the end.
  return onAnswer;
};

test('keeps the focus in a dialog until its caller closes it, and gives it back', async () => {
  const onAnswer = showAppDialog(DIALOG_CONFIRM);
  await opener.click();
  await expect.element(dialog).toHaveAccessibleName('Cancel the tour?');
  // The second 'OK' shows that the focus wraps round inside the dialog instead of leaving it.
  for (const name of ['OK', 'Cancel', 'Close Modal', 'OK']) {
    await userEvent.keyboard('{Tab}');
    await expect.element(button(name)).toHaveFocus();
  }
  await userEvent.keyboard('{Escape}');
  await button('Close Modal').click();
  await expect.element(dialog).toBeVisible();
  // The click left the focus on the close button, so one Tab goes to OK, the next to Cancel, and
  // the space presses it. That is answer 2, the first one that closes the dialog.
  await userEvent.keyboard('{Tab}{Tab} ');
  await expect.element(dialog).not.toBeInTheDocument();
  await expect.element(opener).toHaveFocus();
  await opener.click();
  await button('OK').click();
  // Escape and the close button give the two zeros, then come Cancel and, after reopening, OK. A
  // confirm dialog has no input, hence `undefined`.
  expect(onAnswer.mock.calls).toEqual([
    [0, undefined],
    [0, undefined],
    [2, undefined],
    [1, undefined],
  ]);
});

test.each([
  [DIALOG_PROMPT, 'Fjord!7'],
  [DIALOG_PASSWORD, ''],
] as const)('reports what was typed into a %s, which then holds "%s"', async (type, left) => {
  const onAnswer = showAppDialog(type);
  await opener.click();
  // Nothing is clicked first, so this also shows that the input has the focus on opening and that
  // Enter counts as the first button.
  await userEvent.keyboard('Fjord!7{Enter}');
  expect(onAnswer.mock.calls).toEqual([[1, { value: 'Fjord!7' }]]);
  await opener.click();
  // The title names the dialog as well as its input, and the input comes last. After reopening, a
  // prompt still holds the text, while a password field is empty.
  await expect.element(page.getByLabelText('Cancel the tour?').last()).toHaveValue(left);
});

/**
 * Stays open whatever is pressed, and only swaps its message, like a request that failed.
 */
const FailingQuestion = () => {
  const [message, setMessage] = useState('Delete Ben?');
  return <AppDialog isOpen message={message} onButtonPress={() => setMessage('Ben was not deleted.')} />;
};

test('announces a message that replaces the question of an open dialog', async () => {
  showInApp(<FailingQuestion />);
  // Holds on to the element itself rather than a locator. Screen readers announce changes inside a
  // live region that already exists, so the same element has to receive the new text.
  const message = page.getByText('Delete Ben?').element();
  await button('OK').click();
  await expect.element(message).toHaveTextContent('Ben was not deleted.');
  expect(message.ariaLive).toBe('polite');
});

test('opens the dialog of the phone once, whatever changes while it is open', async () => {
  const confirm = vi.fn<NonNullable<PhoneBridge['dialogs']>['confirm']>();
  vi.stubGlobal('phone', { isReady: true, dialogs: { confirm } });
  const onAnswer: Answer = vi.fn();
  let nativeModal: NativeModalHandle | undefined;
  const Screen = withNativeModal((props: { nativeModal: NativeModalHandle }) => {
    // Takes the handle out of the render, so that the test can call it from outside.
    nativeModal = props.nativeModal;
    return null;
  });
  showInApp(<Screen />);
  nativeModal?.initializeWith({ title: 'Leave?', buttons: [{ label: 'Yes' }], onButtonPress: onAnswer });
  nativeModal?.setOpen(true);
  await expect.poll(() => confirm.mock.calls).toHaveLength(1);
  nativeModal?.setProp({ message: 'Your cart is full.' });
  await expect.poll(() => nativeModal?.getProp('message')).toBe('Your cart is full.');
  // The message is still the empty one from the opening, so the later change neither reopened nor
  // altered the phone's dialog.
  expect(confirm.mock.calls).toMatchObject([['', expect.any(Function), 'Leave?', ['Yes']]]);
  // Plays the part of the phone, which calls back with the number of the pressed button.
  confirm.mock.lastCall?.[1](1);
  expect(onAnswer).toHaveBeenCalledWith(1, undefined);
  // Without `flushSync` both changes could land in one render. `isOpen` would then seem never to
  // have been false, and the effect that opens the dialog wouldn't run again.
  flushSync(() => nativeModal?.setOpen(false));
  nativeModal?.setOpen(true);
  await expect.poll(() => confirm.mock.calls).toHaveLength(2);
});

test('a drawer can be closed by keyboards and screen readers without a visible close button', async () => {
  const onAnswer: Answer = vi.fn();
  showInApp(
    <Stage onAnswer={onAnswer}>
      {(isOpen, answer) => (
        <ModalDrawer
          open={isOpen}
          position={DRAWER_POSITIONS.BOTTOM}
          title="Add photo"
          displayCloseButton={false}
          buttons={[{ label: 'Take' }, { label: 'Choose' }]}
          onButtonPress={answer}
        />
      )}
    </Stage>,
  );
  await expect.element(dialog).not.toBeInTheDocument();
  await opener.click();
  await expect.element(dialog).toHaveAccessibleName('Add photo');
  await userEvent.keyboard('{Escape}');
  // The tab order is Take, Choose, Close Drawer. Escape has been reported but left the drawer
  // open, because `Stage` ignores a 0.
  await userEvent.keyboard('{Tab}{Tab}{Tab}');
  await expect.element(button('Close Drawer')).toHaveFocus();
  await userEvent.keyboard('{Enter}');
  await button('Choose').click();
  // The answers have one element here, because a drawer reports no input.
  expect(onAnswer.mock.calls).toEqual([[0], [0], [2]]);
  await expect.element(opener).toHaveFocus();
});

test('covers the dialog whose form is being sent', async () => {
  showInApp(
    <AppDialog isOpen title="Your password">
      <LoadingOverlay display />
    </AppDialog>,
  );
  await expect.element(page.getByRole('alert')).toHaveTextContent('loading');
  const { x, y, width, height } = button('OK').element().getBoundingClientRect();
  // Looks at what lies in the middle of the OK button. With nothing over it, that would be the
  // button itself. A point outside the window gives `undefined` rather than `null`, so it can't
  // pass by accident.
  await expect
    .poll(() => document.elementFromPoint(x + width / 2, y + height / 2)?.closest('button'))
    .toBeNull();
});
