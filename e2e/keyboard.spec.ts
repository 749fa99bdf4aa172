/*
 * Plays three long journeys with keys alone: a table reservation, a paid excursion and an online
 * check-in. Each signs in through the login form, reaches its screen by the footer menu, and works
 * through the forms with the helpers for tabbing, typing and pressing. At the end it checks the
 * screen or the focus, and then reads the simulator's world to see what the server side has really
 * recorded. The two journeys that need a card share the steps for the payment form.
 */
import type { Page } from '@playwright/test';
import { TEST_CARDS } from '../simulator/server/families/gateway';
import { DEMO_PASSWORD } from '../simulator/world/accounts';
import { type App, expect, test } from './fixtures';
import { choose, expectFocusKept, pressOn, tabTo, typeInto } from './keyboard';
import { button, HOME, heading, setClock } from './steps';

// The locale fixes the order of a date field's parts. A trace of every key would take most of the time.
test.use({ hasTouch: false, locale: 'en-US', trace: 'off', actionTimeout: 30_000 });
// Seven minutes for a whole journey. A single action still has only the 30 seconds set above, so
// one that is stuck fails long before.
test.describe.configure({ timeout: 420_000 });

const link = (page: Page, name: string | RegExp) => page.getByRole('link', { name });
const checkbox = (page: Page, name: string | RegExp) => page.getByRole('checkbox', { name });

/** Signs in, and opens a screen through the menu in the footer. */
const signInAndOpen = async (app: App, email: string, menu: string, entry: string) => {
  const { page } = app;
  // Does not use `app.signIn`, which fills in the fields directly and clicks the button. Here the
  // login itself has to work by keyboard, down to the Enter that sends the form from the password
  // field.
  await app.open('/login');
  await tabTo(page.getByLabel('Email'));
  await page.keyboard.type(email);
  await typeInto(page, { Password: DEMO_PASSWORD });
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL(HOME);
  await pressOn(button(page, menu));
  // The same link name can occur more than once on the page; the last one is taken as the menu's.
  await pressOn(page.getByRole('link', { name: entry, exact: true }).last());
};

const typeCard = async (page: Page) => {
  await expect(page.getByLabel('Card number')).toBeEditable();
  // Starts to listen before anything is typed, since the reply may arrive while the last field is
  // being filled in. The wait therefore includes all the typing, and a timeout of 0 leaves it to
  // the test's own limit. December of next year keeps the card valid whenever the test runs.
  const gatewayReply = page.waitForResponse('**/hosted/session', { timeout: 0 });
  await typeInto(page, {
    'Card number': TEST_CARDS.accepted,
    CVV: '123',
    'Expiry Month': 'December',
    'Expiry Year': String(new Date().getFullYear() + 1),
  });
  await gatewayReply;
};

test('Ann reserves a table by keyboard', async ({ app, page, simulator }) => {
  simulator.world.place = 'aboard';
  // The date that belongs to the fifth day is kept, to compare it with the reservation at the end.
  const date = setClock(simulator, 5, '14:00');
  await signInAndOpen(app, 'ann@example.com', 'Experiences', 'Dining & Drinks');
  await pressOn(link(page, /^Trattoria Velmo.*Reservations Available/));
  await pressOn(button(page, 'Reserve Now: Trattoria Velmo'));
  // A checkbox answers Space; Enter does not toggle it.
  await pressOn(checkbox(page, 'Mr. Ben Lee'), 'Space');
  await typeInto(page, { 'Select available time': '7:00' });
  await pressOn(button(page, 'Confirm Reservation'));

  await expect(heading(page, 'Your booking has been confirmed!')).toBeVisible();
  await expectFocusKept(page);
  // Looks at the newest entry and only at the fields named here. An array has to match in length
  // as well, so exactly one guest is booked. The 7:00 chosen above is stored as 19:00.
  expect(simulator.world.schedule.at(-1)).toMatchObject({
    date,
    guests: ['1001'],
    data: { restaurantKey: 'trattoriavelmo', time: '19:00' },
  });
});

