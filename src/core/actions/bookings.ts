import { createAction } from '@reduxjs/toolkit';
import type { BoardingPass } from '~/state/types/booking';
import type { ItineraryDay } from '~/state/types/itinerary';
import type { PartyMember } from '~/state/types/party';
import type { FormName } from '../constants/forms';
import { defineAction, withError } from './define';
import type { UserRecord } from './session';
import { ACTION_TYPES } from './types';

/** What the guest enters to find a booking: its number and a birth date. */
export interface BookingSearch {
  bookingID: string;
  day: string;
  form: FormName;
  month: string;
  year: string;
}

export const findMissingBookingAction = defineAction(
  ACTION_TYPES.FIND_MISSING_BOOKING,
  ({ bookingID, day, form, month, year }: BookingSearch) => ({ bookingID, day, form, month, year }),
);
export const updateMissingBookingResults = defineAction(
  ACTION_TYPES.UPDATE_MISSING_BOOKING_RESULTS,
  (results: readonly PartyMember[], likelyUser?: string) => ({ results, likelyUser }),
);
export const connectMissingBookingAction = defineAction(
  ACTION_TYPES.CONNECT_MISSING_BOOKING,
  (user: PartyMember) => ({ user }),
);
export const linkBookingSuccess = defineAction(ACTION_TYPES.LINK_BOOKING_SUCCESS, (response: UserRecord) => ({
  response,
}));
export const linkBookingFailure = defineAction(ACTION_TYPES.LINK_BOOKING_FAILURE, withError);

export const getBoardingPassAction = defineAction(
  ACTION_TYPES.GET_BOARDING_PASS,
  (bookingID: string, countryCode?: string) => ({ bookingID, countryCode }),
);
export const getBoardingPassSuccess = defineAction(
  ACTION_TYPES.GET_BOARDING_PASS_SUCCESS,
  (boardingPass?: readonly BoardingPass[]) => ({ boardingPass }),
);
export const getBoardingPassFailure = defineAction(ACTION_TYPES.GET_BOARDING_PASS_FAILURE, withError);

export const getSurveyUrlAction = defineAction(
  ACTION_TYPES.GET_SURVEY_URL,
  (corvelId: string, voyageId: string, bookingId: string) => ({ corvelId, voyageId, bookingId }),
);
export const getSurveyUrlSuccess = defineAction(
  ACTION_TYPES.GET_SURVEY_URL_SUCCESS,
  (surveyUrl: string | null | undefined, bookingId: string) => ({ surveyUrl, bookingId }),
);

/** The party that travels on the current voyage with the signed-in guest, or with the one of that principal. */
export const getParty = defineAction('account/user/getParty', (principal?: string) => ({ principal }));
export const getPartySuccess = defineAction(
  ACTION_TYPES.GET_PARTY_SUCCESS,
  (party: readonly PartyMember[], principal?: string) => ({ party, principal }),
);
export const getPartyFail = defineAction(ACTION_TYPES.GET_PARTY_FAIL, withError);

/** The party of the next booking as the reservation system lists it, with each guest's ship. */
export const fetchBookingVoyageAction = createAction('fetchBookingVoyageAction');
export const fetchBookingVoyageActionSuccess = createAction<readonly PartyMember[]>(
  'bookingVoyage/fetchBookingVoyageActionSuccess',
);
export const fetchBookingVoyageActionFailure = createAction('bookingVoyage/fetchBookingVoyageActionFailure');

/** Another booking has become the next one, or its voyage has moved. All that belongs to it is out of date. */
export const nextBookingChanged = createAction('bookings/nextBookingChanged');

/** Links the next booking to the guest's single-sign-on account. */
export const ssoLinkBookingAction = createAction('user/ssoLinkBookingAction');
export const ssoLinkBookingActionSuccess = createAction<unknown>('user/ssoLinkBookingActionSuccess');
export const ssoLinkBookingActionFailure = createAction<unknown>('user/ssoLinkBookingActionFailure');

/** The party of the next booking. */
export const getPrecruisePartyAction = createAction<{ force?: boolean } | undefined>(
  'account/user/getPrecruiseParty',
);
export const getPrecruisePartySuccess = createAction<readonly PartyMember[]>(
  'account/user/getPrecruisePartySuccess',
);
export const getPrecruisePartyFailure = createAction<unknown>('account/user/getPrecruisePartyFailure');

/** The guest's itinerary, aboard and before sailing. */
export const getPreCruiseItineraryAction = defineAction(ACTION_TYPES.GET_PRE_CRUISE_ITINERARY);
export const getUserItinerarySuccess = defineAction(
  ACTION_TYPES.GET_USER_ITINERARY_SUCCESS,
  (itinerary: readonly ItineraryDay[]) => ({ itinerary }),
);
export const getUserItineraryFailure = defineAction(ACTION_TYPES.GET_USER_ITINERARY_FAILURE, withError);
