/*
 * Checks what the debugging aids of the built app give away and how they fail. The tests read the
 * app's store through `testHooks`, then compare it with what the widget shows and copies. The
 * widget's code is a separate download, which one test watches for and another blocks.
 */
import type { Page } from '@playwright/test';
import { DEMO_PASSWORD } from '../simulator/world/accounts';
import { expect, test } from './fixtures';
import { HOME } from './steps';

const KEYCARD = '7042010010';

const switchWidgetOn = async (page: Page) => {
  await page.getByText('Version:').click({ clickCount: 5 });
  await page.getByRole('button', { name: 'Toggle Debug Widget' }).click();
};

test('the shipped build has the network hooks, but no test-hooks screen', async ({
  app,
  page,
  simulator,
}) => {
  simulator.world.place = 'aboard';
  await app.open('/testhooks');
  await expect(page).toHaveURL(HOME);
  await expect.poll(app.network).toBe('SHIP');
  await page.evaluate('testHooks.disableShipNetwork()');
  await expect.poll(app.network).toBe('OFFLINE');
});

test('support unlocks the widget and finds no secret in it', async ({ app, page, context, simulator }) => {
  simulator.world.place = 'aboard';
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const widgetFiles: string[] = [];
  // Listening starts before sign-in, so a download of the widget at any point up to the check
  // below is recorded.
  page.on('request', request => request.url().includes('DebugOverlay') && widgetFiles.push(request.url()));
  await app.signIn();
  await expect.poll(app.userName).toBe('ann@example.com');
  await expect(page).not.toHaveURL(/login/);
  // The keycard number has to be in the store first; otherwise its absence from the widget's texts
  // would prove nothing.
  await expect.poll(() => page.evaluate('JSON.stringify(testHooks.store.getState())')).toContain(KEYCARD);
  const token = await page.evaluate<string>('testHooks.store.getState().account.user.token');
  await app.open('/info-about');
  expect(widgetFiles).toEqual([]);
  await switchWidgetOn(page);
  await page.getByRole('button', { name: 'DEBUG', exact: true }).click();

  const texts: string[] = [];
  // Once a dialog listener exists, Playwright no longer dismisses dialogs itself, and an
  // unanswered one would block the page.
  page.on('dialog', dialog => dialog.accept());
  for (const index of [0, 1]) {
    // The wait starts before the click, so a dialog that opens at once is not missed. The
    // clipboard is read after it has appeared.
    const alert = page.waitForEvent('dialog');
    await page.getByRole('button', { name: 'Copy to Clipboard' }).nth(index).click();
    await alert;
    texts.push(await page.evaluate(() => navigator.clipboard.readText()));
  }

  const tree = page.getByRole('tree', { name: 'Full State' });
  await expect(tree).not.toContainText('token');
  await tree.getByText('account:').click();
  const account = tree.getByRole('treeitem', { expanded: true }).nth(1);
  const closedBranches = account.getByRole('button', { name: 'expand JSON' });
  // Opening a branch can reveal further closed ones, so the locator is counted again until none is
  // left. Text inside a closed branch would escape the search for secrets.
  while ((await closedBranches.count()) > 0) {
    await closedBranches.evaluateAll(buttons => {
      for (const button of buttons) (button as HTMLElement).click();
    });
  }
  await expect(tree).toContainText('onBoardCC:"***"');
  texts.push((await tree.textContent()) ?? '');

  for (const text of texts) {
    expect(text).toContain('ann@example.com');
    // The first 20 characters of the token are enough to catch a shortened copy too.
    for (const secret of [token.slice(0, 20), KEYCARD, DEMO_PASSWORD]) expect(text).not.toContain(secret);
  }

  await page.getByRole('button', { name: 'Logout Remember Me' }).click();
  await expect(page.getByLabel('Email')).toHaveValue('ann@example.com');
  await expect(page.getByRole('button', { name: 'DEBUG', exact: true })).toBeHidden();
});

test("the app runs on when the widget's code does not load", async ({ app, page }) => {
  await page.route('**/DebugOverlay*', route => route.abort());
  await app.open('/info-about');
  await switchWidgetOn(page);
  // The logged action shows that the error boundary caught the failed download; the heading then
  // shows that the screen around it survived.
  await expect
    .poll(() => page.evaluate('testHooks.store.getState().debug.actionLog'))
    .toContain('error/caughtErrorBoundary');
  await expect(page.getByRole('heading', { name: 'About the app' }).first()).toBeVisible();
});
