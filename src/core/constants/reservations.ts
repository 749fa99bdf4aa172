import { mirror } from './mirror';

/** The kinds of items in the guest's schedule; the last two are excursions bought before sailing. */
export const RESERVATION_TYPES = mirror(
  'DINING',
  'EVENT',
  'GIFT',
  'SHOREX',
  'SPA',
  'XDINING',
  'XDINING_EVENT',
  'DINING_EVENT',
  'TOUR_EVENT',
  'EXCURSION_CUTOFF',
  'EXCURSION',
);

/** What the ticket of a booking made through the cloud is for. */
export const RESERVATION_TICKET_DINING = 'DINING';
export const RESERVATION_TICKET_EXCURSIONS = 'EXCURSIONS';
export const RESERVATION_TICKET_MYEVENTS = 'MYEVENTS';

export const RESERVATION_STATUS_PENDING = 'PENDING';
export const RESERVATION_STATUS_CONFIRMED = 'CONFIRMED';
