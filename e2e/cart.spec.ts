import type { Page } from '@playwright/test';
import { TEST_CARDS } from '../simulator/server/families/gateway';
import { SELLERS, type Seller } from '../simulator/server/shop/sellers';
import type { Simulator } from '../simulator/server/simulator';
import { isoDate } from '../simulator/world/clock';
import { createFlags } from '../simulator/world/flags';
import type { CartLine } from '../simulator/world/shop';
import { expect, test } from './fixtures';
import { checkOutCart, enterCard, payByCard } from './payment';

const DORA = 'dora@example.com';
const BOOKING = 'QX5318';

const TOUR: CartLine = { id: 'tour', type: 'EXCURSION', guestId: 1003, itemId: 1, priceCode: 'A' };
const TREATMENT: CartLine = { id: 'treatment', type: 'SPA', guestId: 1004, itemId: 2 };
const TABLE: CartLine = {
  id: 'table',
  type: 'DINING',
  guestId: 1003,
  restaurantId: '21',
  quantity: 2,
  promos: [{ guestId: 1003, promoCode: 'TABLE1' }],
};

/** Sells one thing on the third day, at a price that does not depend on the demo's catalogues. */
const sells =
  (name: string, time: string, price: number): Seller =>
  (_item, { world, booking, guest }) => {
    const date = isoDate(booking.voyage.firstDay.plus({ days: 2 }));
    const guests = [guest.userID];
    const data = {
      serviceId: name,
      name,
      serviceDate: date,
      serviceTime: time,
      duration: 60,
      bookedUsers: guests,
    };
    const book = () => world.schedule.push({ type: 'SPA', date, guests, data });
    return { name, start: `${date}T${time}`, minutes: 60, price, book };
  };

const DEMO_SELLERS = { ...SELLERS };
test.beforeAll(() => {
  SELLERS.EXCURSION = sells('Fern Gorge Walk', '09:00', 129.95);
  SELLERS.SPA = sells('Warm Slate Massage', '14:00', 149);
  SELLERS.DINING = sells('Copper Grill', '19:00', 39);
});
test.afterAll(() => {
  Object.assign(SELLERS, { DINING: undefined, EXCURSION: undefined, SPA: undefined }, DEMO_SELLERS);
});

const fillOnAnotherPhone = ({ world }: Simulator, ...lines: CartLine[]) =>
  world.shop.carts.set(BOOKING, lines);

const openCart = async (page: Page) => {
  await page.getByRole('button', { name: /^Cart \d/ }).click();
  return page.getByRole('dialog', { name: 'My Cart' });
};

const payments = ({ world }: Simulator) => world.shop.payments.map(({ amount, paidBy }) => [amount, paidBy]);

