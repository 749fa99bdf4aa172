/*
 * Takes a card application to the issuer in two steps, and remembers the offer of a guest who is
 * first sent elsewhere. `startInstantCredit` sends the guest's details and turns the returned
 * session into an address of the app itself, which the screen opens in the phone's browser. There
 * `submitInstantCredit` exchanges the session for the data of the issuer's form, which is then
 * posted. Both requests end on `reset`, and their results reach the screens through the store. The
 * last epic only follows navigation, starts and wake-ups.
 */
import { isAnyOf } from '@reduxjs/toolkit';
import type { Location } from 'history';
import { filter, mergeMap, timeInterval } from 'rxjs';
import { isOnDetour } from '~/account/cardOfferDetour';
import { applicationResume, applicationStart, locationChanged } from '~/core/actions/app';
import {
  barclaysApplicationActions,
  barclaysRerouteActions,
  creditEncryptionSuccess,
  startInstantCredit,
  submitInstantCredit,
  submitInstantCreditForm,
} from '~/core/actions/cardOffer';
import { barclaysModalActions } from '~/core/actions/modals';
import { withScheme } from '~/core/api/networkOptions';
import { path } from '~/core/api/path';
import { JSON_CONTENT } from '~/core/api/requests';
import { CARD_OFFER_PATHS } from '~/core/constants/cardOffer';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { createWriteEpic } from '~/core/epics/createWriteEpic';
import type { AppEpic } from '~/core/epics/types';
import { formatDate } from '~/core/helpers/dates';
import { logEpic } from '~/core/log';
import { isInsideBridge } from '~/core/phone/device';
import type { RouteStates } from '~/core/routeStates';
import { settings } from '~/settings';
import { userContactInfo, userInfoDetails, userInfoGlacenId } from '~/state/account/account';
import { nextUpcomingBooking } from '~/state/account/bookings';
import { isOnShipNetwork } from '~/state/app';
import { settledFeatureState } from '~/state/featureState';
import { commonRouteState, shownLocation } from '~/state/router';
import type { CardOfferSession } from '~/state/types/app';
import type { RootState } from '~/state/types/root';
import { barclaysApplication, barclaysReroute } from '~/state/voyage/home';
import { isWaitingFor } from '~/state/waiting';
import { issuerAddress, issuerFields, postHiddenForm } from './issuerForm';

const { reset, setError, setRedirectStatus } = barclaysApplicationActions;

/**
 * `applicationBody` falls back to empty objects, so this check is what guarantees that a booking
 * and the guest's details are there when the application starts.
 */
export const canApplyForCard = (state: RootState) =>
  ['ON_SHIP_AUTH', 'OFF_SHIP_AUTH'].includes(settledFeatureState(state)) &&
  Boolean(nextUpcomingBooking(state) && userInfoDetails(state));

/** Contact details that were read moments ago are not read again, so stored ones end the wait too. */
const hasContactInfo = (state: RootState) =>
  !isWaitingFor('GET_CONTACT_INFO')(state) &&
  Boolean(barclaysApplication(state)?.fetchedContact || userContactInfo(state)?.emailAddress);

const applicationBody = (state: RootState, offerId: string) => {
  const { corvelId, firstName, lastName } = userInfoDetails(state) ?? {};
  const { shipName, itineraryEndDate, bookingNumber } = nextUpcomingBooking(state) ?? {};
  const contact = userContactInfo(state) ?? {};
  const { addressLine1, addressLine2, city, zip } = contact;
  // Only the last word of the ship's name is sent: "Silver Star" becomes "Star". Fields that are
  // undefined are left out of the JSON altogether.
  return {
    corvelId,
    shipName: shipName?.split(' ').at(-1),
    endDate: formatDate(itineraryEndDate, 'MM/dd/yyyy'),
    guestId: userInfoGlacenId(state),
    firstName,
    lastName,
    address: { addressLine1, addressLine2, city, state: contact.state, zip },
    email: contact.emailAddress,
    phoneNumber: contact.phoneNumber,
    bookingNumber,
    application: 'ONBOARD',
    sessionState: 'mobile',
    offerId,
  };
};

/**
 * Refuses an empty reply as well as one without a session, so that "undefined" cannot end up in
 * the address or in the form.
 */
const checkSession = (reply: CardOfferSession | null) => {
  if (!reply?.session) throw new TypeError('The server has sent no card session');
  return reply;
};

