/*
 * Draws the rooms on board: restaurant, theatre, spa, cabin and shop, each filling 800 by 600.
 * Where a room looks out to sea, the seascape is painted first and `wallWith` lays a wall with
 * holes over it, so the wall must come second. Furniture and people are small drawings with their
 * foot at the origin; `at` sets them on the floor, and a negative scale mirrors them for the other
 * side. A scene picks its main colours first and uses them again throughout, which keeps walls,
 * fabrics and goods in tune.
 */
import { wineGlass } from './food';
import { ANY_LIGHT, DAYLIGHT, frond, island, leaf, SUNSET, seascape } from './nature';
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

/**
 * The dining room's floor pattern appends two digits of opacity, so this must stay a six-digit
 * colour.
 */
const BRASS = '#d9b163';

/** A wall over the whole picture, with holes. Their outlines must run counter-clockwise. */
const wallWith = (windows: string, fill: string, frame: string): Svg => [
  shape(`M0 0H800V600H0z${windows}`, fill),
  line(windows, frame, 6),
];

/**
 * Flame and glow are placed from the height: at 70 the flame runs from -98 to -72.
 */
const candle = (height: number): Svg => [
  glow(0, -height - 12, 70, '#ffd58a'),
  rect(-20, -height, 40, height, down('#fff0c8', '#ecd5ae'), 5),
  shape(`M0 ${-height - 28}q13 18 0 26q-13-8 0-26`, down('#ffb340', '#fffbe0')),
];

/**
 * The cord runs 200 up, so even at 0.55 of the size and y = 90 it passes the picture's top edge.
 * The strands are 8 apart over twice half, hence half / 4 + 1 of them: 28 gives 8, from -28 to 28.
 */
const chandelier = (): Svg => [
  glow(0, 30, 170, '#ffdf9e'),
  line('M0-200V0', BRASS, 3),
  [78, 54, 28].map((half, tier) => [
    times(half / 4 + 1, i => line(`M${i * 8 - half} ${tier * 20}v${20 + (i % 2) * 6}`, '#fff4d2e0', 3.5)),
    line(`M${-half - 2} ${tier * 20}H${half + 2}`, BRASS, 4),
  ]),
];

/**
 * The chairs come before the cloth, which hides the inner edge of their seats.
 */
const laidTable = (velvet: string): Svg => [
  shadow(0, 4, 220, 22),
  [1, -1].map(side =>
    at(side * 140, 0, side, [
      line('M-30-56l-4 56M30-56l8 56', '#2c1c14', 6),
      shape('M-42-72h58l8-88q16-14 28 2L40-50h-82z', down(mix(velvet, '#ffffff', 0.18), velvet)),
    ]),
  ),
  shape(
    'M-112-108L-120-8q30 14 60 6q30 12 60 4q30 8 60-4q30 8 60-6L112-108z',
    across('#d9d0c2', '#fffaf0', '#f4ecdd', '#c9bfb0'),
  ),
  line('M-60-84V-6M0-80V0M60-84V-6', '#00000012', 5),
  oval(0, -108, 112, 22, '#fffdf8'),
  [1, -1].map(side => [
    oval(side * 72, -106, 28, 7, BRASS),
    oval(side * 72, -107, 25, 6, '#ffffff'),
    at(side * 38, -112, 0.27, wineGlass('#9c1f3a')),
  ]),
  at(0, -106, 0.45, candle(70)),
];

export const diningRoom = (v: Variation): Svg => {
  const [wall, velvet] = v.pick([
    ['#1d3350', '#c98a3c'],
    ['#4a2230', '#1f6b6b'],
    ['#1c4240', '#c4604a'],
    ['#5a3c28', '#27406b'],
    ['#33294f', '#b9486a'],
  ] as const);
  // Each outline goes right along the sill, up, and back over the top, which is the
  // counter-clockwise run that wallWith needs. The arches span 0 to 170, 210 to 380, 420 to 590
  // and 630 to 800; the bars below at 85, 295, 505 and 715 are their middles and have to move with
  // them.
  const arches = [-10, 200, 410, 620].map(x => `M${x + 10} 350h170V170a85 85 0 0 0-170 0z`).join('');
  return [
    seascape(v, v.pick([SUNSET, ...ANY_LIGHT]), 270),
    wallWith(arches, down(mix(wall, '#000000', 0.3), mix(wall, '#ffcf8a', 0.22)), BRASS),
    [85, 295, 505, 715].map(x => line(`M${x} 86V350M${x - 85} 170h170`, BRASS, 2)),
    rect(0, 385, 800, 215, down(mix(wall, '#b9864a', 0.4), mix(wall, '#000000', 0.45))),
    times(5, row =>
      times(14, i => oval(i * 64 + (row % 2) * 32, 410 + row * 42, 8 + row * 2, 2 + row, `${BRASS}28`)),
    ),
    [110, 690].map(x => [at(x, 425, 0.55, laidTable(velvet)), at(x, 90, 0.55, chandelier())]),
    at(400, 140, 1, chandelier()),
    at(400, 480, 1.1, laidTable(velvet)),
  ];
};

