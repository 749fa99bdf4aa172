import { useEffectEvent, useLayoutEffect } from 'react';

/**
 * Runs `load` once when the screen opens. It runs before the first paint, so that a screen with an empty store
 * starts in its loading state and never flashes its failed state.
 */
export const useOnOpen = (load: () => void): void => {
  const onOpen = useEffectEvent(load);
  useLayoutEffect(() => void onOpen(), []);
};
