/*
 * Ties guests to voyages and cabins and derives from that the records that the simulator answers
 * with. The seeded list is narrowed by the ship's clock and a guest's id to the one booking that
 * applies; a voyage counts until the end of its last day. A booking then becomes either a short
 * summary or one flat record per guest, and the check-in data is built on those guest records.
 */
import { DateTime } from 'luxon';
import { getShipName } from '~/data/ships';
import { compactDate, isoDate, type ShipClock } from './clock';
import type { Guest, Guests } from './guests';
import { lastDay, type Voyage, type Voyages } from './voyages';

export interface Booking {
  bookingNumber: string;
  voyage: Voyage;
  /**
   * A number that starts with 7 marks the guests' records as a suite: 7042 does, 6001 does not.
   */
  cabin: string;
  /**
   * The order matters: partyMembers numbers the guests from 1 by it.
   */
  guests: readonly Guest[];
}

/**
 * Ann and Ben sail on all three voyages, so their active booking moves on as the ship's clock
 * passes a last day. The accounts and the check-in presets repeat these booking numbers and must
 * stay in step.
 */
export const createBookings = (
  { past, current, next }: Voyages,
  { ann, ben, dora, emil, carl, greta, nora, pia, faye, gil, hope, ines }: Guests,
): Booking[] => [
  { bookingNumber: 'QX3108', voyage: past, cabin: '5113', guests: [ann, ben] },
  { bookingNumber: 'QX4711', voyage: current, cabin: '7042', guests: [ann, ben] },
  { bookingNumber: 'QX5205', voyage: next, cabin: '6001', guests: [ann, ben] },
  { bookingNumber: 'QX5318', voyage: next, cabin: '4077', guests: [dora, emil] },
  { bookingNumber: 'QX4790', voyage: current, cabin: '3020', guests: [carl, nora, pia] },
  { bookingNumber: 'QX4822', voyage: current, cabin: '2061', guests: [greta] },
  { bookingNumber: 'QX5440', voyage: next, cabin: '5026', guests: [faye, gil, hope, ines] },
];

/** The booking that applies to a guest by the ship's clock: the one under way, else the next one. */
export const activeBooking = (
  { bookings, clock }: { bookings: readonly Booking[]; clock: ShipClock },
  userID: string | undefined,
): Booking | undefined =>
  bookings
    .filter(({ voyage }) => lastDay(voyage).endOf('day') >= clock.now())
    .sort((one, other) => one.voyage.firstDay.toMillis() - other.voyage.firstDay.toMillis())
    .find(({ guests }) => guests.some(guest => guest.userID === userID));

/** A booking as the guest's account lists it. */
export const bookingSummary = ({ bookingNumber, voyage }: Booking) => ({
  bookingNumber,
  voyageId: voyage.id,
  voyageName: voyage.name,
  shipCode: voyage.shipCode,
  shipName: getShipName(voyage.shipCode),
  sailDate: compactDate(voyage.firstDay),
  disembarkationDate: compactDate(lastDay(voyage)),
  itineraryEndDate: compactDate(lastDay(voyage)),
});

/**
 * The difference from now is negative for a past date, hence the minus sign: a birth 12.5 years
 * ago gives 12, which is coded as a child. The computer's clock counts here, not the ship's.
 */
const age = (birthDate: string): number => Math.floor(-DateTime.fromISO(birthDate).diffNow('years').years);

/** Everyone on a booking, as the ship and the reservation system list them. */
export const partyMembers = ({ bookingNumber, voyage, cabin, guests }: Booking) =>
  guests.map((guest, index) => ({
    ...guest,
    onBoardCC: guest.resBoardCC,
    age: age(guest.birthDate),
    ageCode: age(guest.birthDate) < 13 ? 'C' : 'A',
    cabin,
    cabinIsSuite: cabin.startsWith('7'),
    bookingNumber,
    shipCode: voyage.shipCode,
    voyageId: voyage.id,
    sequenceNumber: index + 1,
    routedAccount: false,
    estimatedEmbarkationDate: isoDate(voyage.firstDay),
    estimatedDisembarkationDate: isoDate(lastDay(voyage)),
    shorexDiscountPercentage: guest.firstName === 'Ann' ? 10 : 0,
    diningCount: 0,
    shorexCount: 0,
    totalShxDollarAmountLeft: 0,
    ssvPromoCodes: [],
  }));
