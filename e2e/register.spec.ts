/*
 * Registers new guests, in a plain browser and on a simulated phone, ashore and on board. The
 * helpers fill in the two steps of the form without sending them, so that a test can break in
 * between: go back, lose the network, restart the app or board the ship. The tests then check what
 * the form has kept. At the end of the keycard test, the simulator's accounts and request log show
 * whom the account belongs to and what was sent.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { HOME } from './steps';

const PASSWORD = 'Fjord!77';

const next = (page: Page) => page.getByRole('button', { name: 'Next' }).click();
/**
 * Without exact, the name would also match longer ones such as 'Register manually'.
 */
const register = (page: Page) => page.getByRole('button', { name: 'Register', exact: true }).click();

const chooseSecret = async (page: Page, email: string) => {
  await page.getByLabel('Email Address').fill(email);
  await page.getByLabel('Password', { exact: true }).fill(PASSWORD);
};

const introduceRosa = async (page: Page) => {
  await page.getByLabel('Legal first name').fill('Rosa');
  await page.getByLabel('Legal last name').fill('Marin');
  await page.getByLabel('Month').selectOption('May');
  await page.getByLabel('Day').selectOption('3');
  await page.getByLabel('Year').selectOption('1980');
};

const answerQuestions = async (page: Page) => {
  await page.getByLabel('Security question 1').selectOption('What was your first ship?');
  await page.getByLabel('Security answer 1').fill('Aurora');
  await page.getByLabel('Security question 2').selectOption('What is your favourite port?');
  await page.getByLabel('Security answer 2').fill('Bergen');
};

/** Both steps, ready to be sent. */
const fillIn = async (page: Page) => {
  await chooseSecret(page, 'rosa@example.com');
  await introduceRosa(page);
  await next(page);
  await page.getByLabel('Postal/Zip code').fill('5003');
  await answerQuestions(page);
  await page.getByLabel('I agree').check();
};

test('a new guest registers, looks at the terms on the way, and is signed in', async ({ app, page }) => {
  await app.open('/login');
  await page.getByRole('button', { name: 'Create one' }).click();
  // Ann's address is taken, which the form reports while the guest is still on the first step.
  await chooseSecret(page, 'ann@example.com');
  await introduceRosa(page);
  await expect(page.getByText('This email address is already registered')).toBeVisible();
  await next(page);
  // Next does not leave the step, but takes the guest to the field at fault.
  await expect(page.getByLabel('Email Address')).toBeFocused();
  await page.getByLabel('Email Address').fill('rosa@example.com');
  await next(page);

  await page.getByLabel('Postal/Zip code').fill('5003');
  await answerQuestions(page);
  await page.getByRole('link', { name: 'Terms of Use' }).click();
  await page.getByRole('button', { name: 'Back to Registration' }).click();
  // Reading the terms in the middle of the form must not cost the guest the answers.
  await expect(page.getByLabel('Security answer 2')).toHaveValue('Bergen');
  await register(page);
  await expect(page.getByText('You must accept the terms and conditions')).toBeVisible();

  await page.goBack();
  await expect(page.getByLabel('Legal first name')).toHaveValue('Rosa');
  await chooseSecret(page, 'rosa@example.com');
  await next(page);
  // The answers are not typed again after the way back, so the registration succeeds only if they
  // were kept.
  await page.getByLabel('I agree').check();
  await register(page);
  await expect(page).toHaveURL(HOME);
  // A guest who is signed in is sent on from the login screen, which confirms the session.
  await app.open('/login');
  await expect(page).toHaveURL(HOME);
});

test('a registration survives the loss of the network', async ({ app, page, simulator }) => {
  await app.open('/registration/step/0');
  await fillIn(page);
  // The form is filled in while the server can be reached, so the sending alone fails. The second
  // try sends it without any retyping.
  simulator.world.place = 'offline';
  await register(page);
  await expect(page.getByText('There was a problem connecting to the network')).toBeFocused();
  simulator.world.place = 'ashore';
  await register(page);
  await expect(page).toHaveURL(HOME);
});

