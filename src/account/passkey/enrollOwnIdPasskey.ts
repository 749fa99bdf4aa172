import { logApp } from '~/core/log';
import { passkeyProvider } from '~/core/passkeyProvider';

/**
 * Has the phone create a passkey for the next sign-in. Nobody waits for it, and only the log says how it went,
 * without the provider's own words.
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
