/*
 * Runs the dialogs in a browser against the app's store and history, and checks both what is shown
 * and where an answer leads. Actions in `past` set up the state before the component renders;
 * later ones go through `dispatch`. Two tests replace the global `phone` with a stub whose `alert`
 * or `confirm` only records its calls, so the test itself decides when the guest answers.
 */
import { DateTime } from 'luxon';
import { flushSync } from 'react-dom';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { updateNetworkState } from '~/core/actions/app';
import { appUpdateActions, wifiModalActions } from '~/core/actions/modals';
import { navigatePush } from '~/core/actions/navigation';
import {
  clearToken,
  invalidAuthTokenDetectedAction,
  loginSuccess,
  tokenVerifySuccess,
} from '~/core/actions/session';
import type { PhoneBridge } from '~/core/phone/bridge';
import { AddBookingModal } from './AddBookingModal';
import { AppUpdateModal } from './AppUpdateModal';
import { ForcedLogoutAlert } from './ForcedLogoutAlert';
import { WifiHelpModal } from './WifiHelpModal';

const dialog = page.getByRole('dialog');
/**
 * The name has to match exactly, so that `Add` does not also find a longer label that contains it.
 */
const press = (name: string) => page.getByRole('button', { name, exact: true }).click();

test('a refused token sends the guest to sign in again, once for each token', async () => {
  const { dispatch, history } = showInApp(<ForcedLogoutAlert />, {
    past: [loginSuccess({ token: 't' }), invalidAuthTokenDetectedAction()],
  });
  await expect.element(dialog).toHaveTextContent('Account Error');
  await press('OK');
  expect(history.location).toMatchObject({ pathname: '/logout', state: { target: '/landing' } });
  await expect.element(dialog).not.toBeInTheDocument();

  // An answered dialog opens again only when the refusal goes from false to true. Clearing the
  // token ends the first refusal, so the one for `t2` counts as new.
  dispatch(clearToken());
  dispatch(loginSuccess({ token: 't2' }));
  dispatch(invalidAuthTokenDetectedAction());
  await expect.element(dialog).toBeVisible();
});

test('a refused token is reported only online, and until a check accepts it', async () => {
  const { dispatch } = showInApp(<ForcedLogoutAlert />, { past: [loginSuccess({ token: 't' })] });
  // Each pair is an action and whether the dialog is shown after it. The refusal in the last pair
  // stays hidden because the network is still offline.
  const steps = [
    [invalidAuthTokenDetectedAction(), true],
    [updateNetworkState('OFFLINE'), false],
    // The next check decides.
    [updateNetworkState('CLOUD'), false],
    [invalidAuthTokenDetectedAction(), true],
    [tokenVerifySuccess({ token: 't' }), false],
    [updateNetworkState('OFFLINE'), false],
    [invalidAuthTokenDetectedAction(), false],
  ] as const;
  for (const [action, isShown] of steps) {
    dispatch(action);
    await expect.poll(() => dialog.elements().length).toBe(isShown ? 1 : 0);
  }
});

test('the phone’s alert signs the guest out only while the token is refused, and never opens twice', async () => {
  const alert = vi.fn<NonNullable<PhoneBridge['dialogs']>['alert']>();
  vi.stubGlobal('phone', { isReady: true, dialogs: { alert } });
  const { dispatch, history } = showInApp(<ForcedLogoutAlert />, { past: [loginSuccess({ token: 't' })] });
  const refuse = () => dispatch(invalidAuthTokenDetectedAction());
  const accept = () => dispatch(tokenVerifySuccess({ token: 't' }));
  // The answer handler is the second argument of `alert`. `flushSync` renders the state that it
  // sets before the next line checks the result.
  const press = () => flushSync(() => alert.mock.lastCall?.[1]());

  // The first refusal opens the alert and the later changes leave it open, which makes one call.
  // The token is accepted at the moment of the press, so the answer only closes the alert and the
  // path stays `/`.
  for (const step of [refuse, accept, refuse, accept]) step();
  expect(alert).toHaveBeenCalledOnce();
  press();
  expect(history.location.pathname).toBe('/');

  // The press has closed the alert, so the first refusal here makes the second call. This round
  // ends refused, and the press now leads to `/logout`.
  for (const step of [refuse, accept, refuse]) step();
  expect(alert).toHaveBeenCalledTimes(2);
  press();
  expect(history.location.pathname).toBe('/logout');
});

test('a guest without a booking adds it, or goes back', async () => {
  const { dispatch, history } = showInApp(<AddBookingModal />, { past: [navigatePush('/spa')] });
  await press('Add');
  expect(history.location).toMatchObject({
    pathname: '/account/bookings/missing',
    state: { referrer: { pathname: '/spa' } },
  });
  dispatch(navigatePush('/chat'));
  await press('Cancel');
  expect(history.location.pathname).toBe('/account/bookings/missing');
});

test('the phone’s dialog opens again when the page behind is blocked too', async () => {
  const confirm = vi.fn<NonNullable<PhoneBridge['dialogs']>['confirm']>();
  vi.stubGlobal('phone', { isReady: true, dialogs: { confirm } });
  // The two entries share a path but are separate locations. `GateDialog` compares locations, so
  // leaving the answered one opens the dialog again.
  showInApp(<AddBookingModal />, { past: [navigatePush('/inbox'), navigatePush('/inbox')] });
  await expect.poll(() => confirm.mock.calls).toHaveLength(1);
  confirm.mock.lastCall?.[1](2);
  await expect.poll(() => confirm.mock.calls).toHaveLength(2);
});

test('a newer app is offered until the guest has answered', async () => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  const { dispatch } = showInApp(<AppUpdateModal />);
  const today = DateTime.now();
  dispatch(appUpdateActions.promptAppUpdate(today));
  await press('Later');
  await expect.element(dialog).not.toBeInTheDocument();
  expect(open).not.toHaveBeenCalled();

  dispatch(appUpdateActions.promptAppUpdate(today.plus({ days: 1 })));
  await press('Update Now');
  expect(String(open.mock.calls[0]?.[0])).toContain('example.qelmara.helmcast');
});

test('the Wi-Fi help closes with its page, and does not come back after a restart', async () => {
  // The state says open before the first render, as after a restart, and the effect that runs on
  // mounting closes the help.
  const help = wifiModalActions.setModalState(true);
  const { dispatch } = showInApp(<WifiHelpModal />, { past: [help] });
  await expect.element(dialog).not.toBeInTheDocument();
  dispatch(help);
  await expect.element(dialog).toBeVisible();
  dispatch(navigatePush('/spa'));
  await expect.element(dialog).not.toBeInTheDocument();
});
