/*
 * Finalizes an opt-out while the selection is marked as being reread, leaves the form at once and
 * checks that the choice was still submitted.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { startWaitingFor } from '~/core/actions/app';
import { crewAppreciationSubmitActions } from '~/core/actions/crewAppreciation';
import { crewAppreciationModalActions } from '~/core/actions/modals';
import { CrewAppreciationForm } from './CrewAppreciationForm';

const { rereadSelection } = crewAppreciationModalActions;

test('what is finalized right after unlocking the phone is not lost when the guest leaves the form', async () => {
  const { actions, dispatch, leave } = showInApp(<CrewAppreciationForm />, { path: '/crewAppreciation' });
  // Nothing in the test ends this wait, so it is still on when the button is clicked.
  dispatch(startWaitingFor(rereadSelection.type));
  await page.getByRole('radio', { name: /Adjust Out/ }).click();
  await page.getByRole('button', { name: 'Finalize Selection' }).click();
  leave();
  // The list must match in length too, so a second submission would fail.
  expect(actions.filter(crewAppreciationSubmitActions.finalizeContribution.match)).toMatchObject([
    { payload: { selectedOption: 'none', finalAmount: 0, optingIn: false } },
  ]);
});
