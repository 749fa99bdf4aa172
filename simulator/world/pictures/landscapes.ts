/*
 * Draws the outdoor pictures: ships, beaches, a town, ice, forest, animals, a reef and the open
 * decks. A scene picks its light or main colours, then lists its layers from the background to the
 * foreground, since what comes later covers what came before. Many far layers are mixed with the
 * light's haze, while near ones keep stronger colours. Random values vary place, size and
 * direction within fixed ranges, and a factor of -1 mirrors a drawing. Islands stand one unit
 * below the horizon given to `seascape`, so that no gap opens under them.
 */
import {
  ANY_LIGHT,
  birds,
  DAYLIGHT,
  fir,
  frond,
  hills,
  island,
  leaf,
  liner,
  lounger,
  mountains,
  palm,
  parasol,
  ripples,
  sailboat,
  seascape,
  sky,
} from './nature';
import { across, at, disc, down, glow, line, mix, oval, rect, type Svg, shape, times } from './svg';
import type { Variation } from './variation';

const ACCENTS = ['#e8604c', '#f2a93b', '#1f7fa8', '#e0648f', '#17968a'];

export const ship = (v: Variation): Svg => {
  const light = v.pick(ANY_LIGHT);
  // The random size of 0.8 to 0.95 is multiplied by 1 or -1, so the liner sails either way and its
  // scale never comes near zero.
  return [
    seascape(v, light, 330),
    at(v.between(20, 140), 331, 1, island(light)),
    at(v.between(680, 790), 331, -0.6, island(light)),
    birds(v, v.between(200, 520), 170, '#ffffffd0'),
    at(395, 392, v.between(0.8, 0.95) * v.pick([1, -1]), liner()),
  ];
};

export const sailing = (v: Variation): Svg => {
  const light = v.pick(ANY_LIGHT);
  return [
    seascape(v, light, 320),
    at(v.between(560, 720), 321, 1.3, island(light)),
    at(v.between(110, 220), 340, 0.3, sailboat(v.pick(ACCENTS))),
    birds(v, 520, 170, '#ffffffd0'),
    at(400, 415, 1, sailboat(v.pick(ACCENTS)), -2),
  ];
};

export const beach = (v: Variation): Svg => {
  const light = v.pick(ANY_LIGHT);
  const accent = v.pick(ACCENTS);
  // Built once because five layers reuse it; with new random values for each, their edges would
  // cross. T mirrors the last control point, so the line runs on without a corner at x = 340.
  const shore = `M0 370Q160 ${v.between(345, 375)} 340 385T800 ${v.between(420, 480)}V600H0z`;
  // Shallow water, foam, wet sand and dry sand are the same shore at -42 and -22, -7, 0 and 13.
  // Each layer leaves only a strip of the one before, so their order and offsets belong together.
  return [
    seascape(v, light, 280),
    at(v.between(560, 720), 281, 0.9, island(light)),
    at(v.between(480, 600), 305, 0.2, sailboat(accent)),
    at(0, -42, 1, shape(shore, '#7fe6d844')),
    at(0, -22, 1, shape(shore, '#b5f5e666')),
    at(0, -7, 1, shape(shore, '#ffffffe0')),
    shape(shore, mix('#dcc08f', light.haze, 0.2)),
    at(0, 13, 1, shape(shore, down(mix('#fbeac4', light.sky[2], 0.3), mix('#edcb94', light.haze, 0.2)))),
    times(50, () => disc(v.between(0, 800), v.between(490, 600), v.between(0.8, 2), '#a9825040')),
    oval(250, 478, 130, 11, '#00000018'),
    at(90, 450, -0.72, palm(light.land), 10),
    at(170, 478, v.between(1, 1.15), palm(light.land), v.between(-2, 8)),
    at(420, 455, 0.95, parasol(accent)),
    at(372, 470, 0.9, lounger('#ffffff')),
    at(482, 484, 0.9, lounger(accent)),
  ];
};

const HOUSE_COLOURS = ['#f2b544', '#e9806e', '#5db7b0', '#f6e3c0', '#7fa6d9', '#e79ab0', '#a9c97e'];

