import 'leaflet/dist/leaflet.css';
import { map as createMap, type LatLngTuple, type Map as LeafletMap } from 'leaflet';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { FleetPosition, MapRecord } from '~/state/types/fleet';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { CoastlineLayer, SEA_COLOR } from './coastlineLayer';
import { addShipMarker, coordinatesOf, ICON_PADDING } from './shipMarker';

const DEFAULT_CENTER: LatLngTuple = [57.116039, -135.395157];
const DEFAULT_ZOOM = 3;

/** The projection ends at these latitudes. Sideways the world repeats. */
const WORLD_BOUNDS: LatLngTuple[] = [
  [-85, -100_000],
  [85, 100_000],
];

const MapContainer = styled('section')({
  position: 'relative',
  zIndex: 1,
  height: '100%',
  '&&': { background: SEA_COLOR, fontFamily: theme.typography.defaultFontFamily },
  // The second "&" outweighs Leaflet's own rule, which sets the padding to 0.
  '&& .leaflet-marker-icon': { boxSizing: 'content-box', padding: ICON_PADDING },
  '& .leaflet-popup': { pointerEvents: 'none' },
  '& .leaflet-popup-content-wrapper': { borderRadius: '4px', color: theme.primary },
  '& .leaflet-popup-content': { margin: '4px 10px', fontWeight: 600, whiteSpace: 'nowrap' },
});

interface FleetMapProps {
  fleetData: readonly FleetPosition[];
  currentShipCode: string;
  /** The log of the selected voyage. The map flies to its first entry. */
  selectedEntries?: readonly MapRecord[];
  onSelectShip(ship: FleetPosition): void;
}

export const FleetMap = ({ fleetData, currentShipCode, selectedEntries, onSelectShip }: FleetMapProps) => {
  const container = useRef<HTMLElement>(null);
  const [map, setMap] = useState<LeafletMap>();
  const selectShip = useEffectEvent(onSelectShip);
  const [center] = useState(
    () =>
      coordinatesOf(fleetData.find(ship => ship.shipCode === currentShipCode)) ??
      fleetData.map(ship => coordinatesOf(ship)).find(Boolean) ??
      DEFAULT_CENTER,
  );

  useEffect(() => {
    if (!container.current) return;
    const created = createMap(container.current, {
      center,
      zoom: DEFAULT_ZOOM,
      minZoom: 2,
      maxZoom: 7,
      maxBounds: WORLD_BOUNDS,
      maxBoundsViscosity: 1,
      attributionControl: false,
      closePopupOnClick: false,
      worldCopyJump: true,
      zoomControl: false,
    }).addLayer(new CoastlineLayer());
    // Leaflet tracks only the window's size, but a banner above the screen also resizes the map.
    const observer = new ResizeObserver(() => created.invalidateSize());
    observer.observe(container.current);
    setMap(created);
    return () => {
      observer.disconnect();
      // Leaflet ends a running zoom by a timer, which throws once the map is gone. Nothing public cancels it.
      Object.assign(created, { _animatingZoom: false }).remove();
    };
  }, [center]);

  useEffect(() => {
    if (!map) return;
    const removers = fleetData.flatMap(ship => {
      const position = coordinatesOf(ship);
      return position ? addShipMarker(map, ship, position, () => selectShip(ship)) : [];
    });
    return () => {
      for (const remove of removers) remove();
    };
  }, [map, fleetData]);

  const { lat, long } = selectedEntries?.[0] ?? {};
  useEffect(() => {
    if (lat !== undefined && long !== undefined) map?.flyTo([lat, long], DEFAULT_ZOOM);
  }, [map, lat, long]);

  return <MapContainer ref={container} aria-label={formatMessage(messages.mapOfFleet)} />;
};
