/**
 * Selectors return these constants for a missing array or record. Their stable identity avoids recomputing and
 * re-rendering.
 */
export const NO_ITEMS: readonly never[] = Object.freeze([]);
export const NO_ENTRIES: Readonly<Record<string, never>> = Object.freeze({});
