import { messages } from '~/messages/messages';

/** What the provider reports, as a form shows it: in the provider's own words if it has any. */
export const passkeyError = (reported: unknown) => {
  const words = typeof reported === 'string' ? reported : (reported as { message?: unknown } | null)?.message;
  const error = typeof words === 'string' && words ? words : messages.unknownError;
  return { skipProcessError: true, error };
};
