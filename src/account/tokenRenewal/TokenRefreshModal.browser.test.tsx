import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { doneWaitingFor, startWaitingFor } from '~/core/actions/app';
import { loginSuccess, startOwnIdLogin } from '~/core/actions/session';
import { TokenRefreshModal } from './TokenRefreshModal';

test('closes once a passkey has renewed the tokens', async () => {
  const ann = { token: 't1', roles: ['MOBILE_GUEST_LOGGED_IN'] };
  const expires = '2999-01-01T00:00:00Z';
  const { dispatch } = showInApp(<TokenRefreshModal />, { past: [loginSuccess(ann)] });
  const question = page.getByRole('dialog', { name: 'please re-enter your password' });
  await expect.element(question).toBeVisible();

  dispatch(startWaitingFor(startOwnIdLogin.type));
  dispatch(
    loginSuccess({ ...ann, registeredGuestTokenExpiration: expires, ssoRefreshTokenExpiration: expires }),
  );
  dispatch(doneWaitingFor(startOwnIdLogin.type));
  await expect.element(question).not.toBeInTheDocument();
});
