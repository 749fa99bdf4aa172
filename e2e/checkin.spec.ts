/*
 * Walks guests through check-in and compares what the pages show with the check-in that the
 * simulated server holds. Most tests sign in straight at a step, whose address carries the guest's
 * position in the booking, as in `/checkin/0/flightDetails`, then fill the form and read the
 * result through `storedCheckin`. That record exists only once the app has asked for it, so a page
 * has to load first. To test recovery, refused or lost saves are queued in
 * `simulator.traffic.planned`, or the stored record is changed and the app told to reload. Labels,
 * regions and focus double as checks on accessibility.
 */
import type { Simulator } from '../simulator/server/simulator';
import { DEMO_PASSWORD } from '../simulator/world/accounts';
import { invalidFields } from './accessibility';
import { DATES, EXPIRY, fillIn, NUMBER, openStep, press, sendDocument } from './checkinSteps';
import { expect, test } from './fixtures';
import { enterCard } from './payment';
import { onPhone } from './phone';
import { goTo, HOME, untilIdle } from './steps';

/**
 * Also part of the path that saves go to, which is how planned failures and request filters pick
 * out this booking.
 */
const PARTY_BOOKING = 'QX5440';

/** What the server holds for Faye's party. */
const storedCheckin = ({ world }: Simulator) => {
  // Hands out the server's own record, not a copy: tests write into it, and the app shows the
  // change after a reload.
  const checkin = world.checkins.get(PARTY_BOOKING);
  if (!checkin) throw new Error('The app has not asked for the check-in yet');
  return checkin;
};

