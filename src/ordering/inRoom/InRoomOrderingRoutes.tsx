/*
 * Binds the confirmation and ordering paths to their screens and passes that list to the route
 * table; the list is built once, so renders share the same array.
 */
import { RouteTable } from '~/frame/routes/RouteTable';
import type { RouteEntry } from '~/frame/routes/routeEntry';
import { IN_ROOM_CONFIRMATION_PATH, IN_ROOM_PATH } from '../paths';
import { InRoomOrderingConfirmation } from './InRoomOrderingConfirmation';
import { InRoomOrderingScreen } from './InRoomOrderingScreen';

const ROUTES: readonly RouteEntry[] = [
  { path: IN_ROOM_CONFIRMATION_PATH, screen: InRoomOrderingConfirmation },
  { path: IN_ROOM_PATH, screen: InRoomOrderingScreen },
];

export const InRoomOrderingRoutes = () => <RouteTable routes={ROUTES} />;
