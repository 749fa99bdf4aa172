import { useEffectEvent, useLayoutEffect } from 'react';
import { useDispatch } from 'react-redux';
import { pullRefreshAddCallback, pullRefreshRemoveCallback } from '~/core/actions/app';

/** Runs `refresh` when the guest pulls the page down, for as long as the screen is open. */
export const usePullRefresh = (id: string, refresh: () => void): void => {
  const dispatch = useDispatch();
  const onPull = useEffectEvent(refresh);

  // A later cleanup would remove the handler that the next screen has registered by then.
  useLayoutEffect(() => {
    dispatch(pullRefreshAddCallback(id, () => onPull()));
    return () => void dispatch(pullRefreshRemoveCallback());
  }, [dispatch, id]);
};
