/*
 * Checks what a guest can do without an account: read the public screens, get past the landing and
 * unlock the debug widget. Tables of routes and pointers are turned into one test per row, so a
 * failure names its case. On board, the external pages are judged by the calls that the simulated
 * phone has recorded.
 */
import AxeBuilder from '@axe-core/playwright';
import { fingerOver, middleOf } from './finger';
import { expect, test } from './fixtures';
import { HOME } from './steps';

const SCREENS = [
  ['/landing', 'Log in to your account'],
  ['/info-about', 'About the app'],
  ['/termsOfUse', 'Qelmara Line Helmcast Terms of Use'],
  ['/news', 'daily news digests'],
  ['/photos', 'See and purchase the photos'],
  ['/internetplans', "You don't need an internet plan to use Helmcast on board."],
  ['/complimentary', 'These sites cost nothing on board.'],
] as const;

for (const [route, text] of SCREENS) {
  test(`every guest can read ${route}, also on a small phone`, async ({ app, page }) => {
    // The size is set before the app opens, so that it draws for the narrow screen from the start.
    await page.setViewportSize({ width: 320, height: 568 });
    await app.open(route);
    // Waiting for the text gives the accessibility check a finished screen to judge.
    await expect(page.getByText(text)).toBeVisible();
    const { violations } = await new AxeBuilder({ page }).analyze();
    // One line per offending element, its rule followed by its HTML, makes the failure message
    // show what to look for.
    expect(violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`))).toEqual([]);
  });
}

for (const pointer of ['mouse', 'finger'] as const) {
  test(`two quick taps of the ${pointer} count as one`, async ({ app, page }) => {
    const tapTwice = async (name: string) => {
      const button = page.getByRole('button', { name });
      if (pointer === 'mouse') {
        // Both clicks go to fixed coordinates rather than to the button, so the second lands on
        // the same spot even if the first has already changed the screen.
        const { x, y } = await middleOf(button);
        await page.mouse.dblclick(x, y);
      } else {
        const { tap } = await fingerOver(button);
        await tap();
        await tap();
      }
    };
    await app.open();
    await tapTwice('Skip login & explore Helmcast');
    await expect(page).toHaveURL(HOME);
    // The first tap opens the home screen. Had the second gone through to it, this menu could have
    // opened.
    await expect(page.getByRole('button', { name: 'Experiences' })).toHaveAttribute('aria-expanded', 'false');
    await tapTwice('Connect');
    // Here a second tap that counted would close again what the first had opened, and the link
    // would be gone.
    await expect(page.getByRole('link', { name: 'Websites' })).toBeVisible();
  });
}

test('the terms lead back to the registration', async ({ app, page }) => {
  await app.open('/termsOfUse');
  await page.getByRole('button', { name: 'Back to Registration' }).click();
  await expect(page).toHaveURL(/#\/registration\/step\/1$/);
});

test('only five taps in a row on the version unlock the debug widget', async ({ app, page }) => {
  const version = page.getByText('Version: 0.1.0');
  const toggle = page.getByRole('button', { name: 'Toggle Debug Widget' });
  await app.open('/info-about');
  // Four taps, a visit to another screen and four more make eight, but not five in a row. The
  // ninth is the fifth since the return and unlocks the widget.
  for (let tap = 1; tap <= 4; tap++) await version.click();
  await app.open('/news');
  await app.open('/info-about');
  for (let tap = 1; tap <= 4; tap++) await version.click();
  await expect(toggle).toBeHidden();
  await version.click();
  await expect(toggle).toBeVisible();
});

test.describe('on a phone on board', () => {
  test.use({ phone: 'iOS' });

  test.beforeEach(({ simulator }) => {
    // The place is set before the app opens, since these routes leave the app on board but show a
    // screen of their own ashore.
    simulator.world.place = 'aboard';
  });

  for (const [route, site] of [
    ['/complimentary', 'https://portal.qelmara.example/free-sites'],
    ['/internetplans', 'https://portal.qelmara.example'],
    ['/news', 'https://newsreader.example/qelmara'],
  ] as const) {
    test(`${route} opens outside the app, which goes back`, async ({ app, page }) => {
      // Without a listener Playwright would dismiss the warning instead of agreeing to leave the
      // app.
      page.on('dialog', warning => warning.accept());
      // Reads the addresses from the phone's record, in the order in which they were opened.
      const opened = () =>
        page.evaluate(() =>
          window.simulatedPhone?.calls
            .filter(call => call.operation === 'browser.open')
            .map(call => call.arguments[0]),
        );
      // The first time there is no earlier screen to go back to, so the app falls back to the
      // home. The second time it returns to /info-about.
      await app.open(route);
      await expect(page).toHaveURL(HOME);
      await app.open('/info-about');
      await app.open(route);
      // Exactly two entries are expected, so a site that opened twice for one visit would fail as
      // well.
      await expect.poll(opened).toEqual([site, site]);
      await expect(page).toHaveURL(/#\/info-about$/);
    });
  }
});

test('a guest who has not boarded yet learns how to join the Wi-Fi of the ship', async ({ app, page }) => {
  await app.openSignedIn('/news');
  await expect(page.getByText('Put your device on airplane mode')).toBeVisible();
});
