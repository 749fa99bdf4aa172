import { getAnchorFileUrl } from '~/core/helpers/contentUrls';
import type { FleetPosition, FleetState, MapRecord } from '~/state/types/fleet';
import { BulletinPanel, MapPortPanel, SpeciesPanel, VoyageEntryPanel } from './recordPanels';
import { ShipInfoPanel } from './ShipInfoPanel';

const RECORD_PANELS = {
  entries: VoyageEntryPanel,
  'jpm-entries': MapPortPanel,
  bulletin: BulletinPanel,
  species: SpeciesPanel,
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
