/*
 * Checks the spa from the catalog to the paid appointment, signed out, ashore, on board and
 * offline. The tests plan failures in the simulator's traffic, walk through category, treatment,
 * day and slot with the step helpers, and compare the screen with the appointments and payments in
 * the simulator's world. Flags and places are set before the step that depends on them, because
 * the app learns of them by asking.
 */
import type { Simulator } from '../simulator/server/simulator';
import { isoDate } from '../simulator/world/clock';
import { createFlags } from '../simulator/world/flags';
import { expect, test } from './fixtures';
import { payByCard } from './payment';
import { onPhone } from './phone';
import { button, day, goTo, heading, slot } from './steps';

// West of Greenwich, a day that the server writes as midnight UTC is still the day before.
test.use({ timezoneId: 'America/New_York' });

/**
 * Gives one line per appointment whose first guest is 1003 or 1004, such as "Deep Sea Massage",
 * its date and "10:00 for 1003". An entry without guests matches neither.
 */
const dorasAppointments = ({ world }: Simulator) =>
  world.schedule
    .filter(({ type, guests }) => type === 'SPA' && ['1003', '1004'].includes(guests[0] ?? ''))
    .map(({ date, data, guests }) => `${data.name} ${date} ${data.serviceTime} for ${guests}`);

test('a guest who is signed out gets a second try at the catalog, and reads how to book', async ({
  app,
  page,
  simulator,
}) => {
  // With 999 failures planned, repeated requests by the app cannot succeed until the test empties
  // the queue.
  simulator.traffic.planned.push({ path: '/anchor/api/search', times: 999, status: 500 });
  await app.open('/spa');
  await expect(button(page, 'Try Again')).toBeVisible();
  simulator.traffic.planned.length = 0;
  await button(page, 'Try Again').click();

  await page.getByRole('link', { name: 'Hair Services' }).click();
  await expect(page.getByRole('link', { name: /^Full Hair Colour/ })).toContainText('Price: See details');
  // The whole text is compared, so a fixed price must come without the "From" of a treatment with
  // several prices. Name and price touch because text content adds no space between elements.
  await expect(page.getByRole('link', { name: /^Fringe Trim/ })).toHaveText('Fringe TrimPrice: $15.00');
  await button(page, 'Details: Full Hair Colour').click();
  await expect(page.getByRole('tabpanel')).toContainText('Priced on consultation');
  await page.getByRole('tab', { name: 'How To Book' }).click();
  await expect(page.getByRole('tabpanel')).toContainText('visit its desk');
  // Without a sign-in the treatment offers advice on booking, but no button for it.
  await expect(button(page, /^Book Now/)).toBeHidden();

  await app.open('/spa/drdravik/services/menu');
  await expect(page.getByRole('img', { name: 'Spa & Wellness with Dr. Osric Dravik' })).toBeVisible();
  // No such treatment exists. The screen must offer a way on instead of ending there.
  await app.open('/spa/hairservices/9999');
  await button(page, 'Browse the Spa').click();
  await page.getByRole('link', { name: 'Relaxation Areas' }).click();
  // A category without treatments is a valid answer, so it shows this sentence rather than a
  // second try.
  await expect(page.getByText('No treatments available at this time.')).toBeVisible();
});

test('a link whose catalog or treatments fail to load offers a second try', async ({
  app,
  page,
  simulator,
}) => {
  // This is the simulator's own array. Shortening it below takes effect there at once.
  const { planned } = simulator.traffic;
  const failing = (path: string) => ({ path, times: 999, status: 500 as const });
  // The order matters: the treatments stand first, so that cutting the queue to one entry later
  // leaves just them failing.
  planned.push(...['/spa/v1.0.0/treatments', '/spa/v1.0.0/categories', '/anchor/api/search'].map(failing));
  // The search for the feature flags fails too, so the sign-in cannot wait for them.
  await app.open('/login');
  await app.fillInLogin('dora@example.com');
  await goTo(page, '/spa/acupunctureservices');
  await expect(button(page, 'Try Again')).toBeVisible();

  // Now the categories load and the heading appears, but the treatments still fail, so the button
  // has to remain for them.
  planned.length = 1;
  await button(page, 'Try Again').click();
  await expect(heading(page, 'Acupuncture')).toBeVisible();
  await expect(button(page, 'Try Again')).toBeVisible();

  planned.length = 0;
  await button(page, 'Try Again').click();
  await expect(page.getByRole('link', { name: /^Sea Legs Acupuncture/ })).toBeVisible();
  // An empty category must be told apart from the failure that was shown before.
  await goTo(page, '/spa/relaxationareas');
  await expect(page.getByText('No treatments available at this time.')).toBeVisible();
});

