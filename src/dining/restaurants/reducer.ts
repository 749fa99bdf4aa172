/*
 * Keeps the restaurants by key and, beside them, the ship names for each restaurant. A restaurant
 * list is read entry by entry and replaces the map, while menu links and `display` carry over by
 * key. A menu reply then clears the links and fills them again from its own records, so it reaches
 * only restaurants that are already in the state. One bad record in either reply is logged and
 * does not cost the others.
 */
import { createReducer } from '@reduxjs/toolkit';
import { populateMenus, populateRestaurants, populateShipsForRestaurant } from '~/core/actions/dining';
import { entriesOf, resolveFile } from '~/core/helpers/contentRecords';
import { getPathSegmentAfter } from '~/core/helpers/paths';
import { logApp } from '~/core/log';
import type { ContentRecord, FileRef } from '~/state/types/content';
import type { CruiseState } from '~/state/types/cruise';
import type { Restaurant } from '~/state/types/dining';
import { shipNamesOf } from '../content';
import { normaliseRestaurant } from './normaliseRestaurant';

type Restaurants = CruiseState['restaurants'];

interface Reference {
  pathRef: string;
}

type LocationRecord = ContentRecord<{
  restaurants?: readonly { location?: string; restaurant: Reference }[];
}>;

interface MenuData {
  restaurant: Reference;
  meal: string;
  menu?: FileRef;
  accessibleMenu?: FileRef;
}

/** An entry that cannot be read is logged and left out. */
const readEach = <Entry>(entries: readonly Entry[], read: (entry: Entry) => Restaurant) =>
  entries.flatMap(entry => {
    try {
      return [read(entry)];
    } catch (error) {
      logApp('error processing restaurant', error);
      return [];
    }
  });

const restaurantsOfFleet = (records: readonly ContentRecord[]) =>
  readEach(entriesOf(records), record => normaliseRestaurant(record.id, record));

/**
 * The location stands in the ship's entry and not in the restaurant's record, so it is passed on
 * separately. The record is looked up under the full `pathRef`, and the key is taken from the same
 * path. If either is missing, `normaliseRestaurant` throws and the entry is left out.
 */
const restaurantsOfShip = (ship: LocationRecord | undefined) =>
  readEach(entriesOf(ship?.data?.restaurants), ({ restaurant: { pathRef }, location }) =>
    normaliseRestaurant(getPathSegmentAfter(pathRef, 'dining'), ship?.references?.[pathRef], location),
  );

/** Gives each meal the menu links that it has in `known`, or none. */
const withLinksOf = (known: Restaurant | undefined, restaurant: Restaurant): Restaurant => ({
  ...restaurant,
  meals: restaurant.meals?.map(meal => {
    // Meals are matched by name, so a new or renamed meal starts without links.
    const { menuUrl, accessibleMenuUrl } = known?.meals?.find(one => one.meal === meal.meal) ?? {};
    return { ...meal, menuUrl, accessibleMenuUrl };
  }),
});

const withMenus = (state: Restaurants, menus: readonly ContentRecord<MenuData>[]): Restaurants => {
  // An undefined known restaurant strips the links from its meals, so a menu that is gone from the
  // reply does not linger.
  const restaurants = new Map(
    Object.entries(state).map(([key, restaurant]) => [key, withLinksOf(undefined, restaurant)]),
  );
  for (const menuData of menus) {
    // Declared outside the `try` so that the log can give the key if the failure comes after it
    // was read.
    let restaurantKey: string | undefined;
    try {
      const { data, files } = menuData;
      restaurantKey = getPathSegmentAfter(data.restaurant.pathRef, 'dining');
      const restaurant = restaurants.get(restaurantKey ?? '');
      if (!restaurant) throw new TypeError('The menu names an unknown restaurant');
      const name = data.meal.toLowerCase();
      const links = {
        menuUrl: resolveFile(files, data.menu),
        accessibleMenuUrl: resolveFile(files, data.accessibleMenu),
      };
      // Meal names in the state are in lower case, so a record for `Dinner` matches `dinner`. A
      // later record for the same meal replaces both links of the earlier one.
      const meals = restaurant.meals?.map(meal => (meal.meal === name ? { ...meal, ...links } : meal));
      // Stored back at once, so that a later record for another meal of this restaurant builds on
      // these links.
      restaurants.set(restaurant.restaurantKey, { ...restaurant, meals });
    } catch (error) {
      logApp('Error populating menu for restaurant', { restaurantKey, restaurants, menuData, error });
    }
  }
  return Object.fromEntries(restaurants);
};

/** The restaurants by key. Each list replaces the last one, whose menu links stay until the menu search has answered. */
export const restaurants = createReducer<Restaurants>({}, builder =>
  builder
    .addCase(populateRestaurants, (state, { restaurants: content, noCruise }) => {
      // `noCruise` also decides the shape of the payload: a list of restaurant records without a
      // cruise, a single ship record with one.
      const list = noCruise
        ? restaurantsOfFleet(content as readonly ContentRecord[])
        : restaurantsOfShip(content as LocationRecord | undefined);
      // If two entries share a key, the later one wins. A restaurant that is new to the state is
      // displayed.
      return Object.fromEntries(
        list.map(restaurant => [
          restaurant.restaurantKey,
          {
            ...withLinksOf(state[restaurant.restaurantKey], restaurant),
            display: state[restaurant.restaurantKey]?.display ?? true,
          },
        ]),
      );
    })
    .addCase(populateMenus, (state, { menus }) =>
      withMenus(state, menus as readonly ContentRecord<MenuData>[]),
    ),
);

/**
 * A reply that is not an array leaves the state alone, so names already known for the restaurant
 * stay.
 */
export const shipsForRestaurant = createReducer<CruiseState['shipsForRestaurant']>({}, builder =>
  builder.addCase(populateShipsForRestaurant, (state, { restaurant, data }) =>
    Array.isArray(data) ? { ...state, [restaurant]: shipNamesOf(data) } : state,
  ),
);
