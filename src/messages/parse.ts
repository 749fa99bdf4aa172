/**
 * Reads the two forms of ICU message syntax that our texts use: `{name}` and `{count, plural, …}`. A full ICU parser
 * would add 10 kB to the start of the app.
 */

/** Literal text, a value, or a plural with its options by selector ("=0", "one", "other"). */
export type TextPart = string | { name: string; options?: ReadonlyMap<string, readonly TextPart[]> };

export const parseText = (text: string): readonly TextPart[] => {
  let position = 0;

  const take = (pattern: RegExp) => {
    const match = pattern.exec(text.slice(position));
    position += match?.[0].length ?? 0;
    return match?.[1];
  };
  const fail = (): never => {
    throw new SyntaxError(`Malformed text at ${position}: ${text}`);
  };
  const close = () => take(/^\s*(\})/) ?? fail();

  const readOptions = () => {
    const options = new Map<string, readonly TextPart[]>();
    const nextSelector = () => take(/^\s*(=?\w+)\s*\{/);
    for (let selector = nextSelector(); selector; selector = nextSelector()) {
      options.set(selector, readParts());
      close();
    }
    return options.has('other') ? options : fail();
  };

  const readValue = (): TextPart => {
    const name = take(/^\{\s*(\w+)\s*/) ?? fail();
    const options = take(/^(,\s*plural,)/) ? readOptions() : undefined;
    close();
    return { name, options };
  };

  const readParts = (): TextPart[] => {
    const parts: TextPart[] = [];
    while (position < text.length && text[position] !== '}') parts.push(take(/^([^{}]+)/) ?? readValue());
    return parts;
  };

  const parts = readParts();
  return position === text.length ? parts : fail();
};
