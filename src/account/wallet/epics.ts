/*
 * Requests the guest's digital keycard and tour tickets, and puts each reply into shape before it
 * reaches the store. Both requests come from createRequestEpic and share a filter on the
 * principal. A third epic asks for the tickets again when the ship is reached after that request
 * has failed.
 */
import { map } from 'rxjs';
import { fetchDigitalKeycard, fetchDigitalKeycardSuccess } from '~/core/actions/account';
import { getShorexTicket, getShorexTicketSuccess } from '~/core/actions/shorex';
import { path } from '~/core/api/path';
import { asClient } from '~/core/api/requests';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { isFailureOf, shipReachedAfter } from '~/core/epics/triggers';
import type { AppEpic } from '~/core/epics/types';
import { recordsOf } from '~/core/helpers/records';
import { withTexts } from '~/core/helpers/shape';
import { FLEET_CODE } from '~/settings';
import { principalOf } from '~/state/account/account';
import type { DigitalKeycard } from '~/state/types/account';
import type { RootState } from '~/state/types/root';
import type { ShorexTicket } from '~/state/types/shorex';

/**
 * Both API paths contain the principal. The filter turns actions away while there is none, since
 * the path would then name no user.
 */
const options = {
  filter: (_action: unknown, state: RootState) => Boolean(principalOf(state)),
};

/** An empty record would replace the stored keycard, whose barcode may be needed without a network. */
const checkedKeycard = (keycard: DigitalKeycard) => {
  // An empty array has no keys either and is refused as well. For null, Object.keys itself throws,
  // so that reply creates no success action either.
  if (Object.keys(keycard).length === 0) throw new TypeError('The server has sent no keycard');
  return withTexts(keycard, [
    'firstName',
    'lastName',
    'shipName',
    'shipPhone',
    'voyageId',
    'resBoardCC',
    'cabin',
    'dining',
    'embarkPortName',
    'disembarkPortName',
    'musterId',
    'musterStation',
    'lifeboat',
    'loyaltyLevel',
    'serviceStaffName',
  ]);
};

export const getDigitalKeycard = createRequestEpic({
  name: 'getDigitalKeycard',
  triggeringActions: [fetchDigitalKeycard],
  apiPath: (_action, state) =>
    path`/guest/v1.0.0/keyCard/companyCode/${FLEET_CODE}/userId/${principalOf(state)}`,
  apiOptions: asClient('mobile'),
  options,
  successActionCreator: (keycard: DigitalKeycard) => fetchDigitalKeycardSuccess(checkedKeycard(keycard)),
});

/**
 * The three fields are taken out first, so their raw values do not pass through withTexts. A
 * countGuests of '3' becomes 3, while a missing value, a text such as 'two' and also 0 become
 * undefined. Guests that are not an array become an empty list.
 */
const checkedTicket = ({ guests, countGuests, duration, ...ticket }: ShorexTicket): ShorexTicket => ({
  ...withTexts(ticket, [
    'tourName',
    'portName',
    'departDateString',
    'departTimeString',
    'meetingTimeString',
    'meetingPoint',
    'shipName',
    'notes',
  ]),
  countGuests: Number(countGuests) || undefined,
  duration: Number(duration) || undefined,
  guests: recordsOf(Array.isArray(guests) ? guests : []).map(guest =>
    withTexts(guest, ['firstName', 'lastName', 'cabin', 'resBoardCC']),
  ),
});

/**
 * Ties the reread to its request: isFailureOf below looks for this name, so both places must share
 * the constant.
 */
const TICKETS_REQUEST = 'getShorexTickets';

export const getShorexTickets = createRequestEpic({
  name: TICKETS_REQUEST,
  triggeringActions: [getShorexTicket],
  apiPath: (_action, state) => path`/excursions/v1.0.0/user/${principalOf(state)}/tickets`,
  options,
  // recordsOf has to come before checkedTicket, whose destructuring would throw on a null entry.
  successActionCreator: (tickets: readonly ShorexTicket[]) =>
    getShorexTicketSuccess(recordsOf(tickets).map(checkedTicket)),
});

/** An open ticket is read when the phone wakes, which may be before its Wi-Fi has joined. */
export const rereadShorexTickets: AppEpic = action$ =>
  shipReachedAfter(action$, isFailureOf(TICKETS_REQUEST)).pipe(map(() => getShorexTicket()));
