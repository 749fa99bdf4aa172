/*
 * Checks what survives when the app restarts, loses the network, is updated or finds its storage
 * full, forbidden or noted for another fleet, and how it behaves inside a foreign frame. The tests
 * steer the app through the fixtures and change the simulator's world while the page is open. The
 * storage helpers run inside the page, because localStorage belongs to the page's origin, so the
 * app has to be open before they are called.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { HOME, RECOVERY } from './steps';

/** Takes all the room that is left, to the last letter. */
const fillStorage = (page: Page) =>
  page.evaluate(() => {
    // The sizes halve from 4,194,304 letters down to 1. A piece that does not fit throws, and the
    // empty catch lets the next, half as large, try the room that is left.
    for (let size = 2 ** 22; size >= 1; size /= 2) {
      try {
        localStorage.setItem(`filling-${size}`, 'x'.repeat(size));
      } catch {}
    }
  });

const freeStorage = (page: Page) =>
  page.evaluate(() => {
    // Object.keys takes its list before the first removal, so removing entries skips none, and the
    // app's own entries stay.
    for (const key of Object.keys(localStorage)) if (key.startsWith('filling')) localStorage.removeItem(key);
  });

/**
 * Playwright asks the route registered last first, so a second call replaces the version that an
 * earlier one announced.
 */
const deployVersion = (page: Page, version: string) =>
  page.route('**/version.txt', route => route.fulfill({ json: { versionInfo: { version } } }));

test('the app finds its servers again by itself', async ({ app, simulator }) => {
  simulator.world.place = 'offline';
  await app.open();
  await expect.poll(app.network).toBe('OFFLINE');
  simulator.world.place = 'aboard';
  await expect.poll(app.shipCode, RECOVERY).toBe('AV');
});

test('a full phone does not keep a guest from signing in', async ({ app, page }) => {
  await app.open();
  await fillStorage(page);
  await app.signIn();
  await expect(page).toHaveURL(HOME);

  // The session began while nothing more could be stored. Room is made before the restart, so that
  // the app has the chance to save what the restart must find.
  await freeStorage(page);
  await app.open('/termsOfUse');
  await app.restart();
  await expect.poll(app.userName).toBe('ann@example.com');
});

test('a guest can sign in where the storage is forbidden', async ({ app, page }) => {
  // The init script runs before the page's own scripts, so even the app's first look at
  // window.localStorage throws, not just a write.
  await page.addInitScript(() =>
    Object.defineProperty(window, 'localStorage', {
      get() {
        throw new DOMException('Access is denied', 'SecurityError');
      },
    }),
  );
  await app.open();
  await page.getByRole('button', { name: 'Log in to your account' }).click();
  await app.fillInLogin();
  await expect.poll(app.userName).toBe('ann@example.com');
});

test('an update at sea without a network keeps the guest signed in, and the home', async ({
  app,
  page,
  simulator,
}) => {
  await deployVersion(page, '1.0.0');
  await app.signIn();
  const section = page.getByRole('heading', { name: 'Explore the ship' });
  await expect(section).toBeVisible();

  simulator.world.place = 'offline';
  // The test itself answers for the version file, so the new version arrives although the servers
  // are out of reach.
  await deployVersion(page, '2.0.0');
  await app.restart();
  // Waiting for the noted version first makes sure that the update has been handled. Otherwise the
  // checks below could pass too early.
  await expect.poll(app.lastVersion).toBe('2.0.0');
  expect(await app.userName()).toBe('ann@example.com');
  await expect(section).toBeVisible();
});

test('the browser never answers for the version file, so that a release resets the stored state', async ({
  app,
  page,
}) => {
  // The wait starts before the app opens, as the request may be over by the time open() returns.
  const read = page.waitForRequest('**/version.txt');
  await app.open();
  expect(await (await read).headerValue('Cache-Control')).toBe('no-cache');
});

test('an app of another fleet starts anew, but not one that never noted its fleet', async ({ app, page }) => {
  await app.signIn();
  await expect(page).toHaveURL(HOME);
  const restartWithFleet = async (fleet?: string) => {
    // The function runs in the page and cannot see the test's variables, so the fleet is handed
    // over as an argument. Undefined removes the note.
    await page.evaluate(code => {
      if (code) localStorage.setItem('brand', JSON.stringify(code));
      else localStorage.removeItem('brand');
    }, fleet);
    await app.restart();
    return app.userName();
  };
  // The missing note comes first because the other fleet ends the session that both checks need.
  expect(await restartWithFleet()).toBe('ann@example.com');
  expect(await restartWithFleet('VOQ')).toBeUndefined();
});

test('another site cannot show the app in a frame of its own', async ({ app, page }) => {
  // The frame's attempt to become the whole page fails with an error until the guest has touched it.
  page.removeAllListeners('pageerror');
  // Both names lead to the same machine, but to the browser they are different sites.
  const elsewhere = app.address.replace('127.0.0.1', 'localhost');
  await page.goto(`${elsewhere}version.txt`);
  await page.setContent(`<iframe src="${app.address}"></iframe>`);
  const main = page.frameLocator('iframe').locator('main');
  // A missing element counts as hidden too, so the test first makes sure that the app's page is in
  // the frame.
  await expect(main).toBeAttached();
  await expect(main).toBeHidden();
});
