/*
 * Follows a cart from the booking forms, or from lines placed straight into the simulator, through
 * checkout to the payment, and then compares the simulator's list of payments with what the guest
 * was told. That list is the real measure: it shows whether a purchase happened once, not at all,
 * or despite a lost answer. Most tests fill the cart before the sign-in, so that the app loads it
 * from the server, and plan a failure just before the step that is to meet it.
 */
import type { Page } from '@playwright/test';
import { TEST_CARDS } from '../simulator/server/families/gateway';
import type { Simulator } from '../simulator/server/simulator';
import { compactDate, isoDate } from '../simulator/world/clock';
import { createFlags } from '../simulator/world/flags';
import type { CartLine } from '../simulator/world/shop';
import { fingerOver } from './finger';
import { expect, test } from './fixtures';
import { checkOutCart, enterCard, payByCard } from './payment';
import { onPhone } from './phone';
import { button, goTo, HOME, setClock, withoutNewCode } from './steps';

const DORA = 'dora@example.com';
const BOOKING = 'QX5318';

/** The walking tour on the third morning, at $60 for each guest. */
const WALK = 32010;

/**
 * Costs $60, the price of the walk for one guest, and carries no credit, so the whole amount has
 * to be billed.
 */
const EMILS_TOUR: CartLine = {
  id: 'tour',
  type: 'EXCURSION_CUTOFF',
  guestId: 5004,
  fidelioId: '1004',
  blockId: WALK,
  priceCode: 'A',
};

/** A seat at Copper Grill on the third evening, which Dora's credit covers. */
const FREE_SEAT: CartLine = {
  id: 'table',
  type: 'DINING',
  guestId: 5003,
  blockId: 2131900,
  quantity: 1,
  promos: [{ guestId: 5003, promoCode: 'TABLE1' }],
};

/** A Deep Sea Massage on the second day, at $149. */
const treatment = ({ world }: Simulator): CartLine => {
  // Day 2 is the first day plus one. The item's id and the service date both come from this value,
  // so they cannot disagree.
  const day = world.voyages.next.firstDay.plus({ days: 1 });
  const itemId = `101-${compactDate(day)}-1400`;
  return { id: 'treatment', type: 'SPA', guestId: 5004, treatmentId: 101, itemId, serviceDate: isoDate(day) };
};

/** Sends the open booking form, and follows the first suggestion to its screen. */
const addAndFollowSuggestion = async (page: Page, added: string, route: RegExp) => {
  await button(page, 'Add to Cart').click();
  const modal = page.getByRole('dialog', { name: 'Added to your Cart' });
  await expect(modal.getByText(added, { exact: true })).toBeVisible();
  const suggestion = modal.getByText('You might enjoy').locator('..').getByRole('button').first();
  // Read before the click, because the modal closes with it. The name is then expected as a
  // heading on the screen that opens.
  const name = await suggestion.innerText();
  await suggestion.click();
  await expect(modal).toBeHidden();
  await expect(page).toHaveURL(route);
  await expect(page.getByRole('main').getByRole('heading', { name }).first()).toBeVisible();
};

/**
 * Replaces the whole cart of the booking on the server, without the app's knowledge. Call it
 * before the sign-in, as the tests do.
 */
const fillOnAnotherPhone = ({ world }: Simulator, ...lines: CartLine[]) =>
  world.shop.carts.set(BOOKING, lines);

/**
 * The button is found by the number after its name, and it is hidden once the cart has been paid.
 * The dialog comes back as a locator that is looked up anew at each use, so it stays valid when
 * the cart is drawn again.
 */
const openCart = async (page: Page) => {
  await page.getByRole('button', { name: /^Cart \d/ }).click();
  return page.getByRole('dialog', { name: 'My Cart' });
};

/**
 * Reduces each payment to a pair such as [248, 'card'], in the order they were made. An empty list
 * means that nothing was bought.
 */
const payments = ({ world }: Simulator) => world.shop.payments.map(({ amount, paidBy }) => [amount, paidBy]);

