/**
 * The ways to a new password. The form holds the first choice as a number, and every later one as text: compare
 * them as numbers.
 */
export const RESET_OPTIONS = { EMAIL: 0, SECURITY_QUESTIONS: 1, RESET_CODE: 2 } as const;
