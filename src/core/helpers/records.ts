/** What the API client returns for a reply without a body. */
export const NO_CONTENT = 204;

/** A copy of the record without that key. */
export const withoutKey = <Value>(
  record: Readonly<Record<string, Value>>,
  key: string | number,
): Readonly<Record<string, Value>> => {
  const { [String(key)]: _removed, ...rest } = record;
  return rest;
};

/** Looks up an untrusted key, which must not find an inherited property such as "constructor". */
export const entryOf = <Entry>(entries: Readonly<Record<string, Entry>> | undefined, key: string) =>
  entries && Object.hasOwn(entries, key) ? entries[key] : undefined;

/** Whether the value is an object and not an array. */
export const isRecord = (value: unknown): value is Readonly<Record<string, unknown>> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Returns a server's reply if it is a record. Otherwise it throws, which fails the request. */
export const recordOf = <Reply extends object>(reply: Reply): Reply => {
  if (!isRecord(reply)) throw new TypeError('The server has sent no record');
  return reply;
};

/**
 * Returns the records of a server's array and drops other entries. A reply without a body is an empty array. It throws
 * for anything else.
 */
export const recordsOf = <Item extends object>(
  reply: readonly Item[] | typeof NO_CONTENT,
): readonly Item[] => {
  if (reply === NO_CONTENT) return [];
  if (!Array.isArray(reply)) throw new TypeError('The server has sent no list');
  return reply.filter((item): boolean => isRecord(item));
};

/** Flattens nested records into one. Of two fields with the same name, the later one wins. */
export const flattenObject = (record: Readonly<Record<string, unknown>>): Record<string, unknown> =>
  Object.assign(
    {},
    ...Object.entries(record).map(([name, value]) =>
      isRecord(value) ? flattenObject(value) : { [name]: value },
    ),
  );
