/*
 * Plays one guest's whole holiday as a single test, from buying at home to signing out, and runs
 * it with the phone in two time zones. The steps build on each other and share the world, the page
 * and the signed-in session, so their order matters: what is bought early is looked for in later
 * steps, and the statement adds up what was spent aboard. Between the stages moveOn shifts the
 * phone's time, the ship's clock and the place together, and then restarts the app.
 */
import type { Page } from '@playwright/test';
import { DateTime } from 'luxon';
import type { Simulator } from '../simulator/server/simulator';
import { deliverMessage } from '../simulator/world/chat';
import { checkinOf } from '../simulator/world/checkin';
import { isoDate } from '../simulator/world/clock';
import { DATES, fillIn, NUMBER, openStep, press, sendDocument } from './checkinSteps';
import { type App, expect, test } from './fixtures';
import { checkOutCart, payByCard } from './payment';
import { foundInStorage, onPhone, passTime, pending, shown } from './phone';
import { addItem, bubbles, button, confirmBooking, day, goTo, openForm, slot, write } from './steps';

// An action that cannot finish fails after 15 seconds at its own step, instead of using up the
// five minutes of the whole journey.
test.use({ phone: 'iOS', actionTimeout: 15_000 });

const BOOKING = 'QX5318';
/** Walking tours in Juneau (day 3) and Ketchikan (day 5). They leave at 16:30 and 14:30; the itinerary shows when to meet. */
const JUNEAU_WALK = { id: 32410, name: 'Prospector Row Walking Tour' };
/**
 * The itinerary shows a time half an hour before the departure: 4:00 PM for the tour at 16:30 and
 * 2:00 PM for this one at 14:30.
 */
const KETCHIKAN_WALK = { id: 34410, name: 'Stilt House Quay Walking Tour' };
const MASSAGE = 'Deep Sea Massage';
const RESTAURANT = 'Trattoria Velmo';

/**
 * The runner reads the names in this first parameter to know which fixtures to set up, so the
 * destructuring has to stay in the signature.
 */
