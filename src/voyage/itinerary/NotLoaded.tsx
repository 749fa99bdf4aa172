import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '~/state/types/root';
import { appWaitingV2 } from '~/state/waiting';
import { LoadFailedNotice } from '~/widgets/info/LoadFailedNotice';
import { PlaceholderRows } from '~/widgets/overlays/PlaceholderRows';
import { useVoyageDayLoad, VOYAGE_DAY_LOADS } from './useVoyageDayLoad';

interface NotLoadedProps {
  whileLoading?: ReactNode;
  /** Is called after "Try Again" has sent the requests. The button disappears while they run. */
  onRetry?(): void;
}

/**
 * Shown in place of missing data: `whileLoading` while a request runs or waits, and the "could not load" notice
 * otherwise.
 */
export const NotLoaded = ({ whileLoading = <PlaceholderRows count={3} />, onRetry }: NotLoadedProps) => {
  const isLoading = useSelector((state: RootState) => appWaitingV2(state, VOYAGE_DAY_LOADS));
  const load = useVoyageDayLoad();
  const retry = () => {
    load();
    onRetry?.();
  };
  return isLoading ? whileLoading : <LoadFailedNotice onRetry={retry} />;
};
