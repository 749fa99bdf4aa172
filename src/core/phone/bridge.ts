/**
 * The types of the native bridge, which the native shell implements: `window.phone`, and a few events of the
 * document. The shell puts a script that sets `window.phone` in place of `/scripts/bridge.js`, which the page loads
 * before the app. A plain browser has no `window.phone`, and a shell may lack single plugins, but a plugin has all
 * its operations unless one is marked as optional.
 *
 * An operation answers after it has returned, by calling its success or its failure callback once. Screens wait for
 * that answer. A handler that an `on…` operation has received is called each time.
 *
 * Besides, the shell has to:
 * - ask for access to the local network before the page loads, if the ship's server has a private address. Otherwise
 *   Android 17 refuses the connection.
 * - hand `mailto:`, `tel:` and `sms:` links to the system. An Android web view would show an error page instead of the
 *   app.
 * - make the web view smaller by the height of the keyboard.
 */
export type Done<Answer = void> = (answer: Answer) => void;
/** The error may be of any type: an `Error`, a string, a number or nothing. */
export type Failed = (error: unknown) => void;

export interface PhoneBridge {
  /** True from the event "deviceready" on. The app starts only then. */
  isReady: boolean;
  device?: DeviceInfo;
  connection?: ConnectionInfo;

  appUpdate?: AppUpdatePlugin;
  appVersion?: AppVersionPlugin;
  backgroundFetch?: BackgroundFetchPlugin;
  badge?: BadgePlugin;
  barcodeScanner?: BarcodeScannerPlugin;
  brightness?: BrightnessPlugin;
  browser?: BrowserPlugin;
  camera?: CameraPlugin;
  clipboard?: ClipboardPlugin;
  clockSetting?: ClockSettingPlugin;
  cookies?: CookiesPlugin;
  deepLinks?: DeepLinksPlugin;
  dialogs?: DialogsPlugin;
  keyboard?: KeyboardPlugin;
  keychain?: KeychainPlugin;
  localNotifications?: LocalNotificationsPlugin;
  marketingPush?: MarketingPushPlugin;
  passwordDialog?: PasswordDialogPlugin;
  pdf?: PdfPlugin;
  push?: PushPlugin;
  pushPermission?: PushPermissionPlugin;
  rating?: RatingPlugin;
  review?: ReviewPlugin;
  screenReader?: ScreenReaderPlugin;
  settings?: SettingsPlugin;
  shipMessages?: ShipMessagesPlugin;
  surveyKit?: SurveyKitPlugin;
  userAgent?: UserAgentPlugin;
}

declare global {
  interface Window {
    phone?: PhoneBridge;
  }

  interface DocumentEventMap {
    /** The plugins can be called now. */
    deviceready: Event;
    /**
     * The app goes to the background. It stores its state, so the event must arrive before the web view is
     * suspended.
     */
    pause: Event;
    /** The app comes back to the foreground. */
    resume: Event;
    /**
     * The phone has a connection, or one of another type than before, such as Wi-Fi after mobile data.
     * `connection.type` has changed by then.
     */
    online: Event;
    /** The phone has lost its connection. */
    offline: Event;
    /**
     * Android's Back button was pressed. By default the shell then goes back in the web view's history, and leaves
     * the app on its first page. It must not do so when the event's default has been prevented. It may also skip
     * the default whenever something listens, because the app listens only while it handles the button itself. What
     * the shell has opened over the app, such as a native dialog, takes the button without this event.
     */
    backbutton: Event;
    /**
     * A push message was tapped while the app was running. The event's detail is the message as a JSON string, with
     * the destination in its `data`. Nothing listens yet when a tap starts the app: that one has to come through
     * `push.onMessageReceived`. A shell may report all taps there, but none in both ways.
     */
    notificationTapped: CustomEvent<string>;
  }
}

export interface DeviceInfo {
  platform: 'Android' | 'iOS';
  /** The version of the operating system. */
  version?: string;
}

export interface ConnectionInfo {
  /** The type of connection at this moment. All other values are kinds of mobile connection. */
  type: 'wifi' | 'ethernet' | 'unknown' | 'none' | 'cellular' | (string & {});
}

