/*
 * Turns the lines of a cart into priced lines, takes credits off them and writes out the cart
 * record. `priceLine` finds the guest and asks the seller for an offer, `applyCredits` returns
 * copies that carry credits, and `cartRecord` adds up what is left to pay. The amount due is
 * worked out from a line's credits whenever it is needed, so credits must be applied before the
 * record is made. Nothing here books anything or reduces a credit's balance.
 */
import { type Booking, partyMembers } from '../../world/bookings';
import type { CartLine, ShopCredit } from '../../world/shop';
import { roundToCents } from '../../world/statement';
import type { World } from '../../world/world';
import { isNamedBy, reservationID } from '../reservations';
import { type Offer, SELLERS, type Seller } from './sellers';

/**
 * A line starts with no credits. `offer.price` stays the full price of one unit, and `amountDue`
 * takes the credits off the whole line.
 */
export interface PricedLine {
  line: CartLine;
  kind: keyof typeof SELLERS;
  guest: Parameters<Seller>[1]['guest'];
  offer: Offer;
  quantity: number;
  /** The credits that go into this line, each with the dollars that it takes off. */
  credits: { credit: ShopCredit; amount: number }[];
}

/**
 * Rounds the total rather than the single amounts, so that floating-point remainders do not show:
 * 0.1 + 0.2 is to give 0.3.
 */
export const sumOf = <Item>(items: readonly Item[], amountOf: (item: Item) => number) =>
  roundToCents(items.reduce((sum, item) => sum + amountOf(item), 0));

const amountOff = ({ credits }: PricedLine) => sumOf(credits, ({ amount }) => amount);

/**
 * The list of one item serves to round the result. One place at 80 with a credit of 50 leaves 30.
 */
export const amountDue = (priced: PricedLine) =>
  sumOf([priced], ({ offer, quantity }) => offer.price * quantity - amountOff(priced));

/**
 * Returns undefined when no seller knows the item, or its guest is not on the booking. In the last 72 hours an item
 * also carries the guest's id on the ship, or null.
 */
export const priceLine = (world: World, booking: Booking, line: CartLine): PricedLine | undefined => {
  // Both excursion types share one seller and one kind. `line.type` keeps the difference, which
  // `cartRecord` needs to list them apart.
  const kind = line.type === 'EXCURSION_CUTOFF' ? 'EXCURSION' : line.type;
  const guest = partyMembers(booking).find(member => isNamedBy(member, line.guestId));
  const { type, fidelioId } = line;
  // Null passes, but a missing id does not: undefined is neither null nor the guest's id.
  if (type === 'EXCURSION_CUTOFF' && fidelioId !== null && fidelioId !== guest?.userID) return undefined;
  const quantity = line.quantity ?? 1;
  // The seller is asked only for a known guest and a whole quantity of at least 1. A failed
  // condition gives a falsy value, which becomes undefined below.
  const offer =
    guest && Number.isInteger(quantity) && quantity > 0 && SELLERS[kind]?.(line, { world, booking, guest });
  return offer ? { line, kind, guest, offer, quantity, credits: [] } : undefined;
};

/**
 * A dining credit applies where the guest has put it. An excursion credit applies to its holder's most expensive
 * excursions.
 */
