import { useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { navigatePush, navigateReplace } from '~/core/actions/navigation';
import type { CommonRouteState } from '~/core/routeStates';
import { shownLocation } from '~/state/router';

type Change = URLSearchParams | ((current: URLSearchParams) => URLSearchParams);

interface Options {
  /** The navigation state of the new entry in the history. */
  state?: CommonRouteState;
  /** Replaces the current history entry instead of adding one. */
  replace?: boolean;
}

/** Returns the current route's query, and a setter that changes it without leaving the screen. */
export const useSearchParams = (): [URLSearchParams, (next: Change, options?: Options) => void] => {
  const dispatch = useDispatch();
  const { pathname = '/', search = '' } = useSelector(shownLocation) ?? {};
  const searchParams = useMemo(() => new URLSearchParams(search), [search]);

  const setSearchParams = (next: Change, { state, replace }: Options = {}) => {
    const parameters = typeof next === 'function' ? next(new URLSearchParams(search)) : next;
    const navigate = replace ? navigateReplace : navigatePush;
    dispatch(navigate({ pathname: `${pathname}?${parameters}`, state }));
  };
  return [searchParams, setSearchParams];
};
