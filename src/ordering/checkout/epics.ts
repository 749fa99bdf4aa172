/*
 * Sends a venue order as one JSON request and decides what follows. The body merges the guest's
 * fields, the order and the venue, and on equal keys the later part wins. A success stores the
 * reply, opens the confirmation and empties the venue's basket. A failure leaves the basket alone,
 * so that the guest can still change the order.
 */
import { navigateReplace } from '~/core/actions/navigation';
import {
  createVenueOrder,
  resetGuestOrder,
  saveError,
  venueCreateOrderSuccess,
} from '~/core/actions/ordering';
import { isOutcomeUnknown } from '~/core/api/failures';
import { path } from '~/core/api/path';
import { jsonBody } from '~/core/api/requests';
import { FORM_NAMES } from '~/core/constants/forms';
import { createWriteEpic } from '~/core/epics/createWriteEpic';
import { isSenderOpen, reportFailure, reportUnknownOutcome } from '~/core/epics/reportFailure';
import { messages } from '~/messages/messages';
import { FLEET_CODE } from '~/settings';
import type { VenueOrder } from '~/state/types/ordering';
import { guestFields, hasGuest } from '../orderingGuest';

export const VENUE_ORDER_REQUEST = 'guestOrderResource';
const FORM = FORM_NAMES.VENUE_ORDER_DETAILS;

export const guestOrderResource = createWriteEpic({
  name: VENUE_ORDER_REQUEST,
  triggeringActions: [createVenueOrder],
  type: 'postJson',
  apiPath: path`/order/v1.0.0/companyCode/${FLEET_CODE}/create`,
  apiOptions: ({ payload: { order, venue } }, state) =>
    jsonBody('ship', { ...guestFields(state), ...order, ...venue }),
  options: { filter: hasGuest },
  // The order goes into the route's state because the basket is emptied right after. The
  // confirmation replaces the summary, so going back does not reopen an order already sent.
  successActionCreator: (response: VenueOrder | null, _state, { payload: { order, venue, successUrl } }) => [
    venueCreateOrderSuccess(response),
    navigateReplace({ pathname: successUrl, state: { order, response } }),
    resetGuestOrder(venue.deptId),
  ],
  // An unknown outcome has its own message, since the server may have taken the order and a second
  // attempt could repeat it.
  failureActionCreator: (error, state) => [
    // A saved refusal opens a dialog, which must not appear over the summary of another venue.
    isSenderOpen(state, FORM) &&
      saveError({ _error: { message: error.message, status: error.status, data: error.data } }),
    isOutcomeUnknown(error)
      ? reportUnknownOutcome(messages.orderOutcomeUnknown, state, FORM)
      : reportFailure(messages.orderAmenitiesError, state, FORM, error),
  ],
});
