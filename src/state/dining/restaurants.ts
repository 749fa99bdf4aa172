import { CRUISE_STATUS } from '~/core/constants/states';
import { compareBy } from '~/core/helpers/compareBy';
import { findRestaurant } from '~/core/helpers/restaurants';
import { createSelector } from '../createSelector';
import { cruise } from '../cruise';
import { NO_ENTRIES } from '../empty';
import { appCruiseStatus } from '../featureState';
import { routeParam } from '../router';
import type { Restaurant } from '../types/dining';
import type { RootState } from '../types/root';

export type RestaurantsByKey = Readonly<Record<string, Restaurant>>;

export const cruiseMenus = (state: RootState) => cruise(state)?.menus;
export const cruiseShipsForRestaurant = (state: RootState) => cruise(state)?.shipsForRestaurant;

/** The restaurants that the app shows, by key. */
export const cruiseRestaurants = createSelector(
  [(state: RootState) => cruise(state)?.restaurants],
  (restaurants): RestaurantsByKey =>
    Object.fromEntries(
      Object.entries(restaurants ?? NO_ENTRIES).filter(([, restaurant]) => restaurant.display),
    ),
);

/** Sorts the restaurants by `sortOrder`; those without one come last. */
export const inSortOrder = (restaurants: RestaurantsByKey) =>
  Object.values(restaurants).sort(compareBy(({ sortOrder }) => sortOrder ?? Number.NaN));

const isOnCruise = (state: RootState) => appCruiseStatus(state) === CRUISE_STATUS.ON_CRUISE;

/** The catalog's restaurants. Those with `hidePrecruise` are shown only during the voyage. */
export const diningRestaurants = createSelector([cruiseRestaurants, isOnCruise], (restaurants, onCruise) =>
  inSortOrder(restaurants).filter(({ hidePrecruise }) => onCruise || !hidePrecruise),
);

/** The restaurant of the screen that is open, an empty record when there is none. */
export const cruiseSelectedRestaurant = createSelector(
  [cruiseRestaurants, routeParam('restaurantKey')],
  findRestaurant,
);
