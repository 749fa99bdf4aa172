import type { RootState } from '~/state/types/root';

type Tree = Readonly<Record<string, unknown>>;

const isRecord = (value: unknown): value is Tree =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Stored values win, and what the storage lacks keeps its initial value. Lists are replaced whole. A record
 * or a list gives way only to its like, whatever an earlier version has stored there.
 */
const merge = (current: unknown, stored: unknown): unknown => {
  if (Array.isArray(current)) return Array.isArray(stored) ? stored : current;
  if (!isRecord(current)) return stored;
  if (!isRecord(stored)) return current;
  const merged = Object.entries(stored).map(([key, value]) => [
    key,
    Object.hasOwn(current, key) ? merge(current[key], value) : value,
  ]);
  return { ...current, ...Object.fromEntries(merged) };
};

/** Slices that the reducers changed on the arrival of the stored tree win over it. */
export const mergeStoredState = (stored: Tree, before: RootState, reduced: RootState): RootState => {
  const merged = Object.entries(stored)
    .filter(([slice]) => slice !== '_persist')
    .map(([slice, value]) => {
      const [was, is] = [before, reduced].map(state => state[slice as keyof RootState]);
      return [slice, was === is ? merge(is, value) : is];
    });
  return { ...reduced, ...Object.fromEntries(merged) };
};