/**
 * The origin is the lower left corner, and the wall is 116 wide, the step at which oldTown sets
 * the houses side by side. Windows and balcony are measured from the roof, doors from the ground,
 * so height only stretches the wall between. At 150 the balcony's floor ends at -73 and the door
 * frames at -62, so little room is left for a lower house.
 */
const house = (v: Variation, wall: string): Svg => {
  const height = v.pick([150, 170, 205]);
  const shutter = v.pick(['#1f5f6b', '#2c4a7c', '#7a3b2e']);
  return [
    rect(0, -height, 116, height, down(wall, mix(wall, '#7a4a3a', 0.16))),
    v.pick([
      shape(`M-6 ${-height}l16-24h96l16 24z`, '#b9573a'),
      shape(`M0 ${1 - height}v-12h28q30-36 60 0h28v12z`, wall),
    ]),
    rect(-3, -height, 122, 6, '#fff8ea'),
    rect(110, 6 - height, 6, height - 6, '#00000018'),
    [22, 70].map(x => [
      rect(x - 8, 28 - height, 40, 44, shutter),
      rect(x, 25 - height, 24, 47, '#fff8ea'),
      rect(x + 3, 29 - height, 18, 43, '#2b3c55'),
    ]),
    times(13, i => rect(10 + i * 8, 56 - height, 1.5, 18, '#27303d')),
    rect(8, 55 - height, 100, 2, '#27303d'),
    rect(6, 73 - height, 104, 4, '#fff8ea'),
    times(22, i =>
      disc(v.between(6, 56), v.between(66, 86) - height, v.between(2.5, 5), i % 3 ? '#d9407f' : '#3c8a55'),
    ),
    [18, 68].map((x, i) => [
      shape(`M${x - 3} 0v-44a18 18 0 0 1 36 0V0z`, '#fff8ea'),
      shape(`M${x} 0v-43a15 15 0 0 1 30 0V0z`, i ? shutter : '#5b3a29'),
    ]),
  ];
};

const bellTower = (wall: string): Svg => [
  shape('M-32-250q0-44 32-54q32 10 32 54z', '#c9643f'),
  line('M0-304v-18', '#5b3a29', 3),
  rect(-36, -250, 72, 250, across(wall, mix(wall, '#a9825a', 0.35))),
  [-254, -188].map(y => rect(-42, y, 84, 7, '#fffaf0')),
  [-24, 5].map(x => shape(`M${x} -196v-30a9.5 9.5 0 0 1 19 0v30z`, '#4a3a3a')),
  disc(0, -156, 16, '#fffaf0'),
  line('M0-167v11l8 5', '#4a3a3a', 2),
];

export const oldTown = (v: Variation): Svg => {
  const light = v.pick(ANY_LIGHT);
  // Only the first colour is random. Eight houses step through seven colours, so neighbours differ
  // and the eighth repeats the first: from 5 it goes 5, 6, 0, 1, 2, 3, 4, 5. The remainder keeps
  // the index in range.
  const first = Math.floor(v.between(0, 7));
  // The row is 8 * 116 = 928 wide. Shifted by -100 to -10 it ends at 828 to 918, so it covers both
  // edges of the picture.
  const shift = v.between(-100, -10);
  // The tower comes before the houses, which hide its foot. The paving stones grow from 30 by 9 to
  // 60 by 21 towards the viewer, and each odd row is moved 22 left to break the joints.
  return [
    sky(v, light, 380),
    hills(v, 340, 130, mix(light.land, light.haze, 0.6), 460),
    at(v.between(280, 520), 400, 0.92, bellTower('#fbeed3')),
    birds(v, v.between(120, 560), 150, '#33405a'),
    times(8, i => at(shift + i * 116, 455, 1, house(v, HOUSE_COLOURS[(first + i) % 7] ?? ''))),
    rect(0, 455, 800, 145, down('#8d9bb3', '#55648a')),
    rect(0, 455, 800, 12, '#e4d8c4'),
    times(7, row =>
      times(24, i =>
        rect(
          i * (35 + row * 5) - (row % 2) * 22,
          472 + row * (12 + row * 1.2),
          30 + row * 5,
          9 + row * 2,
          v.pick(['#ffffff14', '#ffffff28', '#1b2b5522']),
          6,
        ),
      ),
    ),
    [190, 610].map(x => [
      glow(x, 362, 44, '#ffe2a0'),
      line(`M${x} 486V374`, '#222b3a', 4),
      shape(`M${x - 7} 374l-4-22h22l-4 22z`, '#ffe9ae'),
      shape(`M${x - 14} 353l14-12 14 12z`, '#222b3a'),
    ]),
  ];
};

