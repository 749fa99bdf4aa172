/*
 * Walks a guest through a forgotten password in a browser, by e-mail, by security questions and by
 * a reset code. The helpers each fill in one step and send it, so a test reads as the order of the
 * screens. The tests steer the server by changing the simulated world, which has to happen before
 * the step that depends on it. Two of them also restart the app midway, to see which step it
 * resumes at.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { HOME } from './steps';

const NEW_PASSWORD = 'Fjord!77';

const next = (page: Page) => page.getByRole('button', { name: 'Next' }).click();
const gotIt = (page: Page) => page.getByRole('button', { name: 'Got it' }).click();

const findAccount = async (page: Page, email = 'ann@example.com') => {
  await page.getByLabel('Email Address').fill(email);
  await next(page);
};

const chooseWay = async (page: Page, way: RegExp) => {
  await page.getByRole('radio', { name: way }).check();
  await next(page);
};

const enterNewPassword = async (page: Page, password = NEW_PASSWORD) => {
  await page.getByLabel('New password').fill(password);
  await page.getByRole('button', { name: 'Reset your password' }).click();
};

test('a guest asks for instructions by e-mail', async ({ app, page, simulator }) => {
  await app.open('/login');
  await page.getByRole('link', { name: 'Forgot Password' }).click();
  await page.getByLabel('Email Address').fill('ann@');
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(page).toHaveURL(/#\/login$/);
  await app.open('/forgotPassword/email');
  await findAccount(page, 'nobody@example.com');
  // An unknown address leaves the guest on the same form, where the next call can fill in Ann's.
  await expect(page.getByText('If the entered username matches an existing account')).toBeFocused();
  await findAccount(page);
  await expect(page.getByRole('radio')).toHaveCount(2);
  // The network goes after the account was found, so it is the sending of the instructions that
  // fails.
  simulator.world.place = 'offline';
  // No radio is picked here: the test relies on the e-mail choice being preselected.
  await next(page);
  await expect(page.getByText('There was a problem connecting to the network')).toBeFocused();
  simulator.world.place = 'ashore';
  await next(page);
  await expect(page.getByText('ann@example.com')).toBeVisible();
  await gotIt(page);
  await expect(page).toHaveURL(/#\/login$/);
});

test('a guest answers a security question', async ({ app, page, simulator }) => {
  Object.assign(simulator.world.accounts.find(({ userName }) => userName === 'ann@example.com') ?? {}, {
    securityAnswers: { 1: 'Rex', 2: "L'Aquila" },
  });
  await app.open('/forgotPassword/email');
  await findAccount(page);
  await chooseWay(page, /security questions/);
  await page.getByLabel('What was the name of your first pet?').fill('Max');
  await next(page);
  await expect(page.getByText('Your answer does not match our records')).toBeFocused();
  const lastQuestion = page.getByLabel('In which city were you born?');
  // The wrong first answer leads on to the second question, and 'Max' must not be carried over
  // into its field.
  await expect(lastQuestion).toHaveValue('');
  // An iPhone would begin the answer with a capital.
  await expect(lastQuestion).toHaveAttribute('autocapitalize', 'none');
  await lastQuestion.fill('Portland');
  await next(page);
  // The emptied field shows that 'Portland' has been dealt with. Typing earlier could be wiped by
  // that reset.
  await expect(lastQuestion).toHaveValue('');
  // A curly apostrophe and a trailing space still have to match the stored "L'Aquila".
  await lastQuestion.fill('L’Aquila ');
  await next(page);

  await enterNewPassword(page, 'Password1!');
  await expect(page.getByText('Please do not include the text "password"')).toBeVisible();
  await enterNewPassword(page);
  await expect(page.getByText('signed you in')).toBeVisible();
  await gotIt(page);
  await expect(page).toHaveURL(HOME);

  // The reset has already signed Ann in. She must leave first, so that the login proves the new
  // password.
  await app.open('/logout');
  await expect(page).toHaveURL(/#\/landing$/);
  await app.open('/login');
  await app.fillInLogin('ann@example.com', NEW_PASSWORD);
  await expect(page).toHaveURL(HOME);
});

test('Guest Services hand out a code on board, which the app does not keep', async ({
  app,
  page,
  simulator,
}) => {
  const code = page.getByLabel('Enter Reset Code');
  simulator.world.place = 'aboard';
  await app.open('/forgotPassword/email');
  await findAccount(page);
  await chooseWay(page, /reset code/);
  await code.fill('86420');
  await app.restart();
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('86420');

  // The restart came back to this step, but with the code gone.
  await code.fill('86420');
  await next(page);
  await enterNewPassword(page);
  // A wrong code passes its own step and is reported after the new password has been sent, hence
  // the way back.
  await expect(page.getByText('reset code does not match')).toBeFocused();
  await page.goBack();
  await code.fill('2468');
  await next(page);
  await enterNewPassword(page);
  await expect(page).toHaveURL(/#\/forgotPassword\/success$/);
});

test('a guest whose phone has restarted the app begins again where something is missing', async ({
  app,
  page,
}) => {
  await app.open('/forgotPassword/resetCode');
  await findAccount(page);
  await expect(page.getByRole('radio')).toHaveCount(2);
  await app.restart();
  // The choices survived the restart, so the account is not looked up again.
  await chooseWay(page, /security questions/);
  await page.getByLabel('What was the name of your first pet?').fill('Rex');
  await next(page);
  await expect(page.getByLabel('New password')).toBeVisible();
  // Past the security question a restart leads back to the e-mail form.
  await app.restart();
  await expect(page.getByLabel('Email Address')).toBeVisible();
});
