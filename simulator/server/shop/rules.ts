/*
 * Decides whether items may be bought: whether the sale is still open, and whether a new line fits
 * the guest's plans and the places left. `withOrderedItems` prices the items one by one and passes
 * each to `checkLine` with the lines accepted so far, so items of one order are checked against
 * each other too. A `Refusal` thrown on the way ends the whole order.
 */
import { randomUUID } from 'node:crypto';
import { DateTime } from 'luxon';
import type { Booking } from '../../world/bookings';
import { isoDate } from '../../world/clock';
import type { OrderedItem } from '../../world/shop';
import type { World } from '../../world/world';
import { Refusal } from '../family';
import { type PricedLine, priceLine, sumOf } from './pricing';

/** The sale closes 72 hours before the sail date begins at the line's office. */
export const isWithinCutoff = ({ clock }: World, { voyage }: Booking) =>
  clock.now() >=
  DateTime.fromISO(isoDate(voyage.firstDay), { zone: 'America/Los_Angeles' }).minus({ hours: 72 });

type Span = { start: string; minutes: number };

const overlap = (one: Span, other: Span) => {
  // The Z puts both wall-clock times in one zone, so the difference is right whatever the server's
  // own zone. From 08:00 to 09:00 the gap is 60, which is less than 90 minutes, so they overlap;
  // at 09:30 the gap is 90 and they do not.
  const gap = (Date.parse(`${other.start}Z`) - Date.parse(`${one.start}Z`)) / 60_000;
  return one.minutes > 0 && other.minutes > 0 && gap < one.minutes && -gap < other.minutes;
};

/**
 * The schedule holds the duration in hours, so 1.5 becomes 90 minutes.
 */
const bookedExcursions = ({ schedule }: World, userID: string): Span[] =>
  schedule
    .filter(({ type, guests }) => type === 'SHOREX' && guests.includes(userID))
    .map(({ date, data }) => ({ start: `${date}T${data.timeDprt}`, minutes: Number(data.duration) * 60 }));

const isSameItem = (one: PricedLine, other: PricedLine) =>
  one.kind === other.kind &&
  String([one.line.itemId, one.line.blockId]) === String([other.line.itemId, other.line.blockId]);

/** Refuses a line that cannot be bought together with the others. */
export const checkLine = (world: World, added: PricedLine, others: readonly PricedLine[]) => {
  const sameGuest = others.filter(({ guest }) => guest.userID === added.guest.userID);
  const places = sumOf(
    [added, ...others.filter(other => isSameItem(added, other))],
    ({ quantity }) => quantity,
  );
  // This must come before the overlap check, because an item with a duration also overlaps itself
  // and would be refused with the wrong code.
  if (sameGuest.some(other => isSameItem(added, other))) throw new Refusal(409, 'SHOP-4009');
  if (bookedExcursions(world, added.guest.userID).some(tour => overlap(tour, added.offer))) {
    throw new Refusal(409, 'SHOP-4004');
  }
  if (sameGuest.some(({ offer }) => overlap(offer, added.offer))) throw new Refusal(409, 'SHOP-4010');
  // Places asked for by other guests' lines count too. Without a limit the number is compared with
  // itself and passes.
  if (places > (added.offer.placesLeft ?? places)) throw new Refusal(409, 'SHOP-4005');
};

/** Prices ordered items as new lines after those that are there, or refuses them all. */
export const withOrderedItems = (
  world: World,
  booking: Booking,
  items: readonly OrderedItem[],
  before: readonly PricedLine[] = [],
): PricedLine[] => {
  if (!Array.isArray(items) || items.length === 0) throw new Refusal(400, 'SHOP-4014');
  // A copy, so a refusal halfway leaves the caller's lines unchanged.
  const lines = [...before];
  for (const item of items) {
    const added = priceLine(world, booking, { ...item, id: randomUUID() });
    if (!added) throw new Refusal(400, 'SHOP-4014');
    checkLine(world, added, lines);
    lines.push(added);
  }
  return lines;
};
