import { combineReducers } from '@reduxjs/toolkit';
import { medallia } from '~/messaging/surveyKit/reducer';
import { cart } from '~/purchase/cart/reducer';
import type { CruiseState } from '~/state/types/cruise';
import { allCruiseEvents, eventActivities } from '~/voyage/events/reducer';
import { cruiseItinerary } from '~/voyage/itinerary/reducer';
import { ports } from '~/voyage/ports/reducer';
import { hold } from './hold';

/** The `cruise` slice: the guest's ship and voyage. */
export const cruise = combineReducers({
  allCruiseEvents,
  allCruiseShorex: hold<CruiseState['allCruiseShorex']>({}),
  cart,
  eventActivities,
  itinerary: cruiseItinerary,
  lounges: hold<CruiseState['lounges']>({}),
  medallia,
  menus: hold<NonNullable<CruiseState['menus']>>({}),
  ports,
  restaurantAvailability: hold<CruiseState['restaurantAvailability']>([]),
  restaurants: hold<CruiseState['restaurants']>({}),
  shipsForLounge: hold<CruiseState['shipsForLounge']>({}),
  shipsForRestaurant: hold<CruiseState['shipsForRestaurant']>({}),
  spa: hold<CruiseState['spa']>({ services: [], selectedAvailability: {} }),
});
