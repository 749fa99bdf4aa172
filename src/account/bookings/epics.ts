import { isAnyOf } from '@reduxjs/toolkit';
import { filter, map, pairwise, startWith } from 'rxjs';
import { updateUserData } from '~/core/actions/account';
import {
  applicationResume,
  applicationStart,
  updateFeatureState,
  updateNetworkState,
} from '~/core/actions/app';
import {
  fetchBookingVoyageAction,
  fetchBookingVoyageActionFailure,
  fetchBookingVoyageActionSuccess,
  getParty,
  getPartyFail,
  getPartySuccess,
  getSurveyUrlAction,
  getSurveyUrlSuccess,
  linkBookingSuccess,
  nextBookingChanged,
  ssoLinkBookingAction,
  ssoLinkBookingActionFailure,
  ssoLinkBookingActionSuccess,
} from '~/core/actions/bookings';
import { loginSuccess, logoutComplete, refreshToken } from '~/core/actions/session';
import { path } from '~/core/api/path';
import { asClient, JSON_CONTENT, jsonBody } from '~/core/api/requests';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import type { AppEpic } from '~/core/epics/types';
import { isWebAddress } from '~/core/helpers/links';
import { bookingVoyage, userInfoPrincipal } from '~/state/account/account';
import { nextUpcomingBooking, userCruiseBookingsUnsorted } from '~/state/account/bookings';
import { registeredGuestToken } from '~/state/account/session';
import { isOnCloud } from '~/state/app';
import type { CruiseBooking } from '~/state/types/booking';
import type { PartyMember } from '~/state/types/party';
import type { RootState } from '~/state/types/root';
import { checkedParty } from '../replies';
import { AUTHENTICATION_PATH } from '../servicePaths';

type Asker = ReturnType<typeof loginSuccess | typeof getParty>;

const askedFor = (action: Asker) => (getParty.match(action) ? action.principal : undefined);
const principalOf = (action: Asker, state: RootState) => askedFor(action) ?? userInfoPrincipal(state) ?? '';

/**
 * Loads the guest's party. An empty party means that the principal may have changed, so the token is
 * refreshed.
 */
export const guestPartyEpic = createRequestEpic({
  name: 'guestPartyEpic',
  triggeringActions: [loginSuccess, getParty],
  apiPath: (action, state) => path`/guest/v1.0.0/user/${principalOf(action, state)}/party`,
  apiOptions: asClient('ship'),
  options: {
    filter: (_action, state) => Boolean(userInfoPrincipal(state)),
    // The last of several triggers may carry the new principal, so it must not be dropped.
    throttle: { trailing: true },
  },
  successActionCreator: (reply: readonly PartyMember[], state, action) => {
    const party = checkedParty(reply);
    return party.length > 0
      ? getPartySuccess(party, askedFor(action))
      : refreshToken(principalOf(action, state));
  },
  failureActionCreator: error => getPartyFail(error),
  waitingIdentifier: WAITING_KEYS.GET_BOOKING_PARTY,
});

const VOYAGE_FIELDS = ['bookingNumber', 'voyageId', 'sailDate', 'disembarkationDate'] as const;

/** One server may leave out a field that another sends, or write its dates with dashes or a time. */
const isSameVoyage = (one: CruiseBooking | null, other: CruiseBooking | null) =>
  Boolean(one) === Boolean(other) &&
  VOYAGE_FIELDS.every(field => {
    const [value, otherValue] = [one, other].map(booking =>
      booking?.[field]?.toUpperCase().replace(/(?<=^[\d-]{8,10})T.*|-/g, ''),
    );
    return !value || !otherValue || value === otherValue;
  });

const hasBookings = (state: RootState) => Boolean(userCruiseBookingsUnsorted(state)?.length);

/** The app may have closed on a record without bookings. The stored party then tells which booking was the next. */
const lastKnownBooking = (state: RootState): CruiseBooking | null =>
  hasBookings(state) ? nextUpcomingBooking(state) : (bookingVoyage(state)[0] ?? null);

const isSessionChange = isAnyOf(loginSuccess, logoutComplete);

/**
 * Compares the next booking whenever the guest's bookings arrive, and not at midnight, when the whole ship would ask at
 * once. A sign-in loads everything anyway, but may come too soon after the former loads when it follows an update of
 * the app.
 */
export const noticeNextBooking: AppEpic = (action$, state$) =>
  action$.pipe(
    filter(isAnyOf(isSessionChange, linkBookingSuccess, updateUserData)),
    // A single record may lack all bookings. Aboard, nothing would load again what a change empties.
    filter(action => isSessionChange(action) || hasBookings(state$.value)),
    map(action => ({ booking: nextUpcomingBooking(state$.value), isSession: isSessionChange(action) })),
    startWith({ booking: lastKnownBooking(state$.value), isSession: true }),
    pairwise(),
    filter(([before, now]) => !now.isSession || Boolean(before.booking && now.booking)),
    filter(([before, now]) => !isSameVoyage(before.booking, now.booking)),
    map(() => nextBookingChanged()),
  );

export const fetchBookingVoyage = createRequestEpic({
  name: 'fetchBookingVoyage',
  triggeringActions: [
    applicationStart,
    applicationResume,
    loginSuccess,
    updateNetworkState,
    updateFeatureState,
    fetchBookingVoyageAction,
    nextBookingChanged,
  ],
  outdatedBy: [nextBookingChanged],
  apiPath: (_action, state) => {
    const { bookingNumber = '', voyageId = '' } = nextUpcomingBooking(state) ?? {};
    return path`/guest/v1.0.0/${bookingNumber}/${voyageId}/bookingVoyage`;
  },
  options: { filter: (_action, state) => isOnCloud(state) && nextUpcomingBooking(state) !== null },
  successActionCreator: (party: readonly PartyMember[]) =>
    fetchBookingVoyageActionSuccess(checkedParty(party)),
  failureActionCreator: () => fetchBookingVoyageActionFailure(),
  waitingIdentifier: fetchBookingVoyageAction.type,
});

export const ssoLinkBooking = createRequestEpic({
  name: 'ssoLinkBooking',
  triggeringActions: [ssoLinkBookingAction],
  type: 'postJson',
  apiPath: `${AUTHENTICATION_PATH}/ssoLinkBooking`,
  apiOptions: (_action, state) =>
    jsonBody('mobile', {
      booking: nextUpcomingBooking(state)?.bookingNumber,
      ssoToken: registeredGuestToken(state).token,
    }),
  successActionCreator: reply => ssoLinkBookingActionSuccess(reply),
  failureActionCreator: error => ssoLinkBookingActionFailure(error),
});

/** Several past cruises ask at once. A 404 means that the survey has closed, and removes the stored link. */
export const getSurveyUrl = createRequestEpic({
  name: 'getSurveyUrl',
  triggeringActions: [getSurveyUrlAction],
  key: ({ bookingId }) => bookingId,
  apiPath: ({ corvelId, voyageId, bookingId }) =>
    path`/guest/v1.0.0/survey/corvelId/${corvelId}/voyageId/${voyageId}/bookingNumber/${bookingId}`,
  apiOptions: asClient('mobile', { ...JSON_CONTENT, timeout: TIME_CONSTANTS.ONE_MINUTE_MS }),
  options: { filter: (_action, state) => isOnCloud(state) },
  emptyReply: {},
  successActionCreator: (reply: { url?: string } | null, _state, { bookingId }) =>
    getSurveyUrlSuccess(isWebAddress(reply?.url) ? reply?.url : undefined, bookingId),
});
