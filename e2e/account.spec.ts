/*
 * Plays guests and crew on the account, wallet, booking and crew screens, with a simulator in
 * place of the servers. A test first shapes the simulator's world (place, clock, flags, bookings,
 * schedule), then signs in, works through the page by labels and roles, and checks the screen or
 * the requests that the simulator recorded. Failures are queued in `simulator.traffic.planned`: an
 * entry with `times: 1` spoils one answer and lets the next try through, while `times: 99` lasts
 * until the list is emptied. The place of such a push matters, because an earlier request to the
 * same path would use the entry up.
 */
import type { Page } from '@playwright/test';
import { DEMO_PASSWORD } from '../simulator/world/accounts';
import { createFlags } from '../simulator/world/flags';
import { postCharge } from '../simulator/world/statement';
import { fingerOver } from './finger';
import { type App, expect, test } from './fixtures';
import { HOME, setClock } from './steps';

/**
 * Two tests expect this text: one where the party does not load aboard, one where a final
 * statement fails after a cruise.
 */
const STATEMENT_ERROR = 'Unable to fetch onboard statement';

/**
 * A string matches any part of the accessible name and ignores case, so it can fit several
 * buttons. A click on more than one match fails, which is why some callers pass an anchored
 * pattern or add `first()`.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/**
 * Waits for the stored address before it opens the form, so that the fields start from loaded
 * data. It relies on the address that the demo begins with, so a test that has saved another one
 * must press the edit button itself.
 */
const editContact = async (page: Page) => {
  await button(page, 'Contact Info').click();
  await expect(page.getByText('12 Harbour Steps')).toBeVisible();
  await button(page, 'Edit Profile Button').click();
};

/**
 * Expects the search form to be open already and stops at the question which guest is signed in.
 * The number is typed in small letters with a space before it, and the search has to find QX4790
 * all the same.
 */
const findCarlsBooking = async (page: Page) => {
  await page.getByLabel('Booking ID').fill(' qx4790');
  await page.getByLabel('Month').selectOption('January');
  await page.getByLabel('Day').selectOption('30');
  await page.getByLabel('Year').selectOption('1990');
  await button(page, 'Find my booking').click();
};

