import { createAction } from '@reduxjs/toolkit';
import type { ServiceOrder } from '~/state/types/account';
import type { Amenity } from '~/state/types/ordering';
import { defineAction } from './define';
import { ACTION_TYPES } from './types';

/** The amenities that the ship delivers, hands out, or offers as a service. */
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
  (amenities: string, successUrl: string, amenityBools: AmenityKinds) => ({
    payload: { amenities, successUrl, amenityBools },
  }),
);

export const createVenueOrder = defineAction(
  ACTION_TYPES.VENUE_CREATE_ORDER,
  (
    venue: { deptId: string; deptName?: string },
    order: Readonly<Record<string, unknown>>,
    successUrl: string,
  ) => ({ payload: { order, venue, successUrl } }),
);
export const venueCreateOrderSuccess = defineAction(
  ACTION_TYPES.VENUE_CREATE_ORDER_SUCCESS,
  (response: unknown) => ({ payload: { response } }),
);

export const getOrderStatus = createAction('ordering/getOrderStatus');
export const startOrderStatusPolling = defineAction(ACTION_TYPES.START_ORDER_STATUS_POLLING);
export const stopOrderStatusPolling = defineAction(ACTION_TYPES.STOP_ORDER_STATUS_POLLING);
export const updateOrderStatus = defineAction(
  ACTION_TYPES.UPDATE_ORDER_STATUS,
  (amenities?: readonly ServiceOrder[]) => ({ amenities }),
);
