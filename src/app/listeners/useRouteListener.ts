import type { History, Location } from 'history';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { locationChanged } from '~/core/actions/app';
import { focusPageTitle } from '~/core/helpers/page';
import { devicePlatform, plugin } from '~/core/phone/device';
import type { CommonRouteState } from '~/core/routeStates';

/** A navigation that stays on the same page, such as opening a panel, sets `ignoreScrollToTop`. */
const keepsPlace = ({ state }: Location) => (state as CommonRouteState | null)?.ignoreScrollToTop === true;

const startAtTop = () => {
  if (devicePlatform() === 'iOS') plugin('screenReader')?.announceScreenChange();
  focusPageTitle();
  document.getElementById('scroll-container')?.scrollTo(0, 0);
};

/** Dispatches every navigation, and scrolls each new page to the top. */
export const useRouteListener = (history: History) => {
  const dispatch = useDispatch();

  useEffect(
    () =>
      history.listen(({ location }) => {
        dispatch(locationChanged(location));
        if (!keepsPlace(location)) startAtTop();
      }),
    [history, dispatch],
  );
};
