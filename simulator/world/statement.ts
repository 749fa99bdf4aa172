/**
 * The onboard accounts. Other families charge them in two ways: a schedule item with a `price` appears on the
 * statement while it is in `world.schedule`, and `postCharge` adds any other charge or a refund.
 */
import { activeBooking, type Booking } from './bookings';
import { isoDate, wallClock } from './clock';
import type { ScheduleItem } from './schedule';
import { lastDay } from './voyages';
import type { World } from './world';

export interface Charge {
  bookingNumber: string;
  userID: string;
  /** The ship's wall clock, such as "2031-05-04T09:30:00". */
  date: string;
  location: string;
  /** Dollars; a refund is negative. */
  amount: number;
}

export const roundToCents = (dollars: number) => Math.round(dollars * 100) / 100;

/** Puts a charge on the guest's statement, dated now. */
export const postCharge = (world: World, charge: Pick<Charge, 'userID' | 'location' | 'amount'>): void => {
  const booking = activeBooking(world, charge.userID);
  if (!booking || charge.amount === 0) return;
  world.charges.push({ ...charge, bookingNumber: booking.bookingNumber, date: wallClock(world.clock.now()) });
};

const USUAL_PURCHASES: readonly (readonly [location: string, amount: number])[] = [
  ['Coffee Bar', 4.75],
  ['Laundry', 18],
  ['Pool Bar', 12.5],
  ['Photo Gallery', 24.95],
  ['Gift Shop', 38.4],
  ['Room Service', 9],
  ['Wine Cellar', 46],
];

/** Spreads purchases over the first days of a voyage. Every eleventh line refunds the one before it. */
const purchases = ({ bookingNumber, voyage, guests }: Booking, count: number, days: number): Charge[] =>
  Array.from({ length: count }, (_, line) => {
    const isRefund = line % 11 === 10;
    const bought = isRefund ? line - 1 : line;
    const [location, amount] = USUAL_PURCHASES[(bought * 3) % USUAL_PURCHASES.length] ?? ['', 0];
    const progress = (line * days) / count;
    const time = voyage.firstDay.plus({ days: Math.floor(progress), hours: 12 + 11 * (progress % 1) });
    return {
      bookingNumber,
      userID: guests[bought % guests.length]?.userID ?? '',
      date: wallClock(time),
      location: isRefund ? `${location} refund` : location,
      amount: isRefund ? -amount : amount,
    };
  });

/** How many lines a booking's statement starts with, and over how many days. The others have no charges. */
const STARTING_LINES: Readonly<Record<string, readonly [count: number, days: number]>> = {
  QX4711: [60, 3],
  QX4790: [5, 3],
  QX3108: [24, 7],
  QX2960: [14, 7],
  QX2417: [9, 7],
  QX1204: [6, 7],
};

export const createCharges = (bookings: readonly Booking[]): Charge[] =>
  bookings.flatMap(booking => purchases(booking, ...(STARTING_LINES[booking.bookingNumber] ?? [0, 0])));

/** The guests of an item who hold a place. Those on an excursion's waiting list do not. */
export const bookedGuests = ({ data, guests }: ScheduleItem) =>
  (data.bookedUsers as readonly string[] | undefined) ?? guests;

/** What is booked for the days of this booking's voyage. */
export const scheduleDuring = (schedule: readonly ScheduleItem[], { voyage }: Booking) =>
  schedule.filter(({ date }) => isoDate(voyage.firstDay) <= date && date <= isoDate(lastDay(voyage)));

/** An item is charged on its own day; one that still lies ahead shows as charged now. */
const scheduleCharges = ({ schedule, clock }: World, booking: Booking): Charge[] =>
  scheduleDuring(schedule, booking).flatMap(item => {
    const [now, itsDay] = [wallClock(clock.now()), `${item.date}T12:00:00`];
    return bookedGuests(item).map(userID => ({
      bookingNumber: booking.bookingNumber,
      userID,
      date: itsDay.localeCompare(now) < 0 ? itsDay : now,
      location: String(item.data.name ?? item.data.title ?? item.type),
      amount: (typeof item.price === 'object' ? item.price[userID] : item.price) ?? 0,
    }));
  });

/** The statement of everyone on a booking, up to the ship's clock. */
export const statementOf = (world: World, booking: Booking) => {
  const now = wallClock(world.clock.now());
  const transactions = [...world.charges, ...scheduleCharges(world, booking)]
    .filter(
      ({ bookingNumber, date, amount }) => bookingNumber === booking.bookingNumber && date <= now && amount,
    )
    .sort((one, other) => one.date.localeCompare(other.date))
    .flatMap(({ userID, date, location, amount }) =>
      booking.guests
        .filter(guest => guest.userID === userID)
        .map(({ firstName, lastName }) => ({
          date,
          location,
          buyerFirstName: firstName,
          buyerLastName: lastName,
          debit: Math.max(amount, 0),
          credit: Math.max(-amount, 0),
        })),
    );
  return {
    balanceDue: roundToCents(transactions.reduce((sum, { debit, credit }) => sum + debit - credit, 0)),
    nonRefundableBalance: booking.cabin.startsWith('7') ? 50 : 0,
    transactions,
  };
};
