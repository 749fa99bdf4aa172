import { DateTime } from 'luxon';
import type { RootState, ShipTime } from './types/root';

type PartialTree<Branch> = Branch extends readonly (infer Item)[]
  ? readonly PartialTree<Item>[]
  : Branch extends DateTime | ((...args: never[]) => unknown)
    ? Branch
    : Branch extends object
      ? { readonly [Key in keyof Branch]?: PartialTree<Branch[Key]> }
      : Branch;

/**
 * A state for tests of selectors: only the branches that the test is about. All others are missing, as they
 * may be in a tree that an older version of the app has stored.
 */
export const stateWith = (branches: PartialTree<RootState>) => branches as RootState;

const TWO_HOURS = 2 * 3_600_000;

/** The ship's clock when the clocks on board show the given time; the ship sails two hours ahead of UTC. */
export const shipClockAt = (wallClock: string): ShipTime => ({
  shipTimeMillis: DateTime.fromISO(wallClock, { zone: 'utc' }).toMillis() - TWO_HOURS,
  shipTimeZoneOffset: TWO_HOURS,
});
