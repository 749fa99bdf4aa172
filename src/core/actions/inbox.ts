import { createAction } from '@reduxjs/toolkit';
import type { InboxMessage } from '~/state/types/inbox';

export const messagesActions = {
  fetchMessages: createAction('messages/fetchMessages'),
  /** Adds messages to the inbox. A stored message is replaced only by a copy that was modified later. */
  fetchMessagesSuccess: createAction<readonly InboxMessage[]>('messages/fetchMessagesSuccess'),
  /** The payload is the message's id. */
  markMessageRead: createAction<string>('messages/markMessageRead'),
  /** The server knows that the guest has read a message, so the inbox loads again. */
  markMessageReadSuccess: createAction('messages/markMessageReadSuccess'),
};

export const notificationActions = {
  /** The guest closed the banner about disabled push notifications at this time, in milliseconds. */
  bannerClosedTime: createAction<number>('notificationsBanner/bannerClosedTime'),
};
