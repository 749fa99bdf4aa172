import { useEffect, useEffectEvent, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { navigateBack, navigateReplace } from '~/core/actions/navigation';
import { previousLocation } from '~/state/router';

/** Goes back, or to `fallback` when a link has started the app on this screen and there is nothing to go back to. */
export const useStepBack = (fallback: string) => {
  const dispatch = useDispatch();
  const hasPreviousScreen = Boolean(useSelector(previousLocation));
  return () => dispatch(hasPreviousScreen ? navigateBack() : navigateReplace(fallback));
};

/**
 * For a screen that only opens something else: as soon as `target` is there, opens it and steps back. The screen
 * stays mounted until the history has moved, and must not step back a second time meanwhile.
 */
export const useStepBackOnce = (
  target: string | undefined,
  open: (target: string) => void,
  fallback: string,
) => {
  const stepBack = useStepBack(fallback);
  const hasLeft = useRef(false);
  const openAndLeave = useEffectEvent((found: string) => {
    open(found);
    stepBack();
  });

  useEffect(() => {
    if (target === undefined || hasLeft.current) return;
    hasLeft.current = true;
    openAndLeave(target);
  }, [target]);
};
