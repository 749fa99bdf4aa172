import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import { fetchOpenStatus, fetchOrderingStatus } from '~/core/actions/ordering';
import { isCheckingNetwork, isOnCloud, isOnShipNetwork, restaurantVenues } from '~/state/app';
import {
  areVenuesLoading,
  IN_ROOM_ORDERING,
  menuAvailableCalculator,
  venueById,
} from '~/state/ordering/ordering';
import type { RootState } from '~/state/types/root';

/** Every reply of the toggles adds the entry for the stateroom, and every reply of the venues removes it. */
const areTogglesMissing = (state: RootState) => {
  const venues = restaurantVenues(state) ?? {};
  return Object.keys(venues).length > 0 && !venues[IN_ROOM_ORDERING];
};

/** Whether a venue would serve now, but its toggle could not be loaded. Ashore no venue takes orders. */
export const isVenueStatusUnknown = (state: RootState, venueId: string) =>
  areTogglesMissing(state) &&
  !isOnCloud(state) &&
  !venueById(state, venueId)?.active &&
  menuAvailableCalculator(state)[venueId]?.isInMenuHours === true;

/**
 * Loads the venues, whose toggles follow. If those failed the last time, they are loaded alone, because the venues are
 * loaded at most every two minutes.
 */
export const refreshVenues =
  (payload?: { force?: boolean }): ThunkAction<void, RootState, unknown, UnknownAction> =>
  (dispatch, getState) => {
    dispatch(fetchOrderingStatus(payload));
    const state = getState();
    const mayBeAboard = isOnShipNetwork(state) || isCheckingNetwork(state);
    if (mayBeAboard && areTogglesMissing(state) && !areVenuesLoading(state)) dispatch(fetchOpenStatus());
  };
