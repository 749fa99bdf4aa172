import { TIME_CONSTANTS } from '~/core/constants/time';
import { compareBy } from '~/core/helpers/compareBy';
import { createSelector, STEADY_RESULT_FOR_EACH_DAY } from '../createSelector';
import { cruiseRestaurants, type RestaurantsByKey } from '../dining/restaurants';
import { NO_ITEMS } from '../empty';
import { shipTime } from '../ship';
import type { RootState } from '../types/root';
import type { DatedSchedule, DatedScheduleItem, ScheduleType } from '../types/schedule';
import { appSelectedItineraryDay } from './dayPicker';
import { partySchedule, userEventsAtCurrentTimes, userSchedule } from './schedule';
import { findMoment, groupScheduleItemsByDay } from './scheduleItems';

/** The place of each type in an order. */
type TypeOrder = Record<ScheduleType, number>;

const itemsInOrder = (schedule: DatedSchedule, order: TypeOrder) =>
  (Object.keys(order) as ScheduleType[])
    .sort(compareBy(type => order[type]))
    .flatMap((type): readonly DatedScheduleItem[] => schedule[type]);

/** Items with the same time are listed in this order of types. */
const ORDER_WITHIN_DAY: TypeOrder = {
  SHOREX: 1,
  EVENT: 2,
  DINING: 3,
  DINING_EVENT: 4,
  XDINING: 5,
  XDINING_EVENT: 6,
  SPA: 7,
  GIFT: 8,
  TOUR_EVENT: 9,
};

const isSurprise = (item: DatedScheduleItem) => item.type === 'GIFT' && item.giftIsSurprise;

/** The guest's plan by ISO date, each day in order of time. Surprise gifts are hidden. */
const planByDay = (schedule: DatedSchedule) =>
  groupScheduleItemsByDay(itemsInOrder(schedule, ORDER_WITHIN_DAY).filter(item => !isSurprise(item)));

/** The plan as the guest made it. The list marks an event that the ship has moved since, and keeps its old time. */
export const userAllMyItineraryEvents = createSelector([partySchedule], planByDay);

const planAtCurrentTimes = createSelector([partySchedule, userEventsAtCurrentTimes], (schedule, EVENT) =>
  planByDay({ ...schedule, EVENT }),
);

/** The guest's plan for the day that the itinerary shows. */
export const userMyItineraryEvents = (state: RootState): readonly DatedScheduleItem[] =>
  userAllMyItineraryEvents(state)[appSelectedItineraryDay(state)?.toISODate() ?? ''] ?? NO_ITEMS;

const departureId = (item: DatedScheduleItem) => ('idTourDprt' in item ? item.idTourDprt : undefined);
const shipEventId = (item: DatedScheduleItem) => ('event' in item ? item.event?.id : undefined);

/** The selected day's schedule items by id. An event is listed under the id of its ship event. */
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

/** Gives an item that has a venue code the name of that restaurant as its display name. */
const withVenueName = (item: DatedScheduleItem, restaurants: RestaurantsByKey): DatedScheduleItem => {
  const { eventCode } = item;
  if (!eventCode) return item;
  const venue = Object.values(restaurants).find(
    ({ additionalLocationCodes, silverwhereId }) =>
      additionalLocationCodes?.includes(eventCode) || silverwhereId === eventCode,
  );
  return venue ? { ...item, displayName: venue.name } : item;
};

/** The items that have a time, each with the moment at which it begins, in this order. */
const timedItemsByDay = createSelector([planAtCurrentTimes, cruiseRestaurants], (days, restaurants) => {
  const withMoment = (item: DatedScheduleItem) => {
    const moment = findMoment(item);
    return moment ? [{ item: withVenueName(item, restaurants), moment: moment.toMillis() }] : [];
  };
  return Object.fromEntries(
    Object.entries(days).map(([day, items]) => [
      day,
      items?.flatMap(withMoment).sort(compareBy(({ moment }) => moment)),
    ]),
  );
});

const ONE_HOUR = 60;

const itemsThat = (areOver: boolean) =>
  createSelector(
    [
      (state: RootState, date?: string | null) => timedItemsByDay(state)[date ?? ''],
      shipTime,
      (_state: RootState, _date?: string | null, graceMinutes = ONE_HOUR) => graceMinutes,
    ],
    (items, now, graceMinutes): readonly DatedScheduleItem[] => {
      if (!items || now === null) return NO_ITEMS;
      const cutOff = now - graceMinutes * TIME_CONSTANTS.ONE_MINUTE_MS;
      return items.filter(({ moment }) => moment < cutOff === areOver).map(({ item }) => item);
    },
    STEADY_RESULT_FOR_EACH_DAY,
  );

/**
 * The guest's schedule items of one day, split into active and past ones. An item stays active for `graceMinutes`
 * after its start.
 */
export const userMyItineraryEventsByDate = createSelector(
  [itemsThat(false), itemsThat(true)],
  (myActiveEvents, myPastEvents) => ({ myActiveEvents, myPastEvents }),
  STEADY_RESULT_FOR_EACH_DAY,
);

const ownId = (item: DatedScheduleItem) => item.id ?? departureId(item) ?? item.requestId;

/** The order in which the buckets are searched, since two types may use the same id. */
const SEARCH_ORDER: TypeOrder = {
  EVENT: 1,
  DINING: 2,
  DINING_EVENT: 3,
  SHOREX: 4,
  SPA: 5,
  GIFT: 6,
  TOUR_EVENT: 7,
  XDINING: 8,
  XDINING_EVENT: 9,
};

/** Finds an item of the schedule by its own id. */
export const eventByIdSelector = createSelector(
  [userSchedule, (_state: RootState, id?: string | number) => id],
  (schedule, id): DatedScheduleItem | undefined => {
    const item =
      id && itemsInOrder(schedule, SEARCH_ORDER).find(candidate => String(ownId(candidate)) === String(id));
    return item ? { ...item, id } : undefined;
  },
);
