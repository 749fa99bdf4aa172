/*
 * Follows notifications from the moment the app schedules them to the page that a tap opens. The
 * tests change bookings, permission, place or messages in the simulator, poll until the simulated
 * phone holds the expected notification, and then tap it. Two clocks are at work: setClock sets
 * the ship's, while tapWhenDue moves only the phone's time. Because the app schedules in runs of
 * its own, the tests poll for a result instead of reading it once.
 */
import type { Page } from '@playwright/test';
import { deliverMessage } from '../simulator/world/chat';
import { createFlags } from '../simulator/world/flags';
import { removeFromSchedule } from '../simulator/world/schedule';
import { fingerOver } from './finger';
import { expect, test } from './fixtures';
import { onPhone, pending, shown } from './phone';
import { HOME, setClock, untilIdle } from './steps';

const TOUR = 'Turtle Cove Sail and Snorkel';

test.use({ phone: 'iOS', timezoneId: 'Asia/Tokyo' });

/**
 * Lets the time pass until the notification is due, and taps it in the same moment. The ship's clock stays as it
 * is, so any run in between would set the notification's time back.
 */
const tapWhenDue = (page: Page, title: string, tap: 'tapNotification' | 'startByTap' = 'tapNotification') =>
  page.evaluate(
    ({ title, tap }) => {
      const phone = window.simulatedPhone;
      const held = phone && [...phone.shownNotifications(), ...phone.pendingNotifications()];
      // The pending ones stand last in the list, so one that is still to come wins over one
      // already shown with the same title.
      const notification = held?.findLast(one => one.title === title);
      if (!phone || !notification) throw new Error(`The phone holds no notification "${title}"`);
      // One minute beyond the due time: a notification due in 60 minutes lets 61 pass. One that is
      // long overdue, say at -30, lets none pass, as time cannot run backwards.
      phone.passTime(Math.max(0, notification.dueInMinutes + 1));
      phone[tap](notification.id);
    },
    { title, tap },
  );

test.beforeEach(({ simulator }) => {
  simulator.world.place = 'aboard';
  // The minutes expected below count from this hour.
  setClock(simulator, 4, '08:00');
});

