/*
 * Loads the guest's venue orders and stateroom requests and puts the replies into a uniform shape
 * before they reach the store. Each of the two request epics answers one action, cleans the
 * records, drops those without an id and dispatches a success action for the reducers. The polling
 * epic sends no request itself: it emits getOrderStatus at each interval, and orderStatus does the
 * rest.
 */
import { isAnyOf } from '@reduxjs/toolkit';
import { EMPTY, filter, interval, map, switchMap } from 'rxjs';
import {
  fetchGuestOrders,
  fetchOrdersSuccess,
  getOrderStatus,
  startOrderStatusPolling,
  stopOrderStatusPolling,
  updateOrderStatus,
  venueCreateOrderSuccess,
} from '~/core/actions/ordering';
import { path } from '~/core/api/path';
import { jsonBody } from '~/core/api/requests';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { isFailureOf } from '~/core/epics/triggers';
import type { AppEpic } from '~/core/epics/types';
import { asText, entriesOf } from '~/core/helpers/contentRecords';
import { recordsOf } from '~/core/helpers/records';
import { FLEET_CODE } from '~/settings';
import { userInfoPrincipal, userInfoToken } from '~/state/account/account';
import type { ServiceOrder } from '~/state/types/account';
import type { VenueOrder } from '~/state/types/ordering';
import { VENUE_ORDER_REQUEST } from '../checkout/epics';

/**
 * Turns the number 7 into "7", and what yields no text into an empty string, which the filters on
 * the replies then drop. The number 0 becomes "0" and is kept.
 */
const asId = (id: unknown) => (typeof id === 'number' ? String(id) : (asText(id) ?? ''));

/**
 * Builds a new object from the listed fields only, so a further field of the reply is lost unless
 * it is added here. A quantity of "2" becomes 2; zero or unreadable text becomes undefined, and
 * the list then prints no quantity.
 */
const toVenueOrder = (order: VenueOrder): VenueOrder => ({
  id: asId(order.id),
  deptId: asId(order.deptId),
  created: asText(order.created),
  modified: asText(order.modified),
  statusDesc: asText(order.statusDesc),
  items: entriesOf(order.items).map(({ name, quantity, notes, addOns }) => ({
    name: asText(name),
    quantity: Number(quantity) || undefined,
    notes: asText(notes),
    addOns: entriesOf(addOns).filter(({ itemAddOnName }) => asText(itemAddOnName)),
  })),
});

/**
 * Unlike toVenueOrder, this keeps the other fields as they came. The request text falls back to an
 * empty string because it is parsed later for every listed order.
 */
const toServiceOrder = (order: ServiceOrder): ServiceOrder => ({
  ...order,
  serviceOrderId: asId(order.serviceOrderId),
  serviceRequest: asText(order.serviceRequest) ?? '',
  statusDescription: asText(order.statusDescription),
  dateCreated: asText(order.dateCreated),
});

const guestOrders = createRequestEpic({
  name: 'guestOrders',
  triggeringActions: [fetchGuestOrders],
  // The read that goes out together with an order lacks it. The ship may have taken an order that counts as failed, for
  // example when only its answer was lost.
  outdatedBy: [venueCreateOrderSuccess, { match: isFailureOf(VENUE_ORDER_REQUEST) }],
  // Without a principal the query value would be empty; the filter below turns such a state down,
  // and one without a token too.
  apiPath: (_action, state) =>
    path`/order/v1.0.0/companyCode/${FLEET_CODE}?fidelioId=${userInfoPrincipal(state) ?? ''}`,
  apiOptions: { headers: { Accept: 'application/json' } },
  options: { filter: (_action, state) => Boolean(userInfoPrincipal(state) && userInfoToken(state)) },
  // The ids are filtered after the mapping, when numbers have already become text, so a plain
  // truth test is enough.
  successActionCreator: (reply: readonly VenueOrder[]) =>
    fetchOrdersSuccess(
      recordsOf(reply)
        .map(toVenueOrder)
        .filter(({ id }) => id),
    ),
});

const orderStatus = createRequestEpic({
  name: 'orderStatus',
  triggeringActions: [getOrderStatus],
  type: 'postJson',
  apiPath: '/servicerequest/v1.0.0/status',
  apiOptions: (_action, state) => jsonBody('ship', { fidelioId: userInfoPrincipal(state) }),
  options: { filter: (_action, state) => Boolean(userInfoPrincipal(state)) },
  successActionCreator: ({ serviceOrders }: { serviceOrders: readonly ServiceOrder[] }) =>
    updateOrderStatus(
      recordsOf(serviceOrders)
        .map(toServiceOrder)
        .filter(({ serviceOrderId }) => serviceOrderId),
    ),
});

/** A second start restarts the timer. */
const orderStatusPolling: AppEpic = action$ =>
  action$.pipe(
    filter(isAnyOf(startOrderStatusPolling, stopOrderStatusPolling)),
    switchMap(action =>
      startOrderStatusPolling.match(action) ? interval(TIME_CONSTANTS.FIVE_MINUTES_MS) : EMPTY,
    ),
    map(() => getOrderStatus()),
  );

/**
 * Polling depends on orderStatus being registered beside it. Its first request goes out after a
 * full interval, not at the start, so a screen that needs the status at once must dispatch
 * getOrderStatus itself.
 */
export const orderEpics = [guestOrders, orderStatus, orderStatusPolling];
