/*
 * Tests the shop over HTTP with a simulator started for each test. The excursion seller is
 * replaced by one whose tours follow from their number, so that times and prices can be read off
 * the item id. The helpers act as Dora: `add` fills her cart, `typeCard` opens a gateway session
 * with an accepted card, and `buy` pays for one tour directly. What a test buys stays in that
 * simulator's world and affects its later requests.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { createToken } from '../../world/accounts';
import { isoDate } from '../../world/clock';
import { TEST_CARDS } from '../families/gateway';
import { findAccount } from '../family';
import { type Simulator, startSimulator } from '../simulator';
import { SELLERS } from './sellers';

/**
 * `SELLERS` is shared by the whole module, so the seller is kept here and put back after each
 * test.
 */
const DEMO_SELLER = SELLERS.EXCURSION;
let simulator: Simulator;

beforeEach(async () => {
  simulator = await startSimulator();
  // Tour 8 leaves at eight and costs $80, and so on. Each takes 90 minutes and has one place.
  SELLERS.EXCURSION = ({ itemId }, { world, guest }) => {
    const [date, timeDprt] = ['2999-05-04', `${String(itemId).padStart(2, '0')}:00`];
    // The duration is in hours, as in the real schedule items, and must match the 90 minutes of
    // the offer for the overlap checks to agree.
    const book = () =>
      world.schedule.push({
        type: 'SHOREX',
        date,
        guests: [guest.userID],
        data: { timeDprt, duration: 1.5 },
      });
    return {
      name: 'Tour',
      start: `${date}T${timeDprt}`,
      minutes: 90,
      price: Number(itemId) * 10,
      placesLeft: 1,
      book,
    };
  };
});
afterEach(() => {
  SELLERS.EXCURSION = DEMO_SELLER;
  return simulator.close();
});

const ask = async (path: string, body?: unknown) => {
  const dora = findAccount(simulator.world, 'dora@example.com');
  const reply = await fetch(`http://127.0.0.1:${simulator.port}/ds-public/api${path}`, {
    headers: { authToken: dora ? createToken(dora) : '' },
    ...(body !== undefined && { method: 'POST', body: JSON.stringify(body) }),
  });
  return reply.json();
};

const SHOP = '/shopping/v1.0.0/companyCode/QEL';
/** The reservation system's ids of the two on the booking. */
const [DORA, EMIL] = ['5003', '5004'];
const tour = (itemId: number, guestId = DORA) => ({ type: 'EXCURSION', itemId, guestId });
const add = (...items: object[]) => ask(`${SHOP}/cart/addItems/bookingNumber/QX5318`, items);

/**
 * Each call opens a new session and stores the card in it. The purchase then names only the
 * session, not the card.
 */
const typeCard = async () => {
  const { sessionId } = await ask('/commerce/v1.0.0/gateway/companyCode/QEL');
  const card = { number: TEST_CARDS.accepted, expiryMonth: '12', expiryYear: '2999' };
  await ask('/mastercard/hosted/session', { sessionId, card });
  return { bookingNumber: 'QX5318', creditCardInfo: { masterCard: { masterCardSessionId: sessionId } } };
};
const buy = (payment: object, itemId: number) =>
  ask(`${SHOP}/purchase`, { ...payment, cartItems: [tour(itemId)] });

test.each([
  ['SHOP-4004', tour(13)],
  ['SHOP-4005', tour(8, EMIL)],
  ['SHOP-4009', tour(8)],
  ['SHOP-4010', tour(9)],
  // A guest of another booking, Dora's id on the ship, and her other id where the ship's is expected.
  ['SHOP-4014', tour(18, '5001')],
  ['SHOP-4014', tour(18, '1003')],
  ['SHOP-4014', { ...tour(18), type: 'EXCURSION_CUTOFF', fidelioId: DORA }],
])('refuses an item with %s', async (secondaryStatusCode, item) => {
  // Tour 14 is bought and tour 8 is in the cart. Tour 13 runs until 14:30 into the bought one, and
  // tour 9 starts before tour 8 ends at 09:30. Emil would need a second place on tour 8, which has
  // one. Tour 18 is free, so only the guest's id can cause its refusal.
  await buy(await typeCard(), 14);
  await add(tour(8));
  expect(await add(item)).toMatchObject({ secondaryStatusCode });
});

test('closes the sale 72 hours before sailing', async () => {
  const { clock, voyages } = simulator.world;
  // Noon two days before the first day lies well inside the 72 hours.
  clock.set(`${isoDate(voyages.next.firstDay.minus({ days: 2 }))}T12:00`);
  expect(await add(tour(8))).toMatchObject({ secondaryStatusCode: 'SHOP-4019' });
  expect(await buy(await typeCard(), 8)).toMatchObject({ secondaryStatusCode: 'SHOP-4020' });
});

// The tours cost 50 and 80, and 30 is left to pay, so the credit gives 80 to the second tour and
// the remaining 20 to the first. The cart still lists them in the order added.
test('puts the credit on the most expensive excursion first, and uses it up', async () => {
  const { itemList } = await add(tour(5), tour(8));
  expect(await ask(`${SHOP}/cart/bookingNumber/QX5318`)).toMatchObject({
    guestExcursionItems: [{ adultPromoPrice: 30 }, { adultPromoPrice: 0 }],
    nonGlacenTotal: 30,
  });
  await ask(`${SHOP}/checkout`, {
    ...(await typeCard()),
    itemIds: itemList.map(({ id }: { id: string }) => id),
  });
  expect(simulator.world.shop.payments).toMatchObject([{ amount: 30, paidBy: 'card' }]);
  // After checkout the guest record shows the excursion credit used up, while the dining credit is
  // untouched.
  const [dora] = await ask('/guest/v1.0.0/companyCode/QEL/bookingNumber/QX5318');
  expect(dora).toMatchObject({ shorexCount: 0, totalShxDollarAmountLeft: 0, diningCount: 1 });
});

test('a gateway session pays only once, and not after it has expired', async () => {
  const [used, late] = [await typeCard(), await typeCard()];
  await buy(used, 8);
  // Tour 12 does not clash with tour 8, so the refusal can only come from the session.
  expect(await buy(used, 12)).toMatchObject({ secondaryStatusCode: 'CM-3001' });
  const { clock, shop } = simulator.world;
  // The second session was opened before the clock moves, so it is now 17 minutes old although it
  // was never used.
  clock.set(clock.now().plus({ minutes: 17 }).toISO() ?? '');
  expect(await buy(late, 12)).toMatchObject({ secondaryStatusCode: 'CM-3001' });
  expect(shop.payments).toHaveLength(1);
});
