/**
 * Checks what the content server and the ship send before it is stored. An object where a screen renders a string
 * would take that screen down, and again after every restart, so a field of the wrong type is dropped.
 */
import { resultsOf, type SearchReply } from './contentRecords';
import { isRecord } from './records';

type Fields = { readonly [field: string]: Shape };

/** `[shape]` is an array of that shape. Fields that a record's shape does not name pass unchecked. */
type Shape = 'text' | 'number' | readonly [Shape] | Fields;

const isListShape = (shape: Shape): shape is readonly [Shape] => Array.isArray(shape);

/** Returns undefined for a value that does not fit. A number passes as a text, and digits as a number. */
const conform = (value: unknown, shape: Shape): unknown => {
  const isScalar = typeof value === 'string' || typeof value === 'number';
  if (shape === 'text') return isScalar ? String(value) : undefined;
  if (shape === 'number') return isScalar && Number.isFinite(Number(value)) ? Number(value) : undefined;
  if (!isListShape(shape)) return isRecord(value) ? withShape(value, shape) : undefined;
  return Array.isArray(value) ? value.flatMap(entry => conform(entry, shape[0]) ?? []) : undefined;
};

/** A copy of the record without the fields and array entries that do not fit. */
export const withShape = <Value extends object>(record: Value, fields: Fields): Value => {
  const copy = { ...record } as Record<string, unknown>;
  for (const [field, shape] of Object.entries(fields)) {
    copy[field] = conform(copy[field], shape);
    if (copy[field] === undefined) delete copy[field];
  }
  return copy as Value;
};

/** The shape of a record whose named fields are all texts. */
export const texts = (...names: readonly string[]): Fields =>
  Object.fromEntries(names.map(name => [name, 'text']));

/** The records of a content search, whose `data` has this shape. */
export const resultsWithShape = (reply: SearchReply, data: Fields) =>
  resultsOf(reply).map(record => withShape(record, { name: 'text', data }));
