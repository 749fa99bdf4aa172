import { formFailed } from '~/core/actions/forms';
import { navigateReplace } from '~/core/actions/navigation';
import {
  createVenueOrder,
  resetGuestOrder,
  saveError,
  venueCreateOrderSuccess,
} from '~/core/actions/ordering';
import { path } from '~/core/api/path';
import { jsonBody } from '~/core/api/requests';
import { FORM_NAMES } from '~/core/constants/forms';
import { createWriteEpic } from '~/core/epics/createWriteEpic';
import { FLEET_CODE } from '~/settings';
import type { VenueOrder } from '~/state/types/ordering';
import { guestFields, hasGuest } from '../orderingGuest';

export const guestOrderResource = createWriteEpic({
  name: 'guestOrderResource',
  triggeringActions: [createVenueOrder],
  type: 'postJson',
  apiPath: path`/order/v1.0.0/companyCode/${FLEET_CODE}/create`,
  apiOptions: ({ payload: { order, venue } }, state) =>
    jsonBody('ship', { ...guestFields(state), ...order, ...venue }),
  options: { filter: hasGuest },
  successActionCreator: (response: VenueOrder | null, _state, { payload: { order, venue, successUrl } }) => [
    venueCreateOrderSuccess(response),
    navigateReplace({ pathname: successUrl, state: { order, response } }),
    resetGuestOrder(venue.deptId),
  ],
  failureActionCreator: error => [
    saveError({ _error: { message: error.message, status: error.status, data: error.data } }),
    formFailed(FORM_NAMES.VENUE_ORDER_DETAILS, error),
  ],
});
