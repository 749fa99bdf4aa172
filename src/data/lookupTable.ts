export type LookupTable<Value> = Readonly<Record<string, Value>>;

/** A table that inherits nothing, so that a key from outside such as "constructor" finds no value. */
export const lookupTable = <Value>(entries: Record<string, Value>): LookupTable<Value> =>
  Object.assign(Object.create(null), entries);
