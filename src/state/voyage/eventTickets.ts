import { createSelector } from '../createSelector';
import { userXDiningEvent } from './schedule';
import { cruiseAllEventsWithDateTime } from './shipEvents';

/** The guest's tickets, with what the ship's programme tells about their events; those it has dropped are left out. */
export const userEventTickets = createSelector(
  [userXDiningEvent, cruiseAllEventsWithDateTime],
  (tickets, programme) =>
    tickets.flatMap(ticket => {
      const ofThatDay = programme[ticket.startTime?.toISODate() ?? ''];
      const event = ofThatDay?.find(({ id }) => id === ticket.event?.id);
      return event ? [{ ...ticket, description: event.description, endTime: event.endTime }] : [];
    }),
);
