/*
 * Requests the spa's data and turns the replies into actions for the store. The content document
 * is read on its own triggers, the shop's categories and treatments only before the cruise, and
 * the slots of a treatment by two epics that share one configuration. Records without an id are
 * dropped on the way. A change of voyage outdates the lists, and clearing the availability cancels
 * the requests for slots.
 */
import { applicationResume, applicationStart, resetStateBookingsUpdate } from '~/core/actions/app';
import { nextBookingChanged } from '~/core/actions/bookings';
import { updateActiveShip } from '~/core/actions/ship';
import { populateSpas, refreshSpaData, spaActions } from '~/core/actions/spa';
import { path } from '~/core/api/path';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { anchorSearch } from '~/core/epics/anchorSearch';
import { createContentRequestEpic } from '~/core/epics/createContentRequestEpic';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { entriesOf, resultsOf, type SearchReply } from '~/core/helpers/contentRecords';
import { parseDateUtc } from '~/core/helpers/dates';
import { priceOf } from '~/core/helpers/priceTexts';
import { recordsOf } from '~/core/helpers/records';
import { textOf } from '~/core/helpers/shape';
import { FLEET_CODE } from '~/settings';
import { nextUpcomingBooking } from '~/state/account/bookings';
import { userIsPreCruise } from '~/state/featureState';
import { shipCode } from '~/state/ship';
import type { RootState } from '~/state/types/root';
import type { OfferedSpaCategory, OfferedSpaTreatment, SpaAvailability } from '~/state/types/spa';
import { NO_THROTTLE, nextBookingNumber } from '../requests';

const refreshSpaEpic = createContentRequestEpic({
  name: 'refreshSpa',
  triggeringActions: [applicationStart, applicationResume, refreshSpaData, updateActiveShip],
  contentPath: anchorSearch({ type: 'spa' }),
  // Only the first result is used. Without one, populateSpas gets undefined, which leaves the
  // store as it is.
  successActionCreator: (reply: SearchReply) => populateSpas(resultsOf(reply)[0]),
  waitingIdentifier: WAITING_KEYS.SPA_DATA_LOAD,
});

/**
 * Both outdate replies that are still under way. They also request the categories again, but not
 * the treatments, which wait for their own action.
 */
const VOYAGE_CHANGES = [resetStateBookingsUpdate, nextBookingChanged];

/**
 * The current ship goes before that of the next booking. If neither has a code, the filter stops
 * the request for the categories.
 */
const spaShipCode = (state: RootState) => shipCode(state) || nextUpcomingBooking(state)?.shipCode || '';

const getPreCruiseSpaCategories = createRequestEpic({
  name: 'getPreCruiseSpaCategories',
  triggeringActions: [spaActions.getPreCruiseSpaCategories, ...VOYAGE_CHANGES],
  outdatedBy: VOYAGE_CHANGES,
  apiPath: (_action, state) =>
    path`/spa/v1.0.0/categories/companyCode/${FLEET_CODE}/shipCode/${spaShipCode(state)}/booking/${nextBookingNumber(state)}`,
  options: {
    filter: (_action, state) => userIsPreCruise(state) && Boolean(spaShipCode(state)),
  },
  // Treatments are requested by the id of their category, so a category without one is dropped.
  successActionCreator: (reply: readonly OfferedSpaCategory[]) =>
    spaActions.getPreCruiseSpaCategoriesSuccess(
      recordsOf(reply).filter(({ categoryId }) => textOf(categoryId)),
    ),
  failureActionCreator: () => spaActions.getPreCruiseSpaCategoriesFailure(),
  waitingIdentifier: spaActions.getPreCruiseSpaCategories.type,
});

const getPreCruiseSpaTreatments = createRequestEpic({
  name: 'getPreCruiseSpaTreatments',
  triggeringActions: [spaActions.getPreCruiseSpaTreatments],
  outdatedBy: VOYAGE_CHANGES,
  // Each category has its own key, so several can load side by side, and the failure of one lets
  // only that one be tried again early.
  key: ({ payload }) => payload,
  apiPath: ({ payload }, state) =>
    path`/spa/v1.0.0/treatments/companyCode/${FLEET_CODE}/booking/${nextBookingNumber(state)}/categoryId/${payload}`,
  options: { filter: (_action, state) => userIsPreCruise(state) },
  // The payload goes along so that the treatments are filed under the category they were requested
  // for.
  successActionCreator: (reply: readonly OfferedSpaTreatment[], _state, { payload }) =>
    spaActions.getPreCruiseSpaTreatmentsSuccess(
      recordsOf(reply).filter(({ treatmentId }) => textOf(treatmentId)),
      payload,
    ),
  failureActionCreator: () => spaActions.getPreCruiseSpaTreatmentsFailure(),
});

type SlotRequest = ReturnType<typeof spaActions.rereadTreatmentAvailability>;

/**
 * The path is also the key, so ship, treatment and dates together make up a request. Two weeks of
 * one treatment can therefore load at the same time, and their replies may arrive in either order.
 */
const availabilityPath = ({ payload: { shipCodeSF, treatmentId, startDate, endDate } }: SlotRequest) =>
  path`/spa/v1.0.0/treatmentAvailability/companyCode/${FLEET_CODE}/shipCode/${shipCodeSF}/treatmentId/${treatmentId}/startDate/${startDate}/endDate/${endDate}`;

/** A slot without an id cannot be bought, and one without a price would show as free. */
const withSellableSlots = (day: SpaAvailability): SpaAvailability => ({
  ...day,
  timeSlots: entriesOf(day.timeSlots).filter(
    slot => textOf(slot.resHoldId) && priceOf(slot.price) !== undefined,
  ),
});

const availability = {
  // A late reply would show one treatment's slots under the next.
  cancellingActions: [spaActions.clearTreatmentAvailability],
  key: availabilityPath,
  apiPath: availabilityPath,
  // A null reply counts as no days. A day whose slots are all dropped still goes to the store,
  // with an empty list.
  successActionCreator: (reply: readonly SpaAvailability[] | null) =>
    spaActions.getPreCruiseSpaTreatmentAvailabilitySuccess(recordsOf(reply ?? []).map(withSellableSlots)),
};

const getPreCruiseSpaTreatmentAvailability = createRequestEpic({
  ...availability,
  name: 'getPreCruiseSpaTreatmentAvailability',
  triggeringActions: [spaActions.getPreCruiseSpaTreatmentAvailability],
  options: {
    // A range of a single day passes, since the start may equal the end. A range that ends before
    // it starts sends nothing.
    filter: ({ payload: { shipCodeSF, treatmentId, startDate, endDate } }) =>
      Boolean(shipCodeSF && treatmentId) && parseDateUtc(startDate) <= parseDateUtc(endDate),
    throttle: { throttleUrlTime: true },
  },
  failureActionCreator: () => spaActions.getPreCruiseSpaTreatmentsFailure(),
});

/** A failure leaves the slots as they are. */
const rereadTreatmentAvailability = createRequestEpic({
  ...availability,
  name: 'rereadTreatmentAvailability',
  triggeringActions: [spaActions.rereadTreatmentAvailability],
  options: { throttle: NO_THROTTLE },
});

/**
 * The epics are private to this module, so a new one takes effect only if it is added here.
 */
export const spaEpics = [
  refreshSpaEpic,
  getPreCruiseSpaCategories,
  getPreCruiseSpaTreatments,
  getPreCruiseSpaTreatmentAvailability,
  rereadTreatmentAvailability,
];
