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

/** Some servers name the day rather than the meal. */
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

/**
 * The day and the moment at which an item stands in the schedule; gifts and land tours close their day. A kind
 * that only newer servers know has no place.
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
      return {};
  }
};

export type ScheduleByDay = Readonly<Record<string, readonly DatedScheduleItem[] | undefined>>;

/**
 * Lists items by ISO date and within a day by time, equal times in the order given. An item without a time opens
 * its day.
 */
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
