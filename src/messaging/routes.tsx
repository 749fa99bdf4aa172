import type { Contribution } from '~/core/actions/crewAppreciation';
import { ON_SHIP_STATES } from '~/core/constants/states';
import { ProtectedRoute } from '~/frame/guards/ProtectedRoute';
import { NotBuiltScreen } from '~/frame/NotBuiltScreen';
import type { RouteEntry } from '~/frame/routes/routeEntry';
import type { InboxMessage } from '~/state/types/inbox';

declare module '~/core/routeStates' {
  interface RouteStates {
    '/crewAppreciation': { fromModal: boolean };
    '/crewAppreciation/confirmation': Partial<Contribution> & { fromModal?: boolean };
    '/inbox/:messageId': InboxMessage;
  }
}

const CHAT_ROUTES: readonly RouteEntry[] = [
  { path: '/chat/info', guard: ProtectedRoute, screen: NotBuiltScreen },
  { path: '/chat/contacts', guard: ProtectedRoute, screen: NotBuiltScreen },
  { path: '/chat/conversation/:conversationId', guard: ProtectedRoute, screen: NotBuiltScreen },
  { path: '/chat', screen: NotBuiltScreen },
];

const CREW_APPRECIATION_ROUTES: readonly RouteEntry[] = [
  { path: '/crewAppreciation/confirmation', screen: NotBuiltScreen },
  { path: '/crewAppreciation', screen: NotBuiltScreen },
];

const INBOX_ROUTES: readonly RouteEntry[] = [
  { path: '/inbox/:messageId', screen: NotBuiltScreen },
  { path: '/inbox', screen: NotBuiltScreen },
];

export const MESSAGING_ROUTES: readonly RouteEntry[] = [
  { path: '/chat', on: { featureFlag: 'CHAT' }, routes: CHAT_ROUTES },
  {
    path: '/crewAppreciation',
    on: {
      condition: 'every',
      featureFlag: 'CREW_APPRECIATION',
      featureState: [...ON_SHIP_STATES, 'UNAUTHENTICATED'],
    },
    guard: ProtectedRoute,
    routes: CREW_APPRECIATION_ROUTES,
  },
  { path: '/inbox', on: { featureFlag: 'INBOX' }, routes: INBOX_ROUTES },
  { path: '/feedback', on: { featureFlag: 'FEEDBACK' }, screen: NotBuiltScreen },
];
