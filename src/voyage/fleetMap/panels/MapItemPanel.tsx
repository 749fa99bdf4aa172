import { getAnchorFileUrl } from '~/core/helpers/contentUrls';
import type { FleetPosition, FleetState, MapRecord } from '~/state/types/fleet';
import { lazyComponent } from '~/widgets/lazyComponent';
import { ShipInfoPanel } from './ShipInfoPanel';

/** These need the HTML sanitiser, which the map and a ship's panel do without. */
const RECORD_PANELS = {
  entries: lazyComponent(() => import('./recordPanels'), 'VoyageEntryPanel'),
  'jpm-entries': lazyComponent(() => import('./recordPanels'), 'MapPortPanel'),
  bulletin: lazyComponent(() => import('./recordPanels'), 'BulletinPanel'),
  species: lazyComponent(() => import('./recordPanels'), 'SpeciesPanel'),
};

/** What can be selected on the map. */
export type MapItem = (FleetPosition & { type: 'ship' }) | (MapRecord & { type: keyof typeof RECORD_PANELS });

interface MapItemPanelProps {
  item: MapItem;
  fleetData: readonly FleetPosition[];
  shipData?: FleetState['shipData'];
}

export const MapItemPanel = ({ item, fleetData, shipData }: MapItemPanelProps) => {
  if (item.type !== 'ship') {
    const Panel = RECORD_PANELS[item.type];
    const pictures = Object.values(item.files ?? {}).flatMap(({ path }) =>
      path ? getAnchorFileUrl(path) : [],
    );
    return <Panel record={item} pictures={pictures} />;
  }
  // The position may have been refreshed since the tap.
  const ship = fleetData.find(({ shipCode }) => shipCode === item.shipCode);
  return ship && <ShipInfoPanel ship={ship} facts={shipData?.[ship.shipCode]} />;
};
