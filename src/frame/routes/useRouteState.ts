import { useSelector } from 'react-redux';
import type { RouteStates } from '~/core/routeStates';
import { routeStateAt } from '~/state/router';
import type { RootState } from '~/state/types/root';

/** The state that this screen was opened with. It is undefined after Back, Forward and a reload. */
export const useRouteState = <Pattern extends keyof RouteStates>(pattern: Pattern) =>
  useSelector((state: RootState) => routeStateAt(state, pattern));