export const applyCredits = ({ shop }: World, lines: readonly PricedLine[]): PricedLine[] => {
  // The copies start without credits, so applying them again does not count a credit twice, and
  // the caller's lines stay as they were.
  const priced = lines.map((line): PricedLine => ({ ...line, credits: [] }));
  for (const credit of shop.credits.filter(({ amountLeft }) => amountLeft > 0)) {
    if (credit.ssvItemType === 'DINING') {
      // Each credit pays for one seat, so a table for two can take at most two credits.
      const asksForCredit = ({ line, offer, credits, quantity }: PricedLine) =>
        credits.length < quantity &&
        credit.restaurantIds.includes(String(offer.details?.restaurantId ?? line.restaurantId)) &&
        line.promos?.some(
          ({ guestId, promoCode }) => isNamedBy(credit, guestId) && promoCode === credit.promoCode,
        );
      // `amountLeft` counts uses here, not dollars: a credit with one use left goes to the first
      // matching table in cart order.
      for (const table of priced.filter(asksForCredit).slice(0, credit.amountLeft)) {
        table.credits.push({ credit, amount: table.offer.price });
      }
    } else {
      let left = credit.dollarAmountLeft;
      const tours = priced.filter(
        ({ kind, guest }) => kind === 'EXCURSION' && guest.userID === credit.userID,
      );
      // `filter` has made a new array, so sorting it does not disturb the order of the cart.
      for (const tour of tours.sort((one, other) => other.offer.price - one.offer.price)) {
        // `amountDue` already reflects earlier credits, so no tour falls below 0. A credit of 100
        // on tours at 80 and 50 gives 80 to the first and 20 to the second, which leaves 30 to
        // pay.
        const amount = Math.min(left, amountDue(tour));
        // An amount of 0 is not recorded, as any recorded credit marks the promo price as
        // available.
        if (amount > 0) tour.credits.push({ credit, amount });
        left -= amount;
      }
    }
  }
  return priced;
};

const cartItem = (priced: PricedLine) => {
  const { line, kind, guest, offer, quantity, credits } = priced;
  const { price } = offer;
  // Fields for all three kinds are built, and the line's kind picks one set below. The offer's
  // details are spread last and win over a field of the same name.
  const ownFields = {
    DINING: { price, quantity, complimentaryQuantity: credits.length },
    SPA: { price, duration: offer.minutes, treatmentId: Number(line.treatmentId) },
    EXCURSION: {
      priceCode: line.priceCode,
      adultPrice: price,
      childPrice: price,
      adultPromoPrice: amountDue(priced),
      childPromoPrice: amountDue(priced),
      adultPromoPriceAvailable: credits.length > 0,
      childPromoPriceAvailable: credits.length > 0,
    },
  };
  const { userID, title, firstName, lastName, ageCode, bookingNumber } = guest;
  return {
    cartItemId: line.id,
    name: offer.name,
    serviceDate: `${offer.start}:00Z`,
    currencyCode: 'USD',
    valid: true,
    guestInfo: {
      id: Number(reservationID(userID)),
      titleCode: title,
      firstName,
      lastName,
      ageCode,
      bookingNumber,
    },
    ...ownFields[kind],
    ...offer.details,
  };
};

const promotionsUsed = (lines: readonly PricedLine[], type: ShopCredit['ssvItemType']) => {
  const uses = lines.flatMap(({ credits }) => credits).filter(({ credit }) => credit.ssvItemType === type);
  // A credit spread over several lines is reported once with its sum: 80 and 20 on two tours
  // become one promotion of 100.
  return [...new Set(uses.map(({ credit }) => credit))].map(used => {
    const amount = sumOf(uses, use => (use.credit === used ? use.amount : 0));
    return { promoCode: used.promoCode, amountOff: amount, totalPossibleAmountOff: amount };
  });
};

/** The cart as the app reads it. */
export const cartRecord = ({ bookingNumber }: Booking, lines: readonly PricedLine[]) => {
  // Sorts by the line's own type, not by `kind`, which is the same for both excursion types.
  const itemsOf = (type: CartLine['type']) => lines.filter(({ line }) => line.type === type).map(cartItem);
  return {
    id: `cart-${bookingNumber}`,
    userBookingNumber: bookingNumber,
    guestExcursionItems: itemsOf('EXCURSION'),
    guestExcursionCutoffItems: itemsOf('EXCURSION_CUTOFF'),
    guestDiningItems: itemsOf('DINING'),
    guestSpaItems: itemsOf('SPA'),
    shxPromosUsed: promotionsUsed(lines, 'SHOREX'),
    diningPromosUsed: promotionsUsed(lines, 'DINING'),
    nonGlacenTotal: sumOf(lines, amountDue),
    nonGlacenTotalCurrency: 'USD',
  };
};
