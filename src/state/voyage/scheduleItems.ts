import type { DateTime } from 'luxon';
import { compareBy } from '~/core/helpers/compareBy';
import { parseIsoUtc } from '~/core/helpers/dates';
import { NO_ENTRIES } from '../empty';
import type { Restaurant } from '../types/dining';
import type {
  DatedScheduleItem,
  DiningEventItem,
  DiningItem,
  ShorexItem,
  XDiningItem,
} from '../types/schedule';

/** Some servers send the name of the day in place of the meal's. */
const NO_MEAL = 'DAILY';

/** Gives a dining reservation its restaurant, its time and the name under which it is shown. */
export const augmentDiningReservation = <Item extends DiningItem | DiningEventItem | XDiningItem>(
  reservation: Item,
  restaurant: Partial<Restaurant> = NO_ENTRIES,
) => {
  const { mealPeriod, name } = reservation;
  const meal =
    mealPeriod && mealPeriod !== NO_MEAL
      ? restaurant.meals?.find(served => served.meal === mealPeriod.toLowerCase())
      : undefined;
  const date = parseIsoUtc(reservation.date ?? '').toISODate();
  return {
    ...reservation,
    info: restaurant,
    displayName: meal?.title ?? name,
    date,
    time: parseIsoUtc(`${date}T${reservation.time}`),
  };
};

const screenOf = (path: string, id: string | number | null | undefined) =>
  id ? `${path}/${encodeURIComponent(id)}` : undefined;

const shorexRoute = ({ idBlockMgmt, idTourDprt, linkToWallet }: ShorexItem<DateTime>) =>
  screenOf(linkToWallet ? '/account/wallet/shorexticket' : '/shorex', idBlockMgmt || idTourDprt);

/** The route of the screen that tells more about an item, where there is one. */
export const scheduleItemRoute = (item: DatedScheduleItem): string | undefined => {
  switch (item.type) {
    case 'DINING':
    case 'DINING_EVENT':
    case 'XDINING':
      return screenOf('/dining', item.restaurantKey || item.info?.restaurantKey) ?? '/diningAndDrinks';
    case 'XDINING_EVENT':
      return screenOf('/account/wallet/eventticket', item.id);
    case 'SHOREX':
      return shorexRoute(item);
    default:
      return undefined;
  }
};

interface Place {
  /** An ISO date. */
  day?: string | null;
  time?: DateTime | null;
}

const atEndOfDay = (day: string | undefined): Place => ({
  day,
  time: day ? parseIsoUtc(day).endOf('day') : undefined,
});

/** When the guests of a tour meet, if that is fixed. A time in the first hour of the day is a placeholder. */
export const findMeetingTime = ({ dateDprt, meetingTime }: ShorexItem<DateTime>) => {
  const time = parseIsoUtc(`${dateDprt}T${meetingTime}`);
  return time.hour > 0 ? time : undefined;
};

/**
 * The day and time under which an item is listed. Gifts and land tours come last in their day. An unknown type is
 * not listed.
 */
export const placeInSchedule = (item: DatedScheduleItem): Place => {
  switch (item.type) {
    case 'SHOREX':
      return { day: item.dateDprt, time: item.timeDprt };
    case 'EVENT':
    case 'XDINING_EVENT':
      return { day: item.startTime?.toISODate(), time: item.startTime };
    case 'DINING':
    case 'DINING_EVENT':
    case 'XDINING':
      return { day: item.date, time: item.time };
    case 'SPA':
      return { day: item.serviceDate, time: item.serviceDateTime };
    case 'GIFT':
      return atEndOfDay(item.serviceDate);
    case 'TOUR_EVENT':
      return atEndOfDay(item.date);
    default:
      // The compiler reports a type that has no case above.
      item satisfies never;
      return {};
  }
};

/**
 * When an item begins, which decides whether it is past. A tour at leisure lasts all day, unless its guests meet at a
 * fixed time.
 */
export const findMoment = (item: DatedScheduleItem) =>
  placeInSchedule(item).time ??
  (item.type === 'SHOREX' ? (findMeetingTime(item) ?? atEndOfDay(item.dateDprt).time) : undefined);

export type ScheduleByDay = Readonly<Record<string, readonly DatedScheduleItem[] | undefined>>;

/** Groups items by ISO date and sorts each day by time, stably. An item without a time comes first. */
export const groupScheduleItemsByDay = (items: readonly DatedScheduleItem[]): ScheduleByDay => {
  const inOrder = items
    .map(item => ({ item, ...placeInSchedule(item) }))
    .sort(compareBy(({ time }) => time?.toMillis() ?? Number.NaN, { preNaN: true }));
  const days: Record<string, DatedScheduleItem[]> = {};
  for (const { item, day } of inOrder) {
    if (day) days[day] = [...(days[day] ?? []), { ...item, url: scheduleItemRoute(item) }];
  }
  return days;
};
