/*
 * Answers the programme request for a range of days by joining two sources: the active events as
 * they stand, and the ticketed dinners rebuilt with their seats and wheelchair places. Both go
 * through the same date test. Free seats are counted at the time of the request, so a dinner's
 * status follows the reservations made so far.
 */
import { compactDate } from '../../world/clock';
import { DINNER_LENGTH, dateOf, type TicketedDinner } from '../../world/programme';
import { lastDay, voyageUnderWay } from '../../world/voyages';
import type { World } from '../../world/world';
import { createFamily } from '../family';
import { seatsLeft } from './myEvents';

/** The ship publishes a day's programme only this long in advance. */
const PUBLISHED_AHEAD = { days: 30 };
const COMPACT_MOMENT = 'yyyyMMddHHmmss';

const asListed = (world: World, dinner: TicketedDinner) => {
  const { seats, accessibleSeats } = seatsLeft(world, dinner);
  return {
    originType: 'XDINING',
    eventId: dinner.id,
    eventName: dinner.title,
    venueName: dinner.location,
    description: dinner.description,
    allowReservation: true,
    startDateTime: dinner.start.toFormat(COMPACT_MOMENT),
    endDateTime: dinner.start.plus(DINNER_LENGTH).toFormat(COMPACT_MOMENT),
    wheelchairs: accessibleSeats,
    inventory: [{ status: seats > 0 ? 'Available' : 'Sold Out' }],
  };
};

/** The programme between two dates; without them that of the voyage under way. */
export const events = createFamily().get('/v1.0.0/event', c => {
  const { world } = c.var;
  const voyage = voyageUnderWay(world);
  // Each end has its own default: a request with only fromDate runs to the last day of the voyage.
  const { fromDate = compactDate(voyage.firstDay), toDate = compactDate(lastDay(voyage)) } = c.req.query();
  const lastPublished = compactDate(world.clock.now().plus(PUBLISHED_AHEAD));
  // Dates are compared as text, so a caller's dates need the same compact form without hyphens.
  // Both ends of the range are included.
  const isListed = (date: string) => fromDate <= date && date <= toDate && date <= lastPublished;
  return c.json([
    ...world.programme.events.filter(event => event.active && isListed(dateOf(event).replaceAll('-', ''))),
    ...world.programme.dinners
      .filter(({ start }) => isListed(compactDate(start)))
      .map(dinner => asListed(world, dinner)),
  ]);
});