test('a refused contact save keeps what was typed, and a new e-mail address needs a confirmation', async ({
  app,
  page,
  simulator,
}) => {
  await app.openSignedIn('/account/profile');
  await editContact(page);
  await page.getByLabel('First Name').fill('Anne-Marie');
  await page.getByLabel('Address Line 1').fill('7 Quay Lane');
  // Planned only now, for a single answer: the click on Save is refused, and the Enter key further
  // down sends the same form again with success.
  simulator.traffic.planned.push({ path: '/contact/token', status: 400, times: 1 });
  await button(page, 'Save Changes').click();
  await expect(page.getByText('We cannot update your information')).toBeVisible();
  await expect(page.getByLabel('Address Line 1')).toHaveValue('7 Quay Lane');
  await page.getByLabel('Address Line 1').press('Enter');
  // Text typed into a field is not found by `getByText`, so this passes only once the form has
  // given way to the saved address. The look into the simulator's accounts after it therefore does
  // not come too early.
  await expect(page.getByText('7 Quay Lane')).toBeVisible();
  expect(simulator.world.accounts.map(({ person }) => person.firstName)).toContain('Anne-Marie');

  await button(page, 'Edit Profile Button').click();
  // Typed with capitals on purpose: the login form and the user name must both show the address in
  // small letters.
  await page.getByLabel('Email Address').fill('Ann.Lee@example.com');
  await page.getByLabel('Email Address').press('Enter');
  await button(page, 'Submit').click();
  await expect(page).toHaveURL(/#\/login$/);
  await expect(page.getByLabel('Email')).toHaveValue('ann.lee@example.com');
  // The restart and the new login show that the account itself has moved to the new address, and
  // not just the text in the login field.
  await app.restart();
  await app.fillInLogin('ann.lee@example.com');
  await expect.poll(app.userName).toBe('ann.lee@example.com');
});

test('an address that is corrected back after a lost answer and a refusal stays so', async ({
  app,
  page,
  simulator,
}) => {
  await app.openSignedIn('/account/profile');
  await editContact(page);
  // Three saves meet these two entries in order: the answer to the first is lost, the second is
  // refused, and the third goes through.
  simulator.traffic.planned.push(
    { path: '/contact/token', times: 1, lose: true },
    { path: '/contact/token', times: 1, status: 400 },
  );
  await page.getByLabel('Address Line 1').fill('12 Harbor Stops');
  await button(page, 'Save Changes').click();
  // This is the address that was loaded at the start. A form that compared only with that first
  // value would see nothing to save, although the lost save may have reached the server with the
  // wrong spelling.
  await page.getByLabel('Address Line 1').fill('12 Harbour Steps');
  await button(page, 'Save Changes').click();
  await button(page, 'Save Changes').click();
  await expect(page.getByText('12 Harbour Steps')).toBeVisible();
  // An empty list proves that both planned failures were really met, so the test cannot pass with
  // fewer requests than it is about.
  expect(simulator.traffic.planned).toEqual([]);
});

test('credits that never loaded offer another try, and the emergency contact says that it was not saved', async ({
  app,
  page,
  simulator,
}) => {
  simulator.world.flags = createFlags({ EMERGENCY_CONTACT_MY_ACCOUNT: true });
  simulator.traffic.planned.push({ path: '/fcc/', status: 502, times: 99 });
  await app.openSignedIn('/account/profile');
  await button(page, 'Cruise Credits').click();
  await expect(button(page, 'Try Again')).toBeVisible();
  // A balance that is not known must not appear as an amount, not even as zero.
  await expect(page.getByText('Total Balance Available')).toBeHidden();
  // The whole block is repeated until it passes. `isVisible` does not wait, so a round in which
  // the button has already gone skips the click instead of hanging on it, and the short limit of
  // two seconds leaves time for further rounds.
  await expect(async () => {
    // Emptied in place, because a new array would leave the old entries with whoever holds the
    // list.
    simulator.traffic.planned.length = 0;
    if (await button(page, 'Try Again').isVisible()) await button(page, 'Try Again').click();
    await expect(page.getByText('USD $350.00')).toBeVisible({ timeout: 2000 });
  }).toPass();

  await button(page, 'Emergency Contact').click();
  await button(page, 'Edit Profile Button').click();
  await page.getByLabel('Relationship').fill('Sister');
  await button(page, 'Save Changes').click();
  // No failure is planned at this point, since the list was emptied above. The message is the
  // app's reaction to the simulator's ordinary answer, and the typed relationship has to survive
  // it.
  await expect(page.getByText('We cannot update your information')).toBeVisible();
  await expect(page.getByLabel('Relationship')).toHaveValue('Sister');
});

test('a guest aboard adds a missing booking, and then has a statement and a wallet', async ({
  app,
  page,
  simulator,
}) => {
  const { guests, bookings } = simulator.world;
  const { nora, carl, pia } = guests;
  // Carl is not the first on his booking.
  Object.assign(bookings.find(({ bookingNumber }) => bookingNumber === 'QX4790') ?? {}, {
    guests: [nora, carl, pia],
  });
  simulator.world.place = 'aboard';
  // Without a search there is nobody to choose, so the search form opens.
  await app.openSignedIn('/account/bookings/missing/connect', 'carl@example.com');
  await expect(page).toHaveURL(/bookings\/missing$/);
  await app.open('/account/bookings');
  await findCarlsBooking(page);
  // Carl stands second in the list set above, so a form that merely ticked the first guest would
  // fail here.
  await expect(page.getByRole('radio', { name: 'Carl Novak' })).toBeChecked();

  simulator.traffic.planned.push({ path: '/linkBooking', status: 500, times: 1 });
  await page.getByRole('radio', { name: 'Pia Novak' }).check();
  await button(page, 'This is me').click();
  await expect(page.getByText('We were not able to add that booking number')).toBeVisible();
  // The search comes back with its fields still filled, which is why the next click finds the
  // booking without any typing.
  await expect(page.getByLabel('Year')).toHaveValue('1990');
  await button(page, 'Find my booking').click();
  // No guest is picked this time. The choice made for Pia is forgotten and Carl is preselected
  // again, as the recorded requests confirm.
  await button(page, 'This is me').click();
  await expect(page.getByText('Booking number QX4790')).toBeVisible();
  // The refused request is recorded too, so the list holds both tries in the order they were sent:
  // Pia, then Carl.
  const links = simulator.traffic.requests.filter(({ path }) => path.endsWith('/linkBooking'));
  expect(links.map(({ body }) => JSON.parse(body).firstName)).toEqual(['Pia', 'Carl']);

  // A refund is a charge below zero: -500 is printed as (500.00). It is larger than what Carl
  // owes, so the balance turns negative as well and is checked for its brackets only, not for a
  // sum.
  postCharge(simulator.world, {
    userID: simulator.world.guests.carl.userID,
    location: 'Casino refund',
    amount: -500,
  });
  await page.getByRole('tab', { name: 'Statement' }).click();
  await expect(page.getByRole('row', { name: /Casino refund/ })).toContainText('(500.00)');
  await expect(page.getByRole('row', { name: /Balance Due/ })).toContainText(/\(\$\d+\.\d\d\)/);
  await page.getByRole('tab', { name: 'Wallet' }).click();
  await page.getByRole('link', { name: 'HelmPass' }).click();
  await expect(page.getByRole('img', { name: 'Barcode' })).toBeVisible();
});

test('a finger scrolls the bookings from the current cruise up to the next one', async ({
  app,
  page,
  simulator,
}) => {
  simulator.world.place = 'aboard';
  await app.openSignedIn('/account/bookings');
  const nextCruise = page.getByText('Upcoming');
  await expect(page.getByText('On Voyage')).toBeInViewport();
  // Without this check the last one would also pass on a list that shows both cruises from the
  // start and never scrolls.
  await expect(nextCruise).not.toBeInViewport();
  const finger = await fingerOver(page.getByText('On Voyage'));
  await finger.pull(500);
  await expect(nextCruise).toBeInViewport();
});

test('the amounts of a statement are not cut off on a narrow phone', async ({ app, page, simulator }) => {
  simulator.world.place = 'aboard';
  // Set before the app opens, so that the first layout is already the narrow one. The ratio asks
  // for practically the whole header, where the default would accept a single visible pixel.
  await page.setViewportSize({ width: 320, height: 640 });
  await app.openSignedIn('/account/statement');
  await expect(page.getByRole('columnheader', { name: 'Charge' })).toBeInViewport({ ratio: 0.99 });
});

test('the statement reports a party that does not load', async ({ app, page, simulator }) => {
  simulator.world.place = 'aboard';
  // Only the party fails. The statement must then report an error instead of showing charges
  // without it.
  simulator.traffic.planned.push({ path: '/party', status: 500, times: 99 });
  await app.openSignedIn('/account/statement');
  await expect(page.getByText(STATEMENT_ERROR)).toBeVisible();
});

test('the wallet is there at the terminal, before the guest has joined the ship’s network', async ({
  app,
  page,
  simulator,
}) => {
  // Day 1 is the day of embarkation. The place is left as it was, so the guest is not yet aboard.
  setClock(simulator, 1, '11:00');
  await app.openSignedIn('/account/wallet');
  await expect(page.getByRole('heading', { name: 'Boarding Pass' })).toBeVisible();
  await expect(page.getByRole('link', { name: 'HelmPass' })).toBeVisible();
});

test('a crew member looks guests up and hands out a reset code that works', async ({
  app,
  page,
  simulator,
}) => {
  simulator.world.place = 'aboard';
  // Without its first letter this piece fits paths with a small or a capital I. The look-up of
  // guests has to work although no itinerary loads.
  simulator.traffic.planned.push({ path: 'tinerary', status: 500, times: 99 });
  await app.signIn('crew@example.com');
  // Ann comes twice, so that the screen must also return to a guest it has shown before.
  for (const guest of ['Ann Lee', 'Carl Novak', 'Ann Lee']) {
    await page.getByLabel('Select Guest').first().fill(guest.toLowerCase());
    await page.getByRole('option', { name: guest }).click();
    await expect(page.getByRole('heading', { name: guest })).toBeVisible();
  }
  await expect(page.getByText(/Ann Lee \(Booked:\d/)).toBeVisible();

  await page.getByRole('link', { name: 'guest password reset' }).click();
  await page.getByLabel('Email').fill('ben@example.com');
  await button(page, 'Reset Password').click();
  // The pattern covers the whole text, so only an element that holds nothing but six digits is
  // taken as the code.
  const code = await page.getByText(/^\d{6}$/).innerText();

  // The crew member has to be signed out first, because the code is then used by Ben on his own,
  // from the forgotten password screen.
  await app.open('/logout');
  await expect(page).toHaveURL(/#\/landing$/);
  await app.open('/forgotPassword/email');
  await page.getByLabel('Email').fill('ben@example.com');
  await page.keyboard.press('Enter');
  await page.getByRole('radio', { name: /reset code/ }).check();
  await page.keyboard.press('Enter');
  // The spaces around the code stand for a careless paste, and the form must accept it regardless.
  await page.getByLabel('Reset Code').fill(` ${code} `);
  await page.keyboard.press('Enter');
  await page.getByLabel('New password').first().fill('Fresh7&Sea');
  await page.keyboard.press('Enter');
  await expect.poll(app.userName).toBe('ben@example.com');
});

test("the excursions of the crew's chosen guest recover from a failed load, and follow what is booked", async ({
  app,
  page,
  simulator,
}) => {
  simulator.world.place = 'aboard';
  await app.signIn('crew@example.com');
  // Planned after the sign-in, so that the single failure is left for the guest who is about to be
  // chosen.
  simulator.traffic.planned.push({ path: '/schedule', status: 500, times: 1 });
  await page.getByLabel('Select Guest').first().fill('ann lee');
  await page.getByRole('option', { name: 'Ann Lee' }).click();
  await button(page, 'Try Again').click();
  await expect(page.getByText('Ann Lee (Booked:1,Waitlisted:0)')).toBeVisible();

  // The count goes from 1 to 0 after the restart, which shows that it follows the server's
  // schedule and not a number kept from the earlier visit.
  simulator.world.schedule.length = 0;
  await app.restart();
  await expect(page.getByText('Ann Lee (Booked:0,Waitlisted:0)')).toBeVisible();
});

test("the crew's excursion list recovers from a failed load, and its booking form books nothing", async ({
  app,
  page,
  simulator,
}) => {
  simulator.world.place = 'aboard';
  await app.signIn('crew@example.com');
  await expect(page).toHaveURL(/#\/crew/);
  simulator.traffic.planned.push({ path: '/excursions/', status: 500, times: 99 });
  await app.open('/crew/shorex');
  await expect(button(page, 'Try Again')).toBeVisible();
  // A failed load must not read like a list that is truly empty.
  await expect(page.getByText('There are no Shore Excursions')).toBeHidden();
  simulator.traffic.planned.length = 0;
  await button(page, 'Try Again').click();
  await button(page, /^Book Now/)
    .first()
    .click();
  await expect(page).toHaveURL(/#\/crew\/shorex\/\w+\/book$/);
  // The listener has to exist before the click, since an open dialog blocks the page, and the
  // click with it, until somebody answers. The message is the form's content as JSON and holds the
  // index of the departure and nothing else.
  const shown = page.waitForEvent('dialog').then(async alert => {
    await alert.accept();
    return alert.message();
  });
  await button(page, 'Confirm').click();
  expect(JSON.parse(await shown)).toEqual({ departureTimeIndex: expect.any(Number) });
});

test.describe('on a phone in Australian English', () => {
  // Dates must appear with the day first, as Australians write them, and the time on a ticket must
  // read 9:30 AM although the browser's own clock runs on Honolulu time.
  test.use({ phone: 'iOS', locale: 'en-AU', timezoneId: 'Pacific/Honolulu' });

  test('keycard and tickets keep their barcodes after a restart without a network', async ({
    app,
    page,
    simulator,
  }) => {
    simulator.world.place = 'aboard';
    const embarkation = simulator.world.voyages.current.firstDay.toFormat('dd/MM/yyyy');
    await app.signIn();
    await expect(page).toHaveURL(HOME);
    // Runs once aboard and once offline with the same checks, so whatever the second run shows
    // must have been kept on the phone during the first.
    const showPasses = async () => {
      await app.open('/account/wallet');
      await page.getByRole('link', { name: /Turtle Cove/ }).click();
      await expect(page.getByRole('img', { name: 'Ticket 1 barcode' })).toBeInViewport();
      await expect(page.getByText('9:30 AM').first()).toBeVisible();
      await button(page, 'Ticket 2').click();
      await expect(page.getByRole('img', { name: 'Ticket 2 barcode' })).toBeInViewport();
      await button(page, 'Go back').click();
      await page.getByRole('link', { name: 'HelmPass' }).click();
      await expect(page.getByRole('img', { name: 'Barcode, can be used' })).toBeVisible();
      await expect(page.getByText(embarkation)).toBeVisible();
      // Steps up to the parent element, so that the 12 is looked for beside this text and not
      // elsewhere on the screen.
      const lifeboat = page.getByText('Deck 3 forward').locator('..');
      await expect(lifeboat).toContainText('12');
    };
    await showPasses();
    simulator.world.place = 'offline';
    await app.restart();
    // Waits until the app itself knows that it is offline; otherwise the passes might be checked
    // while it still counts on a connection.
    await expect.poll(app.network).toBe('OFFLINE');
    await showPasses();
  });

  test('a guest who adds a booking for the card offer goes on to that offer', async ({
    app,
    page,
    simulator,
  }) => {
    simulator.world.place = 'aboard';
    await app.signIn('carl@example.com');
    await expect(page).toHaveURL(HOME);
    page.once('dialog', question => question.accept());
    await app.open('/barclays-card/spa');
    await findCarlsBooking(page);
    await button(page, 'This is me').click();
    await expect(page.locator('a[href*="/barclays-card/redirect"]')).toBeVisible();
  });

  // Starts to listen before the login, because the question comes up in its course. Awaiting the
  // answer at the end makes the test fail if no question was asked.
  const signInAnd = async (app: App, answer: 'accept' | 'dismiss') => {
    const answered = app.page.waitForEvent('dialog').then(question => question[answer]());
    await app.fillInLogin('carl@example.com');
    await answered;
  };
  // Each key completes the title of a test, and each function leaves the offer at a different
  // point but ends with Carl signed in.
  const giveUp = {
    'at the sign-in': async (app: App) => {
      await app.open('/');
      await app.signIn('carl@example.com');
    },
    'at the question for a booking': (app: App) => signInAnd(app, 'dismiss'),
    'by closing the app at the search': async (app: App) => {
      await signInAnd(app, 'accept');
      await expect(app.page).toHaveURL(/missing$/);
      // The blank page unloads the app. Going straight to an address that differs only after the #
      // would keep it running with its memory intact.
      await app.page.goto('about:blank');
      await app.page.goto(app.address);
    },
  };
  for (const [how, leave] of Object.entries(giveUp))
    test(`a guest who gives up the card offer ${how} never gets there`, async ({ app, page, simulator }) => {
      simulator.world.place = 'aboard';
      // Answers only the question that precedes the login form. The later one, about a booking, is
      // left to `signInAnd`.
      page.once('dialog', question => question.accept());
      await app.open('/barclays-card/spa');
      await expect(page).toHaveURL(/#\/login$/);
      await leave(app);
      await expect(page).toHaveURL(HOME);

      // The same steps lead to the card offer in the test above. Here they must end at the
      // booking, and the log of the whole test must hold no request for the offer.
      await app.open('/account/bookings/missing');
      await findCarlsBooking(page);
      await button(page, 'This is me').click();
      await expect(page.getByText('Booking number QX4790')).toBeVisible();
      expect(simulator.traffic.requests.filter(({ path }) => path.includes('/barclay/'))).toEqual([]);
    });

  test('Face/Touch ID is switched on, off and on again, and a failed save shows', async ({ app, page }) => {
    await app.openSignedIn('/account/profile');
    await button(page, 'Security').click();
    const toggle = page.getByLabel('Enable Face/Touch ID');
    const password = page.getByLabel('Enter your password', { exact: true });
    // The click on the switch only brings up the password field; the setting changes after
    // Confirm. A success hides that field, while a failure leaves it open with the password in it.
    const switchOn = async () => {
      await toggle.click();
      await password.fill(DEMO_PASSWORD);
      await button(page, 'Confirm').click();
    };
    await switchOn();
    await expect(toggle).toBeChecked();
    await expect(password).toBeHidden();
    page.once('dialog', question => question.accept());
    await toggle.click();
    await expect(toggle).not.toBeChecked();

    // Replaces the phone's `save` with one that calls its failure callback at once, so the next
    // attempt to switch on fails. It comes after the first successful round, which needs the real
    // one.
    await page.evaluate(() => {
      const keychain = window.phone?.keychain;
      if (keychain) keychain.save = (_key, _text, _done, failed) => failed('The keychain is locked.');
    });
    await switchOn();
    await expect(page.getByText('The keychain is locked.')).toBeVisible();
    await expect(password).toHaveValue(DEMO_PASSWORD);
  });

  test('after a cruise a guest opens the survey, the final statements and a PDF', async ({
    app,
    page,
    simulator,
  }) => {
    await app.openSignedIn('/account/bookings', 'dora@example.com');
    await page.getByRole('link', { name: /Begin Survey/ }).click();
    await expect(page.getByRole('link', { name: /surveys\.example/ })).toBeVisible();
    await page
      .getByRole('link', { name: /View Statements/ })
      .first()
      .click();

    await button(page, /Download statement.*QX2417/).click();
    await expect(page.frameLocator('dialog iframe').getByRole('row')).toHaveCount(11);
    await button(page, 'Done').click();
    // A cruise without charges gets a sentence of its own instead of an empty table.
    await button(page, /Download statement.*QX1733/).click();
    await expect(page.getByText('There were no onboard charges')).toBeVisible();
    await button(page, 'Back To Statements').click();
    simulator.traffic.planned.push({ path: '/finalStatement', status: 500, times: 1 });
    await button(page, /View statement.*QX2960/).click();
    await expect(page.getByText(STATEMENT_ERROR)).toBeVisible();

    await app.open(`/account/statement/QX1204/${simulator.world.guests.dora.corvelId}`);
    await expect(page.getByRole('row')).toHaveCount(8);
    // The conversion fails with a reason from the phone, but the guest is expected to read a
    // general message, unlike the keychain's error, which is shown word for word.
    await page.evaluate(() => {
      const pdf = window.phone?.pdf;
      if (pdf) pdf.fromHtml = (_html, _options, _done, failed) => failed('No space left');
    });
    await button(page, 'Download PDF').click();
    await expect(page.getByText('An unknown error has occurred')).toBeVisible();
  });
});
