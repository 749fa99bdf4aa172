import type { DateTime } from 'luxon';
import type { Restaurant } from './dining';
import type { ShipEvent } from './events';
import type { PartyMember } from './party';

/**
 * The guest's own bookings, with one record type for each kind. The store holds their times as the server's
 * strings. The selectors return date-times on the ship's wall clock (`Moment`), and add the fields marked as
 * derived.
 */
interface ScheduleItemFields {
  id?: string | number;
  requestId?: string | number;
  name?: string;
  title?: string;
  description?: string;
  status?: string;
  /** The ids of the guests whom the item is for. Each may have a suffix after a ":". */
  guestItemId?: readonly string[];
  /** The venue's code, on items from the ticketed dining system. */
  eventCode?: string;
  /** Derived: the name to show where it is not the item's own. */
  displayName?: string;
  /** Derived: the route of the item's own screen. */
  url?: string;
  /** Derived: a tour or treatment of others in the party, which only the itinerary lists. */
  isForOthers?: boolean;
}

interface DiningFields<Moment> extends ScheduleItemFields {
  /** An ISO date. */
  date?: string | null;
  time?: Moment;
  mealPeriod?: string;
  restaurantKey?: string | null;
  secondaryFlowId?: string | number;
  silverwhereId?: string | number;
  shipCode?: string;
  totalGuests?: number;
  deliveryLocation?: string;
  /** Derived: the restaurant, an empty record when it is not known. */
  info?: Partial<Restaurant>;
}

export interface DiningItem<Moment = string> extends DiningFields<Moment> {
  type: 'DINING';
  passengers?: readonly string[];
}

export interface DiningEventItem<Moment = string> extends DiningFields<Moment> {
  type: 'DINING_EVENT';
  guests?: readonly string[];
  serviceDate?: string;
  hostName?: string;
  guestNames?: readonly string[];
}

export interface XDiningItem<Moment = string> extends DiningFields<Moment> {
  type: 'XDINING';
  users?: readonly string[];
}

/** A guest as an event ticket names them. */
export type TicketHolder = Pick<PartyMember, 'userID' | 'firstName' | 'lastName' | 'cabin' | 'onBoardCC'>;

export interface XDiningEventItem<Moment = string> extends ScheduleItemFields {
  type: 'XDINING_EVENT';
  users?: readonly string[];
  startTime?: Moment;
  endTime?: Moment;
  location?: string;
  inventoryIds?: readonly (string | number)[];
  event?: ShipEvent<Moment>;
  /** Derived. */
  guests?: readonly TicketHolder[];
}

/** A ship event that the guest added to the plan; `event` is the event as the ship has it now. */
export interface EventItem<Moment = string> extends ScheduleItemFields {
  type: 'EVENT';
  users?: readonly string[];
  startTime?: Moment;
  endTime?: Moment;
  duration?: number;
  location?: string;
  deck?: string;
  created?: string;
  expiration?: string;
  event?: ShipEvent<Moment>;
}

export interface ShorexItem<Moment = string> extends ScheduleItemFields {
  type: 'SHOREX';
  bookedUsers?: readonly string[];
  waitingUsers?: readonly string[];
  idTourDprt?: string | number;
  /** The departure's block, which then is its `idTourDprt` too. */
  idBlockMgmt?: number;
  nbrTour?: string;
  /** An ISO date. */
  dateDprt?: string;
  timeDprt?: Moment;
  meetingTime?: string;
  meetingPoint?: string;
  notes?: string;
  recommendedClothes?: string;
  /** Hours. */
  duration?: number;
  numberOfTicketsBooked?: number;
  numberOfTicketsWaitlisted?: number;
  /** Derived: the item opens the guest's ticket rather than the tour. */
  linkToWallet?: boolean;
}

export interface SpaItem extends ScheduleItemFields {
  type: 'SPA';
  serviceId?: string | number;
  bookedUsers?: readonly string[];
  /** An ISO date and "HH:mm". */
  serviceDate?: string;
  serviceTime?: string;
  /** Minutes. */
  duration?: number;
  /** Derived: null when date or time is missing. */
  serviceDateTime?: DateTime | null;
}

export interface GiftItem extends ScheduleItemFields {
  type: 'GIFT';
  serviceDate?: string;
  giftIsSurprise?: boolean;
  desc?: string;
  deliveryLocation?: string;
  orderQuantity?: number;
}

/** One step of a land-tour day. */
export interface TourStep {
  type: 'TOUR_EVENT';
  subType?: string;
  /** The end of the step's day, as an ISO string. */
  date?: string;
  portCode?: string;
  name?: string;
  description?: string;
  flightDate?: string;
  flightDepartureTime?: string;
  flightArrivalTime?: string;
  flightCarrierName?: string;
  flightNumber?: string;
  flightAirlineReservation?: string;
}

export interface TourEventItem extends ScheduleItemFields {
  type: 'TOUR_EVENT';
  /** An ISO date. */
  date?: string;
  portCode?: string;
  tourEvents?: readonly TourStep[];
}

/** The guest's bookings by kind. */
export interface Schedule<Moment = string> {
  DINING: readonly DiningItem<Moment>[];
  DINING_EVENT: readonly DiningEventItem<Moment>[];
  EVENT: readonly EventItem<Moment>[];
  GIFT: readonly GiftItem[];
  SHOREX: readonly ShorexItem<Moment>[];
  SPA: readonly SpaItem[];
  TOUR_EVENT: readonly TourEventItem[];
  XDINING: readonly XDiningItem<Moment>[];
  XDINING_EVENT: readonly XDiningEventItem<Moment>[];
}

export type ScheduleType = keyof Schedule;
export type ScheduleItem<Moment = string> = Schedule<Moment>[ScheduleType][number];
export type DatedSchedule = Schedule<DateTime>;
export type DatedScheduleItem = ScheduleItem<DateTime>;
