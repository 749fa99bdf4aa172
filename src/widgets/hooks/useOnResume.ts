import { useEffect, useEffectEvent } from 'react';

/** Calls back when the guest returns to the app, because timers and sockets stop while it is in the background. */
export const useOnResume = (callback: () => void): void => {
  const resumed = useEffectEvent(callback);

  useEffect(() => {
    const listener = () => resumed();
    document.addEventListener('resume', listener);
    return () => document.removeEventListener('resume', listener);
  }, []);
};