test('a mixed cart is paid once by card, for the amount shown, and not offered again', async ({
  app,
  page,
  simulator,
}) => {
  // Without the planner the itinerary can list all days at once.
  simulator.world.flags = createFlags({ DAILY_PLANNER: false });
  fillOnAnotherPhone(simulator, TOUR, TABLE, TREATMENT);
  await app.signIn(DORA);
  const cart = await openCart(page);
  await cart.getByRole('button', { name: 'Complete Transaction' }).click();
  await expect(cart.getByText('Please agree to the Terms and Conditions to proceed.')).toBeFocused();
  await checkOutCart(page);

  await expect(page.getByRole('heading', { name: 'Checkout Summary' })).toBeVisible();
  await expect(page.getByText('$217.95')).toBeVisible();
  await payByCard(page, TEST_CARDS.declined);
  await expect(page.getByText('Your purchase could not be completed.')).toBeVisible();
  await payByCard(page);

  await page.getByRole('button', { name: 'view details' }).click();
  await expect(page.getByRole('main').getByRole('heading', { level: 2 })).toHaveText([
    'Fern Gorge Walk',
    'Warm Slate Massage',
    'Copper Grill',
  ]);
  expect(payments(simulator)).toEqual([[217.95, 'card']]);

  await page.getByRole('button', { name: 'Go to My Itinerary' }).click();
  await expect(page).toHaveURL(/#\/itinerary/);
  await page.getByRole('button', { name: 'view all items' }).click();
  await expect(page.getByText('Fern Gorge Walk')).toBeVisible();
  await expect(page.getByRole('button', { name: /^Cart \d/ })).toBeHidden();
  await app.restart();
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/SESSION[\da-f]{32}|411111/);
  await page.goBack();
  await expect(page).toHaveURL(/#\/$/);
});

test('a cart that credits cover needs no card, once the rest is removed', async ({
  app,
  page,
  simulator,
}) => {
  fillOnAnotherPhone(simulator, { ...TABLE, quantity: 1 }, TREATMENT);
  await app.signIn(DORA);
  const cart = await openCart(page);
  await cart.getByRole('button', { name: 'Remove Warm Slate Massage from cart' }).click();
  simulator.traffic.planned.push({ path: '/cart/bookingNumber', times: 1, status: 500 });
  await page.getByRole('button', { name: 'Remove', exact: true }).click();

  // The cart on the screen is out of date, so it cannot be bought.
  await expect(cart.getByText('unable to load')).toBeVisible();
  await expect(cart.getByRole('button', { name: 'Complete Transaction' })).toBeHidden();
  await cart.getByRole('button', { name: 'Try Again' }).click();
  await checkOutCart(page);

  await expect(page.getByRole('heading', { name: 'Booking Confirmed!' })).toBeVisible();
  expect(payments(simulator)).toEqual([[0, 'none']]);
});

test('the last 72 hours bill the onboard account, and a lost answer is told as such', async ({
  app,
  page,
  simulator,
}) => {
  const { world } = simulator;
  world.flags = createFlags({ SHOREX_72_HOURS: true });
  world.clock.set(`${isoDate(world.voyages.next.firstDay.minus({ days: 1 }))}T12:00`);
  fillOnAnotherPhone(simulator, { ...TOUR, type: 'EXCURSION_CUTOFF' });
  simulator.traffic.planned.push({ path: '/checkout', times: 1, lose: true });
  await app.signIn(DORA);
  const cart = await openCart(page);
  await expect(cart.getByText('You are within 72 hours')).toBeVisible();
  await checkOutCart(page);

  await expect(cart.getByText('we do not know whether your purchase went through')).toBeVisible();
  await expect(cart.getByText('Fern Gorge Walk')).toBeHidden();
  await expect(cart.getByRole('button', { name: 'Complete Transaction' })).toBeHidden();
  await cart.getByRole('button', { name: 'Go to My Itinerary' }).click();
  await expect(page).toHaveURL(/#\/itinerary/);
  expect(payments(simulator)).toEqual([[29.95, 'onboardAccount']]);
});

test('after a gateway time-out the guest starts again with a new session', async ({
  app,
  page,
  simulator,
}) => {
  fillOnAnotherPhone(simulator, TREATMENT);
  await app.signIn(DORA);
  await openCart(page);
  await checkOutCart(page);
  await enterCard(page, TEST_CARDS.timesOut);
  await expect(page.getByText('your time is up')).toBeVisible();
  simulator.world.shop.gatewaySessions.clear();
  await page.getByRole('button', { name: 'OK' }).click();

  await openCart(page);
  await checkOutCart(page);
  simulator.traffic.planned.push({ path: '/checkout', times: 1, lose: true, status: 504 });
  await payByCard(page);
  await expect(page.getByText('we do not know whether your purchase went through')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Complete Transaction' })).toBeDisabled();
  expect(payments(simulator)).toEqual([[149, 'card']]);
});

test('a script with another digest is never run', async ({ app, page, simulator }) => {
  fillOnAnotherPhone(simulator, TREATMENT);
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
