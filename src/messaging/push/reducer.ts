import { createReducer } from '@reduxjs/toolkit';
import { fcmTopicSubscribe, fcmTopicUnsubscribe } from '~/core/actions/notifications';
import { withoutKey } from '~/core/helpers/records';
import type { AppState } from '~/state/types/app';

/** The topics of push messages that the phone follows. */
export const fcm = createReducer<AppState['fcm']>({ topics: { TEST: 'TEST' } }, builder =>
  builder
    .addCase(fcmTopicSubscribe, ({ topics }, { topic }) => ({ topics: { ...topics, [topic]: topic } }))
    .addCase(fcmTopicUnsubscribe, ({ topics }, { topic }) => ({ topics: withoutKey(topics, topic) })),
);
