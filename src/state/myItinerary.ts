import { createSelector, STEADY_RESULT } from './createSelector';
import { appSelectedItineraryDay } from './dayPicker';
import { NO_ITEMS } from './empty';
import { cruiseRestaurants, type RestaurantsByKey } from './restaurants';
import { userSchedule } from './schedule';
import { groupScheduleItemsByDay, placeInSchedule, type ScheduleByDay } from './scheduleItems';
import { shipDateTime } from './ship';
import type { RootState } from './types/root';
import type { DatedSchedule, DatedScheduleItem, ScheduleType } from './types/schedule';

const itemsInOrder = (schedule: DatedSchedule, order: readonly ScheduleType[]) =>
  order.flatMap((type): readonly DatedScheduleItem[] => schedule[type]);

/** Of two items at the same time, the one whose kind stands first here is listed first. */
const ORDER_WITHIN_DAY: readonly ScheduleType[] = [
  'SHOREX',
  'EVENT',
  'DINING',
  'DINING_EVENT',
  'XDINING',
  'XDINING_EVENT',
  'SPA',
  'GIFT',
  'TOUR_EVENT',
];

const isSurprise = (item: DatedScheduleItem) => item.type === 'GIFT' && item.giftIsSurprise;

/** The guest's plan by ISO date, each day in order of time. A surprise stays one. */
export const userAllMyItineraryEvents = createSelector([userSchedule], schedule =>
  groupScheduleItemsByDay(itemsInOrder(schedule, ORDER_WITHIN_DAY).filter(item => !isSurprise(item))),
);

/** The guest's plan for the day that the itinerary shows. */
export const userMyItineraryEvents = (state: RootState): readonly DatedScheduleItem[] =>
  userAllMyItineraryEvents(state)[appSelectedItineraryDay(state)?.toISODate() ?? ''] ?? NO_ITEMS;

const departureId = (item: DatedScheduleItem) => ('idTourDprt' in item ? item.idTourDprt : undefined);
const shipEventId = (item: DatedScheduleItem) => ('event' in item ? item.event?.id : undefined);

/** The same by id: an event goes by the id that the ship's programme gives it. */
export const userMyItineraryEventsMap = createSelector(
  [userMyItineraryEvents],
  (items): Readonly<Record<string, DatedScheduleItem>> =>
    Object.fromEntries(
      items.flatMap(item => {
        const id = shipEventId(item) ?? item.id ?? departureId(item);
        return id === undefined ? [] : [[id, item]];
      }),
    ),
);

/** Gives an item that names its venue by a code the name of the restaurant there. */
const withVenueName = (item: DatedScheduleItem, restaurants: RestaurantsByKey): DatedScheduleItem => {
  const { eventCode } = item;
  if (!eventCode) return item;
  const venue = Object.values(restaurants).find(
    ({ additionalLocationCodes, silverwhereId }) =>
      additionalLocationCodes?.includes(eventCode) || silverwhereId === eventCode,
  );
  return venue ? { ...item, displayName: venue.name } : item;
};

const timeOf = (item: DatedScheduleItem) => placeInSchedule(item).time;

const timedItemsByDay = createSelector(
  [userAllMyItineraryEvents, cruiseRestaurants],
  (days, restaurants): ScheduleByDay =>
    Object.fromEntries(
      Object.entries(days).map(([day, items]) => [
        day,
        items?.filter(timeOf).map(item => withVenueName(item, restaurants)),
      ]),
    ),
);

const ONE_HOUR = 60;

/** Keeps the plans of several days at once: one screen may show a whole voyage. */
const FOR_EACH_DAY = { memoizeOptions: { ...STEADY_RESULT.memoizeOptions, maxSize: 30 } };

const itemsThat = (areOver: boolean) =>
  createSelector(
    [
      timedItemsByDay,
      shipDateTime,
      (_state: RootState, date?: string | null) => date,
      (_state: RootState, _date?: string | null, graceMinutes = ONE_HOUR) => graceMinutes,
    ],
    (days, now, date, graceMinutes) => {
      const begun = now?.minus({ minutes: graceMinutes });
      const items = (begun && days[date ?? '']) ?? NO_ITEMS;
      return items.filter(item => Number(timeOf(item)) < Number(begun) === areOver);
    },
    FOR_EACH_DAY,
  );

/**
 * The guest's plan for one day, in what is to come and what is over. An item stays among the first for some
 * minutes after it has begun.
 */
export const userMyItineraryEventsByDate = createSelector(
  [itemsThat(false), itemsThat(true)],
  (myActiveEvents, myPastEvents) => ({ myActiveEvents, myPastEvents }),
  FOR_EACH_DAY,
);

const ownId = (item: DatedScheduleItem) => item.id ?? departureId(item) ?? item.requestId;

/** Where ids are looked up; two kinds may use the same one. */
const SEARCH_ORDER: readonly ScheduleType[] = [
  'EVENT',
  'DINING',
  'DINING_EVENT',
  'SHOREX',
  'SPA',
  'GIFT',
  'TOUR_EVENT',
  'XDINING',
  'XDINING_EVENT',
];

/** Finds an item of the schedule by its own id. */
export const eventByIdSelector = createSelector(
  [userSchedule, (_state: RootState, id?: string | number) => id],
  (schedule, id): DatedScheduleItem | undefined => {
    const item = id && itemsInOrder(schedule, SEARCH_ORDER).find(candidate => ownId(candidate) === id);
    return item ? { ...item, id } : undefined;
  },
);
