/*
 * Joins the gateway, cart, checkout and party epics into one flat list.
 */
import { cartEpics } from './cart/epics';
import { checkoutEpics } from './checkout/epics';
import { precruisePartyEpics } from './party/epics';
import { gatewayEpics } from './payment/epics';

export const cartAndPurchaseEpics = [...gatewayEpics, ...cartEpics, ...checkoutEpics, ...precruisePartyEpics];
