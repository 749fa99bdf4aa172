/*
 * Checks in a real browser how the login form picks and triggers the ways to sign in without a
 * password. Each test puts the store into a state through past actions, renders the form and then
 * watches the page or counts the dispatched prompt actions. The submit handler is empty, because
 * no test submits the form.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { updateNetworkState } from '~/core/actions/app';
import {
  biometricsRetrievePassword,
  setBiometricsAvailable,
  setBiometricsEnabled,
} from '~/core/actions/biometrics';
import { updateFeatureFlag } from '~/core/actions/flags';
import { navigatePush } from '~/core/actions/navigation';
import { messages } from '~/messages/messages';
import { LoginForm } from './LoginForm';

const biometricsAreOn = [setBiometricsAvailable(true), setBiometricsEnabled(true)];

/**
 * `prompts` counts anew on each call, so a test can compare the number before and after a step.
 */
const show = (past: NonNullable<Parameters<typeof showInApp>[1]>['past']) => {
  const { actions, dispatch } = showInApp(<LoginForm onSubmit={() => {}} />, { past });
  return { dispatch, prompts: () => actions.filter(biometricsRetrievePassword.match).length };
};

const byFace = page.getByRole('button', { name: 'Log in with Face/Touch ID' });
const rememberFace = page.getByRole('checkbox', { name: 'Enable Face/Touch ID' });

test('shows the biometric prompt once, although the prompt makes the app reload its settings', async () => {
  const { dispatch, prompts } = show(biometricsAreOn);
  expect(prompts()).toBe(1);
  // Repeats the same two values, as a reload of the settings would. `isDue` stays true, so the
  // effect does not run again and the count stays at 1. The click below prompts directly and makes
  // it 2.
  for (const action of biometricsAreOn) dispatch(action);
  expect(prompts()).toBe(1);
  await byFace.click();
  expect(prompts()).toBe(2);
});

test('fills in the e-mail address and shows the reason that another screen passes', async () => {
  // An e-mail address in the route state turns off the automatic prompt, so the count is 0
  // although biometrics are available and enabled.
  const state = { emailAddress: 'ann@example.com', error: messages.loginToComplete };
  const { prompts } = show([...biometricsAreOn, navigatePush({ pathname: '/login', state })]);
  await expect.element(page.getByLabelText('Email Address')).toHaveValue('ann@example.com');
  await expect.element(page.getByText('Thanks for registering, please log in')).toHaveFocus();
  expect(prompts()).toBe(0);
});

test('offers passkeys in place of biometrics while their provider can be reached', async () => {
  // Biometrics are available but not enabled, so without passkeys the form would show the checkbox
  // and not the button.
  const { dispatch } = show([
    setBiometricsAvailable(true),
    updateFeatureFlag('OWNID', true),
    updateNetworkState('SHIP'),
  ]);
  await expect.element(rememberFace).not.toBeInTheDocument();
  // Going offline withdraws the passkeys while the form is open, and the checkbox takes their
  // place without a new render of the test.
  dispatch(updateNetworkState('OFFLINE'));
  await expect.element(rememberFace).toBeVisible();
});
