import { useLayoutEffect } from 'react';
import { useDispatch } from 'react-redux';
import { pullRefreshAddCallback, pullRefreshRemoveCallback } from '~/core/actions/app';
import { fetchAnchorPage } from '~/core/actions/content';

/** Loads a page of the content server when its screen opens, and when the guest pulls the screen down. */
export const useFreshAnchorPage = (root: string, id: string): void => {
  const dispatch = useDispatch();

  // Before the screen is painted, or it would say for a moment that there is no such page.
  useLayoutEffect(() => {
    const load = () => dispatch(fetchAnchorPage(root, id));
    load();
    dispatch(pullRefreshAddCallback('onRefresh', load));
    return () => {
      dispatch(pullRefreshRemoveCallback());
    };
  }, [dispatch, root, id]);
};
