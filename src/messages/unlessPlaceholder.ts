import { placeholders } from './common/placeholders';
import type { Message } from './types';

const placeholderIds = new Set(Object.keys(placeholders).map(key => `common.${key}`));

/** Returns the message, or undefined if it is a placeholder that this fleet does not override. */
export const unlessPlaceholder = (message: Message): Message | undefined =>
  placeholderIds.has(message.id) ? undefined : message;
