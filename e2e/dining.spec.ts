/*
 * Drives the dining screens as a guest, then reads the simulator's schedule and payments to see
 * what was really booked, so a wrong or doubled request fails even when the screen looks right.
 * Place, flags, clock and planned network failures are mostly set before sign-in. The simulated
 * world is live state, though, and some tests change it halfway, to go ashore or to end a failure.
 */
import type { Simulator } from '../simulator/server/simulator';
import { isoDate } from '../simulator/world/clock';
import { createFlags, type FlagChoices } from '../simulator/world/flags';
import { fingerOver } from './finger';
import { expect, test } from './fixtures';
import { checkOutCart, payByCard } from './payment';
import { button, goTo, openForm, openRestaurant, setClock, withoutNewCode } from './steps';

// A sitting at 18:30 has to stay at 18:30 on a phone that is far from the ship.
test.use({ timezoneId: 'Asia/Tokyo' });

/** Puts Ann aboard in the afternoon of her fifth day, and returns that date. */
const goAboard = (simulator: Simulator, flags: FlagChoices = {}) => {
  simulator.world.place = 'aboard';
  simulator.world.flags = createFlags(flags);
  return setClock(simulator, 5, '14:00');
};

/**
 * Gives one line per table that the guest holds at the restaurant, such as the date followed by
 * "18:30 for 2". The date comes first so that lines can be compared as strings: a table on the
 * same day is longer than the bare date and therefore counts as `>= date`, while one on an earlier
 * day does not. User 1001 is Ann.
 */
const tablesAt = ({ world }: Simulator, restaurantKey: string, userID = '1001') =>
  world.schedule
    .filter(({ data, guests }) => data.restaurantKey === restaurantKey && guests.includes(userID))
    .map(({ date, data }) => `${date} ${data.time} for ${data.totalGuests}`);

// Requests carry plain digits whatever the phone's language, and the guest reads times in that language.
for (const [locale, time] of [
  ['en-US', '6:30 PM'],
  ['ar-EG-u-nu-arab', '٦:٣٠ م'],
] as const) {
  test.describe(`on a phone set to ${locale}`, () => {
    test.use({ locale });
    // Formatted times may have a narrow no-break space before the day period, which `\s` matches
    // and a plain space does not.
    const shownTime = time.replace(' ', '\\s');

    // Two flags with two values each give four tests per locale, eight in all.
    for (const DINING_UI_UPDATE of [false, true]) {
      for (const X_DINING of [false, true]) {
        test(`Ann reads the menu and reserves (day picker: ${DINING_UI_UPDATE}, extra dining: ${X_DINING})`, async ({
          app,
          page,
          simulator,
        }) => {
          const date = goAboard(simulator, {
            DINING_UI_UPDATE,
            X_DINING,
            DINING_PURCHASE_PRECRUISE: DINING_UI_UPDATE,
          });
          await app.signIn();
          await openRestaurant(page, 'Trattoria Velmo');
          // The wait is on the context rather than the page, so it also sees a request made by a
          // newly opened tab. It starts before the click in order not to miss it.
          const menu = page.context().waitForEvent('request', request => request.url().includes('.pdf'));
          await button(page, 'Dinner Menu').click();
          expect((await menu).url()).toContain('trattoria-velmo-dinner.pdf?download=inline');

          await button(page, 'Reserve Now: Trattoria Velmo').click();
          // The day picker offers times as buttons in the guest's language, while the older form
          // has a select. Index 1 has to be the 18:30 sitting there, since both ways must end in
          // the same table.
          if (DINING_UI_UPDATE) await button(page, time).click();
          else await page.getByLabel('Select available time').selectOption({ index: 1 });
          // The double click stands for an impatient guest. The schedule below must still hold a
          // single table for that day.
          await button(page, 'Confirm Reservation').dblclick();

          await expect(page.getByRole('heading', { name: 'Your booking has been confirmed!' })).toBeVisible();
          await expect(page.getByRole('main')).toContainText(
            new RegExp(`Time: ${shownTime}.*Price: \\$59To cancel`),
          );
          // The filter drops tables from earlier days of the voyage. The time is compared as 18:30
          // for both locales, because the schedule holds what was sent and not what was displayed.
          expect(tablesAt(simulator, 'trattoriavelmo').filter(table => table >= date)).toEqual([
            `${date} 18:30 for 2`,
          ]);
          await app.open('/itinerary');
          await button(page, 'Select events date').click();
          await button(page, 'Select & close').click();
          await expect(page.getByRole('listitem').filter({ hasText: 'Trattoria Velmo' })).toContainText(
            new RegExp(shownTime),
          );
        });
      }
    }
  });
}