test('no secret outlives the page', async ({ app, page }) => {
  await app.open('/registration/step/0');
  await fillIn(page);
  await app.restart();
  // The restored postal code shows that the form did come back from storage, so the search for
  // secrets below has something to look through.
  await expect(page.getByLabel('Postal/Zip code')).toHaveValue('5003');
  const stored = await page.evaluate(() => JSON.stringify(localStorage));
  // Filtering makes a failure name the secrets that were found.
  expect([PASSWORD, 'Aurora', 'Bergen'].filter(secret => stored.includes(secret))).toEqual([]);

  await answerQuestions(page);
  await register(page);
  // The password is gone after the restart, so sending leads back to the first step, with the
  // e-mail address kept and the password marked as invalid.
  await expect(page.getByLabel('Email Address')).toHaveValue('rosa@example.com');
  await expect(page.getByLabel('Password', { exact: true })).toHaveAttribute('aria-invalid', 'true');
});

test.describe('on a phone', () => {
  test.use({ phone: 'iOS' });

  test('a guest who boards while filling in the form goes on with it', async ({ app, page, simulator }) => {
    await app.open('/registration/step/0');
    await page.getByLabel('Email Address').fill('rosa@example.com');
    // The ship has to be in reach before the phone reports the new connection, since that is when
    // the app looks where it is.
    simulator.world.place = 'aboard';
    await page.evaluate(() => window.simulatedPhone?.connect('wifi'));
    // The field for the stateroom shows that the form has switched to the one used on board.
    await expect(page.getByLabel('Stateroom')).toBeVisible();
    await expect(page.getByLabel('Email Address')).toHaveValue('rosa@example.com');
  });

  test('a guest on board registers with the keycard', async ({ app, page, simulator }) => {
    const scan = async (code: string) => {
      // The simulated camera is a browser prompt, and the code is typed into it. The listener must
      // be there before the click, because Playwright dismisses a dialog nobody listens for. It
      // serves one scan.
      page.once('dialog', camera => camera.accept(code));
      await page.getByRole('button', { name: 'Scan my keycard' }).click();
    };
    const firstName = page.getByLabel('Legal first name');

    simulator.world.place = 'aboard';
    await app.open('/landing');
    await page.getByRole('button', { name: 'Register today' }).click();
    await scan('none');
    const scanError = page.getByText('There was a problem scanning your stateroom keycard');
    await expect(scanError).toBeFocused();
    await page.goBack();
    await page.getByRole('button', { name: 'Register manually' }).click();
    await expect(firstName).toBeVisible();
    // The failed scan must not leave its message on the manual form.
    await expect(scanError).toBeHidden();

    await chooseSecret(page, 'rosa@example.com');
    await introduceRosa(page);
    const thisYear = simulator.world.voyages.current.firstDay.year;
    // Replaces 1980. Born five years before the voyage, the guest is at most five, well under
    // thirteen on any day of the year.
    await page.getByLabel('Year').selectOption(String(thisYear - 5));
    await page.getByLabel('Stateroom').fill('7042');
    await next(page);
    await expect(page.getByText('Only guests age thirteen or older')).toBeVisible();
    await page.goBack();
    await scan('7042010010');
    await chooseSecret(page, 'annlee@example.com');
    // After a successful scan the form does not ask for a name.
    await expect(firstName).toBeHidden();
    await page.getByLabel('Stateroom').fill('7042');
    await next(page);
    await answerQuestions(page);
    await page.getByLabel('I agree').check();
    await register(page);
    await expect(page).toHaveURL(HOME);

    const account = simulator.world.accounts.find(({ userName }) => userName === 'annlee@example.com');
    // The same object, not a lookalike: the account is tied to the guest the ship already knows.
    expect(account?.person).toBe(simulator.world.guests.ann);
    // Takes the first POST of the whole test, so the refused attempt by the child must not have
    // sent one.
    const sent = simulator.traffic.requests.find(({ method }) => method === 'POST');
    expect(JSON.parse(sent?.body ?? '')).toMatchObject({ fidelioId: '1001', cabinNumber: '7042' });
    // What was typed into the manual form before the scan must not slip into this registration.
    expect(sent?.body).not.toMatch(/Rosa|countryCode/);
  });
});
