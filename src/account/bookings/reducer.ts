import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { updateUserData } from '~/core/actions/account';
import {
  fetchBookingVoyageActionFailure,
  fetchBookingVoyageActionSuccess,
  getBoardingPassFailure,
  getBoardingPassSuccess,
  getSurveyUrlSuccess,
  linkBookingSuccess,
  nextBookingChanged,
  updateMissingBookingResults,
} from '~/core/actions/bookings';
import { loginSuccess, type UserRecord } from '~/core/actions/session';
import { withoutKey } from '~/core/helpers/records';
import { getShipName } from '~/data/ships';
import type { AccountState } from '~/state/types/account';
import type { AppState } from '~/state/types/app';
import type { CruiseBooking } from '~/state/types/booking';

const bookingsOf = ({ details }: UserRecord): readonly CruiseBooking[] => details?.bookings ?? [];

export const cruiseBookings = createReducer<readonly CruiseBooking[]>([], builder =>
  builder
    .addCase(linkBookingSuccess, (_state, { response }) =>
      bookingsOf(response).map(booking => ({
        ...booking,
        shipName: booking.shipName || getShipName(booking.shipCode),
      })),
    )
    .addCase(loginSuccess, (_state, { user }) => bookingsOf(user))
    .addCase(updateUserData, (_state, { user }) => bookingsOf(user)),
);

/** The boarding passes of the guests who have completed check-in. Without a list there are none yet. */
export const boardingPass = createReducer<AccountState['boardingPass']>([], builder =>
  builder.addCase(getBoardingPassSuccess, (state, { boardingPass: passes }) =>
    passes ? passes.filter(({ checkinComplete }) => checkinComplete) : state,
  ),
);

/** Whether the last load of the passes has succeeded. It tells a booking without passes from a failed load. */
export const hasLoadedBoardingPass = createReducer(false, builder =>
  builder.addCase(getBoardingPassSuccess, () => true).addCase(getBoardingPassFailure, () => false),
);

/** Under another booking, the former party's photos and tours would go out under wrong ids. */
export const bookingVoyage = createReducer<AccountState['bookingVoyage']>([], builder =>
  builder
    .addCase(fetchBookingVoyageActionSuccess, (_state, { payload }) => payload)
    .addCase(nextBookingChanged, () => []),
);

/** Whether the last load of the party has succeeded, which distinguishes an empty party from a failed load. */
export const hasLoadedBookingVoyage = createReducer(false, builder =>
  builder
    .addCase(fetchBookingVoyageActionSuccess, () => true)
    .addMatcher(isAnyOf(fetchBookingVoyageActionFailure, nextBookingChanged), () => false),
);

export const surveys = createReducer<AccountState['surveys']>({}, builder =>
  builder.addCase(getSurveyUrlSuccess, (state, { surveyUrl, bookingId }) => {
    if (!bookingId) return state;
    return surveyUrl ? { ...state, [bookingId]: surveyUrl } : withoutKey(state, bookingId);
  }),
);

export const missingBookings = createReducer<AppState['missingBookings']>({ results: null }, builder =>
  builder.addCase(updateMissingBookingResults, (_state, { results, likelyUser }) => ({
    results,
    likelyUser,
  })),
);
