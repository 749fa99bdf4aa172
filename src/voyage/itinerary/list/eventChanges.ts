/*
 * Compares a planned event with the ship's current copy nested in it and returns the messages for
 * what differs, in a fixed order.
 */
import type { DateTime } from 'luxon';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import type { EventItem } from '~/state/types/schedule';

/**
 * Two missing times count as equal, while a time on one side only counts as a change.
 */
const isSameMoment = (first?: DateTime, second?: DateTime) => first?.toMillis() === second?.toMillis();

/** What the ship has changed about an event since the guest added it to the itinerary. */
export const getEventChangeMessages = ({ event, ...planned }: EventItem<DateTime>): Message[] => {
  if (!event) return [];
  // Only an explicit false means cancelled; an undefined `active` goes on to the comparison. The
  // early return keeps other differences out of the message.
  if (event.active === false) return [messages.eventCancelledOrMoved];
  const changes: [boolean, Message][] = [
    [event.title !== planned.title, messages.eventNameChanged],
    [event.description !== planned.description, messages.eventDescriptionChanged],
    [event.location !== planned.location || event.deck !== planned.deck, messages.eventLocationChanged],
    [!isSameMoment(event.startTime, planned.startTime), messages.eventTimeChanged],
  ];
  return changes.filter(([hasChanged]) => hasChanged).map(([, message]) => message);
};
