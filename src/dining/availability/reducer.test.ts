import { expect, it } from 'vitest';
import {
  updateRestaurantAvailability,
  updateRestaurantAvailabilityPreCruiseSuccess,
} from '~/core/actions/dining';
import { restaurantAvailability } from './reducer';

const date = '2030-06-01';
const diningAvailabilities = [
  { diningTime: '18:30', availableTime: '18:30', mealPeriod: { name: 'DINNER' } },
];

it.each([
  updateRestaurantAvailability({
    diningRestaurants: [{ diningDays: [{ diningDate: date, diningAvailabilities }] }],
  }),
  updateRestaurantAvailabilityPreCruiseSuccess([
    { diningDayList: [{ diningDay: date, diningAvailabilities }] },
  ]),
])('$type drops a meal period that is not a text', action => {
  const [record] = restaurantAvailability([], action);
  expect(record?.diningDays?.[date]?.diningAvailabilityList).toEqual([
    expect.objectContaining({ diningTime: '18:30', mealPeriod: undefined }),
  ]);
});
