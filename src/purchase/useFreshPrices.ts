import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '~/state/types/root';
import { appWaitingV2 } from '~/state/waiting';
import { useOnOpen } from '~/widgets/hooks/useOnOpen';
import { useOnResume } from '~/widgets/hooks/useOnResume';

/** After this, a guest on a slow network books with the prices on the screen. */
const LONGEST_WAIT_MS = 3000;

/**
 * Calls `read` when a booking form opens and when the guest returns to the app, because a form that was left open shows
 * old prices, and today's are charged. `waitingNames` are what the read is called on the waiting list. The result says
 * whether the form's button has to wait for the answer. Everything else stays usable meanwhile.
 */
export function useFreshPrices(read: (hasReturned: boolean) => void, ...waitingNames: readonly string[]) {
  const [visit, setVisit] = useState(1);
  const [overdueVisit, setOverdueVisit] = useState(0);
  const isReading = useSelector((state: RootState) => appWaitingV2(state, waitingNames));

  useOnOpen(() => read(false));
  useOnResume(() => {
    read(true);
    setVisit(visit + 1);
  });
  useEffect(() => {
    const timer = setTimeout(setOverdueVisit, LONGEST_WAIT_MS, visit);
    return () => clearTimeout(timer);
  }, [visit]);

  return isReading && visit !== overdueVisit;
}
