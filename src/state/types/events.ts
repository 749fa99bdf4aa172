import type { DateTime } from 'luxon';

/** An event of the ship's programme. Its times are ISO strings in the store and date-times in the selectors. */
export interface ShipEvent<Moment = string> {
  id?: string;
  title?: string;
  description?: string;
  location?: string;
  deck?: string;
  type?: string;
  url?: string;
  /** Minutes. */
  duration?: number;
  startTime?: Moment;
  endTime?: Moment;
  /** False once the ship has cancelled the event. */
  active?: boolean;
  noEnd?: boolean;
  cost?: number;
  extraCost?: boolean;
  inhouseCode?: string;
  originType?: string;
}

export type DatedShipEvent = ShipEvent<DateTime>;

/** An event that is sold by the ticketed dining system, marked by `originType` "XDINING". */
export interface TicketedDiningEvent {
  originType: string;
  eventId?: string;
  eventName?: string;
  venueName?: string;
  allowReservation?: boolean;
  description?: string;
  /** "yyyyMMddHHmmss". */
  startDateTime?: string;
  endDateTime?: string;
  /** Seats that are accessible by wheelchair and still free. */
  wheelchairs?: number;
  inventory?: readonly { status?: string }[];
}

/** An event as the lists show it. Only those of the ticketed dining system carry the fields below. */
export interface ProgrammeEvent extends DatedShipEvent {
  /** The event as the system sent it. */
  xDiningEvent?: TicketedDiningEvent;
  allowReservation?: boolean;
  isSoldOut?: boolean;
  /** Absent while the event has no seatings. */
  isAvailable?: boolean;
}

/** The progress of adding or removing an activity. */
export interface EventActivityStatus {
  isLoading?: boolean;
  status?: 'DEFAULT' | 'OPTIONS' | 'PENDING';
  eventAction?: 'ADD' | 'REMOVE';
  isSuccess?: boolean;
  isError?: boolean;
  error?: unknown;
}
