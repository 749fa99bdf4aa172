/*
 * Checks in a real browser where the focus goes when the notice disappears during a retry.
 * `Credits` swaps the notice for a loading text as soon as the store waits for the request, and
 * the tests trigger that by dispatching the waiting action themselves.
 */
import { useSelector } from 'react-redux';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { fetchFcc } from '~/core/actions/account';
import { startWaitingFor } from '~/core/actions/app';
import { PageTitle } from '~/frame/PageTitle';
import { isWaitingFor } from '~/state/waiting';
import { BaseModal } from '../dialogs/BaseModal';
import { LoadFailedNotice } from './LoadFailedNotice';

const REQUEST = fetchFcc.type;

/**
 * The retry is empty on purpose of the set-up: the notice stays until the test dispatches, so the
 * focus can be checked before and after.
 */
const Credits = () =>
  useSelector(isWaitingFor(REQUEST)) ? 'Loading' : <LoadFailedNotice onRetry={() => {}} />;

const tryAgain = page.getByRole('button', { name: 'Try Again' });
const loading = page.getByText('Loading');

// With `disableEnforceFocus` the modal does not pull a lost focus back, so the dialog case passes
// through the notice's own hand-over.
test.each([
  { place: 'a page', content: <Credits />, focused: '#pagetitle' },
  {
    place: 'a dialog that does not trap it',
    content: (
      <BaseModal isOpen disableEnforceFocus>
        <Credits />
      </BaseModal>
    ),
    focused: '[role=dialog]',
  },
])('keeps the focus on $place after "Try Again"', async ({ content, focused }) => {
  const { dispatch } = showInApp(
    <>
      <PageTitle />
      {content}
    </>,
  );
  await tryAgain.click();
  // The hand-over happens only if the notice holds the focus, so this has to be true before the
  // notice goes.
  await expect.element(tryAgain).toHaveFocus();
  dispatch(startWaitingFor(REQUEST));
  await expect.element(loading).toBeVisible();
  // Read once the loading text is visible, as the notice has been removed by then.
  expect(document.activeElement?.matches(focused)).toBe(true);
});

// The opposite case: the focus is outside the notice when it disappears, so the hand-over must
// return early and not move it to the page title.
test('leaves the focus where the guest has moved it', async () => {
  const { dispatch } = showInApp(
    <>
      <PageTitle />
      <input />
      <Credits />
    </>,
  );
  await tryAgain.click();
  await page.getByRole('textbox').click();
  dispatch(startWaitingFor(REQUEST));
  await expect.element(loading).toBeVisible();
  await expect.element(page.getByRole('textbox')).toHaveFocus();
});
