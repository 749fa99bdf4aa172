/*
 * Keeps the loaded messages by id, the time at which the banner was closed, and a flag that tells
 * whether the last load failed. One success action feeds two of the slices: it merges the newer
 * messages into the map and decides whether the failure flag falls.
 */
import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { epicError } from '~/core/actions/errors';
import { messagesActions, notificationActions } from '~/core/actions/inbox';
import { parseIsoUtc } from '~/core/helpers/dates';
import type { InboxMessage, InboxState } from '~/state/types/inbox';

/** The name under which a failed load is reported. */
export const INBOX_REQUEST = 'inboxMessages';

/**
 * A message without a modified time never replaces a stored one, while a stored one without it
 * yields to any that has one. Equal times keep the stored message.
 */
const replaces = ({ modified }: InboxMessage, stored: InboxMessage | undefined) =>
  !stored ||
  (modified !== undefined && (!stored.modified || parseIsoUtc(modified) > parseIsoUtc(stored.modified)));

const messages = createReducer<InboxState['messages']>({}, builder =>
  builder.addCase(messagesActions.fetchMessagesSuccess, (state, { payload }) => {
    // Stored messages that the payload lacks stay. If nothing is newer, the same state object goes
    // back, so a comparison by reference sees no change.
    const changed = payload.filter(message => replaces(message, state[message.id]));
    return changed.length > 0
      ? { ...state, ...Object.fromEntries(changed.map(message => [message.id, message])) }
      : state;
  }),
);

const notificationsDisableTime = createReducer(0, builder =>
  builder.addCase(notificationActions.bannerClosedTime, (_state, { payload }) => payload),
);

/**
 * The length is checked because `every` is true for an empty array: a load without messages still
 * clears the flag.
 */
const hasFailed = createReducer(false, builder =>
  builder
    .addCase(epicError, (state, { payload }) => state || payload.epic === INBOX_REQUEST)
    // Survey messages are made on the phone, so they say nothing about the last load.
    .addCase(
      messagesActions.fetchMessagesSuccess,
      (state, { payload }) => state && payload.length > 0 && payload.every(({ shorex }) => shorex),
    ),
);

export const inbox = combineReducers({ messages, notificationsDisableTime, hasFailed });
