/** The `navigation` condition of menu entries that only phones show. */
export const MOBILE_ONLY = 'MOBILE_ONLY';
