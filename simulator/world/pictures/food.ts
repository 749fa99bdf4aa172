/*
 * Draws food and drink as SVG fragments for pictures 800 wide and 600 high. For a meal, `dish` or
 * `dessert` lets the title choose what is served and hands it to `placeSetting`, which paints
 * table, cutlery and plate under it; `wine`, `bar` and `cafe` build their own surroundings. Within
 * an array a later entry is painted over the earlier ones, so the order of entries is the order of
 * depth. Food is drawn around the origin and moved to the plate's centre, while glasses and
 * bottles have their foot at the origin, so that they can be set down on a counter.
 */
import { ANY_LIGHT, leaf, seascape } from './nature';
import {
  across,
  around,
  at,
  disc,
  down,
  glow,
  line,
  mix,
  outward,
  oval,
  rect,
  type Svg,
  shadow,
  shape,
  times,
} from './svg';
import type { Variation } from './variation';

/** Scatters shapes over a circle around the origin. */
const strew = (v: Variation, count: number, radius: number, draw: () => Svg) =>
  times(count, i =>
    at(
      0,
      0,
      1,
      at(radius * Math.sqrt((i + 0.5) / count), 0, v.between(0.8, 1.15), draw(), v.between(0, 360)),
      i * 137.5,
    ),
  );

const herb = (size: number, colour = '#3f8f3c') => at(0, 0, size, leaf(colour));
const tomato = [disc(0, 0, 13, outward('#f4694a', '#cf2f22')), oval(-4, -5, 4, 2.5, '#ffffff90')];
/**
 * Each of the eight wedges fills about 40 of its 45 degrees, so the pale disc shows between them.
 */
const citrus = (peel: string) => [
  disc(0, 0, 30, peel),
  disc(0, 0, 26, '#fffbe0'),
  around(8, () => shape('M0-3L-8-22q8-4 16 0z', peel)),
];
/**
 * The stalks lean 0, 2, 4, 6 and 8 degrees, so the bundle opens towards the tips.
 */
const asparagus = times(5, i =>
  at(
    i * 13,
    (i % 2) * 8,
    1,
    [line('M0-70V70', i % 2 ? '#5c9c3c' : '#76b04a', 10), oval(0, -74, 7, 15, '#3f7a35')],
    i * 2,
  ),
);
const berry = (colour: string) => [disc(0, 0, 10, colour), disc(-3, -3, 2.5, '#ffffff70')];

/**
 * The meat is two outlines, the smaller and lighter over the darker, which leaves a seared rim.
 * Through strew's square root the three tomatoes land about 9, 16 and 20 units from their centre
 * and do not bunch in the middle.
 */
const steak = (v: Variation): Svg => [
  line('M-96 62Q-20 132 76 84', '#6b2a1a', 9),
  at(52, -12, 1, asparagus, -16),
  at(
    -36,
    -4,
    1,
    [
      shape('M-66-40Q-40-88 22-72Q74-54 62 10Q56 78-8 76Q-50 72-52 30Q-80 0-66-40', '#4a2213'),
      shape(
        'M-62-42Q-38-84 20-70Q68-52 57 6Q50 68-8 66Q-46 62-47 26Q-74-2-62-42',
        outward('#a85a32', '#73361c'),
      ),
      line('M-50-24l56-36M-42 8l80-52M-32 36l78-50M-16 56l56-36', '#34160c', 5),
      rect(-14, -20, 30, 26, '#fbe59a', 7),
      strew(v, 12, 34, () => oval(0, 0, 3.5, 1.5, '#4f9a3f')),
    ],
    -12,
  ),
  at(
    52,
    82,
    1,
    strew(v, 3, 22, () => tomato),
  ),
];

const salmon = (v: Variation): Svg => [
  disc(0, 0, 104, '#f3e6b4'),
  at(-26, -26, 1.1, asparagus, 62),
  at(
    0,
    0,
    1,
    [
      rect(-42, -80, 88, 164, '#b9552c', 20),
      rect(-44, -82, 84, 158, across('#f9a070', '#ee7844'), 20),
      times(7, i => line(`M-36 ${i * 19 - 54}q34-20 68 0`, '#ffdcc0', 2.5)),
      strew(v, 12, 34, () => oval(0, 0, 4, 1.5, '#3f8f3c')),
    ],
    -24,
  ),
  at(76, -58, 1, citrus('#f6d23c')),
  at(
    -70,
    68,
    1,
    strew(v, 7, 24, () => herb(0.16)),
  ),
];

