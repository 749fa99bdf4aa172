/** `npm test` runs this file for each fleet: every main screen must load the demo's data and pass axe. */
import type { Page } from '@playwright/test';
import { createFlags } from '../simulator/world/flags';
import { accessibilityProblems } from './accessibility';
import { expect, test } from './fixtures';
import { checkOutCart, payByCard } from './payment';
import { button, goTo, HOME, setClock, untilIdle } from './steps';

/**
 * Without FLEET_CODE in the environment the tests run as QEL. The code goes into the test titles,
 * and 'JEX' leaves out the '/chat' screen.
 */
const FLEET = process.env.FLEET_CODE ?? 'QEL';

/** Routes, each with a text that shows only once its data has loaded. */
type Screens = Record<string, string | RegExp>;

/**
 * Each entry becomes one test that visits its screens in the order written here, on one page. With
 * an email the tour starts signed in as that guest; without one it starts signed out, as the
 * sign-in screens need.
 */
const TOURS: Record<string, { email?: string; place: 'aboard' | 'ashore'; screens: Screens }> = {
  'the voyage': {
    email: 'ann@example.com',
    place: 'aboard',
    screens: {
      '/events': 'Paddle Tennis for Beginners',
      '/itinerary': 'Reserved for: 2 guests',
      '/deckplans': '★ ms Averyn',
      '/info-faqs': 'Before you go',
      '/': 'A day in San Juan',
    },
  },
  'dining and ordering': {
    email: 'ann@example.com',
    place: 'aboard',
    screens: {
      '/diningAndDrinks': 'Steak and seafood',
      '/dining/trattoriavelmo': 'Dinner Menu',
      '/hours': /5:30\sPM - 9:30\sPM/,
      '/atYourService': 'Pick up on Deck 11',
      '/content/main/venues/bowlinebean': 'Flat White',
      '/inRoomOrdering': 'Submit Order',
    },
  },
  'excursions, spa and messages': {
    email: 'ann@example.com',
    place: 'aboard',
    screens: {
      '/shorex': 'Tree Frog Ridge by Helicopter',
      '/shorex/24410': 'Top 2 Reasons To Book',
      '/shorex/24410/book': 'Total Price',
      '/spa': 'Massage Therapies',
      // This fleet has no chat.
      ...(FLEET !== 'JEX' && { '/chat': 'On my way!' }),
      '/inbox': 'A gift for you',
    },
  },
  'the account': {
    email: 'ann@example.com',
    place: 'aboard',
    screens: {
      '/account/profile': 'Mar 5, 1970',
      '/account/bookings': 'QX5205',
      '/account/statement': 'Wine Cellar',
      '/account/wallet': /Turtle Cove Sail and Snorkel.*Farewell Dinner/,
      '/account/keycard': '7042',
      '/account/boardingPass': 'Ann Lee',
    },
  },
  'check-in': {
    email: 'faye@example.com',
    place: 'ashore',
    screens: {
      '/checkin': 'There are 4 guests in your booking',
      '/checkin/select': 'Gil Arden',
      '/checkin/0/cruiseContract': 'Next: Guest Information',
      '/checkin/0/guestInformation': 'Address Line 1',
      '/checkin/0/travelDocument/passport': 'Confirm Document #',
      '/checkin/0/flightDetails': 'Before the Cruise',
      '/checkin/0/emergencyContact': 'Full Name of Emergency Contact',
      '/checkin/0/paymentMethod': 'Credit Card',
    },
  },
  'signing in': {
    place: 'ashore',
    screens: {
      '/login': 'Forgot Password',
      '/registration/step/0': 'Email',
      '/landing': 'Log in to your account',
    },
  },
};

// With reduced motion, axe measures no colour halfway through a fade.
test.use({ phone: 'Android', contextOptions: { reducedMotion: 'reduce' }, trace: 'off' });
// Four minutes, because one test may walk through eight screens, as the check-in does, and run axe
// on each of them. Playwright's default of 30 seconds is meant for a single short flow.
test.describe.configure({ timeout: 240_000 });

/**
 * Waits for the page to settle, so that axe measures the finished screen. Comparing with an empty
 * list prints the problems themselves when it fails, and the soft expectation lets the tour go on,
 * so that one run reports the problems of several screens.
 */
const expectAccessible = async (page: Page, screen: string) => {
  await untilIdle(page);
  expect.soft(await accessibilityProblems(page), screen).toEqual([]);
};