export interface AppUpdatePlugin {
  checkForUpdate?(done: Done<{ update_available: boolean }>, failed: Failed): void;
}

export interface AppVersionPlugin {
  getVersionNumber(done: Done<string>): void;
  getVersionCode(done: Done<string | number>): void;
}

export interface BackgroundFetchPlugin {
  /**
   * Wakes the app up from time to time, at the earliest after this many minutes. Each wake-up or failure names a
   * task, which the app finishes.
   */
  configure(options: { minimumFetchInterval: number }, wokenUp: Done<string>, taskFailed: Done<string>): void;
  finish(taskId: string): void;
}

/** The number on the app's icon. */
export interface BadgePlugin {
  set(count: number): void;
  clear(): void;
}

export interface BarcodeScannerPlugin {
  /**
   * When the guest has refused the camera, or there is none, the error must be one of these strings, so that the
   * app can explain how to allow it: "Illegal access", "unable to obtain video capture device", or "Access to the
   * camera has been prohibited; please enable it in the Settings app to continue."
   */
  scan(options: BarcodeScannerOptions, done: Done<ScannedBarcode>, failed: Failed): void;
}

export interface BarcodeScannerOptions {
  disableAnimations: boolean;
  disableSuccessBeep: boolean;
  /** The kinds of barcode to look for, joined by commas. */
  formats: string;
  orientation: 'portrait' | 'landscape';
  preferFrontCamera: boolean;
  /** Tells the guest what to hold before the camera. */
  prompt?: string;
  /** Milliseconds. */
  resultDisplayDuration: number;
  saveHistory: boolean;
  showFlipCameraButton: boolean;
  showTorchButton: boolean;
  torchOn: boolean;
}

export interface ScannedBarcode {
  /** The guest cancelled the scan. */
  cancelled: boolean;
  text: string;
}

export interface BrightnessPlugin {
  getBrightness(done: Done<number>, failed: Failed): void;
  /** From 0 to 1; -1 gives the screen back to the phone's own setting. */
  setBrightness(level: number, done: Done, failed: Failed): void;
  setKeepScreenOn(isOn: boolean, done: Done, failed: Failed): void;
}

export interface BrowserPlugin {
  /**
   * Opens an address: "_system" in the phone's browser, "_blank" in a window over the app. It also takes the place
   * of `window.open`, which may be called without a target.
   */
  open(address: string, target?: string, features?: string): void;
}

export interface CameraPlugin {
  /**
   * Calls back with the picture as a base64 string, without "data:" in front. It fails when the guest cancels. The
   * camera has to run inside the app's own process: Android often ends an app behind the phone's camera app, and the
   * picture is lost.
   */
  getPicture(options: CameraOptions, done: Done<string>, failed: Failed): void;
}

export interface CameraOptions {
  allowEdit?: boolean;
  cameraDirection?: number;
  correctOrientation?: boolean;
  /** 0 is a base64 string. */
  destinationType?: number;
  /** 0 is JPEG. */
  encodingType?: number;
  /** 0 is a picture. */
  mediaType?: number;
  quality?: number;
  saveToPhotoAlbum?: boolean;
  /** 0 is the photo library, 1 the camera. */
  sourceType?: number;
  targetHeight?: number;
  targetWidth?: number;
}

export interface ClipboardPlugin {
  copy(text: string, done: Done, failed: Failed): void;
}

export interface ClockSettingPlugin {
  is24Hour(done: Done<boolean>, failed: Failed): void;
}

export interface CookiesPlugin {
  /** Lets the web view send its cookies to this server. */
  inject(address: string): void;
}

export interface DeepLinksPlugin {
  /**
   * Called with each link that opens the app, also with the one that has started it. The fragment is a route of the
   * app, such as "/spa".
   */
  onLink(handler: (link: { fragment?: string }) => void): void;
}

/** Buttons count from 1 in the order of their labels; 0 means left without a button, such as with Back. */
export interface DialogsPlugin {
  alert(message: string, done: Done, title: string, buttonLabel: string): void;
  confirm(message: string, done: Done<number>, title: string, buttonLabels: readonly string[]): void;
  prompt(
    message: string,
    done: Done<{ buttonIndex: number; input1: string }>,
    title: string,
    buttonLabels: readonly string[],
  ): void;
}

