/*
 * Checks what a guest sees when the same app is used ashore, on embarkation day and aboard. The
 * tests move the simulator's clock, where day 1 is embarkation and day 0 the day before, and
 * restart the app so that it meets its own stored data under new conditions.
 */
import { expect, test } from './fixtures';
import { pending } from './phone';
import { button, goTo, setClock, untilIdle } from './steps';

test.use({ phone: 'iOS' });

test('what Dora bought before sailing is still hers on embarkation day, before she has boarded', async ({
  app,
  page,
  simulator,
}) => {
  const { schedule } = simulator.world;
  const tour = schedule.find(({ type }) => type === 'SHOREX');
  if (!tour) throw new Error('The demo has no excursion');
  // Called here for the date it returns. The clock is set again before the app opens.
  const date = setClock(simulator, 3, '10:00', 'next');
  const [name, guests, time] = ['Prospector Row Walking Tour', ['1003', '1004'], '16:30'];
  const ids = { idTourDprt: 32410, idBlockMgmt: 32410, bookedUsers: guests, guestItemId: [] };
  const data = { ...tour.data, ...ids, name, dateDprt: date, timeDprt: time, meetingTime: '16:00' };
  schedule.push({ ...tour, date, guests, data });

  setClock(simulator, -5, '10:00', 'next');
  await app.openSignedIn('/itinerary', 'dora@example.com');
  const booking = page.getByRole('listitem').filter({ hasText: name });
  await button(page, 'Day 3').click();
  await expect(booking).toContainText('Dora Meyer');

  setClock(simulator, 1, '09:00', 'next');
  // The second round starts with what the first one stored, and must still end with exactly one
  // pending entry, neither lost nor doubled.
  for (const _visit of [1, 2]) {
    await app.restart();
    await button(page, 'Day 3').click();
    await expect(booking).toContainText('Dora Meyer, Mr. Emil Meyer');
    await untilIdle(page);
    expect(await pending(page, name)).toHaveLength(1);
    await goTo(page, '/');
    await goTo(page, '/itinerary');
  }
  await goTo(page, '/shorex/32410/book');
  await expect(page.getByText('Ms. Dora Meyer (Booked)')).toBeVisible();
});

test('Ann, who signs in ashore in mid-voyage, sees tonight’s table or reads that it could not be loaded', async ({
  app,
  page,
  simulator,
}) => {
  simulator.traffic.planned.push({ path: '/schedule', times: 99, status: 503 });
  await app.openSignedIn('/itinerary');
  await expect(button(page, 'Try Again')).toBeVisible();
  // A failed load must not pass for a day without plans.
  await expect(page.getByText('No activities for the day')).toBeHidden();
  simulator.traffic.planned.length = 0;
  await button(page, 'Try Again').click();
  await expect(page.getByRole('listitem').filter({ hasText: 'Copper Grill' })).toContainText('7:30 PM');
});

test('a guest who used the app before sailing has event tickets aboard', async ({ app, page, simulator }) => {
  setClock(simulator, 0, '10:00');
  await app.openSignedIn('/itinerary');
  // Lets the app finish loading before the clock moves, so that the later restart aboard finds
  // data from before the cruise.
  await untilIdle(page);
  setClock(simulator, 2, '10:00');
  simulator.world.place = 'aboard';
  await app.restart();
  await goTo(page, '/account/wallet');
  await page.getByRole('link', { name: /Farewell Dinner.*2 Tickets/s }).click();
  await expect(page.getByRole('dialog')).toContainText(/Ann Lee.*7042/s);
});
