/**
 * What the stand-in passkey provider tells the servers about a guest who has shown a passkey. The phone and the
 * servers both read this file; a real provider would sign such a statement.
 */
export const vouchFor = (email: string): string => `passkey of ${email.trim().toLowerCase()}`;