test.describe('in Los Angeles', () => {
  // Behind UTC, where midnight UTC on 1 May is 17:00 on 30 April. A date that passed through local
  // time on its way to the screen or the server could slip by a day.
  test.use({ timezoneId: 'America/Los_Angeles' });

  test('a guest checks in from the overview to the boarding pass', async ({ app, page, simulator }) => {
    await app.openSignedIn('/checkin', 'faye@example.com');
    await expect(page.getByText('There are 4 guests in your booking')).toBeVisible();
    await press(page, 'Continue');
    await expect(page.getByRole('dialog', { name: 'Select a guest' })).toBeFocused();
    await page
      .getByRole('listitem', { name: 'Gil Arden' })
      .getByRole('button', { name: 'start check-in' })
      .click();
    await press(page, 'Next: Guest Information');
    await expect(page.getByRole('dialog', { name: 'Step 2 of 6, Guest Information' })).toBeFocused();

    // Stays disabled until the required fields are filled; the fields below and the ticked "No
    // middle name" are what release it.
    await expect(page.getByRole('button', { name: /^Next: / })).toBeDisabled();
    await page.getByLabel('No middle name').check();
    await fillIn(page, {
      Country: 'ca',
      'Address Line 1': '9 Alder Row',
      City: 'Victoria',
      'State / Province': 'BC',
      'Postal/Zip code': 'V8W 1A1',
      'Primary Phone': '+1 250 555 0188',
    });
    await press(page, /^Next: /);

    // The offer depends on the guest: this kind is closed to Gil, while Faye opens it in the
    // Sydney test.
    await expect(page.getByRole('button', { name: /Non-driver Id \(unavailable\)/i })).toBeDisabled();
    await expect(page.getByRole('button', { name: /Driver's License/i })).toBeEnabled();
    await press(page, /^Verify Passport$/);
    await sendDocument(page, { 'Country of Issue': 'ca', ...NUMBER, ...DATES, 'Country of Birth': 'ca' });

    // Both flights use the same labels, such as "Departure Time", so each form is filled inside
    // its own region.
    const before = page.getByRole('region', { name: 'Before the Cruise' });
    const after = page.getByRole('region', { name: 'After the Cruise' });
    await before.getByRole('checkbox').uncheck();
    await fillIn(before, { 'Copy flight details from another guest': 'Faye Arden' });
    // Shows that Faye's flight has been copied into the form before the test goes on to the next
    // one.
    await expect(before.getByLabel('Departure Time')).toHaveValue('07:45');
    await after.getByRole('checkbox').uncheck();
    // The flight number has spaces around it on purpose: it must be stored as "88", and the time
    // 13:05 as "1305".
    await fillIn(after, {
      'Airline name': 'AS',
      'Flight Number': ' 88 ',
      'Departure airport': 'SEA',
      'Departure date (MM/DD/YYYY)': '2099-05-01',
      'Departure Time': '13:05',
      'Arrival airport': 'PDX',
      'Arrival Date': '2099-05-01',
      'Arrival Time': '14:00',
    });
    await press(page, 'Next: Emergency Contact');

    // An accent and an apostrophe must pass as a name. The phone number loses its punctuation and
    // is stored as 2505550100.
    await fillIn(page, { 'Full Name of Emergency Contact': "Zoë O'Hara", 'Phone Number': '(250) 555-0100' });
    await press(page, 'Next: Payment Method');

    await press(page, 'Credit Card');
    await press(page, 'Copy from Home Address');
    await fillIn(page, { 'Name on card': 'Gil Arden' });
    // Pressed before any card is entered, to see the focus go to the message. The form itself goes
    // out with the second press, after the card has been accepted.
    await press(page, 'Save & Continue');
    const cardMessage = page.getByText('Please complete your card details.');
    await expect(cardMessage).toBeFocused();
    await enterCard(page);
    // The form is not sent until the gateway has taken the card.
    await expect(cardMessage).toBeHidden();
    await press(page, 'Save & Continue');
    await expect(page).toHaveURL(/overview$/);

    const { checkinGuests, checkinPayers, emergencyContacts } = storedCheckin(simulator);
    // `toMatchObject` also compares the length of arrays, so this demands exactly one payer. The
    // city is Gil's home address, copied by the button, and the first name is stored in capitals.
    expect(checkinPayers).toMatchObject([
      { firstName: 'GIL', nameCity: 'Victoria', creditCardLastFour: '1111' },
    ]);
    expect(emergencyContacts).toMatchObject([{ contactPhones: [{ number: '2505550100' }] }]);
    // Position 1 is Gil. His first flight has to equal the one stored for Faye at position 0, and
    // his typed flight follows with direction "T". The expiry date must still be 1 May at midnight
    // UTC, in spite of the time zone.
    expect(checkinGuests[1]).toMatchObject({
      addresses: [{ countryCode: 'ca', phones: [{ number: '12505550188' }, { number: '1' }] }],
      immigrationDocInfos: [{ documentNumber: 'AB123456', expirationDate: '2099-05-01T00:00:00.000Z' }],
      guestFlightDetails: [
        { flightSegmentDetail: { ...checkinGuests[0]?.guestFlightDetails?.[0]?.flightSegmentDetail } },
        { directionCode: 'T', flightSegmentDetail: { flightNumber: '88', departureTime: '1305' } },
      ],
    });
    // Saving Gil must leave the documents of the guest at position 3 as they were.
    expect(checkinGuests[3]?.immigrationDocInfos).toHaveLength(1);

    // The pattern is case-sensitive: "close" leaves check-in, whereas "Close" in other tests
    // dismisses the message about a failed save.
    await press(page, /^close$/);
    await press(page, 'yes, exit');
    await expect(page).toHaveURL(HOME);
    await app.open('/account/boardingPass');
    await expect(page.getByText('Mr. Gil Arden')).toBeVisible();
    await expect(page.getByRole('img', { name: 'Boarding Pass Barcode' })).toHaveCount(1);
  });
});

test.describe('in Sydney', () => {
  // Ahead of UTC, the opposite case to Los Angeles: local midnight on 1 June is 14:00 on 31 May in
  // UTC, so a careless conversion would lose a day here.
  test.use({ timezoneId: 'Australia/Sydney' });

  test('each kind of document replaces the one before it, and opens again as saved', async ({
    app,
    page,
    simulator,
  }) => {
    const birth = { 'Country of Birth': 'us', 'Place of Birth': 'Salem' };
    const enhancedId = { 'Country of Issue': 'CA', 'Province of Issue': 'BC', ...NUMBER, ...DATES, ...birth };
    const card = { 'Country of Issue': 'us', [EXPIRY]: '2099-06-01', ...birth };
    await app.openSignedIn('/checkin/0/travelDocument', 'faye@example.com');

    // Each entry holds the button, the type code to be stored, the fields to fill and the country
    // that the summary must show. The order counts, as every document overwrites the one before it
    // and the last, Nexus, is opened again after the loop.
    for (const [kind, documentType, entries, country] of [
      ["Driver's License", 'd', enhancedId, 'Canada'],
      ['Non-driver', 'e', enhancedId, 'Canada'],
      ['Birth Certificate', 'b', {}, ''],
      ['Sentri', 's', card, 'United States'],
      ['Fastcard', 'f', card, 'United States'],
      ['Nexus', 'n', card, 'United States'],
    ] as const) {
      await press(page, kind);
      await sendDocument(page, entries);
      // `others` must come out empty: a second entry would mean that the new document was added
      // beside the old one.
      const [stored, ...others] = storedCheckin(simulator).checkinGuests[0]?.immigrationDocInfos ?? [];
      // The comparison by identity picks the two kinds that were given a number. From the birth
      // certificate on, the number has to be gone, so AB123456 may not linger from the replaced
      // licence.
      expect([stored?.documentType, stored?.documentNumber, others]).toEqual([
        documentType,
        entries === enhancedId ? 'AB123456' : undefined,
        [],
      ]);
      // Leaves and reopens the step, so the summary shows the saved document. "Edit document" then
      // leads back to the list of kinds, where the next round begins.
      await press(page, /^back$/);
      await openStep(page, 'Faye Arden', 'Travel Documents');
      await expect(page.getByText('Country of Issue').locator('..')).toContainText(country);
      await press(page, 'Edit document');
    }

    await press(page, 'Nexus');
    await expect(page.getByLabel(EXPIRY)).toHaveValue('2099-06-01');
    await expect(page.getByLabel('Place of Birth')).toHaveValue('Salem');
    await page.getByRole('link', { name: 'Visa Requirement' }).click();
    await expect(page.getByRole('heading', { name: 'Important Visa Notice' })).toBeVisible();
  });
});

test('a grey button shows what is wrong once it is tapped, and sends nothing', async ({
  app,
  page,
  simulator,
}) => {
  // Reads the labels of the fields now marked as invalid, so the list can be polled before and
  // after a tap.
  const faults = () => invalidFields(page);
  /** Opens the step and taps "Next". The focus has to move to the field with the label. */
  const tapNext = async (step: string, label: string, message: string) => {
    await goTo(page, `/checkin/${step}`);
    const next = page.getByRole('button', { name: /^Next: / });
    await expect(next).toBeDisabled();
    await expect.poll(faults).toEqual([]);
    // Playwright would wait for an enabled button, so the click is forced. A natively disabled
    // button gets no click event; this one has to be grey and still react.
    await next.click({ force: true });
    // The focused field and the message may belong to different faults: for Gil the focus goes to
    // "Middle Name" while "Enter an address" shows as well.
    await expect(page.getByLabel(label, { exact: true }).first()).toBeFocused();
    await expect(page.getByText(message)).toBeVisible();
  };

  await app.openSignedIn('/checkin', 'faye@example.com');
  await expect(page.getByText('There are 4 guests in your booking')).toBeVisible();
  // The gaps skip positions 1 and 2. Ines gets an expired document and Faye the flight number
  // "AS4", so their forms open with saved values that are wrong.
  const [faye, , , ines] = storedCheckin(simulator).checkinGuests;
  Object.assign(ines?.immigrationDocInfos?.[0] ?? {}, { expirationDate: '2020-05-01T00:00:00.000Z' });
  Object.assign(faye?.guestFlightDetails?.[0]?.flightSegmentDetail ?? {}, { flightNumber: 'AS4' });
  // The app already holds the old record, so it has to fetch the changed one, and the wait lets
  // that finish before a step opens.
  await page.evaluate("testHooks.store.dispatch({ type: 'olci/reloadOlciData' })");
  await untilIdle(page);

  await tapNext('1/guestInformation', 'Middle Name', 'Enter an address');
  await tapNext('3/travelDocument/passport', 'Confirm Document #', 'Enter a valid date');
  await tapNext('1/travelDocument/nexusCard', 'Country of Issue', 'Accept the visa requirement');
  await tapNext('1/emergencyContact', 'Full Name of Emergency Contact', 'Invalid phone number');
  await tapNext('0/flightDetails', 'Flight Number', 'Invalid flight number');
  // This opens a second, empty flight form. Its fields must not count as wrong before the next
  // tap, so the list keeps its single entry.
  await page.getByRole('region', { name: 'After the Cruise' }).getByRole('checkbox').uncheck();
  await expect.poll(faults).toEqual(['Flight Number']);
  // Looks for saves of this booking alone; reading it uses other methods and is allowed.
  const saves = simulator.traffic.requests.filter(
    ({ method, path }) => method === 'PUT' && path.includes(PARTY_BOOKING),
  );
  expect(saves).toEqual([]);
});

test('a payment method is removed, paid in cash and copied from another guest', async ({ app, page }) => {
  await app.openSignedIn('/checkin/1/paymentMethod', 'dora@example.com');
  const covered = page.getByText('Already covered by Dora Meyer with VISA ending in 4242.');
  await expect(covered).toBeVisible();
  await page.getByRole('link', { name: 'Delete' }).click();

  await press(page, 'Cash/Pre-paid Card');
  await expect(page.getByText('please bring $420.00')).toBeVisible();
  await press(page, 'Save & Continue');
  // Anchored so that it cannot match "Save & Continue", which was pressed just before.
  await press(page, /^Continue$/);
  await openStep(page, 'Emil Meyer', 'Payment Method');
  // Takes back the choice of cash, which brings back the form and its list of guests to copy from.
  await page.getByRole('link', { name: 'Undo' }).click();

  await fillIn(page, { 'Copy payment method from': 'Dora Meyer' });
  await press(page, /^Continue$/);
  await openStep(page, 'Emil Meyer', 'Payment Method');
  await expect(covered).toBeVisible();

  await press(page, 'Save & Continue');
  await openStep(page, 'Dora Meyer', 'Payment Method');
  // Emil's removal and copy must not have touched the card of Dora, on whom his payment depends.
  await expect(page.getByText('Card On File: VISA ending in 4242')).toBeVisible();
  await page.getByRole('link', { name: 'Delete' }).click();
  await press(page, 'Info Icon');
  await expect(page.getByRole('heading', { name: 'Onboard Accounts' })).toBeVisible();
});

test('a refused save keeps the form, and a restart gives it to no other guest', async ({
  app,
  page,
  simulator,
}) => {
  await app.openSignedIn('/checkin/0/guestInformation', 'faye@example.com');
  // The first press meets the planned 400 and the second goes through. Nothing is typed in
  // between, so the second save succeeds with the right values only if the form kept them.
  const sendAgainAfterRefusal = async () => {
    simulator.traffic.planned.push({
      path: `/booking/${PARTY_BOOKING}`,
      method: 'PUT',
      times: 1,
      status: 400,
    });
    await press(page, /^Next: /);
    await expect(page.getByText('Your details were not saved.')).toBeVisible();
    await press(page, /^Close$/);
    await press(page, /^Next: /);
  };
  await fillIn(page, { City: 'Salem' });
  await sendAgainAfterRefusal();
  await expect(page).toHaveURL(/travelDocument\/select$/);
  expect(storedCheckin(simulator).checkinGuests[0]?.addresses).toMatchObject([
    { city: 'Salem', phones: [{ number: '15035550117' }, { number: '1' }] },
  ]);

  await app.open('/checkin/0/flightDetails');
  await fillIn(page.getByRole('region', { name: 'Before the Cruise' }), { 'Flight Number': '7' });
  await sendAgainAfterRefusal();
  // The repeated save of the flight has led on to the emergency contact, so this form is filled
  // without opening it by address.
  await fillIn(page, { 'Full Name of Emergency Contact': 'Ruth Lee', 'Phone Number': '2505550100' });
  await sendAgainAfterRefusal();
  await expect(page).toHaveURL(/paymentMethod$/);
  // The empty objects stand for the other three guests, as the array must have the same length.
  // The contact's full name is kept whole in `lastName`.
  expect(storedCheckin(simulator)).toMatchObject({
    checkinGuests: [{ guestFlightDetails: [{ flightSegmentDetail: { flightNumber: '7' } }] }, {}, {}, {}],
    emergencyContacts: [{ lastName: 'Ruth Lee' }],
  });

  await app.open('/checkin/0/travelDocument/passport');
  await fillIn(page, { [EXPIRY]: '2099-01-01' });
  // `replaceState` fires no navigation event, so the running app does not notice that the address
  // now names the guest at position 3. The restart then opens that guest while Faye's unsent date
  // is the last thing typed.
  await page.evaluate(() => history.replaceState(history.state, '', '#/checkin/3/travelDocument/passport'));
  await app.restart();
  // The other guest's own document must appear, and without the date typed for Faye.
  await expect(page.getByLabel('Document #', { exact: true })).toHaveValue('X55123404');
  await expect(page.getByLabel(EXPIRY)).not.toHaveValue('2099-01-01');
});

test('after a refused save, a form that is back at its first values moves on', async ({
  app,
  page,
  simulator,
}) => {
  // Refuses every save this test makes, so moving on cannot be the result of a successful one.
  simulator.traffic.planned.push({
    path: `/booking/${PARTY_BOOKING}`,
    method: 'PUT',
    times: 999,
    status: 400,
  });
  // `first` must be exactly the loaded value. Waiting for it keeps the form from loading over the
  // change, and typing it again leaves nothing to save, so the second press has to move on by
  // itself.
  const changeAndRestore = async (label: string, change: string, first: string) => {
    const field = page.getByLabel(label).first();
    await expect(field).toHaveValue(first);
    await field.fill(change);
    await press(page, /^Next: /);
    await press(page, /^Close$/);
    await field.fill(first);
    await press(page, /^Next: /);
  };
  await app.openSignedIn('/checkin/0/guestInformation', 'faye@example.com');
  await changeAndRestore('City', 'Salem', 'Portland');
  await expect(page).toHaveURL(/travelDocument/);
  await app.open('/checkin/0/flightDetails');
  await changeAndRestore('Flight Number', '7', '412');
  await expect(page).toHaveURL(/emergencyContact$/);
});

test('a flight whose save lost its answer is not sent again once the form shows that it has arrived', async ({
  app,
  page,
  simulator,
}) => {
  await app.openSignedIn('/checkin/0/flightDetails', 'faye@example.com');
  const flightNumber = page.getByLabel('Flight Number').first();
  await expect(flightNumber).toHaveValue('412');
  const path = `/booking/${PARTY_BOOKING}`;
  // With `lose` the server carries out the save but the answer is an error. As this holds for each
  // further PUT too, a second save would fail again; the step can be left only because the
  // reloaded form finds 7 already stored.
  simulator.traffic.planned.push({ path, method: 'PUT', times: 999, lose: true, status: 504 });
  await flightNumber.fill('7');
  await press(page, /^Next: /);
  await press(page, /^Close$/);
  await press(page, /^Next: /);
  await expect(page).toHaveURL(/emergencyContact$/);
});

test('a flight number whose save lost its answer can be changed back', async ({ app, page, simulator }) => {
  await app.openSignedIn('/checkin/0/flightDetails', 'faye@example.com');
  const before = page.getByRole('region', { name: 'Before the Cruise' });
  // Reads the record anew at each call, so it can be polled and also used inside the route below.
  const storedNumber = () =>
    storedCheckin(simulator).checkinGuests[0]?.guestFlightDetails?.[0]?.flightSegmentDetail?.flightNumber;
  await expect(before.getByLabel('Flight Number')).toHaveValue('412');

  const { planned } = simulator.traffic;
  const path = `/booking/${PARTY_BOOKING}`;
  planned.push({ path, method: 'PUT', times: 1, lose: true, status: 504 });
  await fillIn(before, { 'Flight Number': '7' });
  // The document cannot be read again either, so the form goes on holding the number that was read first.
  await page.route(`**${path}/**`, async route => {
    // While the server holds 412, reads pass. As soon as the lost save has stored 7 they are cut
    // off, and saves go on as usual.
    if (route.request().method() === 'GET' && storedNumber() === '7') await route.abort();
    else await route.continue();
  });
  await press(page, /^Next: /);
  await press(page, /^Close$/);
  expect(storedNumber()).toBe('7');
  // To the form, 412 looks like the value it started with, yet the server holds 7. Skipping the
  // save as "unchanged" would leave the wrong flight stored, so this one must be sent.
  await fillIn(before, { 'Flight Number': '412' });
  // Needs the same pattern as the route above, or reads would stay cut off.
  await page.unroute(`**${path}/**`);
  await press(page, /^Next: /);
  await expect.poll(storedNumber).toBe('412');
});

test('after a failed first load no page offers an empty form', async ({ app, page, simulator }) => {
  // One part of the booking keeps failing, which is enough to leave the app without usable
  // check-in data.
  simulator.traffic.planned.push({ path: `/booking/${PARTY_BOOKING}/country`, times: 999, status: 500 });
  const noBooking = page.getByRole('heading', { name: 'No Booking Found' });
  await app.openSignedIn('/checkin/0/paymentMethod', 'faye@example.com');
  // Waited for first, since on a page that has not been drawn yet the button below would count as
  // hidden.
  await expect(noBooking).toBeVisible();
  await expect(page.getByRole('button', { name: 'Save & Continue' })).toBeHidden();

  await app.open('/checkin/0/travelDocument/nexusCard');
  await expect(page.getByRole('main').filter({ has: noBooking })).toBeVisible();
});

test('the flight form takes reloaded values, keeps what the guest has changed, and copies a flight home', async ({
  app,
  page,
  simulator,
}) => {
  await app.openSignedIn('/checkin/0/flightDetails', 'faye@example.com');
  const before = page.getByRole('region', { name: 'Before the Cruise' });
  const after = page.getByRole('region', { name: 'After the Cruise' });
  // Typed but not sent, so the reload below has to tell this field from the untouched ones.
  await fillIn(before, { 'Flight Number': '7' });

  const [faye] = storedCheckin(simulator).checkinGuests;
  // Keeps Faye's stored flight and changes its arrival alone; the same details, leaving from SEA,
  // then serve as her flight home.
  const flightSegmentDetail = { ...faye?.guestFlightDetails?.[0]?.flightSegmentDetail, arrivalTime: '0915' };
  Object.assign(faye ?? {}, {
    guestFlightDetails: [
      { directionCode: 'O', flightSegmentDetail },
      { directionCode: 'T', flightSegmentDetail: { ...flightSegmentDetail, departCityCode: 'SEA' } },
    ],
  });
  await page.evaluate("testHooks.store.dispatch({ type: 'olci/reloadOlciData' })");

  // The untouched field takes the reloaded 0915, shown as 09:15, while the typed 7 stays although
  // the server still holds another number.
  await expect(before.getByLabel('Arrival Time')).toHaveValue('09:15');
  await expect(before.getByLabel('Flight Number')).toHaveValue('7');
  await expect(after.getByLabel('Departure airport')).toHaveValue('SEA');

  await press(page, /^back$/);
  await openStep(page, 'Gil Arden', 'Flight Details');
  await after.getByRole('checkbox').uncheck();
  // The copy has to follow the region: in "After the Cruise" Gil gets Faye's flight home from SEA,
  // not her flight to the ship.
  await fillIn(after, { 'Copy flight details from another guest': 'Faye Arden' });
  await expect(after.getByLabel('Departure airport')).toHaveValue('SEA');
});

test('the question whether to leave calls the progress saved only while nothing unsent is open', async ({
  app,
  page,
}) => {
  const question = page.getByRole('dialog', { name: 'Leaving Check-in?' });
  // Ends by staying in check-in, so the form is left as it was and the question can be asked again
  // after the next change.
  const isCalledSaved = async () => {
    await press(page, /^close$/);
    await expect(question).toBeVisible();
    // `isVisible` answers at once and does not wait, which is why the question must be on the
    // screen first.
    const isSaid = await question.getByText('your progress is saved').isVisible();
    await press(page, 'no, continue check-in');
    await expect(question).toBeHidden();
    return isSaid;
  };
  await app.openSignedIn('/checkin/0/guestInformation', 'faye@example.com');
  await expect(page.getByLabel('City')).toHaveValue('Portland');
  expect(await isCalledSaved()).toBe(true);
  await fillIn(page, { City: 'Salem' });
  expect(await isCalledSaved()).toBe(false);

  // The changed city was never sent, but its form is no longer open, so the progress counts as
  // saved again.
  await goTo(page, '/checkin/0/paymentMethod');
  await expect(page.getByRole('button', { name: 'Credit Card' })).toBeVisible();
  expect(await isCalledSaved()).toBe(true);
  await press(page, 'Credit Card');
  await press(page, 'Copy from Home Address');
  // A form filled by a button counts as unsent just like a typed one. Portland also shows that
  // "Salem" never reached the stored address.
  await expect(page.getByLabel('City')).toHaveValue('Portland');
  expect(await isCalledSaved()).toBe(false);
});

test('the document menu that nothing links to leads to a form', async ({ app, page }) => {
  await app.openSignedIn('/checkin/1/travelDocumentMenu', 'dora@example.com');
  await expect(page.getByRole('heading', { name: 'Emil Meyer' })).toBeVisible();
  await press(page, 'Edit document');
  await press(page, 'Passport Card');
  await press(page, 'Edit document');
  await press(page, 'Nexus');
  await expect(page.getByRole('heading', { name: 'Enter NEXUS' })).toBeVisible();
});

test('the passes show after a restart without a network', async ({ app, page, simulator }) => {
  await app.openSignedIn('/account/boardingPass', 'dora@example.com');
  await expect(page.getByText('Ms. Dora Meyer')).toBeVisible();
  // The passes were loaded once while online, so after the restart they have to come from what the
  // app kept.
  simulator.world.place = 'offline';
  await app.restart();
  await expect(page.getByRole('img', { name: 'Boarding Pass Barcode' }).first()).toBeVisible();
  await page.getByRole('button', { name: 'Tap for more information' }).first().click();
  await press(page, 'ticket 2');
  // An element scrolled out of sight still passes as visible, so this checks that "ticket 2"
  // really brought it into view.
  await expect(page.getByText('550001004')).toBeInViewport();
  await press(page, 'View front of boarding pass');
  await expect(page.getByText('Mr. Emil Meyer')).toBeVisible();
});

test.describe('on an Android phone', () => {
  test.use({ phone: 'Android' });

  test('Back leads from each step to the guest list, and from there out in one press', async ({
    app,
    page,
  }) => {
    const guestList = /checkin\/select$/;
    const openDocuments = () => openStep(page, 'Faye Arden', 'Travel Documents');
    await app.signIn('faye@example.com');
    // Puts a page before check-in into the history, as the last Back of this test must land there.
    await goTo(page, '/spa');
    await goTo(page, '/checkin/select');
    await openDocuments();
    await press(page, 'Nexus');
    await page.getByRole('link', { name: 'Visa Requirement' }).click();
    const notice = page.getByRole('dialog');
    await expect(notice).toBeVisible();
    // The first Back closes the notice alone. The second goes from the Nexus form straight to the
    // guest list, without stopping at the choice of documents.
    await onPhone(page, 'pressBack');
    await expect(notice).toBeHidden();
    await onPhone(page, 'pressBack');
    await expect(page).toHaveURL(guestList);

    // Each saved passport adds an entry to the history. The next step's code never arrives.
    await page.route('**/FlightDetailsStep-*.js', () => {});
    await openDocuments();
    await press(page, /^Verify Passport$/);
    await sendDocument(page, { 'Country of Issue': 'ca', ...NUMBER, ...DATES, 'Country of Birth': 'ca' });
    // Pressed while the app is still waiting for the code of the next step, and after the saved
    // passport has lengthened the history; one press must still reach the list.
    await onPhone(page, 'pressBack');
    await expect(page).toHaveURL(guestList);

    await openStep(page, 'Faye Arden', 'Payment Method');
    await press(page, 'Credit Card');
    await press(page, 'Info Icon');
    await expect(page.getByRole('heading', { name: 'Onboard Accounts' })).toBeVisible();
    await onPhone(page, 'pressBack');
    await expect(page).toHaveURL(/paymentMethod$/);
    await onPhone(page, 'pressBack');
    await expect(page).toHaveURL(guestList);
    // Three visits to steps lie behind the guest list by now, and none of them may come up again
    // on the way out.
    await onPhone(page, 'pressBack');
    await expect(page).toHaveURL(/#\/spa$/);
  });
});

test.describe('on a phone', () => {
  test.use({ phone: 'iOS' });

  test('photos are taken one after the other, and a failed upload says so', async ({
    app,
    page,
    simulator,
  }) => {
    const takePhoto = async (name: string) => {
      await press(page, name);
      await press(page, 'Take Photo');
    };
    await app.openSignedIn('/account/securityPhoto', 'faye@example.com');
    await takePhoto('Faye Arden');
    await expect(page.getByRole('img', { name: 'Security Photo' })).toHaveCount(1);
    // Only a keyboard makes the ring around it visible.
    await expect(page.getByRole('button', { name: 'Faye Arden' })).toBeFocused();
    await expect(page.locator(':focus')).toHaveCSS('outline-style', 'none');

    // Fails the first upload for Gil only, so the same steps succeed when repeated.
    simulator.traffic.planned.push({ path: '/photo', method: 'POST', times: 1, status: 500 });
    await takePhoto('Gil Arden');
    await expect(page.getByText('Your photo could not be saved.')).toBeVisible();
    await press(page, 'Close Drawer');
    await takePhoto('Gil Arden');
    await expect(page.getByRole('img', { name: 'Security Photo' })).toHaveCount(2);
    // Two entries in the order of the photos show that the failed upload left nothing behind on
    // the server.
    expect(storedCheckin(simulator).photos.map(({ fidelioId }) => fidelioId)).toEqual(['1031', '1032']);
    await press(page, 'view details');
    await expect(page.getByText('Your photo must be:')).toBeVisible();
  });

  test('the questionnaire asks for the password, links the booking and only then offers to leave', async ({
    app,
    page,
    simulator,
  }) => {
    // Tells whether the booking has been linked up to the moment of the call, so calling it from
    // the dialog handler records the order of events.
    const isLinked = () => simulator.traffic.requests.some(({ path }) => path.endsWith('/ssoLinkBooking'));
    const questions: boolean[] = [];
    // Answers three kinds of dialog: a prompt gets the password, the question about leaving is
    // accepted, and anything else is dismissed. The state of the link is noted before the answer,
    // as accepting could change what follows.
    page.on('dialog', dialog => {
      if (dialog.message().includes('You are now leaving')) questions.push(isLinked());
      return dialog.type() === 'prompt'
        ? dialog.accept(DEMO_PASSWORD)
        : dialog.message().includes('You are now leaving')
          ? dialog.accept()
          : dialog.dismiss();
    });
    await app.openSignedIn('/healthQuestionnaire', 'emil@example.com');
    await press(page, 'Verify');
    await expect(
      page.getByRole('link', { name: /questionnaire\?booking=QX5318&id=registered-/ }),
    ).toBeVisible();
    await expect.poll(app.userName).toBeUndefined();
    // A single `true` says two things: the guest was asked once, and the booking was linked by
    // then.
    expect(questions).toEqual([true]);
    await page.goto((await page.getByRole('link', { name: /questionnaire/ }).getAttribute('href')) ?? '');
    await expect(page.getByText('questionnaire of booking QX5318')).toBeVisible();
  });
});

test('without a booking the questionnaire signs nobody out', async ({ app, page }) => {
  await app.openSignedIn('/healthQuestionnaire', 'carl@example.com');
  await expect(page.getByText('We ran into an issue on our end.')).toBeVisible();
  // The boarding pass page answers with its own text about check-in, which shows that Carl is
  // still signed in after the error.
  await app.open('/account/boardingPass');
  await expect(page.getByText('Boarding passes require online check-in')).toBeVisible();
});
