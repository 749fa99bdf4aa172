import { createSelector } from '@reduxjs/toolkit';
import { userCruiseItineraryInput } from './account';
import { datedDays, shipDays } from './itineraryDays';

export const userCruiseItinerary = createSelector([userCruiseItineraryInput], datedDays);
export const userCruiseItineraryShipOnly = createSelector([userCruiseItinerary], shipDays);
