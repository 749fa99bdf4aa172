/**
 * What selectors return for a list or record that is missing: always the same value, so that nothing that
 * depends on it is computed or drawn again.
 */
export const NO_ITEMS: readonly never[] = Object.freeze([]);
export const NO_ENTRIES: Readonly<Record<string, never>> = Object.freeze({});
