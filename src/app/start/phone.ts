/** Sets up the phone's plugins at start. In a plain browser every step is skipped. */

import type { Dispatch } from '@reduxjs/toolkit';
import { userRatedAction } from '~/core/actions/app';
import { navigatePush } from '~/core/actions/navigation';
import {
  checkPushSubscriptions,
  pushMessageReceivedFailure,
  pushMessageReceivedSuccess,
  pushTokenRefreshFail,
  pushTokenRefreshSuccess,
  syncNotifications,
  updateReminderDueTimes,
} from '~/core/actions/notifications';
import { CARD_OFFER_PATHS } from '~/core/constants/cardOffer';
import { logApp, logFcm, logNotifications, logResponsys } from '~/core/log';
import type { PushMessage } from '~/core/phone/bridge';
import { devicePlatform, plugin } from '~/core/phone/device';
import { LOCAL_NOTIFICATION_DEFAULTS } from '~/core/phone/localNotifications';
import type { Destination } from '~/core/routeStates';
import { fleet } from '~/data/fleet';

const MARKETING_PUSH_LOG_LEVEL = 2;

/** Asks the guest to allow notifications, unless that has been done. The promise resolves when they do. */
export const checkNotificationPermission = () =>
  new Promise<void>(resolve => {
    const notifications = plugin('localNotifications');
    if (!notifications) {
      logNotifications('no notifications plugin, skipping permissions check.');
      return;
    }
    logNotifications('checking for notification permission...');
    notifications.hasPermission(isGranted => {
      // The promise stays open here, just as it does after a refusal or without the plugin. It
      // stands for a consent given during this start. If the permission was there before, the runs
      // at the start can schedule the reminders themselves.
      if (isGranted) {
        logNotifications('app has notification permission');
        return;
      }
      logNotifications('notifications permission is not granted, requesting...');
      notifications.requestPermission(granted => {
        logNotifications(`notification permission ${granted ? 'granted.' : 'denied.'}`);
        if (granted) resolve();
      });
    });
  });

/**
 * Schedules the reminders, because the runs at the start could not before the guest allowed them. The state may come
 * from the backup of a former phone, and with it the times at which that one has shown them.
 */
export const scheduleAllowedReminders = (dispatch: Dispatch) => {
  // The due times must be emptied before the sync. With those of a former phone still in the
  // state, the sync would take its reminders for shown and leave them out.
  dispatch(updateReminderDueTimes({}));
  dispatch(syncNotifications());
};

/** The version of the native app around this bundle, for the about screen and support. */
const readAppInfo = () => {
  const info = { version: 'local', build: '-' };
  // The object is published before the plugin has answered, and the callbacks fill in this same
  // object later. Code that reads it early, or in a plain browser, finds "local" and "-". It
  // should keep the object and not a copy of its fields, or it misses the later values.
  window.appinfo = info;
  plugin('appVersion')?.getVersionNumber(version => {
    info.version = version;
  });
  plugin('appVersion')?.getVersionCode(build => {
    info.build = String(build);
  });
};

const openLinksInApp = () => {
  const browser = plugin('browser');
  if (!browser) return;
  // This replaces window.open for the whole page, so code that opens a link need not know about
  // the plugin. The result is null, as for a blocked popup, so a caller gets no window that it
  // could steer or close. An address may be a URL object or missing, and is turned into a string
  // for the plugin.
  window.open = (address, target, features) => {
    browser.open(String(address ?? ''), target, features);
    return null;
  };
};

/** Returns the route that a deep link opens. */
const deepLinkDestination = (fragment: string): Destination =>
  fragment.includes(CARD_OFFER_PATHS.BARCLAYS_FRAGMENT)
    ? {
        pathname: CARD_OFFER_PATHS.BARCLAYS_PATHNAME,
        state: { offer: fragment.slice(fragment.lastIndexOf('/') + 1) },
      }
    : fragment;

const followDeepLinks = (dispatch: Dispatch) =>
  plugin('deepLinks')?.onLink(({ fragment }) => {
    // A link without a fragment opens the app but leaves the route as it is.
    if (!fragment) return;
    logApp(`page: ${fragment}`);
    // A fragment that contains the card offer's marker and ends in "/A77" opens the offer's path
    // with "A77" as state. Other fragments are used as the path unchanged, such as
    // "/account/profile".
    dispatch(navigatePush(deepLinkDestination(fragment)));
  });

