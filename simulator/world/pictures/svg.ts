/** The few SVG shapes that the scenes are made of. Colours are hex strings, with an alpha channel where needed. */
export type Svg = string | false | readonly Svg[];

const join = (svg: Svg): string => (typeof svg === 'object' ? svg.map(join).join('') : svg || '');

export const rect = (x: number, y: number, width: number, height: number, fill: string, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;

export const oval = (x: number, y: number, rx: number, ry: number, fill: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"/>`;

export const disc = (x: number, y: number, radius: number, fill: string) => oval(x, y, radius, radius, fill);

export const shape = (path: string, fill: string) => `<path d="${path}" fill="${fill}"/>`;

export const line = (path: string, stroke: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

export const text = (x: number, y: number, size: number, fill: string, words: string, font = 'sans-serif') =>
  `<text x="${x}" y="${y}" font-size="${size}" font-family="${font}" fill="${fill}" text-anchor="middle">${words}</text>`;

/** Places a drawing. A negative scale mirrors it from left to right. */
export const at = (x: number, y: number, scale: number, content: Svg, degrees = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${degrees}) scale(${scale} ${Math.abs(scale)})">${join(content)}</g>`;

export const times = (count: number, draw: (index: number) => Svg): Svg =>
  Array.from({ length: count }, (_, index) => draw(index));

/** Draws something `count` times, turned around the origin. */
export const around = (count: number, draw: (index: number) => Svg): Svg =>
  times(count, index => at(0, 0, 1, draw(index), (index * 360) / count));

// A gradient's id spells out its colours, so that `svgDocument` can define the ones that a scene uses.
const gradient =
  (kind: string) =>
  (...colours: readonly string[]) =>
    `url(#${kind}${colours.join('').replaceAll('#', '_')})`;
export const down = gradient('down');
export const across = gradient('across');
export const outward = gradient('outward');

const defineGradient = (id: string) => {
  const [kind, ...colours] = id.split('_');
  const stops = colours
    .map((hex, index) => `<stop offset="${index / (colours.length - 1)}" stop-color="#${hex}"/>`)
    .join('');
  if (kind === 'outward') return `<radialGradient id="${id}">${stops}</radialGradient>`;
  return `<linearGradient id="${id}"${kind === 'down' ? ' x2="0" y2="1"' : ''}>${stops}</linearGradient>`;
};

export const glow = (x: number, y: number, radius: number, colour: string) =>
  disc(x, y, radius, outward(`${colour}b0`, `${colour}38`, `${colour}00`));

export const shadow = (x: number, y: number, rx: number, ry: number) =>
  oval(x, y, rx, ry, outward('#00000066', '#00000044', '#00000000'));

/** The colour that lies `share` of the way from one six-digit colour to another. */
export const mix = (from: string, to: string, share: number): string => {
  const channel = (colour: string, start: number) => Number.parseInt(colour.slice(start, start + 2), 16);
  const blend = (start: number) =>
    Math.round(channel(from, start) * (1 - share) + channel(to, start) * share);
  return `#${[1, 3, 5].map(start => blend(start).toString(16).padStart(2, '0')).join('')}`;
};

export const svgDocument = (
  width: number,
  height: number,
  content: Svg,
  fit: 'meet' | 'slice' = 'meet',
): string => {
  const body = join(content).replace(/(\.\d\d)\d+(e-\d+)?/g, (_all, kept, exponent = '') => kept + exponent);
  const gradients = [...new Set(body.match(/(?<=url\(#)\w+/g))].map(defineGradient).join('');
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}" preserveAspectRatio="xMidYMid ${fit}"><defs>${gradients}</defs>${body}</svg>`;
};
