/** The wide pictures of the home screens. */
import { bar } from './food';
import { spa } from './interiors';
import { beach } from './landscapes';
import { birds, DAYLIGHT, island, liner, SUNSET, seascape } from './nature';
import { at, down, rect, svgDocument, text } from './svg';
import { variationOf } from './variation';

/** A ship far away. The lower half is calm water, because the header's texts stand there. */
export const horizon = (title: string): string => {
  const v = variationOf(title);
  const light = /aboard/i.test(title) ? SUNSET : v.pick(DAYLIGHT);
  const scene = [
    seascape(v, light, 330),
    at(70, 331, 0.6, island(light)),
    at(740, 331, -0.4, island(light)),
    birds(v, 190, 272, '#ffffffc0'),
    at(470, 332, 0.26, liner()),
  ];
  return svgDocument(800, 200, at(0, -232, 1, scene), 'slice');
};

/** An offer. The app shows no text beside a deal, so the picture carries its title. */
export const deal = (title: string): string => {
  const v = variationOf(title);
  const draw = v.byTitle({ spa, cocktail: bar, beach });
  return svgDocument(
    800,
    334,
    [
      at(0, -170, 1, draw(v)),
      rect(0, 150, 800, 184, down('#06142c00', '#06142cb0', '#06142ce0')),
      text(400, 290, 54, '#ffffff', title, 'Georgia, serif'),
    ],
    'slice',
  );
};
