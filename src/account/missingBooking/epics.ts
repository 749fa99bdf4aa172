import { isAnyOf } from '@reduxjs/toolkit';
import { filter, interval, map, switchMap } from 'rxjs';
import { checkForFidelioData } from '~/core/actions/account';
import { applicationResume, applicationStart } from '~/core/actions/app';
import { getParty, linkBookingFailure, linkBookingSuccess } from '~/core/actions/bookings';
import { loginSuccess, type UserRecord } from '~/core/actions/session';
import { jsonBody } from '~/core/api/requests';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import type { AppEpic } from '~/core/epics/types';
import { recordsOf } from '~/core/helpers/records';
import { userInfoDetails, userInfoPrincipal, userInfoToken } from '~/state/account';
import { isOnCloud } from '~/state/app';
import { nextUpcomingBooking } from '~/state/bookings';
import { userIsSailing } from '~/state/featureState';
import { userIsAuthenticated } from '~/state/session';
import type { PartyMember } from '~/state/types/party';
import type { RootState } from '~/state/types/root';
import { REGISTRATION_PATH } from '../servicePaths';

const LINK_PATH = `${REGISTRATION_PATH}/mycruise/linkBooking`;

const linkRequest = (guest: Partial<PartyMember>, state: RootState) =>
  jsonBody('mobile', {
    authenticationToken: userInfoToken(state),
    birthDate: guest.birthDate,
    bookingNumber: guest.bookingNumber,
    countryCode: guest.countryCode,
    email: guest.email,
    firstName: guest.firstName,
    lastName: guest.lastName,
    postalCode: guest.postalCode,
  });

/**
 * The reply replaces the guest's bookings, so one without them counts as a failure. With a new principal the
 * guest is looked up in the party of that principal, which therefore has to be loaded.
 */
const linkSuccessActions = (user: UserRecord, state: RootState) => {
  if (!user.details?.bookings) throw new TypeError('The server has sent no bookings');
  return [
    linkBookingSuccess({ ...user, details: { ...user.details, bookings: recordsOf(user.details.bookings) } }),
    user.principal !== userInfoPrincipal(state) && getParty(),
  ];
};

const LINK_DETAILS = ['firstName', 'lastName', 'userName', 'birthDate', 'countryCode', 'postalCode'] as const;

const canLinkNextBooking = (state: RootState) =>
  isOnCloud(state) &&
  userIsAuthenticated(state) &&
  !userIsSailing(state) &&
  LINK_DETAILS.every(field => userInfoDetails(state)?.[field]) &&
  nextUpcomingBooking(state) !== null;

/** Links the next booking before the cruise, which gives the guest the principal that the ship's features need. */
export const checkForFidelioDataEpic = createRequestEpic({
  name: 'checkForFidelioDataEpic',
  triggeringActions: [applicationStart, applicationResume, checkForFidelioData, loginSuccess],
  type: 'postJson',
  apiPath: LINK_PATH,
  apiOptions: (_action, state) => {
    const details = userInfoDetails(state);
    const bookingNumber = nextUpcomingBooking(state)?.bookingNumber;
    return linkRequest({ ...details, bookingNumber, email: details?.userName }, state);
  },
  options: {
    filter: (_action, state) => canLinkNextBooking(state),
    throttle: { time: TIME_CONSTANTS.THIRTY_MINUTES_MS },
  },
  successActionCreator: linkSuccessActions,
  failureActionCreator: error => linkBookingFailure(error),
  waitingIdentifier: checkForFidelioData.type,
});

export const checkForFidelioDataIntervalEpic: AppEpic = action$ =>
  action$.pipe(
    filter(isAnyOf(applicationStart, applicationResume)),
    switchMap(() => interval(TIME_CONSTANTS.ONE_HOUR_MS)),
    map(() => checkForFidelioData()),
  );
