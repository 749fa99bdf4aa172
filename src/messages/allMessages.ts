import { messages } from './messages';
import type { Message } from './types';

/** The whole catalogue, for code that cannot name the text it needs. The first screen must do without it. */
export const allMessages = messages;

const texts: Readonly<Record<string, Message | undefined>> = allMessages;

/** Looks up a message by an untrusted key, such as a meal's name or a heritage site's code. */
export const findMessage = (key: string) => (Object.hasOwn(texts, key) ? texts[key] : undefined);
