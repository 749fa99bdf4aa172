import { useEffect, useEffectEvent } from 'react';

/** Calls back every `delay` milliseconds while the component is shown. */
export const useInterval = (callback: () => void, delay: number): void => {
  const tick = useEffectEvent(callback);

  useEffect(() => {
    const timer = setInterval(() => tick(), delay);
    return () => clearInterval(timer);
  }, [delay]);
};
