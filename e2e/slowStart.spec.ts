/*
 * Checks the moment when the app takes over from the landing that came with the page. loadSlowly
 * holds back the app's script, so a test can look, tap or focus in the gap, then let the code
 * arrive and see what became of it. looksOf turns the screen into plain data, so that both
 * landings can be compared.
 */
import type { Page } from '@playwright/test';
import { fingerOver } from './finger';
import { expect, test } from './fixtures';
import { HOME } from './steps';

const LOG_IN = { name: 'Log in to your account' };
const REGISTER = { name: 'Register today' };

/** Loads the page anew without the app's code, which arrives when the returned function is called. */
const loadSlowly = async (page: Page, address: string) => {
  // The empty function is there for the type. A promise runs its executor at once, so arrive is
  // the real resolver before anything can call it.
  let arrive = () => {};
  const arrival = new Promise<void>(resolve => {
    arrive = resolve;
  });
  // Requests wait for the same promise. Once it is resolved, later ones pass straight through.
  await page.route('**/assets/index-*.js', route => arrival.then(() => route.continue()));
  // Addresses that differ only after the # would not load the page anew, so the visit to a blank
  // page forces it.
  await page.goto('about:blank');
  // By default goto() waits for the load event, which would in turn wait for the script held back
  // here.
  await page.goto(address, { waitUntil: 'commit' });
  await page.waitForFunction(() => document.readyState === 'interactive');
  return arrive;
};

/** Place, words, colours and pictures of everything on the screen. */
const looksOf = (page: Page) =>
  page.locator('header, main, main *, footer').evaluateAll(elements =>
    elements.map(element => {
      // Elements other than pictures have no currentSrc and fall back to their background. From
      // 'url("a.png"), none' the pattern takes 'url("a.png")', and a mere gradient gives
      // undefined.
      const { color, backgroundColor, backgroundImage, border, font } = getComputedStyle(element);
      return {
        place: element.getBoundingClientRect().toJSON(),
        words: element.textContent,
        style: { color, backgroundColor, border, font },
        picture: (element as HTMLImageElement).currentSrc ?? backgroundImage.match(/url\(.*?\)/)?.[0],
      };
    }),
  );

for (const viewport of [
  { width: 375, height: 812 },
  { width: 1024, height: 768 },
]) {
  test(`at ${viewport.width} pixels the landing looks the same before the app has loaded`, async ({
    app,
    page,
  }) => {
    await page.setViewportSize(viewport);
    await app.open();
    // Pictures must have arrived before the live screen is measured, or the comparison would rest
    // on a half-loaded one.
    await page.waitForLoadState('networkidle');
    const live = await looksOf(page);

    await loadSlowly(page, app.address);
    // The script is not released in this test, so this compares the page's own landing. Polling
    // gives its pictures time to load.
    await expect.poll(() => looksOf(page)).toEqual(live);
  });
}

for (const phone of [undefined, 'iOS'] as const) {
  test.describe(phone ? 'on a phone on board' : 'in a browser on board', () => {
    test.use({ phone });

    test('the last tap before the app has loaded counts', async ({ app, page, simulator }) => {
      simulator.world.place = 'aboard';
      const arrive = await loadSlowly(page, app.address);
      await page.getByRole('button', REGISTER).tap();
      await page.getByRole('button', LOG_IN).tap();
      // The list of one text also demands a single busy button: the second tap must have replaced
      // the first.
      await expect(page.locator('[aria-busy]')).toHaveText([LOG_IN.name]);

      arrive();
      await expect(page.getByLabel('Email')).toBeVisible();
      await expect(page.locator('#pagetitle')).toBeFocused();
      // Going back must reach the landing, so the early tap has to leave a history entry like a
      // normal one.
      await page.goBack();
      await expect(page).toHaveURL(/#\/landing$/);
    });
  });
}

test('a finger that is down while the app takes over presses its button', async ({ app, page }) => {
  const arrive = await loadSlowly(page, app.address);
  const finger = await fingerOver(page.getByRole('button', LOG_IN));
  await finger.down();
  arrive();
  // The finger goes down on the page's button and comes up on the app's, which did not exist at
  // the time of the press.
  await app.hasStarted();
  await finger.up();
  await expect(page).toHaveURL(/#\/login$/);
});

test('the keyboard keeps its place when the app takes over', async ({ app, page }) => {
  const arrive = await loadSlowly(page, app.address);
  await page.getByRole('button', REGISTER).focus();
  arrive();
  await app.hasStarted();
  await expect(page.getByRole('button', REGISTER)).toBeFocused();
  await expect(page).toHaveURL(/#\/landing$/);
});

test('nobody sees the landing on the way to another screen', async ({ app, page }) => {
  const expectNoLanding = async (address: string) => {
    const arrive = await loadSlowly(page, address);
    // While the code is still missing, the page must stay blank rather than show a landing that
    // the guest is not heading for.
    await expect(page.locator('#root')).toBeEmpty();
    arrive();
    await app.hasStarted();
  };

  await test.step('by a link', () => expectNoLanding(`${app.address}#/termsOfUse`));

  await app.signIn();
  await expect(page).toHaveURL(HOME);
  await test.step('signed in', () => expectNoLanding(app.address));

  // Runs at the next load, before the app's scripts, and moves the signed-in account from the
  // present entry to the early one. The blank page that loadSlowly visits first has no storage to
  // read, so it is left out.
  await page.addInitScript(() => {
    if (location.protocol === 'about:') return;
    const { account } = JSON.parse(localStorage.getItem('persist:root') ?? '');
    localStorage.clear();
    localStorage.setItem('app_state', JSON.stringify({ account }));
  });
  await test.step('with the state of an early version', () => expectNoLanding(app.address));
});
