/** Skies, seas, plants and boats that several scenes share. */
import { at, disc, down, glow, line, mix, oval, rect, type Svg, shape, times } from './svg';
import type { Variation } from './variation';

/**
 * A light is one set of colours for a whole scene. The three sky colours run from the top down to
 * the horizon, the two sea colours from the horizon down, and sunHeight is how far the sun's
 * centre stands above the horizon. Colours must be six-digit hex, because the drawing code appends
 * alpha digits to some and mixes others channel by channel.
 */
const DAY = {
  sky: ['#2f8fd6', '#8fd0ee', '#e6f6f4'],
  sun: '#fffbe6',
  sea: ['#1679b0', '#39c6cf'],
  haze: '#9cc8dc',
  land: '#1c6b52',
  sunHeight: 170,
} as const;
const MORNING = {
  sky: ['#6f9bd8', '#d9c6e0', '#ffe8cc'],
  sun: '#fff6dc',
  sea: ['#5f93bf', '#5cc5c9'],
  haze: '#c2bbd8',
  land: '#285f62',
  sunHeight: 100,
} as const;
const GOLDEN = {
  sky: ['#4a93bd', '#bcd6cc', '#ffd98e'],
  sun: '#fff3c4',
  sea: ['#2b7f9b', '#45b8b0'],
  haze: '#c9c6a4',
  land: '#2b5c45',
  sunHeight: 85,
} as const;
export const SUNSET = {
  sky: ['#353c7e', '#cf6f8c', '#ffc47e'],
  sun: '#ffedb8',
  sea: ['#6a5590', '#24507f'],
  haze: '#c98692',
  land: '#232c50',
  sunHeight: 42,
} as const;

export type Light = typeof DAY | typeof MORNING | typeof GOLDEN | typeof SUNSET;
/**
 * DAY stands twice, so an even pick from this list gives it half of the time.
 */
export const DAYLIGHT: readonly Light[] = [DAY, DAY, MORNING, GOLDEN];
export const ANY_LIGHT: readonly Light[] = [...DAYLIGHT, SUNSET];

/**
 * The flat underside lies on y 0. The fill fades from alpha e6, about 90%, at the top to 30, about
 * 19%, below.
 */
const cloud = (colour: string) =>
  shape('M-90 0q4-20 30-19q6-26 36-22q18-26 46-6q26-6 32 20q34-2 46 27z', down(`${colour}e6`, `${colour}30`));

export const birds = (v: Variation, x: number, y: number, colour: string) =>
  times(4, i =>
    at(x + i * 28, y + v.between(-24, 24), v.between(0.6, 1.1), line('M-11-3q7-5 11 3q4-8 11-3', colour, 2)),
  );

/**
 * The default for sunX takes a number from the variation before the clouds do, so passing sunX
 * also changes which clouds a title gets. The sky is one unit taller than the horizon, so that no
 * seam shows where the water or land begins.
 */
export const sky = (v: Variation, light: Light, horizon: number, sunX = v.between(240, 560)): Svg => [
  rect(0, 0, 800, horizon + 1, down(...light.sky)),
  glow(sunX, horizon - light.sunHeight, 210, light.sun),
  disc(sunX, horizon - light.sunHeight, 30, light.sun),
  times(4, i =>
    at(
      i * 220 + v.between(20, 130),
      v.between(70, horizon - 90),
      v.between(0.6, 1.3) * v.pick([1, -1]),
      cloud(mix(light.sky[2], '#ffffff', 0.6)),
    ),
  ),
];

export const ripples = (v: Variation, top: number, bottom: number, count = 40) =>
  times(count, () => {
    // One depth from 0 at the top to 1 at the bottom sets position, width and thickness together,
    // so near ripples are larger. The horizontal radius is 10 at depth 0 and 20 to 60 at depth 1.
    const depth = v.between(0, 1);
    return oval(
      v.between(0, 800),
      top + depth * (bottom - top),
      10 + depth * v.between(10, 50),
      0.7 + depth * 1.3,
      '#ffffff30',
    );
  });

