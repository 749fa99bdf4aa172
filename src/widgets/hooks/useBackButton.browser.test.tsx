/*
 * Opens widgets that use the Back button and presses it, checking that one press closes one thing.
 * `pressBack()` is expected to give false when a widget has taken the press, and true when it is
 * left to the phone. The handlers form a stack shared by the whole page, so the tests also check
 * that a closed widget no longer answers.
 */
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { pressBack } from '~/app/testing/pressBack';
import { showInApp } from '~/app/testing/showInApp';
import { BaseModal } from '../dialogs/BaseModal';
import { DialogModal } from '../dialogs/DialogModal';
import { DRAWER_POSITIONS } from '../dialogs/drawerPositions';
import { ModalDrawer } from '../dialogs/ModalDrawer';
import { OneValue } from '../fields/SearchableSelect.gallery';
import { Interactive } from '../tooltips/Tooltips.gallery';

/** A dialog over a drawer, on a page that is a modal itself. */
const Layers = () => {
  // Counts the open layers above the page: 1 is the drawer, 2 the drawer with the dialog over it.
  // Closing either takes one off.
  const [count, setCount] = useState(0);
  const close = () => setCount(count - 1);
  const opener = (
    <button type="button" onClick={() => setCount(count + 1)}>
      Open
    </button>
  );
  return (
    <BaseModal isOpen contentLabel="Check-In">
      {opener}
      <ModalDrawer open={count > 0} position={DRAWER_POSITIONS.BOTTOM} title="My Cart" onButtonPress={close}>
        {opener}
        <DialogModal open={count > 1} contentLabel="Remove" onClose={close} />
      </ModalDrawer>
    </BaseModal>
  );
};

test('closes what is open, one at a time from the top, and listens only meanwhile', async () => {
  // The spy has to be in place before the first render, or an early listener would go unnoticed.
  // It keeps its calls, so `isListening` can only prove that nothing has listened so far.
  const listen = vi.spyOn(document, 'addEventListener');
  const isListening = () => listen.mock.calls.some(([type]) => type === 'backbutton');
  const dialog = (name: string) => page.getByRole('dialog', { name });
  showInApp(<Layers />);
  // The page's own modal is open but takes no part in Back, so the press is left to the phone.
  expect(pressBack()).toBe(true);
  expect(isListening()).toBe(false);

  await dialog('Check-In').getByRole('button', { name: 'Open' }).click();
  await dialog('My Cart').getByRole('button', { name: 'Open' }).click();
  await expect.element(dialog('Remove')).toBeVisible();
  expect(pressBack()).toBe(false);
  await expect.element(dialog('Remove')).not.toBeInTheDocument();
  await expect.element(dialog('My Cart')).toBeVisible();
  expect(pressBack()).toBe(false);
  await expect.element(dialog('My Cart')).not.toBeInTheDocument();
  await expect.element(dialog('Check-In')).toBeVisible();
  expect(pressBack()).toBe(true);
});

test('a dialog that has to be answered stays, and so does the page under it', async () => {
  // Without `onClose` there is nothing to call, yet the dialog still takes the press, so that Back
  // can't leave the page behind it.
  showInApp(<DialogModal open contentLabel="Wait" />);
  expect(pressBack()).toBe(false);
  await expect.element(page.getByRole('dialog')).toBeVisible();
});

// The locators can be created before anything is rendered, because they search the page only when
// used.
test.each([
  ['a list of options', <OneValue key="list" />, page.getByRole('combobox'), page.getByRole('listbox')],
  ['a pinned hint', <Interactive key="hint" />, page.getByRole('button'), page.getByRole('tooltip')],
])('closes %s', async (_name, widget, opener, popup) => {
  showInApp(widget);
  await opener.click();
  await expect.element(popup).toBeVisible();
  expect(pressBack()).toBe(false);
  await expect.element(popup).not.toBeInTheDocument();
  // A second press is left to the phone, which shows that the popup's handler went away with it.
  expect(pressBack()).toBe(true);
});