/**
 * Each strand is a dark stroke 8 wide under a light one 5.5 wide, which leaves an edge of 1.25 on
 * both sides. Both strokes belong to one strewn item, so a later strand crosses an earlier one
 * with its edges intact.
 */
const pasta = (v: Variation): Svg => [
  disc(0, 0, 98, '#d9a441'),
  strew(v, 70, 74, () => [
    line('M-34 0q34-40 68 0', '#cf9a38', 8),
    line('M-34 0q34-40 68 0', '#f7d77c', 5.5),
  ]),
  strew(v, 22, 36, () => disc(0, 0, 15, v.pick(['#cf3f24', '#dd5230']))),
  strew(v, 6, 84, () => tomato),
  strew(v, 30, 60, () => rect(0, 0, 6, 2.5, '#fff8dc')),
  around(3, () => herb(0.22)),
];

/**
 * strew starts every layer on the same ray. The extra turns of 70 and 200 degrees move the last
 * two layers off the tomatoes' pattern.
 */
const salad = (v: Variation): Svg => [
  strew(v, 46, 74, () => herb(0.3, v.pick(['#5aa63f', '#86c44e', '#2f7d3a', '#a9d468', '#7a2f4f']))),
  strew(v, 8, 88, () => tomato),
  at(
    0,
    0,
    1,
    strew(v, 6, 76, () => [disc(0, 0, 16, '#3f8a3c'), disc(0, 0, 13.5, '#e2f2bc')]),
    70,
  ),
  at(
    0,
    0,
    1,
    strew(v, 11, 84, () => rect(0, 0, 14, 14, '#fffaf0', 3)),
    200,
  ),
];

/**
 * The outermost red slice lies at 100 * sqrt(9.5 / 10) = 97.5 and has a radius of at most 15 *
 * 1.15, so it stays on the sauce, which ends at 117. The six cuts come last because they must run
 * over the toppings.
 */
const pizza = (v: Variation): Svg => [
  disc(0, 0, 138, outward('#e9b565', '#efc37a', '#efc37a', '#c9853c')),
  disc(0, 0, 117, '#cf4427'),
  strew(v, 22, 96, () => oval(0, 0, 22, 17, '#fbe9b0')),
  at(
    0,
    0,
    1,
    strew(v, 10, 100, () => [
      disc(0, 0, 15, '#b02f22'),
      disc(4, 3, 2, '#f0a080'),
      disc(-5, -3, 2, '#f0a080'),
    ]),
    50,
  ),
  strew(v, 8, 84, () => herb(0.16)),
  around(6, () => line('M0 0V136', '#7a2f1666', 2)),
];

const soup = (v: Variation): Svg => [
  shadow(6, 10, 136, 136),
  disc(0, 0, 118, '#fffdf8'),
  disc(0, 0, 104, v.pick([outward('#f7b044', '#e2832a'), outward('#ea6a40', '#c43f26')])),
  line('M0 0q16-12 22 6t-24 30t-42-38t50-50t62 56', '#fff6e0', 6),
  strew(v, 6, 44, () => rect(0, 0, 15, 15, '#c98a3c', 3)),
  strew(v, 18, 80, () => oval(0, 0, 4, 2, '#3f7f35')),
];

/**
 * Both rows are centred by starting one and a half steps left of the middle: 54 * 1.5 = 81 and 56
 * * 1.5 = 84.
 */
const sushi = (v: Variation): Svg => [
  times(4, i =>
    at(
      i * 54 - 81,
      -42,
      1,
      [
        rect(-20, -44, 42, 90, '#e9e2d2', 18),
        rect(-22, -40, 42, 78, i % 2 ? '#d9404a' : '#f8935c', 12),
        times(4, k => line(`M-16 ${k * 16 - 20}l30-10`, '#ffffff70', 2)),
      ],
      6,
    ),
  ),
  times(4, i =>
    at(
      i * 56 - 84,
      50,
      1,
      [
        disc(0, 0, 26, '#1c2e24'),
        disc(0, 0, 22, '#fffaf0'),
        disc(-3, -2, 9, '#f47f4a'),
        disc(6, 5, 6, '#86bb4a'),
      ],
      v.between(0, 360),
    ),
  ),
  at(
    0,
    104,
    1,
    around(5, () => herb(0.1, '#86bb4a')),
  ),
];

