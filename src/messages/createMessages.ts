import type { Message } from './types';

/** Texts by the name of their catalogue and their key. */
export type Catalogues = readonly (readonly [name: string, texts: Readonly<Record<string, string>>])[];

/**
 * Gives each text its id: "common.ok". Later catalogues replace the texts of earlier ones. The entries are copied in a
 * loop, because spreading this many takes a phone 15 ms before the first screen.
 */
export const createMessages = (catalogues: Catalogues) => {
  const messages: Record<string, Message> = {};
  for (const [name, texts] of catalogues)
    for (const key in texts) messages[key] = { id: `${name}.${key}`, defaultMessage: texts[key] ?? '' };
  return messages;
};
