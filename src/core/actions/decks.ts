/*
 * Defines the actions that deliver deck and ship content and record which deck is selected. Loads
 * of the deck plans and of the fleet take an optional `force` flag, which is undefined when
 * omitted.
 */
import type { ContentRecord } from '~/state/types/content';
import { defineAction } from './define';
import { ACTION_TYPES } from './types';

/** The decks of the active ship. */
export const updateShipDecks = defineAction(ACTION_TYPES.UPDATE_SHIP_DECKS, (decks?: ContentRecord) => ({
  decks,
}));

/** The deck plans of every ship of the fleet. */
export const fetchDeckplans = defineAction(ACTION_TYPES.FETCH_DECKPLANS, (force?: boolean) => ({ force }));
export const fetchDeckplansSuccess = defineAction(
  ACTION_TYPES.FETCH_DECKPLANS_SUCCESS,
  (deckplans: readonly ContentRecord[]) => ({ deckplans }),
);
/**
 * The index is passed on as given, so '2' stays a string; convert it before comparing it strictly
 * with a number.
 */
export const deckplanDeckSelection = defineAction(
  ACTION_TYPES.DECKPLAN_DECK_SELECTION,
  (selectedDeckIndex: number | string) => ({ selectedDeckIndex }),
);
/**
 * The plan, its decks and its default index may each be absent, so handlers need a fallback.
 */
export const deckplanDeckSetDefaultSelection = defineAction(
  ACTION_TYPES.DECKPLAN_DECK_SET_DEFAULT_SELECTION,
  (deckplans?: { decks?: readonly { name?: string }[]; defaultDeckIndex?: number }) => ({ deckplans }),
);

export const fetchFleetShipData = defineAction(ACTION_TYPES.FETCH_FLEET_SHIP_DATA, (force?: boolean) => ({
  force,
}));
export const fetchFleetShipDataSuccess = defineAction(
  ACTION_TYPES.FETCH_FLEET_SHIP_DATA_SUCCESS,
  (results: readonly ContentRecord[]) => ({ results }),
);
