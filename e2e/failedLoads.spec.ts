/*
 * Breaks a screen's data or its code and checks that the guest can recover without restarting the
 * app. Data fails through the simulator's planned answers, code through an offline browser or
 * blocked scripts. In each case the failure must first be real, then end, and the screen's content
 * must appear after "Try Again".
 */
import { createFlags } from '../simulator/world/flags';
import { expect, test } from './fixtures';
import { expectFocusKept } from './keyboard';
import { button, goTo, heading, setClock, untilIdle } from './steps';

// `load` is the part of a request path that fails, and `content` a text that needs its answer.
// Rows without an email run aboard with the default guest; the others keep the simulator's initial
// place.
for (const { screen, email, route, load, content } of [
  {
    screen: "a venue's menu",
    route: '/content/main/venues/bowlinebean',
    load: '/order/v1.0.0/orderToggles',
    content: 'Coffee and Tea',
  },
  {
    screen: 'the table form',
    route: '/dining/trattoriavelmo/reserve',
    load: '/dining/v2.0.0/summary',
    content: '6:30 PM',
  },
  {
    screen: 'the security photo',
    email: 'dora@example.com',
    route: '/account/securityPhoto',
    load: '/bookingVoyage',
    content: 'Dora Meyer',
  },
  {
    screen: 'the boarding pass',
    email: 'dora@example.com',
    route: '/account/boardingPass',
    load: '/boardingPass/',
    content: 'ms Elsmere',
  },
  {
    screen: 'the wallet',
    email: 'dora@example.com',
    route: '/account/wallet',
    load: '/boardingPass/',
    content: '2 Passes',
  },
  {
    screen: 'the itinerary',
    email: 'dora@example.com',
    route: '/itinerary',
    load: '/purchases/',
    content: 'No activities for the day',
  },
]) {
  test(`${screen} says that it could not load, and both reopening and "Try Again" load it`, async ({
    app,
    page,
    simulator,
  }) => {
    if (!email) {
      simulator.world.place = 'aboard';
      simulator.world.flags = createFlags({ X_DINING: true, DINING_UI_UPDATE: true });
      setClock(simulator, 5, '14:00');
    }
    // `planned` is the simulator's own array. Setting its length to 0 further down therefore ends
    // the failures there, which assigning a new array would not do.
    const { planned, requests } = simulator.traffic;
    const loads = () => requests.filter(({ path }) => path.includes(load)).length;
    planned.push({ path: load, times: 999, status: 500 });
    await app.openSignedIn(route, email);
    await expect(page.getByRole('alert').getByText(/unable to load/)).toBeVisible();

    await goTo(page, '/info-about');
    // Late requests of the first visit must have ended before the count is taken, or they could
    // pass for the one that reopening has to send.
    await untilIdle(page);
    const before = loads();
    await goTo(page, route);
    await expect.poll(loads).toBe(before + 1);

    planned.length = 0;
    await button(page, 'Try Again').click();
    await expect(page.getByRole('main').getByText(content).first()).toBeVisible();
    // The button vanishes once the content is there, so focus could get lost with it.
    await expectFocusKept(page);
  });
}

test('a screen\'s code that could not load without a network loads on "Try Again" and on the next visit', async ({
  app,
  page,
}) => {
  const notice = page.getByRole('alert').getByText(/unable to load/);
  await app.open();
  await page.context().setOffline(true);
  await goTo(page, '/info-about');
  await expect(notice).toBeVisible();
  await button(page, 'Try Again').click();
  await expect(notice).toBeVisible();
  const log: string = await page.evaluate('JSON.stringify(testHooks.store.getState().debug)');
  // One entry for the first failure and one for the retry: "Try Again" really did try to load the
  // code again while offline.
  expect(log.match(/caughtErrorBoundary/g)).toHaveLength(2);

  await goTo(page, '/complimentary');
  await expect(notice).toBeVisible();
  await page.context().setOffline(false);
  await button(page, 'Try Again').click();
  await expect(heading(page, 'Free websites')).toBeVisible();
  // This screen failed twice before, so the visit shows that the failed import is not remembered.
  await goTo(page, '/info-about');
  await expect(heading(page, 'About the app')).toBeVisible();
});

test('"Try Again" brings the new release when the scripts of the former one are gone', async ({
  app,
  page,
}) => {
  await app.open();
  let isNewPage = false;
  // Registered after the app has opened, so the first navigation does not count. Once a later one
  // is seen, the flag stays true.
  page.on('request', request => {
    isNewPage ||= request.isNavigationRequest();
  });
  // The script is refused until the page itself is requested anew, so repeating the import alone
  // cannot succeed; "Try Again" has to reload the page.
  await page.route('**/AboutScreen-*.js', route => (isNewPage ? route.continue() : route.abort()));
  await goTo(page, '/info-about');
  await button(page, 'Try Again').click();
  await expect(heading(page, 'About the app')).toBeVisible();
});
