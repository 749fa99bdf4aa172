import { useEffect, useState } from 'react';
import { isValidEmail } from '~/core/helpers/validators';
import { isEmailRegistered } from './isEmailRegistered';

const PAUSE_MS = 500;

/** Whether the address has an account. The server is asked whenever the guest pauses typing. */
export const useIsRegistered = (email = ''): boolean => {
  const [registered, setRegistered] = useState<readonly string[]>([]);

  useEffect(() => {
    if (!isValidEmail(email)) return;
    const timer = setTimeout(async () => {
      if (await isEmailRegistered(email)) setRegistered(known => [...known, email]);
    }, PAUSE_MS);
    return () => clearTimeout(timer);
  }, [email]);

  return registered.includes(email);
};
