import { useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { fetchDigitalKeycard } from '~/core/actions/account';
import { digitalKeycard } from '~/state/account/account';
import type { RootState } from '~/state/types/root';
import { isCoveredWhileWaiting } from '~/state/waiting';

/** The stored keycard, which is requested again once when the component mounts. */
export const useKeycard = () => {
  const dispatch = useDispatch();

  // This is a layout effect, because the screen would otherwise flash "no keycard" for one frame.
  useLayoutEffect(() => {
    dispatch(fetchDigitalKeycard());
  }, [dispatch]);

  const keycard = useSelector(digitalKeycard);
  const isLoading = useSelector((state: RootState) =>
    isCoveredWhileWaiting(state, [fetchDigitalKeycard.type], Boolean(keycard)),
  );
  return { keycard, isLoading };
};
