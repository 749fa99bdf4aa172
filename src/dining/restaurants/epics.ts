/*
 * Loads restaurants, their menus and the ships that have them, by turning actions into content
 * searches and replies into populate actions. With a known ship its own list is read, otherwise
 * that of the fleet, and either one sets off the search for menus. The ship search stands apart
 * and answers for a single restaurant.
 */
import {
  populateMenus,
  populateRestaurants,
  populateShipsForRestaurant,
  refreshRestaurantAvailability,
  refreshRestaurants,
  rereadRestaurants,
  updateShipsForRestaurant,
} from '~/core/actions/dining';
import { refreshCruiseItinerary, updateActiveShip } from '~/core/actions/ship';
import { createContentRequestEpic } from '~/core/epics/createContentRequestEpic';
import { shipCodeIsKnown } from '~/core/epics/triggers';
import type { AppEpic } from '~/core/epics/types';
import { resultsOf, type SearchReply } from '~/core/helpers/contentRecords';
import { shipLocationSearch, shipRoot, shipsWithVenueSearch } from '../content';

/**
 * A reread sends the same search as a refresh but is quiet, so a form can ask for fresh data
 * without covering the page.
 */
const refreshRestaurantsEpic = createContentRequestEpic({
  name: 'refreshRestaurants',
  triggeringActions: [refreshRestaurants, rereadRestaurants, updateActiveShip],
  quietTriggers: [rereadRestaurants],
  contentPath: (_action, state, { anchorSearch }) => anchorSearch(shipLocationSearch(state)),
  options: { delayWhen: shipCodeIsKnown },
  // The restaurants hang on the ship's record, so only the first result counts. An empty list
  // gives undefined here, and the stored restaurants are then cleared.
  successActionCreator: (reply: SearchReply) => populateRestaurants(resultsOf(reply)[0]),
  waitingIdentifier: refreshRestaurants.type,
});

/** While no ship is known, the guest sees the restaurants of the whole fleet. */
const offShipRestaurantsEpic = createContentRequestEpic({
  name: 'offShipRestaurants',
  triggeringActions: [refreshRestaurants, refreshCruiseItinerary, updateActiveShip],
  contentPath: (_action, _state, { anchorSearch }) => anchorSearch({ type: 'dining' }),
  options: { filter: (action, state) => !shipCodeIsKnown(action, state) },
  // The ship is checked a second time here, because the filter looked at the state when the search
  // was triggered. An empty array dispatches nothing.
  successActionCreator: (reply: SearchReply, state, action) =>
    // A slow reply must not replace the list of a ship that has become known meanwhile.
    shipCodeIsKnown(action, state) ? [] : populateRestaurants(resultsOf(reply), true),
  waitingIdentifier: refreshRestaurantAvailability.type,
});

/**
 * Triggered by the stored list and not by the refresh, since links can only be attached to
 * restaurants that are already there.
 */
const refreshMenusEpic = createContentRequestEpic({
  name: 'refreshMenus',
  triggeringActions: [populateRestaurants],
  contentPath: (_action, state, { anchorSearch }) => anchorSearch({ type: 'menu', root: shipRoot(state) }),
  // A newly listed restaurant has no menu links yet, so this search is never throttled.
  options: { throttle: { throttleUrlTime: false, time: 0, trailing: true } },
  successActionCreator: (reply: SearchReply) => populateMenus(resultsOf(reply)),
});

const shipsForRestaurantEpic = createContentRequestEpic({
  name: 'shipsForRestaurantEpic',
  triggeringActions: [updateShipsForRestaurant],
  contentPath: ({ payload }, _state, { anchorSearch }) =>
    anchorSearch(shipsWithVenueSearch('dining', payload.restaurant)),
  // The key comes from the action that asked, so a slow reply is filed under its own restaurant
  // even if the guest has moved on to another.
  successActionCreator: ({ results }: SearchReply, _state, { payload }) =>
    populateShipsForRestaurant(payload.restaurant, results),
});

/**
 * The epics are private to this module, so a new one has to be added here to be handed out.
 */
export const restaurantEpics: readonly AppEpic[] = [
  refreshRestaurantsEpic,
  offShipRestaurantsEpic,
  refreshMenusEpic,
  shipsForRestaurantEpic,
];
