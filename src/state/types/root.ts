import type { RouterState } from 'redux-first-history';
import type { FormStateMap } from 'redux-form';
import type { Messages } from '~/messages/messages';
import type { AccountState } from './account';
import type { AppState } from './app';
import type { ChatState } from './chat';
import type { CrewState } from './crew';
import type { CruiseState } from './cruise';
import type { FleetState } from './fleet';

export interface DebugState {
  /** The types of the latest actions, oldest first. */
  actionLog: readonly string[];
  canToggleWidget: boolean;
  enableActionCount: number;
  errorLog: readonly unknown[];
  isWidgetEnabled: boolean;
}

export interface DeviceState {
  biometrics: { available: boolean; enabled: boolean };
  /** The start of the phone's day in UTC milliseconds. */
  dayStart: number | null;
  /** A developer's override: true for a phone, false for anything else. */
  deviceType: boolean | null;
  is24Hour: boolean;
}

export interface IntlState {
  locale?: string;
  messages?: Messages;
}

/** The ship's clock: its wall clock is `shipTimeMillis` (UTC) plus `shipTimeZoneOffset`. */
export interface ShipTime {
  shipDateTime?: string;
  shipTimeMillis?: number | null;
  shipTimeZoneOffset?: number | null;
  /** The phone's clock in minutes when `shipTimeMillis` last changed. */
  phoneMinute?: number;
  /** The `shipTimeMillis` of the last reply, and the phone's clock at that moment in minutes. */
  reply?: { shipTimeMillis: number; phoneMinute: number };
}

export interface ShipState {
  code: string | null;
  name: string | null;
  time: ShipTime;
}

export interface RootState {
  account: AccountState;
  app: AppState;
  chat: ChatState;
  crew: CrewState;
  cruise: CruiseState;
  debug: DebugState;
  device: DeviceState;
  fleet: FleetState;
  form: FormStateMap;
  intl: IntlState;
  ship: ShipState;
  router: RouterState;
  /** redux-persist's own state. */
  _persist?: { version: number; rehydrated: boolean };
}

export type Selector<Result> = (state: RootState) => Result;