test.describe('on a phone whose "Confirm Reservation" lies where "Reserve Now" was', () => {
  // The size matters: it puts the two buttons at the same spot, so a finger that stays put hits
  // the second one after the form opens. A change to the layout may call for another height.
  test.use({ viewport: { width: 390, height: 763 } });

  test('a second tap books no table before the guest has read the form', async ({ app, page, simulator }) => {
    const date = goAboard(simulator);
    await app.signIn();
    await openRestaurant(page, 'Copper Grill');
    const { tap } = await fingerOver(button(page, 'Reserve Now: Copper Grill'));
    await tap();
    // Waiting for the enabled button matters, because a tap on a disabled one would book nothing
    // for a trivial reason.
    await expect(button(page, 'Confirm Reservation')).toBeEnabled();
    await tap(800);
    await page.getByLabel('Select available time').selectOption({ index: 1 });
    await tap(2000);
    await expect(page.getByRole('heading', { name: 'Your booking has been confirmed!' })).toBeVisible();
    // The time was changed to 18:00 between the two later taps. A booking made by the earlier of
    // them would appear here with the time that was selected before, or as a second table.
    expect(tablesAt(simulator, 'coppergrill').filter(table => table >= date)).toEqual([
      `${date} 18:00 for 2`,
    ]);
  });
});

test('after a lost answer the choices stay, and a second try books no second table', async ({
  app,
  page,
  simulator,
}) => {
  const date = goAboard(simulator);
  // With `lose` the simulator carries out the request but the app gets no answer. It applies once,
  // so the second try is answered normally.
  simulator.traffic.planned.push({ path: '/reservation', method: 'POST', times: 1, lose: true });
  await app.signIn();
  await openForm(page, 'Ginger Heron');
  await page.getByRole('checkbox', { name: 'Mr. Ben Lee' }).uncheck();
  await page.getByLabel('Select available time').selectOption({ index: 3 });
  await button(page, 'Confirm Reservation').click();
  await expect(page.getByTestId('error')).toBeFocused();
  await button(page, 'Confirm Reservation').click();
  // The conflict is with the table from the first try, which shows that it was stored although the
  // guest saw an error.
  await expect(page.getByTestId('error')).toContainText('conflicts with another dining reservation');
  // "19:00 for 1" proves that both choices, the fourth time and the guest without Ben, outlived
  // the error.
  expect(tablesAt(simulator, 'gingerheron')).toEqual([`${date} 19:00 for 1`]);
});

test('ashore the table is requested, and the ship confirms its ticket', async ({ app, page, simulator }) => {
  const date = goAboard(simulator, { X_DINING: false });
  simulator.world.tickets.decideAfterMs = 0;
  await app.signIn();
  await openRestaurant(page, 'Copper Grill');
  // The restaurant is opened aboard first. The move ashore takes effect for the app with the
  // restart, and the poll waits until it has noticed, so that the booking goes the way of a
  // request.
  simulator.world.place = 'ashore';
  await app.restart();
  await expect.poll(app.network).toBe('CLOUD');
  await button(page, 'Reserve Now: Copper Grill').click();
  await button(page, 'Confirm Reservation').click();

  await expect(page.getByRole('heading', { name: 'Guests Requested' })).toBeVisible();
  await expect(page).toHaveTitle(/Has Been Requested/);
  // The ticket is decided apart from the request, so the table may arrive after the screen has
  // changed; hence the poll. `toContain` allows for other tables that Ann holds there.
  await expect.poll(() => tablesAt(simulator, 'coppergrill')).toContain(`${date} 17:30 for 2`);
  await app.open('/itinerary');
  await expect(page.getByText(/5:30\sPM/).first()).toBeVisible();
});

