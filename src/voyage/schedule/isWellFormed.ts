import { isRecord } from '~/core/helpers/records';

const TEXT_FIELDS = [
  'date',
  'dateDprt',
  'deliveryLocation',
  'desc',
  'description',
  'displayName',
  'endDateTime',
  'endTime',
  'eventName',
  'hostName',
  'location',
  'mealPeriod',
  'meetingPoint',
  'name',
  'restaurantKey',
  'startDateTime',
  'startTime',
  'title',
  'venueName',
];

const TEXT_LIST_FIELDS = ['guestItemId', 'guestNames'];
const LIST_FIELDS = ['bookedUsers', 'passengers', 'tourEvents', 'users', 'waitingUsers'];

const isText = (value: unknown) => typeof value === 'string';
const isListOf = (isEntry: (entry: unknown) => boolean) => (value: unknown) =>
  Array.isArray(value) && value.every(isEntry);

/**
 * Whether a schedule item or a ship event from the server can be shown. Every field may be missing, but one of the
 * wrong type would break the selectors and screens, and with them the whole day.
 */
export const isWellFormed = (item: unknown): item is Readonly<Record<string, unknown>> => {
  if (!isRecord(item)) return false;
  const all = (fields: readonly string[], isValid: (value: unknown) => boolean) =>
    fields.every(field => item[field] === undefined || item[field] === null || isValid(item[field]));
  return (
    all(TEXT_FIELDS, isText) &&
    all(TEXT_LIST_FIELDS, isListOf(isText)) &&
    all(LIST_FIELDS, Array.isArray) &&
    all(['inventory'], isListOf(isRecord)) &&
    all(['event'], isWellFormed)
  );
};