const canopy = (v: Variation, y: number, colour: string, gap: number): Svg =>
  times(44, i => {
    // Alternates sides and leaves gap free on both sides of x = 400. A crown reaches up to 46 *
    // 1.2 = 55 beyond its centre, so a gap of 118 keeps at least 62 clear, enough for a waterfall
    // that spreads 54 to each side at its foot.
    const x = i % 2 ? v.between(0, 400 - gap) : v.between(400 + gap, 800);
    // Crowns at the picture's edges stand up to 400 * 0.16 = 64 higher than near the middle, so
    // the forest opens like a V.
    const [top, radius] = [y + v.between(0, 90) - Math.abs(x - 400) * 0.16, v.between(26, 46)];
    return oval(x, top, radius * 1.2, radius, down(mix(colour, '#c6e58a', 0.24), colour, colour));
  });

const macaw = (feathers: string): Svg => [
  line('M-170 46Q-60 22 50 40', '#3b2c20', 8),
  shape('M-14 20l-18 92 14-14 18-72z', '#2769b8'),
  shape('M8-50q22 2 16 34q2 40-26 54q-22-10-18-44q2-42 28-44', feathers),
  shape('M-4-20q18 18-18 72q-12-48 18-72', down('#f6c63c', '#f6c63c', '#2769b8', '#2769b8')),
  disc(15, -36, 7, '#fff6e8'),
  disc(15, -37, 2.2, '#1d1d1d'),
  shape('M21-43q18 4 9 24q-2-8-10-8z', '#f1e3c4'),
];

export const rainforest = (v: Variation): Svg => {
  const light = v.pick(DAYLIGHT);
  const green = v.pick(['#17663f', '#11604f', '#2b6b32']);
  // The three canopies take 0.42, 0.16 and no haze, which makes the depth. The rock comes after
  // the first and covers its middle; the pale ovals hide where the waterfall meets the pool. The
  // big leaves are rooted at y = 630, below the picture.
  return [
    sky(v, light, 300),
    hills(v, 220, 130, mix(green, light.haze, 0.7), 600),
    canopy(v, 215, mix(green, light.haze, 0.42), 20),
    shape('M300 460l14-200 36-44h100l40 50 14 194z', down('#5d7470', '#2c4547')),
    rect(0, 440, 800, 160, down('#5fd0c2', '#0f6f73')),
    shape('M366 214h68q16 80 20 236H346q4-156 20-236', down('#d5f3f7', '#ffffff', '#c4eef2')),
    times(14, () =>
      line(`M${v.between(368, 432)} ${v.between(225, 370)}v${v.between(30, 70)}`, '#6fbfd166', 2.5),
    ),
    canopy(v, 285, mix(green, light.haze, 0.16), 118),
    canopy(v, 375, green, 160),
    ripples(v, 470, 600, 24),
    glow(400, 445, 110, '#ffffff'),
    times(12, i => oval(335 + i * 12, 450 + v.between(-4, 4), 18, v.between(7, 13), '#ffffffb0')),
    times(3, i => shape(`M${130 + i * 80} 0h36l${250 + i * 20} 520h-90z`, down('#fff7c838', '#fff7c800'))),
    [1, -1].map(side =>
      at(400 - side * 400, 0, side, [
        times(4, i => at(-20, i * 22 - 10, v.between(1.4, 1.9), frond(mix(green, '#04201c', 0.55)), i * 20)),
        times(6, i =>
          at(
            30 + i * 20,
            630,
            v.between(0.9, 1.35),
            leaf(mix(green, i % 2 ? '#04201c' : '#58b04f', 0.45)),
            i * 17 - 14,
          ),
        ),
      ]),
    ),
    at(v.between(215, 260), 270, 1, macaw(v.pick(['#e03a2f', '#f0a520', '#e03a2f']))),
  ];
};