test("Ann's reminders follow her bookings, open their pages, and go with the sign-out", async ({
  app,
  page,
  simulator,
}) => {
  await app.signIn();
  // Counted from 08:00, 60 minutes lead to 9:00 and 675 to 19:15, a quarter of an hour before the
  // table at 7:30 PM. A precision of -1 allows nearly five minutes either way.
  await expect
    .poll(() => pending(page, 'Copper Grill'))
    .toMatchObject([
      { destination: '/dining/coppergrill', dueInMinutes: expect.closeTo(60, -1) },
      { text: expect.stringMatching(/is at 7:30\sPM$/), dueInMinutes: expect.closeTo(675, -1) },
    ]);
  await app.open('/events');
  await page.getByRole('button', { name: 'Add Team Trivia to my itinerary' }).click();
  await expect.poll(() => pending(page, 'Team Trivia')).toHaveLength(1);

  await tapWhenDue(page, 'Copper Grill');
  await expect(page).toHaveURL(/#\/dining\/coppergrill$/);
  await tapWhenDue(page, 'Team Trivia');
  await expect(page.getByRole('heading', { name: 'San Juan' }).first()).toBeVisible();

  // Takes pending and shown ones together, since a notification changes from one list to the other
  // as time passes.
  const all = async () => [
    ...(await onPhone(page, 'pendingNotifications')),
    ...(await onPhone(page, 'shownNotifications')),
  ];
  // Cancelled on the ship, behind the app's back. The reminders for Copper Grill have to go once
  // the app has learned of it, which is checked after the tap has started it anew.
  removeFromSchedule(simulator.world.schedule, ({ data }) => data.id === 'D100');
  await expect.poll(async () => (await all()).map(({ title }) => title)).toContain(TOUR);
  // The wait for the load begins together with the tap; begun afterwards, it could miss the event.
  await Promise.all([page.waitForEvent('load'), tapWhenDue(page, TOUR, 'startByTap')]);
  await expect(page).toHaveURL(/#\/account\/wallet\/shorexticket\/8101$/);
  await expect(page.getByText(TOUR).first()).toBeVisible();
  await expect.poll(async () => (await all()).map(({ title }) => title)).not.toContain('Copper Grill');

  await app.open('/logout');
  await expect(page).toHaveURL(/#\/landing$/);
  // Signing out has to clear the notifications already shown as well as those still pending.
  expect(await all()).toEqual([]);
});

test('Dora grants the permission late, and a pre-booking notification opens its page', async ({
  app,
  page,
  simulator,
}) => {
  simulator.world.place = 'ashore';
  await app.open();
  // The restart lets the app begin with a permission that nobody has answered yet.
  await onPhone(page, 'setPermission', 'unanswered');
  await app.restart();
  await app.signIn('dora@example.com');
  await expect(page).toHaveURL(HOME);
  await untilIdle(page);
  // Most replies start a run of their own. A run waits for the ship's clock, so that may answer.
  const replies = /\/api\/(?!shipinfo)/;
  // The handler neither answers nor continues, so these requests hang and no reply can start a
  // run. What is scheduled next must then come from the permission itself.
  await page.route(replies, () => {});
  await onPhone(page, 'setPermission', 'granted');
  await expect.poll(() => pending(page, 'Time to pack')).toHaveLength(1);
  // The page behind the notification may need data again, so the replies are let through before
  // the tap.
  await page.unroute(replies);
  await tapWhenDue(page, 'Time to pack');
  await expect(page).toHaveURL(/#\/info-faqs$/);
});

test('the notification of the last evening opens the statement', async ({ app, page }) => {
  const title = 'Your last evening on board';
  await app.signIn();
  await expect.poll(() => pending(page, title)).toHaveLength(1);
  await tapWhenDue(page, title);
  await expect(page.getByText('Wine Cellar').first()).toBeVisible();
});

test("Ben's message gives a badge, and a notice on a wake-up", async ({ app, page, simulator }) => {
  const { chat, clock, guests } = simulator.world;
  await app.signIn();
  // The message is sent only once Ann's socket is connected, so that it can reach her by that way.
  await expect.poll(simulator.socket.connected).toEqual([guests.ann.userID]);
  // One message is unread before Ben writes, so his brings the badge to two.
  const unread = 1;
  await onPhone(page, 'pause');
  deliverMessage(chat, guests.ben.userID, guests.ann.userID, 'Hello', clock.now().toMillis());
  await expect.poll(() => onPhone(page, 'badgeCount')).toBe(unread + 1);

  await onPhone(page, 'wakeUp');
  // The app reports the end of its background work with this call. Before that, the notice might
  // not be there yet.
  await page.waitForFunction(() =>
    window.simulatedPhone?.calls.some(({ operation }) => operation === 'backgroundFetch.finish'),
  );
  await onPhone(page, 'tapNotification', await shown(page, 'New Message'));
  await expect(page).toHaveURL(/#\/chat/);
});

test('pulling the wallet down ashore leaves alone what only the ship knows', async ({
  app,
  page,
  simulator,
}) => {
  await page.clock.install();
  await app.openSignedIn('/account/wallet');
  await expect.poll(() => pending(page, 'Copper Grill')).toHaveLength(2);
  // Goes from the ship's schedule just before Ann leaves. Ashore the app cannot hear of it, so
  // both reminders and the itinerary entry have to stay.
  removeFromSchedule(simulator.world.schedule, ({ type }) => type === 'DINING');
  simulator.world.place = 'ashore';
  await app.restart();
  await expect.poll(app.network).toBe('CLOUD');
  await untilIdle(page);

  // The tickets have just been read, and are read again only after a while.
  await page.clock.fastForward(10_000);
  // Set up before the pull, or a quick response could pass unseen.
  const read = page.waitForResponse('**/tickets*');
  await (await fingerOver(page.getByRole('heading', { name: 'My Wallet' }))).pull(200);
  await read;
  await untilIdle(page);
  expect(await pending(page, 'Copper Grill')).toHaveLength(2);
  await app.open('/itinerary');
  await expect(page.getByRole('button', { name: 'Expand Copper Grill details' })).toBeVisible();
});

test('a table that is requested ashore is confirmed and reminded of', async ({ app, page, simulator }) => {
  simulator.world.flags = createFlags({ X_DINING: false });
  // The request is decided without delay, so the confirmation can arrive within the test.
  simulator.world.tickets.decideAfterMs = 0;
  // Clears the tables she already had: the two reminders at the end can then belong only to the
  // new one.
  removeFromSchedule(simulator.world.schedule, ({ type }) => type === 'DINING');
  await app.openSignedIn('/dining/coppergrill');
  const reserve = page.getByRole('button', { name: 'Reserve Now: Copper Grill' });
  // The restaurant has to be loaded while the ship can still be reached, before the place changes.
  await expect(reserve).toBeVisible();
  simulator.world.place = 'ashore';
  await app.restart();
  await expect.poll(app.network).toBe('CLOUD');
  await reserve.click();
  await page.getByRole('button', { name: 'Confirm Reservation' }).click();

  await expect.poll(() => pending(page, 'Copper Grill')).toHaveLength(2);
  await onPhone(page, 'tapNotification', await shown(page, 'Reservation Confirmed'));
  // A ticket names its restaurant by the ship's code.
  await expect(page).toHaveURL(/#\/dining\/CGR$/);
  await expect(reserve).toBeVisible();
});

test('a tour gives a survey notice and an inbox message, which both lead to the survey', async ({
  app,
  page,
  simulator,
}) => {
  const title = 'Welcome back from your excursion';
  // Counts the recorded calls that opened a survey form, whichever way led there.
  const formsShown = () =>
    page.evaluate(
      () => window.simulatedPhone?.calls.filter(({ operation }) => operation === 'surveyKit.showForm').length,
    );
  // The survey and the inbox are switched on together, as the test follows both ways to the form.
  simulator.world.flags = createFlags({ MEDALLIA_SHOREX_SURVEY: true, INBOX: true });
  await app.signIn();
  await expect.poll(() => pending(page, title)).toHaveLength(1);
  await tapWhenDue(page, title);
  await expect.poll(formsShown).toBe(1);

  setClock(simulator, 5, '14:00');
  await app.restart();
  await app.open('/inbox');
  await page.getByText(title).click();
  await page.getByText('Survey', { exact: true }).click();
  await expect.poll(formsShown).toBeGreaterThan(0);
});