/** The sky and the open sea, with the sun's glitter on the water. */
export const seascape = (v: Variation, light: Light, horizon: number): Svg => {
  // The sun's place is chosen here and handed to the sky, so that the glitter below lies under the
  // sun. Glitter spreads as it nears the viewer: the first oval is centred on sunX, the sixteenth
  // strays up to 45 to either side.
  const sunX = v.between(220, 580);
  return [
    sky(v, light, horizon, sunX),
    rect(0, horizon, 800, 600 - horizon, down(...light.sea)),
    ripples(v, horizon + 4, 600),
    times(16, i =>
      oval(
        sunX + v.between(-3, 3) * i,
        horizon + 4 + i * i * 0.5 + i * 3,
        v.between(14, 30) + i * 2,
        1 + i / 9,
        `${light.sun}70`,
      ),
    ),
  ];
};

/**
 * The ridge spans the full 800 in five curves of 160 each. Pass a floor below base to carry the
 * fill further down than the line from which heights are measured.
 */
export const hills = (v: Variation, base: number, height: number, fill: string, floor = base) => {
  let y = base - v.between(0.3, 1) * height;
  const start = `M0 ${floor}V${y}`;
  const curves = Array.from({ length: 5 }, (_, i) => {
    const from = y;
    // Odd curves end high and even ones low, so that crests and dips alternate.
    y = base - height * (i % 2 ? v.between(0.6, 1) : v.between(0.1, 0.5));
    // The first control point keeps the old height and the second has the new one, so the ridge is
    // level at each joint and shows no kink.
    return `C${i * 160 + 70} ${from} ${i * 160 + 90} ${y} ${i * 160 + 160} ${y}`;
  });
  return shape(`${start}${curves.join('')}V${floor}z`, fill);
};

/**
 * The back layer is mixed further towards the haze than the front one, which makes it look more
 * distant.
 */
export const island = (light: Light): Svg => [
  shape('M-190 0q50-14 84-48t70-22q30-30 64 2t70 40q50 12 92 28z', mix(light.land, light.haze, 0.62)),
  shape('M-60 0q50-10 80-30t70 2q40 18 130 28z', mix(light.land, light.haze, 0.36)),
];

/**
 * The outer peaks are drawn first and the middle one last, so that it overlaps its neighbours. The
 * paths are 200 tall, hence the division of height by 200.
 */
export const mountains = (v: Variation, base: number, height: number, rock: string, snow: string) =>
  [0, 4, 1, 3, 2].map(place =>
    at(place * 190 + v.between(-30, 70), base, (height / 200) * v.between(0.7, 1.1), [
      shape('M-230 0l110-96 30 8L0-200l62 74 26-6L230 0z', rock),
      shape('M0-200l62 74 26-6 44 41-46-14 4 30-48-32-18 34-26-44-34 36-2-30-52 13z', snow),
      shape('M0-200l62 74 26-6L230 0H60L14-66l10-46-26-30z', '#16305a38'),
    ]),
  );

export const fir = (colour: string) =>
  shape('M0-100l12 26-6-1 15 27-8-2 16 28-10-2 15 26H3v8h-6v-8h-31l15-26-10 2 16-28-8 2 15-27-6 1z', colour);

/** A feathered leaf that grows to the right from the origin. */
export const frond = (colour: string): Svg => [
  line('M0 0Q70-44 150 6', colour, 3),
  times(17, i => {
    // The position along the stem runs from about 0.08 to 0.97, which leaves both ends bare.
    const t = (i + 1.5) / 18;
    // Leaflets are about half size at the base, slightly over full size past the middle, and
    // shorter again at the tip.
    const length = 0.35 + Math.sin(t * 2.8) * 0.7;
    const leaflet = shape('M0 0q20-7 44 3q-24 3-44-3', colour);
    // The two polynomials are the stem's quadratic curve written out, so they must change together
    // with its path. At t 1 they give 150 and 6, the stem's end. Each point carries one leaflet
    // above and one below, turning further as t grows.
    return [-38, 66].map(angle =>
      at(140 * t + 10 * t * t, -88 * t + 94 * t * t, length, leaflet, angle + t * 22),
    );
  }),
];

/**
 * Each angle gives a frond to the right and a mirrored one to the left, all from the top of the
 * trunk. The lighter tint alternates between the sides, so that neighbours stand apart.
 */
