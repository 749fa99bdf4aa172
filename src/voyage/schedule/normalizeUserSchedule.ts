import { logEvent } from '~/core/analytics/report';
import { parseIsoUtc } from '~/core/helpers/dates';
import { isRecord } from '~/core/helpers/records';
import { logStore } from '~/core/log';
import type { Schedule, ScheduleType } from '~/state/types/schedule';
import { isWellFormed } from './isWellFormed';

type ServerRecord = Readonly<Record<string, unknown>>;

export const EMPTY_SCHEDULE: Schedule = {
  DINING: [],
  DINING_EVENT: [],
  EVENT: [],
  GIFT: [],
  SHOREX: [],
  SPA: [],
  TOUR_EVENT: [],
  XDINING: [],
  XDINING_EVENT: [],
};

/** Every hosted meal takes place in this restaurant. */
const DINING_EVENT_VENUE = 'VELMO';
const PROCESSING_ERROR = 'Error processing user schedule';

const listOf = (value: unknown): readonly unknown[] => (Array.isArray(value) ? value : []);
const entriesOf = (day: unknown) => listOf(isRecord(day) && day.schedule).filter(isRecord);

const hasBucket = (type: unknown): type is ScheduleType =>
  typeof type === 'string' && Object.hasOwn(EMPTY_SCHEDULE, type);

/** The item names guests, so the report says only its id. */
const reportDroppedItem = (type: unknown, item: unknown, error: string) => {
  logStore(PROCESSING_ERROR, type, item, error);
  const event = isRecord(item) ? (item.id ?? item.idTourDprt) : undefined;
  logEvent('CAUGHT_REDUX_EXCEPTION', { name: PROCESSING_ERROR, type, event, error });
};

/** A step's date is the end of its day, as an ISO string, so that it is the same after a restart. */
const tourDay = ({ date, portCode, tourEvents }: ServerRecord) => ({
  id: `${date ?? ''}${portCode ?? ''}`,
  tourEvents: listOf(tourEvents)
    .filter(isWellFormed)
    .map(step => ({
      ...step,
      date: parseIsoUtc(String(date)).endOf('day').toISO() ?? undefined,
      portCode,
      subType: step.type,
      type: 'TOUR_EVENT',
    })),
});

const derivedFields = (type: ScheduleType, item: ServerRecord, guests: unknown) => {
  switch (type) {
    case 'DINING_EVENT':
      return {
        guests: listOf(guests).flatMap(guest => (isRecord(guest) ? [guest.id] : [])),
        date: item.serviceDate,
        restaurantKey: DINING_EVENT_VENUE,
        silverwhereId: DINING_EVENT_VENUE,
      };
    case 'SHOREX':
      return item.idBlockMgmt ? { idTourDprt: item.idBlockMgmt } : {};
    case 'TOUR_EVENT':
      return tourDay(item);
    default:
      return {};
  }
};

/** Sorts the server's day records into one bucket for each type. An item that fits none is reported and dropped. */
export const normalizeUserSchedule = (days: unknown, guests: unknown = []): Schedule => {
  const buckets: Record<string, readonly object[]> = { ...EMPTY_SCHEDULE };
  for (const { type, data } of listOf(days).flatMap(entriesOf)) {
    for (const item of listOf(data)) {
      if (!hasBucket(type)) reportDroppedItem(type, item, 'The type is unknown');
      else if (!isWellFormed(item)) reportDroppedItem(type, item, 'The item is malformed');
      else
        buckets[type] = [...(buckets[type] ?? []), { ...item, type, ...derivedFields(type, item, guests) }];
    }
  }
  return buckets as unknown as Schedule;
};

export const hasBookings = (schedule: Partial<Schedule> = {}) =>
  Object.values(schedule).some(items => items.length > 0);

interface Identified {
  id?: string | number;
  idTourDprt?: string | number;
}

const keyOf = ({ id, idTourDprt }: Identified) => String(id ?? idTourDprt);

/** Appends the items that are not held yet. */
export const withNewItems = <Item extends Identified>(held: readonly Item[], items: readonly Item[]) => {
  const keys = new Set(held.map(keyOf));
  const added = items.filter(item => !keys.has(keyOf(item)));
  return added.length > 0 ? [...held, ...added] : held;
};

/** Adds the tables, events and excursions of the day that came with a confirmed ticket. Nothing is removed. */
export const mergeDaySchedule = (schedule: Schedule, dayRecord: unknown): Schedule => {
  const day = normalizeUserSchedule([dayRecord]);
  return {
    ...schedule,
    DINING: withNewItems(schedule.DINING, day.DINING),
    EVENT: withNewItems(schedule.EVENT, day.EVENT),
    SHOREX: withNewItems(schedule.SHOREX, day.SHOREX),
  };
};
