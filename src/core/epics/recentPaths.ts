import { TIME_CONSTANTS } from '../constants/time';
import type { AppAction } from './types';

/** The fields with which an action overrides the per-path throttle. */
interface RepeatHints {
  /** Sends the request however recent the last reply is. */
  force?: boolean;
  /** Sends the request if the last reply is older than this many milliseconds. */
  delay?: number;
  payload?: { force?: boolean } | null;
}

/** Remembers when each path last succeeded, so that an epic does not repeat a recent request. */
export const createRecentPaths = (throttleUrlTime: number | boolean = false) => {
  const succeededAt = new Map<string, number>();
  const usualAge = throttleUrlTime === true ? TIME_CONSTANTS.TWO_MINUTES_MS : Number(throttleUrlTime);
  return {
    isFresh(action: AppAction, readPath: () => string) {
      const { force, delay, payload } = action as RepeatHints;
      if (usualAge === 0 || force || payload?.force) return false;
      const last = succeededAt.get(readPath());
      if (last === undefined) return false;
      const age = Date.now() - last;
      // Guests set their phones back to the ship's time, so the age can be negative. Such a reply counts as
      // stale.
      return age >= 0 && age < (delay ?? usualAge);
    },
    remember(path: string) {
      if (usualAge > 0) succeededAt.set(path, Date.now());
    },
    forget: () => succeededAt.clear(),
  };
};
