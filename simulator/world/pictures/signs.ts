/** The two kinds of picture that carry text. */
import { around, at, disc, line, rect, type Svg, shape, svgDocument, text, times } from './svg';
import { variationOf } from './variation';

/** A round badge with the initials of the title. */
export const logo = (title: string): string => {
  const v = variationOf(title);
  // Small words don't count towards the two initials, in either case: "The Pearl of the Sea" gives
  // PS.
  const words = title.split(' ').filter(word => !/^(the|and|of|s|logo)$/i.test(word));
  const initials = words
    .slice(0, 2)
    .map(word => word.charAt(0).toUpperCase())
    .join('');
  return svgDocument(
    240,
    240,
    at(120, 120, 1, [
      disc(0, 0, 120, v.pick(['#16305a', '#1c4a48', '#5a2232', '#3d2c1e', '#33294f'])),
      line('M0-106a106 106 0 1 0 .1 0', '#d9b163', 3),
      around(v.pick([4, 12, 36]), () => shape('M0-99l3 6-3 6-3-6z', '#d9b163')),
      text(0, 26, 76, '#fbf1d8', initials, 'Georgia, serif'),
    ]),
  );
};

/**
 * A public deck takes three neighbouring names, wrapping round at the end: deck 2 starts at index
 * 6 and gets Café, Lounge and Restaurant.
 */
const PUBLIC_ROOMS = ['Lounge', 'Restaurant', 'Shops', 'Theatre', 'Bar', 'Library', 'Café'];

/** A deck from above, bow up. The last number in the title is the deck. */
export const deckPlan = (title: string): string => {
  const v = variationOf(title);
  // The pattern takes the last run of digits, and a title without digits counts as deck 1.
  const deck = Number(/(\d+)\D*$/.exec(title)?.[1] ?? 1);
  const hasStaterooms = deck === 1 || (deck >= 4 && deck <= 8);
  // Room numbers run on through the three sections, odd on the left and even on the right. On deck
  // 6, section 1, row 3, the right-hand room is 6000 + 13 * 2 + 1 + 1, which is 6028. Ten rows of
  // 28, less the gap of 2, fill the same 278 as a public room.
  const staterooms = (section: number): Svg =>
    times(10, row =>
      [44, 246].map((x, side) => [
        rect(x, row * 28, 70, 26, section === 1 ? '#f3dfae' : '#c4dff0', 2),
        text(x + 35, row * 28 + 18, 13, '#17263a', String(deck * 1000 + (section * 10 + row) * 2 + side + 1)),
      ]),
    );
  const room = (name: string): Svg => [
    rect(44, 0, 272, 278, v.pick(['#cfe6d8', '#f3dfae', '#f2d0c4', '#c4dff0']), 10),
    text(180, 146, 22, '#17263a', name),
  ];
  // The same path serves for the fill and the outline, so the two can't drift apart.
  const hull = 'M180 12Q326 110 328 260V1230q0 56-70 58H102q-70-2-70-58V260Q34 110 180 12z';
  return svgDocument(360, 1300, [
    shape(hull, '#fbfaf6'),
    line(hull, '#16305a', 4),
    text(180, 170, 30, '#16305a', `Deck ${deck}`),
    times(3, section =>
      at(0, 250 + section * 340, 1, [
        hasStaterooms
          ? [staterooms(section), rect(138, 0, 84, 278, '#e6e9ee', 4)]
          : room(
              deck === 9 && section === 1
                ? 'Pool'
                : (PUBLIC_ROOMS[(deck * 3 + section) % PUBLIC_ROOMS.length] ?? ''),
            ),
        section < 2 && [
          rect(110, 292, 140, 34, '#16305a', 6),
          text(180, 314, 14, '#ffffff', 'Lifts and stairs'),
        ],
      ]),
    ),
  ]);
};
