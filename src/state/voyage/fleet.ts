/*
 * Reads the fleet part of the state, which holds ship records and the data of the fleet map. The
 * slice and its map are typed as partial, so the plain readers give undefined until something is
 * loaded. `fleetData` joins the two and gives an empty list instead.
 */
import { createSelector } from '../createSelector';
import { NO_ITEMS } from '../empty';
import type { FleetMapState, FleetPosition, FleetState } from '../types/fleet';
import type { RootState } from '../types/root';

export const fleet = (state: RootState): Partial<FleetState> | undefined => state.fleet;

const fleetMap = (state: RootState): Partial<FleetMapState> | undefined => fleet(state)?.map;

/**
 * Looked up by ship code in `fleetData`, where a ship without a record counts as out of service.
 */
export const shipData = (state: RootState) => fleet(state)?.shipData;

/** The positions of the ships that are in service. */
export const fleetData = createSelector(
  [(state: RootState) => fleetMap(state)?.fleetData, shipData],
  (positions, ships): readonly FleetPosition[] =>
    positions?.filter(({ shipCode }) => ships?.[shipCode]?.active) ?? NO_ITEMS,
);

export const voyagesForSelectedShip = (state: RootState) => fleetMap(state)?.voyagesForSelectedShip;
export const selectedVoyagePostitions = (state: RootState) => fleetMap(state)?.selectedVoyagePostitions;
export const selectedVoyageEntries = (state: RootState) => fleetMap(state)?.selectedVoyageEntries;
export const selectedVoyageBulletins = (state: RootState) => fleetMap(state)?.selectedVoyageBulletins;
export const jmpPorts = (state: RootState) => fleetMap(state)?.jmpPorts;
export const speciesData = (state: RootState) => fleetMap(state)?.speciesData;