const floe = (): Svg => [
  oval(0, 3, 52, 6, '#bff0f744'),
  shape('M-44 0l14-16 18 2 12-14 22 12L46 0z', '#f5fcff'),
  shape('M0-28l22 12L46 0H6z', '#a5d8ec'),
];

/**
 * Towards x = 240 the land falls and the firs shrink with it, by 0.04 a step. From i = 18 on the
 * scale could turn negative, so a longer row needs a smaller step.
 */
const woodedShore = (v: Variation, colour: string): Svg => [
  shape('M0-70Q110-56 240 0L0 14z', colour),
  times(13, i =>
    at(i * 16, i * 4.2 - 58, v.between(0.7, 1.1) - i * 0.04, fir(mix(colour, '#3f8a68', v.between(0, 0.3)))),
  ),
];

export const glacier = (v: Variation): Svg => {
  const light = v.pick(ANY_LIGHT);
  return [
    sky(v, light, 340),
    mountains(v, 370, 240, mix('#4c6690', light.haze, 0.35), mix('#ffffff', light.sky[2], 0.3)),
    shape('M90 330Q300 290 370 250h70Q500 296 720 330z', down('#ffffff', '#cfeaf6')),
    rect(0, 385, 800, 215, down('#56b3c4', '#14496e')),
    times(25, i => {
      // The step of 26 is less than a column's width of 33, so neighbours overlap by 7 and the ice
      // wall has no gaps.
      const [x, height] = [70 + i * 26, v.between(58, 88)];
      // The outline comes back to y = 390, because -height - 9 + 11 + (height - 2) is 0. The
      // darker facet starts from the same peak, (x + 16, 381 - height), so the two paths must
      // change together. The last rectangle is the reflection, 0.8 of the height and fading out.
      return [
        shape(
          `M${x} 390l2 ${-height} 14-9 15 11 2 ${height - 2}z`,
          down('#ffffff', v.pick(['#b4e4f4', '#9bd8ee']), '#4fb0d8'),
        ),
        shape(`M${x + 18} 390l-2 ${-height - 9} 15 11 2 ${height - 2}z`, '#2b86bd30'),
        rect(x, 391, 26, height * 0.8, down('#dff6fc70', '#dff6fc00')),
      ];
    }),
    ripples(v, 400, 600),
    at(-10, 410, 1, woodedShore(v, '#143c3e')),
    at(810, 402, -0.85, woodedShore(v, '#1b4648')),
    at(v.between(340, 470), 440, 0.28 * v.pick([1, -1]), liner()),
    times(6, i =>
      at(
        60 + i * 135 + v.between(-30, 30),
        v.between(475, 580),
        v.between(0.5, 1.3) * v.pick([1, -1]),
        floe(),
      ),
    ),
  ];
};

/**
 * For the whale this comes after the body, so that the foam hides where it leaves the water. The
 * drops rise 4 to 44 above y.
 */
const splash = (v: Variation, x: number, y: number, width: number): Svg => [
  oval(x, y + 4, width * 1.5, 13, '#ffffff38'),
  times(14, () =>
    oval(x + v.between(-width, width), y + v.between(-3, 5), v.between(10, 22), v.between(3, 8), '#ffffffd0'),
  ),
  times(26, () => disc(x + v.between(-width, width), y - v.between(4, 44), v.between(1, 3), '#ffffffc0')),
];

const northernBay = (v: Variation): Svg => {
  const light = v.pick(ANY_LIGHT);
  return [
    seascape(v, light, 330),
    mountains(v, 331, 150, mix('#4c6690', light.haze, 0.55), mix('#ffffff', light.sky[2], 0.4)),
    at(-10, 350, 1, woodedShore(v, '#1b4648')),
    at(810, 342, -0.7, woodedShore(v, '#2b5658')),
  ];
};

/**
 * The drips start 50 to 135 to either side, under the flukes and clear of the tail's stem.
 */
