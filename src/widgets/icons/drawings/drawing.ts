/**
 * A picture on a grid of 24 by 24, its outermost lines 3 from the edge. `line` is drawn with the family's one
 * stroke, `solid` is filled. The colour is the text colour around the picture unless it has its own.
 */
export interface Drawing {
  line?: string;
  solid?: string;
  color?: string;
}

export const circle = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`;

/** A rectangle with rounded corners. */
export const box = (x: number, y: number, width: number, height: number, radius = 2) => {
  const corner = (dx: number, dy: number) => `a${radius} ${radius} 0 0 1 ${dx * radius} ${dy * radius}`;
  const [across, down] = [width - 2 * radius, height - 2 * radius];
  return (
    `M${x + radius} ${y}h${across}${corner(1, 1)}v${down}${corner(-1, 1)}` +
    `h${-across}${corner(-1, -1)}v${-down}${corner(1, -1)}z`
  );
};

export const dot = (x: number, y: number) => `M${x} ${y}v.01`;
