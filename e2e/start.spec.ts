/*
 * Checks how the app starts, and what it can still do after a restart with only what it has
 * stored. The world's place is set before the open, sign-in or restart that is to meet it. The
 * tests in the loop run three times, in a browser and on two kinds of phone; the others run once.
 */
import { expect, test } from './fixtures';

for (const phone of [undefined, 'iOS', 'Android'] as const) {
  test.describe(phone ? `on a phone with ${phone}` : 'in a browser', () => {
    test.use({ phone });

    test('the app opens for a guest without a network', async ({ app, page, simulator }) => {
      simulator.world.place = 'offline';
      await app.open();
      await expect(page.getByRole('main')).toBeVisible();
    });

    test('the app still knows its ship after a restart at sea without a network', async ({
      app,
      simulator,
    }) => {
      simulator.world.place = 'aboard';
      await app.open();
      await expect.poll(app.shipCode).toBe('AV');

      simulator.world.place = 'offline';
      await app.restart();
      expect(await app.shipCode()).toBe('AV');
    });
  });
}

test('the app begins at its first screen, but a link leads straight to its own', async ({ app, page }) => {
  await app.open();
  await expect(page).toHaveURL(/#\/landing$/);
  await app.open('/termsOfUse');
  await app.restart();
  await expect(page).toHaveTitle('Terms Of Use - Helmcast - Qelmara Line');
});

test('the texts of all screens follow the first screen', async ({ app }) => {
  await app.open();
  await expect
    .poll(app.texts)
    .toMatchObject({ addToCart: { id: 'common.addToCart', defaultMessage: 'Add to Cart' } });
});

test('after a restart the stored home needs no further script, and refreshes once', async ({
  app,
  page,
  simulator,
}) => {
  simulator.world.place = 'aboard';
  await app.signIn();
  const tile = page.getByRole('link', { name: 'A day in San Juan' });
  await expect(tile).toBeVisible();

  // The handler neither continues nor aborts, so a script whose name does not begin with index- or
  // rolldown-runtime- never arrives from here on. A stored home that needed one would not bring
  // its tile back.
  await page.route(/assets\/(?!index-|rolldown-runtime-).*\.js$/, () => {});
  let searches = 0;
  page.on('request', request => {
    if (request.url().includes('t=guestAction')) searches++;
  });
  await app.restart();
  // A trial click waits until the tile could be pressed but leaves it alone, so no other screen
  // adds to the count.
  await tile.click({ trial: true });
  expect(searches).toBe(1);
});
