import type { AppEpic } from '~/core/epics/types';
import {
  fetchBookingVoyage,
  getSurveyUrl,
  guestPartyEpic,
  noticeNextBooking,
  ssoLinkBooking,
} from './bookings/epics';
import { fetchFCC } from './credits/epics';
import {
  checkMyCruiseConnection,
  locationChangeFromProfile,
  verifyMyCruiseConnection,
} from './cruiseAccount/epics';
import { simpleLogin, validateKeyCard } from './keycard/epics';
import { messagePluginEpic, responsysPluginEpic } from './messagingPlugins/epics';
import {
  checkForFidelioDataEpic,
  checkForFidelioDataIntervalEpic,
  connectMissingBooking,
  findMissingBooking,
} from './missingBooking/epics';
import { postLoginEnrollment } from './passkey/epics';
import {
  choosePasswordResetOption,
  resetPassword,
  resetPasswordNavigation,
  sendSecurityAnswer,
  verifyEmail,
  verifyEmailEpic,
  verifyEmailJEXEpic,
} from './passwordReset/epics';
import {
  getContactInfo,
  readContactInfoToEdit,
  updateContactInfo,
  updateEmergencyContact,
} from './profile/epics';
import {
  getFidelioIdFromCard,
  getSecretQuestionsEpic,
  registerUser,
  registerUserMultiAuth,
} from './registration/epics';
import { registrationFormEpic } from './registration/formLifetime';
import { crewCookiesEpic } from './session/crewCookies';
import { loginEpic, ownIdLoginEpic } from './session/epics';
import { logoutEpic } from './session/logout';
import { getPastUserStatement, getUserStatement, pastStatementUnavailable } from './statement/epics';
import { tokenEpic } from './token/epics';
import { refreshMyCruiseToken, refreshRegisteredGuestToken } from './tokenRenewal/epics';
import { syncUserDataAndVerifyToken } from './tokenRenewal/syncUserDataAndVerifyToken';
import { getDigitalKeycard, getShorexTickets, rereadShorexTickets } from './wallet/epics';

/** The order matters: epics that handle the same action emit their actions in this order. */
export const signInAndAccountEpics: readonly AppEpic[] = [
  loginEpic,
  ownIdLoginEpic,
  messagePluginEpic,
  responsysPluginEpic,
  logoutEpic,
  crewCookiesEpic,
  tokenEpic,
  guestPartyEpic,
  validateKeyCard,
  simpleLogin,
  postLoginEnrollment,
  choosePasswordResetOption,
  sendSecurityAnswer,
  resetPassword,
  resetPasswordNavigation,
  locationChangeFromProfile,
  checkMyCruiseConnection,
  verifyMyCruiseConnection,
  refreshMyCruiseToken,
  refreshRegisteredGuestToken,
  syncUserDataAndVerifyToken,
  registerUser,
  getFidelioIdFromCard,
  getSecretQuestionsEpic,
  registerUserMultiAuth,
  verifyEmail,
  verifyEmailJEXEpic,
  verifyEmailEpic,
  registrationFormEpic,
  getContactInfo,
  readContactInfoToEdit,
  updateContactInfo,
  updateEmergencyContact,
  fetchFCC,
  getUserStatement,
  getPastUserStatement,
  pastStatementUnavailable,
  noticeNextBooking,
  fetchBookingVoyage,
  ssoLinkBooking,
  getSurveyUrl,
  findMissingBooking,
  connectMissingBooking,
  checkForFidelioDataEpic,
  checkForFidelioDataIntervalEpic,
  getDigitalKeycard,
  getShorexTickets,
  rereadShorexTickets,
];
