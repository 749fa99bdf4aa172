import { WAITING_KEYS } from '~/core/constants/waiting';
import { app } from './app';
import type { RootState } from './types/root';

/** The names of the requests that are in flight. */
export const appWaiting = (state: RootState) => app(state)?.waiting;

/** Whether one of the named requests is in flight. */
export const isOneInFlight = (state: RootState, names: readonly string[]) =>
  appWaiting(state)?.some(name => names.includes(name)) ?? false;

/**
 * Whether one of the named requests is in flight, or waits for a check of the network. A screen states no failure
 * meanwhile. Whatever covers what the screen already shows goes by `isOneInFlight`.
 */
export const appWaitingV2 = (state: RootState, names: readonly string[] = []) =>
  isOneInFlight(state, names) || Boolean(app(state)?.waitingForCheck?.some(name => names.includes(name)));

/** Whether a screen is covered meanwhile. One that has something to show stays readable during a check. */
export const isCoveredWhileWaiting = (state: RootState, names: readonly string[], hasContent: boolean) =>
  hasContent ? isOneInFlight(state, names) : appWaitingV2(state, names);

export const isWaitingFor = (name: string) => (state: RootState) => appWaitingV2(state, [name]);

export const appWaitingRegistration = isWaitingFor(WAITING_KEYS.REGISTER_USER);
export const appWaitingResetPassword = isWaitingFor(WAITING_KEYS.RESET_PASSWORD);
export const loginPending = isWaitingFor(WAITING_KEYS.LOGIN);
