import { expect, test } from './fixtures';
import { goTo } from './steps';

const FLEET = process.env.FLEET_CODE ?? 'QEL';

/** Each main screen, with a text that shows only once its data has loaded. */
const SCREENS: Record<string, string | RegExp> = {
  '/events': 'Paddle Tennis for Beginners',
  '/itinerary': 'Reserved for: 2 guests',
  '/diningAndDrinks': 'Steak and seafood',
  '/hours': /5:30\sPM - 9:30\sPM/,
  '/atYourService': 'Pick up on Deck 11',
  '/inRoomOrdering': 'Submit Order',
  '/shorex': 'Tree Frog Ridge by Helicopter',
  '/spa': 'Massage Therapies',
  '/deckplans': '★ ms Averyn',
  // This fleet has no chat.
  ...(FLEET !== 'JEX' && { '/chat': 'On my way!' }),
  '/inbox': 'A gift for you',
  '/info-faqs': 'Before you go',
  '/account/profile': 'Mar 5, 1970',
  '/account/bookings': 'QX5205',
  '/account/statement': 'Wine Cellar',
  '/account/wallet': 'Turtle Cove Sail and Snorkel',
  '/': 'A day in San Juan',
};

test.use({ phone: 'Android' });

// `npm test` runs this file for each fleet.
test(`${FLEET}: a signed-in guest opens each main screen`, async ({ app, page, simulator: { world } }) => {
  world.place = 'aboard';
  world.clock.set(`${world.voyages.current.firstDay.plus({ days: 3 }).toISODate()}T10:20`);
  await app.signIn();
  await expect(page).toHaveURL(/#\/$/);
  for (const [route, text] of Object.entries(SCREENS)) {
    await goTo(page, route);
    await expect(page.getByRole('main'), route).toContainText(text);
  }
});
