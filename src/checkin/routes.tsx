import { ProtectedRoute } from '~/frame/guards/ProtectedRoute';
import { NotBuiltScreen } from '~/frame/NotBuiltScreen';
import type { RouteEntry } from '~/frame/routes/routeEntry';

export const CHECKIN_ROUTES: readonly RouteEntry[] = [
  { path: '/checkin', on: { featureFlag: 'ONLINE_CHECKIN' }, guard: ProtectedRoute, screen: NotBuiltScreen },
  { path: '/healthQuestionnaire', screen: NotBuiltScreen },
];
