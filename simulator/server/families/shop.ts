/*
 * Keeps a cart for each booking and sells its items, or sells items directly without a cart. The
 * world stores plain lines; each request prices them again, so offers and amounts are current.
 * Both ways of buying end in `sell`, which charges, uses up credits and books, in that order. Its
 * callers make their checks first, because `sell` itself checks little beyond the means of
 * payment.
 */
import type { Context } from 'hono';
import type { Booking } from '../../world/bookings';
import type { OrderedItem, Payment } from '../../world/shop';
import { postCharge } from '../../world/statement';
import type { World } from '../../world/world';
import { createFamily, findBooking, Refusal, type SimulatorEnv, signedIn } from '../family';
import { amountDue, applyCredits, cartRecord, type PricedLine, priceLine, sumOf } from '../shop/pricing';
import { checkLine, isWithinCutoff, withOrderedItems } from '../shop/rules';
import { spendSession } from './gateway';

interface PurchaseBody {
  bookingNumber?: string;
  creditCardInfo?: { masterCard?: { masterCardSessionId?: string } };
  itemIds?: readonly string[];
  cartItems?: readonly OrderedItem[];
  excursionCartItems?: readonly OrderedItem[];
}

/**
 * The number comes from the body or, failing that, from the path. Ownership is tested before the
 * lookup, so a number outside the account gets 403 whether or not such a booking exists.
 */
const ownBooking = (c: Context<SimulatorEnv>, number = c.req.param('booking') ?? '') => {
  if (!signedIn(c).bookingNumbers.includes(number))
    throw new Refusal(403, 'PORTA-9998', 'This is not your booking.');
  return findBooking(c.var.world, number);
};

const storedLines = ({ shop }: World, { bookingNumber }: Booking) => shop.carts.get(bookingNumber) ?? [];

/** An item that is no longer sold drops out of the cart. */
const pricedCart = (world: World, booking: Booking) =>
  storedLines(world, booking).flatMap(line => priceLine(world, booking, line) ?? []);

/**
 * Stores a new array and leaves the old one unchanged. Ids that are not in the cart are ignored.
 */
const removeLines = (world: World, booking: Booking, ids: readonly string[]) => {
  const itemList = storedLines(world, booking).filter(({ id }) => !ids.includes(id));
  world.shop.carts.set(booking.bookingNumber, itemList);
  return itemList;
};

const takePayment = (
  world: World,
  booking: Booking,
  lines: readonly PricedLine[],
  { creditCardInfo }: PurchaseBody,
) => {
  const amount = sumOf(lines, amountDue);
  // Card details win even when the total is 0. Without them, a total of 80 goes to the onboard
  // account and a total of 0 needs no payment.
  const paidBy: Payment['paidBy'] = creditCardInfo ? 'card' : amount > 0 ? 'onboardAccount' : 'none';
  if (paidBy === 'card') spendSession(world, creditCardInfo?.masterCard?.masterCardSessionId);
  if (paidBy === 'onboardAccount') {
    // The onboard account can be used only inside the cutoff. The test precedes the first
    // `postCharge`, so a refusal leaves no charge behind.
    if (!isWithinCutoff(world, booking)) throw new Refusal(402, 'CM-3001', 'This purchase needs a card.');
    for (const line of lines)
      postCharge(world, { userID: line.guest.userID, location: line.offer.name, amount: amountDue(line) });
  }
  world.shop.payments.push({ bookingNumber: booking.bookingNumber, amount, paidBy });
};

/** Takes the money, uses up the credits and books the items. */
const sell = (world: World, booking: Booking, lines: readonly PricedLine[], body: PurchaseBody) => {
  // Payment comes first because it can refuse, and the credits and the schedule must then stay as
  // they were.
  takePayment(world, booking, lines, body);
  for (const { credit, amount } of lines.flatMap(({ credits }) => credits)) {
    // A credit of 100 that pays 30 keeps 70 and its count. Once it has paid 100 it stands at 0 and
    // `amountLeft` drops by one. A credit that holds no dollars is at 0 already, so each use
    // lowers the count.
    credit.dollarAmountLeft = Math.max(0, sumOf([credit.dollarAmountLeft, -amount], Number));
    if (credit.dollarAmountLeft === 0) credit.amountLeft -= 1;
  }
  // Remembers the items present before booking, by identity. Whatever `book` adds is then marked
  // `boughtAhead`, the flag by which `purchasesOf` picks its items.
  const booked = new Set(world.schedule);
  for (const { offer, credits } of lines) offer.book(credits);
  for (const item of world.schedule) if (!booked.has(item)) item.boughtAhead = true;
  return { confirmationList: lines.map(({ line }) => ({ confirmationId: line.id })) };
};

