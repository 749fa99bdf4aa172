/*
 * Maps ship codes to names and back. The per-fleet tables are merged into one lookup by code, and
 * a reverse map is built from it once, at load.
 */
import { lookupTable } from './lookupTable';

/** Every ship of the three fleets by the two-letter code that the servers use. */
export const SHIPS_BY_FLEET = {
  QEL: {
    AV: 'ms Averyn',
    BM: 'ms Belmara',
    CO: 'ms Corvelle',
    DO: 'ms Dorwyn',
    EL: 'ms Elsmere',
    FA: 'ms Falmora',
    GA: 'ms Galdrin',
    HM: 'ms Helmara',
    IL: 'ms Ilvane',
    KE: 'ms Kestrin',
    LO: 'ms Lorenne',
    TS: 'ms Testmara',
  },
  VOQ: {
    VA: 'Voquenne Aria',
    VC: 'Voquenne Cadence',
    VL: 'Voquenne Lyric',
    VS: 'Voquenne Serenade',
    VN: 'Voquenne Sonnet',
    VM: 'Voquenne Meridian',
    VP: 'Voquenne Polaris',
  },
  JEX: {
    CW: 'Coral Wayfarer®',
    SL: 'Southern Lark®',
    TR: 'Tasman Reverie®',
  },
};

/**
 * A code must belong to one fleet only: in the spread, a later fleet would silently overwrite an
 * earlier one.
 */
export const SHIP_NAMES = lookupTable({
  ...SHIPS_BY_FLEET.QEL,
  ...SHIPS_BY_FLEET.VOQ,
  ...SHIPS_BY_FLEET.JEX,
});

const SHIP_CODES = new Map(Object.entries(SHIP_NAMES).map(([code, name]) => [name, code]));

/**
 * Ignores case but does not trim: 'av' gives 'ms Averyn'. Null becomes '', which has no entry.
 */
export const getShipName = (shipCode: string | null | undefined): string | undefined =>
  SHIP_NAMES[shipCode?.toUpperCase() ?? ''];

/**
 * Needs the exact name, including the ® where there is one.
 */
export const getShipCodeByName = (shipName: string | null | undefined): string | undefined =>
  SHIP_CODES.get(shipName ?? '');
