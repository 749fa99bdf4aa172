import { createAction } from '@reduxjs/toolkit';
import type { PrebookingNotice } from '~/state/types/inbox';
import type { PushMessage } from '../phone/bridge';
import { defineAction, withError } from './define';
import { ACTION_TYPES } from './types';

/** The phone's push token. */
export const pushTokenRefreshSuccess = defineAction(
  ACTION_TYPES.FIREBASE_TOKEN_REFRESH_SUCCESS,
  (token: string) => ({ token }),
);
export const pushTokenRefreshFail = defineAction(ACTION_TYPES.FIREBASE_TOKEN_REFRESH_FAIL, withError);

export const pushMessageReceivedSuccess = defineAction(
  ACTION_TYPES.FCM_MESSAGE_RECEIVED_SUCCESS,
  (message: PushMessage) => ({ message }),
);
export const pushMessageReceivedFailure = defineAction(ACTION_TYPES.FCM_MESSAGE_RECEIVED_FAILURE, withError);

const withTopic = (topic: string) => ({ topic });

export const checkPushSubscriptions = defineAction(ACTION_TYPES.FCM_CHECK_SUBSCRIPTIONS);
export const fcmTopicSubscribe = defineAction(ACTION_TYPES.FCM_TOPIC_SUBSCRIBE, withTopic);
export const fcmTopicUnsubscribe = defineAction(ACTION_TYPES.FCM_TOPIC_UNSUBSCRIBE, withTopic);

/** The route that a tap on a local notification opens. */
export const addNotificationDestination = defineAction(
  ACTION_TYPES.ADD_NOTIFICATION_DESTINATION,
  (id: number, destination?: string) => ({ id, destination }),
);
export const addNotificationsDestination = defineAction(
  ACTION_TYPES.ADD_NOTIFICATIONS_DESTINATION,
  (notifications: readonly { id: number; data?: { destination?: string } }[]) => ({ notifications }),
);
export const removeNotificationDestination = defineAction(
  ACTION_TYPES.REMOVE_NOTIFICATION_DESTINATION,
  (id: number) => ({ id }),
);

/** Requests a sync of the phone's reminders with the state. It is also the last step of the background sync. */
export const syncNotifications = createAction('notifications/sync');
export const updateReminderDueTimes = createAction<Readonly<Record<string, number>>>(
  'notifications/updateReminderDueTimes',
);

/** The definitions of the notifications that editors schedule around a voyage. */
export const refreshPrebookingNotifications = createAction('prebookingNotifications/refreshNotifications');
export const refreshPrebookingNotificationsSuccess = createAction<readonly PrebookingNotice[] | undefined>(
  'prebookingNotifications/refreshPrebookingNotificationsSuccess',
);
export const refreshPrebookingNotificationsFailure = createAction<unknown>(
  'prebookingNotifications/refreshNotificationsFailure',
);
