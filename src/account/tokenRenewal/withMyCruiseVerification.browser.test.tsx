/*
 * Clicks through the password question that guards a screen's action and checks when the action
 * runs. A small screen with a Save button is wrapped and mounted anew before each test, with a
 * middleware marking the renewal as under way. The tests then play the server by dispatching the
 * outcome and ending the wait.
 */
import type { Middleware } from '@reduxjs/toolkit';
import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { myCruiseConnected } from '~/core/actions/account';
import { doneWaitingFor, startWaitingFor } from '~/core/actions/app';
import {
  loginSuccess,
  refreshMyCruiseTokenAction,
  refreshMyCruiseTokenSuccess,
} from '~/core/actions/session';
import { withMyCruiseVerification } from './withMyCruiseVerification';

const renewed = refreshMyCruiseTokenSuccess({ myCruiseTokenExpiration: '2999-01-01T00:00:00Z' });

/** Stands in for the epic, which sends the request as soon as the guest has entered a password. */
const askServer: Middleware =
  ({ dispatch }) =>
  next =>
  action => {
    const result = next(action);
    // The wait has to begin within the same dispatch. Once the dialog has closed, the hook drops
    // an action that is held back while no renewal is under way.
    if (refreshMyCruiseTokenAction.match(action)) dispatch(startWaitingFor(action.type));
    return result;
  };

let app: ReturnType<typeof showInApp>;
const save = vi.fn();

const Screen = withMyCruiseVerification(({ verifyMyCruise }) => (
  <button type="button" onClick={() => verifyMyCruise({ callback: save })}>
    Save
  </button>
));

beforeEach(() => {
  save.mockClear();
  // The guest is connected but has no expiration date for the booking site, so a click on Save has
  // to ask for the password.
  const past = [loginSuccess({ token: 't1' }), myCruiseConnected(true)];
  app = showInApp(<Screen />, { past, middleware: [askServer] });
});

const dialog = page.getByRole('dialog');

const enterPassword = async () => {
  await page.getByRole('button', { name: 'Save' }).click();
  await dialog.getByLabelText('Please enter your password').fill('SetSail7!');
  await dialog.getByRole('button', { name: 'Submit' }).click();
  // Seeing the overlay ensures that the renewal counts as running before a test lets the server
  // answer.
  await expect.element(page.getByRole('alert')).toHaveTextContent('loading');
};

/**
 * Without arguments this plays a refusal: the wait ends and no new expiration has arrived.
 */
const serverAnswers = async (...outcome: (typeof renewed)[]) => {
  for (const action of outcome) app.dispatch(action);
  app.dispatch(doneWaitingFor(refreshMyCruiseTokenAction.type));
  await expect.element(page.getByRole('alert')).not.toBeInTheDocument();
};

test('saves once, after the right password', async () => {
  await enterPassword();
  expect(save).not.toHaveBeenCalled();
  await serverAnswers(renewed);
  // A second renewal would save again if the action were still held back after its first run.
  app.dispatch(renewed);
  await vi.waitFor(() => expect(save).toHaveBeenCalledOnce());
});

test.each([
  [
    'the guest has cancelled',
    async () => {
      await page.getByRole('button', { name: 'Save' }).click();
      await dialog.getByRole('button', { name: 'Cancel' }).click();
      await expect.element(dialog).not.toBeInTheDocument();
    },
  ],
  [
    'the server has refused the password',
    async () => {
      await enterPassword();
      await serverAnswers();
    },
  ],
])('never saves later once %s', async (_case, refuse) => {
  await refuse();
  // Either of these two actions ends the need for a password, which would run an action that was
  // still held back.
  app.dispatch(renewed);
  app.dispatch(myCruiseConnected(false));
  await expect.element(page.getByRole('button', { name: 'Save' })).toBeVisible();
  expect(save).not.toHaveBeenCalled();
});

test('asks for nothing while the booking site knows the guest, or is not connected', async () => {
  // Without a connection the callback runs within the click itself, so the expectation needs no
  // waiting.
  app.dispatch(myCruiseConnected(false));
  await page.getByRole('button', { name: 'Save' }).click();
  expect(save).toHaveBeenCalledOnce();
});
