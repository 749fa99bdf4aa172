import { combineReducers } from '@reduxjs/toolkit';
import {
  boardingPass,
  bookingVoyage,
  cruiseBookings,
  hasLoadedBoardingPass,
  hasLoadedBookingVoyage,
  surveys,
} from '~/account/bookings/reducer';
import { futureCruiseCreditDeposit } from '~/account/credits/reducer';
import { ownid } from '~/account/passkey/reducer';
import { hasConnectedToShip } from '~/account/session/reducer';
import { invoice } from '~/account/statement/reducer';
import { user } from '~/account/user/reducer';
import { digitalKeycard } from '~/account/wallet/reducer';
import { olci } from '~/checkin/data/reducer';
import { securityPhotos } from '~/checkin/photo/reducer';
import { crewAppreciation } from '~/messaging/crewAppreciation/reducer';
import { notifications, reminderDueTimes } from '~/messaging/notifications/reducer';
import { serviceOrders } from '~/ordering/serviceOrders/reducer';
import { offers } from '~/purchase/offers/reducer';
import { userItinerary } from '~/voyage/itinerary/reducer';
import { hasLoadedSchedule, isScheduleOutdated, isShipSchedule, schedule } from '~/voyage/schedule/reducer';
import { tickets } from '~/voyage/tickets/reducer';

/** The `account` slice: everything that belongs to the signed-in guest. */
export const account = combineReducers({
  boardingPass,
  bookingVoyage,
  crewAppreciation,
  cruiseBookings,
  digitalKeycard,
  futureCruiseCreditDeposit,
  hasConnectedToShip,
  hasLoadedBoardingPass,
  hasLoadedBookingVoyage,
  hasLoadedSchedule,
  invoice,
  isScheduleOutdated,
  isShipSchedule,
  itinerary: userItinerary,
  notifications,
  olci,
  offers,
  ordering: serviceOrders,
  ownid,
  reminderDueTimes,
  schedule,
  securityPhotos,
  surveys,
  tickets,
  user,
});
