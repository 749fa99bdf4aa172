/**
 * The cruise line has two systems, on the ship and ashore, and each has its own id for a guest. The world holds the
 * ship's ids. This file translates them for the requests and replies of the reservation system ashore.
 */
import { type Booking, partyMembers } from '../world/bookings';
import { type ScheduleItem, scheduleOfBooking } from '../world/schedule';
import type { ShopCredit } from '../world/shop';
import type { World } from '../world/world';

/** The reservation system's id of a guest: Ann is 1001 on the ship and 5001 ashore. */
export const reservationID = (userID: string) => `5${userID.slice(1)}`;

/** Tests whether an id that was sent to the reservation system names this guest. */
export const isNamedBy = ({ userID }: { userID: string }, id: unknown) =>
  reservationID(userID) === String(id);

/**
 * The party of a booking with the credits that are left. The reservation system does not know the guests' staterooms
 * and keycards, and it writes their sequence numbers as text.
 */
export const partyAshore = ({ shop }: World, booking: Booking) =>
  partyMembers(booking).map(({ cabin, onBoardCC, resBoardCC, ...member }) => {
    const userID = reservationID(member.userID);
    const own = shop.credits.filter(credit => credit.userID === member.userID);
    const total = (type: ShopCredit['ssvItemType'], field: 'amountLeft' | 'dollarAmountLeft') =>
      own.reduce((sum, credit) => sum + (credit.ssvItemType === type ? credit[field] : 0), 0);
    return {
      ...member,
      userID,
      sequenceNumber: String(member.sequenceNumber),
      ssvPromoCodes: own.map(credit => ({ ...credit, userID })),
      diningCount: total('DINING', 'amountLeft'),
      shorexCount: total('SHOREX', 'amountLeft'),
      totalShxDollarAmountLeft: total('SHOREX', 'dollarAmountLeft'),
    };
  });

/** The fields of a schedule item that list guests, by their ids or as "userID:itemID". */
const GUEST_LISTS = ['passengers', 'users', 'bookedUsers', 'waitingUsers', 'guests', 'guestItemId'];

const withReservationIDs = (data: ScheduleItem['data']) => {
  const lists = GUEST_LISTS.filter(field => field in data).map(field => [
    field,
    (data[field] as readonly string[]).map(guest => guest.replace(/^\d+/, id => reservationID(id))),
  ]);
  return { ...data, ...Object.fromEntries(lists) };
};

/** What the guests of a booking have bought before sailing. */
export const purchasesOf = ({ schedule }: World, booking: Booking) => {
  const bought = schedule
    .filter(({ boughtAhead }) => boughtAhead)
    .map(item => ({ ...item, data: withReservationIDs(item.data) }));
  return {
    userSchedule: scheduleOfBooking(bought, booking),
    guests: booking.guests.map(({ userID }) => ({ id: reservationID(userID) })),
  };
};
