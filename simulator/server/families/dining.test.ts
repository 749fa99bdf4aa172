/*
 * Tests the dining routes over HTTP against a freshly started simulator. The reservation tests act
 * as one guest through both reservation services and compare refusal codes or free seats. Every
 * test starts aboard on day 4 at 17:10, and the cases rely on that time.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { createToken } from '../../world/accounts';
import { compactDate, isoDate } from '../../world/clock';
import { sittingsOf } from '../../world/sittings';
import { findAccount } from '../family';
import { type Simulator, startSimulator } from '../simulator';

let simulator: Simulator;
/**
 * Days count from 1, so day 4 is the first day plus three.
 */
const dayOf = (number: number) => simulator.world.voyages.current.firstDay.plus({ days: number - 1 });

beforeEach(async () => {
  simulator = await startSimulator();
  simulator.world.place = 'aboard';
  simulator.world.clock.set(`${isoDate(dayOf(4))}T17:10`);
});
// Each test gets its own server and world, so reservations made in one cannot take seats in
// another.
afterEach(() => simulator.close());

/**
 * Returns the parsed body whatever the status, so tests can look at refusals as well as successes.
 */
const asAnn = async (method: string, path: string, body?: object) => {
  const account = findAccount(simulator.world, 'ann@example.com');
  const reply = await fetch(`http://127.0.0.1:${simulator.port}/qel-ds-ship/api/dining${path}`, {
    method,
    headers: { authToken: account ? createToken(account) : '' },
    body: JSON.stringify(body),
  });
  return reply.json();
};

const reserveExtra = (venueCode: string, day: number, time: string) =>
  asAnn('POST', '/v2.0.0/reservation?fidelioId=1001', {
    guests: ['1001', '1002'],
    venueCode,
    dateTime: compactDate(dayOf(day)) + time.replace(':', ''),
  });

// At 17:10 a table for 17:30 is less than 30 minutes away. The 20:30 case is early enough but
// meets a dinner already held, and the last one asks two seats of a sitting that has too few. The
// codes are those of the classic service first, then the other.
test.each([
  { reason: 'too soon', restaurant: 'GHE', day: 4, time: '17:30', codes: ['30000', '30000'] },
  { reason: 'a second dinner', restaurant: 'GHE', day: 4, time: '20:30', codes: ['30001', 'R10036'] },
  { reason: 'a single seat', restaurant: 'TVE', day: 5, time: '18:00', codes: ['30100', 'CM-3000'] },
])('both services refuse $reason', async ({ restaurant, day, time, codes }) => {
  const classic = { additionalGuests: ['1002'], date: compactDate(dayOf(day)), restaurant, time };
  const replies = [
    await asAnn('POST', '/v1.0.0/user/1001/reservation', classic),
    await reserveExtra(restaurant, day, time),
  ];
  expect(replies.map(({ secondaryStatusCode }) => secondaryStatusCode)).toEqual(codes);
});

test('a reservation takes seats, and its cancellation gives them back', async () => {
  const { world } = simulator;
  // Counted anew from the world on each call, so it shows what a reservation changed.
  const freeSeats = () =>
    sittingsOf(world, world.voyages.current).reduce((sum, one) => sum + one.seatsLeft, 0);
  const before = freeSeats();
  const { bookingId } = await reserveExtra('GHE', 5, '19:00');
  // Two guests share the table, so two seats go.
  expect(freeSeats()).toBe(before - 2);
  await asAnn('DELETE', `/v1.0.0/user/1001/bookingId/${bookingId}/?fidelioId=1001`);
  expect(freeSeats()).toBe(before);
});

test('before sailing the tables are listed for a guest of the booking, by either id', async () => {
  const tablesFor = (guestId: string) =>
    asAnn('GET', `/v1.0.0/availability/companyCode/QEL/bookingNumber/QX4711/guestId/${guestId}`);
  // Both ids mean the same guest, so the lists must be equal; 5003 is not in this booking and is
  // refused.
  expect(await tablesFor('5001')).toEqual(await tablesFor('1001'));
  expect(await tablesFor('1001')).toContainEqual(expect.objectContaining({ displayName: 'Copper Grill' }));
  expect(await tablesFor('5003')).toMatchObject({ secondaryStatusCode: 'PORTA-1000' });
});
