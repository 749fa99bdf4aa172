/*
 * Changes prices on the simulated server while the app is in the background, then checks that the
 * open form, cart or payment shows the new amount and keeps what the guest has entered. Each test
 * sets the world, opens a screen and goes through leaveApp, which makes the change between pause
 * and resume. Replies pushed to the simulator's planned list stand in for its own, to play an
 * incomplete or silent server. The request log and the list of payments then show how often the
 * app has read and what was charged.
 */
import type { Page } from '@playwright/test';
import type { Simulator } from '../simulator/server/simulator';
import { isoDate } from '../simulator/world/clock';
import { createFlags } from '../simulator/world/flags';
import { sittingsOf } from '../simulator/world/sittings';
import { expect, test } from './fixtures';
import { payByCard } from './payment';
import { onPhone } from './phone';
import { button, confirmBooking, day, goTo, openRestaurant, slot, untilIdle } from './steps';

test.use({ phone: 'iOS' });

const DORA = 'dora@example.com';
/** A tour of Ann's voyage that asks for weights, and a tour of Dora's. */
const ZIP_LINE = 25030;
const WALK = 32010;

/**
 * Gives a tour one price for adults and children. A call without the last argument also turns
 * pricing per equipment off again, so each call sets the whole pricing rule. An unknown id throws,
 * since the test would otherwise go on with the old price.
 */
const setTourPrice = ({ world }: Simulator, id: number, price: number, priceIsPerEquipment = false) => {
  const { departures } = world.excursions;
  const tour = departures.find(departure => departure.id === id)?.tour;
  if (!tour) throw new Error(`There is no departure ${id}`);
  const changed = {
    ...tour,
    prices: { adultPrice: price, childPrice: price },
    impactors: { ...tour.impactors, priceIsPerEquipment },
  };
  // Departures of one tour share the same object, so all that hold it get the changed copy. The
  // old object stays as it was, which keeps the comparison valid to the end of the loop.
  for (const departure of departures) if (departure.tour === tour) departure.tour = changed;
};

/**
 * The change falls between pause and resume, so the app meets it on its return. It is not awaited
 * and has to be finished when the function returns.
 */
const leaveApp = async (page: Page, change?: () => unknown) => {
  await onPhone(page, 'pause');
  change?.();
  await onPhone(page, 'resume');
};

/** How often the tours of a day have been read. */
const dayReads = ({ traffic }: Simulator) => traffic.requests.filter(({ query }) => query.serviceDate).length;
/**
 * Counts from the start of the log, as dayReads does, so a test compares with a number it took
 * earlier.
 */
const tableReads = ({ traffic }: Simulator) =>
  traffic.requests.filter(({ path }) => path.includes('/v1.0.0/availability')).length;

const total = (page: Page, amount: string) => page.getByText(`Total Price: ${amount}`);
/** The total, where a screen reader says it as soon as it changes. */
const announcedTotal = (page: Page, amount: string) =>
  page.locator('[aria-live=polite]').filter({ hasText: `Total Price: ${amount}` });
/**
 * Comparing the whole list also catches a second charge.
 */
const payments = ({ world }: Simulator) => world.shop.payments.map(({ amount }) => amount);

test('a tour costs what its form says, and what the guest has entered stays', async ({
  app,
  page,
  simulator,
}) => {
  const { planned } = simulator.traffic;
  simulator.world.place = 'aboard';
  await app.openSignedIn(`/shorex/${ZIP_LINE}`);
  await expect(button(page, /^Book Now/)).toBeVisible();
  // Taken once the tour is on the screen, so that its first loading is already counted.
  const reads = dayReads(simulator);
  await leaveApp(page, () => setTourPrice(simulator, ZIP_LINE, 200));
  await button(page, /^Book Now/).click();
  // Ann and Ben are both ticked: 2 × 200. Without Ben it is 200.
  await expect(total(page, '$400.00')).toBeVisible();
  await page.getByRole('checkbox', { name: 'Ben Lee' }).uncheck();
  await expect(announcedTotal(page, '$200.00')).toBeVisible();
  await page.getByLabel('Weight').fill('140');
  expect(dayReads(simulator)).toBe(reads + 1);

  // This reply lacks the tour. The next one is heard all the same.
  planned.push({ path: '/tour', method: 'GET', times: 99, body: [] });
  await leaveApp(page, () => setTourPrice(simulator, ZIP_LINE, 300));
  // The old total is expected next and is on the screen already, so the check would pass before
  // the reply had arrived.
  await untilIdle(page);
  await expect(total(page, '$200.00')).toBeVisible();
  // Emptied in place, because the simulator reads this same array. The plan for 99 requests would
  // otherwise go on answering.
  planned.length = 0;
  await leaveApp(page);
  await expect(total(page, '$300.00')).toBeVisible();
  await expect(page.getByLabel('Weight')).toHaveValue('140');
  await expect(page.getByLabel('Weight')).toBeFocused();
  // One read up to the open form, one that lacked the tour and one that brought the 300.
  expect(dayReads(simulator)).toBe(reads + 3);

  // A silent server does not cover the form.
  planned.push({ path: '/tour', method: 'GET', times: 99, stall: true });
  await leaveApp(page);
  await confirmBooking(page);
  await button(page, 'view details').press('Enter');
  await expect(total(page, '$300.00')).toBeVisible();
  const booked = simulator.world.schedule.find(({ data }) => data.idTourDprt === ZIP_LINE);
  // Ben was unticked, so guest 1001 is the one entry, at the price the form showed last.
  expect(booked?.price).toEqual({ 1001: 300 });
});

