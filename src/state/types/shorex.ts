import type { DateTime } from 'luxon';
import type { Message } from '~/messages/types';

/** A string, or a message that is formatted when it is shown. */
export type UiText = string | Message;

/**
 * One departure of a tour. `idTourDprt` is the block id when the departure has one. Its date and time are strings
 * in the store and date-times in the selectors.
 */
export interface ShorexDeparture<Moment = string> {
  idTourDprt: number;
  idBlockMgmt?: number;
  dateDprt: Moment;
  timeDprt?: Moment;
  nbrTour?: string;
  countForSale?: number;
  adultPrice?: number;
  childPrice?: number;
  adultPromoPrice?: number;
  childPromoPrice?: number;
  adultPromoPriceAvailable?: boolean;
  childPromoPriceAvailable?: boolean;
  adultPriceAppliedPromoCode?: string;
  childPriceAppliedPromoCode?: string;
  maxPaxAllowed?: number;
  minPaxNeeded?: number;
  /** Hours. */
  nbrDuration?: number;
  paxWaitlisted?: number;
  surchargeWeightLimit?: number;
  weightSurchargeAmount?: string;
  weightSurchargeType?: string;
  meetingPoint?: string;
  militaryHour?: string;
  atYourLeisure?: boolean;
  okToBook?: boolean;
  uiTextTime?: UiText;
}

/** What the lists of a tour's departures need to know of each. */
export type ShorexDepartureSummary = Pick<
  ShorexDeparture,
  | 'dateDprt'
  | 'idTourDprt'
  | 'okToBook'
  | 'timeDprt'
  | 'atYourLeisure'
  | 'uiTextTime'
  | 'paxWaitlisted'
  | 'countForSale'
>;

export interface ShorexPricingImpactors {
  eligibleForDiscount?: boolean;
  priceIsPerEquipment?: boolean;
  priceIsWeightDependent?: boolean;
  surchargeWeightLimit?: number;
  surchargeAmount?: number;
  unescoCode?: number;
  unescoDonationAmount?: number;
  unescoName?: string;
}

/** A tour together with the fields of one of its departures. */
export interface Shorex<Moment = string> {
  nbrTour: string;
  /** The id under which the tour is sold before the voyage. */
  idTour?: number;
  nameExcursion?: string;
  /** HTML. */
  description?: string;
  codeActivityLevel?: string;
  codeDeptAcct?: string;
  maxWeightAllowed?: number;
  limitedAvailability?: boolean;
  multiPaxUse?: boolean;
  pricingImpactors?: ShorexPricingImpactors;
  sellingPoints: readonly string[];
  departure: ShorexDeparture<Moment>;
  excursionDepartures: readonly ShorexDepartureSummary[];
  /** Which actions a screen offers. */
  context: { purchase?: boolean; details?: boolean; remove?: boolean };
}

/** A tour as the server sends it: with all its departures in full, and its selling points as numbered fields. */
export interface ServerTour
  extends Omit<Shorex, 'sellingPoints' | 'departure' | 'excursionDepartures' | 'context'> {
  excursionDepartures?: readonly ShorexDeparture[];
  [sellingPoint: `topSellingPoint${number}`]: string | undefined;
}

export type DatedShorex = Shorex<DateTime>;

/** Tours by ISO date and departure id. */
export type ShorexByDate<Moment = string> = Readonly<
  Record<string, Readonly<Record<string, Shorex<Moment>>>>
>;

/** An excursion booking that is under way or has just been made. */
export interface PendingShorexReservation {
  departureID?: string | number;
  departureTime?: UiText;
  guestNames?: readonly string[];
  meetingPoint?: string;
  selectedGuests?: readonly unknown[];
  surchargeAmount?: number;
  totalPrice?: number;
  /** Absent until the server has answered, then true for as long as the ticket `ticketId` is undecided. */
  pending?: boolean;
  ticketId?: string;
  success?: boolean;
}

/** The cancellation of an excursion that was bought before sailing. Amounts are dollars. */
export type ShorexCancellation = {
  excursion: { departureID: number; nameExcursion?: string };
  cancelledGuests: readonly { userID: string; name: string; refund: number }[];
  /** In the order of the guests. It is null for a guest whose item the booking does not name. */
  guestItemIds: readonly (string | null)[];
  totalRefund: number;
};

/** The guest's ticket for a booked departure. */
export interface ShorexTicket {
  idTourDprt?: string | number;
  tourName?: string;
  portName?: string;
  /** An ISO date. */
  departDate?: string;
  /** "yyyyMMdd". */
  departDateString?: string;
  /** "HHmm", or a note. */
  departTimeString?: string;
  meetingTimeString?: string;
  meetingPoint?: string;
  /** Hours. */
  duration?: number;
  shipName?: string;
  notes?: string;
  countGuests?: number;
  guests?: readonly { firstName?: string; lastName?: string; cabin?: string; resBoardCC?: string }[];
}

export interface ShorexState {
  /** Content paths: general pictures, and one for each tour number. */
  images: { fallbacks: readonly string[]; sources: Readonly<Record<string, string>> };
  reservations: {
    errors: readonly Message[];
    pendingReservation: PendingShorexReservation | null;
    refreshError?: boolean;
  };
  /** Index of the chosen day among the days from today on. */
  selectedIndex: number;
  shorexTicket: readonly ShorexTicket[];
}
