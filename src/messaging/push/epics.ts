/*
 * Links the push plugin with the store: it keeps the topic subscriptions in step with the flag and
 * turns received messages into a route, an opened web page, a local notification or a toast.
 * Messages and failures arrive as actions and count only while the plugin exists and the flag is
 * on. The topic and failure epics act by side effect and emit nothing, while the epic for received
 * messages may return actions.
 */
import { filter, ignoreElements, mergeMap, tap } from 'rxjs';
import { updateFeatureFlag } from '~/core/actions/flags';
import { navigatePush } from '~/core/actions/navigation';
import {
  addNotificationDestination,
  checkPushSubscriptions,
  fcmTopicSubscribe,
  fcmTopicUnsubscribe,
  pushMessageReceivedFailure,
  pushMessageReceivedSuccess,
} from '~/core/actions/notifications';
import { openInfoToast } from '~/core/actions/toasts';
import type { AppAction, AppEpic, EpicDependencies } from '~/core/epics/types';
import { isRoute, isWebAddress } from '~/core/helpers/links';
import { logFcm } from '~/core/log';
import type { PushMessage } from '~/core/phone/bridge';
import { openExternalUrl } from '~/core/phone/browser';
import { plugin } from '~/core/phone/device';
import { destinationIn, readNotificationData } from '~/core/phone/localNotifications';
import { appFcmTopics, isFeatureOn } from '~/state/app';
import type { RootState } from '~/state/types/root';

const PUSH_FLAG = 'FCM_PUSH_NOTIFICATION';
const isFcmPushNotificationEnabled = isFeatureOn(PUSH_FLAG);
/**
 * The plugin is looked up at each call, so one that becomes available after this module has loaded
 * is found as well.
 */
const hasPush = () => plugin('push') !== undefined;
const takesMessages = (state: RootState) => hasPush() && isFcmPushNotificationEnabled(state);

/** A topic that is added or removed by hand reaches the plugin whatever the flag says. */
const createTopicEpic =
  (
    trigger: typeof fcmTopicSubscribe | typeof fcmTopicUnsubscribe,
    operation: 'subscribe' | 'unsubscribe',
  ): AppEpic =>
  action$ =>
    action$.pipe(
      tap(action => {
        // Every action passes here, and the match also gives the action its topic type. The epic
        // must drop its elements at the end, since an emitted action is dispatched again and would
        // come round without end.
        if (!trigger.match(action) || !hasPush()) return;
        logFcm(`FCM ${operation}`, action.topic);
        plugin('push')?.[operation](action.topic);
      }),
      ignoreElements(),
    );

/**
 * A change of another feature's flag must not touch the topics.
 */
const checksTopics = (action: AppAction) =>
  checkPushSubscriptions.match(action) ||
  (updateFeatureFlag.match(action) && action.featureFlag === PUSH_FLAG);

const fcmTopicCheckSubscribedTopics: AppEpic = (action$, state$) =>
  action$.pipe(
    filter(action => checksTopics(action) && hasPush()),
    tap(() => {
      // The reducers have run before an epic sees the action, so this reads the flag's new value.
      const [isEnabled, topics] = [isFcmPushNotificationEnabled(state$.value), appFcmTopics(state$.value)];
      logFcm('FCM enabled', isEnabled, topics);
      const operation = isEnabled ? 'subscribe' : 'unsubscribe';
      for (const topic of topics) {
        logFcm(operation, topic);
        plugin('push')?.[operation](topic);
      }
    }),
    ignoreElements(),
  );

const fcmMessageReceivedFailureEpic: AppEpic = (action$, state$, { logEvent }) =>
  action$.pipe(
    filter(pushMessageReceivedFailure.match),
    filter(() => takesMessages(state$.value)),
    tap(({ error }) => {
      logFcm('message received failure', error);
      logEvent('FCM_MESSAGE_RECEIVED_FAILURE', { error });
    }),
    ignoreElements(),
  );

/** The phone does not show a message that arrives while the app is open, so the app shows it as its own. */
const showMessage = (
  message: PushMessage,
  destination: string | undefined,
  dependencies: EpicDependencies,
): AppAction[] => {
  // Logs why a message is not shown and returns the empty list, so that the caller can end with
  // it.
  const skip = (reason: string) => {
    logFcm(reason);
    return [];
  };
  // The notification scheduled below carries this same mark.
  if (message.dataProcessed) return skip('Data Processed');
  // The plugin's mark is text, so a boolean true would not match.
  if (message.notification_foreground === 'true') return skip('notification_foreground');
  const { aps, notification, image } = message;
  // An empty string also passes on to the next source: with text '' and body 'Body' the result is
  // 'Body'.
  const text = message.text || message.body || aps?.alert?.body || notification?.body;
  const title = message.title || aps?.alert?.title || notification?.title;
  if (!text && !title) return skip('No text/body and title');
  // The id is made here because it joins the notification to its stored destination, which a later
  // tap looks up.
  const id = dependencies.generateNumericalId();
  // The destination follows the spread, so the one that handleFcmMessage found replaces the one in
  // the data.
  dependencies.scheduleLocalNotification({
    id,
    title,
    text,
    attachments: image ? [image] : [],
    data: { ...readNotificationData(message.data), destination },
    dataProcessed: true,
  });
  return destination ? [addNotificationDestination(id, destination)] : [];
};

const handleFcmMessage = (message: PushMessage, dependencies: EpicDependencies): AppAction[] => {
  logFcm('Notification message received');
  // The message's own destination wins: '/spa' there and '/inbox' in the data give '/spa'.
  const destination = destinationIn(message) || destinationIn(message.data);
  // Only a message that the guest has not tapped needs showing. A tap may be given as true or as a
  // word such as 'background'.
  if (!message.tap) return showMessage(message, destination, dependencies);
  logFcm(`Tapped in ${message.tap}`);
  if (!destination) return [];
  // A web address opens in the browser and a route is pushed in the app. Anything else, such as an
  // address with another scheme, does neither.
  if (isWebAddress(destination)) openExternalUrl(destination);
  return isRoute(destination) ? [navigatePush(destination)] : [];
};

const fcmMessageReceivedSuccessEpic: AppEpic = (action$, state$, dependencies) =>
  action$.pipe(
    filter(pushMessageReceivedSuccess.match),
    filter(() => takesMessages(state$.value)),
    mergeMap(({ message }) => {
      logFcm('Message received success', message.messageType);
      // Both paths that lead to handleFcmMessage treat the message alike, so a data message with a
      // notification inside can also be tapped or shown. A type other than these two gives no
      // action.
      if (message.messageType === 'notification') return handleFcmMessage(message, dependencies);
      if (message.messageType !== 'data') return [];
      if (message.notification) {
        logFcm('notification in data');
        return handleFcmMessage(message, dependencies);
      }
      logFcm('Data message received');
      return [openInfoToast('Data Push Message Recieved')];
    }),
  );

export const pushEpics: readonly AppEpic[] = [
  createTopicEpic(fcmTopicSubscribe, 'subscribe'),
  createTopicEpic(fcmTopicUnsubscribe, 'unsubscribe'),
  fcmTopicCheckSubscribedTopics,
  fcmMessageReceivedFailureEpic,
  fcmMessageReceivedSuccessEpic,
];