/**
 * Seen from above, a lower layer shows only where it is wider. The cheese has a half side of 62,
 * hidden by the patty's 73, but its corners reach about 84 and stick out; the lettuce reaches 68 +
 * 17 = 85.
 */
const burger = (v: Variation): Svg => [
  at(
    68,
    26,
    1,
    strew(v, 22, 40, () => rect(-5, -34, 10, 68, v.pick(['#f6c850', '#e9ae38', '#fad872']), 3)),
  ),
  at(
    -40,
    -12,
    1,
    [
      shadow(4, 8, 100, 100),
      around(14, () => disc(0, 68, 17, '#6db33f')),
      rect(-62, -62, 124, 124, '#f9bd2e', 8),
      disc(0, 4, 73, '#59301a'),
      disc(0, 0, 69, outward('#f0b868', '#e09c48', '#b96c26')),
      strew(v, 30, 54, () => oval(0, 0, 4, 2, '#fff3d6')),
    ],
    20,
  ),
  at(26, 100, 1, [disc(0, 0, 24, '#ffffff'), disc(0, 0, 19, '#c92f20')]),
];

/**
 * The defaults in the egg positions never apply, as both pairs are complete; they are for the type
 * checker, which sees arrays of unknown length.
 */
const breakfast = (v: Variation): Svg => [
  [0, 1].map(i =>
    at(
      48 + i * 16,
      i * 26 - 50,
      1,
      [rect(-44, -44, 88, 88, '#b9762f', 16), rect(-38, -38, 76, 76, outward('#e2a955', '#f4d594'), 12)],
      14 + i * 18,
    ),
  ),
  [0, 1].map(i => [
    line(`M-40 ${76 + i * 24}q20-14 40-4t40-4t34-8`, '#a83c28', 18),
    line(`M-40 ${76 + i * 24}q20-14 40-4t40-4t34-8`, '#f0b79a', 4),
  ]),
  [
    [-48, -52],
    [-60, 20],
  ].map(([x = 0, y = 0]) =>
    at(
      x,
      y,
      1,
      [
        shadow(2, 3, 60, 56),
        shape('M-48-8Q-44-48 0-44Q50-48 48 0Q52 42 4 44Q-54 44-48-8', '#ffffff'),
        disc(0, 0, 19, outward('#ffc933', '#f59f16')),
        oval(-6, -7, 5, 3, '#ffffffa0'),
      ],
      v.between(0, 90),
    ),
  ),
  strew(v, 18, 80, () => oval(0, 0, 3, 1.5, '#3f8f3c')),
];

const tableTop = (v: Variation): Svg => {
  const colour = v.pick(['#26343f', '#7a4e30', '#1f4a4c', '#cdb896', '#46302c', '#28395c']);
  // Joints and grain are translucent, so they work on all six colours. The glow lies up and left
  // of the plate, in keeping with shadows that fall down and to the right.
  return [
    rect(0, 0, 800, 600, colour),
    times(6, i => rect(0, i * 104 + 36, 800, 2, '#00000028')),
    times(50, () => oval(v.between(0, 800), v.between(0, 600), v.between(40, 140), 1, '#ffffff0e')),
    glow(360, 240, 520, mix(colour, '#ffffff', 0.3)),
  ];
};

/**
 * The food is enlarged by 1.06 and turned by up to 25 degrees either way. It has to keep within
 * about 139 units of the origin to stay in the 148-unit well: the pizza's 138 becomes 146. One
 * white is listed twice among the plate colours, which gives it two of the four places.
 */
const placeSetting = (v: Variation, food: Svg): Svg => {
  const steel = across('#f4f6f8', '#aeb6bf');
  return [
    tableTop(v),
    at(
      165,
      310,
      1,
      [
        rect(-58, -146, 124, 304, '#00000028', 6),
        rect(-62, -152, 124, 304, v.pick(['#efe7d8', '#c9d6d2', '#d9a58a']), 4),
        rect(-50, -152, 3, 304, '#00000018'),
      ],
      -5,
    ),
    at(
      176,
      310,
      1,
      shape(
        'M-17-120h5v44h6v-44h4v44h6v-44h4v44h5v-44h4v58q0 18-12 26l3 156q-8 10-16 0l3-156q-12-8-12-26z',
        across('#c9cfd6', '#8a939e'),
      ),
    ),
    at(618, 320, 1, shape('M-8-134q28 30 22 134h-8l3 130q-9 10-17 0z', steel)),
    at(676, 128, 1, [
      shadow(10, 12, 70, 70),
      disc(0, 0, 56, '#ffffff48'),
      disc(0, 0, 44, v.pick([outward('#a81f3c', '#5c0f24'), outward('#f9eab0', '#dfc063')])),
      line('M-44-22A50 50 0 0 1-6-49', '#ffffffc0', 3),
    ]),
    at(690, 500, 1, [strew(v, 6, 30, () => herb(0.26, '#4f8f4a')), at(-40, 36, 1, citrus('#f6d23c'))]),
    shadow(410, 316, 212, 212),
    disc(400, 300, 182, down('#ffffff', '#e6e1d8')),
    disc(400, 300, 176, v.pick(['#fbf9f4', '#fbf9f4', '#bcd3d4', '#e9dcc2'])),
    disc(400, 300, 148, down('#e4dfd5', '#faf8f3', '#ffffff')),
    at(400, 300, 1.06, food, v.between(-25, 25)),
  ];
};

