/*
 * Loads the ordering venues and then the toggles that say what is open. A venue reply is stored
 * first and followed by fetchOpenStatus, which sets off the second epic, so toggles are requested
 * anew after each venue reply. The toggles can also be loaded alone through getAmenitiesList.
 */
import { applicationResume, applicationStart } from '~/core/actions/app';
import {
  fetchOpenStatus,
  fetchOpenStatusSuccess,
  fetchOrderingStatus,
  fetchOrderingVenueSuccess,
  getAmenitiesList,
} from '~/core/actions/ordering';
import { loginSuccess } from '~/core/actions/session';
import { createContentRequestEpic } from '~/core/epics/createContentRequestEpic';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { resultsOf, type SearchReply } from '~/core/helpers/contentRecords';
import { recordsOf } from '~/core/helpers/records';
import { isOnShipNetwork } from '~/state/app';
import type { OrderToggle } from '~/state/types/ordering';
import { normaliseVenues } from './normaliseVenues';

/**
 * Whichever action started the load, the wait is recorded under fetchOrderingStatus, so screens
 * need to watch just that one.
 */
const fetchOrderingVenues = createContentRequestEpic({
  name: 'fetchOrderingVenues',
  triggeringActions: [applicationStart, applicationResume, fetchOrderingStatus, loginSuccess],
  contentPath: (_action, _state, { anchorSearch }) => anchorSearch({ type: 'venues' }),
  // The venues come first so that they are in the store before the request for their toggles
  // starts.
  successActionCreator: (reply: SearchReply, state, _action, { generateUUID }) => [
    fetchOrderingVenueSuccess(normaliseVenues(resultsOf(reply), generateUUID), isOnShipNetwork(state)),
    fetchOpenStatus(),
  ],
  waitingIdentifier: fetchOrderingStatus.type,
});

/**
 * Its wait is recorded under getAmenitiesList, even when a venue reply was the trigger.
 */
const openStatus = createRequestEpic({
  name: 'openStatus',
  triggeringActions: [getAmenitiesList, fetchOpenStatus],
  apiPath: '/order/v1.0.0/orderToggles',
  // Every venue reply needs new toggles, so a throttled request must still go out later.
  options: { throttle: { trailing: true }, delayWhen: (_action, state) => isOnShipNetwork(state) },
  successActionCreator: (reply: readonly OrderToggle[]) => fetchOpenStatusSuccess(recordsOf(reply)),
  waitingIdentifier: getAmenitiesList.type,
});

export const venueEpics = [fetchOrderingVenues, openStatus];
