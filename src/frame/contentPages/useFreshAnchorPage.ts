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

  // This is a layout effect, because the screen would otherwise flash its "could not load" text.
  useLayoutEffect(() => {
    dispatch(fetchAnchorPage(root, id));
  }, [dispatch, root, id]);

  usePullRefresh('onRefresh', () => {
    dispatch(fetchAnchorPage(root, id));
    onPull?.();
  });
};