export interface KeyboardPlugin {
  onHide(handler: () => void): void;
}

/** Stores strings that only a biometric check can release. They stay when the guest signs out. */
export interface KeychainPlugin {
  /** Fails on a phone that cannot check its owner biometrically. */
  isAvailable(done: Done<unknown>, failed: Failed): void;
  save(key: string, text: string, done: Done, failed: Failed): void;
  /**
   * Shows the biometric prompt with the message, and calls back with the stored string. It fails when the guest
   * cancels.
   */
  verify(key: string, message: string, done: Done<string>, failed: Failed): void;
  /** Fails when nothing is stored under the key. */
  has(key: string, done: Done, failed: Failed): void;
  delete(key: string, done: Done, failed: Failed): void;
  /** Whether other fingerprints or faces have been enrolled since a string was saved. */
  didFingerprintDatabaseChange(done: Done<boolean>, failed: Failed): void;
}

export interface LocalNotification {
  /** A whole number. Scheduling an id again replaces its notification. */
  id?: number;
  title?: string;
  text?: string;
  /** The plugin returns this as a JSON string. */
  data?: unknown;
  /**
   * Shows the notification that many minutes after the call that schedules or updates it. Without a trigger, and
   * with 0 minutes, it shows at once.
   */
  trigger?: { in: number; unit: 'minute' };
  /** The number that the app's icon gets. */
  badge?: number;
  /** The addresses of pictures. */
  attachments?: readonly string[];
  /** The app has made the notification out of a push message. */
  dataProcessed?: true;
  /** Shows the notification also while the app is open. */
  foreground?: boolean;
}

export interface LocalNotificationsPlugin {
  hasPermission(done: Done<boolean>): void;
  /** Calls back once the guest has answered. */
  requestPermission(done: Done<boolean>): void;
  /** These apply to every notification that does not say otherwise. */
  setDefaults(defaults: LocalNotification): void;
  schedule(notifications: LocalNotification | readonly LocalNotification[], done?: Done): void;
  /**
   * Changes the given fields of notifications that are already scheduled, and keeps all others: most updates hold
   * only `id` and `trigger`. An id that the phone no longer holds is ignored.
   */
  update(notifications: readonly LocalNotification[], done?: Done): void;
  /** Cancels pending notifications, and removes shown ones from the notification centre. */
  cancel(ids: number | readonly number[], done?: Done): void;
  cancelAll(done?: Done): void;
  /** Removes shown notifications from the notification centre. */
  clear(ids: number | readonly number[], done?: Done): void;
  clearAll(done?: Done): void;
  /** Lists the pending notifications, and those that the notification centre still shows. */
  getAll(done: Done<readonly LocalNotification[]>): void;
  /** Called when the guest taps a notification while the app is running. */
  on(event: 'click', handler: (notification: LocalNotification) => void): void;
  /** The notification whose tap has started the app. That tap is no "click". */
  launchDetails?: { id: number };
}

/** The second push provider, which shows its own messages. */
export interface MarketingPushPlugin {
  setLogLevel(level: number): void;
  configure(configurationFile: string, done: Done, failed: Failed): void;
  registerApp(usesLocation: boolean, done: Done, failed: Failed): void;
  registerUserId(userId: string, done?: Done, failed?: Failed): void;
  setDeviceToken(token: string): void;
  handleMessage(message: PushMessage): void;
}

export interface PasswordDialogPlugin {
  enterPassword(
    texts: { title: string; message: string },
    done: Done<{ cancelled: boolean; password?: string }>,
    failed: Failed,
  ): void;
}

export interface PdfPlugin {
  /** Turns HTML into a file and hands it to the phone's share sheet. */
  fromHtml(
    html: string,
    options: { documentSize: string; type: 'share'; fileName: string },
    done: Done,
    failed: Failed,
  ): void;
}

