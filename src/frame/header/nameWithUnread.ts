import { titleCase } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';

/** "Chat, 3 Unread Messages". */
export const nameWithUnread = (place: Message, count: number) =>
  [formatMessage(place), count > 0 && formatMessage(messages.unreadMessages, { count })]
    .filter(part => part !== false)
    .map(titleCase)
    .join(', ');