for (const [name, { email, place, screens }] of Object.entries(TOURS)) {
  test(`${FLEET}: the main screens of ${name}`, async ({ app, page, simulator }) => {
    // Place and clock are set before the app opens, so that its very first requests already meet
    // them.
    simulator.world.place = place;
    setClock(simulator, 4, '10:20');
    await (email ? app.openSignedIn('/', email) : app.open());
    for (const [route, text] of Object.entries(screens)) {
      // Changes only the hash, so the document is not loaded again and the app carries its state
      // from one screen to the next, as it does for a guest who moves around.
      await page.evaluate(`location.hash = '${route}'`);
      // The check-in is a dialog that covers the page.
      await expect(page.getByRole('main').or(page.getByRole('dialog')).last(), route).toContainText(text);
      // Reached only when the text has appeared: that expectation is not soft, so a screen that
      // fails to load ends the tour here and is not measured half empty.
      await expectAccessible(page, route);
    }
  });
}

test(`${FLEET}: a phone held sideways leaves room for what the screen is about`, async ({
  app,
  page,
  simulator,
}) => {
  simulator.world.place = 'aboard';
  setClock(simulator, 4, '10:20');
  await app.openSignedIn('/');
  // Turned only after signing in, so the narrow height of 360 pixels applies to the screens under
  // test and not to the login.
  await page.setViewportSize({ width: 640, height: 360 });
  for (const route of ['/events', '/itinerary', '/hours', '/shorex']) {
    await goTo(page, route);
    await untilIdle(page);
    const room = await page.getByRole('main').boundingBox();
    // Of the 360 pixels, headers and bars may take up to 249, and the main part has to keep more
    // than 110. The expectation is soft, so the remaining routes are still measured after one is
    // too tight.
    expect.soft(room?.height, route).toBeGreaterThan(110);
  }
  await goTo(page, '/account/wallet');
  await page.getByRole('link', { name: /Turtle Cove/ }).click();
  // The whole page scrolls, and not a strip within the ticket.
  const ticket = page.getByRole('article').first();
  // A box higher than the 360 pixels of the viewport cannot be a strip that scrolls within it. It
  // is polled, because a bounding box is a single measurement and the ticket may still be growing.
  await expect.poll(async () => (await ticket.boundingBox())?.height).toBeGreaterThan(360);
});

test(`${FLEET}: the second home and the map`, async ({ app, page, simulator }) => {
  simulator.world.place = 'aboard';
  // Has to be in place before the sign-in, since the greeting of this home is the first thing
  // expected afterwards.
  simulator.world.flags = createFlags({ HOME_PAGE_V2: true });
  setClock(simulator, 4, '10:20');
  await app.signIn();
  await expect(page.getByRole('heading', { name: 'Good Morning, Ann' })).toBeVisible();
  await expect(page.getByRole('link', { name: 'A day in San Juan' })).toBeVisible();
  await expectAccessible(page, 'the second home');

  await goTo(page, '/map');
  await expect(button(page, /ms Averyn$/)).toBeVisible();
  await expectAccessible(page, 'the map');
});

test(`${FLEET}: the screens of a purchase before sailing`, async ({ app, page }) => {
  // No place or clock is set here: the purchase runs in the world as the simulator sets it up,
  // where Dora still counts the days.
  await app.signIn('dora@example.com');
  await expect(page).toHaveURL(HOME);
  await expect(page.getByRole('main')).toContainText(/days/i);
  await expectAccessible(page, 'the countdown');

  await goTo(page, '/shorex/32410/book');
  await button(page, 'Add to Cart').click();
  await expect(page.getByRole('dialog', { name: 'Added to your Cart' })).toContainText('You might enjoy');
  await expectAccessible(page, 'the suggestions');
  // Closes the suggestions, which would otherwise lie over the cart button.
  await page.keyboard.press('Escape');

  // The digit in the pattern demands that the button shows a count, and the anchor keeps 'Add to
  // Cart' from matching.
  await button(page, /^Cart \d/).click();
  await expect(page.getByRole('dialog', { name: 'My Cart' })).toContainText('Prospector Row Walking Tour');
  await expectAccessible(page, 'the cart');

  await checkOutCart(page);
  // An editable card field shows that the payment form is ready, so axe does not measure it while
  // it loads.
  await expect(page.getByLabel('Card number')).toBeEditable();
  await expectAccessible(page, 'the payment');

  await payByCard(page);
  await expect(page.getByRole('heading', { name: 'Booking Confirmed!' })).toBeVisible();
  await expectAccessible(page, 'the confirmation');
});
