import { CREW_ADMIN, CREW_GUEST_SERVICES, CREW_INTERNET, CREW_IT } from '~/core/constants/roles';
import { CrewRoute } from '~/frame/guards/CrewRoute';
import { ProtectedRoute } from '~/frame/guards/ProtectedRoute';
import { lazyScreen } from '~/frame/routes/lazyScreen';
import { RouteTable } from '~/frame/routes/RouteTable';
import type { Guard, RouteEntry } from '~/frame/routes/routeEntry';
import { CrewGuestPasswordResetScreen } from './CrewGuestPasswordResetScreen';
import { CrewLanding } from './CrewLanding';

const CrewBookShorexScreen = lazyScreen(() => import('./CrewBookShorexScreen'), 'CrewBookShorexScreen');
const CrewShorexList = lazyScreen(() => import('./CrewShorexList'), 'CrewShorexList');

const PASSWORD_RESET_ROLES = [CREW_ADMIN, CREW_INTERNET, CREW_GUEST_SERVICES, CREW_IT];

const PasswordResetRoute: Guard = props => <CrewRoute roles={PASSWORD_RESET_ROLES} {...props} />;

const ROUTES: readonly RouteEntry[] = [
  { path: '/crew/shorex/:departureID/book', guard: ProtectedRoute, screen: CrewBookShorexScreen },
  { path: '/crew/shorex', screen: CrewShorexList },
  { path: '/crew/password-reset', guard: PasswordResetRoute, screen: CrewGuestPasswordResetScreen },
  { path: '/crew', guard: ProtectedRoute, screen: CrewLanding },
];

export const CrewRoutes = () => <RouteTable routes={ROUTES} />;
