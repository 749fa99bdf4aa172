import { useEffectEvent, useLayoutEffect } from 'react';

/**
 * Runs `load` once when the screen opens. It runs before the first paint, so that a screen with an empty store
 * shows its loading look from the start and never flashes its failed look.
 */
export const useOnOpen = (load: () => void): void => {
  const onOpen = useEffectEvent(load);
  useLayoutEffect(() => void onOpen(), []);
};