const whale = (v: Variation): Svg => [
  northernBay(v),
  at(
    400,
    440,
    1,
    [
      shape(
        'M-44 0Q-14-60-20-104C-70-112-140-130-164-200C-120-176-50-200-8-164L0-152L8-164C50-204 120-184 160-214C142-136 70-114 22-104Q22-56 52 0z',
        down('#33496b', '#142238'),
      ),
      shape(
        'M-146-180C-100-166-56-178-18-146Q-30-122-60-128Q-120-142-146-180M142-192C100-172 56-182 18-146Q30-122 60-130Q118-148 142-192',
        '#dce8f0b0',
      ),
      times(18, () =>
        line(
          `M${v.pick([1, -1]) * v.between(50, 135)} ${v.between(-115, -60)}v${v.between(8, 34)}`,
          '#ffffff90',
          1.6,
        ),
      ),
    ],
    v.between(-6, 6),
  ),
  splash(v, 404, 440, 66),
];

/**
 * The far legs are drawn first and darker, so the body covers their tops. The second bear is the
 * same drawing at 0.48 of the size.
 */
const bear = (v: Variation): Svg => [
  northernBay(v),
  shape('M0 600V470Q200 425 420 440T800 500V600z', down('#7d8a5a', '#2f4a38')),
  times(16, () =>
    oval(
      v.between(0, 800),
      v.between(500, 600),
      v.between(12, 30),
      v.between(6, 12),
      down('#a9b0ae', '#5d6a6c'),
    ),
  ),
  [
    [430, 458, 1.05],
    [245, 462, 0.48],
  ].map(([x = 0, y = 0, size = 1]) =>
    at(x, y, size, [
      oval(0, 0, 130, 9, '#00000030'),
      shape('M-66-70l26 40-2 30h36q0-10-12-12l2-60zM16-70l6 70h36q0-10-12-12l8-58z', '#3d2517'),
      disc(92, -136, 11, '#4a2c1a'),
      shape(
        'M-108-80Q-106-140-40-138Q-4-134 22-148Q50-152 76-128Q112-140 128-110L156-96q2 18-16 20L98-72Q84-68 76-58L84-14q16 2 16 14H60L38-54Q0-42-44-54L-78-26l2 14q14 2 14 12h-40z',
        down('#8d5c36', '#53321d'),
      ),
      disc(120, -110, 3, '#17100b'),
      oval(153, -94, 6, 5, '#17100b'),
    ]),
  ),
];

const dolphins = (v: Variation): Svg => {
  const light = v.pick(ANY_LIGHT);
  const dolphin = [
    shape('M-20-44Q-24-70-46-82Q-4-78 20-46zM40-4Q30 22 8 30Q20 10 16-8z', '#3f5f85'),
    shape(
      'M-124 44Q-80-52 20-50Q84-48 104-12L128 2q0 8-10 6L88 2Q-30-22-114 52L-112 84Q-126 70-128 56Q-142 54-158 42z',
      down('#456a93', '#86a9c6', '#456a93'),
    ),
    shape('M118 8L88 2Q-10-18-84 30Q-20-34 90-7z', '#e9f2f7'),
    disc(86, -17, 3, '#13202f'),
  ];
  // Each splash lies at a tail and comes before its dolphin, so the body stays in front of the
  // foam.
  return [
    seascape(v, light, 300),
    at(660, 301, 1, island(light)),
    splash(v, 200, 420, 36),
    at(310, 330, 0.95, dolphin, -18),
    splash(v, 420, 450, 30),
    at(510, 385, 0.7, dolphin, -6),
  ];
};

/**
 * Chooses the function first and calls only that one. Here 'salmon' leads to the bear, not to a
 * plate of fish as in dish.
 */
export const wildlife = (v: Variation): Svg =>
  v.byTitle({ 'whale|orca|humpback': whale, 'bear|salmon': bear, 'dolphin|reef|cay|lagoon': dolphins })(v);

const fish = (colour: string): Svg => [
  shape('M-16 0l-16-12v24zM-8-10l4-10 14 9z', mix(colour, '#000000', 0.15)),
  oval(0, 0, 21, 12, colour),
  line('M4-10q4 10 0 20M-8-9q3 9 0 18', '#ffffffc0', 3),
  disc(13, -2, 2, '#10243a'),
];

/**
 * Calls itself twice per level, at 0.78 of the size, until depth is 0. The number of strokes about
 * doubles with each level: depth 3 gives 15 and depth 4 gives 31. Branches start at -33, just
 * short of the tip at -34, so that they join without a gap.
 */
