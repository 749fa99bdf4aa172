/** The value as text, or its JSON text, cut to its first characters. Nothing when it has neither. */
export const stringifyAndTruncate = (value: unknown, maxLength?: number): string | undefined => {
  try {
    return (typeof value === 'string' ? value : JSON.stringify(value))?.slice(0, maxLength);
  } catch {
    return undefined;
  }
};

/** The record's values as text. A missing value leaves its name out. */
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