/**
 * The limbs come first, so that the dress covers where they join.
 */
const dancer = (dress: string): Svg => [
  shadow(0, 0, 56, 7),
  line('M-4-60L-2-2M6-62l30 26 26-8M-8-122l-26-16-12-28M8-122l30-6 24-18', '#e9b48f', 7),
  shape(
    'M-12-128h24l-4 32Q40-84 58-60Q30-40 0-48Q-34-38-54-58Q-36-84-8-96z',
    down(mix(dress, '#ffffff', 0.3), dress),
  ),
  disc(-2, -146, 13, '#33201a'),
  disc(-10, -158, 7, '#33201a'),
  disc(1, -142, 10.5, '#e9b48f'),
];

export const theatre = (v: Variation): Svg => {
  const [velvet, backdrop] = v.pick([
    ['#a81c34', '#2b2a78'],
    ['#6a2388', '#124a78'],
    ['#17527f', '#6a2468'],
  ] as const);
  // Eleven stops, plain velvet at even places and 45 percent darker at odd ones, give five dark
  // folds with plain velvet at both edges.
  const folds = across(...Array.from({ length: 11 }, (_, i) => mix(velvet, '#000000', (i % 2) * 0.45)));
  // Painted from the backdrop towards the viewer, so the curtains cover the sides of the stage and
  // the second row of seats overlaps the first. side = 1 puts a curtain at x = 0, side = -1 a
  // mirrored one at x = 800.
  return [
    rect(0, 0, 800, 600, down('#0f0c26', backdrop, '#0f0c26')),
    times(70, () => disc(v.between(120, 680), v.between(80, 370), v.between(0.7, 2.2), '#ffeec0b0')),
    glow(400, 330, 250, v.pick(['#ff9ac4', '#ffc978', '#7fdcff'])),
    [150, 190].map(radius =>
      at(
        400,
        385,
        1,
        times(19, i => at(0, 0, 1, disc(0, -radius, 4, '#ffe9ae'), i * 10 - 90)),
      ),
    ),
    rect(0, 392, 800, 60, down('#8a5430', '#c98c50')),
    [290, 400, 510].map((x, i) => [
      shape(`M${i * 220 + 170} 40h20L${x + 76} 424H${x - 76}z`, down('#fff6d060', '#fff6d014')),
      oval(x, 424, 76, 13, '#fff3c880'),
    ]),
    [290, 510].map((x, i) => at(x, 420, i ? 0.8 : -0.8, dancer('#f6c453'))),
    at(400, 430, 1.05, dancer(v.pick(['#f0405f', '#35c4c9', '#f7f0ff']))),
    [1, -1].map(side =>
      at(400 - side * 400, 0, side, [
        shape('M0 0H230Q210 220 96 320Q130 380 136 452H0z', folds),
        line('M0 330q56 10 100-10', BRASS, 8),
      ]),
    ),
    times(5, i => [
      shape(`M${i * 160} 0h160v56q-80 64-160 0z`, down(mix(velvet, '#000000', 0.5), velvet)),
      line(`M${i * 160} 56q80 64 160 0`, BRASS, 4),
    ]),
    rect(0, 452, 800, 148, '#140d1c'),
    times(16, i => [glow(25 + i * 50, 452, 24, '#ffdf9e'), disc(25 + i * 50, 452, 3.5, '#fff6d8')]),
    times(2, row =>
      times(11, i =>
        rect(
          i * (78 + row * 16) - row * 40,
          494 + row * 54,
          68 + row * 16,
          90,
          down(mix(velvet, '#000000', 0.3 + row * 0.15), '#140d1c'),
          22,
        ),
      ),
    ),
  ];
};

const blossom = (colour: string): Svg => [
  around(5, () => shape('M0 0C-24-14-18-44 4-42C22-36 16-12 0 0', down(colour, '#fff6e6'))),
  disc(0, 0, 9, outward('#f6b02e', '#ffd96600')),
];

