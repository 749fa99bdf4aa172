/*
 * Takes guests through journeys that start at or near the home screen, and checks what the screens
 * show aboard, ashore and without a network. A test shapes the simulator's world first and then
 * opens the app or signs in, because the app asks for its flags, weather and guides as it starts.
 * Some tests change the world again halfway and restart or retry to see what the app does then.
 * Each test gets a freshly reset world, and after it the `app` fixture still fails it for an
 * uncaught error or a 404 from the app's own server.
 */
import AxeBuilder from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import { createFlags } from '../simulator/world/flags';
import { expect, test } from './fixtures';
import { goTo, HOME, setClock } from './steps';

/**
 * Looks only inside `main`, and only at rules tagged WCAG 2 A or AA. It returns the violations
 * themselves, so a failed comparison with `[]` prints which rule broke and where.
 */
const accessibilityFaults = async (page: Page) =>
  (await new AxeBuilder({ page }).include('main').withTags(['wcag2a', 'wcag2aa']).analyze()).violations;

/** On the first start, a route behind a flag exists only after the flag file has arrived. */
const openOnceSwitchedOn = (page: Page, open: () => Promise<void>, title: string) =>
  expect(async () => {
    // Opening is part of what gets repeated: waiting longer on a page that was opened before the
    // flags came would not help. The short limit of two seconds on the title leaves time for
    // further attempts.
    await open();
    await expect(page).toHaveTitle(new RegExp(title), { timeout: 2000 });
  }).toPass();

test.beforeEach(({ simulator }) => {
  // Runs after the `simulator` fixture has reset the clock to 10:00, so this time wins. The
  // greeting "Good Morning" below depends on it; a test that needs another hour sets the clock
  // again before it signs in.
  setClock(simulator, 4, '09:30');
});

test('aboard, the home shows the ship’s weather and leads to the deck plans, also without a network', async ({
  app,
  page,
  simulator,
}) => {
  simulator.world.place = 'aboard';
  await app.signIn();
  await expect(page.getByText('81°F | 27°C')).toBeVisible();
  await expect(page.getByRole('link', { name: 'A day in San Juan' })).toBeVisible();
  await page.getByRole('link', { name: 'View Deck Plans' }).click();
  await expect(page.getByRole('combobox', { name: 'Deck 7' })).toBeVisible();
  expect(await accessibilityFaults(page)).toEqual([]);

  // The restart makes the app begin anew without a network. The route is in the address after the
  // `#`, so the reload comes back to the deck plans, which now have to come from what the app has
  // kept.
  simulator.world.place = 'offline';
  await app.restart();
  await expect(page.getByRole('combobox', { name: 'Deck 7' })).toBeVisible();
  await app.open('/');
  await expect(page.getByRole('heading', { name: 'Explore the ship' })).toBeVisible();
});

