import { icon, type LatLngTuple, type Map as LeafletMap, layerGroup, marker, popup } from 'leaflet';
import { fleet } from '~/data/fleet';
import { BRAND_LOGOS } from '~/data/images';
import type { FleetPosition } from '~/state/types/fleet';

/** From this zoom on, the ships' names show. */
const OPEN_POPUP_ZOOM = 5;

const ICON_WIDTH = 25;
/** The icon is a pin of 70 by 80 whose tip marks the position. */
const ICON_HEIGHT = (ICON_WIDTH * 80) / 70;
/** Transparent padding that enlarges the icon's touch target. */
export const ICON_PADDING = 10;

const [FLEET_NAME] = fleet.lineName.split(' ');

const shipIcon = icon({
  iconUrl: BRAND_LOGOS.icon ?? '',
  iconSize: [ICON_WIDTH, ICON_HEIGHT],
  iconAnchor: [ICON_PADDING + ICON_WIDTH / 2, ICON_PADDING + ICON_HEIGHT],
  className: `${FLEET_NAME} icon`,
});

/** Undefined for a ship that has not reported its position. */
export const coordinatesOf = ({
  latitude,
  longitude,
}: Partial<FleetPosition> = {}): LatLngTuple | undefined =>
  typeof latitude === 'number' && typeof longitude === 'number' ? [latitude, longitude] : undefined;

/** The map repeats the world sideways. This is the copy of a position that is nearest to the centre of the view. */
const nearestCopy = (map: LeafletMap, [latitude, longitude]: LatLngTuple): LatLngTuple => [
  latitude,
  longitude + 360 * Math.round((map.getCenter().lng - longitude) / 360),
];

/** Puts a ship on the map, with its name while the zoom is close enough. Returns the function that removes it. */
export const addShipMarker = (
  map: LeafletMap,
  ship: FleetPosition,
  position: LatLngTuple,
  onSelect: () => void,
) => {
  const { shipName = '' } = ship;
  const layers = layerGroup().addTo(map);

  // Leaflet would parse a string as HTML.
  const label = Object.assign(document.createElement('span'), { textContent: shipName });
  const name = popup(position, {
    content: label,
    offset: [0, -ICON_HEIGHT + 6],
    autoClose: false,
    autoPan: false,
    closeButton: false,
    closeOnClick: false,
    closeOnEscapeKey: false,
  });
  const toggleName = () =>
    map.getZoom() >= OPEN_POPUP_ZOOM ? layers.addLayer(name) : layers.removeLayer(name);

  const pin = marker(position, { icon: shipIcon, title: shipName, alt: `${FLEET_NAME} icon ${shipName}` })
    .on('click', onSelect)
    .on('keypress', ({ originalEvent: { key } }) => (key === 'Enter' || key === ' ') && onSelect())
    .addTo(layers);
  const followView = () => {
    const place = nearestCopy(map, position);
    if (place[1] === pin.getLatLng().lng) return;
    pin.setLatLng(place);
    name.setLatLng(place);
  };
  followView();
  toggleName();
  map.on('move', followView).on('zoomend', toggleName);

  return () => {
    map.off('move', followView).off('zoomend', toggleName);
    layers.remove();
  };
};
