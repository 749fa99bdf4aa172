/** A SyntaxError quotes the text that could not be read, such as a server's reply, so its message stays unreported. */
const quotesData = ({ name }: Partial<Error>) => name === 'SyntaxError';

export const messageOf = (error: Partial<Error>) => (quotesData(error) ? error.name : error.message);

/** The stack begins with the message. */
export const stackOf = (error: Partial<Error>) => (quotesData(error) ? undefined : error.stack);

/**
 * JSON has no form for an error. One of the API client becomes a record of the server's answer, any other a text. The
 * status comes first, because reports are cut and the answer may be a long page.
 */
export const reportable = (value: unknown): unknown => {
  if (!(value instanceof Error)) return value;
  if ('status' in value) {
    const { status, ...answer } = value;
    return { status, ...answer };
  }
  return quotesData(value) ? value.name : String(value);
};

/** Returns the value as a string or as JSON, truncated. It is undefined for a value that has no JSON form. */
export const stringifyAndTruncate = (value: unknown, maxLength?: number): string | undefined => {
  try {
    const content = reportable(value);
    const text =
      typeof content === 'string' ? content : JSON.stringify(content, (_name, field) => reportable(field));
    return text?.slice(0, maxLength);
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
