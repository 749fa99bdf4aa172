/*
 * Keeps the guest's session: tokens, roles, details, party and contact data, together with flags
 * for refused tokens. Replies that carry a user record go through one merge, and the flags are set
 * and cleared by separate actions. An action may pass through several handlers in turn, so the
 * order in which they are added matters.
 */
import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import {
  editContactInfoSuccess,
  getContactInfoSuccess,
  myCruiseConnected,
  syncUserDataSuccess,
  updateUserData,
} from '~/core/actions/account';
import { applicationStart, updateNetworkState } from '~/core/actions/app';
import { getPartySuccess, getPrecruisePartySuccess, linkBookingSuccess } from '~/core/actions/bookings';
import { crewLoginSuccess } from '~/core/actions/crew';
import {
  clearToken,
  invalidAuthTokenDetectedAction,
  loginSuccess,
  logoutSuccess,
  refreshMyCruiseTokenSuccess,
  registeredGuestTokenRefreshClearRequired,
  registeredGuestTokenRefreshRequired,
  registeredGuestTokenRefreshSuccess,
  tokenVerifySuccess,
  type UserRecord,
} from '~/core/actions/session';
import { NETWORK_STATES } from '~/core/constants/states';
import type { UserDetails, UserSession } from '~/state/types/account';

/**
 * Logging out and clearing the token both return to exactly this state, which also removes
 * optional fields such as the tokens and the refresh flag.
 */
const initialState: UserSession = {
  details: {},
  invalidAuthTokenDetected: false,
  party: [],
  partyPrecruise: [],
  roles: [],
  contactInfo: { addressLine1: '', addressLine2: '', city: '', phoneNumber: '', state: '', zip: '' },
  myCruiseConnection: false,
};

/**
 * The details in a reply replace the stored ones as a whole, because merge spreads only the top
 * level. If { userName, corvelId } is stored and a reply's details hold only userName, corvelId is
 * gone; a reply without details changes neither.
 */
const withoutBookings = ({
  bookings: _bookings,
  ...details
}: NonNullable<UserRecord['details']>): UserDetails => details;

/** Fields that the reply omits keep their values. Bookings are stored in their own branch. */
const merge = (state: UserSession, { details, ...user }: UserRecord): UserSession => ({
  ...state,
  ...user,
  ...(details && { details: withoutBookings(details) }),
});

/**
 * Removes the key instead of setting it to false, so the flag is either true or absent.
 */
const withoutRefreshRequired = ({
  registeredGuestTokenRefreshRequired: _required,
  ...state
}: UserSession): UserSession => state;

/** A refusal does not outlast the session, a restart or the loss of the network: the next check decides. */
const endsRefusal = (action: unknown) =>
  loginSuccess.match(action) ||
  applicationStart.match(action) ||
  (updateNetworkState.match(action) && action.payload === NETWORK_STATES.OFFLINE);

/**
 * Redux Toolkit runs a matching case first and then each matching matcher in the order added,
 * passing the new state along. For tokenVerifySuccess the record is merged first and the refusal
 * flag is reset on the result.
 */
export const user = createReducer(initialState, builder =>
  builder
    .addCase(getPartySuccess, (state, { party }) => ({ ...state, party }))
    .addCase(getPrecruisePartySuccess, (state, { payload }) => ({ ...state, partyPrecruise: payload }))
    .addCase(invalidAuthTokenDetectedAction, (state, { isByDataSync }) => ({
      ...state,
      [isByDataSync ? 'isDataSyncRefused' : 'invalidAuthTokenDetected']: true,
    }))
    .addCase(linkBookingSuccess, (state, { response }) => ({ ...state, principal: response.principal }))
    .addCase(myCruiseConnected, (state, { connected }) => ({ ...state, myCruiseConnection: connected }))
    .addCase(registeredGuestTokenRefreshRequired, state => ({
      ...state,
      registeredGuestTokenRefreshRequired: true as const,
    }))
    .addCase(registeredGuestTokenRefreshSuccess, (state, { payload }) =>
      withoutRefreshRequired(merge(state, payload)),
    )
    .addCase(registeredGuestTokenRefreshClearRequired, withoutRefreshRequired)
    .addMatcher(isAnyOf(logoutSuccess, clearToken), () => initialState)
    .addMatcher(
      isAnyOf(
        loginSuccess,
        crewLoginSuccess,
        tokenVerifySuccess,
        refreshMyCruiseTokenSuccess,
        updateUserData,
      ),
      (state, { user }) => merge(state, user),
    )
    .addMatcher(tokenVerifySuccess.match, state => {
      // Runs after the merge above, so the reset applies even if the record itself carried this
      // field.
      state.invalidAuthTokenDetected = false;
    })
    .addMatcher(isAnyOf(syncUserDataSuccess, updateUserData), state => {
      // Only the flag for the data sync goes here. A refused token stays marked until a
      // verification succeeds or one of the events below occurs.
      delete state.isDataSyncRefused;
    })
    .addMatcher(endsRefusal, state => {
      // Clears both kinds of refusal but leaves registeredGuestTokenRefreshRequired alone. That
      // one goes with a renewal, a passed check or the end of the session.
      state.invalidAuthTokenDetected = false;
      delete state.isDataSyncRefused;
    })
    .addMatcher(isAnyOf(editContactInfoSuccess, getContactInfoSuccess), (state, { contactInfo }) => ({
      ...state,
      contactInfo: { ...contactInfo.userInformation, emailAddress: contactInfo.emailAddress },
    })),
);
