/*
 * Reads the restaurant data of the cruise branch. Filtering builds a new record, so that selector
 * is memoized on the stored one; the other two return what is stored, or undefined while the
 * branch is missing.
 */
import { createSelector } from './createSelector';
import { NO_ENTRIES } from './empty';
import type { Restaurant } from './types/dining';
import type { RootState } from './types/root';

export type RestaurantsByKey = Readonly<Record<string, Restaurant>>;

/** The restaurants that the app shows, by key. */
export const cruiseRestaurants = createSelector(
  [(state: RootState) => state.cruise?.restaurants],
  (restaurants): RestaurantsByKey =>
    Object.fromEntries(
      Object.entries(restaurants ?? NO_ENTRIES).filter(([, restaurant]) => restaurant.display),
    ),
);

export const cruiseShipsForRestaurant = (state: RootState) => state.cruise?.shipsForRestaurant;
export const cruiseMenus = (state: RootState) => state.cruise?.menus;
