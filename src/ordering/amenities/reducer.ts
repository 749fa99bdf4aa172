/*
 * Keeps the latest payload of each amenity update under its own key, service, pickup or delivery,
 * so that a reply for one list leaves the other two as they were.
 */
import { createReducer } from '@reduxjs/toolkit';
import {
  updateAmenitiesDelivery,
  updateAmenitiesPickup,
  updateAmenitiesServiceRequest,
} from '~/core/actions/ordering';
import type { OrderingState } from '~/state/types/ordering';

export const amenities = createReducer<OrderingState['amenities']>({}, builder =>
  builder
    .addCase(updateAmenitiesServiceRequest, (state, { payload }) => ({ ...state, service: payload }))
    .addCase(updateAmenitiesPickup, (state, { payload }) => ({ ...state, pickup: payload }))
    .addCase(updateAmenitiesDelivery, (state, { payload }) => ({ ...state, delivery: payload })),
);
