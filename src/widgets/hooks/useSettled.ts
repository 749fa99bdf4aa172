import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { shipCode } from '~/state/ship';
import type { RootState } from '~/state/types/root';

type IsLoading = (state: RootState) => boolean;

/**
 * Returns `content`, but while it loads again what was on view before. That is undefined during the first load, and after
 * a change of ship. The identity of `content` must be steady. With `isOutdated`, what is on view is not kept.
 */
export const useSettled = <Content>(content: Content, isLoading: IsLoading, isOutdated = false) => {
  const store = useStore<RootState>();
  const isReloading = useSelector(isLoading);
  const ship = useSelector(shipCode);
  const [settled, setSettled] = useState<{ content: Content; ship: typeof ship }>();
  // A load that the screen starts as it opens is the first one, although the screen was rendered before it.
  const hasStartedToLoad = useEffectEvent(() => isLoading(store.getState()));
  useEffect(() => {
    if (isOutdated) setSettled(undefined);
    else if (!isReloading && !hasStartedToLoad()) setSettled({ content, ship });
  }, [content, ship, isReloading, isOutdated]);
  if (!isReloading) return content;
  return settled?.ship === ship ? settled?.content : undefined;
};

/**
 * Whether a screen is covered while it loads. What is on view stays there while the same thing loads again. `subject`
 * identifies what the screen shows, and is falsy while there is nothing to show.
 */
export const useIsCovered = (isLoading: IsLoading, subject: string | boolean | undefined) => {
  const settled = useSettled(subject, isLoading, !subject);
  return useSelector(isLoading) && (!subject || settled !== subject);
};
