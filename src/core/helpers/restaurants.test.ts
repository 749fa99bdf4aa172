/*
 * Checks the lookup of restaurants by key, by additional location code and by the id of either
 * reservation system. Unknown and inherited names must give an empty record or an empty name.
 */
import { expect, test } from 'vitest';
import { findReservationRestaurant, findRestaurant, getRestaurantName } from './restaurants';

const lantern = { restaurantKey: 'lantern', name: 'Lantern', secondaryFlowId: 12 };
const tovren = {
  restaurantKey: 'tovren',
  name: 'Tovren',
  silverwhereId: '7',
  additionalLocationCodes: ['TV'],
};
const restaurants = { lantern, tovren };

test('finds a restaurant by its key and by its other codes', () => {
  expect(findRestaurant(restaurants, 'lantern')).toBe(lantern);
  expect(getRestaurantName(restaurants, 'TV')).toBe('Tovren');
  expect(getRestaurantName(restaurants, 'unknown')).toBe('');
  expect(findRestaurant(restaurants, 'constructor')).toEqual({});
});

// The key is tried before the ids, so the first row finds `lantern` although id 7 belongs to
// `tovren`. Ids are compared as strings: "12" matches 12.
test.each([
  [{ restaurantKey: 'lantern', silverwhereId: 7 }, lantern],
  [{ secondaryFlowId: '12' }, lantern],
  [{ silverwhereId: 7 }, tovren],
  [{ restaurantKey: 'TV' }, tovren],
  [{ restaurantKey: null }, {}],
  [{ restaurantKey: 'constructor' }, {}],
])('finds the restaurant of the reservation %o', (reservation, restaurant) => {
  expect(findReservationRestaurant(restaurants, reservation)).toEqual(restaurant);
});