/** A single purchase takes no credits. */
const purchase = async (c: Context<SimulatorEnv>) => {
  const { world } = c.var;
  const body: PurchaseBody = await c.req.json();
  const booking = ownBooking(c, body.bookingNumber);
  // Past this test the booking is outside the cutoff, where `takePayment` refuses the onboard
  // account. A purchase that costs anything therefore needs a card.
  if (isWithinCutoff(world, booking))
    throw new Refusal(409, 'SHOP-4020', 'The sale for this voyage has closed.');
  const excursions = (body.excursionCartItems ?? []).map(item => ({ ...item, type: 'EXCURSION' as const }));
  const lines = withOrderedItems(world, booking, [...(body.cartItems ?? []), ...excursions]);
  return c.json(sell(world, booking, lines, body));
};

const SHOPPING = '/shopping/v1.0.0/companyCode/:fleet';

/** The cart and the purchases before the voyage. `shop/sellers.ts` describes and prices the items. */
export const shop = createFamily()
  .get(`${SHOPPING}/cart/bookingNumber/:booking`, c => {
    const { world } = c.var;
    const booking = ownBooking(c);
    const lines = applyCredits(world, pricedCart(world, booking));
    // A cart also counts as empty when none of its items is still sold.
    return lines.length > 0 ? c.json(cartRecord(booking, lines)) : c.body(null, 204);
  })

  .post(`${SHOPPING}/cart/addItems/bookingNumber/:booking`, async c => {
    const { world } = c.var;
    const booking = ownBooking(c);
    const before = pricedCart(world, booking);
    const lines = applyCredits(world, withOrderedItems(world, booking, await c.req.json(), before));
    // Only the new lines are checked, which relies on them following the `before.length` lines
    // already in the cart. The cart is stored after the loop, so one refused line leaves it
    // unchanged.
    for (const { line, credits, kind } of lines.slice(before.length)) {
      if (line.type !== 'EXCURSION_CUTOFF' && isWithinCutoff(world, booking))
        throw new Refusal(409, 'SHOP-4019');
      // A dining line needs a credit for each promo it names: two promos with one credit are
      // refused.
      if (kind === 'DINING' && credits.length < (line.promos?.length ?? 0))
        throw new Refusal(409, 'SHOP-4024');
    }
    const itemList = lines.map(({ line }) => line);
    world.shop.carts.set(booking.bookingNumber, itemList);
    return c.json({ itemList });
  })

  .post(`${SHOPPING}/cart/removeItems/bookingNumber/:booking/`, c =>
    c.json({ itemList: removeLines(c.var.world, ownBooking(c), c.req.query('itemIds')?.split(',') ?? []) }),
  )

  .post(`${SHOPPING}/checkout`, async c => {
    const { world } = c.var;
    const body: PurchaseBody = await c.req.json();
    const { itemIds = [] } = body;
    const booking = ownBooking(c, body.bookingNumber);
    const lines = applyCredits(
      world,
      pricedCart(world, booking).filter(({ line }) => itemIds.includes(line.id)),
    );
    // Three ids that yield two lines mean that an item has gone, so nothing is sold. A request
    // without ids is refused too.
    if (lines.length === 0 || lines.length < itemIds.length)
      throw new Refusal(409, 'CM-3001', 'The cart has changed.');
    // Each line is checked against those before it, so that items bought together are also
    // compared with one another.
    for (const [index, line] of lines.entries()) checkLine(world, line, lines.slice(0, index));
    const confirmation = sell(world, booking, lines, body);
    // The cart is cleared only after the sale, so a refused payment keeps the items in it.
    removeLines(world, booking, itemIds);
    return c.json(confirmation);
  })

  .post(`${SHOPPING}/purchase`, purchase)
  .post('/excursions/v1.0.0/tour/companyCode/:fleet/purchase', purchase);
