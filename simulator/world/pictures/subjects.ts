import { deal, horizon } from './banners';
import { bar, cafe, dessert, dish, wine } from './food';
import { diningRoom, shop, spa, stateroom, theatre } from './interiors';
import {
  beach,
  glacier,
  oldTown,
  pool,
  rainforest,
  sailing,
  ship,
  snorkel,
  sport,
  wildlife,
} from './landscapes';
import { deckPlan, logo } from './signs';
import { at, type Svg, svgDocument } from './svg';
import { type Variation, variationOf } from './variation';

/** A scene is 800 by 600, and keeps what matters in its middle, since screens crop it to wide and tall boxes. */
const scene = (draw: (variation: Variation) => Svg) => (title: string) => {
  const variation = variationOf(title);
  const zoom = variation.between(1, 1.14) * variation.pick([1, -1]);
  return svgDocument(800, 600, at(400, 420, zoom, at(-400, -420, 1, draw(variation))), 'slice');
};

/** What a picture can show. Each entry draws an SVG document for a title. */
export const SUBJECTS = {
  diningRoom: scene(diningRoom),
  dish: scene(dish),
  dessert: scene(dessert),
  bar: scene(bar),
  cafe: scene(cafe),
  wine: scene(wine),
  pool: scene(pool),
  theatre: scene(theatre),
  spa: scene(spa),
  sport: scene(sport),
  shop: scene(shop),
  stateroom: scene(stateroom),
  ship: scene(ship),
  beach: scene(beach),
  snorkel: scene(snorkel),
  sailing: scene(sailing),
  oldTown: scene(oldTown),
  rainforest: scene(rainforest),
  glacier: scene(glacier),
  wildlife: scene(wildlife),
  horizon,
  deal,
  logo,
  deckPlan,
};

export type Subject = keyof typeof SUBJECTS;
