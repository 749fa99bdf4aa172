import { useState } from 'react';
import { useStepBackOnce } from '~/widgets/hooks/useStepBackOnce';

/**
 * Returns the value that the screen opened with, and goes back when there was none. Later changes are ignored,
 * so a basket that is emptied or a route state that is dropped on the way out causes no second navigation.
 */
export const useRequiredAtOpening = <Value>(value: Value | undefined, fallbackPath: string) => {
  const [atOpening] = useState(value);
  useStepBackOnce(atOpening === undefined ? fallbackPath : undefined, () => {}, fallbackPath);
  return atOpening;
};
