import { ORIGIN_TYPE_XDINING } from '~/core/constants/events';
import { RESERVATION_TYPES } from '~/core/constants/reservations';
import { parseDateUtc, parseIsoUtc } from '~/core/helpers/dates';
import { createSelector } from '../createSelector';
import { cruise } from '../cruise';
import { NO_ITEMS } from '../empty';
import type { DatedShipEvent, ProgrammeEvent, ShipEvent, TicketedDiningEvent } from '../types/events';
import type { RootState } from '../types/root';

/** The ship's programme as the server sent it. The guest's schedule and the event lists both build on it. */
export const cruiseAllEvents = (state: RootState) => cruise(state)?.allCruiseEvents;

const isTicketed = (event: ShipEvent | TicketedDiningEvent): event is TicketedDiningEvent =>
  event.originType === ORIGIN_TYPE_XDINING;

const compactMoment = (text: string | undefined) => parseDateUtc(text ?? '', 'yyyyMMddHHmmss');

const fromTicketedDining = (event: TicketedDiningEvent): ProgrammeEvent => ({
  xDiningEvent: event,
  id: event.eventId,
  title: event.eventName,
  location: event.venueName,
  allowReservation: event.allowReservation,
  description: event.description,
  startTime: compactMoment(event.startDateTime),
  endTime: compactMoment(event.endDateTime),
  originType: event.originType,
  type: RESERVATION_TYPES.EVENT,
  isSoldOut: !event.inventory?.some(seating => seating.status !== 'Sold Out'),
  isAvailable: event.inventory?.some(seating => seating.status === 'Available'),
});

/** Turns the times of an event into date-times on the ship's wall clock. */
export const withEventTimes = (event: ShipEvent): ProgrammeEvent => ({
  ...event,
  startTime: parseIsoUtc(event.startTime ?? ''),
  endTime: event.endTime ? parseIsoUtc(event.endTime) : undefined,
});

const toProgrammeEvent = (event: ShipEvent | TicketedDiningEvent): ProgrammeEvent =>
  isTicketed(event) ? fromTicketedDining(event) : { ...withEventTimes(event), type: RESERVATION_TYPES.EVENT };

/** When an event begins, in milliseconds on the ship's wall clock. */
export const startOf = ({ startTime }: DatedShipEvent) => startTime?.toMillis() ?? Number.NaN;

type EventsByDate = Readonly<Record<string, readonly ProgrammeEvent[] | undefined>>;

/** Lists events by the ISO date of their start. One without a readable start belongs to no day. */
export const groupEventsByDate = (events: readonly ProgrammeEvent[]): EventsByDate => {
  const days: Record<string, ProgrammeEvent[]> = {};
  for (const event of events) {
    const date = event.startTime?.toISODate();
    if (date) days[date] = [...(days[date] ?? []), event];
  }
  return days;
};

/** The programme by ISO date. */
export const cruiseAllEventsWithDateTime = createSelector([cruiseAllEvents], events =>
  groupEventsByDate((events ?? NO_ITEMS).map(toProgrammeEvent)),
);

export const ticketedEventById = (state: RootState, eventId: string | undefined) =>
  Object.values(cruiseAllEventsWithDateTime(state))
    .flat()
    .find(event => event?.xDiningEvent && event.id === eventId);
