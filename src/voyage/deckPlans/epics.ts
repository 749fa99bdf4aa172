/*
 * Connects actions to the content searches for decks and ships. Two epics load the plans and the
 * details of the whole fleet, and a third fetches the plans of the active ship when it changes.
 * Each turns its reply into the success action that stores it.
 */
import { applicationResume, applicationStart } from '~/core/actions/app';
import {
  fetchDeckplans,
  fetchDeckplansSuccess,
  fetchFleetShipData,
  fetchFleetShipDataSuccess,
  updateShipDecks,
} from '~/core/actions/decks';
import { updateActiveShip } from '~/core/actions/ship';
import { createContentRequestEpic } from '~/core/epics/createContentRequestEpic';
import type { AppEpic } from '~/core/epics/types';
import { resultsOf, type SearchReply } from '~/core/helpers/contentRecords';
import { resultsWithShape, texts } from '~/core/helpers/shape';
import { shipCode } from '~/state/ship';

/**
 * Describes the expected types in a record's data. A field of another type, such as an object for
 * a name, is left out before the record is stored.
 */
const DECK_PLAN = { decks: [texts('name')], defaultDeckIndex: 'number' } as const;
const SHIP = texts('fullName', 'displayName', 'guests', 'length', 'beam');

const fetchDeckplansEpic = createContentRequestEpic({
  name: 'fetchDeckplans',
  triggeringActions: [applicationResume, applicationStart, fetchDeckplans],
  contentPath: (_action, _state, { anchorSearch }) => anchorSearch({ type: 'deckplan' }),
  successActionCreator: (reply: SearchReply) => fetchDeckplansSuccess(resultsWithShape(reply, DECK_PLAN)),
});

const fetchShipData = createContentRequestEpic({
  name: 'fetchShipData',
  triggeringActions: [applicationStart, fetchFleetShipData],
  contentPath: (_action, _state, { anchorSearch }) => anchorSearch({ type: 'shipData' }),
  successActionCreator: (reply: SearchReply) => fetchFleetShipDataSuccess(resultsWithShape(reply, SHIP)),
});

/**
 * An update that clears the ship is filtered out, since the query would otherwise search for
 * `name:undefined`.
 */
const refreshDecksEpic = createContentRequestEpic({
  name: 'refreshDecks',
  triggeringActions: [updateActiveShip],
  waitingIdentifier: 'SHIP_DECKS_REFRESH',
  options: { filter: (_action, state) => Boolean(shipCode(state)) },
  contentPath: (_action, state, { anchorSearch }) =>
    anchorSearch({ type: 'deckplan', query: `name:${shipCode(state)}` }),
  // The search is for one ship's name, so only the first result is used.
  successActionCreator: (reply: SearchReply) => updateShipDecks(resultsOf(reply)[0]),
});

export const deckPlanEpics: readonly AppEpic[] = [fetchDeckplansEpic, fetchShipData, refreshDecksEpic];
