import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { updateCruiseItinerary } from '~/core/actions/ship';
import { medallia } from '~/messaging/surveyKit/reducer';
import type { CruiseState } from '~/state/types/cruise';
import { hold } from './hold';

const itinerary = createReducer<CruiseState['itinerary']>([], builder =>
  builder.addCase(updateCruiseItinerary, (_state, { itinerary: days }) => days),
);

/** The guest's ship and voyage. */
export const cruise = combineReducers({
  allCruiseEvents: hold<CruiseState['allCruiseEvents']>([]),
  allCruiseShorex: hold<CruiseState['allCruiseShorex']>({}),
  cart: hold<CruiseState['cart']>({ details: {}, itemList: [] }),
  eventActivities: hold<CruiseState['eventActivities']>([]),
  itinerary,
  lounges: hold<CruiseState['lounges']>({}),
  medallia,
  menus: hold<NonNullable<CruiseState['menus']>>({}),
  ports: hold<CruiseState['ports']>([]),
  restaurantAvailability: hold<CruiseState['restaurantAvailability']>([]),
  restaurants: hold<CruiseState['restaurants']>({}),
  shipsForLounge: hold<CruiseState['shipsForLounge']>({}),
  shipsForRestaurant: hold<CruiseState['shipsForRestaurant']>({}),
  spa: hold<CruiseState['spa']>({ services: [], selectedAvailability: {} }),
});