export interface PushMessage {
  /**
   * The app shows and opens notifications, and data messages with a `notification`. Any other data message only
   * opens a toast, and one without a type does nothing.
   */
  messageType?: 'notification' | 'data';
  /** The origin. "orcl" is the second push provider, to which the app hands its data messages. */
  rsys_src?: string;
  /** Set when the guest has tapped the message. It is absent when the message has only arrived. */
  tap?: unknown;
  /** Set when the app has already shown the message. */
  dataProcessed?: unknown;
  /** "true" when the shell itself shows a message that arrives while the app is open. Otherwise the app shows it. */
  notification_foreground?: string;
  /** An object or a JSON string. It may hold the destination. */
  data?: unknown;
  /** What a tap opens: a route of the app, such as "/inbox", or a web address. */
  destination?: string;
  title?: string;
  text?: string;
  body?: string;
  image?: string;
  aps?: { alert?: { title?: string; body?: string } };
  notification?: { title?: string; body?: string };
}

/** Push messages, and the analytics and crash reports of the same service. */
export interface PushPlugin {
  getToken(done: Done<string>, failed: Failed): void;
  onTokenRefresh(handler: Done<string>, failed: Failed): void;
  /**
   * Called with each message that arrives while the app is open, and again, with `tap`, when the guest taps one. The
   * shell keeps a tap that starts the app until this handler is there.
   */
  onMessageReceived(handler: Done<PushMessage>, failed: Failed): void;
  subscribe(topic: string): void;
  unsubscribe(topic: string): void;

  logEvent(name: string, parameters: Readonly<Record<string, unknown>>): void;
  setScreenName(name: string): void;
  setUserId(id: string): void;
  setUserProperty(name: string, value: string): void;

  logError(message: string): void;
  setCrashReportingUserId(id: string): void;
  /** A line for the next crash report. */
  logCrashMessage(message: string): void;
  sendTestCrash(): void;
}

export interface PushPermissionPlugin {
  isRemoteNotificationsEnabled(done: Done<boolean>, failed: Failed): void;
}

/** Prompts for a rating in the Android store. */
export interface RatingPlugin {
  /** `onButton` is told the number of the pressed button; 3 means that the guest chose to rate. */
  configure(options: { storeLink: string; simpleMode: boolean; onButton: Done<number> }): void;
  promptNow(): void;
}

/** Asks for a review inside the app on iOS. */
export interface ReviewPlugin {
  requestReview(): void;
}

export interface ScreenReaderPlugin {
  /** Tells the screen reader that another screen is shown. */
  announceScreenChange(): void;
}

export interface SettingsPlugin {
  /**
   * Opens a page of the phone's settings: "wifi", "airplane_mode", "notification_id", or the app's own page, which
   * is "settings" on Android and "application_details" on iOS.
   */
  open(page: string, done: Done, failed: Failed): void;
}

/** Messages from the ship to the guest's phone. The plugin receives and shows them itself. */
export interface ShipMessagesPlugin {
  /** Without an argument it clears the guest's data. */
  setUserData(guest?: { token: string; principal: string }): void;
  setEnabled(isEnabled: boolean): void;
  /**
   * Called when the guest taps a message, not when one arrives. The shell keeps a tap that starts the app until
   * this handler is there. The link is a route of the app or a web address.
   */
  onMessage(handler: (message: { link?: string }) => void): void;
  /**
   * The milliseconds to add to `Date.now()` for the ship's wall clock read as UTC. They include the ship's time
   * zone: at 09:00 on a ship eight hours behind UTC, the sum is 09:00 UTC, and the offset is about -8 hours. It is
   * 0 while the ship's time is unknown.
   */
  setServerOffset(offset: number): void;
}

export interface SurveyKitPlugin {
  logLevels: Readonly<Record<string, number>> & { OFF: number };
  /** Fails with an error that contains "1003" when the kit is running already. */
  initialize(apiToken: string, done: Done<unknown>, failed: Failed): void;
  setLogLevel(level: number): void;
  setCustomParameters(parameters: Readonly<Record<string, unknown>>): void;
  /** Calls back when the guest is done with the form. */
  showForm(formId: string, done: Done, failed: Failed): void;
}

export interface UserAgentPlugin {
  /**
   * Sets the user agent that the content servers expect, and calls back with it. It still has to name the device as
   * usual, with "iPhone" or "Android" and "Mobile": the app tells phones from tablets by that.
   */
  set(done: Done<string>, failed: Failed): void;
}