const stones = (v: Variation): Svg =>
  times(5, i => {
    // The square term tightens the pile as the stones get thinner: y runs -24, -64.2, -100.8,
    // -133.8, -163.2. The loop starts at the bottom, so each stone lies on the one before.
    const [x, y] = [v.between(-6, 6), -24 - i * 42 + i * i * 1.8];
    return [
      oval(x, y, 96 - i * 16, 27 - i * 2.5, down('#6f7a80', '#3a4348', '#22292e')),
      oval(x - 16, y - 13 + i, 44 - i * 8, 4, '#ffffff28'),
    ];
  });

/**
 * The top roll's centre is about 89 from either lower one, less than two radii of 46, so it rests
 * on both without a gap.
 */
const towels = (colour: string): Svg =>
  [
    [-46, -44],
    [46, -44],
    [0, -120],
  ].map(([x = 0, y = 0]) =>
    at(x, y, 1, [
      disc(0, 0, 46, down(colour, mix(colour, '#5a4a3a', 0.25))),
      line('M0 0q8-8 12 2t-12 16t-22-20t26-26t30 30t-20 34', '#5a4a3a48', 3),
    ]),
  );

/**
 * The tallest bottle is listed last because it stands in front: the centres are 62 apart and the
 * bodies 68 wide. Label and leaf are shares of the height, so they fit each size.
 */
const oils = (v: Variation): Svg =>
  [
    [-62, 120],
    [62, 96],
    [0, 160],
  ].map(([x = 0, height = 0]) => {
    const glass = v.pick(['#b9702a', '#4f8f7c', '#d99a8a']);
    return [
      rect(x - 11, -height - 30, 22, 34, BRASS, 4),
      rect(
        x - 34,
        -height,
        68,
        height,
        across(glass, mix(glass, '#ffffff', 0.35), glass, mix(glass, '#000000', 0.3)),
        16,
      ),
      rect(x - 24, -height * 0.66, 48, height * 0.42, '#fbf4e4', 3),
      at(x, -height * 0.3, height / 620, leaf('#6a9a62')),
    ];
  });

export const spa = (v: Variation): Svg => {
  const wall = v.pick(['#3f7a70', '#a9826a', '#6f8f62', '#7a6f9a', '#4a7f9a']);
  const petals = v.pick(['#ffffff', '#f58fb4', '#ffc2a0']);
  // SVG leaves out an arc that ends where it starts, so the round window ends 0.1 to the side. It
  // reaches down to y = 420, and the floor, painted later from 396 on, cuts off its foot and the
  // bamboo's. byTitle gets finished drawings here, so stones and oils are both built, with their
  // random draws, whichever is shown.
  return [
    seascape(v, v.pick(DAYLIGHT), 300),
    wallWith(
      'M400 70a175 175 0 1 0 .1 0z',
      down(mix(wall, '#000000', 0.25), mix(wall, '#ffffff', 0.35)),
      '#f3e6cc',
    ),
    [30, 74, 120, 690, 742].map(x =>
      at(
        x,
        420,
        1,
        [
          rect(-9, -440, 18, 440, across('#a9c46a', '#5f8a3f')),
          times(5, i => [
            rect(-11, -i * 90 - 50, 22, 4, '#456b30', 2),
            at(0, -i * 90 - 50, v.between(0.26, 0.42), leaf('#5f9a4a'), v.pick([-64, 56])),
          ]),
        ],
        v.between(-4, 4),
      ),
    ),
    rect(0, 396, 800, 204, down('#d9b88a', '#8a6038')),
    times(7, i => rect(0, 404 + i * i * 3.4 + i * 8, 800, 1.5, '#4a2c1430')),
    shadow(400, 452, 240, 24),
    at(545, 432, 1, candle(78)),
    at(590, 456, 1, candle(46)),
    at(
      390,
      452,
      1.05,
      v.byTitle({
        'stone|massage': stones(v),
        'facial|skin|oil|aroma|hair|nail': oils(v),
        'wrap|bath|therm|body': towels('#fffaf0'),
      }),
    ),
    [-80, -48].map(angle => at(262, 452, 0.5, leaf('#3f8a55'), angle)),
    at(262, 444, 1, blossom(petals)),
    at(488, 468, 0.7, blossom(petals), 30),
  ];
};

/**
 * Each angle gives two fronds, the second mirrored and turned the other way. The pot comes last
 * and hides where they meet.
 */
const pottedPalm = (): Svg => [
  [-84, -58, -34].map(angle => [
    at(0, -56, 0.95, frond('#2f7a52'), angle),
    at(0, -56, -0.9, frond('#3f9160'), -angle),
  ]),
  shape('M-32-62h64L24 0h-48z', across('#fbf7ee', '#cfc4b2')),
];

