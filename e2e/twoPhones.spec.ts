/*
 * Lets two phones of one guest change the same record, and checks that neither undoes what the
 * other entered. Both load the record first, then one saves, and then the other saves from a form
 * that was filled before. The result is read from the simulated world or from the second phone's
 * page.
 */
import { fillIn, press } from './checkinSteps';
import { App, test as base, expect } from './fixtures';

/** A second phone, on which the same guest is signed in. */
const test = base.extend<{ other: App }>({
  // The simulator is named only so that the runner sets it up before this page opens. A page made
  // straight from the browser has a context of its own, so the two phones share no storage.
  other: async ({ browser, address, simulator: _freshWorld }, use) => {
    const page = await browser.newPage();
    await use(new App(page, address));
    await page.close();
  },
});

test('what two phones enter at check-in stays', async ({ app, page, other, simulator }) => {
  await Promise.all(
    [app, other].map(phone => phone.openSignedIn('/checkin/0/guestInformation', 'faye@example.com')),
  );
  // The second phone must hold the old city before the first one saves Salem, or there would be no
  // stale value to send back.
  await expect(other.page.getByLabel('City')).toHaveValue('Portland');

  await fillIn(page, { City: 'Salem' });
  await press(page, /^Next: /);
  await expect(page).toHaveURL(/travelDocument\/select$/);
  await fillIn(other.page, { 'Address Line 2 (Optional)': 'Apt 4' });
  await press(other.page, /^Next: /);
  await expect(other.page).toHaveURL(/travelDocument\/select$/);
  expect(simulator.world.checkins.get('QX5440')?.checkinGuests[0]?.addresses).toMatchObject([
    { street1: '48 Larkspur Lane', street2: 'Apt 4', city: 'Salem' },
  ]);
});

test('the profile keeps what was changed on another device', async ({ app, page, other }) => {
  const openContact = async (phone: App) => {
    await phone.openSignedIn('/account/profile');
    await press(phone.page, 'Contact Info');
    await expect(phone.page.getByText('12 Harbour Steps')).toBeVisible();
  };
  await Promise.all([app, other].map(openContact));
  const change = async (entries: Record<string, string>) => {
    await press(page, 'Edit Profile Button');
    await fillIn(page, entries);
    await press(page, 'Save Changes');
    await expect(page.getByText(Object.values(entries).join())).toBeVisible();
  };
  await change({ 'Address Line 1': '7 Quay Lane' });

  // The record is not read again within five seconds.
  await expect(async () => {
    // The same button opens and closes the form, so the pattern takes either of its names. A round
    // that finds the old address fails after two seconds, and the next press toggles the form
    // again until it opens with the new one.
    await press(other.page, /^(Edit Profile|Toggle Profile Edit) Button$/);
    await expect(other.page.getByLabel('Address Line 1')).toHaveValue('7 Quay Lane', { timeout: 2000 });
  }).toPass();
  await fillIn(other.page, { 'Phone Number': '2065550199' });
  // The second phone's form is open with its old city while this is saved. Its own save must then
  // carry the phone number without putting the old city back.
  await change({ City: 'Tacoma' });
  await press(other.page, 'Save Changes');
  await expect(other.page.getByText('(206) 555-0199')).toBeVisible();
  await expect(other.page.getByText(/7 Quay Lane\s+Tacoma/)).toBeVisible();
});