test('the open payment names the amount that is charged, and keeps the typed card', async ({
  app,
  page,
  simulator,
}) => {
  simulator.world.flags = createFlags({ PROMOTIONS: false });
  await app.openSignedIn(`/shorex/${WALK}/book`, DORA);
  // Two guests at 60 each.
  await expect(total(page, '$120.00')).toBeVisible();
  await leaveApp(page, () => setTourPrice(simulator, WALK, 150, true));
  // Priced per equipment, the 150 counts once and not for each guest.
  await expect(total(page, '$150.00')).toBeVisible();
  await leaveApp(page, () => setTourPrice(simulator, WALK, 100));
  // Per guest again: 2 × 100.
  await expect(total(page, '$200.00')).toBeVisible();
  await button(page, 'Confirm Booking').click();
  // An unfinished number, which would be lost if the new price made the payment form load afresh.
  await page.getByLabel('Card number').fill('4111');
  await leaveApp(page, () => setTourPrice(simulator, WALK, 150));
  await expect(page.getByText('$300.00')).toBeVisible();
  await expect(page.getByLabel('Card number')).toHaveValue('4111');
  // Replaces the unfinished number with a complete test card.
  await payByCard(page);
  await button(page, 'view details').press('Enter');
  await expect(total(page, '$300.00')).toBeVisible();
  expect(payments(simulator)).toEqual([300]);
});

test('a treatment keeps its time when the spa sends it under a new id', async ({ app, page, simulator }) => {
  simulator.world.flags = createFlags({ PROMOTIONS: false });
  await app.signIn(DORA);
  await goTo(page, '/spa/massagetherapies/101/book');
  await day(page, 2).click();
  await slot(page, '10:00 am').click();
  // Day 2 of the voyage is one day after the first.
  const date = isoDate(simulator.world.voyages.next.firstDay.plus({ days: 1 }));
  // Start times are hours and minutes written as one number, so 1000 is the chosen 10:00 am. Its
  // id is new, which leaves the time as the link to the guest's choice.
  const timeSlots = [930, 1000].map(startTime => ({
    startTime,
    price: 199,
    guestDuration: 50,
    resHoldId: `new-${startTime}`,
  }));
  const body = [{ date: `${date}T00:00:00Z`, timeSlots }];
  await leaveApp(page, () =>
    simulator.traffic.planned.push({ path: '/treatmentAvailability', times: 2, body }),
  );
  // With the colon this is the text of the form; the screen after Confirm Booking writes the total
  // without it.
  await expect(page.getByRole('main')).toContainText('Total USD:$199.00');
  await expect(slot(page, '10:00 am')).toHaveAttribute('aria-pressed', 'true');
  await button(page, 'Confirm Booking').click();
  await expect(page.getByRole('main')).toContainText('Total USD$199.00');
});

