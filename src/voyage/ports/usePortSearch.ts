import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { fetchPorts } from '~/core/actions/ports';
import { cruisePorts } from '~/state/voyage/itinerary';

/**
 * Searches for the ports of these days that the store does not hold. Each port is asked for once while the
 * component is mounted, so a failed search is not repeated at every render.
 */
export const usePortSearch = (days: readonly { portCode?: string }[]) => {
  const dispatch = useDispatch();
  const held = useSelector(cruisePorts);
  const asked = useRef(new Set<string>());

  useEffect(() => {
    for (const { portCode } of days) {
      if (!portCode || asked.current.has(portCode) || held?.some(({ id }) => id === portCode)) continue;
      asked.current.add(portCode);
      dispatch(fetchPorts(portCode));
    }
  }, [dispatch, days, held]);
};
