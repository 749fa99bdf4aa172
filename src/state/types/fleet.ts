import type { ContentFile } from './content';

export interface DeckPlans {
  /** Content file paths. */
  deckplan?: string;
  accessibleRoutes?: string;
  routesText?: string;
  decks?: readonly { name?: string; image?: string }[];
  /** The number in the name of the deck that is shown first. */
  defaultDeckIndex?: number;
}

/** What the content server tells about a ship. */
export interface ShipFacts {
  active?: boolean;
  fullName?: string;
  displayName?: string;
  longCode?: string;
  guests?: number | string;
  suites?: number;
  length?: number | string;
  beam?: number | string;
  image?: string;
  deckplans?: DeckPlans;
}

export interface FleetPort {
  id?: string;
  name?: string;
  description?: string;
  departureTime?: string;
  arrivalTime?: string;
}

/** Where a ship is. Numbers are null where the service sent none. */
export interface FleetPosition {
  shipCode: string;
  shipName?: string;
  latitude?: number | null;
  longitude?: number | null;
  speed?: number | null;
  windSpeed?: number | null;
  windDirection?: string | number | null;
  departurePort?: FleetPort;
  arrivalPort?: FleetPort;
  temperature?: { Value?: string; Unit?: string };
}

export interface VoyagePosition {
  /** Both are in milliseconds. */
  timestamp: number;
  offset: number;
  lat: number;
  long: number;
}

/** A record of the content server that has a place on the map. */
export interface MapRecord {
  id?: string;
  name?: string;
  lat?: number;
  long?: number;
  data?: Readonly<Record<string, unknown>>;
  files?: Readonly<Record<string, ContentFile>>;
  images?: readonly unknown[];
}

export interface FleetMapState {
  fleetData: readonly FleetPosition[];
  updatedAt: number | null;
  updateFailed: boolean;
  error?: unknown;
  selectedVoyageData?: unknown;
  selectedVoyagePostitions: readonly VoyagePosition[];
  /** Grouped by year. */
  voyagesForSelectedShip: readonly (readonly MapRecord[])[];
  selectedVoyageEntries: readonly MapRecord[];
  selectedYear: string;
  selectedVoyageBulletins: readonly MapRecord[];
  speciesData: readonly MapRecord[] | null;
  jmpPorts: readonly MapRecord[];
}

export interface FleetState {
  map: FleetMapState;
  /** By ship code. */
  shipData: Readonly<Record<string, ShipFacts>>;
}