/**
 * byTitle hands back a draw function here, not a drawing, so only the chosen meal is built. The
 * keys are pieces of words, such as 'ital', and a title like 'seafood chowder' fits more than one
 * of them.
 */
export const dish = (v: Variation): Svg =>
  placeSetting(
    v,
    v.byTitle({
      'burger|sandwich|slider|fries|club': burger,
      'pizza|flatbread': pizza,
      'sushi|roll|sashimi|asia': sushi,
      'soup|bisque|chowder|broth|curry': soup,
      'salad|greens|garden|veg': salad,
      'egg|breakfast|omelet|toast': breakfast,
      'fish|salmon|sea|halibut|cod|catch|shrimp': salmon,
      'pasta|trattoria|spaghetti|noodle|linguine|ital': pasta,
      'steak|grill|beef|lamb|rib|chop|chicken': steak,
    })(v),
  );

export const dessert = (v: Variation): Svg => {
  const [filling, fruit] = v.byTitle({
    'choc|brownie|cocoa': ['#4a2617', '#d92f4f'],
    'lemon|lime|mango|custard': ['#f9d75c', '#3d4a94'],
    'berry|cheese|cream': ['#f6b4c0', '#c9203f'],
  } as const);
  // The 22 crust discs are about 25 apart and 30 across, so they merge into a wavy edge beyond the
  // tart's 92. The berries reach about 47 from the centre and the cream starts at 64 - 13 = 51, so
  // they keep clear of each other. The sugar falls last, over tart and plate.
  return placeSetting(v, [
    times(7, i => at(0, 0, 1, disc(0, 124, 9 - i, fruit), i * 12 - 30)),
    shadow(4, 8, 118, 118),
    around(22, () => disc(0, 88, 15, '#d99f54')),
    disc(0, 0, 92, '#e9bb74'),
    disc(0, 0, 84, outward(mix(filling, '#ffffff', 0.18), filling)),
    around(10, () => at(0, 64, 1, [around(7, () => disc(0, 7, 6, '#fffaf0')), disc(0, 0, 5, '#efe0c8')])),
    strew(v, 15, 36, () => berry(v.pick([fruit, fruit, '#33356e']))),
    around(2, () => herb(0.16, '#56ad52')),
    strew(v, 50, 130, () => disc(0, 0, 1.2, '#ffffffc0')),
  ]);
};

/**
 * White at a quarter opacity, since the scene behind must show through.
 */
const GLASS = '#ffffff40';
/**
 * top is negative, because y grows downwards and the foot is at 0.
 */
const stem = (top: number): Svg => [line(`M0 ${top}V-3`, '#ffffff90', 5), oval(0, 0, 38, 6, '#ffffff80')];

export const wineGlass = (wine: string): Svg => [
  stem(-84),
  shape('M-34-200Q-66-96 0-82Q66-96 34-200z', GLASS),
  shape('M-42-148Q-44-94 0-86Q44-94 42-148z', down(wine, mix(wine, '#000000', 0.22))),
  oval(0, -148, 42, 5, mix(wine, '#ffffff', 0.22)),
  line('M-29-186q-12 44-2 70', '#ffffff90', 3),
];

/**
 * The body runs from -41 to 41 and so does the label; a new outline needs a new label width too.
 * The four colour stops, lightest left of the middle and darkest at the right, make the flat shape
 * look round.
 */
