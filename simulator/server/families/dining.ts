/*
 * Lists the sittings of the ship's restaurants and takes and cancels table reservations. The
 * listings take their sittings from sittingsOf and group them with byRestaurant, each with its own
 * shape for a day and a restaurant. Both reservation services end in reserve, which checks the
 * party, the time, tables already held and the seats before it enters the table in the world's
 * schedule. Cancelling removes that entry again. Ashore, the classic service answers with a
 * ticket, while routes that call refuseAshore answer only on the ship.
 */
import { randomInt } from 'node:crypto';
import type { Context } from 'hono';
import type { DemoRestaurant } from '../../world/restaurants';
import { removeFromSchedule } from '../../world/schedule';
import { isTable, type Sitting, sittingsOf, tableAt } from '../../world/sittings';
import { voyageUnderWay } from '../../world/voyages';
import type { World } from '../../world/world';
import {
  bookingOf,
  createFamily,
  findBooking,
  ownPrincipal,
  Refusal,
  type SimulatorEnv,
  signedIn,
} from '../family';
import { isNamedBy } from '../reservations';
import { issueTicket } from './ticket';

const LEAD_TIME = { minutes: 30 };
/**
 * The summary offers the sizes that still fit: with 5 seats left these are "1", "2" and "4", and
 * with none the list is empty.
 */
const TABLE_SIZES = [1, 2, 4, 6, 8];

/** The two reservation services refuse for the same reasons, each with codes of its own. */
const CODES = {
  DINING: { tooSoon: '30000', tableHeld: '30001', full: '30100' },
  XDINING: { tooSoon: '30000', tableHeld: 'R10036', full: 'CM-3000' },
};

/**
 * Brings dates and times to plain digits so that they can be compared as text: "2031-04-09" and
 * "18:30" together give "203104091830".
 */
const withoutSeparators = (text: string) => text.replace(/\D/g, '');

/** Groups sittings by restaurant and day, in the shape that a service gives them. */
const byRestaurant = <Day, Entry>(
  sittings: readonly Sitting[],
  toDay: (date: string, sittings: readonly Sitting[]) => Day,
  toEntry: (restaurant: DemoRestaurant, days: readonly Day[]) => Entry,
) =>
  [...new Set(sittings.map(({ restaurant }) => restaurant))].map(restaurant => {
    // Restaurants are compared as objects, so sittings are grouped only if they share the same
    // one. Restaurants and dates keep the order in which the sittings first name them.
    const own = sittings.filter(sitting => sitting.restaurant === restaurant);
    const dates = [...new Set(own.map(({ date }) => date))];
    const onDate = (date: string) => own.filter(sitting => sitting.date === date);
    return toEntry(
      restaurant,
      dates.map(date => toDay(date, onDate(date))),
    );
  });

/**
 * The part of a sitting that catalog and summary share. A full sitting stays in the list and is
 * marked as not available.
 */
const shipSlot = ({ id, time, mealPeriod, seatsLeft }: Sitting) => ({
  availabilityId: id,
  diningTime: time,
  mealPeriod,
  available: seatsLeft > 0,
});

/** The catalog and the summary differ only in how a day lists its sittings. */
const shipAvailability = (
  sittings: readonly Sitting[],
  listOf: (sittings: readonly Sitting[]) => object,
) => ({
  diningRestaurants: byRestaurant(
    sittings,
    (diningDate, ofDay) => ({ diningDate, available: true, ...listOf(ofDay) }),
    ({ code }, diningDays) => ({ restaurantCode: code, eventCode: code, okToDisplay: true, diningDays }),
  ),
});

/**
 * What both services boil their requests down to. The type selects the refusal codes and goes into
 * the schedule entry; userID decides whose booking the guests must belong to.
 */
interface TableRequest {
  type: keyof typeof CODES;
  userID: string;
  guests: readonly string[];
  code: string;
  /** "yyyyMMddHHmm". */
  dateTime: string;
}

/** Enters the table in the schedule and returns its id. */
const reserve = (world: World, { type, userID, guests, code, dateTime }: TableRequest) => {
  const codes = CODES[type];
  const booking = bookingOf(world, userID);
  // One guest from outside the booking is enough to refuse the whole table.
  if (!guests.every(id => booking.guests.some(guest => guest.userID === id))) {
    throw new Refusal(400, 'PORTA-9998', 'A guest does not belong to this party.');
  }
  // Text comparison works because both sides have the same twelve digits, from year to minute. At
  // 17:10 the limit is 17:40, and a table at exactly 17:40 is still refused.
  if (dateTime <= world.clock.now().plus(LEAD_TIME).toFormat('yyyyMMddHHmm')) {
    throw new Refusal(409, codes.tooSoon, 'Reservation must be made at least 30 minutes in advance.');
  }
  // A time that matches no sitting is not refused yet; it falls through to the last check and is
  // reported as full.
  const sitting = sittingsOf(world, booking.voyage).find(
    ({ restaurant, date, time }) => restaurant.code === code && withoutSeparators(date + time) === dateTime,
  );
  // This looks for a table on the same day and for the same meal, at any restaurant, that includes
  // any of the guests. It comes before the seat check, so a guest who holds a table gets that code
  // even when the sitting is full.
  const holdsTable = world.schedule
    .filter(
      item => isTable(item) && item.date === sitting?.date && item.data.mealPeriod === sitting.mealPeriod,
    )
    .some(item => item.guests.some(id => guests.includes(id)));
  if (holdsTable) throw new Refusal(409, codes.tableHeld, 'A guest already holds a table for this meal.');
  if (!sitting || sitting.seatsLeft < guests.length)
    throw new Refusal(409, codes.full, 'This sitting is full.');

  const id = `D${randomInt(100_000, 1_000_000)}`;
  // The seats are not counted down here; sittingsOf reports fewer once the entry is in the
  // schedule. A price of 0 is stored as undefined, so an included table carries no price.
  world.schedule.push({ ...tableAt(sitting, { type, id, guests }), price: sitting.price || undefined });
  return id;
};

