import { useMemo } from 'react';
import { useParams } from 'wouter';
import type { ScreenRoute } from '~/state/router';

/** A malformed "%" in an external link is kept as it is. */
const decode = (segment: string | undefined) => {
  try {
    return segment && decodeURIComponent(segment);
  } catch {
    return segment;
  }
};

/** Returns the screen's route parameters, also for selectors: `useSelector(state => booked(state, route))`. */
export const useScreenRoute = (): ScreenRoute => {
  const params = useParams();
  return useMemo(
    () => ({
      params: Object.fromEntries(Object.entries(params).map(([name, segment]) => [name, decode(segment)])),
    }),
    [params],
  );
};