const coral = (depth: number, colour: string): Svg => [
  line('M0 0V-34', colour, 10),
  depth > 0 && [-30, 26].map(angle => at(0, -33, 0.78, coral(depth - 1, colour), angle)),
];

const turtle = (): Svg => [
  shape('M-70 14Q-110 26-124 52Q-84 54-50 24zM40-14Q30-70-14-92Q4-50 10-14z', '#6f9a66'),
  shape('M66-10Q100-34 128-22q20 12 6 26Q106 16 70 18z', '#94b97c'),
  disc(118, -13, 3.5, '#16281e'),
  oval(0, 12, 84, 20, '#ead9a0'),
  shape('M-92 12Q-64-58 8-56Q66-50 84 6Q0 26-92 12', down('#a8763c', '#5f4526')),
  line(
    'M-80 2Q0 14 78-4M-52 5l10-26 34-8 32 6 14 26M-42-21l-8-12M-8-29l2-25M24-23l22-18M-8-29l-2 36',
    '#ecce8c90',
    2.5,
  ),
  shape('M56 12Q52 76-14 104Q14 60 20 16z', down('#94b97c', '#5d8c5e')),
];

export const snorkel = (v: Variation): Svg => {
  const colour = v.pick(['#ffc933', '#ff8a3c', '#ff7096']);
  // Odd fish are moved 490 to the right, so the shoal keeps to x = 70 to 230 and 560 to 720 and
  // leaves the middle to the turtle. The distant reef is painted in plain blues before the
  // coloured one.
  return [
    rect(
      0,
      0,
      800,
      600,
      v.pick([down('#6fe0e0', '#1595bd', '#0b4f8a'), down('#8ae8d2', '#17a3ad', '#0b5a7c')]),
    ),
    ripples(v, 0, 70, 50),
    times(6, i =>
      shape(
        `M${150 + i * 90} 0h${v.between(16, 50)}l${i * 50 - 90} 520h-80z`,
        down('#ffffff38', '#ffffff00'),
      ),
    ),
    times(22, () =>
      at(
        v.between(480, 780),
        v.between(110, 250),
        0.35,
        shape('M20 0Q0-16-18-2l-12-8v20l12-8Q0 16 20 0', '#0b5a8a60'),
      ),
    ),
    hills(v, 500, 120, '#0e6892', 600),
    times(9, i => at(i * 100 + v.between(-20, 20), 490, v.between(0.6, 1), coral(3, '#1b7fa6'))),
    hills(v, 560, 60, down('#d9d3a4', '#6fa9a4'), 600),
    times(12, i =>
      at(
        i * 72 + v.between(-15, 15),
        v.between(545, 590),
        v.between(0.8, 1.3),
        coral(4, v.pick(['#ff7f6e', '#f7a8c0', '#ffb454', '#b07fe0'])),
        v.between(-12, 12),
      ),
    ),
    times(12, i =>
      oval(
        i * 74,
        596,
        v.between(30, 50),
        v.between(20, 44),
        v.pick([down('#8fd19a', '#2b7f78'), down('#c58fd6', '#5a4a9a'), down('#ffb98a', '#c4606a')]),
      ),
    ),
    times(8, i =>
      at(
        v.between(70, 230) + (i % 2) * 490,
        v.between(200, 440),
        v.between(0.6, 1.1),
        fish(colour),
        v.between(-14, 8),
      ),
    ),
    at(395, 285, 1.15 * v.pick([1, -1]), turtle(), v.between(-12, 8)),
    times(12, () => disc(v.between(500, 560), v.between(70, 230), v.between(2, 7), '#ffffff50')),
  ];
};

/**
 * The panes are 52 high, so the deck has to begin at y + 52: pool uses 262 and 314, sport 240 and
 * 292.
 */
const railing = (y: number): Svg => [
  rect(0, y, 800, 52, '#ffffff28'),
  times(17, i => rect(i * 50, y, 3, 52, '#ffffff')),
  rect(0, y - 4, 800, 6, '#9a6a40'),
];

/**
 * The joints fan out from the middle. For i = 20 both ends are at 400, an upright line; to the
 * sides, steps of 30 at the top become 66 at the bottom.
 */
