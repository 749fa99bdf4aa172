/** Returns the value as a string or as JSON, truncated. It is undefined for a value that has no JSON form. */
export const stringifyAndTruncate = (value: unknown, maxLength?: number): string | undefined => {
  try {
    return (typeof value === 'string' ? value : JSON.stringify(value))?.slice(0, maxLength);
  } catch {
    return undefined;
  }
};

/** Converts the record's values to strings, and omits the missing ones. */
export const textValues = (
  record: Readonly<Record<string, unknown>>,
  maxLength?: number,
): Record<string, string> =>
  Object.fromEntries(
    Object.entries(record).flatMap(([name, value]) => {
      const text = value === null ? undefined : stringifyAndTruncate(value, maxLength);
      return text === undefined ? [] : [[name, text]];
    }),
  );
