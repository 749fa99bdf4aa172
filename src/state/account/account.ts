import { parseIsoUtc } from '~/core/helpers/dates';
import { createSelector, STEADY_RESULT } from '../createSelector';
import { NO_ITEMS } from '../empty';
import { shipDate } from '../ship';
import type { AccountState } from '../types/account';
import type { RootState } from '../types/root';
import { endedBookings, isEndedBooking } from './bookings';

export const account = (state: RootState): Partial<AccountState> | undefined => state.account;

/**
 * Leaves out what belongs to a booking that has ended, since a guest stays signed in from one voyage to the next.
 * Items without a booking number stay.
 */
const withoutEndedBookings = <Item extends { bookingNumber?: string }>(
  read: (state: RootState) => readonly Item[] | undefined,
) =>
  createSelector(
    [read, endedBookings],
    (items, ended): readonly Item[] =>
      items?.filter(item => !ended.some(({ bookingNumber }) => bookingNumber === item.bookingNumber)) ??
      NO_ITEMS,
    STEADY_RESULT,
  );

/** The user record: that of the signed-in guest, or the initial one. */
export const user = (state: RootState) => account(state)?.user;
export const userInfoDetails = (state: RootState) => user(state)?.details;
export const userContactInfo = (state: RootState) => user(state)?.contactInfo;
export const userInfoParty = (state: RootState) => user(state)?.party ?? NO_ITEMS;
export const userInfoPartyPrecruise = withoutEndedBookings(state => user(state)?.partyPrecruise);
/** The ship's party, unless its voyage is over: on the next one, staterooms and ids are others. */
export const currentVoyageParty = createSelector(
  [withoutEndedBookings(userInfoParty), shipDate],
  (party, today) =>
    party.filter(
      ({ estimatedDisembarkationDate = '' }) => !(today && parseIsoUtc(estimatedDisembarkationDate) < today),
    ),
  STEADY_RESULT,
);
export const userInfoRoles = (state: RootState) => user(state)?.roles ?? NO_ITEMS;
export const userInfoPrincipal = (state: RootState) => user(state)?.principal;
/** The principal for a request's path or body: an empty string while the guest has none. */
export const principalOf = (state: RootState) => userInfoPrincipal(state) ?? '';
export const userInfoGlacenId = (state: RootState) => user(state)?.glacenId;
export const userInfoToken = (state: RootState) => user(state)?.token;
/** The ticketed dining system knows guests by their principal. */
export const userInfoXDiningId = userInfoPrincipal;

export const boardingPasses = withoutEndedBookings(state => account(state)?.boardingPass);
export const bookingVoyage = withoutEndedBookings(state => account(state)?.bookingVoyage);
export const currentOrders = (state: RootState) => account(state)?.ordering;
/** The stored keycard, until its last day is over. */
export const digitalKeycard = createSelector(
  [(state: RootState) => account(state)?.digitalKeycard, shipDate],
  (keycard, today) => (today && parseIsoUtc(keycard?.disembarkDate ?? '') < today ? null : keycard),
);
export const hasConnectedToShip = (state: RootState) => account(state)?.hasConnectedToShip;
export const offerDetails = (state: RootState) => account(state)?.offers;
export const surveyURLs = (state: RootState) => account(state)?.surveys;
/** The guest's stored itinerary, until its last day is over. On a cruise-tour that day is ashore. */
export const userCruiseItineraryInput = createSelector(
  [(state: RootState) => account(state)?.itinerary, shipDate],
  (days, today) => (today && days?.every(({ date }) => parseIsoUtc(date) < today) ? NO_ITEMS : days),
);
export const userInvoice = (state: RootState) => account(state)?.invoice;
export const userNotifications = (state: RootState) => account(state)?.notifications;
export const reminderDueTimes = (state: RootState) => account(state)?.reminderDueTimes;
/** The stored check-in document, unless its booking has ended. */
export const userOlci = (state: RootState) => {
  const olci = account(state)?.olci;
  return isEndedBooking(state, olci?.checkin?.bookingNumber) ? undefined : olci;
};
export const userTickets = (state: RootState) => account(state)?.tickets;

export const securityPhotos = (state: RootState) => account(state)?.securityPhotos;
export const photosData = (state: RootState) => securityPhotos(state)?.photos;
export const photosError = (state: RootState) => securityPhotos(state)?.error;

export const ownIdSelector = (state: RootState) => account(state)?.ownid;
export const postLoginEnrollmentSelector = (state: RootState) => ownIdSelector(state)?.postLoginEnrollment;
export const promptedEnrollmentSelector = (state: RootState) =>
  ownIdSelector(state)?.promptEnrollment?.promptedEnrollment;
export const loggedInWithOwnIdSelector = (state: RootState) =>
  ownIdSelector(state)?.promptEnrollment?.ownIdLogInSuccess;

export const crewAppreciationSelector = (state: RootState) => account(state)?.crewAppreciation;
export const crewAppreciationError = (state: RootState) => crewAppreciationSelector(state)?.error;
