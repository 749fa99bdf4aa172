/*
 * Changes the voyage of guests who stay signed in, and expects the app to drop what belonged to
 * the former one. Ann goes from a day aboard to a day at home and then loses the network, in three
 * steps that each build on the state the last one left. Dora gets an earlier booking while one
 * load of the itinerary fails. Both tests alter the simulator's world first and then restart or
 * resume the app, which has to notice by itself.
 */
import type { Simulator } from '../simulator/server/simulator';
import { createToken, userRecord } from '../simulator/world/accounts';
import type { Voyage } from '../simulator/world/voyages';
import { expect, test } from './fixtures';
import { onPhone } from './phone';
import { goTo, heading, setClock } from './steps';

test.use({ phone: 'iOS' });

/** Between two voyages the cloud may name no ship. */
const nameNoShip = ({ world, traffic }: Simulator, email: string) => {
  // Throws for an unknown email, so that a typo does not leave the usual replies in force
  // unnoticed.
  const account = world.accounts.find(({ userName }) => userName === email);
  if (!account) throw new Error(`${email} has no account`);
  const bookings = world.bookings.filter(({ bookingNumber }) =>
    account.bookingNumbers.includes(bookingNumber),
  );
  const body = userRecord(account, { token: createToken(account), bookings });
  // The body is built once, here, so later changes to the world do not show in it. Planned 99
  // times, it outlasts the repeated loads of a test.
  for (const path of ['/syncUserData', '/linkBooking']) traffic.planned.push({ path, times: 99, body });
};

test('a guest who stays signed in finds her next voyage, on another ship, and not the last one', async ({
  app,
  page,
  simulator,
}) => {
  const unread = page.getByRole('link', { name: /Unread Message/ });
  const badge = () => onPhone(page, 'badgeCount');

  await test.step('aboard, the app loads her passes, her itinerary and her messages', async () => {
    setClock(simulator, 4, '10:20');
    simulator.world.place = 'aboard';
    await app.openSignedIn('/account/boardingPass');
    await expect(page.getByText('ms Averyn').first()).toBeVisible();
    await goTo(page, '/itinerary');
    await expect(heading(page, 'San Juan, Puerto Rico')).toBeVisible();
    await expect(unread).toBeVisible();
    await expect.poll(badge).toBe(1);
  });

  await test.step('at home, the planner and the ship are those of the next voyage', async () => {
    setClock(simulator, 11, '10:20');
    nameNoShip(simulator, 'ann@example.com');
    simulator.world.place = 'ashore';
    await app.restart();
    await expect(heading(page, 'Seattle, Washington')).toBeVisible();
    await expect(unread).toBeHidden();
    expect(await badge()).toBe(0);
    // The bookings load at most once in five seconds.
    await expect(async () => {
      // A resume that comes too early loads nothing, and waiting longer would not help. So each
      // attempt gives up after two seconds and resumes again.
      await onPhone(page, 'resume');
      await expect.poll(app.shipCode, { timeout: 2000 }).toBe('EL');
    }).toPass();
    await expect(heading(page, 'Seattle, Washington')).toBeVisible();
  });

  await test.step('without a network, the wallet does not offer the last passes', async () => {
    // The restart takes away what the app held in memory, so only passes it had stored could still
    // be offered.
    simulator.world.place = 'offline';
    await app.restart();
    await expect.poll(app.network).toBe('OFFLINE');
    await goTo(page, '/account/wallet');
    await expect(page.getByText('unable to load')).toBeVisible();
    await expect(page.getByRole('link', { name: /Passes/ })).toBeHidden();
  });
});

test('a guest whose next booking changes gets its party and its days, also after a failed load', async ({
  app,
  page,
  simulator: { world, traffic },
}) => {
  const treatment = '/spa/massagetherapies/101/book';
  const firstDay = (voyage: Voyage) => page.getByText(`Day 1, ${voyage.firstDay.toFormat('MMM d')}`);
  await app.openSignedIn(treatment, 'dora@example.com');
  await expect(firstDay(world.voyages.next)).toBeVisible();
  await goTo(page, '/account/securityPhoto');
  await expect(page.getByText('Emil Meyer')).toBeVisible();

  const { dora, hope } = world.guests;
  // A copy that starts thirty days sooner, which makes it her next booking; the original voyage
  // stays as it was.
  const earlier = { ...world.voyages.next, firstDay: world.voyages.next.firstDay.minus({ days: 30 }) };
  world.bookings.push({ bookingNumber: 'QX5100', voyage: earlier, cabin: '6002', guests: [hope, dora] });
  // The booking counts as hers only when her account lists its number too.
  world.accounts.find(({ person }) => person === dora)?.bookingNumbers.push('QX5100');
  // Fails the first load of the itinerary once, so the right first day at the end needs another
  // try.
  traffic.planned.push({ path: '/shipItinerary', times: 1, status: 500 });
  // The bookings load at most once in five seconds.
  await expect(async () => {
    await onPhone(page, 'resume');
    await expect(page.getByText('Hope Arden')).toBeVisible({ timeout: 2000 });
  }).toPass();
  await expect(page.getByText('Emil Meyer')).toBeHidden();

  await goTo(page, treatment);
  await expect(firstDay(earlier)).toBeVisible();
});
