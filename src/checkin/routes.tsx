/*
 * Registers the check-in and the health questionnaire as routes whose screens load on demand.
 */
import { ProtectedRoute } from '~/frame/guards/ProtectedRoute';
import { lazyScreen } from '~/frame/routes/lazyScreen';
import type { RouteEntry } from '~/frame/routes/routeEntry';
import type { DocumentCode } from './documents/codes';

declare module '~/core/routeStates' {
  // This merges into the interface of the core module, so the core need not import from check-in.
  // It affects type checking alone.
  interface RouteStates {
    /** The kind of travel document whose form is to show. */
    '/checkin/:guestIndex/travelDocumentMenu/selectedDocument': { form?: DocumentCode };
  }
}

const CheckinRoutes = lazyScreen(() => import('./shell/CheckinRoutes'), 'CheckinRoutes');
/**
 * The second argument has to match the name under which the module exports its screen.
 */
const HealthQuestionnaireScreen = lazyScreen(
  () => import('./questionnaire/HealthQuestionnaireScreen'),
  'HealthQuestionnaireScreen',
);

export const CHECKIN_ROUTES: readonly RouteEntry[] = [
  { path: '/checkin', on: { featureFlag: 'ONLINE_CHECKIN' }, guard: ProtectedRoute, screen: CheckinRoutes },
  { path: '/healthQuestionnaire', screen: HealthQuestionnaireScreen },
];
