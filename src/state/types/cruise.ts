import type { CartState } from './cart';
import type { LoungeLocation, Restaurant, RestaurantAvailability } from './dining';
import type { ShipEvent, TicketedDiningEvent } from './events';
import type { ItineraryDay, PortInfo } from './itinerary';
import type { ShorexByDate } from './shorex';
import type { SpaState } from './spa';

/** The survey kit of the phone. */
export interface SurveyKitState {
  initialized: boolean;
  success?: unknown;
  error?: unknown;
  logLevel?: string;
}

/** The guest's ship and voyage. This slice is reset when the guest changes ships. */
export interface CruiseState {
  allCruiseEvents: readonly (ShipEvent | TicketedDiningEvent)[];
  allCruiseShorex: ShorexByDate;
  cart: CartState;
  eventActivities: readonly ShipEvent[];
  hasAvailabilityFailed: boolean;
  hasLoadedEvents: boolean;
  hasLoadedItinerary: boolean;
  itinerary: readonly ItineraryDay[];
  /** By lounge id. */
  lounges: Readonly<Record<string, LoungeLocation>>;
  medallia: SurveyKitState;
  menus?: Readonly<Record<string, string>>;
  ports: readonly PortInfo[];
  restaurantAvailability: readonly RestaurantAvailability[];
  restaurants: Readonly<Record<string, Restaurant>>;
  /** Names of ships by lounge id, and by restaurant key. */
  shipsForLounge: Readonly<Record<string, readonly string[]>>;
  shipsForRestaurant: Readonly<Record<string, readonly string[]>>;
  spa: SpaState;
}
