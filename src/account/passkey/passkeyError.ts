import { messages } from '~/messages/messages';

/** Turns the provider's error into a form error, with the provider's message if there is one. */
export const passkeyError = (reported: unknown) => {
  const words = typeof reported === 'string' ? reported : (reported as { message?: unknown } | null)?.message;
  const error = typeof words === 'string' && words ? words : messages.unknownError;
  return { skipProcessError: true, error };
};