test.describe('before sailing', () => {
  // Cuts off the ten characters of the date and the space after it, which leaves "19:00 for 2".
  // These tests need not know the sailing date.
  const doras = (simulator: Simulator, key: string) =>
    tablesAt(simulator, key, '1003').map(table => table.slice(11));
  const payments = ({ world }: Simulator) => world.shop.payments.map(({ amount }) => amount);

  test('Dora spends her dining credit in the cart', async ({ app, page, simulator }) => {
    simulator.world.flags = createFlags({ PROMOTIONS: true });
    await app.signIn('dora@example.com');
    await openForm(page, 'Copper Grill');
    await button(page, 'Increase').click();
    await page.getByRole('checkbox', { name: /use their credit/ }).check();
    await button(page, '7:00 PM').click();
    await expect(page.getByText('Price: $39.00').last()).toBeVisible();
    await button(page, 'Add to Cart').click();
    await expect(page).toHaveURL(/#\/diningAndDrinks/);
    // The cart has to survive a restart of the app before it is paid.
    await app.restart();
    await page.getByRole('button', { name: /^Cart \d/ }).click();
    await checkOutCart(page);
    await payByCard(page);
    await expect.poll(() => doras(simulator, 'coppergrill')).toEqual(['19:00 for 2']);
    // One payment of 39, the price shown after the credit, and not the full price.
    expect(payments(simulator)).toEqual([39]);
  });

  test('Dora pays a table by card', async ({ app, page, simulator }) => {
    simulator.world.flags = createFlags({ PROMOTIONS: false });
    await app.signIn('dora@example.com');
    await openForm(page, 'Trattoria Velmo');
    await button(page, 'Increase').click();
    await button(page, 'Continue').click();
    await payByCard(page);
    await expect(page).toHaveURL(/#\/purchase\/confirm/);
    expect(doras(simulator, 'trattoriavelmo')).toEqual(['17:30 for 2']);
    expect(payments(simulator)).toEqual([59]);
  });

  test('an à-la-carte table needs no card, and is not sent again after a lost answer', async ({
    app,
    page,
    simulator,
  }) => {
    simulator.world.flags = createFlags({ PROMOTIONS: false });
    await app.signIn('dora@example.com');
    await openForm(page, 'Ginger Heron');
    await withoutNewCode(page, async () => {
      await button(page, 'Continue').click();
      await expect(page.getByRole('heading', { name: 'Booking Confirmed!' })).toBeVisible();
    });

    // Planned after the first booking has succeeded, so it hits the purchase of the second table
    // alone.
    simulator.traffic.planned.push({ path: '/purchase', method: 'POST', times: 1, lose: true });
    await openForm(page, 'Ginger Heron');
    await button(page, 'Day 2').click();
    await button(page, 'Continue').click();
    await expect(button(page, 'Go to My Itinerary')).toBeVisible();
    await expect(button(page, 'Continue')).toBeDisabled();
    // One table from each purchase: the second was booked although its answer was lost. That is
    // why "Continue" has to stay disabled, as another click could order it again.
    expect(doras(simulator, 'gingerheron')).toHaveLength(2);
  });
});

test('a guest without a cruise gets a second try at the catalog, sample menus and the ships', async ({
  app,
  page,
  simulator,
}) => {
  // The high count outlasts automatic retries, so the error stays until the list of planned
  // failures is emptied below.
  simulator.traffic.planned.push({ path: '/anchor/api/search', times: 999, status: 500 });
  await app.open('/dining');
  await expect(button(page, 'Try Again')).toBeVisible();
  simulator.traffic.planned.length = 0;
  await button(page, 'Try Again').click();

  await page.getByRole('link', { name: /Copper Grill/ }).click();
  await expect(page.getByRole('heading', { name: 'Ships Featuring Copper Grill' })).toBeVisible();
  await expect(page.getByRole('listitem').filter({ hasText: /^Averyn$/ })).toBeVisible();
  await expect(button(page, 'Sample dinner Menu')).toBeVisible();
  await expect(page.getByRole('button', { name: /Reserve Now/ })).toBeHidden();
});

test('Ann finds a wine, the hours of a lounge and the dress of an evening', async ({
  app,
  page,
  simulator,
}) => {
  goAboard(simulator);
  await app.openSignedIn('/dining/winelist');
  // Both filters together have to leave a single wine, because the click on the details link fails
  // when its locator matches several.
  for (const [filter, option] of [
    ['Category', 'White'],
    ['Country', 'Germany'],
  ]) {
    await page.getByRole('combobox', { name: filter }).click();
    await page.getByRole('option', { name: option }).click();
  }
  await page.getByRole('link', { name: /^View .* details$/ }).click();
  await expect(page.getByRole('row', { name: 'Region Mosel' })).toBeVisible();

  await app.open('/hours');
  // The date comes from the simulator's clock, not the computer's. Two days after the fifth day is
  // an evening with gala dress.
  await page
    .getByLabel('Select events date')
    .selectOption(isoDate(simulator.world.clock.now().plus({ days: 2 })));
  await expect(button(page, 'Gala Attire')).toBeVisible();
  const lounge = page.getByRole('listitem').filter({ hasText: 'Tidewater Fern' });
  await expect(lounge).toContainText(/11:00\sAM - Close/);
  await lounge.getByRole('link', { name: 'View Tidewater Fern Details' }).click();
  await expect(page.getByText('Deck 3, midship')).toBeVisible();
});

test('when pictures fail to load, a wine shows none, and the table form has the name of the restaurant', async ({
  app,
  page,
  simulator,
}) => {
  goAboard(simulator);
  simulator.traffic.planned.push({ path: '/files/', times: 999, status: 404 });
  await app.openSignedIn('/dining/winelist');
  const wine = page.getByRole('link', { name: /^View .* details$/ }).first();
  const bottle = page.getByAltText(/^A bottle of/).first();
  // The link is awaited first; on a list that is still empty, the check for a hidden picture would
  // pass at once.
  await expect(wine).toBeVisible();
  await expect(bottle).toBeHidden();
  await wine.click();
  await expect(page.getByRole('row', { name: /^Region/ })).toBeVisible();
  await expect(bottle).toBeHidden();
  await goTo(page, '/dining/gingerheron/reserve');
  await expect(page.getByRole('main').getByText('Ginger Heron')).toBeVisible();
});