test('before sailing a table costs what its form says', async ({ app, page, simulator }) => {
  const { world, traffic } = simulator;
  const price = (amount: string) => page.getByRole('paragraph').filter({ hasText: `Price: ${amount}` });
  world.flags = createFlags({ PROMOTIONS: false });
  await app.signIn(DORA);
  await openRestaurant(page, 'Copper Grill');
  await untilIdle(page);
  // Taken when the restaurant's own requests are done, so that the one read counted below belongs
  // to the form.
  const reads = tableReads(simulator);
  await button(page, 'Reserve Now: Copper Grill').click();
  await expect(price('$39.00')).toBeVisible();
  await expect(button(page, 'Continue')).toBeEnabled();
  expect(tableReads(simulator)).toBe(reads + 1);

  const sittings = sittingsOf(world, world.voyages.next);
  const { id, date, time } = sittings.find(({ restaurant }) => restaurant.id === 'coppergrill') ?? {};
  // The same sitting as before, with 59 in place of 39.
  const dearer = { diningBlockId: id, itemId: id, availableTime: time, availablePlaces: 8, price: 59 };
  const diningDayList = [{ diningDay: date, diningAvailabilities: [dearer] }];
  const body = [{ restaurantCode: 'coppergrill', eventCode: 'CGR', diningDayList }];
  await leaveApp(page, () => traffic.planned.push({ path: '/v1.0.0/availability', times: 1, body }));
  await expect(price('$59.00')).toBeVisible();
  await button(page, 'Continue').click();
  // The 59 came from a reply planned for a single request. The sitting itself still costs 39 in
  // the simulated world.
  await expect(page.getByRole('main')).toContainText('Total USD$39.00');
});

test('aboard a table costs what its form says', async ({ app, page, simulator }) => {
  const { world, traffic } = simulator;
  world.place = 'aboard';
  // Changes the meals in place. If the restaurant had no record or no meals, nothing would change,
  // and the totals below would fail.
  const setPrice = (pricing: number) => {
    const record = world.content.find(({ path }) => path.endsWith('/dining/trattoriavelmo'));
    for (const meal of (record?.data.meals ?? []) as { pricing: number }[]) meal.pricing = pricing;
  };
  await app.signIn();
  await openRestaurant(page, 'Trattoria Velmo');
  await untilIdle(page);
  // Set after the restaurant page has settled, so the form has to read the price again: 2 × 40 for
  // two guests.
  setPrice(40);
  await button(page, 'Reserve Now: Trattoria Velmo').click();
  await expect(total(page, '$80')).toBeVisible();
  await page.getByRole('checkbox', { name: 'Ben Lee' }).uncheck();
  await expect(announcedTotal(page, '$40')).toBeVisible();

  traffic.planned.push({ path: '/anchor/api/search', times: 99, body: { results: [] } });
  await leaveApp(page, () => setPrice(50));
  // Unlike the tour form, this one does not hold on to its last price when the reply lacks the
  // restaurant.
  await expect(total(page, '$0')).toBeVisible();
  traffic.planned.length = 0;
  await leaveApp(page);
  await expect(total(page, '$50')).toBeVisible();
});

test('an open cart costs what it says', async ({ app, page, simulator }) => {
  const { world, traffic } = simulator;
  const tour = { id: 'tour', type: 'EXCURSION', guestId: 5004, blockId: WALK, priceCode: 'A' } as const;
  // The cart has to be filled before Dora signs in, as the test then opens it straight from the
  // button that shows its count.
  world.shop.carts.set('QX5318', [tour]);
  await app.signIn(DORA);
  await button(page, /^Cart \d/).click();
  const cart = page.getByRole('dialog', { name: 'My Cart' });
  await expect(cart).toContainText('Total USD$60.00');
  // Ticked once, before the price changes. The purchase further down works only if the tick
  // outlasts the new total.
  await cart.getByRole('checkbox', { name: /I agree/ }).check();
  await leaveApp(page, () => setTourPrice(simulator, WALK, 100));
  await expect(cart).toContainText('Total USD$100.00');

  // One reading of the cart gets no answer, and the guest must still get through to the checkout.
  traffic.planned.push({ path: '/cart/bookingNumber', times: 1, stall: true });
  await leaveApp(page);
  await button(page, 'Complete Transaction').click();
  await expect(page.getByRole('heading', { name: 'Checkout Summary' })).toBeVisible();
  await leaveApp(page, () => setTourPrice(simulator, WALK, 150));
  await expect(page.getByRole('main')).toContainText('Total USD$150.00');
  await payByCard(page);
  await expect(page.getByRole('heading', { name: 'Booking Confirmed!' })).toBeVisible();
  // A single payment, at the last of the three prices: 60, 100, 150.
  expect(payments(simulator)).toEqual([150]);
});
