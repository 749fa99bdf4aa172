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

/** One action, none, or lists of them nested to any depth. */
export type ActionList = AppAction | false | null | undefined | readonly ActionList[];

export type AppEpic = Epic<AppAction, AppAction, RootState, EpicDependencies>;

/** Sends a request; the stream holds the reply, or fails with a `RequestFailure`. */
export type SendRequest = <Reply = unknown>(path: string, options?: RequestOptions) => Observable<Reply>;

/** A file of the content server, with the key under which the caller asked for it. */
export interface ContentFile<Url = string> {
  key: string;
  fileUrl: Url;
}

/** What to look for on the content server; what is left out takes the usual value. */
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
  /** Asks the guest to identify themselves and gives the stored text. */
  verifyKey(key: string, message: string): Observable<string>;
  deleteKey(key: string): Observable<unknown>;
  /** Gives a value only when other fingers or faces were enrolled since the key was stored. */
  didFingerprintDatabaseChange(): Observable<unknown>;
}

export interface AuthSuccessOptions {
  enableBiometrics?: boolean;
  fromPasswordReset?: boolean;
  password?: string;
  isOwnId?: boolean;
}

/** What every epic is given: its only way to the servers and to the phone. */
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
  /** Like `getContentURL`, but without an address when the file is missing. Never fails. */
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
  /** Brings the reminders on the phone in line with the guest's schedule. */
  updateScheduledNotifications(
    state: RootState,
    formatter: Formatter,
  ): Observable<readonly LocalNotification[]>;
  updateBadge(count?: number): void;
  biometrics: Biometrics;
  getTwentyFourHourSetting(): Observable<boolean>;

  /** An id for a notification, above those of all that the phone holds. */
  generateNumericalId(): number;
  generateUUID(): string;
  getIntl(state: RootState): Formatter;
  logEvent(name: string, parameters?: Readonly<Record<string, unknown>>): void;
  logError(error: unknown): void;
  /** What every kind of sign-in emits for the user record that the server answered. */
  authSuccessProcessor(
    action: AppAction,
    state: RootState,
    dependencies: EpicDependencies,
    options?: AuthSuccessOptions,
  ): (user: UserRecord) => AppAction[];
}
