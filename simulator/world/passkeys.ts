/**
 * The proof that the simulated passkey provider gives the servers for a guest who has used a passkey. The phone and
 * the servers both import this file. A real provider would sign the proof.
 */
export const vouchFor = (email: string): string => `passkey of ${email.trim().toLowerCase()}`;
