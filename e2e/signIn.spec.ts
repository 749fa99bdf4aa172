/*
 * Checks the ways to sign in, by password, keycard and passkey, and where each leads afterwards.
 * The tests put the simulator in the right place, fill in the form through the app fixture or by
 * hand, and judge the result by the address. Several make a first try fail and then correct only
 * what was wrong, which shows that the screen keeps the rest.
 */
import { DEMO_PASSWORD } from '../simulator/world/accounts';
import { createFlags } from '../simulator/world/flags';
import { expect, test } from './fixtures';
import { HOME } from './steps';

test('a guest who has to sign in comes back to the page that asked for it', async ({ app, page }) => {
  await app.open('/chat/info');
  await page.getByRole('button', { name: 'Yes' }).click();
  await page.getByRole('button', { name: 'Log in to your account' }).click();
  // The wrong password comes first to show that a failed try does not forget the way back to the
  // chat page.
  await app.fillInLogin('ann@example.com', 'Wrong1!');
  await expect(page.getByText('password does not match our records')).toBeFocused();
  await app.fillInLogin();
  await expect(page).toHaveURL(/#\/chat\/info$/);
});

test('a guest who signs in for the programme on board comes back to it', async ({ app, page, simulator }) => {
  simulator.world.place = 'aboard';
  await app.open('/events');
  await page.getByRole('dialog').getByRole('button', { name: 'Log in' }).click();
  await app.fillInLogin();
  await expect(page).toHaveURL(/#\/events$/);
});

test('a sign-in survives the loss of the network', async ({ app, page, simulator }) => {
  await app.open('/login');
  // The network goes only after the login page has opened, so that it is the sign-in itself that
  // fails.
  simulator.world.place = 'offline';
  await app.fillInLogin();
  await expect(page.getByText('There was a problem connecting to the network')).toBeVisible();
  simulator.world.place = 'ashore';
  // The fields are not filled in again: the entries must have outlasted the failed try for this
  // click to succeed.
  await page.getByRole('button', { name: 'Log in' }).click();
  await expect(page).toHaveURL(HOME);
});

test('expired access to the account asks for the password', async ({ app, page }) => {
  await app.openSignedIn('/account/profile', 'emil@example.com');
  const question = page.getByRole('dialog', { name: 'please re-enter your password' });
  const password = question.getByLabel('Password', { exact: true });
  await expect(password).toBeFocused();
  // A wrong password must leave the question open with its message, and the next fill() replaces
  // the old text.
  await password.fill('Wrong1!');
  await question.getByRole('button', { name: 'Submit' }).click();
  await expect(question.getByText('not able to refresh session')).toBeVisible();
  await password.fill(DEMO_PASSWORD);
  await question.getByRole('button', { name: 'Submit' }).click();
  await expect(question).toBeHidden();
  // The guest is still on the page that needed the password, without a detour over the login.
  await expect(page).toHaveURL(/#\/account\/profile$/);
});

test('the crew land in their own part of the app', async ({ app, page }) => {
  // The same sign-in that takes guests home must lead this account to another start page.
  await app.signIn('crew@example.com');
  await expect(page).toHaveURL(/#\/crew$/);
});

test.describe('on a phone', () => {
  test.use({ phone: 'iOS' });

  test('a guest on board signs in with the keycard', async ({ app, page, simulator }) => {
    simulator.world.place = 'aboard';
    await app.open('/landing');
    await page.getByRole('button', { name: 'Log in with your keycard' }).click();
    // The scan asks for the card's number in a dialog. The listener has to be there before the
    // click, or Playwright would dismiss the dialog.
    page.once('dialog', camera => camera.accept('7042010010'));
    await page.getByRole('button', { name: 'Scan keycard' }).click();
    await expect(page.getByText('Ann Lee')).toBeVisible();
    await page.getByLabel('Month').selectOption('March');
    await page.getByLabel('Day').selectOption('5');
    await page.getByLabel('Year').selectOption('1970');
    // Just the stateroom is wrong here, 7043 instead of 7042. The second try corrects this field
    // alone, so the name and the birthday must still be in place.
    await page.getByLabel('Stateroom').fill('7043');
    await page.getByRole('button', { name: 'Log in' }).click();
    await expect(page.getByText('do not match our records')).toBeFocused();
    await page.getByLabel('Stateroom').fill('7042');
    await page.getByRole('button', { name: 'Log in' }).click();
    await expect(page).toHaveURL(HOME);
  });

  test('a guest signs in with the passkey that was offered the last time', async ({
    app,
    page,
    simulator,
  }) => {
    // The flag is set before the sign-in because the offer appears in the course of it.
    simulator.world.flags = createFlags({ OWNID: true });
    // The wait starts before the sign-in and is awaited after it, so the dialog is caught whenever
    // it opens. Waiting for it also keeps Playwright from dismissing it.
    const offer = page.waitForEvent('dialog');
    await app.signIn();
    await (await offer).accept();
    await expect(page).toHaveURL(HOME);
    // Without the logout, the login page would lead home by itself and the passkey would prove
    // nothing.
    await app.open('/logout');
    await expect(page).toHaveURL(/#\/landing$/);
    await app.open('/login');
    await page.getByRole('button', { name: 'Use a passkey' }).click();
    await expect(page).toHaveURL(HOME);
  });
});
