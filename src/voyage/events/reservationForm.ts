import type { EventReservation } from '~/core/actions/events';
import type { ProgrammeEvent } from '~/state/types/events';
import type { PartyMember } from '~/state/types/party';

export interface ReservationValues {
  accessibleSeats?: number;
  activeGuests?: readonly string[];
  isAccessible?: boolean;
}

/** A reservation without a known party is for one guest. */
export const partySizeOf = ({ activeGuests }: ReservationValues) => activeGuests?.length || 1;

export const freeAccessibleSeats = ({ xDiningEvent }: ProgrammeEvent) => xDiningEvent?.wheelchairs ?? 0;

/** The number that the stepper shows and the request sends. The stored one may date from a larger party. */
export const accessibleSeatsOf = (values: ReservationValues, event: ProgrammeEvent) =>
  Math.max(1, Math.min(values.accessibleSeats ?? 1, partySizeOf(values), freeAccessibleSeats(event)));

/** Selects or deselects a guest. The last one stays selected. */
export const toggleGuest = (activeGuests: readonly string[], userID: string) => {
  if (!activeGuests.includes(userID)) return [...activeGuests, userID];
  return activeGuests.length > 1 ? activeGuests.filter(id => id !== userID) : activeGuests;
};

export const toReservation = (
  values: ReservationValues,
  event: ProgrammeEvent,
  party: readonly PartyMember[],
): EventReservation => ({
  eventId: event.id ?? '',
  partySize: partySizeOf(values),
  wheelchairs:
    Boolean(values.isAccessible) && freeAccessibleSeats(event) > 0 && accessibleSeatsOf(values, event),
  startTime: event.startTime?.toISO() ?? '',
  endTime: event.endTime?.toISO() ?? undefined,
  title: event.title,
  location: event.location,
  guestInfo: party
    .filter(({ userID }) => values.activeGuests?.includes(userID))
    .map(({ userID, firstName, lastName }) => ({ userID, firstName, lastName })),
});
