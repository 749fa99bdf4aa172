/*
 * Shows the confirmation screen under an open dialog and presses Back twice. The page before it in
 * the history is /spa, so ending at the inbox shows that the screen picks the target itself.
 */
import { useState } from 'react';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { pressBack } from '~/app/testing/pressBack';
import { showInApp } from '~/app/testing/showInApp';
import { navigatePush } from '~/core/actions/navigation';
import { DialogModal } from '~/widgets/dialogs/DialogModal';
import { CrewAppreciationConfirmation } from './CrewAppreciationConfirmation';

/**
 * Holds the open state, so that onClose really removes the dialog.
 */
const WithDialog = () => {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <>
      <CrewAppreciationConfirmation />
      <DialogModal open={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
};

test('the Back button closes a dialog over the screen first, and then leads to the inbox', async () => {
  const { history } = showInApp(<WithDialog />, {
    past: [navigatePush('/spa'), navigatePush('/crewAppreciation/confirmation')],
  });
  expect(pressBack()).toBe(false);
  // Without this wait the second press could still meet the dialog.
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument();
  expect(history.location.pathname).toBe('/crewAppreciation/confirmation');
  expect(pressBack()).toBe(false);
  expect(history.location.pathname).toBe('/inbox');
});
