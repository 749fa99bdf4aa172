import { NotBuiltScreen } from '~/frame/NotBuiltScreen';
import { lazyScreen } from '~/frame/routes/lazyScreen';
import type { RouteEntry } from '~/frame/routes/routeEntry';

const InRoomOrderingScreen = lazyScreen(
  () => import('./inRoom/InRoomOrderingScreen'),
  'InRoomOrderingScreen',
);

export const ORDERING_ROUTES: readonly RouteEntry[] = [
  { path: '/atYourService/viewOrders', on: { featureFlag: 'ORDERING' }, screen: NotBuiltScreen },
  { path: '/atYourService', on: { featureFlag: 'ORDERING' }, screen: NotBuiltScreen },
  { path: '/inRoomOrdering', on: { featureFlag: 'ORDERING' }, screen: InRoomOrderingScreen },
];
