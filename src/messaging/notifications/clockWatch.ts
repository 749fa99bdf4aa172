import { BehaviorSubject, first } from 'rxjs';
import { doneWaitingFor, startWaitingFor } from '~/core/actions/app';
import { updateShipTime } from '~/core/actions/ship';
import { WAITING_KEYS } from '~/core/constants/waiting';
import type { AppAction } from '~/core/epics/types';
import { timeSinceMinute } from '~/core/helpers/dates';
import { shipTime, shipTimeObject } from '~/state/ship';
import type { RootState } from '~/state/types/root';

const { SHIPTIME_REFRESH } = WAITING_KEYS;

/**
 * Follows the ship's clock by its actions. The stored clock shows the time at which the app was closed, and
 * the waiting list loses the first request at APP_START.
 */
export const createClockWatch = () => {
  const isRequested$ = new BehaviorSubject(false);
  let hasAnswered = false;

  return {
    hasAnswered: () => hasAnswered,
    isRequested: () => isRequested$.value,
    settled$: isRequested$.pipe(first(isRequested => !isRequested)),

    /**
     * The ship's time, or null before the first answer. When the phone wakes the app in the background, the clock in
     * the state is behind until its next tick, so the minutes since its last change are added.
     */
    now(state: RootState): number | null {
      const time = shipTime(state);
      return hasAnswered && time !== null ? time + timeSinceMinute(shipTimeObject(state)?.phoneMinute) : null;
    },

    /** Returns true for the first answer since the start. */
    follow(action: AppAction): boolean {
      if (startWaitingFor.match(action) && action.name === SHIPTIME_REFRESH) isRequested$.next(true);
      if (doneWaitingFor.match(action) && action.name === SHIPTIME_REFRESH) isRequested$.next(false);
      if (hasAnswered || !updateShipTime.match(action)) return false;
      hasAnswered = true;
      return true;
    },
  };
};
