import { isRecord } from '~/core/helpers/records';
import type { RootState } from '~/state/types/root';

/**
 * Stored values win over initial ones, and what the storage lacks keeps its initial value. Lists are replaced
 * whole. A record or a list gives way only to its like, whatever an earlier version has stored there.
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

/** Values that the reducers changed on the arrival of the stored tree win over it. */
export const mergeStoredState = (
  { _persist, ...stored }: Readonly<Record<string, unknown>>,
  before: RootState,
  reduced: RootState,
): RootState => merge(stored, before, reduced) as RootState;