test('a cart filled through the three forms is paid once, for the amount shown, and not offered again', async ({
  app,
  page,
  simulator,
}) => {
  // Triples the time limit, as the test passes through three forms and two payment attempts.
  test.slow();
  // Without the planner the itinerary can list all days at once.
  simulator.world.flags = createFlags({ DAILY_PLANNER: false });
  await app.signIn(DORA);

  // Dora's credit pays for her own place, not for Emil's.
  await goTo(page, `/shorex/${WALK}/book`);
  await addAndFollowSuggestion(page, 'Prospector Row Walking Tour', /#\/shorex\/\d+$/);

  await goTo(page, '/spa/massagetherapies/101/book');
  await button(page, 'Emil Meyer').click();
  await button(page, /^Select cruise day 2,/).click();
  // The `\s` also accepts the narrow no-break space that some date formatters put before "pm".
  await button(page, /^2:15\spm,/).click();
  await addAndFollowSuggestion(page, 'Deep Sea Massage', /#\/spa\/massagetherapies\/104$/);

  await goTo(page, '/dining/coppergrill');
  await button(page, 'Reserve Now: Copper Grill').click();
  await button(page, 'Increase').click();
  await page.getByRole('checkbox', { name: /use their credit/ }).check();
  await button(page, '7:00 PM').click();
  await addAndFollowSuggestion(page, 'Copper Grill', /#\/dining\/\w+$/);

  const cart = await openCart(page);
  await cart.getByRole('button', { name: 'Complete Transaction' }).click();
  // The refused tap must move the focus to the message, so that a screen reader announces it.
  await expect(cart.getByText('Please agree to the Terms and Conditions to proceed.')).toBeFocused();
  await checkOutCart(page);

  await expect(page.getByRole('heading', { name: 'Checkout Summary' })).toBeVisible();
  // Emil's walk costs $60 and his massage $149, which leaves $39 for the table, where a credit is
  // used as well: 60 + 149 + 39 = 248.
  await expect(page.getByText('$248.00')).toBeVisible();
  await payByCard(page, TEST_CARDS.declined);
  await expect(page.getByText('Your purchase could not be completed.')).toBeVisible();
  await payByCard(page);

  await page.getByRole('button', { name: 'view details' }).click();
  // The list is compared in full and in order. The walk appears twice, once for each guest,
  // although Dora's place was covered by her credit.
  await expect(page.getByRole('main').getByRole('heading', { level: 2 })).toHaveText([
    'Copper Grill',
    'Deep Sea Massage',
    'Prospector Row Walking Tour',
    'Prospector Row Walking Tour',
  ]);
  // One entry only: the declined card has left no payment behind.
  expect(payments(simulator)).toEqual([[248, 'card']]);

  await page.getByRole('button', { name: 'Go to My Itinerary' }).click();
  await expect(page).toHaveURL(/#\/itinerary/);
  await page.getByRole('button', { name: 'view all items' }).click();
  for (const name of ['Copper Grill', 'Deep Sea Massage', 'Prospector Row Walking Tour']) {
    await expect(page.getByRole('main').getByText(name).first()).toBeVisible();
  }
  await expect(page.getByRole('button', { name: /^Cart \d/ })).toBeHidden();
  await app.restart();
  // Neither the gateway's session nor the digits of a card may remain in the phone's storage after
  // the purchase.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/SESSION[\da-f]{32}|411111/);
  // Back must lead home and not into the finished purchase.
  await page.goBack();
  await expect(page).toHaveURL(HOME);
});

test('a cart that credits cover needs no card, once the rest is removed', async ({
  app,
  page,
  simulator,
}) => {
  fillOnAnotherPhone(simulator, FREE_SEAT, treatment(simulator));
  await app.signIn(DORA);
  const cart = await openCart(page);
  await cart.getByRole('button', { name: 'Remove Deep Sea Massage from cart' }).click();
  // Spoils the loading of the cart that follows the removal, not the removal itself, so the
  // server's cart is already shorter than the one on the screen.
  simulator.traffic.planned.push({ path: '/cart/bookingNumber', times: 1, status: 500 });
  // Without `exact` the name would also fit the button that removes the massage from the cart.
  await page.getByRole('button', { name: 'Remove', exact: true }).click();

  // The cart on the screen is out of date, so it cannot be bought.
  await expect(cart.getByText('unable to load')).toBeVisible();
  await expect(cart.getByRole('button', { name: 'Complete Transaction' })).toBeHidden();
  await cart.getByRole('button', { name: 'Try Again' }).click();
  await expect(cart).toBeFocused();
  await withoutNewCode(page, async () => {
    await checkOutCart(page);
    await expect(page.getByRole('heading', { name: 'Booking Confirmed!' })).toBeVisible();
  });
  // A purchase covered by credit is still recorded, with the amount 0 and no means of payment.
  expect(payments(simulator)).toEqual([[0, 'none']]);
});

test('the open cart says that an item could not be removed, and stays open', async ({
  app,
  page,
  simulator,
}) => {
  fillOnAnotherPhone(simulator, treatment(simulator));
  await app.signIn(DORA);
  // The toast stays, so that a slow machine cannot miss it.
  await page.addStyleTag({ content: '.Toastify * { animation-play-state: paused !important }' });
  const cart = await openCart(page);
  await cart.getByRole('button', { name: 'Remove Deep Sea Massage from cart' }).click();
  // Here the removal itself is refused, so the massage must still be listed at the end.
  simulator.traffic.planned.push({ path: '/cart/removeItems', times: 1, status: 500 });
  await button(page, 'Remove').click();

  const toast = cart.getByRole('alert').filter({ hasText: 'could not be removed from your cart' });
  await expect(toast).toBeVisible();
  // The toast lies inside the cart's dialog. A pull that begins on it must not drag the cart shut.
  await (await fingerOver(toast)).pull(400);
  await expect(cart.getByText('Deep Sea Massage')).toBeVisible();
});

test('the last 72 hours bill the onboard account, and a lost answer is told as such', async ({
  app,
  page,
  simulator,
}) => {
  const { world } = simulator;
  world.flags = createFlags({ SHOREX_72_HOURS: true });
  // Noon on the day before embarkation, well within the 72 hours.
  setClock(simulator, 0, '12:00', 'next');
  fillOnAnotherPhone(simulator, EMILS_TOUR);
  // The checkout is carried out and only its answer gets lost, as the payment of $60 at the end
  // shows. The app cannot tell this from a failure, so it must neither claim success nor offer the
  // same purchase again.
  simulator.traffic.planned.push({ path: '/checkout', times: 1, lose: true });
  await app.signIn(DORA);
  const cart = await openCart(page);
  await expect(cart.getByText('You are within 72 hours')).toBeVisible();
  await checkOutCart(page);

  await expect(cart.getByText('we do not know whether your purchase went through')).toBeVisible();
  await expect(cart.getByText('Prospector Row Walking Tour')).toBeHidden();
  await expect(cart.getByRole('button', { name: 'Complete Transaction' })).toBeHidden();
  await cart.getByRole('button', { name: 'Go to My Itinerary' }).click();
  await expect(page).toHaveURL(/#\/itinerary/);
  expect(payments(simulator)).toEqual([[60, 'onboardAccount']]);
});

test('after a gateway time-out the guest starts again with a new session', async ({
  app,
  page,
  simulator,
}) => {
  fillOnAnotherPhone(simulator, treatment(simulator));
  await app.signIn(DORA);
  await openCart(page);
  await checkOutCart(page);
  await enterCard(page, TEST_CARDS.timesOut);
  await expect(page.getByText('your time is up')).toBeVisible();
  // The simulator forgets its sessions, so the second attempt can only work with a newly requested
  // one.
  simulator.world.shop.gatewaySessions.clear();
  await page.getByRole('button', { name: 'OK' }).click();

  await openCart(page);
  await checkOutCart(page);
  // The payment is recorded although the app receives no usable answer. The button has to stay
  // disabled, or a second tap could charge the $149 twice.
  simulator.traffic.planned.push({ path: '/checkout', times: 1, lose: true, status: 504 });
  await payByCard(page);
  await expect(page.getByText('we do not know whether your purchase went through')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Complete Transaction' })).toBeDisabled();
  expect(payments(simulator)).toEqual([[149, 'card']]);
});

test('the grey button of the purchase form says what is missing', async ({ app, page, simulator }) => {
  fillOnAnotherPhone(simulator, treatment(simulator));
  await app.signIn(DORA);
  await openCart(page);
  await checkOutCart(page);
  // The overlay takes this tap until the gateway has started.
  await page.getByLabel('Card number').click();

  // Playwright also counts `aria-disabled` as disabled. Such a button still receives taps and can
  // explain itself, but `click` would wait for it to become enabled, hence `force`.
  await expect(button(page, 'Complete Transaction')).toBeDisabled();
  await button(page, 'Complete Transaction').click({ force: true });
  const cardMessage = page.getByText('Please complete your card details.');
  await expect(cardMessage).toBeFocused();
  await expect(page.getByText('Required Field')).not.toHaveCount(0);

  // While the gateway checks the card, a tap has nothing to tell.
  simulator.traffic.planned.push({ path: '/hosted/session', method: 'POST', times: 1, stall: true });
  await enterCard(page);
  // Checks the real `disabled` property, unlike the check above: during the stalled request the
  // button must not react at all.
  await expect(button(page, 'Complete Transaction')).toHaveJSProperty('disabled', true);
  // Another change makes the form ask the gateway again. The single stalled answer is used up, so
  // this time the button becomes available.
  await page.getByLabel('Expiry Year').selectOption({ index: 4 });
  await expect(cardMessage).toBeHidden();
  await expect(button(page, 'Complete Transaction')).toBeEnabled();

  // The gateway hears of a corrected code only when the tap on the button leaves its field.
  const code = page.getByLabel('CVV', { exact: true });
  await code.fill('12');
  await code.blur();
  await expect(button(page, 'Complete Transaction')).toBeDisabled();
  // The field keeps the focus, so the button is still grey when it is tapped. That tap only lets
  // the gateway check the code and does not buy, which is why the list of payments stays empty.
  await code.fill('123');
  await button(page, 'Complete Transaction').click({ force: true });
  await expect(button(page, 'Complete Transaction')).toBeEnabled();
  await expect(button(page, 'Complete Transaction')).toBeInViewport();
  expect(payments(simulator)).toEqual([]);
});

test('a script with another digest is never run', async ({ app, page, simulator }) => {
  fillOnAnotherPhone(simulator, treatment(simulator));
  // The replaced script would leave `hasRun` on the window, so the absence of that name proves
  // that the browser did not execute it.
  simulator.traffic.planned.push({
    path: '/session.js',
    times: 1,
    body: 'window.hasRun = true; var PaymentSession;',
  });
  await app.signIn(DORA);
  await openCart(page);
  await checkOutCart(page);

  await expect(page.getByText('can not be completed at this time')).toBeVisible();
  expect(await page.evaluate(() => 'hasRun' in window)).toBe(false);
});

test('a link that starts the app on the purchase screen leads home', async ({ app, page }) => {
  await app.open('/purchase');
  // Accepts the home screen or the landing screen; the purchase screen has nothing to show without
  // a checkout before it.
  await expect(page).toHaveURL(/#\/(landing)?$/);
});

test.describe('on an Android phone', () => {
  test.use({ phone: 'Android' });

  test('Back closes the help on the security code, and the typed card stays', async ({
    app,
    page,
    simulator,
  }) => {
    fillOnAnotherPhone(simulator, treatment(simulator));
    await app.signIn(DORA);
    await openCart(page);
    await checkOutCart(page);
    await enterCard(page);
    await button(page, 'faq').click();
    const help = page.getByRole('dialog');
    await expect(help).toBeVisible();

    // The first Back is used up by the dialog and leaves the form alone, including the typed
    // security code. Only the second one leaves the purchase.
    await onPhone(page, 'pressBack');
    await expect(help).toBeHidden();
    await expect(page.getByLabel('CVV', { exact: true })).toHaveValue('123');
    await onPhone(page, 'pressBack');
    await expect(page).toHaveURL(HOME);
  });
});
