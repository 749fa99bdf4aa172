/*
 * Leaves each of seven screens open on a simulated iPhone, pauses the app, lets six minutes pass
 * on the page's clock and resumes it. Each round expects the screen to ask for its data again, yet
 * to keep the very text node the guest was looking at, in the same spot. SCREENS gives the route,
 * the text to watch and the pattern that the repeated request must match.
 */
import { createFlags } from '../simulator/world/flags';
import { expect, test } from './fixtures';
import { onPhone } from './phone';
import { goTo, untilIdle } from './steps';

test.use({ phone: 'iOS' });

/** A text on each screen, and the request that loads the screen again. */
const SCREENS = [
  ['/events', 'Knots for Landlubbers', /\/events\/v1/],
  ['/itinerary', 'Sailcloth Cinema', /\/schedule/],
  ['/diningAndDrinks', 'Tidewater Fern', /t=dininganddrinks/],
  ['/dining/trattoriavelmo', 'Dinner Menu', /t=location/],
  ['/content/main/lounges/tidewaterfern', 'Deck 3, midship', /t=lounges/],
  ['/content/main/venues/bowlinebean', 'Cappuccino', /orderToggles/],
  ['/spa', 'Dr. Osric Dravik', /t=spa/],
] as const;

test('what a guest looks at stays there while the phone is locked', async ({ app, page, simulator }) => {
  const { traffic, world } = simulator;
  const requests = () =>
    traffic.requests.map(({ path, query }) => `${path}?${new URLSearchParams(query)}`).join('\n');
  world.place = 'aboard';
  world.flags = createFlags({ DAILY_PLANNER: false });
  // Installed before the app opens, so that the timers the app starts are already under the test's
  // clock.
  await page.clock.install();
  await app.openSignedIn('/');

  for (const [route, text, reload] of SCREENS) {
    await goTo(page, route);
    const target = page.getByRole('main').getByText(text).first();
    // The first load covers the screen.
    await target.waitFor();
    await untilIdle(page);
    await target.scrollIntoViewIfNeeded();
    // The handle stays tied to this one node, whereas the locator would search again and accept a
    // replacement.
    const shown = await target.elementHandle();
    const place = await target.boundingBox();

    await onPhone(page, 'pause');
    await page.clock.fastForward('06:00');
    // Emptied while paused, or a request of the first load could match the pattern.
    traffic.requests.length = 0;
    await onPhone(page, 'resume');
    await expect.poll(requests, route).toMatch(reload);
    await untilIdle(page);
    // A screen that was covered meanwhile has rendered its texts anew.
    expect(await shown?.evaluate(element => element.isConnected), route).toBe(true);
    expect(await target.boundingBox(), route).toEqual(place);
  }
});
