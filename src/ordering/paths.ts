import { useScreenRoute } from '~/frame/routes/useScreenRoute';

export const AT_YOUR_SERVICE_PATH = '/atYourService';
export const YOUR_ORDERS_PATH = '/atYourService/viewOrders';
export const IN_ROOM_PATH = '/inRoomOrdering';
export const IN_ROOM_CONFIRMATION_PATH = '/inRoomOrdering/confirmation';

/** The parameters of a venue's routes, and the paths of its menu and its items. */
export const useVenueRoute = () => {
  const { root = '', venueId = '', itemId = '' } = useScreenRoute().params ?? {};
  const menuPath = `/content/${encodeURIComponent(root)}/venues/${encodeURIComponent(venueId)}` as const;
  return { venueId, itemId, menuPath, itemPath: (id: string) => `${menuPath}/${encodeURIComponent(id)}` };
};
