import { useMemo } from 'react';
import { useParams } from 'wouter';
import type { ScreenRoute } from '~/state/router';

/** An odd "%" in a link from outside stands for itself. */
const decode = (segment: string | undefined) => {
  try {
    return segment && decodeURIComponent(segment);
  } catch {
    return segment;
  }
};

/** What the screen was opened with, for itself and for selectors: `useSelector(state => booked(state, route))`. */
export const useScreenRoute = (): ScreenRoute => {
  const params = useParams();
  return useMemo(
    () => ({
      params: Object.fromEntries(Object.entries(params).map(([name, segment]) => [name, decode(segment)])),
    }),
    [params],
  );
};