const bottle = (glass: string, foil: string): Svg => [
  shape(
    'M-13-300h26v66q0 18 14 32t14 40V-8q0 8-8 8h-66q-8 0-8-8v-154q0-26 14-40t14-32z',
    across(glass, mix(glass, '#ffffff', 0.25), glass, mix(glass, '#000000', 0.4)),
  ),
  rect(-14, -302, 28, 58, foil, 3),
  rect(-41, -138, 82, 96, across('#e9dfc8', '#fffaec', '#d2c5a8')),
  disc(0, -104, 15, foil),
  line('M-24-74h48M-15-62h30', '#8a7a5c', 2.5),
];

/**
 * Two hex digits of opacity are appended, so colour must have exactly six. '12', '1e' and '30'
 * give about 7, 12 and 19 percent.
 */
const bokeh = (v: Variation, colour: string) =>
  times(26, () =>
    disc(v.between(0, 800), v.between(20, 360), v.between(8, 34), colour + v.pick(['12', '1e', '30'])),
  );

/**
 * The edge is at y = 420 and the glasses stand lower, at 452 to 462, so they rest on the surface
 * and not on its rim.
 */
const counter = (wood: string): Svg => [
  rect(0, 420, 800, 180, down(wood, mix(wood, '#000000', 0.6))),
  rect(0, 420, 800, 3, '#ffffff40'),
  oval(400, 470, 340, 44, outward('#ffe2b040', '#ffe2b000')),
];

export const wine = (v: Variation): Svg => {
  // In the first pattern \b does not count é as a letter, so 'ros' is found in 'rosé', while
  // 'rosemary' stays out.
  const [drink, glass, foil] = v.byTitle({
    '\\brose?\\b|blush': ['#f4a09a', '#d9827c', '#f3e6d8'],
    'white|blanc|chard|riesling|grigio|gris|brut|sparkl': ['#f3dd8a', '#7f8f34', '#d4ab4a'],
    'red|noir|cabernet|merlot|malbec|syrah|shiraz': ['#8f1834', '#1c2b1e', '#9c1f36'],
  } as const);
  const wall = v.pick(['#3d1f2c', '#1f3436', '#3a2a1e', '#222b48']);
  // This has to be the same string as the white wine's drink above. If only one of them changes,
  // white wine gets purple grapes.
  const grape = drink === '#f3dd8a' ? '#b5c95a' : '#5f2f66';
  // The grapes lie in rows of 5, 4, 3 and 2. Each row moves 11 right, about half the step of 21,
  // and 17 up, so it rests in the gaps of the row below.
  return [
    rect(0, 0, 800, 600, wall),
    glow(400, 280, 420, mix(wall, '#ffcf8a', 0.55)),
    bokeh(v, '#ffd9a0'),
    counter('#7a4a2a'),
    shadow(410, 456, 190, 16),
    at(372, 452, 1, bottle(glass, foil)),
    at(482, 458, 1, wineGlass(drink)),
    at(290, 420, 0.34, leaf('#4f8a3c'), -30),
    times(4, row =>
      times(5 - row, i =>
        at(
          236 + i * 21 + row * 11 + v.between(-2, 2),
          454 - row * 17,
          1.2,
          berry(mix(grape, '#000000', v.between(0, 0.25))),
        ),
      ),
    ),
  ];
};

const coupe = (drink: string): Svg => [
  stem(-104),
  shape('M-84-200H84L0-100z', GLASS),
  shape('M-69-185H69L0-104z', down(mix(drink, '#ffffff', 0.3), drink)),
  line('M-8-134l54-88', '#f3e2b8', 2.5),
  disc(6, -157, 11, '#b81f34'),
  line('M-84-200H84', '#ffffffb0', 2),
];

/**
 * A height of 180 gives a straw and floor(180 / 48) = 3 ice cubes; 104 gives two cubes and no
 * straw, as the condition then yields false. The fruit comes first and so stands behind the rim.
 */
const tumbler = (drink: string, height: number): Svg => [
  at(38, -height, 0.9, citrus('#f9a72b')),
  height > 150 && line(`M6-20L-20 ${-height - 34}l-24-10`, '#fff3dc', 5),
  shape(`M-46 ${-height}h92L39 0h-78z`, GLASS),
  shape(`M-42 ${22 - height}h84L36-12h-72z`, down(mix(drink, '#ffe9a0', 0.55), drink)),
  times(Math.floor(height / 48), i =>
    at(i % 2 ? 11 : -10, 46 - height + i * 32, 1, rect(-16, -16, 32, 32, '#ffffff55', 6), i * 28 + 12),
  ),
  line(`M-36 ${12 - height}L-31-20`, '#ffffff80', 3),
];

