/*
 * Follows shore excursions from the catalog through booking, payment and cancellation, with some
 * neighbouring offers and crew screens. Departure ids tie the parts together: they form the
 * routes, are the values of the departure select, and find the guests in the simulator's schedule.
 * Aboard, a booking is confirmed directly; ashore it waits for a ticket, so those tests control
 * the page's clock. Changes to places left or ticket timing are made between steps, and their
 * order decides which answer the app gets.
 */
import type { Page } from '@playwright/test';
import type { Simulator } from '../simulator/server/simulator';
import { createFlags } from '../simulator/world/flags';
import { expect, test } from './fixtures';
import { checkOutCart, payByCard } from './payment';
import { button, confirmBooking, HOME, setClock, withoutNewCode } from './steps';

const DORA = 'dora@example.com';
/** Tomorrow's walking tour leaves at 9:00, 11:30 and 14:00. Only the last fits beside Ann's snorkelling. */
const WALK = { early: 24010, late: 24410 };
/**
 * One id serves as route and as key to the departure in the simulated world. Its form asks for a
 * guest's weight, which makes it fit to show that typed values are kept.
 */
const ZIP_LINE = 25030;
/** The walking tour on the third day of Dora's voyage, at 11:30 and at 16:30. */
const DORAS_WALK = { early: 32010, late: 32410 };

/**
 * Names match by substring, so "Ann Lee" also finds "Ann Lee (Overlapping Excursion)". The same
 * locator therefore works whether or not the chosen departure clashes.
 */
const guest = (page: Page, name: string) => page.getByRole('checkbox', { name });

/**
 * Returns the ids of the guests on a departure, or an empty list when nobody is booked. Entries
 * are flattened without removing duplicates, so a guest booked twice would appear twice.
 */
const holders = ({ world }: Simulator, id: number) =>
  world.schedule.filter(({ data }) => data.idTourDprt === id).flatMap(({ guests }) => guests);

test('aboard, the departure and the guests on the screen are the ones booked', async ({
  app,
  page,
  simulator,
}) => {
  simulator.world.place = 'aboard';
  await app.openSignedIn('/shorex');
  await page.getByLabel('Select date').selectOption({ index: 1 });
  const card = page.getByRole('article', { name: 'Old Rum Wharf Walking Tour' });
  await expect(card).toContainText('$54.00 / Adult');
  await card.getByText('Old Rum Wharf Walking Tour').click();
  await expect(page.getByText('Top 2 Reasons To Book')).toBeVisible();
  await expect(page.getByRole('main')).toContainText('Original $60.00 $54.00 / Adult');
  await button(page, /^Book Now/).click();

  // The departure chosen at first clashes with Ann's snorkelling. The one at 14:00 frees her
  // checkbox.
  await expect(guest(page, 'Ann Lee (Overlapping Excursion)')).toBeDisabled();
  await page.getByLabel('Departure Times').selectOption(String(WALK.late));
  await guest(page, 'Ann Lee').check();
  await page.getByLabel('Departure Times').focus();
  await page.getByLabel('Departure Times').selectOption(String(WALK.early));
  // Going back to the early departure has to drop Ann, or the form would book her for two tours at
  // once.
  await expect(guest(page, 'Ann Lee')).not.toBeChecked();
  await confirmBooking(page);
  await expect(page.getByText('You must select at least one guest')).toBeVisible();
  await page.getByLabel('Departure Times').selectOption(String(WALK.late));
  // Nobody ticks Ann again: returning to the late departure restores her earlier choice, and
  // $54.00 is the price for one adult.
  await expect(page.getByText('Total Price: $54.00')).toBeVisible();
  await withoutNewCode(page, async () => {
    await confirmBooking(page);
    await expect(page.getByRole('heading', { name: 'Booking Confirmed!' })).toBeVisible();
  });
  await button(page, 'view details').press('Enter');
  await expect(page.getByText('Time: 2:00 PM')).toBeVisible();
  // This compares the stored departure with the one on the screen: 14:00 there, "2:00 PM" here,
  // and Ann as its single guest.
  expect(holders(simulator, WALK.late)).toEqual(['1001']);
  await page.getByRole('link', { name: 'here' }).click();
  await expect(page.getByText('Old Rum Wharf Walking Tour')).toBeVisible();
  await page.getByRole('tab', { name: 'Statement' }).click();
  await expect(page.getByRole('row', { name: /Old Rum Wharf Walking Tour/ })).toContainText('54.00');
});

