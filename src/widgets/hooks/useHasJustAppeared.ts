import { useLayoutEffect, useState } from 'react';

/**
 * Whether a control appeared less than `durationMs` ago. The guest may still be tapping what was in its place, and would
 * press it unread. `isHidden` tells when something else is there; without it, the control appears with its component.
 */
export const useHasJustAppeared = (durationMs: number, isHidden?: boolean): boolean => {
  const [hasJustAppeared, setHasJustAppeared] = useState(isHidden === undefined);
  useLayoutEffect(() => {
    const timer = setTimeout(setHasJustAppeared, durationMs, false);
    return () => {
      clearTimeout(timer);
      if (isHidden) setHasJustAppeared(true);
    };
  }, [isHidden, durationMs]);
  return hasJustAppeared;
};
