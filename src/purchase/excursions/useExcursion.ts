import { useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getShorexByDepartureId } from '~/core/actions/shorex';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { useScreenRoute } from '~/frame/routes/useScreenRoute';
import { cruiseGetExcursion } from '~/state/purchase/shorexTours';
import type { RootState } from '~/state/types/root';
import { appWaitingV2 } from '~/state/waiting';

const isLookingUp = (state: RootState) =>
  Boolean(appWaitingV2(state, [WAITING_KEYS.SHOREX_BY_DEPARTURE_ID, WAITING_KEYS.SHOREX_REFRESH]));

/** The tour of the route's departure. One that is not stored, as after a link or a sign-out, is looked up. */
export function useExcursion() {
  const dispatch = useDispatch();
  const route = useScreenRoute();
  const departureID = route.params?.departureID ?? '';
  const excursion = useSelector((state: RootState) => cruiseGetExcursion(state, route));
  const isLoading = useSelector(isLookingUp);
  const isMissing = excursion === undefined;

  // This runs before the first paint, or the screen would flash its failed look.
  useLayoutEffect(() => {
    if (isMissing) dispatch(getShorexByDepartureId(departureID));
  }, [dispatch, departureID, isMissing]);

  return { excursion, isLoading, retry: () => dispatch(getShorexByDepartureId(departureID, true)) };
}
