import { TIME_CONSTANTS } from '../constants/time';
import type { AppAction } from './types';

/** Fields by which an action has a say in whether its path is asked for again. */
interface RepeatHints {
  /** Ask whatever the age of the last reply. */
  force?: boolean;
  /** Ask when the last reply is older than this many milliseconds. */
  delay?: number;
  payload?: { force?: boolean } | null;
}

/** Remembers when each path last succeeded, so that one epic does not ask again for what it has just read. */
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
      // Guests set their phones back with the ship's clock: a reply from the future tells no age.
      return age >= 0 && age < (delay ?? usualAge);
    },
    remember(path: string) {
      if (usualAge > 0) succeededAt.set(path, Date.now());
    },
    forget: () => succeededAt.clear(),
  };
};
