/*
 * Ties the paths of the ordering area to their screens and to the feature flag that each depends
 * on: FOOD_DRINK for the venues, ORDERING for the rest. Screens are given as import functions, so
 * their code can be loaded when it is needed.
 */
import type { AmenityKinds } from '~/core/actions/ordering';
import { lazyScreen } from '~/frame/routes/lazyScreen';
import type { RouteEntry } from '~/frame/routes/routeEntry';
import type { OrderDetails, VenueOrder } from '~/state/types/ordering';

/**
 * Merges into the interface in core, which gives the state of the two confirmation pages a type
 * without core importing this area.
 */
declare module '~/core/routeStates' {
  interface RouteStates {
    '/content/:root/venues/:venueId/order/confirmation': { order: OrderDetails; response: VenueOrder | null };
    '/inRoomOrdering/confirmation': AmenityKinds;
  }
}

/**
 * The second argument repeats the name of the module's export and has to change with it.
 */
const AtYourServiceScreen = lazyScreen(
  () => import('./atYourService/AtYourServiceScreen'),
  'AtYourServiceScreen',
);
const YourOrdersScreen = lazyScreen(() => import('./orders/YourOrdersScreen'), 'YourOrdersScreen');
const InRoomOrderingRoutes = lazyScreen(
  () => import('./inRoom/InRoomOrderingRoutes'),
  'InRoomOrderingRoutes',
);
const VenueOrderingRoutes = lazyScreen(() => import('./VenueOrderingRoutes'), 'VenueOrderingRoutes');

export const ORDERING_ROUTES: readonly RouteEntry[] = [
  { path: '/content/:root/venues', on: { featureFlag: 'FOOD_DRINK' }, screen: VenueOrderingRoutes },
  { path: '/atYourService/viewOrders', on: { featureFlag: 'ORDERING' }, screen: YourOrdersScreen },
  { path: '/atYourService', on: { featureFlag: 'ORDERING' }, screen: AtYourServiceScreen },
  { path: '/inRoomOrdering', on: { featureFlag: 'ORDERING' }, screen: InRoomOrderingRoutes },
];
