import { DateTime } from 'luxon';
import { splitBookingsByTime } from '~/core/helpers/bookings';
import { compareBy } from '~/core/helpers/compareBy';
import { parseIsoUtc } from '~/core/helpers/dates';
import { createSelector } from '../createSelector';
import { dayStart } from '../device';
import { NO_ENTRIES, NO_ITEMS } from '../empty';
import { routeParam, type ScreenRoute } from '../router';
import { shipDate, shipDateTime } from '../ship';
import type { BookingsByTime, CruiseBooking, NextBooking } from '../types/booking';
import type { RootState } from '../types/root';

/** This reads the branch itself, because the selectors of `account.ts` ask which bookings have ended. */
export const userCruiseBookingsUnsorted = ({ account }: Partial<RootState>) =>
  account?.cruiseBookings ?? null;

const sailingTime = (booking: CruiseBooking) => parseIsoUtc(booking.sailDate ?? '').toMillis();

export const userCruiseBookingsSortedASC = createSelector(
  [userCruiseBookingsUnsorted],
  bookings => bookings && [...bookings].sort(compareBy(sailingTime)),
);
export const userCruiseBookingsSortedDSC = createSelector(
  [userCruiseBookingsUnsorted],
  bookings => bookings && [...bookings].sort(compareBy(sailingTime, { reverse: true })),
);

/** The day that divides past from future bookings: the ship's date, or the phone's while that is unknown. */
const bookingDay = (state: RootState) =>
  shipDate(state)?.toMillis() ?? dayStart(state) ?? DateTime.utc().startOf('day').toMillis();

const bookingsByTime = (preferItineraryEnd: boolean) =>
  createSelector([userCruiseBookingsUnsorted, bookingDay], (bookings, day) =>
    splitBookingsByTime(bookings ?? NO_ITEMS, DateTime.fromMillis(day, { zone: 'utc' }), preferItineraryEnd),
  );

/** Past, current and future bookings; a cruise-tour is current until its last day ashore. */
export const cruiseBookingsPCF = bookingsByTime(true);
/** Past, current and future bookings, where a cruise ends at disembarkation. */
export const nextBookingsPCF = bookingsByTime(false);

const nextOf = ({ current, future }: BookingsByTime): NextBooking | null =>
  current[0] ? { ...current[0], currentCruise: true } : (future[0] ?? null);

export const nextUpcomingBooking = createSelector([cruiseBookingsPCF], nextOf);
export const nextUpcomingBookingWallet = createSelector([nextBookingsPCF], nextOf);

/**
 * The bookings whose voyage is over, the earliest first. What the app still holds of them does not count any more.
 * While the ship's date is not known there are none, because the phone's clock may be wrong.
 */
export const endedBookings = createSelector(
  [cruiseBookingsPCF, nextBookingsPCF, shipDate],
  (toItineraryEnd, toDisembarkation, today): readonly CruiseBooking[] => {
    if (!today) return NO_ITEMS;
    const notOver = [toItineraryEnd, toDisembarkation].flatMap(({ current, future }) => [current, future]);
    const numbers = new Set(notOver.flat().map(({ bookingNumber }) => bookingNumber));
    return toItineraryEnd.past.filter(({ bookingNumber }) => bookingNumber && !numbers.has(bookingNumber));
  },
);
export const isEndedBooking = (state: RootState, number?: string) =>
  endedBookings(state).some(({ bookingNumber }) => bookingNumber === number);

export const hasPastCruiseBookingsPCF = (state: RootState) => cruiseBookingsPCF(state).past.length > 0;
export const hasCruiseBookingsPCF = (state: RootState) =>
  Object.values(cruiseBookingsPCF(state)).some(bookings => bookings.length > 0);

const STATEMENTS_KEPT_FOR = { years: 9 };

/** The past cruises whose final statement is still kept, newest first. */
export const pastStatementBookings = createSelector([cruiseBookingsPCF, bookingDay], ({ past }, day) => {
  const oldest = DateTime.fromMillis(day, { zone: 'utc' }).minus(STATEMENTS_KEPT_FOR).toMillis();
  return past.filter(booking => sailingTime(booking) > oldest).reverse();
});

const bookingId = routeParam('bookingId');

/** The booking that the route names. */
export const displayedBooking = (state: RootState, route?: ScreenRoute): CruiseBooking => {
  const id = bookingId(state, route);
  const booking = id && userCruiseBookingsUnsorted(state)?.find(({ bookingNumber }) => bookingNumber === id);
  return booking || NO_ENTRIES;
};

/** Whether the ship's day is one of a booked cruise, from the sail date to the end of the last day on board. */
export const userIsOnNextBooking = (state: RootState) =>
  shipDate(state) !== null && nextBookingsPCF(state).current.length > 0;

/** Whether the first day of a booked cruise is over. By then the guest has boarded. */
export const isAfterEmbarkationDay = createSelector(
  [nextBookingsPCF, shipDate],
  ({ current }, today) =>
    today !== null && current.some(({ sailDate }) => parseIsoUtc(sailDate ?? '') < today),
);

const DRESS_CODES_KNOWN_BEFORE = { days: 30 };

/** Dress codes are hidden while the guest sails more than a month from now, because they are not final yet. */
export const hideDresscodeSelector = createSelector(
  [nextUpcomingBooking, shipDateTime],
  (booking, now) => now !== null && parseIsoUtc(booking?.sailDate ?? '') > now.plus(DRESS_CODES_KNOWN_BEFORE),
);
