import type { Epic } from 'redux-observable';
import type { Observable } from 'rxjs';
import type { createIntl } from '~/messages/format';
import type { RootState } from '~/state/types/root';
import type { UserRecord } from '../actions/session';
import type { RequestOptions } from '../api/types';
import type { LocalNotification } from '../phone/bridge';

export interface AppAction {
  type: string;
}

export type Formatter = ReturnType<typeof createIntl>;

/** One action, a falsy value for none, or arrays of these nested to any depth. */
export type ActionList = AppAction | false | null | undefined | readonly ActionList[];

export type AppEpic = Epic<AppAction, AppAction, RootState, EpicDependencies>;

/** Sends a request. The Observable emits the reply or fails with a `RequestFailure`. */
export type SendRequest = <Reply = unknown>(path: string, options?: RequestOptions) => Observable<Reply>;

/** A file of the content server, with the key under which the caller asked for it. */
export interface ContentFile<Url = string> {
  key: string;
  fileUrl: Url;
}

/** A search on the content server. Omitted fields take their defaults. */
export interface ContentSearch {
  /** Several roots are joined by commas. */
  root?: string;
  type?: string;
  query?: string;
  orderby?: string;
  offset?: number | string;
  pagesize?: number | string;
  hydrate?: boolean;
}

/** The part of a `WebSocket` that epics use. */
export type Socket = Pick<WebSocket, 'addEventListener' | 'close' | 'send'>;

export interface Biometrics {
  isAvailable(): Observable<unknown>;
  hasKey(key: string): Observable<unknown>;
  saveKey(key: string, password: string): Observable<unknown>;
  /** Shows the biometric prompt and emits the stored string. */
  verifyKey(key: string, message: string): Observable<string>;
  deleteKey(key: string): Observable<unknown>;
  /** Emits only if other fingerprints or faces have been enrolled since the key was stored. */
  didFingerprintDatabaseChange(): Observable<unknown>;
}

export interface AuthSuccessOptions {
  enableBiometrics?: boolean;
  fromPasswordReset?: boolean;
  password?: string;
  isOwnId?: boolean;
}

/** The dependencies that every epic receives. They are its only way to the servers and to the phone. */
export interface EpicDependencies {
  getJson: SendRequest;
  postJson: SendRequest;
  putJson: SendRequest;
  deleteJson: SendRequest;
  getJsonAem: SendRequest;
  postJsonAem: SendRequest;
  getContentJson: SendRequest;
  getContentText(path: string, options?: RequestOptions): Observable<string>;
  getContentURL(key: string, path: string): Observable<ContentFile>;
  /** Like `getContentURL`, but the URL is null if the file is missing. It never fails. */
  getVerifiedContentURL(key: string, path: string): Observable<ContentFile<string | null>>;
  /** The path of a search on the content server. */
  anchorSearch(search?: ContentSearch): string;
  openSocket(address: string): Socket;

  scheduleLocalNotification(notification: LocalNotification): void;
  cancelLocalNotification(id: number): void;
  cancelAllLocalNotifications(): void;
  clearLocalNotification(id: number): void;
  clearAllLocalNotifications(): void;
  getScheduledNotifications(): Observable<readonly LocalNotification[]>;
  /** Emits what the phone holds after the changes. */
  applyNotificationChanges(
    updates: readonly LocalNotification[],
    additions: readonly LocalNotification[],
    cancellations: readonly number[],
  ): Observable<readonly LocalNotification[]>;
  updateBadge(count?: number): void;
  biometrics: Biometrics;
  getTwentyFourHourSetting(): Observable<boolean>;

  /** Returns a notification id that is higher than that of any scheduled notification. */
  generateNumericalId(): number;
  generateUUID(): string;
  getIntl(state: RootState): Formatter;
  logEvent(name: string, parameters?: Readonly<Record<string, unknown>>): void;
  logError(error: unknown): void;
  /** Turns the server's user record into the actions that every kind of sign-in emits. */
  authSuccessProcessor(
    action: AppAction,
    state: RootState,
    dependencies: EpicDependencies,
    options?: AuthSuccessOptions,
  ): (user: UserRecord) => AppAction[];
}
