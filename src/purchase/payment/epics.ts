/*
 * Fetches the payment gateway's record and stores it through `saveGatewayInformation`. One epic
 * refreshes it in the background on events such as login or resume; the other serves a card form
 * that is opening. They share the request and the filter, and a renewal cancels a background
 * request.
 */
import { applicationResume } from '~/core/actions/app';
import { getGatewayInfo, renewGatewayInfo, saveGatewayInformation } from '~/core/actions/purchase';
import { loginSuccess } from '~/core/actions/session';
import { refreshShip } from '~/core/actions/ship';
import { path } from '~/core/api/path';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { recordOf } from '~/core/helpers/records';
import { FLEET_CODE } from '~/settings';
import { userIsAuthenticated } from '~/state/account/session';
import { isOnShipNetwork } from '~/state/app';
import type { GatewayInfo } from '~/state/types/app';
import type { RootState } from '~/state/types/root';
import { NO_THROTTLE } from '../requests';

/** A card form waits this long for a new record. That leaves it time to start with the stored one. */
const RENEWAL_TIMEOUT_MS = 10_000;

const request = {
  apiPath: path`/commerce/v1.0.0/gateway/companyCode/${FLEET_CODE}`,
  successActionCreator: (reply: GatewayInfo) => saveGatewayInformation(recordOf(reply)),
};

/**
 * Neither request is made for a guest who is signed out or on the ship's network.
 */
const filter = (_action: unknown, state: RootState) => userIsAuthenticated(state) && !isOnShipNetwork(state);

/**
 * It waits under its own identifier, so a background refresh does not hold up a card form, which
 * watches `renewGatewayInfo.type`.
 */
const getGatewayInfoEpic = createRequestEpic({
  ...request,
  name: 'getGatewayInfoEpic',
  triggeringActions: [applicationResume, loginSuccess, refreshShip, getGatewayInfo],
  cancellingActions: [renewGatewayInfo],
  options: { filter },
  waitingIdentifier: getGatewayInfo.type,
});

/**
 * Of the 30 seconds a form allows for starting, 10 at most go to this request.
 */
const renewGatewayInfoEpic = createRequestEpic({
  ...request,
  name: 'renewGatewayInfoEpic',
  triggeringActions: [renewGatewayInfo],
  apiOptions: { timeout: RENEWAL_TIMEOUT_MS },
  options: { filter, throttle: NO_THROTTLE },
});

export const gatewayEpics = [getGatewayInfoEpic, renewGatewayInfoEpic];
