/*
 * Finds a booking by number and birth date, links it to the account, and keeps the guest's next
 * booking linked in the background. A search stores the party and opens the connect page, where
 * the guest's choice triggers the link. The background link uses the same path, request body and
 * success handling, but takes its data from the account and runs on start, resume, login and an
 * hourly tick. Both links go through linkSuccessActions, so a change there affects the two of
 * them.
 */
import { isAnyOf } from '@reduxjs/toolkit';
import { filter, interval, map, switchMap } from 'rxjs';
import { checkForFidelioData } from '~/core/actions/account';
import { applicationResume, applicationStart } from '~/core/actions/app';
import {
  type BookingSearch,
  connectMissingBookingAction,
  findMissingBookingAction,
  getParty,
  linkBookingFailure,
  linkBookingSuccess,
  updateMissingBookingResults,
} from '~/core/actions/bookings';
import { destroyForm, formFailed } from '~/core/actions/forms';
import { navigatePush } from '~/core/actions/navigation';
import { loginSuccess, type UserRecord } from '~/core/actions/session';
import { path } from '~/core/api/path';
import { asClient, jsonBody } from '~/core/api/requests';
import { FORM_NAMES } from '~/core/constants/forms';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { createWriteEpic } from '~/core/epics/createWriteEpic';
import type { AppEpic } from '~/core/epics/types';
import { messages } from '~/messages/messages';
import { FLEET_CODE } from '~/settings';
import { userContactInfo, userInfoDetails, userInfoPrincipal, userInfoToken } from '~/state/account/account';
import { nextUpcomingBooking } from '~/state/account/bookings';
import { userIsAuthenticated } from '~/state/account/session';
import { isOnCloud, isOnShipNetwork } from '~/state/app';
import { userIsSailing } from '~/state/featureState';
import type { PartyMember } from '~/state/types/party';
import type { RootState } from '~/state/types/root';
import { resumeCardOfferOr } from '../cardOfferDetour';
import { checkedParty, checkedUser } from '../replies';
import { REGISTRATION_PATH } from '../servicePaths';

export const noBookingFound = (state: RootState) =>
  isOnShipNetwork(state) ? messages.noBookingFoundOnShip : messages.noBookingFoundOffShip;

/**
 * Nothing is padded here, so month and day must arrive with two digits: 1970, 03 and 05 give
 * 19700305. The same text goes into the path and is compared with the party's birth dates.
 */
const birthDateOf = ({ year, month, day }: BookingSearch) => `${year}${month}${day}`;

/** A server may write a birth date with or without separators, and a time may follow it. */
const isBornOn =
  (date: string) =>
  ({ birthDate = '' }: PartyMember) =>
    birthDate.replace(/\D/g, '').startsWith(date);

/** Tells twins apart. A booking may write the name in capitals. */
const isNamed =
  (name = '') =>
  ({ firstName = '' }: PartyMember) =>
    firstName.toLowerCase() === name.toLowerCase();

export const findMissingBooking = createRequestEpic({
  name: 'findMissingBooking',
  triggeringActions: [findMissingBookingAction],
  apiPath: search =>
    path`/guest/v1.0.0/companyCode/${FLEET_CODE}/booking/${search.bookingID.trim().toUpperCase()}/birthdate/${birthDateOf(search)}`,
  apiOptions: asClient('mobile'),
  // The form blocks a second tap. A time window would also drop the search that follows a failed link.
  options: { throttle: { time: 0 } },
  // The birth date narrows the party first and the account's first name then decides between those
  // who are left. If no name fits, the first guest born that day is taken, and if nobody was born
  // that day, the likely user stays undefined. An empty party still opens the connect page, which
  // explains the result.
  successActionCreator: (reply: readonly PartyMember[], state, search) => {
    const guests = checkedParty(reply);
    const bornThatDay = guests.filter(isBornOn(birthDateOf(search)));
    const likelyUser = bornThatDay.find(isNamed(userInfoDetails(state)?.firstName)) ?? bornThatDay[0];
    return [
      updateMissingBookingResults(guests, likelyUser?.userID),
      navigatePush('/account/bookings/missing/connect'),
    ];
  },
  failureActionCreator: (_error, state, { form }) => formFailed(form, noBookingFound(state)),
});

const LINK_PATH = `${REGISTRATION_PATH}/mycruise/linkBooking`;

/**
 * Picks the fields one by one, so other details in the object passed in are not sent. Fields
 * without a value drop out of the JSON.
 */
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
const linkSuccessActions = (reply: UserRecord, state: RootState) => {
  const user = checkedUser(reply);
  if (!user.details?.bookings) throw new TypeError('The server has sent no bookings');
  // The principal is compared before linkBookingSuccess has changed the state. Afterwards the two
  // would be equal and the party would not be loaded.
  return [linkBookingSuccess(user), user.principal !== userInfoPrincipal(state) && getParty()];
};

export const connectMissingBooking = createWriteEpic({
  name: 'connectMissingBooking',
  triggeringActions: [connectMissingBookingAction],
  type: 'postJson',
  apiPath: LINK_PATH,
  apiOptions: ({ user }, state) => {
    // The address on the booking comes last because it may be that of someone else, such as an
    // agent. Empty texts are passed over as well, since the choice is made with || and not ??.
    const email = userContactInfo(state)?.emailAddress || userInfoDetails(state)?.userName || user.email;
    return { ...linkRequest({ ...user, email }, state), timeout: TIME_CONSTANTS.ONE_MINUTE_MS };
  },
  // The search form keeps its values when it closes, so they have to be destroyed here once the
  // booking is linked.
  successActionCreator: (user: UserRecord, state) => [
    linkSuccessActions(user, state),
    resumeCardOfferOr('/account/bookings/', state),
    destroyForm(FORM_NAMES.MISSING_BOOKING),
  ],
  // The error goes to the search form, not the connect form, because that is the page the guest is
  // sent back to, with the typed values still in place.
  failureActionCreator: () => [
    navigatePush('/account/bookings/missing'),
    formFailed(FORM_NAMES.MISSING_BOOKING, messages.bookingError),
  ],
});

/**
 * An empty text counts as missing, so a guest with no postal code is not linked. The userName is
 * on the list because it is sent as the e-mail address.
 */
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
    // The half hour holds after a failure too, so an app that is resumed often does not repeat a
    // failing link each time. Four triggers share this window: a login shortly after the start
    // sends no second request if the start has sent one.
    filter: (_action, state) => canLinkNextBooking(state),
    throttle: { time: TIME_CONSTANTS.THIRTY_MINUTES_MS, keepsAfterFailure: true },
  },
  successActionCreator: linkSuccessActions,
  failureActionCreator: error => linkBookingFailure(error),
  waitingIdentifier: checkForFidelioData.type,
});

/**
 * The first tick comes after a full hour, as start and resume already trigger the link themselves.
 * Each resume replaces the running timer, so timers never pile up. A tick only dispatches
 * checkForFidelioData and is therefore subject to the same conditions and window as the other
 * triggers.
 */
export const checkForFidelioDataIntervalEpic: AppEpic = action$ =>
  action$.pipe(
    filter(isAnyOf(applicationStart, applicationResume)),
    switchMap(() => interval(TIME_CONSTANTS.ONE_HOUR_MS)),
    map(() => checkForFidelioData()),
  );