const setUserAgent = () =>
  plugin('userAgent')?.set(
    agent => logApp('user agent set', agent),
    error => logApp('user agent not set', error),
  );

/** The second push provider, which shows its own messages. */
const configureMarketingPush = () => {
  const marketingPush = plugin('marketingPush');
  if (!marketingPush) return;
  marketingPush.setLogLevel(MARKETING_PUSH_LOG_LEVEL);
  logResponsys('responsys plugin exists');
  // Registration is started from the success callback of configure. If the configuration fails,
  // that is logged and nothing is registered.
  const register = () => {
    logResponsys('responsys configure success');
    marketingPush.registerApp(
      true,
      () => logResponsys('responsys register success'),
      error => logResponsys('responsys register fail', error),
    );
  };
  marketingPush.configure(
    devicePlatform() === 'iOS' ? 'pushio_config_ios.json' : 'pushio_config_android.json',
    register,
    error => logResponsys('responsys configure fail', error),
  );
};

const receiveMessage = (dispatch: Dispatch) => (message: PushMessage) => {
  const { messageType, rsys_src: origin } = message;
  logResponsys('Message has responsys origin:', origin);
  logFcm('message', message);
  logFcm(`Message type: ${messageType}`);
  // The plugin is looked up for each message, and its presence is part of the condition below. A
  // message leaves the app's own path only if its type, its origin and the plugin all fit. In
  // every other case it is dispatched, so a data message without an origin still reaches the
  // store.
  const marketingPush = plugin('marketingPush');
  if (messageType === 'data' && origin === 'orcl' && marketingPush) {
    logResponsys('Handling responsys message');
    marketingPush.handleMessage(message);
  } else {
    dispatch(pushMessageReceivedSuccess(message));
  }
};

const startPush = (dispatch: Dispatch) => {
  const push = plugin('push');
  if (!push) return;
  logFcm('FCM enabled, checking topic subscriptions');
  dispatch(checkPushSubscriptions());

  // This serves the first token as well as each renewed one, so the second provider and the store
  // are both given the current token. The provider comes first, and is passed over where its
  // plugin is missing.
  const keepToken = (token: string) => {
    logFcm('fcm token fetch success', { token });
    const marketingPush = plugin('marketingPush');
    if (marketingPush) {
      logResponsys('set responsys device token');
      marketingPush.setDeviceToken(token);
    }
    dispatch(pushTokenRefreshSuccess(token));
  };
  const tokenFailed = (error: unknown) => {
    logFcm('Failed to refresh FCM token', error);
    dispatch(pushTokenRefreshFail(error));
  };
  push.getToken(keepToken, tokenFailed);
  push.onTokenRefresh(keepToken, tokenFailed);
  // The outer call binds dispatch once, and the function it returns is the handler for each
  // message.
  push.onMessageReceived(receiveMessage(dispatch), error => {
    logFcm('message error', error);
    logResponsys('on message received error: ', error);
    dispatch(pushMessageReceivedFailure(error));
  });
};

/**
 * The number that onButton reports for the button that leads to the store. Other numbers are
 * ignored.
 */
const RATED_BUTTON = 3;

export const configureRating = (dispatch: Dispatch) => {
  // The rating needs Android and a store id for this fleet, because the store link is built from
  // that id.
  if (devicePlatform() !== 'Android' || !fleet.stores.google) return;
  plugin('rating')?.configure({
    storeLink: `market://details?id=${fleet.stores.google}`,
    simpleMode: true,
    onButton: button => {
      if (button === RATED_BUTTON) dispatch(userRatedAction());
    },
  });
};

/**
 * It must run before openStartRoute. A deep link that the plugin reports at once has then already
 * named a path, and the landing page is not pushed over it.
 */
export const connectPhone = (dispatch: Dispatch) => {
  setUserAgent();
  readAppInfo();
  openLinksInApp();
  plugin('localNotifications')?.setDefaults(LOCAL_NOTIFICATION_DEFAULTS);
  followDeepLinks(dispatch);
  plugin('keyboard')?.onHide(() => window.scrollTo(0, 0));
  // The second provider is set up ahead of startPush, which passes tokens and messages on to the
  // same plugin.
  configureMarketingPush();
  try {
    // As the last step, it can throw without keeping any other step from running.
    startPush(dispatch);
  } catch (error) {
    // The guest can do without push messages, but not without the app.
    logFcm('Push messages could not be started', error);
  }
};
