/** Pricing and booking of a place on an excursion, on board and before sailing. */

import { DateTime } from 'luxon';
import { getExcursionPricing, getGuestShorexPrice } from '~/purchase/excursionPricing';
import type { PartyMember } from '~/state/types/party';
import { type Booking, partyMembers } from '../../world/bookings';
import { type Departure, departureRecord, MEETING_POINT } from '../../world/excursions/departures';
import { removeFromSchedule, type ScheduleItem } from '../../world/schedule';
import { itinerary } from '../../world/voyages';
import type { World } from '../../world/world';
import { Refusal } from '../family';
import type { Seller } from './sellers';

/**
 * The id may come as a string or a number. A missing one becomes NaN, which equals no id, so the
 * result is undefined.
 */
export const findDeparture = ({ excursions }: World, id: unknown) =>
  excursions.departures.find(departure => departure.id === Number(id));

/** The buyer's discount holds for the whole party. A guest over the tour's weight limit is refused. */
export const priceOfPlace = (
  departure: Departure,
  buyer: PartyMember | undefined,
  guest: PartyMember,
  weight: unknown,
) => {
  const { impactors = {}, maxWeightAllowed } = departure.tour;
  // A missing or unreadable weight becomes NaN, fails the comparison with 0 and is refused too.
  // With a limit of 250, "250" passes, while 251 and undefined do not.
  if (maxWeightAllowed && !(Number(weight) > 0 && Number(weight) <= maxWeightAllowed)) {
    throw new Refusal(409, '10100', 'A guest is over the weight limit.');
  }
  const excursion = { departure: departureRecord(departure), pricingImpactors: impactors };
  // parseInt drops the fraction, and the limit itself is still free of the surcharge: with a limit
  // of 200, 200.9 costs nothing extra and 201 does. Without a limit the comparison is with
  // infinity, so nobody counts as heavy.
  const isHeavy =
    Number.parseInt(String(weight), 10) > (impactors.surchargeWeightLimit ?? Number.POSITIVE_INFINITY);
  const surcharge = (isHeavy && impactors.surchargeAmount) || 0;
  return getGuestShorexPrice(guest, getExcursionPricing({ excursion, user: buyer })) + surcharge;
};

export const isFor = ({ type, data }: ScheduleItem, departure: Departure) =>
  type === 'SHOREX' && data.idTourDprt === departure.id;

/**
 * The schedule item and the sale record both take their id from here, so the two agree: departure
 * 8101 and guest 1001 give 81011001.
 */
const itemIdOf = (departure: Departure, userID: string) => `${departure.id}${userID}`;

/**
 * A party has one schedule item for a departure. `change` receives and returns the onboard price of each guest on
 * it.
 */
export function changeHolders(
  { schedule }: World,
  booking: Booking,
  departure: Departure,
  change: (prices: Readonly<Record<string, number>>) => Record<string, number>,
) {
  const { id, hasBlock, tour, date, time } = departure;
  // The party's item comes off the schedule and is built anew below, so a change does not leave
  // the party with two.
  const [held] = removeFromSchedule(
    schedule,
    item => isFor(item, departure) && booking.guests.some(({ userID }) => item.guests.includes(userID)),
  );
  // The price held is a record by guest, one number for all of them, or absent. Here it becomes a
  // number for each guest, 0 where none is known.
  const before = (held?.guests ?? []).map(userID => [
    userID,
    (typeof held?.price === 'object' ? held.price[userID] : held?.price) ?? 0,
  ]);
  // A guest whom `change` leaves out of its result loses the place.
  const price = change(Object.fromEntries(before));
  const guests = Object.keys(price);
  // The difference in guests moves the count: from two to three adds 2 - 3 = -1 and takes a place,
  // from two to none gives two back. This must come before the return for an empty party.
  departure.placesLeft += before.length - guests.length;
  if (guests.length === 0) return;
  const meetingTime = tour.hours
    ? DateTime.fromISO(time).minus({ minutes: 30 }).toFormat('HH:mm')
    : undefined;
  // If all prices are 0, the item carries no price at all, and the next change reads that back as
  // 0.
  schedule.push({
    type: 'SHOREX',
    date,
    guests,
    boughtAhead: held?.boughtAhead,
    price: Object.values(price).some(Boolean) ? price : undefined,
    data: {
      idTourDprt: id,
      idBlockMgmt: hasBlock ? id : undefined,
      nbrTour: tour.nbrTour,
      name: tour.name,
      description: tour.summary,
      dateDprt: date,
      timeDprt: time,
      meetingTime,
      meetingPoint: MEETING_POINT,
      duration: tour.hours,
      bookedUsers: guests,
      waitingUsers: [],
      guestItemId: guests.map(userID => `${userID}:${itemIdOf(departure, userID)}`),
    },
  });
}

export const sellExcursion: Seller = (item, { world, booking, guest }) => {
  const departure = findDeparture(world, item.blockId);
  const namesAnother = item.idTourDprt !== undefined && Number(item.idTourDprt) !== departure?.id;
  // An unknown departure ends here as well, because its voyage is undefined.
  if (departure?.voyage !== booking.voyage || namesAnother) return undefined;
  const { tour, date, time, placesLeft } = departure;
  const { userID } = guest;
  const price = priceOfPlace(departure, partyMembers(booking)[0], guest, item.weight);
  return {
    name: tour.name,
    start: `${date}T${time}`,
    minutes: tour.hours * 60,
    price,
    placesLeft,
    details: {
      idTour: Number(tour.nbrTour),
      idBlockMgmt: departure.id,
      portName: itinerary(booking.voyage).find(day => day.date === date)?.portDescription,
    },
    // The place costs 0 on board because it is paid ahead; the real price goes into the sales
    // record with its credits. Other holders keep their prices.
    book: credits => {
      const { bookingNumber } = booking;
      changeHolders(world, booking, departure, prices => ({ ...prices, [userID]: 0 }));
      world.excursions.sales.push({
        itemId: itemIdOf(departure, userID),
        bookingNumber,
        departure,
        userID,
        price,
        credits,
      });
    },
  };
};
