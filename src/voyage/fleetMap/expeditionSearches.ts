/*
 * Builds a request epic from each entry of a table of content searches. The trigger's payload goes
 * into the query where the entry names a field for it, and the list in the reply goes to
 * `onResults`, which returns the actions for the store. Selecting a voyage starts the searches for
 * positions, bulletins and species side by side, while the log entries wait for the positions.
 * Request errors and replies without a list both end in the entry's `onFailure`.
 */
import { applicationStart } from '~/core/actions/app';
import {
  fetchShipVoyageData,
  loadBulletinFailure,
  loadBulletinSuccess,
  loadEntriesFailure,
  loadEntriesRequest,
  loadEntriesSuccess,
  loadPortsFailure,
  loadPortsSuccess,
  loadShipVoyagesFailure,
  loadShipVoyagesSuccess,
  loadSpeciesFailure,
  loadSpeciesSuccess,
  loadVoyagePositionsFailure,
  loadVoyagePositionsSuccess,
  selectVoyageRequest,
} from '~/core/actions/fleetMap';
import { updateActiveShip } from '~/core/actions/ship';
import { EXPEDITION_ROOT } from '~/core/constants/content';
import { createContentRequestEpic } from '~/core/epics/createContentRequestEpic';
import type { ActionMatcher } from '~/core/epics/requestEpicConfig';
import type { ActionList, AppAction, AppEpic } from '~/core/epics/types';
import { resultsOf, type SearchReply } from '~/core/helpers/contentRecords';
import type { ContentRecord } from '~/state/types/content';

const NO_RESULT = 'No result in response';

interface ExpeditionSearch {
  /** The content type. */
  type: string;
  /**
   * With `matches`, the triggers have to carry a payload, because it is written into the query as
   * it is.
   */
  triggers: readonly ActionMatcher<AppAction & { payload?: string }>[];
  /** The field that must equal the trigger's payload, which is a ship code or a voyage id. */
  matches?: string;
  /**
   * The voyages depend on theirs: the reducer compares neighbours only, so unsorted voyages would
   * split a year into several groups.
   */
  orderby?: string;
  /**
   * `selection` is the trigger's payload, or an empty text if it has none. It lets a result start
   * a follow-up search for the same voyage.
   */
  onResults(results: readonly ContentRecord[], selection: string): ActionList;
  /**
   * The reason is a text for a reply that cannot be used, and the error itself for a failed
   * request.
   */
  onFailure(reason: unknown): AppAction;
  /** The reason that is reported for a reply without a list of results. */
  badReply: string;
}

const EXPEDITION_SEARCHES: Readonly<Record<string, ExpeditionSearch>> = {
  fetchShipVoyages: {
    type: 'voyages',
    triggers: [fetchShipVoyageData],
    matches: 'data.shipCode',
    orderby: 'data.dateStart DESC',
    // A list without voyages is reported as a failure, so the success action carries at least one.
    onResults: voyages =>
      voyages.length > 0 ? loadShipVoyagesSuccess(voyages) : loadShipVoyagesFailure('No voyages on ship'),
    onFailure: loadShipVoyagesFailure,
    badReply: NO_RESULT,
  },
  fetchVoyagePositions: {
    type: 'voyagePositions',
    triggers: [selectVoyageRequest],
    matches: 'data.voyageId',
    // Log entries are placed by the positions, so they are loaded second.
    onResults: ([positions], voyageId) =>
      positions
        ? [loadVoyagePositionsSuccess(positions), loadEntriesRequest(voyageId)]
        : loadVoyagePositionsFailure(NO_RESULT),
    onFailure: loadVoyagePositionsFailure,
    badReply: NO_RESULT,
  },
  fetchVoyageEntries: {
    type: 'entries',
    triggers: [loadEntriesRequest],
    matches: 'data.voyageId',
    orderby: 'data.date ASC',
    // An empty list is a valid result here, as a voyage may have no log entries.
    onResults: entries => loadEntriesSuccess(entries),
    onFailure: loadEntriesFailure,
    badReply: NO_RESULT,
  },
  fetchBulletins: {
    type: 'bulletin',
    triggers: [selectVoyageRequest],
    matches: 'data.voyageId',
    // An empty list is stored too, and so replaces the bulletins of the voyage selected before.
    onResults: bulletins => loadBulletinSuccess(bulletins),
    onFailure: loadBulletinFailure,
    badReply: 'Bad Bulletin Data Received',
  },
  fetchSpecies: {
    type: 'species',
    triggers: [selectVoyageRequest],
    // The voyage only sets the moment of loading. Without `matches` its id is not part of the
    // query.
    onResults: species => loadSpeciesSuccess(species),
    onFailure: loadSpeciesFailure,
    badReply: 'Bad Species Data Received',
  },
  fetchMapPorts: {
    type: 'mapPorts',
    triggers: [applicationStart, updateActiveShip],
    // The ports are not narrowed to the active ship either. Those without a usable position are
    // dropped later, in the reducer.
    onResults: ports => loadPortsSuccess(ports),
    onFailure: loadPortsFailure,
    badReply: 'Bad Ports Data Received',
  },
};

/**
 * The key of an entry becomes both the name and the waiting identifier of its epic, so renaming an
 * entry changes both.
 */
export const expeditionSearchEpics: readonly AppEpic[] = Object.entries(EXPEDITION_SEARCHES).map(
  ([name, { type, triggers, matches, orderby, onResults, onFailure, badReply }]) =>
    createContentRequestEpic({
      name,
      triggeringActions: triggers,
      waitingIdentifier: name,
      // The store holds one selection only, so going back to an earlier one must load it again.
      options: matches ? { throttle: { throttleUrlTime: false, time: 0 } } : undefined,
      // `fetchShipVoyageData('VM')` gives the query `data.shipCode:VM`. Without `matches` the
      // query is undefined.
      contentPath: ({ payload }, _state, { anchorSearch }) =>
        anchorSearch({ root: EXPEDITION_ROOT, type, query: matches && `${matches}:${payload}`, orderby }),
      // An empty list still reaches `onResults`, and each search decides what it means. Only a
      // reply whose `results` is no array is a bad one.
      successActionCreator: (reply: SearchReply, _state, { payload = '' }) =>
        Array.isArray(reply.results) ? onResults(resultsOf(reply), payload) : onFailure(badReply),
      failureActionCreator: error => onFailure(error),
    }),
);
