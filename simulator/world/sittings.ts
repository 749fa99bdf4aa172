import { isoDate } from './clock';
import { type DemoRestaurant, isBookable, RESTAURANTS } from './restaurants';
import type { ScheduleItem } from './schedule';
import type { Voyage } from './voyages';

/** One time at which a restaurant seats guests on one day. */
export interface Sitting {
  /** The same for every service: the shop sells it as its block and its item. */
  id: number;
  restaurant: DemoRestaurant;
  date: string;
  time: string;
  mealPeriod: string;
  /** Per person; undefined for à la carte. */
  price: number | undefined;
  seatsLeft: number;
}

const SEATS_PER_SITTING = 8;

/** Copper Grill is sold out on the sixth evening, and Trattoria Velmo always has a single seat at 18:00. */
const seatsOf = (restaurantId: string, dayNumber: number, time: string) => {
  if (restaurantId === 'coppergrill' && dayNumber === 6 && time > '15:00') return 0;
  return restaurantId === 'trattoriavelmo' && time === '18:00' ? 1 : SEATS_PER_SITTING;
};

export const isTable = ({ type }: ScheduleItem) => type === 'DINING' || type === 'XDINING';

/** The tables in the schedule take the seats, so removing one gives them back. */
const seatsTaken = (schedule: readonly ScheduleItem[], restaurantKey: string, date: string, time: string) =>
  schedule
    .filter(item => isTable(item) && item.date === date)
    .filter(({ data }) => data.restaurantKey === restaurantKey && data.time === time)
    .reduce((sum, { data, guests }) => sum + Number(data.totalGuests ?? guests.length), 0);

/** Every sitting of a voyage. Nothing is served on its last morning, and the first day has no lunch. */
export const sittingsOf = ({ schedule }: { schedule: readonly ScheduleItem[] }, voyage: Voyage): Sitting[] =>
  RESTAURANTS.filter(isBookable).flatMap(restaurant =>
    voyage.calls.slice(0, -1).flatMap((_call, index) => {
      const date = isoDate(voyage.firstDay.plus({ days: index }));
      return restaurant.meals
        .filter(({ meal }) => index > 0 || meal === 'dinner')
        .flatMap(({ meal, price, sittings = [] }) =>
          sittings.map(time => ({
            id: Number(`${restaurant.flowId}${index + 1}${time.replace(':', '')}`),
            restaurant,
            date,
            time,
            mealPeriod: meal.toUpperCase(),
            price,
            seatsLeft:
              seatsOf(restaurant.id, index + 1, time) - seatsTaken(schedule, restaurant.id, date, time),
          })),
        );
    }),
  );

/** The schedule's entry for a table. The two services list its guests under different names. */
export const tableAt = (
  { restaurant, date, time, mealPeriod }: Sitting,
  { type, id, guests }: { type: 'DINING' | 'XDINING'; id: string; guests: readonly string[] },
): ScheduleItem => ({
  type,
  date,
  guests,
  data: {
    id,
    name: restaurant.name,
    date,
    time,
    mealPeriod,
    restaurantKey: restaurant.id,
    secondaryFlowId: restaurant.flowId,
    [type === 'DINING' ? 'passengers' : 'users']: guests,
    totalGuests: guests.length,
    status: 'CONFIRMED',
  },
});
