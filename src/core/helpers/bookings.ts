import { DateTime, Interval } from 'luxon';
import { getShipCodeByName, getShipName } from '~/data/ships';
import type { BookingsByTime, CruiseBooking } from '~/state/types/booking';
import { logApp } from '../log';
import { compareBy } from './compareBy';
import { parseIsoUtc } from './dates';

/** The assumed length of a voyage whose booking does not give one. */
const USUAL_VOYAGE_DAYS = 10;

/** Finds the length in a voyage's name: "12-Day Northern Isles". */
const daysInName = (voyageName = '') => Number(/(\d+)-d/i.exec(voyageName)?.[1] ?? Number.NaN);

/**
 * The days that a booking covers, in UTC: from the start of the first to the end of the last. A cruise-tour goes
 * on ashore after the guest has left the ship; `preferItineraryEnd` counts that part too.
 */
export const getCruiseBookingInterval = (
  booking: CruiseBooking,
  defaultDays = 0,
  preferItineraryEnd = true,
): Interval => {
  const start = parseIsoUtc(booking.sailDate ?? '').startOf('day');
  const end = parseIsoUtc((preferItineraryEnd ? booking.itineraryEndDate : booking.disembarkationDate) ?? '');
  const lastDay = end.isValid ? end : start.plus({ days: daysInName(booking.voyageName) || defaultDays });
  const interval = Interval.fromDateTimes(start, lastDay.endOf('day'));
  if (!interval.isValid) throw new Error('Invalid cruise booking interval');
  return interval;
};

/**
 * Sorts the guest's bookings into past, current and future ones, each list with the earliest voyage first. A
 * booking whose dates cannot be read is left out, so that the others stay.
 */
export const splitBookingsByTime = (
  bookings: readonly CruiseBooking[],
  now: DateTime,
  preferItineraryEnd = true,
): BookingsByTime => {
  const dated = bookings.flatMap(booking => {
    try {
      return [
        { booking, interval: getCruiseBookingInterval(booking, USUAL_VOYAGE_DAYS, preferItineraryEnd) },
      ];
    } catch (error) {
      logApp('Leaving out a booking whose dates cannot be read', booking.bookingNumber, error);
      return [];
    }
  });
  const inOrder = dated.sort(compareBy(({ interval }) => Number(interval.start)));
  const bookingsThat = (test: (interval: Interval) => boolean) =>
    inOrder.filter(({ interval }) => test(interval)).map(({ booking }) => booking);
  return {
    past: bookingsThat(interval => interval.isBefore(now)),
    current: bookingsThat(interval => interval.contains(now)),
    future: bookingsThat(interval => interval.isAfter(now)),
  };
};

/** The ship of a booking, which may give only its code or only its name. */
export const shipOfBooking = ({ shipCode, shipName }: CruiseBooking) => {
  const code = shipCode || getShipCodeByName(shipName);
  return { code, name: shipName || getShipName(code) };
};

/** The ship of the voyage that is under way by the phone's clock, else of the next one. */
export const bookedShip = (bookings: readonly CruiseBooking[] = []) => {
  const { current, future } = splitBookingsByTime(bookings, DateTime.utc());
  return shipOfBooking(current[0] ?? future[0] ?? {});
};
