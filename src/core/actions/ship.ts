import { createAction } from '@reduxjs/toolkit';
import type { ItineraryDay } from '~/state/types/itinerary';
import type { ShipTime } from '~/state/types/root';
import { defineAction } from './define';
import { ACTION_TYPES } from './types';

/** The ship that the app serves, as the ship or a booking names it. */
export interface ShipIdentity {
  code?: string;
  name?: string;
}

export const refreshShip = defineAction(ACTION_TYPES.REFRESH_SHIP);
export const updateActiveShip = defineAction(ACTION_TYPES.UPDATE_ACTIVE_SHIP, (shipData: ShipIdentity) => ({
  shipData,
}));

export const refreshShipTime = defineAction(ACTION_TYPES.START_REFRESH_SHIP_TIME, (force?: boolean) => ({
  force,
}));
export const updateShipTime = createAction<ShipTime>('shipTime/updateShipTime');
/** Advances the clock by so many milliseconds. */
export const incrementShipTime = createAction<number>('shipTime/incrementShipTime');
export const stopUpdatingShipTime = defineAction(ACTION_TYPES.STOP_UPDATING_SHIP_TIME);

export const refreshCruiseItinerary = defineAction(ACTION_TYPES.REFRESH_CRUISE_ITINERARY);
export const updateCruiseItinerary = defineAction(
  ACTION_TYPES.UPDATE_CRUISE_ITINERARY,
  (itinerary: readonly ItineraryDay[]) => ({ itinerary }),
);
export const cruiseItineraryFailure = createAction('itinerary/cruiseItineraryFailure');
