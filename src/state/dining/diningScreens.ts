/** The selectors that decide what the dining screens offer to a guest. */

import { getPreCruiseItineraryAction } from '~/core/actions/bookings';
import {
  diningAndDrinksActions,
  getXDiningAvailability,
  refreshRestaurantAvailability,
  refreshRestaurants,
  rereadRestaurants,
  rereadTablePrices,
  updateShipsForRestaurant,
} from '~/core/actions/dining';
import { cruiseLoungesActions, loungesActions } from '~/core/actions/lounges';
import { entryOf } from '~/core/helpers/records';
import { app, appDiningAndDrinks, isFeatureOn } from '../app';
import { cruise } from '../cruise';
import { userFeatureState, userIsPreCruise, userIsSailing } from '../featureState';
import { sortVenues } from '../ordering/ordering';
import { userIsInPreBookingWindow } from '../purchase/purchaseWindows';
import type { Restaurant } from '../types/dining';
import type { RootState } from '../types/root';
import { appWaitingV2, isCoveredWhileWaiting } from '../waiting';
import { hasXDining, restaurantsHaveFutureAvailabilities } from './diningAvailability';
import { cruiseRestaurants } from './restaurants';

const isWaitingForAny =
  (...actions: readonly { type: string }[]) =>
  (state: RootState) =>
    appWaitingV2(
      state,
      actions.map(({ type }) => type),
    ) ?? false;

/**
 * The fleet's restaurant list, which loads while no ship is known, uses the availability's waiting name. A form's read
 * replaces the first load, and then has its own.
 */
export const isRestaurantListLoading = isWaitingForAny(
  refreshRestaurants,
  rereadRestaurants,
  refreshRestaurantAvailability,
);
export const isRestaurantDataLoading = isWaitingForAny(refreshRestaurants, updateShipsForRestaurant);
export const isAvailabilityLoading = isWaitingForAny(
  refreshRestaurantAvailability,
  rereadTablePrices,
  getXDiningAvailability,
);

const DINING_AND_DRINKS_LOADS = [
  getPreCruiseItineraryAction,
  diningAndDrinksActions.fetchDiningAndDrinks,
  getXDiningAvailability,
  refreshRestaurantAvailability,
].map(({ type }) => type);

/** The page that editors lay out stays readable while its loads wait for a check of the network. */
export const isDiningAndDrinksLoading = (state: RootState) =>
  isCoveredWhileWaiting(state, DINING_AND_DRINKS_LOADS, Boolean(appDiningAndDrinks(state).content));

export const isLoungeDataLoading = isWaitingForAny(
  loungesActions.fetchLoungesAction,
  cruiseLoungesActions.updateLoungesAction,
  cruiseLoungesActions.updateShipsForLoungeAction,
);

export const diningPurchasePreCruiseEnabled = isFeatureOn('DINING_PURCHASE_PRECRUISE');
export const reservesDiningPreCruise = (state: RootState) =>
  Boolean(diningPurchasePreCruiseEnabled(state)) && userIsPreCruise(state);

export const userHasCruise = (state: RootState) => userIsSailing(state) || userIsPreCruise(state);

const hasSlot = (state: RootState, restaurantKey: string) =>
  restaurantsHaveFutureAvailabilities(state)[restaurantKey] === true;

const mayBookYet = (state: RootState) =>
  userIsInPreBookingWindow(state) || userFeatureState(state) !== 'AUTHENTICATED';

/** Whether the tile with this id, a restaurant's key, shows "Reservations Available". */
export const hasReservationsBadge = (state: RootState, id: string) =>
  hasSlot(state, id) &&
  mayBookYet(state) &&
  Boolean(id.toLowerCase() === 'main' ? hasXDining(state) : cruiseRestaurants(state)[id]?.bookable);

/** Whether the restaurant's screen shows "Reserve Now". The two layouts have different rules on purpose. */
export const isRestaurantBookable = (
  state: RootState,
  { restaurantKey, bookable, isDiningRoom }: Restaurant,
) => {
  if (!isFeatureOn('DINING_PURCHASE')(state) || !hasSlot(state, restaurantKey)) return false;
  return diningPurchasePreCruiseEnabled(state)
    ? Boolean(isDiningRoom ? hasXDining(state) : bookable) && mayBookYet(state)
    : Boolean(bookable) && userIsSailing(state);
};

/** The route of the ordering venue with the restaurant's name, while that venue takes orders. */
export const restaurantOrderLink = (state: RootState, { name }: Restaurant) => {
  if (!name || !isFeatureOn('ORDERING')(state)) return undefined;
  const tile = sortVenues(state)
    .content?.flatMap(({ items }) => items)
    .findLast(({ label }) => label?.toLowerCase() === name.toLowerCase());
  return tile?.isMenuAvailable ? tile.link : undefined;
};

export const loungeById = (state: RootState, id: string) => entryOf(app(state)?.lounges, id);
export const loungeLocation = (state: RootState, id: string) => entryOf(cruise(state)?.lounges, id)?.location;
export const shipsWithLounge = (state: RootState, id: string) => entryOf(cruise(state)?.shipsForLounge, id);
