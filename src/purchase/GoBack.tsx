import { useEffect, useEffectEvent } from 'react';
import { useStepBack } from '~/widgets/hooks/useStepBackOnce';

/** Leaves a screen that was opened without what it needs: back, or to `fallback` when the app started on it. */
export function GoBack({ fallback }: { fallback: string }) {
  const stepBack = useEffectEvent(useStepBack(fallback));
  useEffect(() => void stepBack(), []);
  return null;
}
