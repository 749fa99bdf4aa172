/*
 * Checks how long a session lasts: which answers to the token check end it, what a logout leaves
 * in the storage, and how a sign-in is renewed on board. The tests queue answers in the
 * simulator's traffic.planned, then restart or resume the app and wait until the queue shows that
 * they were used. That order matters, because a check made before the app has asked would prove
 * nothing.
 */
import { DEMO_PASSWORD } from '../simulator/world/accounts';
import { expect, test } from './fixtures';
import { foundInStorage } from './phone';
import { HOME, untilIdle } from './steps';

const TOKEN_CHECK = '/authentication/v2.0.0/companyCode/QEL/';

test('only a token that stays refused makes a guest sign in again', async ({ app, page, simulator }) => {
  const { traffic, world } = simulator;
  const refused = page.getByRole('dialog', { name: 'Account Error' });
  const restartWith = async (status: 403 | 404 | 502, times = 1) => {
    traffic.planned.push({ path: TOKEN_CHECK, times, status });
    await app.restart();
    // Goes on once the app has met the planned answer: 99 has dropped to 98 or less, or a single
    // answer is used up and its missing entry counts as 0. This looks at the first entry, so the
    // queue must be empty before each call.
    await expect.poll(() => traffic.planned[0]?.times ?? 0).toBeLessThan(times);
  };

  await app.signIn();
  await expect(page).toHaveURL(HOME);
  // One failed answer from the server must not cost the session, so the login page still leads
  // home.
  await restartWith(502);
  await app.open('/login');
  await expect(page).toHaveURL(HOME);

  // With 99 refusals in store, asking again does not help the app, unlike the single 502 above.
  await restartWith(404, 99);
  await expect(refused).toBeVisible();
  // The refusals stay planned while offline, where they cannot arrive, and are cleared for the
  // return ashore. The dialog must stay away both times.
  for (const place of ['offline', 'ashore'] as const) {
    world.place = place;
    if (place === 'ashore') traffic.planned.length = 0;
    await app.restart();
    // A dialog that has not opened yet counts as hidden, so the app must have finished its
    // requests first.
    await untilIdle(page);
    await expect(refused).toBeHidden();
  }

  await restartWith(403, 99);
  await refused.getByRole('button', { name: 'OK' }).click();
  await expect(page).toHaveURL(/#\/landing$/);
});

test.describe('on a phone', () => {
  test.use({ phone: 'iOS' });

  test('a guest stays signed in over a restart, and leaves nothing behind but the way back in', async ({
    app,
    page,
    simulator,
  }) => {
    const { ann } = simulator.world.guests;
    const personal = [ann.email, ann.firstName, ann.birthDate, ann.userID, ann.corvelId];
    const tracesInStorage = () => foundInStorage(page, personal);

    simulator.world.place = 'aboard';
    await app.open('/login');
    await page.getByLabel('Email').fill(ann.email);
    await page.getByLabel('Password', { exact: true }).fill(DEMO_PASSWORD);
    await page.getByLabel('Enable Face/Touch ID').check();
    await page.getByRole('button', { name: 'Log in' }).click();
    await expect(page).toHaveURL(HOME);
    // Finding all five values proves that the search works. Without this, the empty result after
    // the logout would mean little.
    await expect.poll(tracesInStorage).toEqual(personal);

    await app.restart();
    await app.open('/login');
    await expect(page).toHaveURL(HOME);

    await app.open('/logout');
    await expect(page).toHaveURL(/#\/landing$/);
    // The app's stored state must still exist after the logout, so that the next line searches
    // more than an emptied storage.
    await expect.poll(() => page.evaluate(() => 'persist:root' in localStorage)).toBe(true);
    expect(await tracesInStorage()).toEqual([]);

    // Playwright dismisses dialogs that have no listener. Accepting the question leads home
    // without typing a password.
    page.on('dialog', question => question.accept());
    await app.open('/login');
    await expect(page).toHaveURL(HOME);
  });

  test('a guest who is still signed in under the id of the last cruise boards', async ({
    app,
    page,
    simulator,
  }) => {
    const { traffic, world } = simulator;
    world.place = 'aboard';
    // Installed before the sign-in, so that the timers which the app sets from then on follow the
    // test's clock.
    await page.clock.install();
    await app.signIn();
    await expect(page).toHaveURL(HOME);
    await untilIdle(page);
    // The accounts change only after the sign-in, so the session that is already running has to
    // cope with it.
    for (const account of world.accounts) account.formerPrincipal = '901';

    // The requests of the sign-in hold further ones back for some seconds.
    await page.clock.fastForward(10_000);
    traffic.planned.push({ path: '/refresh/', times: 1, stall: 3000 });
    await page.evaluate(() => window.simulatedPhone?.connect('wifi'));
    // An empty queue shows that the app has asked for the renewal, so the next step cannot come
    // before it.
    await expect.poll(() => traffic.planned).toEqual([]);
    await page.clock.fastForward(2000);
    // A check that starts during the renewal would reach the ship after it.
    traffic.planned.push({ path: TOKEN_CHECK, times: 1, stall: 3000 });
    await page.evaluate(() => window.simulatedPhone?.resume());
    await expect.poll(() => traffic.planned).toEqual([]);
    await untilIdle(page);
    await app.open('/itinerary');
    await expect(page.getByRole('listitem').filter({ hasText: 'Copper Grill' })).toBeVisible();
  });
});
