import { useEffectEvent, useLayoutEffect } from 'react';
import { useDispatch } from 'react-redux';
import { pullRefreshAddCallback, pullRefreshRemoveCallback } from '~/core/actions/app';
import { fetchAnchorPage } from '~/core/actions/content';

/**
 * Loads a page of the content server when its screen opens, and when the guest pulls the screen down. A screen has
 * one pull handler, so whatever else a pull refreshes goes into `onPull`.
 */
export const useFreshAnchorPage = (root: string, id: string, onPull?: () => void): void => {
  const dispatch = useDispatch();
  const refreshMore = useEffectEvent(() => onPull?.());

  // Before the screen is painted, or it would say for a moment that there is no such page.
  useLayoutEffect(() => {
    const load = () => dispatch(fetchAnchorPage(root, id));
    load();
    const refresh = () => {
      load();
      refreshMore();
    };
    dispatch(pullRefreshAddCallback('onRefresh', refresh));
    return () => {
      dispatch(pullRefreshRemoveCallback());
    };
  }, [dispatch, root, id]);
};
