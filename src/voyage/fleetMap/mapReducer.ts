/*
 * Stores the replies for the map and reshapes them once, on arrival, so that readers get
 * positions, years and coordinates ready for use. Each case returns a new state in which only its
 * own fields differ. Log entries are placed with the voyage positions that are in the state at
 * that moment, and are not placed again later, so the positions have to be stored first.
 */
import { createReducer } from '@reduxjs/toolkit';
import {
  loadBulletinSuccess,
  loadEntriesSuccess,
  loadPortsSuccess,
  loadShipVoyagesSuccess,
  loadSpeciesSuccess,
  loadVoyagePositionsSuccess,
  refreshMapFailure,
  refreshMapSuccess,
} from '~/core/actions/fleetMap';
import { entriesOf } from '~/core/helpers/contentRecords';
import { parseIsoUtc } from '~/core/helpers/dates';
import type { FleetMapState, MapRecord, VoyagePosition } from '~/state/types/fleet';
import { type FleetStatus, positionsOfOwnFleet } from './fleetStatus';

type Records = readonly MapRecord[];

/**
 * `speciesData` starts as null and not as a list, which tells species that were never loaded from
 * an empty result.
 */
const initialState: FleetMapState = {
  fleetData: [],
  updatedAt: null,
  updateFailed: false,
  selectedVoyagePostitions: [],
  voyagesForSelectedShip: [],
  selectedVoyageEntries: [],
  selectedYear: '',
  selectedVoyageBulletins: [],
  speciesData: null,
  jmpPorts: [],
};

/**
 * '2025-03-01' gives '2025'. Voyages without a date all give the same text, so neighbours among
 * them share a group.
 */
const yearOf = (voyage?: MapRecord) => String(voyage?.data?.dateStart).slice(0, 4);

/** The voyages arrive newest first, so those of one year follow each other. */
const groupByYear = (voyages: Records) => {
  const years: MapRecord[][] = [];
  for (const voyage of voyages) {
    const current = years.at(-1);
    // Comparing with the first voyage of the group is enough, as all its members have the same
    // year. For the very first voyage there is no group yet, so one is opened.
    if (current && yearOf(current[0]) === yearOf(voyage)) current.push(voyage);
    else years.push([voyage]);
  }
  return years;
};

/**
 * Ports without coordinates go first, and those whose texts do not parse go last. The sum is
 * finite only if both numbers are, so one check covers latitude and longitude.
 */
const placePorts = (ports: Records): Records =>
  ports
    .filter(({ data }) => data?.lat !== undefined && data.long !== undefined)
    .map(port => ({
      ...port,
      images: entriesOf(port.data?.images as { image?: unknown }[]).map(({ image }) => image),
      lat: Number.parseFloat(String(port.data?.lat)),
      long: Number.parseFloat(String(port.data?.long)),
    }))
    .filter(({ lat, long }) => Number.isFinite(lat + long));

/** Puts a log entry where the ship was at the time nearest to the entry's own. */
const placeEntry = (entry: MapRecord, positions: readonly VoyagePosition[]): MapRecord => {
  // The entry's date and time are read as if they were UTC. A date or time that cannot be parsed
  // gives NaN.
  const timeStamp = parseIsoUtc(`${entry.data?.date}T${entry.data?.time}`).toMillis();
  // Any real distance is below infinity, so the first position is taken at once. A distance of NaN
  // is never smaller, so an entry without a readable time stays at 0, 0.
  let nearest = { lat: 0, long: 0, distance: Number.POSITIVE_INFINITY };
  for (const { timestamp, offset, lat, long } of positions) {
    // The offset moves the position's UTC time to the clock of the entry: 15:00 UTC with -180
    // minutes counts as 12:00, which is 2 hours from an entry of 10:00.
    const distance = Math.abs(timestamp + offset - timeStamp);
    // Of two positions equally near, the earlier one in the list wins.
    if (distance < nearest.distance) nearest = { lat, long, distance };
  }
  return { ...entry, data: { ...entry.data, timeStamp }, lat: nearest.lat, long: nearest.long };
};

export const fleetMapReducer = createReducer(initialState, builder =>
  builder
    .addCase(refreshMapSuccess, (state, { fleetData, updatedAt }) => {
      const status = fleetData as FleetStatus | null;
      // A reply without a list changes nothing, not even `updatedAt`, so the ships already on the
      // map stay.
      if (!Array.isArray(status?.Content)) return state;
      // A usable reply also clears the mark of an earlier failure. The failure case below sets
      // that mark but keeps the positions.
      return { ...state, fleetData: positionsOfOwnFleet(status), updateFailed: false, updatedAt };
    })
    .addCase(refreshMapFailure, (state, { error, updatedAt }) => ({
      ...state,
      error,
      updateFailed: true,
      updatedAt,
    }))
    .addCase(loadShipVoyagesSuccess, (state, { payload }) => ({
      ...state,
      voyagesForSelectedShip: groupByYear(payload as Records),
    }))
    .addCase(loadVoyagePositionsSuccess, (state, { payload }) => ({
      ...state,
      selectedVoyagePostitions: entriesOf((payload.data as { positions?: VoyagePosition[] }).positions),
    }))
    .addCase(loadEntriesSuccess, (state, { payload }) => {
      const positions = state.selectedVoyagePostitions;
      // Without positions each entry would land at 0, 0, so none is stored.
      const entries = positions.length === 0 ? [] : (payload as Records);
      return { ...state, selectedVoyageEntries: entries.map(entry => placeEntry(entry, positions)) };
    })
    .addCase(loadSpeciesSuccess, (state, { payload }) => ({ ...state, speciesData: payload as Records }))
    .addCase(loadBulletinSuccess, (state, { payload }) => ({
      ...state,
      selectedVoyageBulletins: payload as Records,
    }))
    .addCase(loadPortsSuccess, (state, { payload }) => ({
      ...state,
      jmpPorts: placePorts(payload as Records),
    })),
);