export const bar = (v: Variation): Svg => {
  const wall = v.pick(['#14303c', '#2f1c3a', '#33201a', '#16244a']);
  const drinks = ['#ee4f5f', '#f58a24', '#8fcf5a', '#2fb8d6', '#e0529a'];
  // The shelves are finished first and then dimmed by a sheet of the wall's colour at about two
  // thirds opacity; lights and glasses come after it and stay bright. 'a8' is appended to wall,
  // which therefore needs six hex digits.
  return [
    rect(0, 0, 800, 600, wall),
    glow(400, 240, 480, mix(wall, '#ffb864', 0.7)),
    [170, 320].map(y => [
      times(19, i =>
        at(
          16 + i * 43,
          y,
          v.between(0.26, 0.38),
          bottle(mix(v.pick(['#d98a2b', '#3f8f5c', '#b93a3a', '#7fb8cf']), wall, 0.3), '#c9a24e'),
        ),
      ),
      rect(0, y, 800, 7, '#ffcf8a'),
      rect(0, y + 7, 800, 40, down('#ffcf8a44', '#ffcf8a00')),
    ]),
    rect(0, 0, 800, 420, `${wall}a8`),
    bokeh(v, '#ffd9a0'),
    counter('#8a4f28'),
    shadow(400, 458, 240, 16),
    at(270, 452, 1.05, tumbler(v.pick(drinks), 180)),
    at(410, 462, 1.15, coupe(v.pick(drinks))),
    at(545, 455, 1, tumbler('#b9601c', 104)),
  ];
};

export const cafe = (v: Variation): Svg => {
  const china = v.pick(['#fbf7ee', '#2f7f86', '#d9694a', '#27406b', '#e9b949']);
  // The word breaks around 'tea' keep out words such as 'steamed'.
  const drink = v.byTitle({
    '\\btea\\b|chai|matcha': '#b9a23c',
    'latte|white|cappuc': '#c08a52',
    'espresso|mocha|choc': '#6b3c1e',
  });
  // The pastry's parts are listed from the ends to the middle, so that each covers the edge of its
  // outer neighbour. For i = 3 the part lies 63 to the side and 18 lower, at 0.49 of the middle
  // one's size.
  return [
    seascape(v, v.pick(ANY_LIGHT), 230),
    [110, 674].map(x => rect(x, 0, 16, 340, '#f6efe2')),
    rect(0, 322, 800, 18, '#f6efe2'),
    rect(0, 340, 800, 260, v.pick([down('#d9ab74', '#9a6538'), down('#f1ece4', '#c4bbae')])),
    times(24, () => oval(v.between(0, 800), v.between(350, 600), v.between(50, 150), 1, '#5a341418')),
    at(190, 385, 1, [
      shadow(0, 0, 50, 9),
      times(6, i => at(0, -56, v.between(0.42, 0.6), leaf(i % 2 ? '#3f8a55' : '#63a862'), i * 22 - 55)),
      shape('M-34-62h68L26 0h-52z', across('#fbf7ee', '#d2c8b8')),
    ]),
    at(375, 440, 1, [
      shadow(8, 14, 160, 32),
      oval(0, 4, 132, 28, mix(china, '#000000', 0.18)),
      oval(0, -1, 132, 26, china),
      shadow(0, 0, 70, 14),
      line('M80-104q56-8 46 32q-8 28-62 34', china, 13),
      shape(
        'M-90-122Q-88-12-34 0h68Q88-12 90-122z',
        across(mix(china, '#ffffff', 0.2), china, mix(china, '#000000', 0.22)),
      ),
      oval(0, -122, 90, 27, '#fffdf8'),
      oval(0, -120, 81, 22, outward(mix(drink, '#ffffff', 0.25), drink)),
      shape('M0-106C-64-120-30-142 0-127C30-142 64-120 0-106', '#fff6e4'),
      [-30, 2, 32].map(x => line(`M${x} -162q-16-20 0-40t0-42`, '#ffffff70', 6)),
    ]),
    at(590, 478, 1, [
      shadow(4, 12, 116, 26),
      oval(0, 4, 98, 22, '#fffdf8'),
      [3, -3, 2, -2, 1, -1, 0].map(i =>
        at(
          i * 21,
          Math.abs(i) * 6 - 24,
          1 - Math.abs(i) * 0.17,
          oval(0, 0, 21, 34, down('#f0bb62', '#d98c34', '#a95f20')),
          i * 17,
        ),
      ),
    ]),
  ];
};
