/*
 * Lets a test play the sender of push messages, ship messages and deep links. The app registers a
 * handler through a plugin, a module variable holds it, and the matching exported function calls
 * it.
 */
import type { DeepLinksPlugin, PushMessage, PushPlugin, ShipMessagesPlugin } from '~/core/phone/bridge';
import { answer } from './calls';

const nothing = () => {};

/**
 * Each variable holds one handler, so a later registration replaces the earlier one. Whatever
 * arrives before the first registration is dropped, not queued.
 */
let onPush: (message: PushMessage) => void = nothing;
let onShipMessage: (message: { link?: string }) => void = nothing;
let onLink: (link: { fragment?: string }) => void = nothing;

export const push: PushPlugin = {
  getToken: done => answer(done, 'simulated-push-token'),
  onTokenRefresh: nothing,
  onMessageReceived: handler => {
    onPush = handler;
  },
  subscribe: nothing,
  unsubscribe: nothing,
  logEvent: nothing,
  setScreenName: nothing,
  setUserId: nothing,
  setUserProperty: nothing,
  logError: nothing,
  setCrashReportingUserId: nothing,
  logCrashMessage: nothing,
  sendTestCrash: nothing,
};

export const shipMessages: ShipMessagesPlugin = {
  setUserData: nothing,
  setEnabled: nothing,
  onMessage: handler => {
    onShipMessage = handler;
  },
  setServerOffset: nothing,
};

export const deepLinks: DeepLinksPlugin = {
  onLink: handler => {
    onLink = handler;
  },
};

export const receivePush = (message: PushMessage): void => onPush(message);
export const receiveShipMessage = (message: { link?: string }): void => onShipMessage(message);
/**
 * The handler gets the fragment alone, wrapped in an object, not a whole address.
 */
export const openLink = (fragment: string): void => onLink({ fragment });
