/**
 * The types of the native bridge: `window.phone`, which the native shell sets before the app's scripts run, and a
 * few document events. A plain browser has no `window.phone`, and a shell may lack single plugins. An operation's
 * last two arguments are its success and failure callbacks.
 */
export type Done<Answer = void> = (answer: Answer) => void;
export type Failed = (error: unknown) => void;

export interface PhoneBridge {
  /** True from the event "deviceready" on. */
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
    /** The app goes to the background. */
    pause: Event;
    /** The app comes back to the foreground. */
    resume: Event;
    online: Event;
    offline: Event;
    /** The phone's own Back button. */
    backbutton: Event;
    /** A push message was tapped. The event's detail is the message as a JSON string. */
    notificationTapped: CustomEvent<string>;
  }
}

export interface DeviceInfo {
  platform: 'Android' | 'iOS';
  /** The version of the operating system. */
  version?: string;
}

export interface ConnectionInfo {
  /** The current connection type. All other values are kinds of mobile connection. */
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
  /** Wakes the app up from time to time. Each wake-up or failure names a task, which the app must finish. */
  configure(options: { minimumFetchInterval: number }, wokenUp: Done<string>, taskFailed: Done<string>): void;
  finish(taskId: string): void;
}

/** The number on the app's icon. */
export interface BadgePlugin {
  set(count: number): void;
  clear(): void;
}

export interface BarcodeScannerPlugin {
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
  /** Opens an address: "_system" in the phone's browser, "_blank" in a window over the app. */
  open(address: string, target?: string, features?: string): void;
}

export interface CameraPlugin {
  /** Calls back with the picture as a base64 string. */
  getPicture(options: CameraOptions, done: Done<string>, failed: Failed): void;
}

export interface CameraOptions {
  allowEdit?: boolean;
  cameraDirection?: number;
  correctOrientation?: boolean;
  destinationType?: number;
  encodingType?: number;
  mediaType?: number;
  quality?: number;
  saveToPhotoAlbum?: boolean;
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
  /** Called with each link that opens the app. */
  onLink(handler: (link: { fragment?: string }) => void): void;
}

/** Buttons count from 1 in the order of their labels; 0 means left without a button. */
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

/** Stores strings that only a biometric check can release. */
export interface KeychainPlugin {
  isAvailable(done: Done<unknown>, failed: Failed): void;
  save(key: string, text: string, done: Done, failed: Failed): void;
  /** Shows the biometric prompt with the message, and calls back with the stored string. */
  verify(key: string, message: string, done: Done<string>, failed: Failed): void;
  has(key: string, done: Done, failed: Failed): void;
  delete(key: string, done: Done, failed: Failed): void;
  /** Whether other fingerprints or faces have been enrolled since a string was saved. */
  didFingerprintDatabaseChange(done: Done<boolean>, failed: Failed): void;
}

export interface LocalNotification {
  /** Scheduling an id again replaces its notification. */
  id?: number;
  title?: string;
  text?: string;
  /** The plugin returns this as a JSON string. */
  data?: unknown;
  /** Without a trigger the notification shows at once. */
  trigger?: { in: number; unit: 'minute' };
  badge?: number;
  attachments?: readonly string[];
  dataProcessed?: true;
  foreground?: boolean;
}

export interface LocalNotificationsPlugin {
  hasPermission(done: Done<boolean>): void;
  requestPermission(done: Done<boolean>): void;
  setDefaults(defaults: LocalNotification): void;
  schedule(notifications: LocalNotification | readonly LocalNotification[], done?: Done): void;
  update(notifications: readonly LocalNotification[], done?: Done): void;
  /** Cancels notifications, whether they have been shown or not. */
  cancel(ids: number | readonly number[], done?: Done): void;
  cancelAll(done?: Done): void;
  /** Removes shown notifications from the notification centre. */
  clear(ids: number | readonly number[], done?: Done): void;
  clearAll(done?: Done): void;
  getAll(done: Done<readonly LocalNotification[]>): void;
  on(event: 'click', handler: (notification: LocalNotification) => void): void;
  /** The notification whose tap has started the app. */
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
  messageType?: 'notification' | 'data';
  /** Names the message's origin: "orcl" is the second push provider. */
  rsys_src?: string;
  tap?: unknown;
  dataProcessed?: unknown;
  notification_foreground?: string;
  /** An object or a JSON string. */
  data?: unknown;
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
  /** Opens a page of the phone's settings. */
  open(page: string, done: Done, failed: Failed): void;
}

/** Messages from the ship to the guest's phone. */
export interface ShipMessagesPlugin {
  /** Without an argument it clears the guest's data. */
  setUserData(guest?: { token: string; principal: string }): void;
  setEnabled(isEnabled: boolean): void;
  onMessage(handler: (message: { link?: string }) => void): void;
  /** Milliseconds by which the ship's clock is ahead of the phone's. */
  setServerOffset(offset: number): void;
}

export interface SurveyKitPlugin {
  logLevels: Readonly<Record<string, number>> & { OFF: number };
  initialize(apiToken: string, done: Done<unknown>, failed: Failed): void;
  setLogLevel(level: number): void;
  setCustomParameters(parameters: Readonly<Record<string, unknown>>): void;
  showForm(formId: string, done: Done, failed: Failed): void;
}

export interface UserAgentPlugin {
  /** Sets the user agent that the content servers expect, and calls back with it. */
  set(done: Done<string>, failed: Failed): void;
}