test('Dora buys the slot that she chose, which is then gone and blocks overlapping times', async ({
  app,
  page,
  simulator,
}) => {
  simulator.world.flags = createFlags({ PROMOTIONS: false, DAILY_PLANNER: false });
  const dora = simulator.world.accounts.find(({ userName }) => userName === 'dora@example.com');
  // Changes the account in the simulator's world itself and keeps the rest of the address. This
  // must happen before the sign-in, so that the app receives the altered profile.
  Object.assign(dora ?? {}, { address: { ...dora?.address, state: 'Washington' } });
  await app.signIn('dora@example.com');
  await goTo(page, '/spa');
  await page.getByRole('link', { name: 'Massage Therapies' }).click();
  await page.getByRole('link', { name: 'Deep Sea Massage Price: From $119.00' }).click();
  await page.getByRole('tab', { name: 'Contract Terms' }).click();
  await expect(page.getByRole('tabpanel')).toContainText('18 or older');
  await button(page, 'Book Now: Deep Sea Massage: 50').click();

  // Another day or week forgets the time.
  await slot(page, '2:00 pm').click();
  await button(page, 'Select next week').click();
  // The selection moves along into the new week, where day 8 is chosen without a click.
  await expect(day(page, 8)).toHaveAccessibleName(/2 treatments available, current selection/);
  await button(page, 'Select previous week').click();
  await button(page, 'Confirm Booking').click();
  // Returning to the first week does not bring 2:00 pm back, so confirming asks for a time and
  // moves the focus to the message.
  await expect(page.getByText('Please select a time for your appointment')).toBeFocused();
  await day(page, 5).click();
  await expect(page.getByText('No treatments available at this time.')).toBeVisible();
  await day(page, 2).click();
  await slot(page, '10:00 am').click();
  // The catalog said "From $119.00", but the chosen slot costs $149.00. The total must follow the
  // slot.
  await expect(page.getByRole('main')).toContainText('Guest:Dora MeyerTotal USD:$149.00');
  await button(page, 'Confirm Booking').click();
  await payByCard(page);
  // Her profile's "Washington" is not on the list of states, which has "WA".
  await expect(page.getByLabel('State / Province')).toBeFocused();
  await page.getByLabel('State / Province').selectOption('WA');
  await button(page, 'Complete Transaction').click();

  await expect(page).toHaveURL(/#\/purchase\/confirm/);
  // Day 2 is one day after the first: for a voyage that starts on the 10th, the 11th.
  const date = isoDate(simulator.world.voyages.next.firstDay.plus({ days: 1 }));
  // Comparing the whole list also rules out a second appointment, such as one at the abandoned
  // 2:00 pm.
  expect(dorasAppointments(simulator)).toEqual([`Deep Sea Massage ${date} 10:00 for 1003`]);
  // One payment of the amount shown before: the form that was sent back for its state must not
  // have charged the card as well.
  expect(simulator.world.shop.payments.map(({ amount }) => amount)).toEqual([149]);
  await goTo(page, '/itinerary');
  await button(page, /view all items/).click();
  await expect(page.getByText('Deep Sea Massage')).toBeVisible();

  await goTo(page, '/spa/massagetherapies/101/book');
  await day(page, 2).click();
  // This slot begins before the appointment bought for 10:00 has ended, so it is still offered but
  // cannot be confirmed for Dora.
  await slot(page, '10:45 am').click();
  await expect(slot(page, '10:00 am')).toBeHidden();
  await expect(heading(page, 'overlapping schedules')).toBeVisible();
  await expect(button(page, 'Confirm Booking')).toBeDisabled();
  // Overlaps are judged by guest. Emil is free at that time, so the chosen slot stays and may be
  // confirmed.
  await button(page, 'Emil Meyer').click();
  await expect(slot(page, '10:45 am')).toHaveAttribute('aria-pressed', 'true');
  await expect(button(page, 'Confirm Booking')).toBeEnabled();
});

test.describe('on a phone', () => {
  test.use({ phone: 'iOS' });

  test('a booking outlasts a return to the app, and a restart brings no slots to the next one', async ({
    app,
    page,
    simulator,
  }) => {
    const documents = '**/search?*t=spa*';
    // Holds the content documents back, so that the booking starts with what the API alone has
    // delivered.
    await page.route(documents, route => route.abort());
    await page.clock.install();
    await app.signIn('dora@example.com');
    // Only the API knows this category.
    await goTo(page, '/spa/acupunctureservices/1102/book');
    await day(page, 3).click();
    await slot(page, '4:10 pm').click();

    await page.unroute(documents);
    // Three minutes pass on the page's clock without a real wait, so that the return to the app
    // finds older data.
    await page.clock.fastForward('03:00');
    await page.evaluate('simulatedPhone.resume()');
    // The content document, which lacks this category, arrives only now.
    await expect
      .poll(() => page.evaluate('testHooks.store.getState().cruise.spa.headerImageUrl'))
      .toBeTruthy();
    // The late document must not replace the categories in a way that drops the open booking and
    // its chosen time.
    await expect(slot(page, '4:10 pm')).toHaveAttribute('aria-pressed', 'true');
    await button(page, 'Select next week').click();
    await slot(page, '8:30 am').click();
    // Saving takes a moment. The slots must be in the storage before the restart, or their absence
    // afterwards would prove nothing.
    await expect.poll(() => page.evaluate('JSON.stringify(localStorage)')).toContain('resHoldId');

    // With the request for times failing, a slot seen after the restart could only come from the
    // storage.
    simulator.traffic.planned.push({ path: '/treatmentAvailability', times: 99, status: 500 });
    // replaceState changes the address without a hashchange event, so the running app stays where
    // it is and the restart opens the other treatment.
    await page.evaluate("history.replaceState(null, '', '#/spa/nailservices/701/book')");
    await app.restart();
    await expect(heading(page, 'Seashell Manicure')).toBeVisible();
    await expect(page.getByText('No treatments available at this time.')).toBeVisible();
    await expect(day(page, 2)).toHaveAccessibleName(/No treatments available/);
  });
});

test.describe('on a phone that goes offline', () => {
  test.use({ phone: 'iOS' });

  test("the booked ship's treatments and prices stay readable", async ({ app, page, simulator }) => {
    const treatment = page.getByRole('link', { name: /^Sea Legs Acupuncture/ });
    await app.openSignedIn('/spa/acupunctureservices', 'dora@example.com');
    // The price must be on the screen before the network goes, since offline there is nowhere left
    // to get it from.
    await expect(treatment).toContainText('From $71.00');
    simulator.world.place = 'offline';
    await app.restart();
    // Waits until the app itself has noticed, so that the price below is one shown offline.
    await expect.poll(app.network).toBe('OFFLINE');
    await expect(treatment).toContainText('From $71.00');
  });

  test('a payment whose answer was lost shows in the itinerary as soon as the network is back', async ({
    app,
    page,
    simulator,
  }) => {
    const { world, traffic } = simulator;
    world.flags = createFlags({ PROMOTIONS: false });
    const isEmpty = page.getByText('No activities for the day').first();
    await app.openSignedIn('/itinerary', 'dora@example.com');
    // The app has now seen an itinerary without activities. After the payment this knowledge is
    // out of date and must not be shown as fact.
    await expect(isEmpty).toBeVisible();
    await goTo(page, '/spa/massagetherapies/101/book');
    await day(page, 2).click();
    await slot(page, '10:00 am').click();
    await button(page, 'Confirm Booking').click();
    // The answer is held back until the phone is offline.
    traffic.planned.push({ path: '/purchase', method: 'POST', times: 1, lose: true, stall: 3000 });
    await payByCard(page);
    // The simulator has booked the payment while its answer is still held back. The network has to
    // go within those three seconds.
    await expect.poll(() => world.shop.payments.length).toBe(1);
    world.place = 'offline';
    // The world cuts off the servers, and the phone tells the app that the connection is gone. The
    // test needs both.
    await onPhone(page, 'connect', 'none');

    await button(page, 'Go to My Itinerary').click();
    await app.restart();
    await button(page, 'Day 2').click();
    // The app cannot know whether the payment went through, so it must admit that it could not
    // load instead of calling the day empty.
    await expect(page.getByText('unable to load')).toBeVisible();
    await expect(isEmpty).toBeHidden();
    // The servers come back before the phone reports the connection, because the app may ask as
    // soon as it hears of it.
    world.place = 'ashore';
    await onPhone(page, 'connect', 'cellular');
    await expect(page.getByRole('listitem').filter({ hasText: 'Deep Sea Massage' })).toBeVisible();
  });
});

test('on board a treatment can be booked only with OSW_SPA_UI', async ({ app, page, simulator }) => {
  simulator.world.place = 'aboard';
  await app.signIn();
  await goTo(page, '/spa/massagetherapies');
  await expect(button(page, 'Details: Deep Sea Massage')).toBeVisible();
  await goTo(page, '/spa/massagetherapies/101/book');
  // Without the flag, a direct link to the booking leads back to the category, although its
  // treatments can still be read.
  await expect(page).toHaveURL(/#\/spa\/massagetherapies$/);

  simulator.world.flags = createFlags({ OSW_SPA_UI: true });
  // The restart lets the app fetch the new flags. The page is still the category, where the
  // booking button now appears.
  await app.restart();
  await button(page, 'Book Now: Deep Sea Massage').click();
  await day(page, 7).click();
  await slot(page, '1:00 pm').click();
  await button(page, 'Confirm Booking').click();
  await expect(page).toHaveURL(/#\/purchase$/);
});
