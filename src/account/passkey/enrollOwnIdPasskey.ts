import { logApp } from '~/core/log';
import { passkeyProvider } from '~/core/passkeyProvider';

/**
 * Creates a passkey for the next sign-in. Callers do not wait for it. The outcome is only logged, without the
 * provider's message.
 */
export const enrollOwnIdPasskey = async (email: string, token: string): Promise<void> => {
  try {
    const result = await passkeyProvider()?.enrollCredential?.(email, token);
    if (result?.data) logApp('Passkeys enrollment successful');
    else if (result?.error) logApp('OwnID enrollment failed');
    else logApp('Passkeys enrollment was canceled by the user');
  } catch {
    logApp('OwnID enrollment failed');
  }
};
