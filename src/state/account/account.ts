import { NO_ITEMS } from '../empty';
import type { AccountState } from '../types/account';
import type { RootState } from '../types/root';

export const account = (state: RootState): Partial<AccountState> | undefined => state.account;

/** The user record: that of the signed-in guest, or the initial one. */
export const user = (state: RootState) => account(state)?.user;
export const userInfoDetails = (state: RootState) => user(state)?.details;
export const userContactInfo = (state: RootState) => user(state)?.contactInfo;
export const userInfoParty = (state: RootState) => user(state)?.party ?? NO_ITEMS;
export const userInfoPartyPrecruise = (state: RootState) => user(state)?.partyPrecruise ?? NO_ITEMS;
export const userInfoRoles = (state: RootState) => user(state)?.roles ?? NO_ITEMS;
export const userInfoPrincipal = (state: RootState) => user(state)?.principal;
/** The principal for a request's path or body: an empty string while the guest has none. */
export const principalOf = (state: RootState) => userInfoPrincipal(state) ?? '';
export const userInfoGlacenId = (state: RootState) => user(state)?.glacenId;
export const userInfoToken = (state: RootState) => user(state)?.token;
/** The ticketed dining system knows guests by their principal. */
export const userInfoXDiningId = userInfoPrincipal;

export const boardingPasses = (state: RootState) => account(state)?.boardingPass;
export const bookingVoyage = (state: RootState) => account(state)?.bookingVoyage;
export const currentOrders = (state: RootState) => account(state)?.ordering;
export const digitalKeycard = (state: RootState) => account(state)?.digitalKeycard;
export const hasConnectedToShip = (state: RootState) => account(state)?.hasConnectedToShip;
export const offerDetails = (state: RootState) => account(state)?.offers;
export const surveyURLs = (state: RootState) => account(state)?.surveys;
export const userCruiseItineraryInput = (state: RootState) => account(state)?.itinerary;
export const userInvoice = (state: RootState) => account(state)?.invoice;
export const userNotifications = (state: RootState) => account(state)?.notifications;
export const reminderDueTimes = (state: RootState) => account(state)?.reminderDueTimes;
export const userOlci = (state: RootState) => account(state)?.olci;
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