/** Hands the guest's details to the issuer. The app's own address then carries the session to the phone's browser. */
const startInstantCreditRedirect = createWriteEpic({
  name: 'startInstantCreditRedirect',
  triggeringActions: [startInstantCredit],
  cancellingActions: [reset],
  type: 'postJsonAem',
  apiPath: '/barclay/postin/onboard',
  apiOptions: ({ payload }, state) => ({
    ...JSON_CONTENT,
    body: JSON.stringify(applicationBody(state, payload)),
  }),
  options: {
    // A guest who cannot apply sends nothing at all, whereas one whose contact details are still
    // on their way is only held back.
    filter: (_action, state) => canApplyForCard(state),
    delayWhen: (_action, state) => hasContactInfo(state),
  },
  successActionCreator: (reply: CardOfferSession | null, state, { payload: offer }) => {
    // The address has to be reachable from the phone's browser, so it uses the server of the
    // network that the guest is on now.
    const host = withScheme(isOnShipNetwork(state) ? settings.SHIP_SERVER : settings.CLOUD_SERVER);
    // The names `session` and `offer` must match those that the return screen reads. Everything
    // after the "#" stays in the browser and is not part of its request to the server.
    const route = path`/#/barclays-card/redirect?session=${checkSession(reply).session}&offer=${offer}`;
    return [creditEncryptionSuccess(), setRedirectStatus(host + route)];
  },
  // Both are needed, because the screen shows its alert only when the flag and the error are set
  // together.
  failureActionCreator: () => [barclaysModalActions.setModalState(true), setError(true)],
});

const submitBarclayFormData = createRequestEpic({
  name: 'submitBarclayFormData',
  triggeringActions: [submitInstantCredit],
  cancellingActions: [reset],
  type: 'getJsonAem',
  apiPath: ({ payload }) => path`/barclay/postin/session?session=${payload.session}`,
  options: { filter: () => !isInsideBridge(), throttle: { time: 0 } },
  // Clears the error of an earlier attempt, so a retry shows the loading state again in place of
  // the notice.
  onStartActionCreator: () => setError(false),
  successActionCreator: (reply: CardOfferSession | null, _state, { payload }) =>
    submitInstantCreditForm({ session: checkSession(reply), offerId: payload.offer }),
  failureActionCreator: ({ status }) => {
    logEpic('submitFormRedirect fail, error:', { status });
    return setError(true);
  },
});

const postIssuerFormEpic: AppEpic = action$ =>
  action$.pipe(
    filter(submitInstantCreditForm.match),
    mergeMap(({ payload: { session, offerId } }) => {
      // The offer comes from the address bar, so it may be one that has no address at the issuer.
      // Nothing is posted then.
      const address = issuerAddress(offerId);
      if (!address) return [setError(true)];
      try {
        postHiddenForm(address, issuerFields(session));
        // There is nothing to report on success, and the screen goes on loading while the form is
        // sent.
        return [];
      } catch {
        // An error that escaped from here would end the epic's stream, and later submits would go
        // unanswered.
        return [setError(true)];
      }
    }),
  );

/** A link names its department in the navigation state, or in the last segment of the path. */
export const departmentKey = ({ pathname, state }: Location): string | null =>
  (state as RouteStates['/barclays-card'] | null)?.offer ??
  pathname.split('/').filter(Boolean).slice(1).at(-1) ??
  null;

/**
 * Remembers the offer for a guest who agrees to sign in or to add a booking: only they are sent to a page that has the
 * offer as its `referrer`. A guest who leaves those pages, or does nothing for an hour, has given up. The offer must not
 * open later, because it sends the guest's details to the issuer.
 */
const rememberOfferEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    filter(isAnyOf(applicationStart, applicationResume, locationChanged)),
    timeInterval(),
    mergeMap(({ value: action, interval }) => {
      const state = state$.value;
      // Only a location change may store the offer. On waking up, the page still has its old
      // `referrer`, which would renew the offer after any length of time.
      const referrer = locationChanged.match(action) ? commonRouteState(state)?.referrer : null;
      if (referrer?.pathname.toLowerCase().startsWith(CARD_OFFER_PATHS.BARCLAYS_PATHNAME))
        return [barclaysRerouteActions.setRedirect({ offer: departmentKey(referrer), redirect: true })];
      // The interval runs from the previous start, wake-up or location change, not from the moment
      // the offer was stored. On a bookings page, 59 minutes keep the offer and exactly 60 drop
      // it.
      const goesOn =
        isOnDetour(shownLocation(state)?.pathname ?? '') && interval < TIME_CONSTANTS.ONE_HOUR_MS;
      // Resets only when something is remembered, so ordinary navigation dispatches nothing.
      return barclaysReroute(state)?.redirect && !goesOn ? [barclaysRerouteActions.reset()] : [];
    }),
  );

export const cardOfferEpics = [
  startInstantCreditRedirect,
  submitBarclayFormData,
  postIssuerFormEpic,
  rememberOfferEpic,
];