const deck = (y: number): Svg => [
  rect(0, y, 800, 600 - y, down('#e3bd8a', '#b98450')),
  times(41, i => line(`M${i * 30 - 200} ${y}L${i * 66 - 920} 600`, '#6b431f28', 1.5)),
];

export const pool = (v: Variation): Svg => {
  const light = v.pick(ANY_LIGHT);
  const accent = v.pick(ACCENTS);
  return [
    seascape(v, light, 225),
    at(v.between(100, 700), 226, 0.6, island(light)),
    railing(262),
    deck(314),
    [130, 400, 670].map(x => [
      at(x, 340, 0.9, parasol(accent)),
      at(x - 58, 348, 0.75, lounger('#ffffff')),
      at(x + 58, 348, -0.75, lounger('#ffffff')),
    ]),
    shape('M130 368H670L830 600H-30z', '#fbf7ee'),
    shape('M142 378H658L796 600H4z', down('#2aa9cf', '#5fdde0', '#2bb6d6')),
    shape('M142 378H658l9 14H133z', '#13789f70'),
    times(34, () => line(`M${v.between(150, 590)} ${v.between(404, 590)}q12-6 24 0t24 0`, '#ffffff58', 2)),
    line(
      'M588 424v-52q0-22 22-22t18 16M612 434v-52q0-22 22-22t18 18M588 396l24 9M588 414l24 9',
      '#eef3f6',
      4,
    ),
    at(v.between(300, 460), 440, 1, [
      oval(4, 14, 60, 19, '#0b6a9440'),
      oval(0, 0, 56, 24, down(mix(accent, '#ffffff', 0.4), accent)),
      oval(0, -4, 26, 9, '#37b5d2'),
      line('M-44-8l14 2M44-8l-14 2M0 11v7', '#ffffff', 10),
    ]),
  ];
};

export const sport = (v: Variation): Svg => {
  const court = v.pick(['#2a74b5', '#2b8a72', '#c4603f']);
  // The origin is the end of the grip, so an angle turns the racket around the hand.
  const racket = (colour: string) => [
    line('M0 0V-70', '#22303f', 12),
    oval(0, -116, 44, 56, colour),
    oval(0, -116, 37, 49, '#f4f7f8'),
    times(7, i => {
      const step = i * 10 - 30;
      // The share of the head's full width that is left at this step: 1 for step 0, sqrt(1 -
      // 0.657) = 0.59 for step 30. A step beyond 37 would give NaN.
      const half = Math.sqrt(1 - (step / 37) ** 2);
      // One string down and one across, both cut to the frame by the same share. The factor 1.3 is
      // close to 49 / 37, which spreads the cross strings over the taller radius.
      return line(
        `M${step} ${-116 - half * 49}v${half * 98}M${-half * 37} ${step * 1.3 - 116}h${half * 74}`,
        '#8fa1b0',
        1,
      );
    }),
  ];
  // The net comes after the court's lines and before rackets and ball, which stand nearer. From
  // grips 64 apart the rackets lean 30 degrees towards each other and cross.
  return [
    seascape(v, v.pick(ANY_LIGHT), 215),
    railing(240),
    deck(292),
    shape('M170 304H630L900 600H-100z', down(mix(court, '#ffffff', 0.15), court)),
    line('M205 314H595L810 580H-10zM400 314V580M130 410H670', '#ffffffe0', 3),
    rect(140, 312, 520, 52, '#10203038'),
    times(52, i => rect(140 + i * 10, 312, 1, 52, '#ffffff70')),
    times(5, i => rect(140, 323 + i * 10, 520, 1, '#ffffff70')),
    line('M140 312H660', '#ffffff', 5),
    line('M140 308v62M660 308v62', '#22303f', 6),
    oval(400, 478, 110, 10, '#00000028'),
    at(432, 470, 1.1, racket(v.pick(ACCENTS)), -30),
    at(368, 470, 1.1, racket('#16365c'), 30),
    at(492, 462, 1, [
      disc(0, 0, 17, down('#eef76a', '#b9cc2e')),
      line('M-12-11q11 11 0 22M12-11q-11 11 0 22', '#ffffff', 2),
    ]),
  ];
};
