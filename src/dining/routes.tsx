/*
 * Maps the dining paths to screens behind dynamic imports, so that a screen's module is not a
 * static dependency of the route table.
 */
import { lazyScreen } from '~/frame/routes/lazyScreen';
import type { RouteEntry } from '~/frame/routes/routeEntry';
import { loadPurchaseConfirmation } from '~/purchase/confirmation/loadPurchaseConfirmation';
import type { DiningConfirmation } from '~/state/types/dining';

/**
 * This merges into the interface of the other module, so the confirm path is typed with
 * `DiningConfirmation` without that module importing anything from here.
 */
declare module '~/core/routeStates' {
  interface RouteStates {
    '/dining/:restaurantKey/confirm': DiningConfirmation;
  }
}

const DiningRoutes = lazyScreen(() => import('./DiningRoutes'), 'DiningRoutes', loadPurchaseConfirmation);
const LoungeRoutes = lazyScreen(() => import('./lounges/LoungeRoutes'), 'LoungeRoutes');
const VenueHoursScreen = lazyScreen(() => import('./hours/VenueHoursScreen'), 'VenueHoursScreen');

export const DINING_ROUTES: readonly RouteEntry[] = [
  { path: '/content/:root/lounges', screen: LoungeRoutes },
  { path: ['/diningAndDrinks', '/dining'], screen: DiningRoutes },
  { path: '/hours', exact: true, screen: VenueHoursScreen },
];
