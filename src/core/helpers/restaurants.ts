import type { Restaurant } from '~/state/types/dining';

type Restaurants = Readonly<Record<string, Restaurant>>;

/** Keys come from routes and servers, so inherited names such as "constructor" must find nothing. */
const restaurantUnder = (restaurants: Restaurants, key: string) =>
  Object.hasOwn(restaurants, key) ? restaurants[key] : undefined;

const NO_RESTAURANT = {};

/** Finds a restaurant by its key, or by one of its additional location codes. */
export const findRestaurant = (restaurants: Restaurants, code = ''): Partial<Restaurant> =>
  restaurantUnder(restaurants, code) ??
  Object.values(restaurants).find(({ additionalLocationCodes }) => additionalLocationCodes?.includes(code)) ??
  NO_RESTAURANT;

export const getRestaurantName = (restaurants: Restaurants, code?: string) =>
  findRestaurant(restaurants, code).name ?? '';

type Id = string | number | null | undefined;
const isSameId = (first: Id, second: Id) => Boolean(first) && String(first) === String(second);

interface Reservation {
  restaurantKey?: string | null;
  secondaryFlowId?: string | number;
  silverwhereId?: string | number;
}

/** Reservations name their restaurant by its key or by its id in one of the two reservation systems. */
export const findReservationRestaurant = (
  restaurants: Restaurants,
  { restaurantKey, secondaryFlowId, silverwhereId }: Reservation,
): Partial<Restaurant> =>
  restaurantUnder(restaurants, restaurantKey ?? '') ??
  Object.values(restaurants).find(
    restaurant =>
      isSameId(restaurant.secondaryFlowId, secondaryFlowId) ||
      isSameId(restaurant.silverwhereId, silverwhereId) ||
      (restaurantKey && restaurant.additionalLocationCodes?.includes(restaurantKey)),
  ) ??
  {};
