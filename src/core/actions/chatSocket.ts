import { createAction } from '@reduxjs/toolkit';
import { defineAction } from './define';
import { ACTION_TYPES } from './types';

/** A frame that announces unread messages. */
export interface UnreadFrame {
  messageCount: number;
  /** The conversation whose count has changed. */
  conversationId?: string;
  unreadMap?: Readonly<Record<string, number>>;
}

export const chatReopenWebsocket = defineAction(ACTION_TYPES.CHAT_REOPEN_WEBSOCKET);

interface SocketClosed {
  /** These three fields are set when the socket closed. `error` is set when its stream failed. */
  code?: number;
  reason?: string;
  wasClean?: boolean;
  error?: unknown;
}
export const chatWebsocketClosed = defineAction(
  ACTION_TYPES.CHAT_WEBSOCKET_CLOSED,
  (closed: SocketClosed) => closed,
);

/** A websocket has held again after failures. What the server announced meanwhile has reached nobody. */
export const chatWebsocketRecovered = createAction('chat/websocketRecovered');

export const startSendChatWebsocket = defineAction(
  ACTION_TYPES.START_SEND_CHAT_WEBSOCKET,
  (message: unknown) => ({ message }),
);
export const updateUnreadMessageCount = defineAction(
  ACTION_TYPES.UPDATE_UNREAD_MESSAGE_COUNT,
  (payload: UnreadFrame) => ({ payload }),
);
/** Any other frame. */
export const chatWebsocketMessageReceived = defineAction(
  ACTION_TYPES.CHAT_WEBSOCKET_MESSAGE_RECEIVED,
  (payload: unknown) => ({ payload }),
);