export const palm = (leaf: string): Svg => [
  shape('M-12 0Q-4-170 66-290l10 4Q14-170 14 0z', mix(leaf, '#7a5638', 0.6)),
  [-62, -22, 16, 52].map((angle, i) => [
    at(70, -288, 0.95, frond(mix(leaf, '#8cc56a', (i % 2) * 0.22)), angle),
    at(70, -288, -0.9, frond(mix(leaf, '#8cc56a', ((i + 1) % 2) * 0.22)), -angle + 6),
  ]),
  disc(64, -280, 8, '#54381f'),
  disc(77, -278, 7, '#6a4626'),
];

/** A broad leaf that grows upward from the origin. */
export const leaf = (colour: string): Svg => [
  shape('M0 0C-62-40-48-130 0-190C48-130 62-40 0 0', colour),
  shape('M0 0V-190C48-130 62-40 0 0', '#00000020'),
  line('M0 10V-170M0-30l-28-30M0-30l28-30M0-66l-28-32M0-66l28-32M0-104l-19-26M0-104l19-26', '#ffffff2c', 2),
];

/**
 * The pale panels reuse the scallop points at 18 and 55 on either side of the pole, so both canopy
 * paths must change together.
 */
export const parasol = (colour: string): Svg => [
  oval(14, 2, 78, 9, '#00000020'),
  line('M0 0V-140', '#f6efe2', 4),
  shape('M-92-98Q-60-144 0-146Q60-144 92-98q-18 8-37 0q-18 9-37 1q-18 8-36 0q-19 8-37-1q-19 8-37 0', colour),
  shape('M0-146Q-40-136-55-98q18 9 37 1Q-14-128 0-146Q14-128 18-97q19 8 37-1Q40-136 0-146', '#fffaf0'),
];

export const lounger = (colour: string): Svg => [
  oval(6, 2, 60, 5, '#00000024'),
  line('M-34 0l6-16M46 0l-6-16M-58-50l30 34h84', '#8a5f3c', 4),
  line('M-54-55l29 32h78', colour, 9),
];

/**
 * Parts are painted from back to front: the hull covers the foot of the mast, and the foam goes
 * over the hull.
 */
export const sailboat = (accent: string): Svg => [
  oval(0, 22, 120, 9, '#06284a38'),
  shape('M-6-250Q-58-140-100-30H-6z', down('#ffffff', '#ece4d6')),
  shape('M-62-120H-6v24H-72z', accent),
  shape('M4-232Q112-150 108-16Q56-44 10-26Q30-130 4-232', down(mix(accent, '#ffffff', 0.3), accent)),
  line('M-2 0V-258M-2-26H-104', '#55493f', 3.5),
  shape('M-62-4l12-14h62l26 14z', '#dde5ec'),
  shape('M-112-4L122-10Q106 14 78 22H-98z', '#ffffff'),
  line('M-106 5L109 1', '#16365c', 4),
  line('M-150 24q40-6 80-1t90 0t96-3', '#ffffffb0', 3),
];

export const liner = (): Svg => [
  oval(0, 10, 290, 16, '#06203c44'),
  shape('M-126-112l8-46h44l18 46z', '#14305a'),
  shape('M-121-140l2-10h48l4 10z', '#e0b563'),
  line('M96-116l-6-34M82-138h20', '#f4f6f8', 3),
  disc(50, -120, 9, '#f4f6f8'),
  times(5, deck => {
    // Each deck is 15 higher than the one below but 16 tall, so they overlap by one. Both ends
    // step inwards: deck 0 runs from -236 to 196, deck 4 from -184 to 140.
    const [left, width, y] = [-236 + deck * 13, 432 - deck * 27, -56 - deck * 15];
    return [
      shape(`M${left} ${y + 16}v-16h${width}l16 16z`, deck % 2 ? '#eef2f6' : '#ffffff'),
      times(Math.floor(width / 13) - 1, i =>
        rect(left + 8 + i * 13, y + 5, 10, 6, (i * 7 + deck * 3) % 11 ? '#4b7ba6' : '#ffd98a', 1),
      ),
    ];
  }),
  shape('M-252-42H170L286-56Q256-26 240 4H-238z', down('#1b3d6e', '#0d2345')),
  line('M-250-41H170L283-55', '#ffffff', 3),
  times(28, i => disc(-216 + i * 15, -22, 2, '#ffe9b8')),
  times(8, i => rect(-170 + i * 36, -51, 26, 8, '#f08a3c', 4)),
  line('M-330 8q50-6 100-3t160 0t170 0t160-3', '#ffffffc0', 4),
];
