/*
 * Sends the reducer one reply in the ship's format and one in the shop's, and checks that
 * malformed slot fields are dropped from both in the same way.
 */
import { expect, it } from 'vitest';
import {
  updateRestaurantAvailability,
  updateRestaurantAvailabilityPreCruiseSuccess,
} from '~/core/actions/dining';
import { restaurantAvailability } from './reducer';

const date = '2030-06-01';
/**
 * One slot serves both formats: the ship's time is read from diningTime, the shop's from
 * availableTime.
 */
const diningAvailabilities = [
  { diningTime: '18:30', availableTime: '18:30', mealPeriod: { name: 'DINNER' }, xDiningCapacity: null },
];

it.each([
  updateRestaurantAvailability({
    diningRestaurants: [{ diningDays: [{ diningDate: date, diningAvailabilities }] }],
  }),
  updateRestaurantAvailabilityPreCruiseSuccess([
    { diningDayList: [{ diningDay: date, diningAvailabilities }] },
  ]),
])('$type drops a meal period and table sizes of the wrong type', action => {
  const [record] = restaurantAvailability([], action);
  expect(record?.diningDays?.[date]?.diningAvailabilityList).toEqual([
    expect.objectContaining({ diningTime: '18:30', mealPeriod: undefined }),
  ]);
  // Null is not an array, so toSlot leaves the key out.
  expect(record?.diningDays?.[date]?.diningAvailabilityList?.[0]).not.toHaveProperty('xDiningCapacity');
});
