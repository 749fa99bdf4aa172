/*
 * Lists tour departures, books places on them, refunds sales made before sailing and draws the
 * tour pictures. A booking is checked for every guest first and then written through
 * changeHolders; on the ship it runs within the request, elsewhere it is handed to issueTicket as
 * a function to run. A refund undoes a sale in three places: the list of sales, the holders of the
 * departure and the credits that helped to pay. Listings and bookings read the same departures of
 * the world.
 */
import { type Booking, partyMembers } from '../../world/bookings';
import { drawPicture } from '../../world/content/files';
import { picture } from '../../world/content/records';
import { type Departure, tourRecords } from '../../world/excursions/departures';
import { ALL_TOURS, GENERAL_SUBJECTS } from '../../world/excursions/tours';
import type { ScheduleItem } from '../../world/schedule';
import type { World } from '../../world/world';
import { bookingOf, createFamily, findBooking, Refusal, signedIn } from '../family';
import { changeHolders, findDeparture, isFor, priceOfPlace } from '../shop/excursions';
import { sumOf } from '../shop/pricing';
import { isWithinCutoff } from '../shop/rules';
import { issueTicket } from './ticket';

interface BookingBody {
  guests?: readonly { userId: number; weight: string | null }[];
  transactionId?: string;
}

/** A guest needs this long between two tours. */
const MINUTES_BETWEEN_TOURS = 45;

/**
 * Puts the time on the first day of the epoch in UTC, so the result is minutes since midnight:
 * 10:30 gives 630.
 */
const minutesOf = (time: unknown) => Date.parse(`1970-01-01T${time}Z`) / 60_000;

/**
 * Tells whether a tour the guest holds and the wanted departure leave too little time between
 * them, whichever comes first.
 */
const isTooClose = ({ type, date, data }: ScheduleItem, departure: Departure) => {
  const [heldMinutes, minutes] = [Number(data.duration) * 60, departure.tour.hours * 60];
  // A missing duration turns into NaN and counts like zero: without both lengths no clash can be
  // worked out, so the item does not block the booking.
  if (type !== 'SHOREX' || date !== departure.date || !heldMinutes || !minutes) return false;
  const gap = minutesOf(departure.time) - minutesOf(data.timeDprt);
  // The first test covers a new tour after the held one, the second a new tour before it. With a
  // held tour of 3 hours from 09:00 and a new one of 2 hours at 12:30, the gap is 210, below 180 +
  // 45, and -210 is below 120 + 45, so they clash. At 12:45 the gap is 225 and the booking passes.
  return gap < heldMinutes + MINUTES_BETWEEN_TOURS && -gap < minutes + MINUTES_BETWEEN_TOURS;
};

/**
 * Books places for guests of one booking. Every refusal comes before changeHolders, so a request
 * that fails for one guest books nobody.
 */
function bookOnBoard(
  world: World,
  booking: Booking,
  buyerID: string,
  departure: Departure,
  body: BookingBody,
) {
  const { guests = [], transactionId } = body;
  const party = partyMembers(booking);
  // The body carries guest ids as numbers while the party holds them as text, hence the
  // conversion.
  const memberOf = (id: number | string) => party.find(({ userID }) => userID === String(id));
  if (guests.length === 0 || departure.voyage !== booking.voyage) throw new Refusal(400, '11300');
  const prices = guests.map(({ userId, weight }) => {
    const guest = memberOf(userId);
    if (!guest) throw new Refusal(400, '11300');
    const held = world.schedule.filter(item => item.guests.includes(guest.userID));
    // This test has to come before the one for closeness, since a tour the guest already holds
    // would also be too close to itself and give the wrong error code.
    if (held.some(item => isFor(item, departure)))
      throw new Refusal(409, '11201', 'A guest is booked already.');
    if (held.some(item => isTooClose(item, departure)))
      throw new Refusal(409, '11200', 'Another tour is too close.');
    return [guest.userID, priceOfPlace(departure, memberOf(buyerID), guest, weight)];
  });
  if (guests.length > departure.placesLeft) throw new Refusal(409, '11100', 'There are not enough places.');
  // The new prices, keyed by guest id, are laid over the present holders, so others of the booking
  // who already have a place keep it.
  changeHolders(world, booking, departure, held => ({ ...held, ...Object.fromEntries(prices) }));
  return { lastTransactionId: transactionId ?? '' };
}

const compact = (date: string) => date.replaceAll('-', '');

const knownDeparture = (world: World, id: string) => {
  const departure = findDeparture(world, id);
  if (!departure) throw new Refusal(404, 'PORTA-9998', 'There is no such departure.');
  return departure;
};

