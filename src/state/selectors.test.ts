/*
 * Loads the modules of this folder and treats their exported functions as selectors unless a
 * pattern excludes them. A new selector is thus covered without being listed, while a new helper
 * that takes something other than the state needs an entry among the exclusions.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { fullVoyage } from './fullVoyage';
import { stateWith } from './testing';
import type { RootState } from './types/root';

type Read = (state: RootState) => unknown;

/** The exports of this folder that are not selectors, because their argument is not the state. */
const NOT_SELECTORS = [
  /^(createSelector|convert|find|group|isFeatureOn|isWaitingFor|match|routeParam$|routeStateAt|with)/,
  /^(augmentDiningReservation|availableDiningTimes|datedDays|getInitials|getSeatCount|slotKey)$/,
  /^(isRestaurantBookable|restaurantOrderLink)$/,
  /^(inSortOrder|placeInSchedule|PreCruiseAvailableDiningTimes|prettify|scheduleItemRoute|shipDays|startOf)$/,
];

const files = import.meta.glob<Record<string, unknown>>(
  ['./**/*.ts', '!./types/**', '!./**/*.test.ts', '!./testing.ts', '!./fullVoyage.ts'],
  { eager: true },
);
const selectors = Object.values(files)
  .flatMap(file => Object.entries(file))
  .filter(
    (entry): entry is [string, Read] =>
      typeof entry[1] === 'function' && !NOT_SELECTORS.some(pattern => pattern.test(entry[0])),
  );

beforeEach(() => void vi.stubGlobal('navigator', { userAgent: 'iPhone' }));

const noBranch = stateWith({});
/**
 * Here the branches exist but hold nothing, which catches a selector that guards the branch and
 * not the fields inside it.
 */
const emptySlices = stateWith({
  account: {},
  app: {},
  chat: {},
  crew: {},
  cruise: {},
  device: {},
  fleet: {},
  ship: {},
});

test('every selector has a name of its own', () => {
  const names = selectors.map(([name]) => name);
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
});

test.each(selectors)(
  '%s tolerates missing branches and returns the same value while nothing changes',
  (_, select) => {
    for (const state of [noBranch, emptySlices, fullVoyage]) {
      // The copy has a new root but the same branches, so a selector that builds a fresh object or
      // array on each call fails. NaN passes, because toBe compares with Object.is.
      const value = select({ ...state });
      expect(select({ ...state })).toBe(value);
    }
  },
);
