/** A copy of the record without that key. */
export const withoutKey = <Value>(
  record: Readonly<Record<string, Value>>,
  key: string | number,
): Readonly<Record<string, Value>> => {
  const { [String(key)]: _removed, ...rest } = record;
  return rest;
};

/** The entry under a key that comes from outside, and so must not find a member such as "constructor". */
export const entryOf = <Entry>(entries: Readonly<Record<string, Entry>> | undefined, key: string) =>
  entries && Object.hasOwn(entries, key) ? entries[key] : undefined;

/** True for an object with named members, not for a list. */
export const isRecord = (value: unknown): value is Readonly<Record<string, unknown>> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The record that a server has sent. Any other reply counts as a failure. */
export const recordOf = <Reply extends object>(reply: Reply): Reply => {
  if (!isRecord(reply)) throw new TypeError('The server has sent no record');
  return reply;
};

/** The records of a list from a server. Any other reply counts as a failure: nothing else checks it later. */
export const recordsOf = <Item extends object>(reply: readonly Item[]): readonly Item[] => {
  if (!Array.isArray(reply)) throw new TypeError('The server has sent no list');
  return reply.filter((item): boolean => isRecord(item));
};

/** Lifts the members of nested records to one level; of two with the same name the later one stays. */
export const flattenObject = (record: Readonly<Record<string, unknown>>): Record<string, unknown> =>
  Object.assign(
    {},
    ...Object.entries(record).map(([name, value]) =>
      isRecord(value) ? flattenObject(value) : { [name]: value },
    ),
  );
