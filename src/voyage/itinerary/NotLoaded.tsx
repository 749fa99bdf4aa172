import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { getPrecruisePartyAction } from '~/core/actions/bookings';
import type { RootState } from '~/state/types/root';
import { appWaitingV2 } from '~/state/waiting';
import { LoadFailedNotice } from '~/widgets/info/LoadFailedNotice';
import { PlaceholderRows } from '~/widgets/overlays/PlaceholderRows';
import { useVoyageDayLoad, VOYAGE_DAY_LOADS } from './useVoyageDayLoad';

/** The booking's party is needed to show the purchases. Unlike the others, its request never covers a screen. */
const LOADS = [...VOYAGE_DAY_LOADS, getPrecruisePartyAction.type];

/**
 * Shown in place of missing data: `whileLoading` while a request runs or waits, and the "could not load" notice
 * otherwise.
 */
export const NotLoaded = ({ whileLoading = <PlaceholderRows count={3} /> }: { whileLoading?: ReactNode }) => {
  const isLoading = useSelector((state: RootState) => appWaitingV2(state, LOADS));
  const load = useVoyageDayLoad();
  return isLoading ? whileLoading : <LoadFailedNotice onRetry={load} />;
};
