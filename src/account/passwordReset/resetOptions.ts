/**
 * The ways to reset a password. The form holds the initial choice as a number and later ones as strings, so
 * compare them as numbers.
 */
export const RESET_OPTIONS = { EMAIL: 0, SECURITY_QUESTIONS: 1, RESET_CODE: 2 } as const;
