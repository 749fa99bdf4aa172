/*
 * Loads the three lists of stateroom amenities and sends the guest's request for them. One action,
 * or a change of the active ship, triggers all three list epics, and each stores its own list. The
 * order epic posts the request, then clears the forms and moves on, or reports the failure on the
 * ordering form.
 */
import { destroyForm } from '~/core/actions/forms';
import { navigateReplace } from '~/core/actions/navigation';
import {
  getAmenitiesList,
  requestAmenities,
  updateAmenitiesDelivery,
  updateAmenitiesPickup,
  updateAmenitiesServiceRequest,
} from '~/core/actions/ordering';
import { updateActiveShip } from '~/core/actions/ship';
import { openErrorToast } from '~/core/actions/toasts';
import { isOutcomeUnknown } from '~/core/api/failures';
import { jsonBody } from '~/core/api/requests';
import { FORM_NAMES } from '~/core/constants/forms';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { createContentRequestEpic } from '~/core/epics/createContentRequestEpic';
import { createWriteEpic } from '~/core/epics/createWriteEpic';
import { reportFailure, reportUnknownOutcome } from '~/core/epics/reportFailure';
import type { AppAction } from '~/core/epics/types';
import { asText, resultsOf, type SearchReply } from '~/core/helpers/contentRecords';
import { messages } from '~/messages/messages';
import { isOnShipNetwork } from '~/state/app';
import type { Amenity } from '~/state/types/ordering';
import { guestFields, hasGuest } from '../orderingGuest';

/**
 * The three epics share one waiting identifier, that of the action which asks for the lists.
 */
const createListEpic = (name: string, serviceType: string, update: (list: readonly Amenity[]) => AppAction) =>
  createContentRequestEpic({
    name,
    triggeringActions: [getAmenitiesList, updateActiveShip],
    contentPath: (_action, _state, { anchorSearch }) =>
      anchorSearch({ type: 'ordering', query: `data.serviceType:${serviceType},data.active:true` }),
    options: { filter: (_action, state) => isOnShipNetwork(state) },
    // Records without an id or a name are dropped, since the form's field names are made from the
    // id and the note from the name.
    successActionCreator: (reply: SearchReply) =>
      update(resultsOf(reply).filter(record => asText(record.id) && asText(record.name)) as Amenity[]),
    waitingIdentifier: getAmenitiesList.type,
  });

/**
 * Without a guest the filter holds the request back, as the body needs the guest's fields.
 */
const orderAmenities = createWriteEpic({
  name: 'orderAmenities',
  triggeringActions: [requestAmenities],
  type: 'postJson',
  apiPath: '/servicerequest/v1.0.0/order',
  apiOptions: ({ payload }, state) =>
    jsonBody('ship', { ...guestFields(state), serviceRequest: payload.amenities }),
  options: { filter: hasGuest },
  // The forms are destroyed only after a success, so a failed request keeps what the guest has
  // ticked. Replacing the history entry keeps the back button from returning to the sent form.
  successActionCreator: (_reply, _state, { payload: { successUrl, amenityBools } }) => [
    destroyForm(FORM_NAMES.PICKUP_AMENITIES),
    destroyForm(FORM_NAMES.DELIVERY_AMENITIES),
    destroyForm(FORM_NAMES.SERVICE_REQUEST_AMENITIES),
    destroyForm(FORM_NAMES.ORDERING),
    navigateReplace({ pathname: successUrl, state: amenityBools }),
  ],
  // When the outcome is unknown the order may have gone through, so the guest gets a different
  // message from that of a plain failure. The toast stays open until it is dismissed.
  failureActionCreator: (error, state) => {
    if (!isOutcomeUnknown(error)) {
      return reportFailure(messages.orderAmenitiesError, state, FORM_NAMES.ORDERING);
    }
    // Without the ship's network, the Wi-Fi instructions hide the form.
    return isOnShipNetwork(state)
      ? reportUnknownOutcome(messages.orderOutcomeUnknown, state, FORM_NAMES.ORDERING)
      : openErrorToast(messages.orderOutcomeUnknown, { autoClose: false });
  },
  waitingIdentifier: WAITING_KEYS.ORDER_AMENITIES,
});

export const amenityEpics = [
  createListEpic('amenitiesDelivery', 'delivery', updateAmenitiesDelivery),
  createListEpic('amenitiesPickup', 'pickup', updateAmenitiesPickup),
  createListEpic('amenitiesServiceRequest', 'service', updateAmenitiesServiceRequest),
  orderAmenities,
];
