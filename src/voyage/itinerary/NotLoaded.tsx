import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '~/state/types/root';
import { appWaitingV2 } from '~/state/waiting';
import { LoadFailedNotice } from '~/widgets/info/LoadFailedNotice';
import { useVoyageDayLoad, VOYAGE_DAY_LOADS } from './useVoyageDayLoad';

/** Stands in place of what the store lacks: the "could not load" notice, once no request is running for it. */
export const NotLoaded = ({ whileLoading }: { whileLoading?: ReactNode }) => {
  const isLoading = useSelector((state: RootState) => appWaitingV2(state, VOYAGE_DAY_LOADS));
  const load = useVoyageDayLoad();
  return isLoading ? whileLoading : <LoadFailedNotice onRetry={load} />;
};