test('a guest whose booking is missing finds the way to add it', async ({ app, page }) => {
  await app.signIn('carl@example.com');
  await page.getByRole('link', { name: 'Missing booking?' }).click();
  await expect(page).toHaveURL(/#\/account\/bookings\/missing$/);
});

test('the second home shows the day, and a swipe on a carousel follows no link', async ({
  app,
  page,
  simulator,
}) => {
  simulator.world.place = 'aboard';
  // Has to precede `signIn`, which waits until the app has loaded its flags.
  simulator.world.flags = createFlags({ HOME_PAGE_V2: true });
  await app.signIn();
  await expect(page.getByRole('heading', { name: 'Good Morning, Ann' })).toBeVisible();
  await page.getByRole('button', { name: 'View port info' }).click();
  await expect(page.getByRole('dialog', { name: 'San Juan' })).toBeVisible();
  await page.keyboard.press('Escape');

  await page.getByRole('button', { name: 'Cruise 101' }).click();
  await page.getByRole('button', { name: 'What to pack' }).click();
  await expect(page.getByText('medicine and travel papers')).toBeVisible();
  await page.keyboard.press('Escape');
  expect(await accessibilityFaults(page)).toEqual([]);

  const slide = page.getByRole('link', { name: 'A day in San Juan' });
  // The position counts from the slide's own corner, while `mouse.move` below counts from the
  // window's. The box is therefore read after the hover, which may have scrolled the slide. The
  // finger goes from 290 to 20, which is 270 pixels to the left, in eight moves of about 34
  // pixels.
  await slide.hover({ position: { x: 290, y: 100 } });
  await page.mouse.down();
  const { x = 0, y = 0 } = (await slide.boundingBox()) ?? {};
  await page.mouse.move(x + 20, y + 100, { steps: 8 });
  await page.mouse.up();
  // Shows that the swipe did turn the carousel. Without this, a drag that did nothing would pass
  // the check of the address too.
  await expect(page.getByRole('tab', { name: 'Ashore-carousel slide 1' })).toHaveAttribute(
    'aria-selected',
    'false',
  );
  await expect(page).toHaveURL(HOME);
});

test('the map is drawn without a network, and asks no tile server', async ({ app, page, simulator }) => {
  await openOnceSwitchedOn(page, () => app.open('/map'), 'Cruise Map');
  const averyn = page.getByRole('button', { name: 'Qelmara icon ms Averyn' });
  await expect(averyn).toBeVisible();

  simulator.world.place = 'offline';
  const hosts = new Set<string>();
  page.on('request', request => hosts.add(new URL(request.url()).hostname));
  await app.restart();
  await averyn.click();
  await expect(page.getByText('Latitude: 18.46°')).toBeAttached();
  await expect(page.locator('canvas.leaflet-tile-loaded').first()).toBeVisible();
  expect([...hosts].filter(host => !/^(127\.0\.0\.1|\w+\.test)$/.test(host))).toEqual([]);
});

test('a scheduled guide opens at its time, and stays away once it is closed', async ({
  app,
  page,
  simulator,
}) => {
  simulator.world.place = 'aboard';
  setClock(simulator, 7, '21:00');
  await app.signIn();
  const guide = page.getByRole('dialog', { name: 'Your last evening' });
  await guide.getByRole('button', { name: 'Close' }).click();
  await app.restart();
  // `toBeHidden` passes at once for a dialog that has not appeared yet. Going on to another screen
  // first gives the guide its chance to come back.
  await page.getByRole('link', { name: 'View Deck Plans' }).click();
  await expect(page.getByRole('heading', { name: 'Deck Plans' })).toBeVisible();
  await expect(guide).toBeHidden();
});

test('the FAQ say that they could not load, and load at the next try', async ({ app, page, simulator }) => {
  // Plans far more failures than one request needs, so that a repeated request fails as well.
  // Emptying the list below ends them before the guest tries again.
  simulator.traffic.planned.push({ path: '/api/search', status: 500, times: 99 });
  await app.open('/info-faqs');
  await expect(page.getByText('unable to load this content')).toBeVisible();
  simulator.traffic.planned.length = 0;
  await page.getByRole('button', { name: 'Try Again' }).click();
  await page.getByRole('button', { name: 'Before you go' }).click();
  await expect(page.getByRole('heading', { name: 'When can I board?' })).toBeVisible();
});

test('an expedition document opens outside the app, which returns to the list', async ({ app, page }) => {
  await openOnceSwitchedOn(page, () => app.open('/trekora/iaato'), 'Antarctica');
  await page.evaluate(() => {
    // Replaced only once the screen is open, since a page load would bring the real `window.open`
    // back. Each address is noted with a semicolon after it, and the pattern below allows only
    // one: `a;b;` would not match.
    window.open = address => {
      document.body.dataset.opened = `${document.body.dataset.opened ?? ''}${address};`;
      return null;
    };
  });
  await page.getByRole('link', { name: 'Landing by inflatable boat' }).click();
  await expect(page.locator('body')).toHaveAttribute('data-opened', /^[^;]+\/anchor\/api\/[^;]+boat\.pdf;$/);
  await expect(page).toHaveURL(/#\/trekora\/iaato$/);
});

test.describe('with very large text', () => {
  test.use({ viewport: { width: 360, height: 740 }, isMobile: true });

  test("the ship's time and the dates of check-in stay on the screen", async ({ app, page, simulator }) => {
    simulator.world.place = 'aboard';
    await app.signIn();
    // Added after `signIn`, because loading the page again would drop the style.
    await page.addStyleTag({ content: 'body { text-size-adjust: 200% }' });
    // The count comes first because `all()` does not wait, and an empty list would pass the loop
    // unchecked. An element without a box gets width 0 and fails. One at 200 that is 170 wide ends
    // at 370, beyond the 360 of the viewport, and fails too.
    const expectInside = async (text: RegExp, count: number) => {
      await expect(page.getByText(text)).toHaveCount(count);
      for (const element of await page.getByText(text).all()) {
        const { x = 0, width = 0 } = (await element.boundingBox()) ?? {};
        expect(width).toBeGreaterThan(0);
        expect(x + width).toBeLessThanOrEqual(360);
      }
    };
    await expectInside(/^Ship Time/, 1);
    await goTo(page, '/checkin');
    await expectInside(/^\w{3} \d+, \d{4}$/, 2);
  });
});
