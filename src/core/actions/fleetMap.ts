/*
 * Builds the actions for refreshing the fleet map, for the voyages and positions behind a choice
 * on it, and for an expedition's content. The map's refresh and polling actions come from
 * `defineAction` and keep any data beside `type`, while the rest come from `createAction` and keep
 * it in `payload`, so reducers must read the two kinds differently.
 */
import { createAction } from '@reduxjs/toolkit';
import type { ContentRecord } from '~/state/types/content';
import { defineAction } from './define';
import { ACTION_TYPES } from './types';

export const refreshMapAction = defineAction(ACTION_TYPES.START_REFRESH_MAP);
/**
 * The caller passes the time in, so the creator reads no clock and gives the same action for the
 * same arguments.
 */
export const refreshMapSuccess = defineAction(
  ACTION_TYPES.REFRESH_MAP_SUCCESS,
  (fleetData: unknown, updatedAt: number) => ({ fleetData, updatedAt }),
);
/**
 * A failed refresh carries its time too, just as a successful one does.
 */
export const refreshMapFailure = defineAction(
  ACTION_TYPES.REFRESH_MAP_FAILURE,
  (error: unknown, updatedAt: number) => ({ error, updatedAt }),
);
export const startMapRefreshPolling = defineAction(ACTION_TYPES.START_MAP_REFRESH_POLLING);
export const stopMapRefreshPolling = defineAction(ACTION_TYPES.STOP_MAP_REFRESH_POLLING);

/** A ship was chosen on the map. The payload is the ship code. */
export const fetchShipVoyageData = createAction<string>('SELECT_SHIP_ON_MAP');
export const loadShipVoyagesSuccess = createAction<readonly ContentRecord[]>('LOAD_SHIP_VOYAGES_SUCCESS');
export const loadShipVoyagesFailure = createAction<unknown>('LOAD_SHIP_VOYAGES_FAILURE');

/** A voyage was chosen on the map. The payload is the voyage id. */
export const selectVoyageRequest = createAction<string>('SELECT_VOYAGE_REQUEST');
/**
 * Holds a single record, where the other `createAction` successes hold lists.
 */
export const loadVoyagePositionsSuccess = createAction<ContentRecord>('LOAD_VOYAGE_POSITIONS_SUCCESS');
export const loadVoyagePositionsFailure = createAction<unknown>('LOAD_VOYAGE_POSITIONS_FAILURE');

/** The expedition's log, wildlife, bulletins and ports. */
export const loadEntriesRequest = createAction<string>('LOAD_ENTRIES_REQUEST');
export const loadEntriesSuccess = createAction<readonly ContentRecord[]>('LOAD_ENTRIES_SUCCESS');
export const loadEntriesFailure = createAction<unknown>('LOAD_ENTRIES_FAILURE');
/**
 * Species, bulletins and ports have no request action of their own here, but each has its own
 * success and failure, so one can fail while the others arrive.
 */
export const loadSpeciesSuccess = createAction<readonly ContentRecord[]>('LOAD_SPECIES_SUCCESS');
export const loadSpeciesFailure = createAction<unknown>('LOAD_SPECIES_FAILURE');
export const loadBulletinSuccess = createAction<readonly ContentRecord[]>('LOAD_BULLETIN_SUCCESS');
export const loadBulletinFailure = createAction<unknown>('LOAD_BULLETIN_FAILURE');
export const loadPortsSuccess = createAction<readonly ContentRecord[]>('LOAD_PORTS_SUCCESS');
export const loadPortsFailure = createAction<unknown>('LOAD_PORTS_FAILURE');
