import { combineReducers } from '@reduxjs/toolkit';
import { hasAvailabilityFailed, restaurantAvailability } from '~/dining/availability/reducer';
import { cruiseLounges, shipsForLounge } from '~/dining/lounges/reducer';
import { restaurants, shipsForRestaurant } from '~/dining/restaurants/reducer';
import { medallia } from '~/messaging/surveyKit/reducer';
import { cart } from '~/purchase/cart/reducer';
import { allCruiseShorex } from '~/purchase/excursions/reducer';
import { spaReducer } from '~/purchase/spa/reducer';
import type { CruiseState } from '~/state/types/cruise';
import { allCruiseEvents, eventActivities, hasLoadedEvents } from '~/voyage/events/reducer';
import { cruiseItinerary, hasLoadedItinerary } from '~/voyage/itinerary/reducer';
import { ports } from '~/voyage/ports/reducer';

/** The `cruise` slice: the guest's ship and voyage. */
export const cruise = combineReducers({
  allCruiseEvents,
  allCruiseShorex,
  cart,
  eventActivities,
  hasAvailabilityFailed,
  hasLoadedEvents,
  hasLoadedItinerary,
  itinerary: cruiseItinerary,
  lounges: cruiseLounges,
  medallia,
  // Menu links are kept with their restaurants, so nothing writes to this branch.
  menus: (state: NonNullable<CruiseState['menus']> = {}) => state,
  ports,
  restaurantAvailability,
  restaurants,
  shipsForLounge,
  shipsForRestaurant,
  spa: spaReducer,
});
