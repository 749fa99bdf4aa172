import { useLayoutEffect } from 'react';
import { useDispatch } from 'react-redux';
import { fetchAnchorPage } from '~/core/actions/content';
import { usePullRefresh } from '~/widgets/hooks/usePullRefresh';

/**
 * Loads a page of the content server when its screen opens, and when the guest pulls the screen down. A screen has
 * one pull handler, so whatever else a pull refreshes goes into `onPull`.
 */
export const useFreshAnchorPage = (root: string, id: string, onPull?: () => void): void => {
  const dispatch = useDispatch();

  // Before the screen is painted, or it would say for a moment that there is no such page.
  useLayoutEffect(() => {
    dispatch(fetchAnchorPage(root, id));
  }, [dispatch, root, id]);

  usePullRefresh('onRefresh', () => {
    dispatch(fetchAnchorPage(root, id));
    onPull?.();
  });
};