const goOnHoliday = async ({ app, page, simulator }: { app: App; page: Page; simulator: Simulator }) => {
  test.setTimeout(300_000);
  const { world } = simulator;
  const { dora, emil } = world.guests;
  const main = page.getByRole('main');
  // Day 1 is the first day itself, so day 2 adds one day and day -20 goes back 21.
  const dateOf = (cruiseDay: number) => world.voyages.next.firstDay.plus({ days: cruiseDay - 1 });
  const written = (cruiseDay: number, format: string) =>
    dateOf(cruiseDay).toFormat(format, { locale: 'en-US' });

  /** Time passes while the app is closed, and Dora opens it again somewhere else. */
  const moveOn = async (cruiseDay: number, time: string, place: 'aboard' | 'ashore') => {
    // The order matters. The distance is measured from the old time, so the phone's time passes
    // before the world's clock is set, and both the clock and the place are ready before the
    // restart. From 05:30 to 18:20 on day 2 the phone moves on by about 770 minutes.
    await goTo(page, '/');
    const then = `${isoDate(dateOf(cruiseDay))}T${time}`;
    const now = world.clock.now();
    // The target is read in the zone of the world's clock. Without it, the text would be taken in
    // the zone of the machine that runs the tests, and the distance would be off by the
    // difference.
    await passTime(page, DateTime.fromISO(then, { zone: now.zone }).diff(now).as('minutes'));
    world.clock.set(then);
    world.place = place;
    await app.restart();
    // Only SHIP or CLOUD can end this wait, so a stage without a network has to switch it off
    // after the move.
    await expect.poll(app.network).toBe(place === 'aboard' ? 'SHIP' : 'CLOUD');
  };

  const expectInItinerary = async (dayLabel: string, name: string, time: RegExp) => {
    await goTo(page, '/itinerary');
    await button(page, dayLabel).click();
    await expect(main.getByRole('listitem').filter({ hasText: name })).toContainText(time);
  };

  // The demo's Dora has checked in already. Here her passport and her emergency contact are still missing.
  const booking = world.bookings.find(({ bookingNumber }) => bookingNumber === BOOKING);
  if (!booking) throw new Error('Dora has no booking');
  // The record is changed in place and before the sign-in, so the app meets a check-in that is
  // partly done.
  const checkin = checkinOf(world, booking);
  Object.assign(checkin.checkinGuests[0] ?? {}, { immigrationDocInfos: [], passportConfirmed: false });
  checkin.emergencyContacts.shift();

  await test.step('at home she buys an excursion and a treatment through the cart', async () => {
    world.clock.set(`${isoDate(dateOf(-20))}T09:00`);
    await app.signIn(dora.email);
    // The dialog is awaited before Escape closes it. Left open, it would lie over the page for the
    // next step.
    const addToCart = async () => {
      await button(page, 'Add to Cart').click();
      await expect(page.getByRole('dialog', { name: 'Added to your Cart' })).toBeVisible();
      await page.keyboard.press('Escape');
    };
    await goTo(page, `/shorex/${JUNEAU_WALK.id}/book`);
    await addToCart();
    await goTo(page, '/spa/massagetherapies/101/book');
    await day(page, 2).click();
    await slot(page, '2:15 pm').click();
    await addToCart();

    await button(page, /^Cart \d/).click();
    await checkOutCart(page);
    await payByCard(page);
    await expect(page.getByRole('heading', { name: 'Booking Confirmed!' })).toBeVisible();
    // Her credit pays for her own place on the tour, not for Emil's.
    expect(world.shop.payments).toMatchObject([{ amount: 60 + 149, paidBy: 'card' }]);
    // The pattern uses \s because the formatter of some browsers puts a narrow no-break space
    // before PM, which a plain space would not match.
    await expectInItinerary('Day 2', MASSAGE, /2:15\sPM/);
    await expectInItinerary('Day 3', JUNEAU_WALK.name, /4:00\sPM/);
  });

  await test.step('she checks in', async () => {
    await goTo(page, '/account/boardingPass');
    // Emil's pass shows that the passes have loaded. Only then does the absence of Dora's say that
    // she has not checked in yet.
    await expect(page.getByText('Mr. Emil Meyer')).toBeVisible();
    await expect(page.getByText('Ms. Dora Meyer')).toBeHidden();
    await goTo(page, '/checkin');
    await press(page, 'Continue');
    await openStep(page, 'Dora Meyer', 'cruise contract');
    await press(page, 'Next: Guest Information');
    await expect(page.getByLabel('City')).toHaveValue('Portland');
    await press(page, /^Next: /);
    await press(page, /^Verify Passport$/);
    await sendDocument(page, { 'Country of Issue': 'us', ...NUMBER, ...DATES, 'Country of Birth': 'us' });
    await press(page, 'Next: Emergency Contact');
    await fillIn(page, { 'Full Name of Emergency Contact': 'Ruth Calloway', 'Phone Number': '5035550163' });
    await press(page, 'Next: Payment Method');
    await press(page, 'Save & Continue');
    await expect(page).toHaveURL(/checkin\/select$/);
    // Both dates must reach the server as midnight UTC of the day entered. A conversion through
    // the phone's zone would shift them by some hours.
    expect(checkinOf(world, booking).checkinGuests[0]?.immigrationDocInfos).toMatchObject([
      { issueDate: '2020-05-01T00:00:00.000Z', expirationDate: '2099-05-01T00:00:00.000Z' },
    ]);
    await goTo(page, '/account/boardingPass');
    // The passes load at most once in five seconds, and a test can check in faster than that.
    await app.restart();
    await expect(page.getByText('Ms. Dora Meyer')).toBeVisible();
  });

  await test.step('at the terminal she shows her boarding pass without a network', async () => {
    await moveOn(1, '11:00', 'ashore');
    // The move above starts the app ashore with the cloud in reach. The second restart then has
    // only the stored pass to show.
    world.place = 'offline';
    await app.restart();
    await expect.poll(app.network).toBe('OFFLINE');
    await goTo(page, '/account/boardingPass');
    await expect(page.getByText('Ms. Dora Meyer')).toBeVisible();
    await expect(page.getByRole('img', { name: 'Boarding Pass Barcode' }).first()).toBeVisible();
    await expect(main).toContainText(`Embark, ${written(1, 'MMM d, yyyy')}`);
    await expect(main).toContainText(/sailing time of 4:00\sPM/);
  });

  await test.step('aboard she reads the planner and reserves a table', async () => {
    // In Honolulu it is still the day before.
    await moveOn(2, '05:30', 'aboard');
    await goTo(page, '/events');
    await expect(main.getByRole('listitem').filter({ hasText: 'Team Trivia' })).toContainText(/1:00\sPM/);
    await page.getByRole('tab', { name: 'My Itinerary' }).click();
    await expect(main.getByRole('listitem').filter({ hasText: MASSAGE })).toContainText(/2:15\sPM/);

    await openForm(page, RESTAURANT);
    await page.getByLabel('Select available time').selectOption({ label: '6:30 PM' });
    await button(page, 'Confirm Reservation').click();
    await expect(page.getByRole('heading', { name: 'Your booking has been confirmed!' })).toBeVisible();
    // The table is stored under the ship's date and as 18:30, although the same moment falls on
    // the next morning in Sydney.
    expect(
      world.schedule.filter(({ type, guests }) => /DINING/.test(type) && guests.includes(dora.userID)),
    ).toMatchObject([{ date: isoDate(dateOf(2)), data: { time: '18:30' } }]);
    // In Sydney that evening is already the next day.
    await expectInItinerary('Today', RESTAURANT, /6:30\sPM/);
  });

  await test.step('she orders water to the stateroom, and a drink from the night menu', async () => {
    await goTo(page, '/inRoomOrdering');
    await button(page, 'Delivery').click();
    await page.getByRole('checkbox', { name: 'Water 1.5 l' }).check();
    await button(page, 'Submit Order').click();
    // The order for the stateroom goes through a form of its own, while the drink below goes
    // through the cart.
    await expect(main).toContainText('Your order will be sent to your');
    await button(page, 'View My Order').click();
    await expect(main).toContainText('1 - Water 1.5 l');
    await expect(main).toContainText(written(2, 'MMMM d, yyyy'));

    await goTo(page, '/atYourService');
    await page.getByRole('link', { name: /^Bowline and Bean/ }).click();
    await addItem(page, 'Hot Chocolate');
    await button(page, 'View Cart (1)').click();
    await button(page, 'Submit Order').click();
    await expect(button(page, 'View My Order')).toBeVisible();
  });

  await test.step('she chats with a fellow guest', async () => {
    await goTo(page, '/chat');
    await page.getByRole('link', { name: 'Search Guests' }).click();
    await page.getByLabel('Add New Contact:').fill('okafor');
    await button(page, 'Search Contacts').click();
    await page.getByRole('button', { name: /^Maya Okafor/ }).click();
    await expect(page.getByText('Added contact Maya Okafor')).toBeVisible();
    await button(page, 'Maya Okafor').click();
    await write(page, 'Trivia at one?');
    await expect(bubbles(page)).toHaveText([/Trivia at one\?/]);
    // The reply is sent once the server lists her connection as the only one. Sent earlier, it
    // could not arrive over the open socket.
    await expect.poll(simulator.socket.connected).toEqual([dora.userID]);
    deliverMessage(world.chat, '2009', dora.userID, 'Count me in', world.clock.now().toMillis());
    await expect(bubbles(page)).toHaveText([/Trivia at one\?/, /Count me in/]);
    // The clock was set to 05:30 for this stage, and the pattern leaves room up to 5:39 for the
    // time the steps since then have taken.
    await expect(bubbles(page).last()).toContainText(/5:3\d\sAM/);
  });

  await test.step('in the evening she taps the reminder of her table', async () => {
    // The reminder has to be scheduled on the phone before time moves on, as the app is closed
    // while it falls due.
    await expect
      .poll(() => pending(page, RESTAURANT))
      .toContainEqual(expect.objectContaining({ text: expect.stringMatching(/is at 6:30\sPM$/) }));
    // It is ten minutes before the table at 18:30, and the reminder is on display by then.
    await moveOn(2, '18:20', 'aboard');
    await onPhone(page, 'tapNotification', await shown(page, RESTAURANT));
    await expect(page).toHaveURL(/#\/dining\/trattoriavelmo$/);
  });

  await test.step('in Sitka she books a tour by ticket', async () => {
    await moveOn(4, '10:00', 'ashore');
    // The endless delay holds the ticket open, so the pending page can be seen. With the delay at
    // 0 the restart finds the decision and shows the confirmation on the same route.
    world.tickets.decideAfterMs = Number.POSITIVE_INFINITY;
    await goTo(page, `/shorex/${KETCHIKAN_WALK.id}/book`);
    await confirmBooking(page);
    await expect(page.getByRole('heading', { name: 'Excursion Pending' })).toBeVisible();
    world.tickets.decideAfterMs = 0;
    await app.restart();
    await expect(page.getByRole('heading', { name: 'Booking Confirmed!' })).toBeVisible();
    await expectInItinerary('Day 5', KETCHIKAN_WALK.name, /2:00\sPM/);
  });

  await test.step('her statement holds what she spent aboard, and not what she paid at home', async () => {
    await moveOn(8, '07:30', 'aboard');
    await goTo(page, '/account/statement');
    const [atSea, inKetchikan] = [written(2, 'MMM d'), written(5, 'MMM d')];
    // A list of texts must match all rows in number and order. The massage and the Juneau tour,
    // paid at home, would each add a row and fail the check.
    await expect(page.getByRole('row').filter({ hasText: 'Meyer' })).toHaveText([
      `${atSea}Bowline and BeanDora Meyer$4.00`,
      `${atSea}Bowline and Bean service chargeDora Meyer$0.72`,
      `${atSea}${RESTAURANT}Dora Meyer$29.50`,
      `${atSea}${RESTAURANT}Emil Meyer$29.50`,
      `${inKetchikan}${KETCHIKAN_WALK.name}Dora Meyer$60.00`,
      `${inKetchikan}${KETCHIKAN_WALK.name}Emil Meyer$60.00`,
    ]);
    // The balance is the sum of the rows: 4.00 + 0.72 + 2 × 29.50 + 2 × 60.00 = 183.72.
    await expect(page.getByRole('row', { name: /Balance Due/ })).toContainText('$183.72');
  });

  await test.step('she signs out, and nothing of hers is left on the phone', async () => {
    const personal = [dora.email, dora.firstName, dora.lastName, dora.birthDate, dora.corvelId, BOOKING];
    const ofTheHoliday = [emil.firstName, 'AB123456', 'Ruth Calloway', 'Trivia at one', 'Okafor'];
    // All these texts must be found while she is signed in. Otherwise their absence after the
    // sign-out could just mean that the search looks in the wrong place.
    await expect.poll(() => foundInStorage(page, personal)).toEqual(personal);
    await goTo(page, '/logout');
    await expect(page).toHaveURL(/#\/landing$/);
    // The restart clears the page's memory, so a session that had survived in storage would sign
    // her in again here.
    await app.restart();
    expect(await app.userName()).toBeUndefined();
    // Without Face/Touch ID even the phone's keychain must be clean.
    const everything = await page.evaluate(() =>
      JSON.stringify([localStorage, sessionStorage, document.cookie]),
    );
    // The filter keeps the texts that are still stored, so a failure names exactly what was left
    // behind.
    expect([...personal, ...ofTheHoliday].filter(text => everything.includes(text))).toEqual([]);
    // Notifications and the badge belong to the phone and not to the page's storage, so the search
    // above would miss them.
    expect(await onPhone(page, 'pendingNotifications')).toEqual([]);
    expect(await onPhone(page, 'shownNotifications')).toEqual([]);
    expect(await onPhone(page, 'badgeCount')).toBe(0);
  });
};

// The phone is 6 hours behind the ship, or 14 to 15 ahead. None of the days and times above may move with it.
for (const timezoneId of ['Pacific/Honolulu', 'Australia/Sydney']) {
  test.describe(`with the phone set to ${timezoneId}`, () => {
    // The zone applies to this group alone, and each pass of the loop gets a new page with its
    // own.
    test.use({ timezoneId });
    test("Dora's holiday, from the first sign-in to the sign-out", goOnHoliday);
  });
}
