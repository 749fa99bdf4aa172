import { titleCase } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';

/** The accessible name of a link with an unread badge: "Chat, 3 Unread Messages". */
export const nameWithUnread = (place: Message, count: number) =>
  [formatMessage(place), formatMessage(messages.unreadMessages, { count })]
    .slice(0, count > 0 ? 2 : 1)
    .map(titleCase)
    .join(', ');