test('under home V2 the detail screen fills the room below a header of 44 pixels', async ({
  app,
  page,
  simulator,
}) => {
  simulator.world.place = 'aboard';
  simulator.world.flags = createFlags({ HOME_PAGE_V2: true });
  await app.openSignedIn(`/shorex/${WALK.late}`);
  // A ratio of 1 demands that the whole button is visible without scrolling.
  await expect(button(page, /^Book Now/)).toBeInViewport({ ratio: 1 });
  // Measures where the main area starts and how much of its content does not fit. An overflow of 0
  // means there is nothing to scroll. It is polled because the layout may still be settling.
  const room = () =>
    page.getByRole('main').evaluate(main => ({
      top: main.getBoundingClientRect().top,
      overflow: main.scrollHeight - main.clientHeight,
    }));
  await expect.poll(room).toEqual({ top: 44, overflow: 0 });
});

test('a guest who signs in on the way comes back to the form, and a refusal keeps it', async ({
  app,
  page,
  simulator,
}) => {
  simulator.world.place = 'aboard';
  await app.open(`/shorex/${ZIP_LINE}`);
  await button(page, /^Book Now/).click();
  await button(page, 'Yes').click();
  await button(page, 'Log in to your account').click();
  await app.fillInLogin();

  // The checkbox exists on the booking form, so reaching it shows that the login led back there.
  // With Ben left out, a single weight field remains.
  await guest(page, 'Ben Lee').uncheck();
  await page.getByLabel('Weight').fill('140');
  const departure = simulator.world.excursions.departures.find(({ id }) => id === ZIP_LINE);
  // The places run out after the form has loaded, so the refusal comes with the booking itself.
  // Were the departure not found, the change would go to a throwaway object and the expected
  // message would not appear.
  Object.assign(departure ?? {}, { placesLeft: 0 });
  await confirmBooking(page);
  await expect(page.getByText('There are no spaces left')).toBeVisible();
  await expect(page.getByLabel('Weight')).toHaveValue('140');

  // Without a finished booking there is nothing to confirm, so this address leads to the catalog.
  await app.open(`/shorex/${ZIP_LINE}/confirm`);
  await expect(page).toHaveURL(/#\/shorex$/);
});

test('ashore, a booking is pending until the ship has confirmed its ticket', async ({
  app,
  page,
  simulator,
}) => {
  // The clock has to be replaced before the app starts its timers, or the later jump would not
  // move them.
  await page.clock.install();
  await app.signIn();
  await expect(page).toHaveURL(HOME);
  // A single failure: the form shows "Try Again", and the second request succeeds.
  simulator.traffic.planned.push({ path: '/departure/', times: 1, status: 500 });
  await app.open(`/shorex/${WALK.late}/book`);
  await button(page, 'Try Again').click();
  await confirmBooking(page);
  await expect(page.getByRole('heading', { name: 'Excursion Pending' })).toBeVisible();

  // The ticket may be decided only after the pending screen has been seen. The jump of 31 seconds
  // then makes the app's next look at the ticket due without a real wait.
  simulator.world.tickets.decideAfterMs = 0;
  await page.clock.fastForward(31_000);
  await expect(page.getByRole('heading', { name: 'Booking Confirmed!' })).toBeVisible();
  expect(holders(simulator, WALK.late)).toEqual(['1001', '1002']);
});

test.describe('on a phone', () => {
  test.use({ phone: 'iOS' });

  test('the catalog stays as it is while the phone checks its network', async ({ app, page }) => {
    await app.openSignedIn('/shorex', DORA);
    const offers = page.getByRole('main').getByText('Book Now');
    await expect(offers).toHaveCount(14);

    // The handler neither answers nor aborts, so the network check hangs and the app stays in the
    // `PENDING` state for as long as the test needs.
    await page.route('**/myip', () => {});
    await page.evaluate("simulatedPhone.connect('wifi')");
    await expect.poll(app.network).toBe('PENDING');
    // An assertion that retries would pass once the check is over.
    expect(await offers.count()).toBe(14);
  });

  test('a declined ticket leads to the catalog, and its notification gives the reason', async ({
    app,
    page,
    simulator,
  }) => {
    await page.clock.install();
    await app.openSignedIn(`/shorex/${WALK.late}/book`);
    await confirmBooking(page);
    await expect(page.getByRole('heading', { name: 'Excursion Pending' })).toBeVisible();

    const departure = simulator.world.excursions.departures.find(({ id }) => id === WALK.late);
    // The booking has already been accepted as a ticket at this point. Taking away the places
    // before the decision makes the ship decline it.
    Object.assign(departure ?? {}, { placesLeft: 0 });
    simulator.world.tickets.decideAfterMs = 0;
    await page.clock.fastForward(31_000);
    await expect(page).toHaveURL(/#\/shorex$/);
    // By now the guest is on the catalog, so the reason has to reach him through the phone's
    // notification.
    await expect
      .poll(() => page.evaluate('JSON.stringify(simulatedPhone.shownNotifications())'))
      .toContain('There are no spaces left');
    expect(holders(simulator, WALK.late)).toEqual([]);
  });
});

test('Dora pays by card and cancels for Emil alone', async ({ app, page, simulator }) => {
  simulator.world.flags = createFlags({ PROMOTIONS: false, DAILY_PLANNER: false });
  await app.openSignedIn(`/shorex/${DORAS_WALK.early}/book`, DORA);
  await button(page, 'Confirm Booking').click();
  await expect(page.getByLabel('Card number')).toBeVisible();
  await withoutNewCode(page, async () => {
    await payByCard(page);
    await expect(page.getByRole('heading', { name: 'Booking Confirmed!' })).toBeVisible();
  });

  await app.open('/itinerary');
  await page.getByLabel('Select events date').selectOption({ index: 2 });
  await button(page, /^remove Prospector Row Walking Tour/).click();
  await button(page, 'Yes, Cancel').click();
  // Guests still ticked are the ones cancelled, so taking out Dora leaves Emil.
  await guest(page, 'Dora Meyer').uncheck();
  await withoutNewCode(page, async () => {
    await button(page, 'Confirm Cancellation').click();
    await expect(page.getByRole('main').getByText('Refund Complete')).toBeVisible();
  });
  // 120 was paid for two guests at 60 each, and 60 is refunded for one. Together with the holders
  // below, this shows that money and places agree.
  expect(simulator.world.shop.payments.map(({ amount }) => amount)).toEqual([120, -60]);

  await page.goBack();
  await expect(page.getByRole('main')).toContainText('Prospector Row Walking Tour');
  await expect(page.getByRole('main')).not.toContainText('Emil');
  expect(holders(simulator, DORAS_WALK.early)).toEqual(['1003']);
});

test('in the last 72 hours the cart gets the chosen departure, and the credit pays', async ({
  app,
  page,
  simulator,
}) => {
  const { world } = simulator;
  world.flags = createFlags({ SHOREX_72_HOURS: true });
  // The clock is set before the app opens, so that the form is loaded within the last 72 hours
  // already.
  setClock(simulator, 0, '12:00', 'next');
  await app.openSignedIn(`/shorex/${DORAS_WALK.early}/book`, DORA);
  await button(page, 'Learn more about Promotional Credit').click();
  await expect(page.getByText('$100.00 Available')).toBeVisible();
  await page.keyboard.press('Escape');
  await page.getByLabel('Departure Times').selectOption(String(DORAS_WALK.late));
  await guest(page, 'Emil Meyer').uncheck();
  await button(page, 'Add to Cart').click();
  await expect(page).toHaveURL(/#\/shorex$/);
  // Both ids in the cart must follow the departure chosen last, not the one in the route. The
  // array has to match in length, so an item for Emil, who was unticked, would fail the test.
  expect(world.shop.carts.get('QX5318')).toMatchObject([
    { type: 'EXCURSION_CUTOFF', blockId: DORAS_WALK.late, idTourDprt: DORAS_WALK.late, fidelioId: '1003' },
  ]);

  await app.restart();
  await button(page, /^Cart \d/).click();
  // No card is entered after this: the credit of $100.00 covers the excursion, and checkout goes
  // straight to the confirmation.
  await checkOutCart(page);
  await expect(page.getByRole('heading', { name: 'Booking Confirmed!' })).toBeVisible();
  expect(holders(simulator, DORAS_WALK.late)).toEqual(['1003']);
});

test('a guest whom the ship cannot match is asked for his booking', async ({ app, page, simulator }) => {
  simulator.world.place = 'aboard';
  await app.openSignedIn(`/shorex/${WALK.late}/book`, 'carl@example.com');
  await expect(page.getByText('Please add your booking ID to your account.')).toBeVisible();
});

test('the inbox opens a gift offer', async ({ app, page, simulator }) => {
  simulator.world.place = 'aboard';
  simulator.world.flags = createFlags({ INBOX: true });
  // An id that matches no offer leads to the inbox, from which the real one is opened.
  await app.openSignedIn('/positivesurprises/unknown');
  await expect(page).toHaveURL(/#\/inbox/);
  await page.getByText('A gift for you').click();
  await expect(page.getByText('for Ann Lee')).toBeVisible();
});

test("the crew's list leads to a tour's details", async ({ app, page, simulator }) => {
  simulator.world.place = 'aboard';
  await app.signIn('crew@example.com');
  await expect(page).toHaveURL(/#\/crew/);
  await app.open('/crew/shorex');
  await expect(page.getByText('(4 Waitlisted)').first()).toBeVisible();
  await button(page, /^Details: Firefly Lagoon Sail and Snorkel/).click();
  await expect(page).toHaveURL(/#\/shorex\/23000$/);
});

test.describe('the card offer', () => {
  test.use({ phone: 'iOS' });

  test('goes from the app through the browser to the issuer, and stores no session', async ({
    app,
    page,
    simulator,
    browser,
    address,
  }) => {
    simulator.world.place = 'aboard';
    await app.openSignedIn('/barclays-card/spa');
    // The address is read instead of clicked, because it has to be opened in another browser
    // context than the app's.
    const opened = await page.locator('a[href*="/barclays-card/redirect"]').getAttribute('href');
    const { hash } = new URL(opened ?? '');
    // Eighteen characters of the session key suffice to find it in the storage even if it were
    // stored in part.
    const [secret = ''] = [...simulator.world.cardSessions.keys()].map(session => session.slice(0, 18));

    // A page made by `browser.newPage` has its own context, so it shares neither cookies nor
    // storage with the signed-in app. What it knows must come from the link.
    const outside = await browser.newPage();
    // The same link with another `offer` has to end on the error page and not lead to that path.
    await outside.goto(address + hash.replace(/offer=.*/, 'offer=/evil.example'));
    await expect(outside.getByText('Something went wrong on our end')).toBeVisible();
    simulator.traffic.planned.push({ path: '/postin/session', times: 1, status: 500 });
    await outside.goto(address + hash);
    await button(outside, 'Try Again').click();
    await expect(outside.getByRole('heading', { name: 'Apply for your card, Ann Lee' })).toBeVisible();

    const stored = JSON.stringify(await outside.context().storageState());
    // The first check proves that the app had written its state; the second would pass trivially
    // on empty storage.
    expect(stored).toContain('persist:root');
    expect(stored).not.toContain(secret);
    await outside.close();
  });
});
