/*
 * Requests the active wines under the ship's content root and stores the results, both when the
 * list is asked for and when the active ship changes, but only on the ship's network.
 */
import { getWineList, updateWineList } from '~/core/actions/dining';
import { updateActiveShip } from '~/core/actions/ship';
import { createContentRequestEpic } from '~/core/epics/createContentRequestEpic';
import { resultsOf, type SearchReply } from '~/core/helpers/contentRecords';
import { isOnShipNetwork } from '~/state/app';
import { shipRoot } from '../content';

/**
 * The wine screens look for the wait under `getWineList.type`, so the identifier has to stay the
 * same here and there.
 */
export const fetchWineList = createContentRequestEpic({
  name: 'fetchWineList',
  triggeringActions: [getWineList, updateActiveShip],
  contentPath: (_action, state, { anchorSearch }) =>
    anchorSearch({ type: 'wine', query: 'data.active:true', root: shipRoot(state) }),
  options: { filter: (_action, state) => isOnShipNetwork(state) },
  successActionCreator: (reply: SearchReply) => updateWineList(resultsOf(reply)),
  waitingIdentifier: getWineList.type,
});
