/*
 * Mounts the password dialog in a browser with a signed-in guest and checks what closes it and how
 * often the tokens are synced. The tests dispatch by hand the actions that a passkey login or a
 * reply would bring, then watch the dialog or count the recorded actions.
 */
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { doneWaitingFor, startWaitingFor } from '~/core/actions/app';
import {
  loginSuccess,
  startOwnIdLogin,
  syncUserDataAndVerifyTokenAction,
  tokenVerifySuccess,
} from '~/core/actions/session';
import { TokenRefreshModal } from './TokenRefreshModal';

/**
 * Has no expiration dates, so the first check counts the tokens as missing and opens the dialog.
 */
const ann = { token: 't1', roles: ['MOBILE_GUEST_LOGGED_IN'] };
const later = '2999-01-01T00:00:00Z';
const valid = { registeredGuestTokenExpiration: later, ssoRefreshTokenExpiration: later };
const question = page.getByRole('dialog', { name: 'please re-enter your password' });

test('closes once a passkey has renewed the tokens', async () => {
  const { dispatch } = showInApp(<TokenRefreshModal />, { past: [loginSuccess(ann)] });
  await expect.element(question).toBeVisible();

  dispatch(startWaitingFor(startOwnIdLogin.type));
  // The token stays 't1', so it is the end of the wait below that makes useTokenChecks look again.
  dispatch(loginSuccess({ ...ann, ...valid }));
  dispatch(doneWaitingFor(startOwnIdLogin.type));
  await expect.element(question).not.toBeInTheDocument();
});

test('closes once a check of the network brings valid tokens', async () => {
  const { dispatch } = showInApp(<TokenRefreshModal />, { past: [loginSuccess(ann)] });
  await expect.element(question).toBeVisible();
  // A changed token is checked at once here, because the guest is being asked at that moment.
  dispatch(tokenVerifySuccess({ ...ann, ...valid, token: 't2' }));
  await expect.element(question).not.toBeInTheDocument();
});

test('syncs once after a sign-in and then once a minute, although each sync brings a new token', async () => {
  // Only setInterval is faked, because expect.poll needs real timeouts to go on polling.
  vi.useFakeTimers({ toFake: ['setInterval'] });
  const { actions, dispatch } = showInApp(<TokenRefreshModal />, {
    past: [loginSuccess({ ...ann, ...valid, registeredGuestTokenExpiration: '2001-01-01T00:00:00Z' })],
  });
  const syncs = () => actions.filter(syncUserDataAndVerifyTokenAction.match).length;
  for (const minute of [1, 2, 3]) {
    await expect.poll(syncs).toBe(minute);
    // Brings no expiration, so the guest token of 2001 stays expired and the next minute's check
    // syncs again.
    dispatch(tokenVerifySuccess({ token: `t${minute + 1}` }));
    vi.advanceTimersByTime(60_000);
  }
});
