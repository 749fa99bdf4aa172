import type { DateTime } from 'luxon';
import type { Booking } from './bookings';
import type { Guests } from './guests';
import type { Voyages } from './voyages';

/** Dora's earlier cruises. The one of three years ago has no charges, and the oldest is too old to be listed. */
export const DORAS_PAST_CRUISES = [
  { bookingNumber: 'QX2960', name: '7-Day Islands of the Trade Wind', route: 'current', ended: { days: 5 } },
  {
    bookingNumber: 'QX2417',
    name: '7-Day Spruce Coast Wanderer',
    route: 'past',
    ended: { years: 1, days: 40 },
  },
  { bookingNumber: 'QX1733', name: '7-Day Coral Stepping Stones', route: 'current', ended: { years: 3 } },
  { bookingNumber: 'QX1204', name: '7-Day Blue Ice and Ravens', route: 'past', ended: { years: 4 } },
  { bookingNumber: 'QX0388', name: '7-Day Tamarind Shores', route: 'current', ended: { years: 10 } },
] as const;

/** They sailed the routes of the other voyages, but the ship's clock never makes one the voyage under way. */
export const createPastBookings = (today: DateTime, voyages: Voyages, { dora, emil }: Guests): Booking[] =>
  DORAS_PAST_CRUISES.map(({ bookingNumber, name, route, ended }) => {
    const { calls } = voyages[route];
    const firstDay = today.minus(ended).minus({ days: calls.length - 1 });
    const voyage = { ...voyages[route], id: `E${bookingNumber.slice(-3)}`, shipCode: 'EL', name, firstDay };
    return { bookingNumber, voyage, cabin: '4077', guests: [dora, emil] };
  });
