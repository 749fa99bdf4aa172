/*
 * Gives the guest's bookings as stored or sorted by sail date, with null when there are none to
 * read.
 */
import { createSelector } from '@reduxjs/toolkit';
import { compareBy } from '~/core/helpers/compareBy';
import { parseIsoUtc } from '~/core/helpers/dates';
import { account } from './account';
import type { CruiseBooking } from './types/booking';
import type { RootState } from './types/root';

export const userCruiseBookingsUnsorted = (state: RootState) => account(state)?.cruiseBookings ?? null;

/**
 * An unreadable date becomes NaN, which `compareBy` has to put last in either direction.
 */
const sailingTime = (booking: CruiseBooking) => parseIsoUtc(booking.sailDate ?? '').toMillis();

/**
 * Sorts a copy, since `sort` works in place and would change the array in the store.
 */
export const userCruiseBookingsSortedASC = createSelector(
  [userCruiseBookingsUnsorted],
  bookings => bookings && [...bookings].sort(compareBy(sailingTime)),
);
export const userCruiseBookingsSortedDSC = createSelector(
  [userCruiseBookingsUnsorted],
  bookings => bookings && [...bookings].sort(compareBy(sailingTime, { reverse: true })),
);
