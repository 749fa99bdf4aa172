/*
 * Makes three content requests for the lounges: the list for the whole fleet, the location record
 * of the active ship, and the ships that have one given lounge. Each reply goes into an action
 * that the lounge reducers store.
 */
import { applicationResume, applicationStart } from '~/core/actions/app';
import { cruiseLoungesActions, loungesActions, shipsForLoungeActions } from '~/core/actions/lounges';
import { loginSuccess } from '~/core/actions/session';
import { updateActiveShip } from '~/core/actions/ship';
import { createContentRequestEpic } from '~/core/epics/createContentRequestEpic';
import { shipCodeIsKnown } from '~/core/epics/triggers';
import type { AppEpic } from '~/core/epics/types';
import { resultsOf, type SearchReply } from '~/core/helpers/contentRecords';
import { shipLocationSearch, shipsWithVenueSearch } from '../content';

const { fetchLoungesAction, fetchLoungesActionSuccess } = loungesActions;
const { updateLoungesAction, populateLoungesAction, updateShipsForLoungeAction } = cruiseLoungesActions;

const fetchLounges = createContentRequestEpic({
  name: 'fetchLounges',
  triggeringActions: [applicationResume, applicationStart, fetchLoungesAction, loginSuccess],
  // This search names no root, so unlike the one for the ship it can run at application start.
  contentPath: (_action, _state, { anchorSearch }) => anchorSearch({ type: 'lounges' }),
  successActionCreator: (reply: SearchReply) => fetchLoungesActionSuccess(resultsOf(reply)),
  waitingIdentifier: fetchLoungesAction.type,
});

const refreshLoungesEpic = createContentRequestEpic({
  name: 'refreshLounges',
  triggeringActions: [updateLoungesAction, updateActiveShip],
  // The search is built from the ship in the state. As updateActiveShip is a trigger too, a
  // request that the filter held off for want of a ship code gets another chance once the ship is
  // set.
  contentPath: (_action, state, { anchorSearch }) => anchorSearch(shipLocationSearch(state)),
  options: { filter: shipCodeIsKnown },
  // Just the first record counts. An empty reply gives undefined, which the reducer accepts.
  successActionCreator: (reply: SearchReply) => populateLoungesAction(resultsOf(reply)[0]),
  waitingIdentifier: updateLoungesAction.type,
});

const shipsForLoungeEpic = createContentRequestEpic({
  name: 'shipsForLoungeEpic',
  triggeringActions: [updateShipsForLoungeAction],
  contentPath: ({ payload }, _state, { anchorSearch }) =>
    anchorSearch(shipsWithVenueSearch('lounges', payload)),
  // The lounge id is taken from the triggering action, because the reducer files the ships under
  // it. The results go on unchecked, since the reducer itself tests whether they are an array.
  successActionCreator: ({ results }: SearchReply, _state, { payload }) =>
    shipsForLoungeActions.populateShipsForLoungeAction({ lounge: payload, data: results }),
});

export const loungeEpics: readonly AppEpic[] = [fetchLounges, refreshLoungesEpic, shipsForLoungeEpic];