/** The tours, the booking aboard, and the refund of what was bought before sailing. */
export const excursions = createFamily()
  .get('/excursions/v1.0.0/tour', c => {
    // A lone serviceDate serves as both ends of the range, and fromDate or toDate overrides its
    // own end.
    const { serviceDate = '', fromDate = serviceDate, toDate = serviceDate } = c.req.query();
    const { departures } = c.var.world.excursions;
    return c.json(
      tourRecords(departures.filter(({ date }) => fromDate <= compact(date) && compact(date) <= toDate)),
    );
  })

  .get('/excursions/v1.0.0/tour/companyCode/:fleet/booking/:booking', c => {
    signedIn(c);
    const { world } = c.var;
    const booking = findBooking(world, c.req.param('booking'));
    const { serviceDate, withinCutoff } = c.req.query();
    const found = world.excursions.departures.filter(
      ({ voyage, date }) => voyage === booking.voyage && (!serviceDate || compact(date) === serviceDate),
    );
    if (found.length === 0) throw new Refusal(404, 'PORTA-9998', 'There are no tours.');
    // The second argument is false only when the booking is within the cutoff and the caller did
    // not send withinCutoff=true.
    return c.json(tourRecords(found, withinCutoff === 'true' || !isWithinCutoff(world, booking)));
  })

  .get('/excursions/v1.0.0/departure/:id', c => {
    const { tour, date } = knownDeparture(c.var.world, c.req.param('id'));
    const { departures } = c.var.world.excursions;
    // The id only leads to a tour and a day. The record is built from all departures of that tour
    // on that day, so it covers the other times too.
    return c.json(tourRecords(departures.filter(other => other.tour === tour && other.date === date))[0]);
  })

  .post('/excursions/v1.0.0/user/:userID/tour/:id', async c => {
    signedIn(c);
    const { world, deployment } = c.var;
    const { userID, id } = c.req.param();
    const [booking, departure] = [bookingOf(world, userID), knownDeparture(world, id)];
    const request: BookingBody = await c.req.json();
    // Wrapped in a function so that the checks on places and clashes run when the booking is made,
    // which need not be now when a ticket is issued.
    const book = () => bookOnBoard(world, booking, userID, departure, request);
    const userList = (request.guests ?? []).map(({ userId }) => String(userId));
    const { date } = departure;
    return c.json(
      deployment === 'ship' ? book() : issueTicket(c, { type: 'EXCURSIONS', request, userList, date, book }),
    );
  })

  .post('/shopping/v1.0.0/companyCode/:fleet/refund', async c => {
    const { world } = c.var;
    const { bookingNumber, shoppingRefund } = await c.req.json();
    if (!signedIn(c).bookingNumbers.includes(bookingNumber))
      throw new Refusal(403, 'PORTA-9998', 'This is not your booking.');
    const booking = findBooking(world, bookingNumber);
    if (isWithinCutoff(world, booking))
      throw new Refusal(409, 'SHOP-4020', 'The time for refunds has passed.');
    const itemIds: readonly string[] = shoppingRefund?.guestItemIds ?? [];
    const { sales } = world.excursions;
    const refunded = sales.filter(
      sale => sale.bookingNumber === bookingNumber && itemIds.includes(sale.itemId),
    );
    // Each chosen id must match a sale of this booking. With two ids and one match, 1 < 2 refuses
    // the whole refund, and nothing has been changed yet. An empty choice is refused too.
    if (refunded.length === 0 || refunded.length < itemIds.length) {
      throw new Refusal(409, 'SHOP-4014', 'This excursion is not booked for every chosen guest.');
    }
    // The loop runs over the filtered copy, so taking entries out of sales does not make it skip
    // any.
    for (const sale of refunded) {
      sales.splice(sales.indexOf(sale), 1);
      // Taking the guest's key out by destructuring leaves the other holders and their prices as
      // they were.
      changeHolders(world, booking, sale.departure, ({ [sale.userID]: _cancelled, ...others }) => others);
      for (const { credit, amount } of sale.credits) {
        // A credit counted down to 0 gets one use back, while one with uses left keeps its count.
        // The dollars taken from it are returned in full.
        credit.amountLeft = Math.max(1, credit.amountLeft);
        credit.dollarAmountLeft += amount;
      }
    }
    // Only what was paid beyond the credits goes back to the card: a price of 120 with 50 from a
    // credit refunds 70, recorded as a payment of -70.
    const amount = sumOf(refunded, ({ price, credits }) => price - sumOf(credits, use => use.amount));
    world.shop.payments.push({ bookingNumber, amount: -amount, paidBy: 'card' });
    return c.json({ refundAmount: amount });
  });

const SVG = { 'Content-Type': 'image/svg+xml' };

const HERITAGE_SIGN =
  '<svg xmlns="http://www.w3.org/2000/svg" width="56" height="56" viewBox="0 0 56 56"><circle cx="28" cy="28" r="28" fill="#1f6f8b"/><path fill="#fff" d="M14 42V26a14 14 0 0 1 28 0v16h-7V27a7 7 0 0 0-14 0v15z"/></svg>';

/** The pictures whose URLs the app builds itself: a tour's own, the general ones 1 to 7, and the icons. */
export const onboardFiles = createFamily()
  .get('/shorex/catalog/:file', c => {
    // Without its ending the file name is either a tour number or the number of a general picture.
    // If no tour matches, "3-full.jpg" takes the subject at index 2; a name that is no number
    // finds none and gives the 404.
    const number = c.req.param('file').replace('-full.jpg', '');
    const tour = ALL_TOURS.find(({ nbrTour }) => nbrTour === number);
    const subject = tour?.subject ?? GENERAL_SUBJECTS[Number(number) - 1];
    if (!subject) throw new Refusal(404, 'NOT-FOUND', 'There is no such picture.');
    // The answer is an SVG drawing although the name ends in .jpg, so the browser depends on the
    // content type sent here.
    return c.body(drawPicture(picture(subject, tour?.name ?? 'A day ashore').ref), 200, SVG);
  })
  .get('/icons/:file', c => c.body(HERITAGE_SIGN, 200, SVG));
