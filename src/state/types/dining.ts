import type { DateTime } from 'luxon';
import type { FormName } from '~/core/constants/forms';
import type { Message } from '~/messages/types';
import type { PartyMember } from './party';

export interface Meal {
  /** Lower case: "breakfast", "lunch", "dinner" or another name. */
  meal: string;
  title?: string;
  isFixedPrice?: boolean;
  hidePrice?: boolean;
  showMeal?: boolean;
  showMenu?: boolean;
  pricing?: number;
  menuName?: string;
  menu?: unknown;
  /** Content file paths. */
  sampleMenuUrl?: string;
  menuUrl?: string;
  accessibleMenuUrl?: string;
}

export interface Restaurant {
  restaurantKey: string;
  name?: string;
  cuisine?: string;
  shortDescription?: string;
  /** HTML. */
  longDescription?: string;
  location?: string;
  showLocation?: boolean;
  sortOrder?: number;
  bookable?: boolean;
  /** A restaurant is shown only while this is true. */
  display?: boolean;
  hasMenus?: boolean;
  hidePrecruise?: boolean;
  isDiningRoom?: boolean;
  additionalLocationCodes?: readonly string[];
  /** The restaurant's ids in the two reservation systems. */
  secondaryFlowId?: string | number;
  silverwhereId?: string | number;
  images?: Readonly<Partial<Record<'logo' | 'food' | 'venue', string | null>>>;
  meals?: readonly Meal[];
}

/** A sitting. Its time is "HH:mm" in the store and a date-time in the selectors. */
export interface DiningSlot<Moment = string> {
  diningTime: Moment;
  mealPeriod?: string;
  available?: boolean;
  numberAvailable?: number;
  assigned?: number;
  capacity?: number;
  availabilityId?: string | number;
  /** Party sizes that the sitting can take, on ships with extra dining. */
  xDiningCapacity?: readonly number[];
  /** Set on sittings that are sold before the voyage; the fields below come with it. */
  isPreCruise?: boolean;
  availableTime?: string;
  availablePlaces?: number;
  price?: number;
  itemId?: string | number;
  diningBlockId?: string | number;
}

export interface DiningDay<Moment = string> {
  diningDate: Moment;
  available?: boolean;
  eventCode?: string;
  diningAvailabilityList?: readonly DiningSlot<Moment>[];
}

export interface RestaurantAvailability<Moment = string> {
  restaurantCode?: string;
  restaurantId?: string | number;
  displayName?: string;
  eventCode?: string;
  okToDisplay?: boolean;
  isXDining?: boolean;
  usingXDining?: boolean;
  promoEligible?: boolean;
  alaCarte?: boolean;
  /** By ISO date. */
  diningDays?: Readonly<Record<string, DiningDay<Moment>>>;
}

export type DatedRestaurantAvailability = RestaurantAvailability<DateTime>;

export interface DiningSelections {
  guests: Readonly<Record<string, { name?: string; selected?: boolean }>>;
  itineraryIndex: number;
  timeIndex: number;
  prevSelectedValue?: DiningSlot;
}

/** The table that a form asks for. `date` and `time` are ISO date-times of the ship's wall clock, held as UTC. */
export interface DiningReservation {
  date: string;
  time: string;
  form: FormName;
  mealPeriod: string;
  restaurantCode?: string;
  restaurantKey: string;
  selectedGuests: readonly string[];
  selectedParty: readonly PartyMember[];
  /** 0 or 1; the classic form sends none. */
  wheelchairs?: number;
}

/**
 * The route state of the confirmation. A response without `reservationID` is a ticket, unless `isConfirmed` is set: the
 * extra-dining service always confirms, also without an id.
 */
export interface DiningConfirmation {
  action: DiningReservation;
  response: { reservationID?: string | number; isConfirmed?: boolean };
}

/**
 * The reservation that the guest sent last. `date` and `time` are ISO strings after they are restored from storage.
 */
export interface DiningSubmission<Moment = string | DateTime> {
  date?: Moment;
  time?: Moment;
  form?: string;
  mealPeriod?: string;
  restaurantCode?: string;
  restaurantKey?: string;
  selectedGuests?: readonly string[];
  selectedParty?: readonly unknown[];
  wheelchairs?: number | boolean;
  pending?: boolean;
  succeeded?: boolean;
}

export interface DiningState {
  selections: DiningSelections;
  errors: readonly Message[];
  lastReservationSubmission?: DiningSubmission | null;
}

/** A lounge as the content server describes it. */
export interface Lounge {
  id: string;
  name?: string;
  description?: string;
  logo?: { alt?: string; src?: string };
  image?: { alt?: string; src?: string };
  /** Content file paths. */
  menus: readonly { menu?: string; menuName?: string; accessibleMenu?: string }[];
}

/** Where a lounge lies on this ship. */
export interface LoungeLocation {
  name?: string;
  location?: string;
  showLocation?: boolean;
}

export interface Wine {
  id: string;
  name: string;
  category?: string;
  description?: string;
  wineType?: string;
  wineFamily?: string;
  wineLocation?: string;
  maxQuantity?: number;
  /** A string is a price that the app cannot read, such as "$12 / $48", and is shown as it is. */
  price?: number | string;
  image?: { alt: string; src: string };
}
