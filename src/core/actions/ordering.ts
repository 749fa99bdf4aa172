import { createAction } from '@reduxjs/toolkit';
import type { ServiceOrder } from '~/state/types/account';
import type {
  Amenity,
  Basket,
  MenuItem,
  OrderDetails,
  OrderingState,
  OrderToggle,
  VenueOrder,
} from '~/state/types/ordering';
import type { RequestFailure } from '../api/types';
import { defineAction } from './define';
import { ACTION_TYPES } from './types';

/** Loads the venues with their menus, and after them the toggles. */
export const fetchOrderingStatus = createAction<{ force?: boolean } | undefined>(
  'venues/fetchOrderingStatus',
);
/** With `keepsToggles`, what was switched on stays on until the toggles have answered again. */
export const fetchOrderingVenueSuccess = createAction(
  'venues/fetchOrderingVenueSuccess',
  (payload: OrderingState['venues'], keepsToggles = false) => ({ payload, meta: { keepsToggles } }),
);
/** Loads the toggles, which switch venues, items and add-ons on and off. */
export const fetchOpenStatus = createAction('venues/fetchOpenStatus');
export const fetchOpenStatusSuccess = createAction<readonly OrderToggle[]>('venues/fetchOpenStatusSuccess');

export interface EntryAddress {
  venueId: string;
  itemId: string;
}

export const resetGuestOrder = createAction<string>('guestOrder/resetGuestOrder');
export const setCart = createAction<{ venueId: string; basket: Basket }>('guestOrder/setCart');
export const setInitialGuestOrder = createAction<{ venueId: string; item: MenuItem }>(
  'guestOrder/setInitialGuestOrder',
);
export const resetInitialGuestOrderQuantity = createAction<EntryAddress>(
  'guestOrder/resetInitialGuestOrderQuantity',
);
/** 1 and -1 step the quantity; 0 empties the entry. */
export const addRemoveItem = createAction<{
  venueId: string;
  item: Pick<MenuItem, 'id'>;
  quantity: 1 | -1 | 0;
}>('guestOrder/addRemoveItem');
/** The positions count in the entry's full lists, hidden categories and add-ons included. */
export const addRemoveAddon = createAction<EntryAddress & { categoryIndex: number; addOnIndex: number }>(
  'guestOrder/addRemoveAddon',
);
export const updateNotes = createAction<EntryAddress & { value?: string }>('guestOrder/updateNotes');
export const addRemoveToOrder = createAction<EntryAddress>('guestOrder/addRemoveToOrder');

/** Loads the amenities: deliveries, pick-ups and services. */
export const getAmenitiesList = defineAction(ACTION_TYPES.GET_AMENITIES_LIST);
export const updateAmenitiesDelivery = createAction<readonly Amenity[]>('amenities/updateAmenitiesDelivery');
export const updateAmenitiesPickup = createAction<readonly Amenity[]>('amenities/updateAmenitiesPickup');
export const updateAmenitiesServiceRequest = createAction<readonly Amenity[]>(
  'amenities/updateAmenitiesServiceRequest',
);

/** Which of the three kinds an order holds. */
export interface AmenityKinds {
  deliveryBool: boolean;
  pickupBool: boolean;
  serviceRequestBool: boolean;
}
/** `amenities` is the guest's note; `successUrl` opens once the order is placed. */
export const requestAmenities = defineAction(
  ACTION_TYPES.REQUEST_AMENITIES,
  (amenities: string, successUrl: '/inRoomOrdering/confirmation', amenityBools: AmenityKinds) => ({
    payload: { amenities, successUrl, amenityBools },
  }),
);

export const createVenueOrder = defineAction(
  ACTION_TYPES.VENUE_CREATE_ORDER,
  (
    venue: { deptId: string; deptName?: string },
    order: OrderDetails,
    successUrl: `/content/${string}/venues/${string}/order/confirmation`,
  ) => ({ payload: { order, venue, successUrl } }),
);
export const venueCreateOrderSuccess = defineAction(
  ACTION_TYPES.VENUE_CREATE_ORDER_SUCCESS,
  (response: unknown) => ({ payload: { response } }),
);

export const saveError = createAction<{ _error: RequestFailure }>('orderError/saveError');
export const clearError = createAction('orderError/clearError');

export const fetchGuestOrders = createAction('FETCH_ORDERS');
export const fetchOrdersSuccess = createAction<readonly VenueOrder[]>('fetchOrders/fetchOrdersSuccess');

export const getOrderStatus = createAction('ordering/getOrderStatus');
export const startOrderStatusPolling = defineAction(ACTION_TYPES.START_ORDER_STATUS_POLLING);
export const stopOrderStatusPolling = defineAction(ACTION_TYPES.STOP_ORDER_STATUS_POLLING);
export const updateOrderStatus = defineAction(
  ACTION_TYPES.UPDATE_ORDER_STATUS,
  (amenities?: readonly ServiceOrder[]) => ({ amenities }),
);