export const stateroom = (v: Variation): Svg => {
  const light = v.pick(ANY_LIGHT);
  const accent = v.pick(['#1f4a78', '#1f7a78', '#b9603f', '#6a4a80']);
  // The window's outline runs counter-clockwise again, and the curtains lap 20 over both its
  // sides. Inside their map, light is a share of white and hides the scene's light.
  return [
    seascape(v, light, 250),
    at(v.between(300, 500), 251, 0.5, island(light)),
    wallWith('M190 322H610V90H190z', down('#e2d2ba', '#f4e9d6'), '#fffaf0'),
    line('M400 90V322', '#fffaf0', 5),
    [140, 590].map(x =>
      rect(
        x,
        70,
        70,
        340,
        across(...[0, 0.3, 0, 0.3, 0, 0.3].map(light => mix(accent, '#ffffff', light))),
        4,
      ),
    ),
    line('M126 70H674', BRASS, 6),
    rect(0, 430, 800, 170, down('#b9a080', '#8a7054')),
    [170, 630].map(x => [
      glow(x, 320, 110, '#ffe2a0'),
      rect(x - 42, 384, 84, 76, '#7a5234', 4),
      line(`M${x - 34} 418h68M${x - 6} 402h12M${x} 384v-44`, BRASS, 3),
      shape(`M${x - 20} 298h40l12 44h-64z`, '#fff3d0'),
    ]),
    at(50, 480, 1, pottedPalm()),
    rect(240, 306, 320, 110, down('#9a7048', '#6f4c2e'), 14),
    shadow(400, 560, 300, 34),
    shape('M246 384H554L630 500v52H170v-52z', down('#ffffff', '#f6f1e8', '#d9d0c2')),
    [262, 408].map(x => [
      rect(x, 334, 130, 60, down('#ffffff', '#e2dacb'), 20),
      rect(x + 30, 356, 70, 48, down(mix(accent, '#ffffff', 0.3), accent), 12),
    ]),
    shape(
      'M206 444H594l30 44v62H176v-62z',
      down(mix(accent, '#ffffff', 0.2), accent, mix(accent, '#000000', 0.3)),
    ),
    line('M202 455H598M180 488H620', BRASS, 2),
  ];
};

const bag = (colour: string): Svg => [
  line('M-24-112q0-44 24-44t24 44', BRASS, 4),
  shape('M-54-120H54L62 0H-62z', across(mix(colour, '#ffffff', 0.15), colour)),
  shape('M42-120H54L62 0H44z', '#00000024'),
  at(
    -4,
    -60,
    1,
    around(4, () => shape('M0-22l5 17L0 0l-5-5z', '#fff3d6')),
  ),
];

const gift = (colour: string): Svg => [
  rect(-44, -64, 88, 64, colour, 3),
  rect(-48, -74, 96, 18, mix(colour, '#ffffff', 0.2), 3),
  rect(-6, -74, 12, 74, BRASS),
  line('M0-76q-36-34-30-6q14 8 30 6q36-34 30-6q-14 8-30 6', BRASS, 5),
];

export const shop = (v: Variation): Svg => {
  const wall = v.pick(['#1d3a55', '#1f4f4a', '#5a2c40']);
  const colours = ['#e8705c', '#2f9a9a', '#f2c14e', '#e79ab0', '#5a86c4'];
  // pick chooses the function, bag or gift, which is then called with a colour. At 0.42 a bag with
  // its handle is about 66 high and fits the 90 between shelves. Beige in the colours sets these
  // goods back behind the three in front.
  return [
    rect(0, 0, 800, 600, wall),
    [50, 295, 540].map(x => [
      shape(`M${x} 400V170a105 105 0 0 1 210 0V400z`, down('#fff0cc', '#d9b684')),
      line(`M${x} 400V170a105 105 0 0 1 210 0V400`, BRASS, 5),
      [190, 280, 370].map(y => [
        rect(x, y, 210, 5, '#8a6038'),
        times(3, i =>
          at(x + 42 + i * 63, y, 0.42, v.pick([bag, gift])(mix(v.pick(colours), '#f0d9ac', 0.35))),
        ),
      ]),
    ]),
    rect(0, 400, 800, 200, down('#f4eee4', '#b9ae9e')),
    shadow(410, 466, 220, 20),
    at(445, 450, 1.35, bag(wall)),
    at(325, 462, 1.1, bag(v.pick(colours))),
    at(530, 472, 1, gift(v.pick(colours))),
  ];
};
