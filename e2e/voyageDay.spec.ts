/*
 * Follows guests through a day of the voyage: the planner, the two separate lists that replace it
 * when its flag is off, and a mother's view of her family's plans. Every test starts on day 4 at
 * 10:20 aboard, and some then move the clock or the place. Tests change the simulated world, act
 * on the page, and compare the page with the world's schedule. Changes to flags, events or
 * bookings come before the sign-in or load that is to show them.
 */
import type { Simulator } from '../simulator/server/simulator';
import { createFlags } from '../simulator/world/flags';
import { expect, test } from './fixtures';
import { button, goTo, HOME, setClock, withoutNewCode } from './steps';

// The ship's days and hours must not move with the phone's zone.
test.use({ timezoneId: 'Pacific/Honolulu' });

test.beforeEach(({ simulator }) => {
  setClock(simulator, 4, '10:20');
  simulator.world.place = 'aboard';
});

/**
 * Reads the titles from the world's schedule, for all guests together, so that a removal is proved
 * on the server and not just on the page.
 */
const planOnServer = ({ world }: Simulator) => world.schedule.map(({ data }) => data.title);

test.describe('the planner', () => {
  test('an event is added, read without a network, and removed', async ({ app, page, simulator }) => {
    await app.openSignedIn('/events');
    await button(page, 'Add Team Trivia to my itinerary').click();
    await expect(button(page, 'view Team Trivia options')).toBeVisible();
    await page.getByRole('tab', { name: 'My Itinerary' }).click();

    // The restart drops what the page holds in memory, so the itinerary below can come only from
    // what the phone has stored.
    simulator.world.place = 'offline';
    await app.restart();
    await expect(page.getByRole('heading', { name: 'San Juan' })).toBeVisible();
    await expect(page.getByRole('listitem').filter({ hasText: 'Team Trivia' })).toContainText('1:00 PM');

    simulator.world.place = 'aboard';
    await app.restart();
    await button(page, 'view Team Trivia options').click();
    await button(page, 'Remove from itinerary').click();
    await button(page, 'Remove from My Itinerary').click();
    await app.open('/');
    await expect.poll(() => planOnServer(simulator)).not.toContain('Team Trivia');
  });

  test('ashore an add waits for the ship, which confirms one event and declines another', async ({
    app,
    page,
    simulator,
  }) => {
    simulator.world.place = 'ashore';
    // With an endless delay the ship never decides, so the add stays pending and the event offers
    // only its information. Setting the delay to 0 below lets the ship answer at once, which
    // confirms this event and declines the visit to the bridge.
    simulator.world.tickets.decideAfterMs = Number.POSITIVE_INFINITY;
    await app.openSignedIn('/events');
    await button(page, 'Add Team Trivia to my itinerary').click();
    await expect(button(page, 'Event Information')).toBeVisible();

    simulator.world.tickets.decideAfterMs = 0;
    await button(page, 'Add Visit to the Bridge to my itinerary').click();
    await expect(page.getByText('We ran into an issue')).toBeVisible();
    // The declined event must offer its add button again, while the confirmed one gets the options
    // of an itinerary entry.
    await expect(button(page, 'Add Visit to the Bridge to my itinerary')).toBeVisible();
    await expect(button(page, 'view Team Trivia options')).toBeVisible();
  });

  test('a failed first load says so, and an empty filter keeps its bar', async ({ app, page, simulator }) => {
    const { world, traffic } = simulator;
    // The events of the spa are taken out before the first load, so that the spa filter further
    // down has nothing to show.
    world.programme.events = world.programme.events.filter(({ inhouseCode }) => inhouseCode !== 'SPA');
    // A hundred failures outlast any repeats by the app itself, so the error stays until the list
    // of planned answers is emptied.
    traffic.planned.push({ path: '/events/v1.0.0/event', status: 500, times: 100 });
    await app.openSignedIn('/events');
    // The trial waits for the button without pressing it. The failures are cleared first, and the
    // real press then loads the programme.
    await button(page, 'Try Again').click({ trial: true });
    traffic.planned.length = 0;
    await button(page, 'Try Again').click();

    await button(page, 'filter: show all').click();
    await page.getByRole('radio', { name: 'dining' }).check();
    // Waiting for an event that passes the filter comes first. The absence of Team Trivia would
    // also hold on a list that has not been drawn yet.
    await expect(page.getByText('Afternoon Tea')).toBeAttached();
    await expect(page.getByText('Team Trivia')).not.toBeAttached();
    await page.getByRole('radio', { name: 'spa' }).check();
    await page.keyboard.press('Escape');
    await expect(page.getByText('There are no daily program activities')).toBeVisible();
    await expect(button(page, 'filter: spa')).toBeVisible();
  });

  test('of two ports on one date only the tapped one opens', async ({ app, page }) => {
    await app.openSignedIn('/itinerary');
    await button(page, 'Day 6').click();
    // The index counts from 0, so this is the second of the two ports.
    await button(page, 'View port info').nth(1).click();
    await expect(page.getByText('Salt pans and mangroves')).toBeVisible();
    await expect(page.getByText('A cable car climbs')).not.toBeAttached();
  });

  // The server writes the flight's time in English, as "3:05 PM".
  test.describe('on a Spanish phone', () => {
    test.use({ locale: 'es-ES' });

    test('before sailing a guest finds the flight of her land tour', async ({ app, page, simulator }) => {
      simulator.world.place = 'ashore';
      await app.openSignedIn('/events', 'dora@example.com');
      await expect(page.getByText('Come back closer to your cruise')).toBeVisible();
      await page.getByRole('tab', { name: 'My Itinerary' }).click();
      await app.restart();
      await button(page, 'Day 10').click();
      // The phone's language uses the 24-hour clock, so 3:05 PM must be read as a time and written
      // again as 15:05. Showing the server's text as it came would fail here.
      await expect(page.getByRole('listitem').filter({ hasText: 'Seattle to Denver' })).toContainText(
        '15:05',
      );
    });
  });

  test('a guest without a booking reads the programme, and is asked for the booking to add', async ({
    app,
    page,
  }) => {
    // The prompt that is put off with Later does not block reading. Adding an event is what leads
    // to the page for a missing booking.
    await app.openSignedIn('/events', 'carl@example.com');
    await button(page, 'Later').click();
    await button(page, 'Add Team Trivia to my itinerary').click();
    await button(page, 'Add').click();
    await expect(page).toHaveURL(/#\/account\/bookings\/missing$/);
  });
});

test.describe('the two lists', () => {
  // This runs after the outer hook, so the clock and the place are set already. The flag is
  // changed before the sign-in, so that the app starts with the two lists and not with the
  // planner.
  test.beforeEach(async ({ app, page, simulator }) => {
    simulator.world.flags = createFlags({ DAILY_PLANNER: false });
    await app.signIn();
    await expect(page).toHaveURL(HOME);
  });

  test('a dinner is refused for two, reserved for one, and cancelled', async ({ app, page, simulator }) => {
    const DINNER = 'Cocoa and Spice Supper';
    await app.open('/events');
    // Index 1 is the second date in the list, as options count from 0.
    await page.getByLabel('Select events date').selectOption({ index: 1 });
    const soldOut = page.getByRole('listitem').filter({ hasText: 'The Galley Table' });
    await expect(soldOut).toContainText('sold out');
    await expect(soldOut.getByRole('button', { name: /^add/ })).toHaveCount(0);

    await button(page, `add ${DINNER} to my itinerary`).click();
    // The first attempt is for both guests and must end in the form's error. Pressing Ben Lee then
    // takes him out, and the same button succeeds for one.
    await button(page, 'reserve').click();
    await expect(page.locator('#formerror')).toBeVisible();
    await button(page, 'Ben Lee').click();
    // Scripts fail to load during this step, so the confirmation has to come from code that the
    // page already has.
    await withoutNewCode(page, async () => {
      await button(page, 'reserve').click();
      await expect(page.getByRole('heading', { name: 'Reservation Confirmed' })).toBeVisible();
    });

    await app.open('/itinerary');
    await button(page, `remove ${DINNER} from my itinerary`).click();
    await button(page, `Remove ${DINNER} from Itinerary`).click();
    await expect.poll(() => planOnServer(simulator)).not.toContain(DINNER);
    // The port is awaited first, so that the dinner is missing from a list that is really drawn.
    await expect(page.getByText('Turtle Cove')).toBeVisible();
    await expect(page.getByText(DINNER)).not.toBeAttached();
    await expect(page).toHaveURL(/#\/itinerary$/);
  });

  test('a moved event is updated and a cancelled one removed', async ({ app, page }) => {
    const row = (title: string) => page.getByRole('listitem').filter({ hasText: title });
    await app.open('/itinerary');
    await button(page, 'go to view all items in my itinerary').click();
    // Two entries carry an alert at this point, hence the first one. After OK a single alert is
    // left, and the press below, which names no index, would fail if there were still two.
    await button(page, 'Event change alert').first().click();
    await button(page, 'OK').click();
    await expect(row('Strings before Dinner')).toContainText('7:00 PM');
    await button(page, 'Event change alert').click();
    await button(page, 'Remove from My Itinerary').click();
    await expect(row('Stargazing')).toHaveCount(0);
  });
});

test.describe('a mother', () => {
  test.use({ phone: 'iOS' });

  test('finds aboard what she has bought for her child, but not her husband’s table', async ({
    app,
    page,
    simulator,
  }) => {
    const { world } = simulator;
    const { gil, hope } = world.guests;
    const TOUR = 'Old Town Puppet Theatre';
    // The call is made for the date it returns, that of day 3 of the next voyage. The clock itself
    // is set anew before the sign-in.
    const date = setClock(simulator, 3, '09:00', 'next');
    const bookedUsers = [hope.userID];
    const tour = { idTourDprt: 7, name: TOUR, dateDprt: date, timeDprt: '13:00', bookedUsers };
    const table = { id: 'D7', name: 'Copper Grill', date, time: '19:30', passengers: [gil.userID] };
    // The tour belongs to the child alone and the table to the husband alone. Neither lists the
    // mother, so what she sees depends on the family rule and not on a booking of her own.
    world.schedule.push(
      { type: 'SHOREX', date, guests: bookedUsers, data: tour, boughtAhead: true },
      { type: 'DINING', date, guests: [gil.userID], data: table },
    );
    const activities = page.getByRole('main').getByRole('listitem');

    // Day 1 is the first day of the voyage, so day -20 lies 21 days before it.
    setClock(simulator, -20, '09:00', 'next');
    world.place = 'ashore';
    await app.openSignedIn('/itinerary', 'faye@example.com');
    await button(page, 'Day 3').click();
    await expect(activities).toContainText([TOUR, 'Sea Breeze Braids']);

    // The clock and the place change before the restart, so the app starts again as on day 3
    // aboard and reads the itinerary from the ship.
    setClock(simulator, 3, '09:00', 'next');
    world.place = 'aboard';
    await goTo(page, '/');
    await app.restart();
    await goTo(page, '/itinerary');
    await expect(activities).toContainText([TOUR, 'Sea Breeze Braids']);
    // The text check above accepts further entries between or after the expected ones. Only the
    // count of two shows that the husband's table is left out.
    await expect(activities).toHaveCount(2);
  });
});