test('Dora books an excursion and pays by card, by keyboard', async ({ app, page, simulator }) => {
  await signInAndOpen(app, 'dora@example.com', 'Experiences', 'Shore Excursions');
  await tabTo(page.getByLabel('Select date'));
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('ArrowDown');
  const card = page.getByRole('article', { name: 'Prospector Row Walking Tour' });
  await pressOn(card.getByRole('button').first());
  await pressOn(button(page, /^Book Now/));
  await tabTo(page.getByLabel('Departure Times'));
  await page.keyboard.press('ArrowDown');
  await pressOn(button(page, 'Add to Cart'));
  await expect(page.getByRole('dialog', { name: 'Added to your Cart' })).toBeVisible();
  await pressOn(page.getByRole('button', { name: 'Go to Cart' }));

  await pressOn(checkbox(page, /I agree/), 'Space');
  // This first press leads to the card form. The same button is pressed again once card and
  // address are filled in.
  await pressOn(button(page, 'Complete Transaction'));
  await typeCard(page);
  await pressOn(button(page, 'Copy from Home Address'));
  // Waits for the copied address to arrive before the payment is sent.
  await expect(page.getByLabel('City')).toHaveValue('Seattle');
  await pressOn(button(page, 'Complete Transaction'));

  await expect(heading(page, 'Booking Confirmed!')).toBeVisible();
  await pressOn(button(page, 'view details'), 'Space');
  // `\s` also matches the narrow no-break space that a formatted time can have before PM.
  await expect(page.locator(':focus')).toHaveText(/^Prospector Row Walking Tour.*2:00\sPM/);
  // The list has to hold exactly one payment, so pressing the button twice must not have charged
  // twice.
  expect(simulator.world.shop.payments).toMatchObject([{ amount: 60, paidBy: 'card' }]);
});

test('Faye checks Gil in by keyboard', async ({ app, page, simulator }) => {
  const next = () => pressOn(button(page, /^Next: /));
  await signInAndOpen(app, 'faye@example.com', 'Account', 'Online Checkin');
  await pressOn(button(page, 'Continue'));
  // Looks inside Gil's own list item, because another guest's button can have the same name.
  await pressOn(
    page.getByRole('listitem', { name: 'Gil Arden' }).getByRole('button', { name: 'start check-in' }),
  );
  await next();

  await pressOn(checkbox(page, 'No middle name'), 'Space');
  await typeInto(page, {
    Country: 'Canada',
    'Address Line 1': '9 Alder Row',
    City: 'Victoria',
    'State / Province': 'BC',
    'Postal/Zip code': 'V8W 1A1',
    'Primary Phone': '2505550188',
  });
  await next();

  await pressOn(button(page, 'Verify Passport'));
  // Dates are typed as bare digits in the order of the en-US locale: 05012099 is month 05, day 01,
  // year 2099, and is found below as 2099-05-01.
  await typeInto(page, {
    'Country of Issue': 'Canada',
    'Document #': 'AB123456',
    'Confirm Document #': 'AB123456',
    'Issue Date (MM/DD/YYYY)': '05012020',
    'Expiration Date (MM/DD/YYYY)': '05012099',
    'Country of Birth': 'Canada',
  });
  await pressOn(checkbox(page, /I acknowledge/), 'Space');
  await next();

  const flight = page.getByRole('region', { name: 'Before the Cruise' });
  await pressOn(flight.getByRole('checkbox'), 'Space');
  await choose(flight.getByLabel('Copy flight details from another guest'), 'Faye');
  // Proves that Faye's flight has been copied before the journey moves on.
  await expect(flight.getByLabel('Departure Time')).toHaveValue('07:45');
  await next();

  await typeInto(page, { 'Full Name of Emergency Contact': 'Ruth Calloway', 'Phone Number': '2505550100' });
  await next();

  await pressOn(button(page, /Credit Card/));
  await typeCard(page);
  await pressOn(button(page, 'Copy from Home Address'));
  // Typed after the address has been copied, and recorded in capitals, as the payer's first name
  // GIL below shows.
  await typeInto(page, { 'Name on card': 'Gil Arden' });
  await pressOn(button(page, 'Save & Continue'));
  await expect(page).toHaveURL(/overview$/);
  await expectFocusKept(page);

  const checkin = simulator.world.checkins.get('QX5440');
  // If the check-in did not exist, `?.` would give undefined, which `toMatchObject` rejects. Gil
  // is the second guest, hence index 1.
  expect(checkin?.checkinPayers).toMatchObject([{ firstName: 'GIL', creditCardLastFour: '1111' }]);
  expect(checkin?.checkinGuests[1]).toMatchObject({
    addresses: [{ countryCode: 'ca', city: 'Victoria' }],
    immigrationDocInfos: [{ documentNumber: 'AB123456', expirationDate: '2099-05-01T00:00:00.000Z' }],
  });
});
