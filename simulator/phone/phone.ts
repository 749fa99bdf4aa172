/**
 * Simulates the phone in a browser. It sets `window.phone` as the native shell does, and `window.simulatedPhone`,
 * through which tests inspect the app's calls and trigger events.
 */
import type { ConnectionInfo, PhoneBridge } from '~/core/phone/bridge';
import { browser } from './browser';
import { answer, calls, noted } from './calls';
import { keep, memory } from './memory';
import { createNotifications } from './notifications';
import './passkeys';
import { pdf } from './pdf';
import { barcodeScanner, camera, dialogs, keychain, passwordDialog } from './prompts';
import { deepLinks, openLink, push, receivePush, receiveShipMessage, shipMessages } from './push';
import { surveyKit } from './surveyKit';

const nothing = () => {};
/**
 * Answers the first function among its arguments, however many values precede it: called with
 * ('id', done, failed), it answers done and leaves failed alone.
 */
const succeeds = (...args: unknown[]) =>
  answer(args.find(argument => typeof argument === 'function') as (() => void) | undefined, undefined);

/** "?phone=Android" is an Android phone, any other an iPhone. */
const platform = new URLSearchParams(location.search).get('phone') === 'Android' ? 'Android' : 'iOS';

/**
 * The bridge holds this same object, so connect has to change its type in place. A new object
 * would leave window.phone with the old state.
 */
const connection: ConnectionInfo = { type: navigator.onLine ? 'wifi' : 'none' };
let brightness = 0.4;

const { badge, localNotifications, pushPermission, controls } = createNotifications(memory, keep, platform);

/**
 * Required makes the compiler ask for the optional plugins too. The three omitted members are
 * plain state, which phone adds itself without passing them through noted.
 */
const plugins: Omit<Required<PhoneBridge>, 'isReady' | 'device' | 'connection'> = {
  appUpdate: { checkForUpdate: done => answer(done, { update_available: false }) },
  appVersion: {
    getVersionNumber: done => answer(done, '1.0.0'),
    getVersionCode: done => answer(done, 100),
  },
  backgroundFetch: {
    configure: (_options, wokenUp) => {
      // Keeps the app's handler for simulatedPhone.wakeUp. The variable is declared further down,
      // which works because this runs only when the app calls configure, after the module has
      // loaded.
      wakeUp = () => wokenUp('simulated-task');
    },
    finish: nothing,
  },
  badge,
  barcodeScanner,
  brightness: {
    getBrightness: done => answer(done, brightness),
    setBrightness: (level, done) => {
      brightness = level;
      answer(done, undefined);
    },
    setKeepScreenOn: succeeds,
  },
  browser,
  camera,
  clipboard: { copy: succeeds },
  clockSetting: { is24Hour: done => answer(done, false) },
  cookies: { inject: nothing },
  deepLinks,
  dialogs,
  keyboard: { onHide: nothing },
  keychain,
  localNotifications,
  marketingPush: {
    setLogLevel: nothing,
    configure: succeeds,
    registerApp: succeeds,
    registerUserId: succeeds,
    setDeviceToken: nothing,
    handleMessage: nothing,
  },
  passwordDialog,
  pdf,
  push,
  pushPermission,
  rating: { configure: nothing, promptNow: nothing },
  review: { requestReview: nothing },
  screenReader: { announceScreenChange: nothing },
  settings: { open: succeeds },
  shipMessages,
  surveyKit,
  userAgent: { set: done => answer(done, navigator.userAgent) },
};

let wakeUp: () => void = nothing;

const emit = (event: string) => document.dispatchEvent(new Event(event));

/** Like a real phone, it goes back in the history unless the app prevents that. */
const pressBack = () => {
  // dispatchEvent returns false once a listener has called preventDefault, which has an effect
  // only on a cancelable event.
  const isPrevented = !document.dispatchEvent(new Event('backbutton', { cancelable: true }));
  if (!isPrevented) history.back();
};

/**
 * The type changes before the event goes out, so a listener that reads the connection finds the
 * new state.
 */
const connect = (type: ConnectionInfo['type']) => {
  connection.type = type;
  emit(type === 'none' ? 'offline' : 'online');
};

/** Closes the app, and starts it again with a tap on a shown notification. */
const startByTap = (id: number) => {
  // Has to come before the reload, which ends the scripts of this page.
  controls.tapWhileClosed(id);
  // Drops the fragment but keeps the query, so "?phone=Android" still selects the platform after
  // the reload.
  history.replaceState(null, '', location.pathname + location.search);
  location.reload();
};

const simulatedPhone = {
  calls,
  connect,
  pause: () => emit('pause'),
  resume: () => emit('resume'),
  pressBack,
  // The arrow function looks up the variable at each call. Passing wakeUp itself would fix the
  // empty function it holds at this point.
  wakeUp: () => wakeUp(),
  openLink,
  receivePush,
  receiveShipMessage,
  ...controls,
  startByTap,
};

declare global {
  interface Window {
    simulatedPhone?: typeof simulatedPhone;
  }
}

const phone: PhoneBridge = {
  isReady: false,
  device: { platform, version: '17.0' },
  connection,
  ...(Object.fromEntries(
    Object.entries(plugins).map(([name, plugin]) => [name, noted(name, plugin)]),
  ) as typeof plugins),
};

window.phone = phone;
window.simulatedPhone = simulatedPhone;

// The browser's own connection events take the same path as a test's call to connect, so both
// update the type and notify the app.
window.addEventListener('online', () => connect('wifi'));
window.addEventListener('offline', () => connect('none'));
document.addEventListener('visibilitychange', () => emit(document.hidden ? 'pause' : 'resume'));
// isReady turns true before the event, so a deviceready listener already sees a ready phone.
document.addEventListener('DOMContentLoaded', () => {
  phone.isReady = true;
  emit('deviceready');
});