const refuseAshore = (c: Context<SimulatorEnv>) => {
  if (c.var.deployment !== 'ship') throw new Refusal(400, 'PORTA-9997', 'Only the ship answers this.');
};

export const dining = createFamily()
  .get('/v1.0.0/catalog', c =>
    c.json(
      shipAvailability(sittingsOf(c.var.world, voyageUnderWay(c.var.world)), sittings => ({
        diningAvailabilityList: sittings.map(one => ({ ...shipSlot(one), numberAvailable: one.seatsLeft })),
      })),
    ),
  )

  .get('/v2.0.0/summary/startDate/:start/endDate/:end', c => {
    refuseAshore(c);
    const { start, end } = c.req.param();
    // Both ends are included. The sitting's date is stripped to digits first, so start and end are
    // expected as digits too, such as "20310409".
    const asked = sittingsOf(c.var.world, voyageUnderWay(c.var.world)).filter(
      ({ date }) => start <= withoutSeparators(date) && withoutSeparators(date) <= end,
    );
    return c.json(
      shipAvailability(asked, sittings => ({
        diningAvailabilities: sittings.map(one => ({
          ...shipSlot(one),
          diningCapacity: TABLE_SIZES.filter(size => size <= one.seatsLeft).map(String),
        })),
      })),
    );
  })

  .get('/v1.0.0/availability/companyCode/:fleet/bookingNumber/:booking/guestId/:guestId', c => {
    // The account itself is not used; the call only makes sure that somebody is signed in.
    signedIn(c);
    const { voyage, guests } = findBooking(c.var.world, c.req.param('booking'));
    const { guestId } = c.req.param();
    // The app sends the ship's id of a guest if it has one, else that of the reservation system.
    if (!guests.some(guest => guest.userID === guestId || isNamedBy(guest, guestId))) {
      throw new Refusal(404, 'PORTA-1000', 'This booking has no such guest.');
    }
    // A table that is included in the fare can be reserved only on board.
    const onSale = sittingsOf(c.var.world, voyage).filter(
      ({ price, restaurant }) => price !== 0 && !restaurant.hidePrecruise,
    );
    return c.json(
      byRestaurant(
        onSale,
        (diningDay, sittings) => ({
          diningDay,
          diningAvailabilities: sittings.map(({ id, time, mealPeriod, price = 0, seatsLeft }) => ({
            availabilityId: id,
            diningBlockId: id,
            itemId: id,
            availableTime: time,
            availablePlaces: seatsLeft,
            available: seatsLeft > 0,
            mealPeriod,
            price,
          })),
        }),
        ({ id, name, code, flowId, meals }, diningDayList) => {
          // A restaurant counts as à la carte when none of its meals has a price. Such sittings
          // pass the filter above, which drops only a price of exactly 0, and are then listed with
          // 0.
          const alaCarte = meals.every(({ price }) => price === undefined);
          return {
            restaurantId: flowId,
            restaurantCode: id,
            displayName: name,
            eventCode: code,
            promoEligible: !alaCarte,
            alaCarte,
            diningDayList,
          };
        },
      ),
    );
  })

  .post('/v1.0.0/user/:principal/reservation', async c => {
    const userID = ownPrincipal(c, c.req.param('principal'));
    const request = await c.req.json<{
      additionalGuests: string[];
      date: string;
      time: string;
      restaurant: string;
    }>();
    // The guest who asks is not among additionalGuests and has to be added, or no seat would be
    // taken for them.
    const guests = [userID, ...request.additionalGuests];
    const dateTime = withoutSeparators(request.date + request.time);
    // Wrapped in a function so that nothing is reserved yet: the ship calls it at once, while
    // ashore it is handed to issueTicket uncalled.
    const book = () => ({
      reservationID: reserve(c.var.world, {
        type: 'DINING',
        userID,
        guests,
        code: request.restaurant,
        dateTime,
      }),
    });
    if (c.var.deployment === 'ship') return c.json(book());
    // Puts the separators back for the ticket, so "20310409" becomes "2031-04-09"; a date that
    // already has them stays as it is.
    const date = request.date.replace(/(\d{4})(\d\d)(\d\d)/, '$1-$2-$3');
    return c.json(issueTicket(c, { type: 'DINING', request, userList: guests, date, book }));
  })

  .post('/v2.0.0/reservation', async c => {
    refuseAshore(c);
    // The query names the guest who reserves, but unlike in the classic service the guest list of
    // the body is taken as it is, so it must already include them.
    const userID = ownPrincipal(c, c.req.query('fidelioId'));
    const { guests, venueCode, dateTime } = await c.req.json<{
      guests: string[];
      venueCode: string;
      dateTime: string;
    }>();
    return c.json({
      bookingId: reserve(c.var.world, { type: 'XDINING', userID, guests, code: venueCode, dateTime }),
    });
  })

  .delete('/v1.0.0/user/:userID/bookingId/:bookingId/', c => {
    const userID = ownPrincipal(c, c.req.param('userID'));
    // Any guest at the table can cancel it, and the entry goes for the whole party. The isTable
    // check keeps other schedule entries with the same id from being removed.
    const removed = removeFromSchedule(
      c.var.world.schedule,
      item => isTable(item) && item.data.id === c.req.param('bookingId') && item.guests.includes(userID),
    );
    // Nothing is removed when the id is unknown or the guest is not at that table, and both get
    // the same answer.
    if (removed.length === 0) throw new Refusal(404, 'PORTA-9998', 'There is no such reservation.');
    return c.json({});
  });
