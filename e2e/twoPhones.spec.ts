import { fillIn, press } from './checkinSteps';
import { App, test as base, expect } from './fixtures';

/** A second phone, on which the same guest is signed in. */
const test = base.extend<{ other: App }>({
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
