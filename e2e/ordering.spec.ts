/*
 * Orders from the venues and from the stateroom, and checks both what the guest sees and what
 * reached the ship. The tests set the simulator aboard at a fixed hour, fill a basket through the
 * page, and then compare totals, confirmations and the recorded requests. Refusals are made in two
 * ways: by switching off an item or a venue in the world, or by planning a failed reply. Most of
 * what is tested is that the basket survives: a restart, a refusal, a sign-in or a step back.
 */
import type { Page } from '@playwright/test';
import type { Simulator } from '../simulator/server/simulator';
import { expect, test } from './fixtures';
import { addItem, button, heading, setClock } from './steps';

const CAFE = '/content/main/venues/bowlinebean';

const tick = (page: Page, name: string) => page.getByRole('checkbox', { name });
/**
 * Keeps only the POST requests whose path contains the given text, failed ones included, so its
 * length tells how often the app tried.
 */
const sent = ({ traffic }: Simulator, path: string) =>
  traffic.requests.filter(request => request.method === 'POST' && request.path.includes(path));

// Runs before the hook of the nested group, so Ann signs in with the place and the hour already
// set.
test.beforeEach(({ simulator }) => {
  simulator.world.place = 'aboard';
  setClock(simulator, 5, '14:00');
});

test.describe('signed in as Ann', () => {
  test.beforeEach(async ({ app, page }) => {
    await app.signIn();
    await expect(page).not.toHaveURL(/#\/login/);
  });

  test('she orders two items over a restart, follows the order and finds it on her statement', async ({
    app,
    page,
    simulator,
  }) => {
    await app.open('/atYourService');
    await expect(page.getByLabel(/Trattoria Velmo.*Closed For Mobile Ordering/)).toBeAttached();
    await page.getByRole('link', { name: /^Bowline and Bean/ }).click();
    // The callback works on the item while its page is open, before it goes into the basket.
    await addItem(page, 'Latte', async () => {
      await button(page, 'Oat milk').click();
      await button(page, 'Extra shot').click();
      await button(page, 'Increase').click();
      await page.getByLabel(/dietary restrictions/).fill('Extra hot');
      // Two lattes, each with oat milk for 0.75 and an extra shot for 1.15: 12.80 in all leaves
      // 4.50 for a plain one.
      await expect(heading(page, 'Item Total: $12.80')).toBeVisible();
    });
    // The lattes have to be in the basket still when the app comes back, which the count of three
    // shows: two lattes and a tart.
    await app.restart();
    await addItem(page, 'Lemon Tart');
    await button(page, 'View Cart (3)').click();
    await expect(page.getByText('Oat milk($0.75), Extra shot($1.15), Extra hot')).toBeVisible();
    // 12.80 for the lattes and 3.50 for the tart.
    await expect(heading(page, 'Order Total: $16.30')).toBeVisible();
    // A double click stands for an impatient guest; it must lead to one order, as the count of
    // requests proves.
    await button(page, 'Submit Order').dblclick();

    await expect(page.getByRole('main')).toContainText(/#111 .* Bowline and Bean on Deck 11, forward/);
    expect(sent(simulator, '/create')).toHaveLength(1);
    await button(page, 'View My Order').click();
    const order = page.getByRole('article', { name: /#111/ });
    // A restart brings the next refresh forward from 15 seconds to 3.
    const shows = (text: string) =>
      expect(async () => {
        // Each attempt restarts the app and allows five seconds, enough for the refresh that comes
        // after three.
        await app.restart();
        await expect(order).toContainText(text, { timeout: 5000 });
      }).toPass();
    // The text of neighbouring elements is joined without spaces, hence 'shotExtra' and 'hot1'.
    await shows('2 - Latte : Oat milk, Extra shotExtra hot1 - Lemon Tart');
    // Makes the orders a minute older instead of waiting until they are ready.
    for (const one of simulator.world.ordering.venueOrders) one.placedAt -= 60_000;
    await shows('ready for pickup. Please proceed toward Bowline and Bean on Deck 11');

    // Back from the order leads to the menu, where the basket has to be empty after the purchase.
    await page.goBack();
    await expect(page).toHaveURL(new RegExp(`${CAFE}$`));
    await expect(button(page, /View Cart/)).toBeHidden();
    await app.open('/account/statement');
    await expect(page.getByRole('main')).toContainText(/Bowline and Bean.*16\.30/i);
  });

  test('"Order Now" leads to the menu, and refusals keep the basket', async ({ app, page, simulator }) => {
    const { switchedOff } = simulator.world.ordering;
    await app.open('/dining/gingerheron');
    await button(page, 'Order Now').click();
    await addItem(page, 'Heron Roll');
    await addItem(page, 'Green Tea');
    await button(page, 'View Cart (2)').click();

    // Switched off only when it is already in the basket, so the refusal comes with the order and
    // not on the menu.
    switchedOff.add('GHE-heron-roll');
    await button(page, 'Submit Order').click();
    await expect(page.getByRole('dialog')).toContainText(/no longer available.*Heron Roll/s);
    await page.keyboard.press('Escape');
    // The refused order still holds both items; the guest takes the missing one out herself, which
    // leaves one.
    await button(page, 'View Cart (2)').click();
    await page.getByRole('link', { name: 'Edit Heron Roll' }).click();
    await button(page, 'Remove From Order').click();
    await button(page, 'View Cart (1)').click();

    // Now the venue as a whole is closed, and the app leads to the hub instead of back to the
    // basket.
    switchedOff.add('GHE');
    await button(page, 'Submit Order').click();
    await expect(page.getByRole('dialog')).toContainText('This venue is now closed');
    await button(page, 'OK').click();
    await expect(heading(page, 'At Your Service')).toBeVisible();

    switchedOff.clear();
    // The venue is open again, and the step back has to find the remaining item still in the
    // basket.
    await page.goBack();
    // A gateway timeout leaves open whether the order arrived, so the message sends the guest to
    // her orders before she tries again.
    simulator.traffic.planned.push({ path: '/create', method: 'POST', times: 1, status: 504 });
    await button(page, 'Submit Order').click();
    await expect(page.getByTestId('error')).toContainText('Please look at Your Orders');
    await button(page, 'Submit Order').click();
    await expect(page.getByRole('main')).toContainText('Ginger Heron on Deck 10, aft');
    // One request for each press of the button: the missing item, the closed venue, the timeout
    // and the one that succeeded.
    expect(sent(simulator, '/create')).toHaveLength(4);
  });

  test('she sends each kind of stateroom request, and only what the open section shows', async ({
    app,
    page,
    simulator,
  }) => {
    const submit = async (confirmation: RegExp) => {
      await button(page, 'Submit Order').click();
      await expect(page.getByRole('main')).toContainText(confirmation);
    };
    await app.open('/inRoomOrdering');
    await button(page, 'Pick up').click();
    // Ticked in a section that is then left. The order from 'Delivery' must not count it, and is
    // refused as empty.
    await tick(page, 'Laundry').check();
    await button(page, 'Delivery').click();
    await submit(/You must select at least one/);

    await tick(page, 'Water 1.5 l').check();
    await page.getByLabel('Quantity: Water 1.5 l').selectOption('3');
    await tick(page, 'Slippers [pair]').check();
    // Fails once, so the same choice can be sent again after the detour to the orders.
    simulator.traffic.planned.push({
      path: '/servicerequest/v1.0.0/order',
      method: 'POST',
      times: 1,
      status: 500,
    });
    await submit(/could not be submitted/);
    await button(page, 'View Orders').click();
    await expect(heading(page, 'Your Orders')).toBeVisible();
    await page.goBack();
    // The ticks and the quantity are not entered again: they have to be there still after the step
    // back.
    await button(page, 'Delivery').click();
    await submit(/Confirmed!Your order will be sent to your \w+ shortly\.View/);

    for (const [section, amenity, confirmation] of [
      ['Pick up', 'Misc. items', /Confirmed!Your item will be picked up/],
      ['Service Request', 'Open the safe', /Thank you for submitting/],
    ] as const) {
      await button(page, 'Order More').click();
      await button(page, section).click();
      await tick(page, amenity).check();
      await submit(confirmation);
    }
    // Passes over the first five orders in the world. The three that remain show no laundry and no
    // trace of the failed attempt, and slippers without a chosen quantity count as one.
    expect(simulator.world.ordering.serviceOrders.slice(5).map(order => order.serviceRequest)).toEqual([
      'Delivery:\nSlippers [pair]: 1, Water 1.5 l: 3\n\n',
      'Pick up:\nMisc. items',
      'Service Request:\nOpen the safe',
    ]);
    await button(page, 'View My Order').click();
    await app.restart();
    // The order of the pattern matters: the request sent last stands first.
    await expect(page.getByRole('main')).toContainText(
      /1 - Open the safe.*1 - Misc\. items.*3 - Water 1\.5 l/,
    );
  });
});

test('a guest signs in at "View Cart" and comes back to the summary', async ({ app, page }) => {
  await app.open(CAFE);
  await addItem(page, 'Mocha');
  await button(page, 'View Cart (1)').click();
  await button(page, 'Yes').click();
  // More than one button may carry such a name, and a click on several matches would throw, so the
  // first is taken.
  await page
    .getByRole('button', { name: /log in|sign in/i })
    .first()
    .click();
  await app.fillInLogin();
  // The mocha was chosen before the sign-in and has to be in the basket after it.
  await expect(heading(page, 'Order Total: $5.00')).toBeVisible();
  await page.getByRole('link', { name: 'Edit Mocha' }).click();
  await button(page, 'Remove From Order').click();
  // With the last item gone there is nothing to sum up, so the app shows the menu.
  await expect(heading(page, 'Coffee and Tea')).toBeVisible();
});

test('Carl is asked to add his booking', async ({ app, page }) => {
  await app.openSignedIn(CAFE, 'carl@example.com');
  await addItem(page, 'Mocha');
  await button(page, 'View Cart (1)').click();
  await button(page, 'Add').click();
  await expect(page).toHaveURL(/bookings\/missing/);
});

test('a menu that cannot be loaded offers a second try', async ({ app, page, simulator }) => {
  // Planned so often that repeated tries by the app itself fail too. Emptying the list later lets
  // the next request through.
  simulator.traffic.planned.push({ path: '/anchor/api/search', times: 999, status: 500 });
  await app.open(CAFE);
  await expect(button(page, 'Try Again')).toBeVisible();
  simulator.traffic.planned.length = 0;
  await button(page, 'Try Again').click();
  await expect(heading(page, 'Coffee and Tea')).toBeVisible();
  await app.open('/content/main/venues/trattoriavelmo');
  await expect(page.getByText('This venue is now closed')).toBeVisible();
  // Every plain object inherits a property of this name, so a careless lookup of the venue would
  // find something. It has to be treated as a venue that takes no orders.
  await app.open('/content/main/venues/constructor');
  await expect(page.getByText('You cannot order ahead')).toBeVisible();
});

// The same hub gives two guests different titles ashore, and offers neither of them food or
// drinks.
for (const [email, title] of [
  ['ann@example.com', /wi-?fi/i],
  ['dora@example.com', /at your service/i],
] as const) {
  test(`ashore the hub offers ${email} no venues`, async ({ app, page, simulator }) => {
    simulator.world.place = 'ashore';
    await app.openSignedIn('/atYourService', email);
    await expect(page.getByRole('main')).toContainText(title);
    await expect(page.getByText('Food and Drinks')).toBeHidden();
  });
}
