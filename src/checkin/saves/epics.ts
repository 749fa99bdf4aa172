/*
 * Describes the check-in saves as data and gives them to one queue, which sends them in turn. The
 * saves of a guest's details put to the booking's path, while payers and covered guests are posted
 * to and deleted from paths below it. For a matching action the queue loads the document, asks
 * `isDone` where an entry has one, and only then sends the request. A success reloads the document
 * and can lead on to `next`.
 */
import * as actions from '~/core/actions/checkin';
import { navigatePush, navigateReplace } from '~/core/actions/navigation';
import { path } from '~/core/api/path';
import { FORM_NAMES } from '~/core/constants/forms';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { userInfoDetails } from '~/state/account/account';
import { olciCheckin } from '~/state/checkin/checkin';
import type { RootState } from '~/state/types/root';
import { coveredEntryOf, ownPayerOf } from '../data/selectors';
import { CHECKIN_PATH, stepPath } from '../paths';
import { FLEET_CHECKIN_SERVICE } from '../servicePath';
import { emergencyContactBody, flightDetailsBody, guestInfoBody, travelDocumentBody } from './documentBody';
import { cardPayerBody, cashPayerBody, coveredPassengerBody } from './payerBody';
import { createSaveQueue, type Save, type SaveAction } from './saveQueue';

/** The paths of covered guests call the country's segment "countryCode". */
const bookingPath = (state: RootState, countrySegment: 'country' | 'countryCode' = 'country') =>
  FLEET_CHECKIN_SERVICE +
  path`/booking/${olciCheckin(state).bookingNumber ?? ''}/${countrySegment}/${userInfoDetails(state)?.countryCode ?? ''}`;

/**
 * For booking 123 and country DE this ends in `/booking/123/country/DE/payer`, while `coveredPath`
 * gives `/booking/123/countryCode/DE/covered`.
 */
const payerPath = (state: RootState) => `${bookingPath(state)}/payer`;
const coveredPath = (state: RootState) => `${bookingPath(state, 'countryCode')}/covered`;

/**
 * Returns its argument unchanged. The call lets TypeScript infer the action from each entry's
 * `trigger` and check the other members against it, before the entry is widened to a plain `Save`
 * for the list.
 */
const defineSave = <Action extends SaveAction>(save: Save<Action>): Save => save;

/**
 * Has no `isDone`, so these saves are sent even if the document already holds the same values.
 * `putJson` is also the one type that the queue tries again after a refusal.
 */
const putDocument = {
  type: 'putJson',
  apiPath: (_action: unknown, state: RootState) => bookingPath(state),
} as const;

/**
 * Replaces the form's entry in the history, so going back doesn't reopen it. The queue uses this
 * only while the guest is still on the page that sent the save.
 */
const toSuccessPath = ({ payload }: { payload: { successPath: string } }) =>
  navigateReplace(payload.successPath);
const toOverview = () => navigatePush(CHECKIN_PATH);

/** A retry after a lost answer must not register a second payer. */
const postPayer = {
  type: 'postJson',
  apiPath: (_action: unknown, state: RootState) => payerPath(state),
  // Asked after the load and before the request. While the guest has a payer of their own, the
  // save ends with no request, success action or navigation, so a different payer can be posted
  // only once the old one is removed.
  isDone: (state: RootState, { meta }: SaveAction) => Boolean(ownPayerOf(state, meta.guestIndex)),
  next: toOverview,
} as const;

export const checkinSavesEpic = createSaveQueue([
  defineSave({
    name: 'setGuestInfoEpic',
    trigger: actions.setGuestInfo,
    ...putDocument,
    body: guestInfoBody,
    success: actions.setGuestInfoSuccess,
    failure: actions.setGuestInfoFailure,
    next: toSuccessPath,
    form: FORM_NAMES.OLCI_GUEST_INFO,
  }),
  defineSave({
    name: 'setEmergencyContactEpic',
    trigger: actions.setEmergencyContact,
    ...putDocument,
    body: emergencyContactBody,
    success: actions.setEmergencyContactSuccess,
    failure: actions.setEmergencyContactFailure,
    next: toSuccessPath,
    form: FORM_NAMES.OLCI_EMERGENCY_CONTACT,
  }),
  defineSave({
    name: 'setTravelDocumentEpic',
    trigger: actions.setTravelDocument,
    ...putDocument,
    body: travelDocumentBody,
    success: actions.setTravelDocumentSuccess,
    failure: actions.setTravelDocumentFailure,
    // Leads to the next step of the same guest, so the action needs no `successPath`. Without a
    // `form`, a failure shows in the dialog alone.
    next: ({ meta }) => navigatePush(stepPath(meta.guestIndex, 'flightDetails')),
  }),
  defineSave({
    name: 'setFlightDetailsEpic',
    trigger: actions.setFlightDetailsAction,
    ...putDocument,
    body: flightDetailsBody,
    timeout: TIME_CONSTANTS.THIRTY_SECONDS_MS,
    success: actions.setFlightDetailsSuccess,
    failure: actions.setFlightDetailsFailure,
    next: toSuccessPath,
    form: FORM_NAMES.OLCI_FLIGHT_DETAILS,
  }),
  defineSave({
    name: 'setCardPaymentMethod',
    trigger: actions.setCardPaymentMethodAction,
    ...postPayer,
    body: cardPayerBody,
    success: actions.setCardPaymentMethodActionSuccess,
    failure: actions.setCardPaymentMethodActionFailure,
  }),
  defineSave({
    name: 'setPrepaidCashPaymentMethod',
    trigger: actions.setPrepaidCashPaymentMethodAction,
    ...postPayer,
    body: cashPayerBody,
    success: actions.setPrepaidCashPaymentMethodActionSuccess,
    failure: actions.setPrepaidCashPaymentMethodActionFailure,
  }),
  defineSave({
    name: 'removePaymentMethod',
    trigger: actions.removePaymentMethodAction,
    type: 'deleteJson',
    apiPath: ({ payload }, state) => payerPath(state) + path`/${payload ?? ''}`,
    // Compares ids, not mere presence. With payload 7, payer 7 is still to be deleted; no payer,
    // or payer 8, means that 7 is already gone.
    isDone: (state, { meta, payload }) => ownPayerOf(state, meta.guestIndex)?.idCheckinPayer !== payload,
    success: actions.removePaymentMethodSuccessAction,
    failure: actions.removePaymentMethodFailureAction,
  }),
  defineSave({
    name: 'setCoveredPassengers',
    trigger: actions.setCoveredPassengerAction,
    type: 'postJson',
    apiPath: (_action, state) => coveredPath(state),
    body: coveredPassengerBody,
    isDone: (state, { meta }) => Boolean(coveredEntryOf(state, meta.guestIndex)),
    success: actions.setCoveredPassengerActionSuccess,
    failure: actions.setCoveredPassengerActionFailure,
    next: toOverview,
  }),
  defineSave({
    name: 'removeCoveredPassenger',
    trigger: actions.removeCoveredPassengerAction,
    type: 'deleteJson',
    apiPath: ({ payload }, state) => coveredPath(state) + path`/${payload ?? ''}`,
    // As with payers: an entry that is missing or has another id counts as removed.
    isDone: (state, { meta, payload }) =>
      coveredEntryOf(state, meta.guestIndex)?.idCheckinCovered !== payload,
    success: actions.removeCoveredPassengerActionSuccess,
    failure: actions.removeCoveredPassengerActionFailure,
  }),
]);
