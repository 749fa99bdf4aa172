import { isRecord } from '~/core/helpers/records';
import type { RootState } from '~/state/types/root';

/**
 * Stored values win over initial ones, and missing keys keep their initial values. Arrays are replaced whole.
 * An object or an array is replaced only by a stored value of the same kind.
 */
const merge = (stored: unknown, before: unknown, current: unknown): unknown => {
  if (isRecord(current)) {
    if (!isRecord(stored)) return current;
    const was = isRecord(before) ? before : {};
    const merged = Object.entries(stored).map(([key, value]) => [
      key,
      Object.hasOwn(current, key) ? merge(value, was[key], current[key]) : value,
    ]);
    return { ...current, ...Object.fromEntries(merged) };
  }
  const isNewer = current !== before;
  return isNewer || (Array.isArray(current) && !Array.isArray(stored)) ? current : stored;
};

/** Merges the stored state in. Values that reducers changed on the rehydrate action win over stored ones. */
export const mergeStoredState = (
  { _persist, ...stored }: Readonly<Record<string, unknown>>,
  before: RootState,
  reduced: RootState,
): RootState => merge(stored, before, reduced) as RootState;
