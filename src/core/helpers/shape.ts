/**
 * Checks the fields of a server's reply before it is stored. An object where a screen renders a string would crash
 * that screen, and again after every restart, so a field of the wrong type becomes undefined.
 */
import { resultsOf, type SearchReply } from './contentRecords';
import { isRecord, recordOf } from './records';

type Fields = { readonly [field: string]: Shape };

/** `[shape]` is an array of that shape. Fields that a record's shape does not name pass unchecked. */
type Shape = 'text' | 'number' | readonly [Shape] | Fields;

const isListShape = (shape: Shape): shape is readonly [Shape] => Array.isArray(shape);

/** Converts a string or a number to a string. Any other value gives undefined. */
export const textOf = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;

/** Returns undefined for a value that does not fit. Numbers and numeric strings are converted to each other. */
const conform = (value: unknown, shape: Shape): unknown => {
  if (shape === 'text') return textOf(value);
  if (shape === 'number') return Number.isFinite(Number(textOf(value))) ? Number(value) : undefined;
  if (!isListShape(shape)) return isRecord(value) ? withShape(value, shape) : undefined;
  return Array.isArray(value) ? value.flatMap(entry => conform(entry, shape[0]) ?? []) : undefined;
};

/** Returns a copy in which fields that do not fit are undefined, and array entries that do not fit are left out. */
export const withShape = <Value extends object>(record: Value, fields: Fields): Value => {
  const copy = { ...record } as Record<string, unknown>;
  for (const [field, shape] of Object.entries(fields)) {
    if (field in copy) copy[field] = conform(copy[field], shape);
  }
  return copy as Value;
};

/** The shape of a record whose named fields are all strings. */
export const texts = (...names: readonly string[]) =>
  Object.fromEntries(names.map(name => [name, 'text' as const]));

/** `withShape` for a record of which only string fields are checked. It throws if the reply is not a record. */
export const withTexts = <Item extends object>(
  record: Item,
  fields: readonly (keyof Item & string)[],
): Item => withShape(recordOf(record), texts(...fields));

/** The records of a content search, whose `data` has this shape. */
export const resultsWithShape = (reply: SearchReply, data: Fields) =>
  resultsOf(reply).map(record => withShape(record, { name: 'text', data }));
