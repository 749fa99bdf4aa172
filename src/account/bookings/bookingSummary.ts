import type { DateTime, Interval } from 'luxon';
import { getCruiseBookingInterval } from '~/core/helpers/bookings';
import { getShipName } from '~/data/ships';
import type { CruiseBooking } from '~/state/types/booking';

/** Formats a date range without repeating the month or year: "Jan 28–Feb 4, 2024". */
const formatDays = (first: DateTime, last: DateTime) => {
  const end = last.toFormat('MMM d, yyyy');
  if (first.hasSame(last, 'day')) return end;
  if (first.hasSame(last, 'month')) return `${first.toFormat('MMM d')}–${last.toFormat('d, yyyy')}`;
  return `${first.toFormat(first.hasSame(last, 'year') ? 'MMM d' : 'MMM d, yyyy')}–${end}`;
};

/** Null for a booking whose dates cannot be read. */
const intervalOnBoard = (booking: CruiseBooking): Interval<true> | null => {
  try {
    return getCruiseBookingInterval(booking, 0, false) as Interval<true>;
  } catch {
    return null;
  }
};

/** The values that a booking's card shows. */
export const getBookingSummary = (booking: CruiseBooking) => {
  const cruiseInterval = intervalOnBoard(booking);
  return {
    cruiseInterval,
    date: cruiseInterval ? formatDays(cruiseInterval.start, cruiseInterval.end) : '',
    shipName: booking.shipName || getShipName(booking.shipCode),
  };
};
