/** The map's background. It is drawn from Natural Earth's coastlines, so it needs no network and no tile files. */
import { geoMercator, geoPath } from 'd3-geo';
import { type Coords, GridLayer } from 'leaflet';
import { feature } from 'topojson-client';
import landJson from 'world-atlas/land-50m.json?raw';

/** The side of a tile in CSS pixels, and thus of the whole world at zoom 0. */
const TILE_SIZE = 256;

export const SEA_COLOR = '#a9cfe6';
const SHALLOWS_COLOR = '#bcdcee';
const COAST_COLOR = '#7fa9c4';
const LAND_COLOR = '#f4efe1';
const SHALLOWS_WIDTH = 9;

/** A closed coastline in the coordinates of zoom 0, with its bounding box. */
interface Coastline {
  path: Path2D;
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** d3-geo cuts the polygons at the date line. Uncut, they would draw stripes across the world. */
const projectCoastlines = (): readonly Coastline[] => {
  const coastlines: Coastline[] = [];
  let current: Coastline;
  const projection = geoMercator()
    .scale(TILE_SIZE / (2 * Math.PI))
    .translate([TILE_SIZE / 2, TILE_SIZE / 2])
    .precision(0);
  const draw = geoPath(projection, {
    moveTo(x, y) {
      current = { path: new Path2D(), left: x, top: y, right: x, bottom: y };
      current.path.moveTo(x, y);
      coastlines.push(current);
    },
    lineTo(x, y) {
      current.path.lineTo(x, y);
      current.left = Math.min(current.left, x);
      current.top = Math.min(current.top, y);
      current.right = Math.max(current.right, x);
      current.bottom = Math.max(current.bottom, y);
    },
    closePath: () => current.path.closePath(),
    beginPath() {},
    arc() {},
  });
  const topology = JSON.parse(landJson);
  draw(feature(topology, topology.objects.land));
  return coastlines;
};

let coastlines: readonly Coastline[] | undefined;

const drawTile = ({ x, y, z }: Coords): HTMLCanvasElement => {
  const tile = document.createElement('canvas');
  tile.width = tile.height = Math.round(TILE_SIZE * Math.min(devicePixelRatio, 3));
  const context = tile.getContext('2d');
  if (!context) return tile;

  // `pixel` is one CSS pixel in the coordinates of zoom 0.
  const pixel = 2 ** -z;
  const span = TILE_SIZE * pixel;
  const [left, top, margin] = [x * span, y * span, SHALLOWS_WIDTH * pixel];
  const land = new Path2D();
  coastlines ??= projectCoastlines();
  for (const coast of coastlines) {
    const isBeside = coast.right < left - margin || coast.left > left + span + margin;
    const isAboveOrBelow = coast.bottom < top - margin || coast.top > top + span + margin;
    if (!isBeside && !isAboveOrBelow) land.addPath(coast.path);
  }

  context.scale(tile.width / span, tile.height / span);
  context.translate(-left, -top);
  context.lineJoin = 'round';
  const outline = (color: string, width: number) => {
    context.strokeStyle = color;
    context.lineWidth = width * pixel;
    context.stroke(land);
  };
  outline(SHALLOWS_COLOR, SHALLOWS_WIDTH);
  outline(COAST_COLOR, 1.5);
  // The fill comes last and covers the inner half of the outlines, and with it the cuts at the date line.
  context.fillStyle = LAND_COLOR;
  context.fill(land, 'evenodd');
  return tile;
};

export class CoastlineLayer extends GridLayer {
  protected override createTile(coords: Coords) {
    return drawTile(coords);
  }
}
