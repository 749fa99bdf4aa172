/*
 * Chains two selectors: datedDays shapes the account's input, and shipDays then works on that
 * result.
 */
import { userCruiseItineraryInput } from './account';
import { createSelector } from './createSelector';
import { datedDays, shipDays } from './itineraryDays';

export const userCruiseItinerary = createSelector([userCruiseItineraryInput], datedDays);
export const userCruiseItineraryShipOnly = createSelector([userCruiseItinerary], shipDays);
